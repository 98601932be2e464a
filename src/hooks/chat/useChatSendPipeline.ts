import { useEffect, useEffectEvent } from 'react';

import type { ChatPlace } from '@/domain/chat/chatTurn';
import {
  getSendMessageUseCase,
  isReplyAwaited,
  TRIAL_ENDED,
  type NewMessage,
} from '@/domain/chat/sendMessage';
import { useAccount } from '@/hooks/account/useAccount';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import { isOwnerChanged } from '@/services/account/accountScope';

import type { useChatMessages } from './useChatMessages';

interface Pipeline extends Omit<ChatPlace, 'character'> {
  /** Null while nobody can answer. */
  character: ChatPlace['character'] | null;
  chat: Pick<ReturnType<typeof useChatMessages>, 'messages' | 'isHistoryLoaded'>;
  onPointsInsufficient: () => void;
  onTrialExpired?: () => void;
}

/** Sends what the user says in a chat, and shows, keeps and voices the replies. */
export function useChatSendPipeline({
  character,
  chat: { messages, isHistoryLoaded },
  onPointsInsufficient,
  onTrialExpired,
  ...place
}: Pipeline) {
  const account = useAccount();
  const { errorFeedback } = useHapticFeedback();
  const isSending = isReplyAwaited(messages);
  const canSend = account && character && isHistoryLoaded;

  const finish = useEffectEvent(() => {
    if (canSend) void getSendMessageUseCase().finish(account, { ...place, character });
  });
  useEffect(() => {
    if (canSend) finish();
  }, [canSend, messages]);

  /** Whether the message was taken. */
  async function follow(sending: Promise<boolean>): Promise<boolean> {
    try {
      if (!(await sending)) errorFeedback();
      return true;
    } catch (error) {
      if (isOwnerChanged(error)) return true;
      if (error instanceof Error && error.message === TRIAL_ENDED) {
        onTrialExpired?.();
        return false;
      }
      errorFeedback();
      if (isInsufficientPoints(error)) onPointsInsufficient();
      else tellFailure(error, 'common.error.chat.invalidAiResponse');
      return false;
    }
  }

  return {
    isSending,
    /**
     * The message is in the list when the call comes back. The promise tells whether it was taken: if not, text and
     * picture belong back into the composer.
     */
    async sendMessage(text: string, picture?: Omit<NewMessage, 'text'>): Promise<boolean> {
      if (!canSend || !text.trim()) return false;
      return follow(getSendMessageUseCase().execute(account, { text, ...picture }, { ...place, character }));
    },
    /** For a message that has failed. */
    async sendAgain(id: string): Promise<void> {
      if (canSend) await follow(getSendMessageUseCase().sendAgain(account, id, { ...place, character }));
    },
  };
}
