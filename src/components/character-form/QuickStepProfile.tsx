import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { SPACING } from '@/theme';

import { DirectionSections, type DirectionSectionsProps } from './DirectionSections';
import { GenderChoice } from './GenderChoice';

interface QuickStepProfileProps extends Omit<DirectionSectionsProps, 'saysOptional'> {
  gender: string | undefined;
  onGenderChange: (gender: 'male' | 'female' | 'other') => void;
}

/** Who a new character is, in a few taps. */
export function QuickStepProfile({ gender, onGenderChange, ...direction }: QuickStepProfileProps) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.section}>
        <AppText heading preset="bodyMediumBold">
          {t('character.gender.title')}
        </AppText>
        <GenderChoice gender={gender} onChange={onGenderChange} disabled={direction.disabled} />
      </View>
      <DirectionSections saysOptional {...direction} />
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: SPACING.sm } });
