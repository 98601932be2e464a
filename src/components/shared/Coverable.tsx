import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface CoverableProps {
  /** Something lies over it that the user can't pass. */
  isCovered: boolean;
  children: ReactNode;
}

/** What a finger can't reach under a cover, keyboard and screen reader don't reach either. */
export function Coverable({ isCovered, children }: CoverableProps) {
  // The first is for phones, the second for browsers.
  const covered = { 'aria-hidden': isCovered, inert: isCovered };
  return (
    <View {...covered} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
