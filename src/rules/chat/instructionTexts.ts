import type { ToneWords } from '@/rules/relationship/tone';

import type { ChatModel } from './models';

/** How somebody speaks and behaves who is a friend and nothing more. */
export interface FriendlyStep extends ToneWords {
  behaviors: readonly string[];
}

/** What one language says in the instruction that goes with a chat message. */
export interface InstructionTexts {
  /** Between the items of a list. */
  separator: string;
  /** Which language to reply in. */
  directive: string;
  /** Stands above the description of the character. */
  identity: string;
  guidelines: {
    title: string;
    fun: string;
    /** The one length of a reply: of a talk, and of a novel. */
    length: { talk: string; story: string };
    /** For novels, with an example of their form. */
    narration: string;
    noNarration: string;
  };
  roleRules: readonly [string, string, string, string];
  /** The one way to part messages. */
  sending: { title: string; line: string };
  style: {
    title: string;
    keepInMind: string;
    /** A phrase with this word asks for it by itself. */
    asksAlready?: string;
    tone: string;
    emotions: string;
    attitude: string;
  };
  /** What the user's choice of a chat style asks for. */
  chatStyles: Record<ChatModel, string>;
  /** From a stranger to a best friend; whoever is closer still stays one. */
  friendship: readonly [FriendlyStep, FriendlyStep, FriendlyStep, FriendlyStep, FriendlyStep];
  expressionTitle: string;
  friendsOnly: string;
  /** Stands in place of a message when the user has given something. */
  gift: string;
  notes: {
    /** Stands above everything else. */
    danger: string;
    /** The words have been found that speak of it. */
    inDanger: string;
    /** They may have been meant otherwise, or only sound like it. */
    maybeInDanger: string;
    /** What the character has said before the user's first message. */
    opening: string;
    picture: string;
    decent: string;
    /** With the last message of a first talk. */
    parting: string;
  };
}
