import type { ReactNode } from 'react';

import { hasOwnFunction } from '@/domain/chat/askMode';
import { useDictation, useIsSending, useOpenChat } from '@/hooks/chat/openChat';

import { ChatInput } from './ChatInput';
import { MessagePriceNote } from './MessagePrice';
import { SpeechRealtimeIndicator } from './SpeechRealtimeIndicator';

/** Where the user writes or speaks in the open chat, with the buttons that its features bring. */
export function ChatComposer({ children }: { children?: ReactNode }) {
  const { place, settings, draft, dictation, sending } = useOpenChat();
  const isSending = useIsSending();
  const heard = useDictation();
  return (
    <>
      <MessagePriceNote />
      <ChatInput
        draft={draft}
        isLoading={isSending || !place}
        enableImageSelection={!hasOwnFunction(settings.conversationMode)}
        dictation={{ ...heard, ...dictation }}
        onSendMessage={(message, listed) => {
          dictation.cancel();
          return sending.send(message, { listed });
        }}
      >
        {children}
      </ChatInput>
    </>
  );
}

/** What is being heard, above the composer. */
export function DictationLine() {
  const { realtimeText, error, remainingTime } = useDictation();
  return <SpeechRealtimeIndicator realtimeText={realtimeText || error || ''} remainingTime={remainingTime} />;
}
