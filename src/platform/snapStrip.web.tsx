import { Children, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { onceAtRest, scrollSideways } from './scrollSideways';
import type { SnapStripProps } from './snapStrip';

/** The browser snaps to the children by itself. */
export function SnapStrip({ onTouch, onRest, contentStyle, children, ref }: SnapStripProps) {
  const strip = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: ({ x, animated }) => scrollSideways(strip.current!, x, animated),
  }));
  return (
    <div
      ref={strip}
      onPointerDown={onTouch}
      onWheel={({ deltaX }) => deltaX && onTouch()}
      onScroll={onceAtRest(onRest)}
      style={{
        overflowX: 'auto',
        scrollSnapType: 'x mandatory',
        scrollbarWidth: 'none',
        // Its end is not the beginning of a swipe to the next page.
        overscrollBehaviorX: 'contain',
      }}
    >
      <View style={[{ flexDirection: 'row', minWidth: 'min-content' as never }, contentStyle]}>
        {Children.map(children, (child) => (
          <div style={{ display: 'flex', scrollSnapAlign: 'center' }}>{child}</div>
        ))}
      </View>
    </div>
  );
}
