import type { ReactNode } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { useFrameSize } from '@/hooks/ui/useFrameSize';

/** In letters of the usual size. */
const LEAST_WIDTH = 280;

interface OrnamentProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A picture that says nothing of its own. It gives way to the texts beside it where large type needs the room. */
export function Ornament({ children, style }: OrnamentProps) {
  const { fontScale } = useWindowDimensions();
  const hasRoom = useFrameSize().width / fontScale >= LEAST_WIDTH;
  return hasRoom ? (
    <View aria-hidden style={style}>
      {children}
    </View>
  ) : null;
}
