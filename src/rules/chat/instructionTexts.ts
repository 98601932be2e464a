import type { ToneWords } from '@/rules/relationship/tone';

/** What one language says in the instruction that goes with a chat message. */
export interface InstructionTexts {
  /** Between the items of a list. */
  separator: string;
  /** Which language to reply in. */
  directive: string;
  identity: string;
  speech: string;
  gender: { male: string; female: string; other: string };
  guidelines: {
    title: string;
    flexible: string;
    /** In place of the line above, when the user's profile is known. */
    withProfile: string;
    fun: string;
    length: string;
    /** For novels, with an example of their form. */
    narration: string;
    noNarration: string;
  };
  roleRules: readonly [string, string, string, string];
  sending: { title: string; lines: readonly [string, string] };
  style: {
    title: string;
    keepInMind: string;
    /** A phrase with this word asks for it by itself. */
    asksAlready?: string;
    tone: string;
    emotions: string;
    attitude: string;
  };
  /** How somebody speaks who is a friend and nothing more, however close. */
  friendlyWords: ToneWords;
  expressionTitle: string;
  friendsOnly: string;
  interests: string;
  tags: string;
}
