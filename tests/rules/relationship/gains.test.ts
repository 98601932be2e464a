import {
  applyInteraction,
  type IntimacyInteractionType,
  type InteractionDetails,
} from '@/rules/relationship/gains';
import {
  calculateIntimacyLevel,
  calculateProgressWithinLevel,
  getRemainingToNextLevel,
} from '@/rules/relationship/intimacy';
import { readRelationship, type RelationshipRecord } from '@/rules/relationship/relationshipRecord';

const at = (day: number, hour = 12) => new Date(2026, 0, day, hour).getTime();
const stranger = readRelationship(undefined);

test('messages count until the twentieth of a local day, and again after midnight', () => {
  const talk = (record: RelationshipRecord, times: number, time: number) =>
    Array.from({ length: times }).reduce<RelationshipRecord>(
      (current) => applyInteraction(current, 'message', {}, time),
      record,
    );
  const days = [
    { messages: 19, time: at(1, 23), intimacy: 19, dailyMessageCount: 19 },
    { messages: 6, time: at(1, 23), intimacy: 20, dailyMessageCount: 25 },
    { messages: 1, time: at(2, 0), intimacy: 21, dailyMessageCount: 1 },
    { messages: 30, time: at(3), intimacy: 41, dailyMessageCount: 30 },
    { messages: 20, time: at(9), intimacy: 61, dailyMessageCount: 20 },
  ];
  days.reduce((record, { messages, time, intimacy, dailyMessageCount }) => {
    const after = talk(record, messages, time);
    expect(after).toMatchObject({
      intimacy,
      dailyMessageCount,
      axisValues: [intimacy, 0, 0, 0, 0],
      level: intimacy > 50 ? 1 : 0,
      interactionCount: record.interactionCount + messages,
      lastInteracted: new Date(time).toISOString(),
    });
    return after;
  }, stranger);
});

test.each<[IntimacyInteractionType, InteractionDetails, number[]]>([
  ['daily_login', {}, [1, 1, 0, 1, 0]],
  ['daily_login', { streakDays: 7 }, [3, 3, 3, 4, 2]],
  ['daily_login', { streakDays: 365 }, [4, 4, 4, 5, 4]],
  ['streak_bonus', { streakDays: 5 }, [2, 2, 2, 2, 2]],
  ['ai_question_answered', {}, [0, 0, 0, 0, 3]],
  ['special_topic', {}, [0, 0, 5, 0, 0]],
  ['level_up', {}, [4, 4, 4, 4, 4]],
  ['gift', {}, [0, 0, 0, 0, 0]],
  ['gift', { intimacyBonus: 12 }, [3, 3, 2, 2, 2]],
  ['gift', { intimacyBonus: 12, axisTarget: 1 }, [0, 12, 0, 0, 0]],
])('%s with %j brings %j', (type, details, axisValues) => {
  expect(applyInteraction(stranger, type, details).axisValues).toEqual(axisValues);
});

test('a special topic counts once a day', () => {
  const once = applyInteraction(stranger, 'special_topic', {}, at(1));
  expect(applyInteraction(once, 'special_topic', {}, at(1, 20)).intimacy).toBe(5);
  expect(applyInteraction(once, 'special_topic', {}, at(2)).intimacy).toBe(10);
});

test('the level follows from the points, and is full at its last one', () => {
  const bounds = [0, 50, 51, 200, 201, 500, 501, 1200, 1201, 3000, 3001, 200_000];
  expect(bounds.map(calculateIntimacyLevel)).toEqual([0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5]);
  expect([25, 50].map((points) => calculateProgressWithinLevel(points, 0))).toEqual([0.5, 1]);
  expect(calculateProgressWithinLevel(10, 2)).toBe(0);
  expect([120, 250].map((points) => getRemainingToNextLevel(points, 1))).toEqual([80, 0]);
  expect(getRemainingToNextLevel(5000, 5)).toBeNull();
});

test('a stored record that contradicts itself is read by its points', () => {
  const read = readRelationship({ intimacy: 7, axisValues: [1, 1, 1, 1, 1], level: 4 });
  expect(read).toMatchObject({ intimacy: 7, axisValues: [2, 2, 1, 1, 1], level: 0 });
  expect(readRelationship({ intimacy: 7, axisValues: [7, 0, 0, 0, 0] }).axisValues).toEqual([7, 0, 0, 0, 0]);
});
