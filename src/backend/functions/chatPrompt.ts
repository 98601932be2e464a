import type { LanguageCode } from '@/constants/languages';
import { loadInstructionTexts } from '@/content/chatInstructions';
import { SAFETY_BAN, withSafetyBan, YOUNG_READER_NOTE } from '@/content/safetyBan';
import { fill } from '@/rules/chat/instruction';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import type { Question, Turn } from '../ai';

interface Told {
  /** As the app or a mode has written it. */
  instruction: string;
  messages: Turn[];
  verdict: ContentVerdict;
  /** Of the reply, and so of all that is added here. */
  language: LanguageCode;
  /** What the character has said before the first message, where that isn't among them. */
  openingLine?: string;
  sentPicture?: boolean;
  isInDanger?: boolean;
}

/** What the app adds for readers who may be young is said here in the reply's language. */
const SAID_HERE = [SAFETY_BAN, YOUNG_READER_NOTE];

/**
 * What a model is told and asked: somebody in danger first, each rule once, and nothing that the app or the user has
 * written after the last. The turns alternate and begin with the user's, as many models refuse others.
 */
export async function buildPrompt({
  instruction,
  messages,
  verdict: { romance, mature },
  language,
  openingLine,
  sentPicture,
  isInDanger,
}: Told): Promise<Pick<Question, 'system' | 'messages'>> {
  const { notes, friendsOnly } = await loadInstructionTexts(language);
  const own = SAID_HERE.reduce((text, said) => text.replaceAll(said, ''), instruction).trim();
  const first = messages.findIndex(({ role }) => role === 'user');
  const said = messages.slice(0, first).map(({ content }) => content);
  const opening = said.join('\n') || openingLine;
  const parts = [
    notes.danger,
    own,
    opening && fill(notes.opening, { line: opening }),
    sentPicture && notes.picture,
    !romance && !own.includes(friendsOnly) && friendsOnly,
    romance && !mature && notes.decent,
    isInDanger && notes.inDanger,
  ];
  return { system: withSafetyBan(parts.filter(Boolean).join('\n\n')), messages: messages.slice(first) };
}
