import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Notice } from '@/components/shared/Notice';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { useAutoPlayAudio } from '@/hooks/chat/useAutoPlayAudio';
import { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatMessages } from '@/hooks/chat/useChatMessages';
import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { useTranslation } from '@/i18n';
import { speakerCatalogue } from '@/services/speakers/speakerCatalogue';
import { useAppSelector } from '@/state/store';
import { useTheme } from '@/theme';

import { ImmersiveChatHeader } from './ImmersiveChatHeader';
import { OpenChat } from './OpenChat';

/** The chat that the address names, with a character or with a built-in speaker. */
export function ChatScreen() {
  const { t } = useTranslation();
  const core = useChatCore(speakerCatalogue);
  const { sessionId, error } = core;
  const { speakerName } = core.mergedSettings;
  const chat = useChatMessages(core.addressedSessionId);

  // Before the messages are there, so that the last one is heard once when the chat opens.
  const player = useAudioPlayer('chat');
  useAutoPlayAudio({
    reply: chat.messages.findLast(({ role }) => role === 'assistant'),
    player,
    isOn: useAppSelector((state) => state.chatSettings.settings.autoPlayAudio),
  });

  return (
    <>
      <Stack.Screen options={{ title: speakerName || t('common.talks') }} />
      {sessionId && chat.isHistoryLoaded ? (
        <OpenChat key={sessionId} sessionId={sessionId} core={core} chat={chat} player={player} />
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
      <ImmersiveChatHeader characterName={characterName} voiceCostPerMessage={0} />
      {children}
    </View>
  );
}
