import { toDomainMessages, type StoredInteraction } from '@/rules/chat/records';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { isRecord } from '@/rules/shared/values';

import type { Turn } from '../ai';
import { joinTurns } from './chatRequest';
import { requireCaller, type Call } from './types';

const SITTING_MS = 6 * 60 * 60_000;
const MOST_RECORDS = 150;

export interface Memory {
  /** What was said before the history that the app sends, in the same sitting. */
  sitting: Turn[];
  /** And on earlier days. */
  older: Turn[];
}

/** Where the history begins; undefined when it doesn't say so. */
function findStart(history: unknown): number | undefined {
  const first: unknown = Array.isArray(history) ? history[0] : undefined;
  const time = isRecord(first) ? first.timestamp : first === undefined ? Infinity : undefined;
  return typeof time === 'number' ? time : undefined;
}

/** What the app no longer sends of a talk. */
export async function recallTalk(call: Call, sessionId: string, history: unknown): Promise<Memory> {
  const { uid } = requireCaller(call);
  const end = findStart(history);
  if (end === undefined) return { sitting: [], older: [] };
  const records: unknown = await call.server.read(({ tree }) =>
    tree.get(`users/${uid}/chatSessions/${sessionId}/interactions`),
  );
  const timeOf = (record: StoredInteraction) => timestampToMillis(record.timestamp, 0);
  const latest = Object.values((records ?? {}) as Record<string, StoredInteraction>)
    .sort((a, b) => timeOf(a) - timeOf(b))
    .slice(-MOST_RECORDS);
  const said = toDomainMessages(latest).filter(({ timestamp }) => timestamp < end);
  const start = call.server.now() - SITTING_MS;
  const toTurns = (messages: typeof said) =>
    messages.map(({ role, content }): Turn => ({ role: role === 'user' ? 'user' : 'assistant', content }));
  return {
    sitting: toTurns(said.filter(({ timestamp }) => timestamp > start)),
    older: toTurns(said.filter(({ timestamp }) => timestamp <= start)),
  };
}

/** In letters; a sign of other scripts says as much as three. Small models remember little more. */
const MOST_LETTERS = 12_000;
const sizeOf = (text: string) => text.length + 2 * (text.match(/[\u2e80-\uffdc]/g)?.length ?? 0);

/**
 * What a model is to read of a talk whose last message it answers: the latest, as many as it can be expected to read each
 * time. With a few long ones it would answer nothing any more.
 */
export function readable(said: Turn[]): Turn[] {
  const [earlier, asked] = [said.slice(0, -1), said.slice(-1)];
  let left = MOST_LETTERS;
  const from = earlier.findLastIndex(({ content }) => (left -= sizeOf(content)) < 0);
  return joinTurns([...earlier.slice(from + 1), ...asked]);
}
