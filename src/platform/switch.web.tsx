import { StyleSheet, View, type SwitchProps } from 'react-native';

/** A real checkbox over a drawn switch, so that the keyboard and screen readers know what it is. */
export function Switch(props: SwitchProps) {
  const {
    value = false,
    onValueChange,
    disabled,
    trackColor,
    thumbColor,
    accessibilityLabel,
    style,
    testID,
  } = props;
  const track = value ? trackColor?.true : trackColor?.false;
  return (
    <View style={[styles.reach, disabled && styles.disabled, style]}>
      <View style={[styles.track, { backgroundColor: track as string }]}>
        <View style={[styles.thumb, { backgroundColor: thumbColor as string }, value && styles.on]} />
      </View>
      <input
        type="checkbox"
        role="switch"
        aria-label={props['aria-label'] ?? accessibilityLabel}
        data-testid={testID}
        checked={value}
        disabled={disabled ?? false}
        onChange={(event) => onValueChange?.(event.target.checked)}
        style={{
          position: 'absolute',
          inset: 0,
          margin: 0,
          appearance: 'none',
          borderRadius: 12,
          cursor: 'inherit',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  reach: { width: 52, height: 44, justifyContent: 'center', cursor: 'pointer' },
  disabled: { opacity: 0.5, cursor: 'auto' },
  track: { height: 32, borderRadius: 16, padding: 4 },
  thumb: { width: 24, height: 24, borderRadius: 12, boxShadow: '0 1px 3px #00000040' },
  on: { alignSelf: 'flex-end' },
});
