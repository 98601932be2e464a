import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LiquidGlassSurface } from '@/components/shared/LiquidGlassSurface';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { BORDER_RADIUS, SPACING, useTheme, VISUAL_CARD_MAX_WIDTH } from '@/theme';

import { ChatBackground } from './ChatBackground';

interface ImmersiveChatLayoutProps {
  /** Pictures for the background; the first that is set is shown. */
  selectedBackgroundUrl?: string;
  /** Where in that one the character is, from 0 at the left to 1. */
  selectedBackgroundFocus?: number;
  backgroundImageUrl?: string;
  avatarImageUrl?: string;
  /** It keeps clear of the screen's upper edge by itself. */
  header: ReactNode;
  /** The messages; they fill the room that is left. */
  children: ReactNode;
  /** Above the composer, such as what is being dictated. */
  speechLine?: ReactNode;
  composer: ReactNode;
  /** Floats over the messages, just above the composer. */
  floatingControl?: ReactNode;
  /** Above the messages, such as why something takes long. */
  notice?: ReactNode;
  /** Over all of it, for a moment. */
  overlay?: ReactNode;
  /** Called as the chat has its place on the screen. */
  onLayout?: () => void;
}

/** How a chat fills the screen: its parts come as they are, so that typing draws nothing but the composer. */
export function ImmersiveChatLayout({
  selectedBackgroundUrl,
  selectedBackgroundFocus,
  backgroundImageUrl,
  avatarImageUrl,
  header,
  children,
  speechLine,
  composer,
  floatingControl,
  notice,
  overlay,
  onLayout,
}: ImmersiveChatLayoutProps) {
  const { containerStyles } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [composerHeight, setComposerHeight] = useState(0);

  return (
    <View style={containerStyles.container} onLayout={onLayout}>
      <ChatBackground
        address={selectedBackgroundUrl ?? backgroundImageUrl ?? avatarImageUrl}
        focus={selectedBackgroundUrl ? selectedBackgroundFocus : undefined}
      />
      {header}
      <KeyboardAvoidingView
        automaticOffset
        behavior="translate-with-padding"
        // What keeps the composer clear of the screen's edge goes behind the keyboard.
        keyboardVerticalOffset={-bottom}
        style={styles.column}
      >
        <View style={styles.messages}>{children}</View>
        <View
          style={{ paddingBottom: bottom }}
          onLayout={({ nativeEvent }) => setComposerHeight(nativeEvent.layout.height)}
        >
          {speechLine}
          <LiquidGlassSurface style={styles.composer}>{composer}</LiquidGlassSurface>
        </View>
        {floatingControl ? (
          <View pointerEvents="box-none" style={[styles.floating, { bottom: composerHeight + SPACING.sm }]}>
            {floatingControl}
          </View>
        ) : null}
        <View style={styles.notice}>{notice}</View>
      </KeyboardAvoidingView>
      {overlay}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: VISUAL_CARD_MAX_WIDTH, alignSelf: 'center' },
  messages: { flex: 1, overflow: 'hidden' },
  composer: {
    marginHorizontal: SPACING.sm,
    marginBottom: SPACING.xs,
    borderRadius: BORDER_RADIUS.xxl,
    overflow: 'hidden',
  },
  floating: { position: 'absolute', end: SPACING.md },
  notice: { position: 'absolute', top: 0, start: 0, end: 0 },
});
