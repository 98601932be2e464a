import { Heart } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardBadge } from '@/components/home/deck/CardBadge';
import { OfficialBadge } from '@/components/home/deck/OfficialBadge';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { PressableScale } from '@/components/shared/PressableScale';
import type { VoiceEngine } from '@/constants/voiceEngines';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { CharacterPictures } from './CharacterPictures';

interface CharacterHeroSectionProps {
  images: readonly string[];
  scenes: readonly string[];
  onImagePress: (image: string) => void;
  name: string;
  engine: VoiceEngine;
  creatorNickname?: string;
  isOfficial?: boolean;
  /** The kind of conversation, where it is a special one. */
  modeLabel?: string;
  likeCount: number;
  isLiked: boolean;
  onLikePress: () => void;
  /** Of the voice: who lends it, and how long it can be used. */
  captions: readonly string[];
  children: ReactNode;
}

/** Who it is, at a glance. */
export function CharacterHeroSection({
  images,
  scenes,
  onImagePress,
  name,
  engine,
  creatorNickname,
  isOfficial = false,
  modeLabel,
  likeCount,
  isLiked,
  onLikePress,
  captions,
  children,
}: CharacterHeroSectionProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const creator = creatorNickname && t('home.publicCharacter.createdBy', { nickname: creatorNickname });
  const origin = [...(creator ? [creator] : []), ...captions];
  return (
    <Card>
      <CharacterPictures
        key={images.slice(1).join('\0')}
        images={images}
        scenes={scenes}
        onPress={onImagePress}
      />
      <View style={styles.row}>
        <View style={styles.title}>
          <AppText heading preset="headingLarge" numberOfLines={2} style={styles.name}>
            {name}
          </AppText>
          {isOfficial ? <OfficialBadge size="md" /> : null}
          {modeLabel ? (
            <CardBadge
              text={modeLabel}
              backgroundColor={palette.primary.main}
              textColor={palette.primary.contrast}
            />
          ) : null}
        </View>
        <PressableScale
          accessibilityRole="button"
          accessibilityLabel={t('home.viewMode.actionLike')}
          aria-pressed={isLiked}
          onPress={onLikePress}
          style={styles.like}
        >
          <Heart
            size={22}
            weight={isLiked ? 'fill' : 'regular'}
            color={isLiked ? palette.error.dark : ui.text.primary}
          />
          {likeCount ? <AppText preset="bodySmallMedium">{formatNumber(likeCount)}</AppText> : null}
        </PressableScale>
      </View>
      {children}
      <View style={styles.row}>
        <CardBadge text={t(`chat.voiceEngines.${engine}`)} />
        <AppText preset="caption" color="secondary" style={styles.rest}>
          {origin.join(' / ')}
        </AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flex: 1 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
  name: { flexShrink: 1, maxWidth: '100%' },
  like: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
  },
});
