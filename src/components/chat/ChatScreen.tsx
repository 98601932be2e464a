import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Notice } from '@/components/shared/Notice';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { useChatContent } from '@/hooks/chat/useChatContent';
import { useChatCore } from '@/hooks/chat/useChatCore';
import { useQuietPlayer } from '@/hooks/ui/useAudioPlayer';
import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';

import { ChatTitle, ImmersiveChatHeader } from './ImmersiveChatHeader';
import { OpenChat } from './OpenChat';

/** The chat that the address names, with a character or with a built-in speaker. */
export function ChatScreen() {
  const { t } = useTranslation();
  const core = useChatCore();
  const { sessionId, error } = core;
  const { speakerName } = core.mergedSettings;
  const { content, isHistoryLoaded } = useChatContent(core.addressedSessionId);
  const player = useQuietPlayer('chat');
  return (
    <>
      <Stack.Screen options={{ title: speakerName || t('common.talks') }} />
      {sessionId && content && isHistoryLoaded ? (
        <OpenChat key={sessionId} sessionId={sessionId} core={core} player={player} {...content} />
      ) : (
        <ClosedChat characterName={speakerName}>
          {error ? (
            <Notice message={t('common.error.initializationFailed', { error })} />
          ) : (
            <ScreenLoadingView />
          )}
        </ClosedChat>
      )}
    </>
  );
}

/** There is a way back from it. */
function ClosedChat({ characterName, children }: { characterName: string; children: ReactNode }) {
  const { containerStyles } = useTheme();
  return (
    <View style={containerStyles.container}>
      <ImmersiveChatHeader title={<ChatTitle name={characterName} />} />
      {children}
    </View>
  );
}
