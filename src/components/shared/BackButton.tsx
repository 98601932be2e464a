import { CaretLeft } from 'phosphor-react-native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { IconSizes, MIN_TOUCH_SIZE, useTheme } from '@/theme';

import { RTLFlip } from './direction';
import { PressableScale } from './PressableScale';

interface BackButtonProps {
  onPress: () => void;
  busy?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The round button that leads back, on screens as in sheets. */
export function BackButton({ onPress, busy = false, color, style }: BackButtonProps) {
  const { t } = useTranslation();
  const { background, text } = useTheme().colors.ui;
  return (
    <PressableScale
      accessibilityLabel={t('common.back')}
      accessibilityState={{ disabled: busy }}
      disabled={busy}
      onPress={() => onPress()}
      style={[styles.circle, { backgroundColor: color ?? background.paper }, style]}
    >
      <RTLFlip>
        <CaretLeft size={IconSizes.md} weight="bold" color={text.primary} />
      </RTLFlip>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderRadius: MIN_TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
