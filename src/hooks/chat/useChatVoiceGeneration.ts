import { useState } from 'react';

import type { ChatPlace, SpokenReply } from '@/domain/chat/chatTurn';
import { getSpeakReplyUseCase } from '@/domain/chat/speakReply';
import { useAccount } from '@/hooks/account/useAccount';

interface VoicedChat extends Pick<ChatPlace, 'isTrial'> {
  character: ChatPlace['character'] | null;
}

/** Gives the replies of a chat their voices, and knows whether one is being made. */
export function useChatVoiceGeneration({ character, isTrial }: VoicedChat) {
  const account = useAccount();
  /** The chats of the voices that are being made; another one may have been opened meanwhile. */
  const [making, setMaking] = useState<readonly string[]>([]);

  return {
    isAudioGenerating: !!character && making.includes(character.sessionId),
    /** For the sending of messages. */
    async speak(reply: SpokenReply): Promise<boolean> {
      if (!account || !character) return false;
      const { sessionId } = character;
      setMaking((all) => [...all, sessionId]);
      try {
        return await getSpeakReplyUseCase().execute(account, reply, { character, isTrial });
      } finally {
        setMaking((all) => all.toSpliced(all.indexOf(sessionId), 1));
      }
    },
  };
}
