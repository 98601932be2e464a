import { Camera, CaretDown, CaretUp, ClockCounterClockwise } from 'phosphor-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { useShowPart } from '@/components/shared/ScreenFrame';
import { TextField } from '@/components/shared/TextField';
import { useAvatarGenerator, type AvatarGeneratorProps } from '@/hooks/pictures/useAvatarGenerator';
import { useSamplePictures } from '@/hooks/pictures/useSamplePictures';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import type { StoredPicture } from '@/rules/pictures/record';
import { findStyleSample, type PictureGender } from '@/rules/pictures/styleSamples';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { AvatarHistoryModal } from './AvatarHistoryModal';
import { IndeterminateProgressBar } from './IndeterminateProgressBar';
import { PaintButton } from './PaintButton';
import { PictureModel } from './PictureModel';
import { PhotoRow } from './PhotoRow';
import { CharacterStyleSampleSelector } from './CharacterStyleSampleSelector';

interface QuickAvatarStepProps extends AvatarGeneratorProps {
  /** Of the character, once it has one. */
  avatarUrl?: string | null;
  characterName?: string;
  /** A picture was taken out of the history. */
  onSelectImage: (picture: StoredPicture) => void;
  /** The character is being created. */
  disabled?: boolean;
}

/** The step in which a new character gets its face. What is being made goes on when it is left. */
export function QuickAvatarStep({
  avatarUrl,
  characterName,
  onSelectImage,
  disabled = false,
  ...props
}: QuickAvatarStepProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { painting, wish, onWish, answers } = props;
  const generator = useAvatarGenerator(props);
  const { isBusy } = generator;
  const [isExpanded, setExpanded] = useState(false);
  const [showsHistory, setShowsHistory] = useState(false);
  const gender = genderOf(answers.gender);
  const Caret = isExpanded ? CaretUp : CaretDown;

  // Whoever has asked for the picture from further down sees it come. Else nothing moves under their finger.
  const preview = useRef<View>(null);
  const show = useShowPart();
  useEffect(() => {
    if (painting.isPainting) preview.current?.measureInWindow((_x, y) => y < 0 && show(preview.current));
  }, [painting.isPainting, show]);

  return (
    <>
      <View ref={preview}>
        <Card>
          <Preview
            avatarUrl={avatarUrl}
            sample={wish.sample}
            gender={gender}
            isPainting={painting.isPainting}
          />
          <PaintButton generator={generator} disabled={disabled} />
        </Card>
      </View>

      <CharacterStyleSampleSelector
        selectedSampleId={wish.sample}
        onSelectSample={(sample) => onWish({ sample })}
        gender={gender}
      />
      <PhotoRow photoUrl={wish.photoUrl} onRemove={generator.removePhoto} disabled={isBusy} />

      <View style={styles.buttons}>
        <IconTextButton
          variant="secondary"
          title={t('character.quickCreate.image.fromPhoto')}
          leftIcon={<Camera size={IconSizes.md} color={getButtonContentColor(theme, 'secondary')} />}
          disabled={isBusy || disabled}
          onPress={generator.pickPhoto}
          style={styles.button}
        />
        <IconTextButton
          variant="secondary"
          title={t('character.quickCreate.image.fromHistory')}
          leftIcon={
            <ClockCounterClockwise size={IconSizes.md} color={getButtonContentColor(theme, 'secondary')} />
          }
          disabled={disabled}
          onPress={() => setShowsHistory(true)}
          style={styles.button}
        />
      </View>

      <PressableScale
        aria-expanded={isExpanded}
        haptic="selection"
        onPress={() => setExpanded(!isExpanded)}
        style={styles.expander}
      >
        <AppText preset="bodyMediumMedium">{t('character.quickCreate.image.advanced')}</AppText>
        <Caret size={IconSizes.sm} color={theme.colors.ui.text.secondary} />
      </PressableScale>
      {isExpanded ? (
        <>
          <TextField
            multiline
            label={t('character.avatar.promptLabel')}
            placeholder={t('character.avatar.promptPlaceholder')}
            hint={t('character.avatar.promptHint')}
            editable={!disabled && !isBusy}
            value={generator.prompt}
            onChangeText={generator.setPrompt}
          />
          <PictureModel wish={wish} onWish={onWish} disabled={disabled} />
        </>
      ) : null}

      <AvatarHistoryModal
        visible={showsHistory}
        onClose={() => setShowsHistory(false)}
        onSelectImage={onSelectImage}
        currentAvatarUrl={avatarUrl}
        characterName={characterName}
      />
    </>
  );
}

const genderOf = (gender: string | undefined): PictureGender =>
  gender === 'male' || gender === 'other' ? gender : 'female';

interface PreviewProps {
  avatarUrl?: string | null;
  sample?: string;
  gender: PictureGender;
  isPainting: boolean;
}

/** The character's face; until it has one, that of the chosen style. */
function Preview({ avatarUrl, sample, gender, isPainting }: PreviewProps) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const style = findStyleSample(sample);
  const path = style?.storagePath[gender];
  const example = useSamplePictures(path ? [path] : [])?.[path ?? ''];
  const shown = avatarUrl || example;
  return (
    <>
      <View style={styles.frame}>
        {shown ? (
          <View
            accessible
            role="img"
            aria-label={avatarUrl || !style ? t('character.avatar.current') : t(style.labelKey)}
          >
            <Picture key={shown} address={shown} aspectRatio={1} fades />
          </View>
        ) : (
          <View style={styles.cat}>
            <GuideCat pose="create" />
          </View>
        )}
        {isPainting ? (
          <View aria-live="polite" style={[styles.progress, { backgroundColor: `${ui.background.paper}E6` }]}>
            <AppText preset="bodyMediumBold" style={styles.centred}>
              {t('character.avatar.generating')}
            </AppText>
            <AppText preset="bodySmall" style={styles.centred}>
              {t('character.quickCreate.image.generatingHint')}
            </AppText>
            <IndeterminateProgressBar label={t('character.avatar.generating')} />
          </View>
        ) : null}
      </View>
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {avatarUrl
          ? t('character.quickCreate.image.generatedPreviewAdopted')
          : style
            ? `${t('character.quickCreate.image.styleSamplePreview')}: ${t(style.labelKey)}`
            : t('character.quickCreate.image.previewEmptyHint')}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: '100%',
    // The buttons below stay in sight, and where they are when the picture comes.
    maxWidth: 240,
    aspectRatio: 1,
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.lg,
    overflow: 'hidden',
  },
  cat: { alignSelf: 'center', width: 120, height: 128 },
  // Over the picture, so that nothing below moves under a finger.
  progress: { position: 'absolute', start: 0, end: 0, bottom: 0, gap: SPACING.xs, padding: SPACING.sm },
  centred: { textAlign: 'center' },
  expander: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  button: { flexGrow: 1 },
});
