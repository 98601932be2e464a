import type { LanguageCode } from '@/constants/languages';
import { loadInstructionTexts } from '@/content/chatInstructions';
import { withSafetyBan } from '@/content/safetyBan';
import { tellCurrentTime } from '@/rules/chat/currentTime';
import { fill } from '@/rules/chat/instruction';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import type { Question, Turn } from '../ai';

interface Told {
  /** Who speaks, and how, without the rules that are added here. */
  instruction: string;
  messages: Turn[];
  verdict: ContentVerdict;
  /** Of the reply, and so of all that is added here. */
  language: LanguageCode;
  /** What the character has said before the first message, where that isn't among them. */
  openingLine?: string;
  sentPicture?: boolean;
  /** As far as the user's words tell. */
  danger?: 'sure' | 'maybe';
  /**
   * In the milliseconds of the epoch. It is told with the last message: a model keeps what it has read, up to the first
   * word that has changed.
   */
  now?: number;
}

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
  danger,
  now,
}: Told): Promise<Pick<Question, 'system' | 'messages'>> {
  const { notes, friendsOnly } = await loadInstructionTexts(language);
  const first = messages.findIndex(({ role }) => role === 'user');
  const said = messages.slice(0, first).map(({ content }) => content);
  const opening = said.join('\n') || openingLine;
  const parts = [
    notes.danger,
    instruction,
    opening && fill(notes.opening, { line: opening }),
    sentPicture && notes.picture,
    !romance && friendsOnly,
    romance && !mature && notes.decent,
    danger === 'sure' && notes.inDanger,
    danger === 'maybe' && notes.maybeInDanger,
  ];
  const asked = messages.slice(first);
  const last = asked.pop()!;
  const time = now === undefined ? '' : `[${tellCurrentTime(new Date(now), language)}]\n`;
  return {
    system: withSafetyBan(parts.filter(Boolean).join('\n\n')),
    messages: [...asked, { ...last, content: time + last.content }],
  };
}
