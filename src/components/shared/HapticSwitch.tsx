import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { Switch, type SwitchProps } from '@/platform/switch';
import { useTheme } from '@/theme';

/** The themed on/off switch. */
export function HapticSwitch({ onValueChange, ...props }: SwitchProps) {
  const { ui, palette } = useTheme().colors;
  const { selectionFeedback } = useHapticFeedback();
  return (
    <Switch
      trackColor={{ false: ui.background.disabled, true: palette.primary.main }}
      thumbColor={ui.text.onDark}
      ios_backgroundColor={ui.background.disabled}
      {...props}
      onValueChange={
        onValueChange &&
        ((value) => {
          void selectionFeedback();
          return onValueChange(value);
        })
      }
    />
  );
}
