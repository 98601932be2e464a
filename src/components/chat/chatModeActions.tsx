import { createContext, use } from 'react';

/** What the panels of an adventure or a lesson can do in their chat. */
export interface ChatModeActions {
  /** As the user's next message. */
  sendMessage: (text: string) => void;
  /** Into the composer, in place of what is there. */
  setDraft: (text: string) => void;
  isSending: boolean;
}

const ChatModeActionsContext = createContext<ChatModeActions>({
  sendMessage: () => {},
  setDraft: () => {},
  isSending: false,
});

export const ChatModeActionsProvider = ChatModeActionsContext.Provider;

/** Outside a chat they do nothing. */
export const useChatModeActions = () => use(ChatModeActionsContext);
