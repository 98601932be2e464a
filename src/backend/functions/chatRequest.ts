import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { LONGEST_MESSAGE as LONGEST } from '@/rules/chat/functions';
import { withoutTrialTags } from '@/rules/chat/trial';
import { isRecord } from '@/rules/shared/values';

import type { Turn } from '../ai';
import type { Role } from '../ai/companion/scene';
import type { Fields } from '../engine/types';
import { FunctionError, requireCaller, type Call } from './types';

/** What the app sends of a chat, read as a server reads it. */

const MOST_TURNS = 60;

export function readText(value: unknown, name: string): string {
  if (typeof value === 'string' && value.trim() && value.length <= LONGEST) return value.trim();
  throw new FunctionError('invalid-argument', 'INVALID_REQUEST', { field: name });
}

/** A text that may be missing. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value.slice(0, LONGEST) : '');

export const readLanguage = (value: unknown): LanguageCode =>
  SUPPORTED_LANGUAGES.includes(value as LanguageCode) ? (value as LanguageCode) : 'ja';

function readTurn(turn: unknown): Turn[] {
  if (!isRecord(turn)) return [];
  const parts = Array.isArray(turn.parts) ? turn.parts : [{ text: turn.content }];
  const content = parts.map((part) => textOf(part?.text)).join('\n');
  return content.trim() ? [{ role: turn.role === 'user' ? 'user' : 'assistant', content }] : [];
}

/** What stands in a row belongs together: models want the two sides to take turns. */
export const joinTurns = (turns: Turn[]): Turn[] =>
  turns.reduce<Turn[]>((merged, turn) => {
    const last = merged.at(-1);
    if (last?.role !== turn.role) return [...merged, turn];
    return [...merged.slice(0, -1), { ...last, content: `${last.content}\n${turn.content}` }];
  }, []);

/** The history in either of its forms. */
export const readHistory = (history: unknown): Turn[] =>
  Array.isArray(history) ? history.slice(-MOST_TURNS).flatMap(readTurn) : [];

/** The history, and the message last. */
export const readMessages = (history: unknown, message: string): Turn[] => [
  ...readHistory(history),
  { role: 'user', content: message },
];

/** The settings of a chat's character that the caller may talk with, as they are stored. */
export async function readSettings(
  { server, caller }: Call,
  sessionId: unknown,
): Promise<Fields | undefined> {
  if (typeof sessionId !== 'string' || !/^[^/]+$/.test(sessionId)) return undefined;
  const character = await server.read(({ documents }) => documents.get(`sessionCharacters/${sessionId}`));
  const isOpen = character?.userId === caller?.uid || character?.isPublic === true;
  if (!isOpen || character?.isDeleted || !isRecord(character?.settings)) return undefined;
  return { ...character.settings, isSpeakerDefault: character.isSpeakerDefault };
}

export const readRole = (settings: Fields | undefined): Role => ({
  name: textOf(settings?.speakerName) || 'KOVANI',
  gender: textOf(settings?.gender),
  personality: textOf(settings?.customPersonality),
  occupation: textOf(settings?.occupation),
  tags: withoutTrialTags(Array.isArray(settings?.tags) ? settings.tags.map(textOf) : []),
  openingLine: textOf(settings?.openingDialogue),
  speech: isRecord(settings?.speechCharacteristics) ? settings.speechCharacteristics : undefined,
});

export function readUser(call: Call): Promise<Fields | undefined> {
  const { uid } = requireCaller(call);
  return call.server.read(({ documents }) => documents.get(`users/${uid}`));
}
