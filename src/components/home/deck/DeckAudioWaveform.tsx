import { memo, useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useRTLStyle } from '@/components/shared/direction';
import type { AudioProgress } from '@/hooks/home/useFeedAudioPreview';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { useTheme } from '@/theme';

const HEIGHTS = [
  3, 15.7, 11.7, 9.1, 15.6, 5.8, 13.1, 12.6, 6.1, 14.3, 7.8, 10.4, 12.7, 3.4, 12.4, 9, 7.8, 12, 4.6, 10.3,
  9.5, 5.4, 10.7, 6, 8.2, 9.2, 3.6, 9.1, 6.6, 6.2, 8.4, 3.7, 7.4, 6.6, 4.5, 7.1, 4.4, 5.7, 5.9, 3.4, 5.7, 4.4,
];
const PITCH = 5;
const HEIGHT = 32;
/** So many bars on, they move alike. */
const GROUPS = 9;
const STEPS = 8;

/** Each group breathes in its own time. */
let swings: ViewStyle[] | undefined;
const getSwings = () =>
  (swings ??= Array.from({ length: GROUPS }, (_, group) =>
    motion({
      animationName: Object.fromEntries(
        Array.from({ length: STEPS + 1 }, (_step, step) => {
          const phase = step / STEPS;
          const scaleY = 1 + Math.sin(2 * Math.PI * (phase + group / GROUPS)) * phase * 0.35;
          return [`${phase * 100}%`, { transform: [{ scaleY: Number(scaleY.toFixed(3)) }] }];
        }),
      ),
      animationDuration: 900,
      animationDirection: 'alternate',
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
    }),
  ));

/** The bars from one place to before another, of one group or all. */
const draw = (group: number | undefined, from: number, to: number) =>
  HEIGHTS.map((height, index) =>
    (group === undefined || index % GROUPS === group) && index >= from && index < to
      ? `M${index * PITCH + 1} ${(HEIGHT - height) / 2 + 1}v${height - 2}`
      : '',
  ).join('');

interface DeckAudioWaveformProps {
  isPlaying: boolean;
  progress: AudioProgress;
}

/** The marks of a voice. They move while it speaks, and show how far it is. */
export function DeckAudioWaveform({ isPlaying, progress }: DeckAudioWaveformProps) {
  const reducedMotion = useReducedMotion();
  const mirrored = useRTLStyle();
  const played = useSyncExternalStore(
    progress.subscribe,
    () => Math.floor(progress.get() * HEIGHTS.length) + 1,
  );
  return (
    <View aria-hidden style={[styles.waves, mirrored]}>
      {isPlaying && !reducedMotion ? (
        getSwings().map((swing, group) => (
          <Bars
            key={group}
            group={group}
            // Only where the next bar belongs to it, a group has something to draw anew.
            played={played - ((((played - 1 - group) % GROUPS) + GROUPS) % GROUPS)}
            swing={swing}
          />
        ))
      ) : (
        <Bars played={played} />
      )}
    </View>
  );
}

interface BarsProps {
  /** Without one, they are all drawn together. */
  group?: number;
  played: number;
  swing?: ViewStyle;
}

const Bars = memo(function Bars({ group, played, swing }: BarsProps) {
  const { palette, ui } = useTheme().colors;
  return (
    <AnimatedView style={[styles.fill, swing]}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${(HEIGHTS.length - 1) * PITCH + 2} ${HEIGHT}`}
        preserveAspectRatio="none"
        strokeWidth={2}
        strokeLinecap="round"
      >
        <Path d={draw(group, 0, played)} stroke={palette.primary.main} />
        <Path d={draw(group, played, HEIGHTS.length)} stroke={ui.text.hint} strokeOpacity={0.8} />
      </Svg>
    </AnimatedView>
  );
});

const styles = StyleSheet.create({
  waves: { flex: 1, height: HEIGHT, pointerEvents: 'none' },
  fill: { position: 'absolute', inset: 0 },
});
