import { Stack, useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Notice } from '@/components/shared/Notice';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { firstPictureOf } from '@/hooks/chat/firstPicture';
import { useChatContent } from '@/hooks/chat/useChatContent';
import { useChatCore } from '@/hooks/chat/useChatCore';
import { useQuietPlayer } from '@/hooks/ui/useAudioPlayer';
import { useTranslation } from '@/i18n';
import { AnimatedView, enter } from '@/platform/animated';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { ChatBackground } from './ChatBackground';
import { ChatTitle, ImmersiveChatHeader } from './ImmersiveChatHeader';
import { OpenChat } from './OpenChat';

/** What takes no longer needs no word. */
const LOADING_AFTER_MS = 500;
const LOADING_FADE_MS = 200;

/** The chat that the address names, with a character or with a built-in speaker. */
export function ChatScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const core = useChatCore();
  const { sessionId } = core;
  const { speakerName } = core.mergedSettings;
  const { paper } = useTheme().colors.ui.background;
  const { content, isHistoryLoaded } = useChatContent(core.addressedSessionId);
  const player = useQuietPlayer('chat');
  // What was said with somebody who is gone can still be read.
  const isLost = core.isGone && isHistoryLoaded && !content?.conversation.snapshot().messages.length;
  const error = core.error ?? (sessionId && isLost ? core.absence : null);
  return (
    <>
      <Stack.Screen options={{ title: speakerName || t('common.talks') }} />
      {sessionId && content && isHistoryLoaded && !error ? (
        <OpenChat key={sessionId} sessionId={sessionId} core={core} player={player} {...content} />
      ) : (
        <ClosedChat
          characterName={speakerName}
          picture={core.mergedSettings.avatarImage || firstPictureOf(core.addressedSessionId)}
        >
          {error ? (
            <Notice
              message={error}
              action={t('common.home')}
              onAction={() => router.dismissTo('/(tabs)/(home)')}
            />
          ) : (
            <AnimatedView entering={enter('fade', LOADING_AFTER_MS, LOADING_FADE_MS)} style={styles.waiting}>
              <ScreenLoadingView backgroundColor={paper} style={styles.dots} />
            </AnimatedView>
          )}
        </ClosedChat>
      )}
    </>
  );
}

interface ClosedChatProps {
  characterName: string;
  picture?: string;
  children: ReactNode;
}

/** There is a way back from it. */
function ClosedChat({ characterName, picture, children }: ClosedChatProps) {
  const { containerStyles } = useTheme();
  return (
    <View style={containerStyles.container}>
      <ChatBackground address={picture} />
      <ImmersiveChatHeader title={<ChatTitle name={characterName} />} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Clear of the face.
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', padding: SPACING.xl },
  dots: {
    flex: 0,
    paddingHorizontal: SPACING.lg,
    paddingVertical: SPACING.sm,
    borderRadius: BORDER_RADIUS.pill,
  },
});
