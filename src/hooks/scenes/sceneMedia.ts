import { createContext } from 'react';

import type { ChatMessage } from '@/rules/chat/messages';
import type { SceneImageTask } from '@/rules/scenes/task';
import type { SceneVideoOptions } from '@/rules/scenes/video';

/**
 * What the exchanges of a chat show of its pictures and films. It comes by context, so that what is being made leaves the
 * rows alone.
 */
export interface SceneMedia {
  /** What was ordered in this chat, newest first. */
  tasks: readonly SceneImageTask[];
  /** The reply for which a picture is offered. */
  offered: string | null;
  /** The replies whose picture or film was just ordered, until the back end has noted it. */
  ordered: { image: string | null; video: string | null };
  /** A picture of the chat is being made. */
  isDrawing: boolean;
  /** Asks what the picture of this reply is to show. */
  ask: (messageId: string) => void;
  /** Without it, as in a trial, there are no films. */
  film?: (message: ChatMessage, options: SceneVideoOptions) => void;
  setBackground: (imageUrl: string | null) => void;
  /** Without it a picture is nothing to be hidden. */
  romance: boolean;
}

export const SceneMediaContext = createContext<SceneMedia | null>(null);
