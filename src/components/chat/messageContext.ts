import { createContext } from 'react';

import type { ConversationSnapshot } from '@/services/chat/conversation';

/**
 * What the messages of a list share. It comes by context, so that a change reaches the parts that show it and leaves the
 * rows alone.
 */
export interface MessageActions {
  /** Gives the text in the user's language, or an empty one. */
  translate?: (text: string) => Promise<string>;
  deleteMessage?: (id: string) => void;
  reportMessage?: (id: string) => void;
  sendAgain?: (id: string) => void;
  /** The translations that are shown, by message: a row that is scrolled away forgets what it knew. */
  translations: Map<string, string>;
}

export const MessageActionsContext = createContext<MessageActions>({ translations: new Map() });

export interface ReplyAudio {
  /** The address that the player holds. */
  address: string | null;
  isPlaying: boolean;
  isLoading: boolean;
  /** The replies whose voices are being made. */
  awaited: readonly string[];
  /** Plays what is at the address, or stops what plays. */
  toggle: (address: string) => void;
}

export const ReplyAudioContext = createContext<ReplyAudio>({
  address: null,
  isPlaying: false,
  isLoading: false,
  awaited: [],
  toggle: () => {},
});

export const RevealedContext = createContext<ConversationSnapshot['revealed']>(null);

/** The id of the last exchange. */
export const NewestExchangeContext = createContext<string | undefined>(undefined);
