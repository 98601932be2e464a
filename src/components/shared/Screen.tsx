import { Stack } from 'expo-router';
import { useMemo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { SPACING } from '@/theme';

import { Loaded, type Readable } from './Loaded';

interface ScreenProps<T> {
  /** In the header, and in a browser's tab. */
  title: string;
  /** Off where the screen draws its own. */
  header?: boolean;
  /** Off where a list, or the screen itself, fills the room. */
  scrolls?: boolean;
  /** What the screen shows. Until it is there, the screen says so. */
  from?: Readable<T>;
  /** Said in place of an empty list. */
  empty?: string;
  children: ReactNode | ((data: T) => ReactNode);
  contentStyle?: StyleProp<ViewStyle>;
}

/** What every screen is made in. */
export function Screen<T>({
  title,
  header = true,
  scrolls = true,
  from,
  empty,
  children,
  contentStyle,
}: ScreenProps<T>) {
  const { top } = useSafeAreaInsets();
  const paddingBottom = useBottomInset();

  // The navigator takes new options whenever they are another object.
  const options = useMemo(() => ({ title, headerShown: header }), [title, header]);

  const lay = (content: ReactNode) =>
    scrolls ? (
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom }, contentStyle]}
      >
        {content}
      </ScrollView>
    ) : (
      <View style={[styles.fill, contentStyle]}>{content}</View>
    );

  return (
    <KeyboardAvoidingView
      automaticOffset
      behavior="padding"
      style={[styles.fill, !header && { paddingTop: top }]}
    >
      <Stack.Screen options={options} />
      {from && typeof children === 'function' ? (
        <Loaded from={from} empty={empty}>
          {(data) => lay(children(data))}
        </Loaded>
      ) : (
        lay(children as ReactNode)
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: SPACING.md, padding: SPACING.md },
});
