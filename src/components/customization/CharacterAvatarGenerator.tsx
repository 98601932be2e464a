import { Camera, ClockCounterClockwise, Trash } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AvatarHistoryModal } from '@/components/pictures/AvatarHistoryModal';
import { CharacterStyleSampleSelector } from '@/components/pictures/CharacterStyleSampleSelector';
import { IndeterminateProgressBar } from '@/components/pictures/IndeterminateProgressBar';
import { PaintButton } from '@/components/pictures/PaintButton';
import { PhotoRow } from '@/components/pictures/PhotoRow';
import { PictureModel } from '@/components/pictures/PictureModel';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { TextField } from '@/components/shared/TextField';
import type { AvatarDraft } from '@/hooks/customization/useAvatarDraft';
import { useAvatarGenerator } from '@/hooks/pictures/useAvatarGenerator';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { Picture } from '@/platform/picture';
import type { CharacterAnswers } from '@/rules/characters/functions';
import type { StoredPicture } from '@/rules/pictures/record';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { GenerationPreview } from './GenerationPreview';
import { GenerationTipsCarousel } from './GenerationTipsCarousel';

interface CharacterAvatarGeneratorProps {
  avatar: AvatarDraft;
  characterName: string;
  characterPersonality: string;
  /** Its own one; without it there is nothing to take away. */
  currentAvatarUrl: string | null | undefined;
  answers: CharacterAnswers;
  onAvatarGenerated: (picture: StoredPicture) => void;
  onRemoveAvatar: () => void;
  disabled?: boolean;
}

/** Where an existing character gets another face: a new picture, an earlier one, or none of its own. */
export function CharacterAvatarGenerator({
  avatar: { draft, painting },
  characterName,
  characterPersonality,
  currentAvatarUrl,
  answers,
  onAvatarGenerated,
  onRemoveAvatar,
  disabled = false,
}: CharacterAvatarGeneratorProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { wish, painted, composed } = useDraftValue(draft, () => draft.read());
  const [showsHistory, setShowsHistory] = useState(false);
  const [hasWaited, setWaited] = useState(false);
  if (painting.isPainting && !hasWaited) setWaited(true);
  const name = characterName || t('character.avatar.defaultName');
  const composedPrompt =
    composed || t('character.avatar.defaultPrompt', { name, personality: characterPersonality });
  const onWish = (changes: Partial<typeof wish>) =>
    draft.write((now) => ({ wish: { ...now.wish, ...changes } }));
  const generator = useAvatarGenerator({
    painting,
    wish,
    onWish,
    composedPrompt,
    answers: { ...answers, name: characterName, personality: characterPersonality },
  });
  const { isBusy } = generator;
  const { gender } = answers;
  const icon = { size: IconSizes.md, color: getButtonContentColor(theme, 'secondary') };

  async function adopt() {
    const isAgreed = await askToConfirm({
      title: t('character.avatar.confirmTitle'),
      message: t('character.avatar.confirmMessage'),
    });
    if (!isAgreed || !painted) return;
    onAvatarGenerated(painted);
    draft.write({ painted: undefined });
  }

  async function remove() {
    const isAgreed = await askToConfirm({
      title: t('character.avatar.removeTitle'),
      message: t('character.avatar.removeMessage'),
      isDestructive: true,
    });
    if (isAgreed) onRemoveAvatar();
  }

  return (
    <View style={styles.parts}>
      {currentAvatarUrl ? (
        <View style={styles.current}>
          <View style={styles.portrait}>
            <Picture address={currentAvatarUrl} aspectRatio={173 / 194} />
          </View>
          <View style={styles.texts}>
            <AppText preset="captionBold" color="secondary">
              {t('character.avatar.current')}
            </AppText>
            <AppText preset="bodyLargeBold" numberOfLines={2}>
              {name}
            </AppText>
            <IconTextButton
              variant="secondary"
              size="compact"
              title={t('character.avatar.remove')}
              leftIcon={<Trash {...icon} size={IconSizes.xs} />}
              disabled={disabled}
              onPress={remove}
            />
          </View>
        </View>
      ) : null}
      <TextField
        multiline
        label={t('character.avatar.promptLabel')}
        placeholder={t('character.avatar.promptPlaceholder')}
        hint={t('character.avatar.promptHint')}
        editable={!disabled && !isBusy}
        value={generator.prompt}
        onChangeText={generator.setPrompt}
      />
      <CharacterStyleSampleSelector
        selectedSampleId={wish.sample}
        onSelectSample={(sample) => onWish({ sample })}
        gender={gender === 'male' || gender === 'other' ? gender : 'female'}
      />
      <PhotoRow photoUrl={wish.photoUrl} onRemove={generator.removePhoto} disabled={isBusy} />
      <IconTextButton
        variant="secondary"
        title={t(`character.avatar.referenceImage${wish.photoUrl ? 'Change' : 'Add'}`)}
        leftIcon={<Camera {...icon} />}
        disabled={isBusy || disabled}
        onPress={generator.pickPhoto}
      />
      <PictureModel wish={wish} onWish={onWish} disabled={disabled} />
      <PaintButton generator={generator} disabled={disabled} />
      {painting.isPainting ? (
        <>
          <IndeterminateProgressBar label={t('character.avatar.generating')} />
          <GenerationTipsCarousel />
        </>
      ) : painted ? (
        <GenerationPreview
          key={painted.imageUrl}
          isNew={hasWaited}
          generatedImageUrl={painted.imageUrl}
          finalPrompt={painted.prompt || composedPrompt}
          disabled={disabled}
          onUseAsAvatar={adopt}
        />
      ) : null}
      <IconTextButton
        variant="secondary"
        title={t('character.avatar.selectFromHistory')}
        leftIcon={<ClockCounterClockwise {...icon} />}
        disabled={disabled}
        onPress={() => setShowsHistory(true)}
      />
      <AvatarHistoryModal
        visible={showsHistory}
        onClose={() => setShowsHistory(false)}
        onSelectImage={onAvatarGenerated}
        currentAvatarUrl={currentAvatarUrl}
        characterName={name}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: SPACING.md },
  current: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  portrait: { width: 110, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
  texts: { flex: 1, alignItems: 'flex-start', gap: SPACING.xs },
});
