import { act, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { OpenChatContext, useConversation, useOpenChat, type OpenChat } from '@/hooks/chat/openChat';
import { useChatContent } from '@/hooks/chat/useChatContent';
import { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatEffects } from '@/hooks/chat/useChatEffects';
import { useOpenedChat } from '@/hooks/chat/useOpenedChat';
import { useQuietPlayer } from '@/hooks/ui/useAudioPlayer';
import type { ChatMessage } from '@/rules/chat/messages';

import { renderInApp } from './app';
import { agreeToListeners } from './consent';
import { SheetRoot } from './sheets';

interface Shown {
  chat: OpenChat;
  messages: readonly ChatMessage[];
}

/**
 * Opens the chat that the address names, with everything that it does by itself and these of its features. The user has
 * agreed to who hears them. Whoever calls it mocks the router.
 */
export async function openChat(features?: ReactNode) {
  const shown: { current?: Shown } = {};

  function Inside() {
    useChatEffects();
    shown.current = { chat: useOpenChat(), messages: useConversation(({ messages }) => messages) };
    return features;
  }
  type Content = Omit<Parameters<typeof useOpenedChat>[0], 'setOverlay'>;
  function Opened(content: Content) {
    return (
      <OpenChatContext value={useOpenedChat({ ...content, setOverlay() {} })}>
        <Inside />
      </OpenChatContext>
    );
  }
  function Screen() {
    const core = useChatCore();
    const { content, isHistoryLoaded } = useChatContent(core.addressedSessionId);
    const player = useQuietPlayer('chat');
    return core.sessionId && content && isHistoryLoaded ? (
      <Opened sessionId={core.sessionId} core={core} player={player} {...content} />
    ) : null;
  }

  await agreeToListeners();
  const { unmount } = renderInApp(
    <>
      <Screen />
      <SheetRoot />
    </>,
  );
  await waitFor(() => expect(shown.current?.chat.place).toBeTruthy());
  return {
    unmount,
    chat: () => shown.current!.chat,
    messages: () => shown.current!.messages,
    said: () => shown.current!.messages.map(({ content }) => content),
    /** As the composer sends it; tells whether it was taken. */
    async send(text: string, picture: string | null = null): Promise<boolean> {
      let isTaken = false;
      await act(async () => void (isTaken = await shown.current!.chat.sending.send({ text, picture })));
      return isTaken;
    },
  };
}
