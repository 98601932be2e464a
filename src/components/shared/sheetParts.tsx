import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import {
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type FunctionComponent,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { coverSiblings } from '@/platform/coverSiblings';
import { useTheme } from '@/theme';

import { SCRIM_OPACITY } from './overlayParts';

/**
 * The platform takes parts of a sheet as components. A new one at every change would forget what it holds, so this is
 * the same for good and draws what was last asked for.
 */
export function usePart<Props>(draw: (props: Props) => ReactNode): FunctionComponent<Props> {
  const [part] = useState(() => createPart(draw));
  useEffect(() => part.change(draw));
  return part.Part;
}

function createPart<Props>(draw: (props: Props) => ReactNode) {
  let redraw = () => {};
  const subscribe = (listener: () => void) => {
    redraw = listener;
    return () => {
      redraw = () => {};
    };
  };
  return {
    change(next: typeof draw) {
      draw = next;
      redraw();
    },
    Part(props: Props) {
      return useSyncExternalStore(subscribe, () => draw)(props);
    },
  };
}

interface SheetLayerProps {
  title?: string;
  isUp: boolean;
  children: ReactNode;
}

/** A sheet and its backdrop. While it is up, keyboard and screen reader stay in it; on its way down nobody gets in. */
export function SheetLayer({ title, isUp, children }: SheetLayerProps) {
  const layer = useRef<View>(null);
  useEffect(() => (isUp ? coverSiblings(layer.current, true) : undefined), [isUp]);
  // The first is for phones, the second for browsers.
  const covered = { 'aria-hidden': !isUp, inert: !isUp };
  return (
    <View
      ref={layer}
      role="dialog"
      aria-label={title}
      accessibilityViewIsModal={isUp}
      tabIndex={-1}
      {...covered}
      style={[StyleSheet.absoluteFill, styles.layer, { pointerEvents: isUp ? 'box-none' : 'none' }]}
    >
      {children}
    </View>
  );
}

export function SheetBackdrop(props: BottomSheetBackdropProps) {
  const { dark } = useTheme().colors.ui.background;
  return (
    <BottomSheetBackdrop
      {...props}
      // Screen readers have the close button.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={SCRIM_OPACITY}
      style={[props.style, { backgroundColor: dark }]}
    />
  );
}

/** The library's own tells screen readers of a slider. */
export const SheetSurface = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={[style, { pointerEvents }]} />
);

const styles = StyleSheet.create({ layer: { outlineWidth: 0 } });
