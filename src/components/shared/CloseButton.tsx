import { X } from 'phosphor-react-native';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { MIN_TOUCH_SIZE, useTheme } from '@/theme';

import { LiquidGlassSurface } from './LiquidGlassSurface';
import { PressableScale } from './PressableScale';

interface CloseButtonProps {
  onPress: () => void;
  busy?: boolean;
  color: string;
  iconSize?: number;
}

/** The round close button of sheets and dialogs. */
export function CloseButton({ onPress, busy = false, color, iconSize = 20 }: CloseButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <LiquidGlassSurface isInteractive={!busy} fallbackColor={color} style={styles.circle}>
      <PressableScale
        accessibilityLabel={t('common.close')}
        accessibilityState={{ disabled: busy, busy }}
        disabled={busy}
        onPress={() => onPress()}
        style={styles.circle}
      >
        <X size={iconSize} weight="bold" color={colors.ui.text.primary} />
      </PressableScale>
    </LiquidGlassSurface>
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
