import type { ReactNode } from 'react';

import { hasOwnFunction } from '@/domain/chat/askMode';
import { useConversation, useDictation, useIsSending, useOpenChat } from '@/hooks/chat/openChat';
import { useTranslation } from '@/i18n';
import { isDieAwaited } from '@/rules/rpg/turn';

import { ChatInput } from './ChatInput';
import { MessagePriceNote } from './MessagePrice';
import { SpeechRealtimeIndicator } from './SpeechRealtimeIndicator';

/** Where the user writes or speaks in the open chat, with the buttons that its features bring. */
export function ChatComposer({ children }: { children?: ReactNode }) {
  const { place, settings, draft, dictation, sending } = useOpenChat();
  const isSending = useIsSending();
  const heard = useDictation();
  const { t } = useTranslation();
  const awaitsDie = useConversation(({ messages }) => isDieAwaited(messages));
  return (
    <>
      <MessagePriceNote />
      <ChatInput
        placeholder={awaitsDie ? t('rpg.dice.first') : undefined}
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
