import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { SPACING, useTheme } from '@/theme';

const TICK_MS = 250;
const MOST = 99;

/** The back end doesn't say how far it is: fast at first, ever slower, and never done. */
function useGenerationProgress(maxDurationMs: number, startedAt?: number): number {
  const [percent, setPercent] = useState(0);
  useEffect(() => {
    const start = Math.min(Date.now(), startedAt ?? Infinity);
    const ticker = setInterval(() => {
      const passed = Math.min(1, Math.max(0, (Date.now() - start) / maxDurationMs));
      setPercent(Math.min(MOST, Math.round(100 * (1 - (1 - passed) ** 3))));
    }, TICK_MS);
    return () => clearInterval(ticker);
  }, [maxDurationMs, startedAt]);
  return percent;
}

interface SceneGenerationProgressProps {
  label: string;
  maxDurationMs: number;
  /** It may have begun before anybody looked. */
  startedAt?: number;
}

/** Covers what it stands in while something is made of it. */
export function SceneGenerationProgress({ label, maxDurationMs, startedAt }: SceneGenerationProgressProps) {
  const { ui } = useTheme().colors;
  const percent = useGenerationProgress(maxDurationMs, startedAt);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      style={[styles.veil, { backgroundColor: `${ui.background.dark}80` }]}
    >
      <ActivityIndicator color={ui.text.onDark} />
      <AppText preset="badge" color="onDark">{`${percent}%`}</AppText>
      <AppText preset="bodySmall" color="onDark" style={styles.label}>
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.sm,
    padding: SPACING.sm,
  },
  label: { textAlign: 'center', opacity: 0.8 },
});
