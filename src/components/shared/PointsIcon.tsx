import { View, type StyleProp, type ViewStyle } from 'react-native';

import { PointCoin } from '@/assets/art/PointCoin';

/** A point coin, beside an amount that says the same in words. */
export function PointsIcon({ size = 24, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  return (
    <View accessible={false} aria-hidden style={[{ width: size, height: size }, style]}>
      <PointCoin size={size} />
    </View>
  );
}
