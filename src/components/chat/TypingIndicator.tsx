import { StyleSheet, View } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { useTheme } from '@/theme';

const FADED = { opacity: 0.25, transform: [{ translateY: 1.5 }] };
const LIT = { opacity: 1, transform: [{ translateY: 0 }] };

const pulses = [0, 180, 360].map((delay) =>
  motion({
    animationName: { from: FADED, to: LIT },
    animationDuration: 350,
    animationDelay: delay,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }),
);

/** Somebody is writing. */
export function TypingIndicator() {
  const { text } = useTheme().colors.ui;
  const reducedMotion = useReducedMotion();
  return (
    <View style={styles.row}>
      {pulses.map((pulse, index) => (
        <AnimatedView
          key={index}
          style={[
            styles.dot,
            { backgroundColor: text.secondary },
            reducedMotion ? styles.still : [styles.faded, pulse],
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 12 },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
  faded: FADED,
  still: { opacity: 0.6 },
});
