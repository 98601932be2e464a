import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { useSamplePictures } from '@/hooks/pictures/useSamplePictures';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { CHARACTER_STYLE_SAMPLES, type PictureGender } from '@/rules/pictures/styleSamples';
import { SPACING } from '@/theme';

import { SamplePicture } from './SamplePicture';

const SIZE = 87;
/** Below it, three beside one another are too narrow for their names. */
const NARROW = 360;

interface CharacterStyleSampleSelectorProps {
  selectedSampleId: string | undefined;
  /** Nothing when the choice is taken back. */
  onSelectSample: (id: string | undefined) => void;
  gender: PictureGender;
  /** In a grid instead of a strip. */
  isGrid?: boolean;
}

/** The styles that an avatar may have, each with an example. */
export function CharacterStyleSampleSelector({
  selectedSampleId,
  onSelectSample,
  gender,
  isGrid = false,
}: CharacterStyleSampleSelectorProps) {
  const { t } = useTranslation();
  const { width } = useFrameSize();
  const pictures = useSamplePictures(CHARACTER_STYLE_SAMPLES.map(({ storagePath }) => storagePath[gender]));
  return (
    <View style={{ gap: SPACING.sm }}>
      <AppText heading preset="bodyMediumBold">
        {t('character.avatar.sampleLabel')}
      </AppText>
      <View style={!isGrid && styles.strip}>
        <Choices
          isOptional
          look="tiles"
          scrolls={!isGrid}
          columns={width < NARROW ? 2 : 3}
          label={t('character.avatar.sampleLabel')}
          choices={CHARACTER_STYLE_SAMPLES.map(({ id, labelKey, storagePath }) => ({
            value: id as string,
            label: t(labelKey),
            picture: <SamplePicture address={pictures?.[storagePath[gender]]} size={SIZE} />,
          }))}
          value={selectedSampleId}
          onChange={onSelectSample}
        />
      </View>
    </View>
  );
}

// Cards go on to the edge of the screen.
const styles = StyleSheet.create({ strip: { marginHorizontal: -SPACING.md } });
