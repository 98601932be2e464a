import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme';

interface NotificationBadgeProps {
  visible: boolean;
  size?: number;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** The red dot in the corner of what has something new. */
export function NotificationBadge({ visible, size = 10, borderWidth = 1.5, style }: NotificationBadgeProps) {
  const { palette, ui } = useTheme().colors;
  if (!visible) return null;
  return (
    <View
      style={[
        styles.corner,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          borderWidth,
          borderColor: ui.background.paper,
          backgroundColor: palette.error.main,
        },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, end: 0, zIndex: 5 },
});
