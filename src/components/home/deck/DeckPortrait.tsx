import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useIsRTL } from '@/components/shared/direction';
import { HeartBurst } from '@/components/shared/HeartBurst';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { Picture } from '@/platform/picture';
import { readPress } from '@/platform/press';
import { BORDER_RADIUS, useTheme } from '@/theme';

import { SceneStoryIndicator } from './SceneStoryIndicator';

const DOUBLE_TAP_MS = 300;
const LONG_PRESS_MS = 400;
/** Nearer to an edge a heart would be cut. */
const HEART_MARGIN = 60;

interface DeckPortraitProps {
  label: string;
  images: readonly string[];
  /** Stands in for the first picture until it is there. */
  placeholder?: string;
  onDoubleTap: () => void;
  onLongPress?: () => void;
}

interface FirstTap {
  at: number;
  /** The picture that it was on. */
  index: number;
  step?: ReturnType<typeof setTimeout>;
}

const NO_TAP: FirstTap = { at: -Infinity, index: 0 };

interface Burst {
  key: number;
  x: number;
  y: number;
}

const within = (size: number, at: number) =>
  Math.min(Math.max(HEART_MARGIN, at), Math.max(HEART_MARGIN, size - HEART_MARGIN));

/** A character's pictures: a tap on either half leafs through them, a double tap is a heart. */
export function DeckPortrait({ label, images, placeholder, onDoubleTap, onLongPress }: DeckPortraitProps) {
  const { nuvel } = useTheme().colors;
  const { lightTap, mediumTap } = useHapticFeedback();
  const [chosen, setChosen] = useState(0);
  const [burst, setBurst] = useState<Burst | null>(null);
  const size = useRef({ width: 0, height: 0 });
  const firstTap = useRef<FirstTap>(NO_TAP);
  const isRightToLeft = useIsRTL();
  const last = images.length - 1;
  const index = Math.max(0, Math.min(chosen, last));

  const forgetTap = () => {
    clearTimeout(firstTap.current.step);
    firstTap.current = NO_TAP;
  };
  useEffect(() => forgetTap, []);

  const leaf = (step: number) => {
    void lightTap();
    setChosen(Math.max(0, Math.min(index + step, last)));
  };

  const tap = (event: GestureResponderEvent) => {
    const { width, height } = size.current;
    const { at, place } = readPress(event);
    const { x, y } = place ?? { x: width / 2, y: height / 2 };
    const first = firstTap.current;
    forgetTap();
    if (at - first.at <= DOUBLE_TAP_MS) {
      void lightTap();
      // On a busy phone the first tap may have leafed already.
      setChosen(first.index);
      setBurst({ key: at, x: within(width, x), y: within(height, y) });
      return onDoubleTap();
    }
    // It may still become a double tap.
    const isBack = isRightToLeft ? x > width / 2 : x < width / 2;
    const step = last > 0 ? setTimeout(leaf, DOUBLE_TAP_MS, isBack ? -1 : 1) : undefined;
    firstTap.current = { at, index, step };
  };

  return (
    <View style={[styles.portrait, { backgroundColor: nuvel.lavender }]}>
      {images.map((address, place) => (
        // All of them at once, so that the next one is there when it is wanted.
        <View key={place} aria-hidden style={[styles.fill, place !== index && styles.hidden]}>
          {place === 0 && placeholder ? (
            <View style={styles.fill}>
              <Picture address={placeholder} />
            </View>
          ) : null}
          <View style={styles.fill}>
            <Picture key={address} address={address} />
          </View>
        </View>
      ))}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        delayLongPress={LONG_PRESS_MS}
        onLayout={({ nativeEvent }) => (size.current = nativeEvent.layout)}
        onPress={tap}
        onLongPress={
          onLongPress &&
          (() => {
            forgetTap();
            void mediumTap();
            onLongPress();
          })
        }
        style={styles.fill}
      />
      <SceneStoryIndicator count={images.length} index={index} />
      {burst ? <HeartBurst key={burst.key} x={burst.x} y={burst.y} onFinish={() => setBurst(null)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  portrait: { flex: 1, overflow: 'hidden', borderRadius: BORDER_RADIUS.pill },
  fill: { position: 'absolute', inset: 0 },
  hidden: { opacity: 0 },
});
