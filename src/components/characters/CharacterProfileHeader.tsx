import { ChatCircle, Flame, Heart } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { TranslatableText } from '@/components/chat/TranslatableText';
import { DeckTags } from '@/components/home/deck/DeckTags';
import { ExpandableDescription } from '@/components/home/deck/ExpandableDescription';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { ProfileStat } from '@/rules/characters/characterPage';
import { IconSizes, SPACING, useTheme } from '@/theme';

const PROFILE_DESCRIPTION_COLLAPSED_LINES = 4;
const SHOWN_TAGS = 6;

const STATS = {
  interactions: { label: 'character.detail.statInteractions', Icon: ChatCircle },
  streak: { label: 'character.detail.statStreak', Icon: Flame },
  likes: { label: 'character.detail.statLikes', Icon: Heart },
} as const;

interface CharacterProfileHeaderProps {
  tags: readonly string[];
  description: string;
  stats: readonly ProfileStat[];
}

/** What a character says of themselves, and the figures of the bond. */
export function CharacterProfileHeader({ tags, description, stats }: CharacterProfileHeaderProps) {
  const { t } = useTranslation();
  const { divider, text } = useTheme().colors.ui;
  const rest = tags.length - SHOWN_TAGS;
  return (
    <>
      {tags.length ? (
        <DeckTags tags={[...tags.slice(0, SHOWN_TAGS), ...(rest > 0 ? [`+${rest}`] : [])]} />
      ) : null}
      {description ? (
        <ExpandableDescription
          text={description}
          variant="onPaper"
          collapsedLines={PROFILE_DESCRIPTION_COLLAPSED_LINES}
          renderText={(lines) => <TranslatableText text={description} numberOfLines={lines} />}
        />
      ) : null}
      {stats.length ? (
        <View style={[styles.stats, { borderColor: divider }]}>
          {stats.map(({ id, value }) => {
            const { label, Icon } = STATS[id];
            return (
              <View
                key={id}
                accessible
                role="img"
                aria-label={`${t(label)} ${formatNumber(value)}`}
                style={styles.stat}
              >
                <Icon size={IconSizes.xs} color={text.secondary} />
                <AppText preset="bodySmallMedium">{formatNumber(value)}</AppText>
              </View>
            );
          })}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  stats: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.lg,
    paddingTop: SPACING.md,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  stat: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
});
