import { useMemo, type ReactNode } from 'react';

import { useAITranslation } from '@/hooks/chat/useAITranslation';
import { useAutoPlayAudio } from '@/hooks/chat/useAutoPlayAudio';
import { useChatPlayback, useConversation, useIsListening, useOpenChat } from '@/hooks/chat/openChat';
import { failureText, tellFailure } from '@/hooks/shared/tellFailure';
import { useAction } from '@/hooks/shared/useAction';
import { useSteady } from '@/hooks/ui/useSteady';
import { findExchange } from '@/rules/chat/pairs';
import { reportInappropriateMessage } from '@/services/home/reports';
import { useAppSelector } from '@/state/store';

import { useIsExpressionOffered } from './ChatExpression';
import { ImmersiveMessagePager } from './ImmersiveMessagePager';
import { ReplyAudioContext } from './messageContext';

/** The floating control covers no message. */
const CONTROL_SPACE = 48;

/** What was said in the open chat, and can be heard. */
export function ChatMessages() {
  const { conversation, settings, sending } = useOpenChat();
  const messages = useConversation((state) => state.messages);
  const revealed = useConversation((state) => state.revealed);
  const hasOlder = useConversation((state) => state.hasOlder);
  const error = useConversation((state) => state.error);
  const [report] = useAction(
    async (account, id: string) => {
      const { messages: said } = conversation.snapshot();
      const message = said.find((each) => each.id === id);
      if (!message) return;
      // Narrations have no menu of their own.
      const exchange = findExchange(said, id);
      const told = said.filter((each) => each.metadata?.isRPGNarration && exchange.includes(each.id));
      await reportInappropriateMessage(account, {
        messageId: id,
        messageTimestamp: String(message.timestamp),
        content: [...told, message].map(({ content }) => content).join('\n\n'),
        speakerId: settings.speakerId,
      });
    },
    {
      failed: 'common.report.error.failed',
      succeeded: ['chat.report.success.title', 'chat.report.success.message'],
    },
  );

  /** A message goes together with the replies to it, as its record does. */
  function remove(id: string): void {
    const exchange = findExchange(conversation.snapshot().messages, id);
    Promise.all(exchange.map((each) => conversation.remove(each))).catch((failure) =>
      tellFailure(failure, 'chat.errors.deleteMessage'),
    );
  }

  return (
    <ReplyAudio>
      <ImmersiveMessagePager
        messages={messages}
        revealed={revealed}
        error={error && failureText(error, 'chat.errors.loadSession')}
        isStory={settings.conversationMode === 'rpg'}
        endSpace={useIsExpressionOffered() ? CONTROL_SPACE : 0}
        hasMore={hasOlder}
        onLoadMore={() => void conversation.loadOlder()}
        onTranslate={useAITranslation()}
        onDeleteMessage={remove}
        onReportMessage={(id) => void report(id)}
        onSendAgain={(id) => void sending.sendAgain(id)}
      />
    </ReplyAudio>
  );
}

/** What is heard reaches the buttons that show it, and leaves the messages alone. */
function ReplyAudio({ children }: { children: ReactNode }) {
  const { player } = useOpenChat();
  const { playAudio, pauseAudio } = player;
  const playback = useChatPlayback();
  const { currentAudioUrl, isPlaying, isLoading } = playback;
  const messages = useConversation((state) => state.messages);
  const awaitedVoices = useConversation((state) => state.awaitedVoices);
  const isAutomatic = useAppSelector((state) => state.chatSettings.settings.autoPlayAudio) ?? true;
  // Nobody talks into what the user is dictating.
  const isListening = useIsListening();
  const takeOver = useAutoPlayAudio({
    messages,
    awaitedVoices,
    player: { playAudio, ...playback },
    isOn: isAutomatic && !isListening,
  });
  const { toggle } = useSteady({
    toggle(address: string) {
      takeOver();
      // Whoever speaks is silenced first.
      if (isPlaying) pauseAudio();
      else void playAudio(address);
    },
  });
  // Every reply listens to it: a new message is no news to the older ones.
  const audio = useMemo(
    () => ({ address: currentAudioUrl, isPlaying, isLoading, awaited: awaitedVoices, toggle }),
    [currentAudioUrl, isPlaying, isLoading, awaitedVoices, toggle],
  );
  return <ReplyAudioContext value={audio}>{children}</ReplyAudioContext>;
}
