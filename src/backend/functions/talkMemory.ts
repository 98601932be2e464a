import { toDomainMessages, type StoredInteraction } from '@/rules/chat/records';
import { isRecord } from '@/rules/shared/values';

import type { Turn } from '../ai';
import { requireCaller, type Call } from './types';

const SITTING_MS = 6 * 60 * 60_000;
const MOST_RECORDS = 150;

/**
 * What was said in the same sitting before the history that the app sends. That is as much as a model needs; the
 * companion would say the same things again, and forget what it was told.
 */
export async function recallTalk(call: Call, sessionId: string, history: unknown): Promise<Turn[]> {
  const { uid } = requireCaller(call);
  const first: unknown = Array.isArray(history) ? history[0] : undefined;
  const end = isRecord(first) ? first.timestamp : undefined;
  if (typeof end !== 'number') return [];
  const records: unknown = await call.server.read(({ tree }) =>
    tree.get(`users/${uid}/chatSessions/${sessionId}/interactions`),
  );
  const start = Math.max(0, call.server.now() - SITTING_MS);
  const timeOf = (record: StoredInteraction) => Number(record.timestamp);
  const recent = Object.values((records ?? {}) as Record<string, StoredInteraction>)
    .filter((record) => timeOf(record) > start)
    .sort((a, b) => timeOf(a) - timeOf(b))
    .slice(-MOST_RECORDS);
  return toDomainMessages(recent)
    .filter(({ timestamp }) => timestamp < end)
    .map(({ role, content }) => ({ role: role === 'user' ? 'user' : 'assistant', content }));
}
