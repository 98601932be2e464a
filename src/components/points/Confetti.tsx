import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';

const COLORS = ['#FFCB66', '#FCB1BF', '#6F84F0', '#90C8A8', '#A99DFF'];
const FALL_MS = 1300;
const LATEST_START_MS = 500;

/** Spread evenly, and yet by no pattern that one sees. */
const scattered = (index: number, step: number) => (index * step) % 1;

function Piece({ index, height }: { index: number; height: number }) {
  const spin = index % 2 ? 1 : -1;
  const sway = (scattered(index, 0.37) - 0.5) * 80;
  return (
    <AnimatedView
      style={[
        styles.piece,
        {
          left: `${scattered(index, 0.618) * 96}%`,
          height: index % 3 ? 12 : 8,
          backgroundColor: COLORS[index % COLORS.length],
        },
        motion({
          animationName: {
            from: { opacity: 1, transform: [{ translateX: 0 }, { translateY: -20 }, { rotate: '0deg' }] },
            '75%': { opacity: 1 },
            to: {
              opacity: 0,
              transform: [{ translateX: sway }, { translateY: height }, { rotate: `${spin * 540}deg` }],
            },
          },
          animationDuration: FALL_MS,
          animationDelay: Math.round(scattered(index, 0.271) * LATEST_START_MS),
          animationTimingFunction: 'ease-in',
          animationFillMode: 'both',
        }),
      ]}
    />
  );
}

/** Falls once through its parent. For another fall, mount another one. */
export function Confetti({ pieces = 36 }: { pieces?: number }) {
  const reducedMotion = useReducedMotion();
  const [height, setHeight] = useState(0);
  const [hasFallen, setFallen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFallen(true), FALL_MS + LATEST_START_MS);
    return () => clearTimeout(timer);
  }, []);
  if (reducedMotion || hasFallen) return null;
  return (
    <View
      aria-hidden
      style={styles.layer}
      onLayout={({ nativeEvent }) => setHeight((last) => last || nativeEvent.layout.height)}
    >
      {height
        ? Array.from({ length: pieces }, (_, index) => <Piece key={index} index={index} height={height} />)
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none', zIndex: 1 },
  piece: { position: 'absolute', top: 0, width: 8, borderRadius: 2 },
});
