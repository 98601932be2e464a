import { CaretRight, User } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { SamplePicture } from '@/components/pictures/SamplePicture';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Choices } from '@/components/shared/Choices';
import { RTLFlip } from '@/components/shared/direction';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { NoVoiceNote } from '@/components/shared/NoVoiceNote';
import { useVoiceSamples } from '@/hooks/voices/useVoiceSamples';
import { useTranslation } from '@/i18n';
import type { Speaker } from '@/rules/characters/speaker';
import { chooseSpeaker, selectRecommendedSpeakers, type VoiceChoice } from '@/rules/voices/voiceChoice';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { SpeakerCard } from './SpeakerCard';
import { useUnfolded } from './useUnfolded';

const TILE = 72;

export interface SpeakerSelectionProps {
  /** Of one engine, in the order in which they are offered. */
  speakers: readonly Speaker[];
  selectedSpeakerId: string | undefined;
  currentSpeakerStyleId: number;
  onChange: (voice: VoiceChoice) => void;
}

interface SpeakerSelectionSectionProps extends SpeakerSelectionProps {
  /** Of the character, for whom voices are recommended. */
  gender?: string;
  /** Asks for all voices. */
  onOpen: () => void;
  /** The recommended voices as a strip of portraits, below the selected one. */
  variant?: 'default' | 'nuvel';
  disabled?: boolean;
}

/** Some voices that may suit the character, and the way to all the others. */
export function SpeakerSelectionSection({
  speakers,
  selectedSpeakerId,
  currentSpeakerStyleId,
  onChange,
  gender,
  onOpen,
  variant = 'default',
  disabled = false,
}: SpeakerSelectionSectionProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const selected = speakers.find(({ id }) => id === selectedSpeakerId);
  const samples = useVoiceSamples(selected);
  const { unfolded, toggle } = useUnfolded(selectedSpeakerId);
  const recommended = selectRecommendedSpeakers(speakers, { gender, selectedSpeakerId });
  const isStrip = variant === 'nuvel';
  const label = t('character.wizard.step4.recommended');

  const cards = (shown: readonly Speaker[]) => (
    <View role="radiogroup" aria-label={t('settings.speakerAndStyle')} style={styles.cards}>
      {shown.map((speaker) => (
        <SpeakerCard
          key={speaker.id}
          speaker={speaker}
          isSelected={speaker.id === selectedSpeakerId}
          selectedStyleId={currentSpeakerStyleId}
          samples={samples}
          isExpanded={speaker.id === unfolded}
          onToggleExpand={() => toggle(speaker.id)}
          onChange={onChange}
          disabled={disabled}
        />
      ))}
    </View>
  );

  return (
    <View style={styles.section}>
      <AppText heading preset="headingSmall">
        {t('settings.speakerAndStyle')}
      </AppText>
      <NoVoiceNote />
      {speakers.length ? (
        <>
          {isStrip && selected ? cards([selected]) : null}
          <AppText preset="bodySmall" color="secondary">
            {label}
          </AppText>
          {isStrip ? (
            <View style={styles.strip}>
              <Choices
                scrolls
                look="tiles"
                label={label}
                choices={recommended.map((speaker) => ({
                  value: speaker.id,
                  label: speaker.label,
                  icon: User,
                  picture: speaker.image.uri ? (
                    <SamplePicture isRound address={speaker.image.uri} size={TILE} />
                  ) : undefined,
                }))}
                value={selectedSpeakerId}
                onChange={(id) => {
                  const speaker = recommended.find((each) => each.id === id);
                  if (speaker && id !== selectedSpeakerId) onChange(chooseSpeaker(speaker));
                }}
                disabled={disabled}
              />
            </View>
          ) : (
            cards(recommended)
          )}
        </>
      ) : null}
      <IconTextButton
        variant="secondary"
        title={
          speakers.length
            ? t('character.wizard.step4.seeMore', { count: speakers.length })
            : t('character.create.selectSpeaker')
        }
        rightIcon={
          <RTLFlip>
            <CaretRight size={IconSizes.sm} color={getButtonContentColor(theme, 'secondary')} />
          </RTLFlip>
        }
        disabled={disabled}
        onPress={onOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.md },
  cards: { gap: SPACING.sm },
  // Cards go on to the edge of the screen.
  strip: { marginHorizontal: -SPACING.md },
});
