import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MOTION_DURATION } from '@/theme';

/** What comes after a button stands in its place: a double tap is not meant for both. */
export function Arriving({ at, children }: { at: string; children: ReactNode }) {
  const [arrived, setArrived] = useState(at);
  useEffect(() => {
    const timer = setTimeout(() => setArrived(at), MOTION_DURATION.slow);
    return () => clearTimeout(timer);
  }, [at]);
  return <View style={[styles.fill, { pointerEvents: arrived === at ? 'auto' : 'none' }]}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
