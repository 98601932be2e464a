import { StyleSheet, View } from 'react-native';

import { BORDER_RADIUS, useTheme } from '@/theme';

/** Marks which of several pictures is shown. */
export function SceneStoryIndicator({ count, index }: { count: number; index: number }) {
  const { onDark } = useTheme().colors.ui.text;
  if (count < 2) return null;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${index + 1} / ${count}`}
      style={styles.row}
    >
      {Array.from({ length: count }, (_, place) => (
        <View
          key={place}
          style={[styles.segment, { backgroundColor: place === index ? onDark : `${onDark}4D` }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    // Where the round end of the portrait is wide enough.
    top: 14,
    start: '27%',
    end: '27%',
    zIndex: 10,
    flexDirection: 'row',
    gap: 3,
    pointerEvents: 'none',
  },
  segment: { flex: 1, height: 3, borderRadius: BORDER_RADIUS.pill },
});
