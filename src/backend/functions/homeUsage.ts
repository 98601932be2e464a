import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import { isDatabaseKey } from '@/rules/shared/databaseValues';

import type { Change, Fields, TreeValue } from '../engine/types';
import { schedule } from './jobs';
import type { Job } from './types';

/* How much everybody is talked with: the counts of all time, and those of the last seven days. */

type Use = 'turns' | 'gifts';

/** `characterVisits/{id}`: what one user has done with one character or speaker. */
interface Visits {
  userId: string;
  targetId: string;
  firstDay: number;
  /** By the day, as far back as a week reaches. */
  days: Record<string, Partial<Record<Use, number>>>;
}

export const USAGE = 'speakerUsageStats';
const VISITS = 'characterVisits';
const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;
const WEEK = 7;
/** What a week's turn, visitor, new visitor and gift add to the trend. */
const TREND = { turn: 1, visitor: 1, newVisitor: 1, gift: 3 };

const dayOf = (now: number) => Math.floor(now / DAY);
/** Days far ahead are those of a clock that has been set right since. */
const isThisWeek = (day: number, now: number) => Math.abs(dayOf(now) - day) < WEEK;

export const readVisits = ({ documents }: Change, where?: Partial<Visits>) =>
  documents.list(VISITS, where).map(({ data }) => data as unknown as Visits);

function countWeek(visits: Visits[], now: number) {
  const ofWeek = visits.map(({ firstDay, days }) => {
    const recent = Object.entries(days).filter(([day]) => isThisWeek(Number(day), now));
    const sum = (use: Use) => recent.reduce((total, [, done]) => total + (done[use] ?? 0), 0);
    return {
      turns: sum('turns'),
      gifts: sum('gifts'),
      isNew: isThisWeek(firstDay, now),
      isActive: recent.length,
    };
  });
  const weeklyInteractions = ofWeek.reduce((total, { turns }) => total + turns, 0);
  const weeklyGifts = ofWeek.reduce((total, { gifts }) => total + gifts, 0);
  const weeklyActiveUsers = ofWeek.filter(({ isActive }) => isActive).length;
  const weeklyNewUsers = ofWeek.filter(({ isNew }) => isNew).length;
  const trendScore =
    weeklyInteractions * TREND.turn +
    weeklyActiveUsers * TREND.visitor +
    weeklyNewUsers * TREND.newVisitor +
    weeklyGifts * TREND.gift;
  return { weeklyInteractions, weeklyGifts, weeklyActiveUsers, weeklyNewUsers, trendScore };
}

function countFor(change: Change, userId: string, targetId: string, use: Use, now: number): void {
  const { documents, tree } = change;
  const place = `${VISITS}/${targetId}_${userId}`;
  const before = documents.get(place) as Visits | undefined;
  const today = dayOf(now);
  const days = Object.fromEntries(
    Object.entries(before?.days ?? {}).filter(([day]) => isThisWeek(Number(day), now)),
  );
  const done = days[today];
  const visits: Visits = {
    userId,
    targetId,
    firstDay: before?.firstDay ?? today,
    days: { ...days, [today]: { ...done, [use]: (done?.[use] ?? 0) + 1 } },
  };
  documents.set(place, { ...visits });

  const stats = tree.get(`${USAGE}/${targetId}`) as Record<string, number> | null;
  tree.set(`${USAGE}/${targetId}`, {
    totalInteractions: (stats?.totalInteractions ?? 0) + 1,
    uniqueUsers: (stats?.uniqueUsers ?? 0) + (before ? 0 : 1),
    lastUpdated: now,
    ...countWeek(readVisits(change, { targetId }), now),
  });
}

/**
 * Counts a turn that was answered or a gift that was given, for the character of the chat; in a built-in speaker's own
 * chat for the speaker too. It belongs into the change that makes it so.
 */
export function countUse(change: Change, uid: string, sessionId: string, use: Use, now: number): void {
  const { documents } = change;
  const character = /^[^/]+$/.test(sessionId) ? documents.get(`sessionCharacters/${sessionId}`) : undefined;
  if (!character || character.isDeleted || (character.userId !== uid && character.isPublic !== true)) return;
  const { speakerId } = (character.settings ?? {}) as Fields;
  const targets = isSpeakersOwnChat(character) ? [sessionId, speakerId] : [sessionId];
  targets.filter(isDatabaseKey).forEach((target) => countFor(change, uid, target, use, now));
  if (!documents.get('jobs/ageUsage')) schedule(change, 'ageUsage', {}, { every: HOUR, after: HOUR });
}

/** A week passes also for those whom nobody talks with any more. */
export const ageUsage: Job = {
  async work(_data, { server }) {
    return (change) => {
      const all = (change.tree.get(USAGE) ?? {}) as Record<string, Record<string, TreeValue>>;
      const now = server.now();
      for (const [targetId, stats] of Object.entries(all)) {
        if (!stats.trendScore) continue;
        const week = countWeek(readVisits(change, { targetId }), now);
        change.tree.set(`${USAGE}/${targetId}`, { ...stats, ...week });
      }
    };
  },
};
