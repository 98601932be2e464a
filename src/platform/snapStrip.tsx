import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { isRightToLeft } from './direction';

export interface SnapStripRef {
  /** The offset is counted from the side on which one begins to read. */
  scrollTo: (position: { x: number; animated: boolean }) => void;
}

export interface SnapStripProps {
  /** Where it may come to rest, the last offset being the farthest. */
  offsets: readonly number[];
  /** A finger, or the mouse, takes hold of it. */
  onTouch: () => void;
  /** It has come to rest at this offset. */
  onRest: (x: number) => void;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  ref?: Ref<SnapStripRef>;
}

/** Things side by side, of which one at a time is in front. */
export function SnapStrip({ offsets, onTouch, onRest, contentStyle, children, ref }: SnapStripProps) {
  const view = useRef<ScrollView>(null);
  // A phone counts from the left in every language.
  const fromLeft = (x: number) => (isRightToLeft() ? (offsets.at(-1) ?? 0) - x : x);
  useImperativeHandle(ref, () => ({
    scrollTo: ({ x, animated }) => view.current?.scrollTo({ x: fromLeft(x), animated }),
  }));
  return (
    <ScrollView
      ref={view}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToOffsets={[...offsets]}
      onTouchStart={onTouch}
      onScrollBeginDrag={onTouch}
      onMomentumScrollEnd={({ nativeEvent }) => onRest(fromLeft(nativeEvent.contentOffset.x))}
      contentContainerStyle={contentStyle}
    >
      {children}
    </ScrollView>
  );
}
