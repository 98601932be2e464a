import { CaretDown, CaretUp, Microphone, Pause, Play } from 'phosphor-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Choices } from '@/components/shared/Choices';
import { PressableScale } from '@/components/shared/PressableScale';
import { Row } from '@/components/shared/Row';
import { useCanPlay } from '@/hooks/voices/useAudible';
import type { VoiceSamples } from '@/hooks/voices/useVoiceSamples';
import { useTranslation } from '@/i18n';
import type { Speaker } from '@/rules/characters/speaker';
import { isCustomVoiceSpeaker } from '@/rules/voices/speakerIdentity';
import { chooseSpeaker, type VoiceChoice } from '@/rules/voices/voiceChoice';
import { translateStyleName } from '@/services/voices/names';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

interface SpeakerCardProps {
  speaker: Speaker;
  isSelected: boolean;
  selectedStyleId: number;
  samples: VoiceSamples;
  isExpanded: boolean;
  onToggleExpand: () => void;
  onChange: (voice: VoiceChoice) => void;
  disabled?: boolean;
}

/** A voice that can be heard and chosen, with its styles when it is unfolded. */
export function SpeakerCard({
  speaker,
  isSelected,
  selectedStyleId,
  samples,
  isExpanded,
  onToggleExpand,
  onChange,
  disabled = false,
}: SpeakerCardProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  const { label, description, styles: voiceStyles, isPublicVoice, creatorName } = speaker;
  const isCustom = isCustomVoiceSpeaker(speaker);
  // A single one is no choice.
  const hasStyles = voiceStyles.length > 1;
  const Caret = isExpanded ? CaretUp : CaretDown;
  const borderColor = isPublicVoice
    ? palette.accent.main
    : isCustom
      ? palette.secondary.main
      : isSelected
        ? palette.primary.main
        : ui.border;
  return (
    <View
      style={[
        styles.card,
        { borderColor, backgroundColor: isSelected ? nuvel.lavender : ui.background.card },
      ]}
    >
      <Row
        control="radio"
        isOn={isSelected}
        icon={isCustom ? Microphone : undefined}
        title={label}
        badges={isCustom ? [creatorName || t('voiceCloning.badge')] : undefined}
        caption={isCustom ? description || undefined : undefined}
        disabled={disabled}
        // Pressed again, it keeps its style.
        onPress={() => onChange(chooseSpeaker(speaker, isSelected ? selectedStyleId : undefined))}
        aside={
          <View style={styles.buttons}>
            <SampleButton label={label} address={samples.addressOf(speaker)} samples={samples} />
            {hasStyles ? (
              <PressableScale
                accessibilityLabel={`${label}: ${t('settings.speaker.voiceStyles')}`}
                aria-expanded={isExpanded}
                haptic="selection"
                onPress={onToggleExpand}
                style={styles.button}
              >
                <Caret size={IconSizes.md} color={ui.text.secondary} />
              </PressableScale>
            ) : null}
          </View>
        }
      />
      {isExpanded && hasStyles ? (
        <Choices
          scrolls
          label={t('settings.speaker.voiceStyles')}
          choices={voiceStyles.map(({ id, name, type }) => ({
            value: id,
            label: translateStyleName(name, type, t),
          }))}
          value={isSelected ? selectedStyleId : undefined}
          onChange={(id) => onChange(chooseSpeaker(speaker, id))}
          disabled={disabled}
        />
      ) : null}
    </View>
  );
}

interface SampleButtonProps {
  label: string;
  address: string | undefined;
  samples: VoiceSamples;
}

function SampleButton({ label, address, samples }: SampleButtonProps) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  // Nearly every device has a voice: the button is there until it is known that it would do nothing.
  if (useCanPlay(address) === false || !address) return null;
  const isPlaying = samples.playing === address;
  const isLoading = samples.loading === address;
  const Icon = isPlaying ? Pause : Play;
  return (
    <PressableScale
      accessibilityLabel={`${label}: ${t(isPlaying ? 'common.mediaPreview.pause' : 'common.mediaPreview.play')}`}
      aria-busy={isLoading}
      disabled={isLoading}
      haptic="selection"
      onPress={() => samples.toggle(address)}
      style={styles.button}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={primary.main} />
      ) : (
        <Icon size={IconSizes.md} weight="fill" color={primary.text} />
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1.5, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
  buttons: { flexDirection: 'row', paddingEnd: SPACING.xs },
  button: { alignItems: 'center', justifyContent: 'center', width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE },
});
