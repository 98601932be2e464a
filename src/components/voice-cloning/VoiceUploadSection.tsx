import { CheckCircle, FileAudio } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { PressableScale } from '@/components/shared/PressableScale';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useTranslation } from '@/i18n';
import { pickSound, type SoundFile } from '@/platform/soundPicker';
import { LARGEST_SAMPLE, SAMPLE_TYPES } from '@/rules/voices/voiceClone';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

const TIPS = [
  'requirementDuration',
  'requirementFormat',
  'requirementSize',
  'requirementQuality',
  'requirementCleanAudio',
] as const;

/** Refuses what no voice can be made of, in words. */
async function pickSample(): Promise<SoundFile | null> {
  const file = await pickSound();
  if (!file) return null;
  if (file.size > LARGEST_SAMPLE) throw new Error('voiceCloning.upload.fileSizeError');
  const ending = file.name.split('.').at(-1)!.toLowerCase();
  if (!Object.hasOwn(SAMPLE_TYPES, ending)) throw new Error('voiceCloning.upload.fileTypeError');
  return file;
}

interface VoiceUploadSectionProps {
  selected: SoundFile | null;
  onAudioSelected: (file: SoundFile) => void;
  disabled?: boolean;
}

/** Takes the recording that a voice is to be made of. */
export function VoiceUploadSection({ selected, onAudioSelected, disabled = false }: VoiceUploadSectionProps) {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  const [hasTips, setTips] = useState(false);

  async function choose() {
    try {
      const file = await pickSample();
      if (file) onAudioSelected(file);
    } catch (error) {
      tellFailure(error, 'voiceCloning.upload.selectionError');
    }
  }

  return (
    <View style={styles.section}>
      <PressableScale
        accessibilityLabel={t('voiceCloning.upload.selectFile')}
        disabled={disabled}
        onPress={() => void choose()}
        style={[styles.ring, { backgroundColor: nuvel.lavender }, disabled && styles.disabled]}
      >
        <View style={[styles.ring, styles.inner, { backgroundColor: nuvel.softPrimary }]}>
          <FileAudio size={56} color={palette.primary.text} />
          <AppText preset="bodyLargeBold" style={[styles.centred, { color: palette.primary.text }]}>
            {t('voiceCloning.upload.selectFile')}
          </AppText>
        </View>
      </PressableScale>
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {t('voiceCloning.uploadHintShort')}
      </AppText>
      {selected ? (
        <View accessibilityLiveRegion="polite" style={styles.selected}>
          <CheckCircle size={IconSizes.md} weight="fill" color={palette.success.text} />
          <View style={styles.shrinking}>
            <AppText preset="bodyMediumMedium">{t('voiceCloning.upload.selected')}</AppText>
            <AppText preset="bodySmall" color="secondary" numberOfLines={1}>
              {selected.name}
            </AppText>
          </View>
        </View>
      ) : null}
      <PressableScale aria-expanded={hasTips} onPress={() => setTips(!hasTips)} style={styles.link}>
        <AppText preset="bodySmallBold" style={{ color: palette.primary.text }}>
          {t(hasTips ? 'common.close' : 'voiceCloning.uploadTipsTitle')}
        </AppText>
      </PressableScale>
      {hasTips ? (
        <Card style={styles.tips}>
          <AppText heading preset="bodyMediumBold">
            {t('voiceCloning.upload.requirements')}
          </AppText>
          {TIPS.map((tip) => (
            <AppText key={tip} preset="bodySmall" color="secondary">
              {`• ${t(`voiceCloning.upload.${tip}`)}`}
            </AppText>
          ))}
        </Card>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: SPACING.sm },
  ring: { width: 220, height: 220, borderRadius: 110, alignItems: 'center', justifyContent: 'center' },
  inner: { width: 172, height: 172, gap: SPACING.xs, padding: SPACING.md },
  disabled: { opacity: 0.5 },
  centred: { textAlign: 'center' },
  selected: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, maxWidth: '100%' },
  shrinking: { flexShrink: 1 },
  link: { justifyContent: 'center', minHeight: MIN_TOUCH_SIZE, paddingHorizontal: SPACING.sm },
  tips: { alignSelf: 'stretch', gap: SPACING.xs },
});
