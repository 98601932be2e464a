import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LoadingDotsAnimation } from '@/components/shared/LoadingDotsAnimation';
import { useTheme } from '@/theme';

interface LoadingSpinnerProps {
  /** The edge of the animation. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A round badge that stands in for a button while a reply is awaited. */
export function LoadingSpinner({ size = 40, style }: LoadingSpinnerProps) {
  const { background, text } = useTheme().colors.ui;
  return (
    <View style={[styles.badge, { backgroundColor: background.paper }, style]}>
      <LoadingDotsAnimation size={size} color={text.secondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
});
