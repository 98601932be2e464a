import { isRecord } from '@/rules/shared/values';

import { isValidCustomStatName } from './customStats';
import type {
  RPGEvent,
  RPGGameState,
  RPGGoal,
  RPGItem,
  RPGPartyMember,
  RPGPlayer,
  RPGStory,
} from './gameState';
import { isRPGLocationType } from './places';
import { ensureArray, validateAndFixGameState } from './savedGame';

/* What a game master has made of a game. Models forget, number things anew and write names in other letters. */

type Sent = Record<string, unknown>;

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);

/** Small models send bare names in place of things. */
const recordsOf = (value: unknown, name = 'name'): Sent[] =>
  ensureArray(value)
    .map((each) => (textOf(each) ? { [name]: each } : each))
    .filter(isRecord);

/** One that tells something, or that nothing is left. */
const isList = (value: unknown) =>
  typeof value === 'object' && value !== null && (!ensureArray(value).length || recordsOf(value).length > 0);

const isSameName = (one: unknown, other: unknown) =>
  textOf(one).toLowerCase() === textOf(other).toLowerCase();

/** Those of the named numbers that were sent. */
const numbersOver = <Being extends object>(before: Being, sent: Sent, names: (keyof Being & string)[]) => ({
  ...before,
  ...Object.fromEntries(names.flatMap((name) => (isNumber(sent[name]) ? [[name, sent[name]]] : []))),
});

/** More don't fit on a screen. */
const MOST_STATS = 12;

function readStats(before: Record<string, number>, sent: unknown): Record<string, number> {
  const stats = { ...before };
  for (const [name, value] of Object.entries(isRecord(sent) ? sent : {})) {
    if (!isNumber(value)) continue;
    const names = Object.keys(stats);
    const known = names.find((stat) => isSameName(stat, name));
    if (known !== undefined) stats[known] = value;
    else if (names.length < MOST_STATS && isValidCustomStatName(name)) stats[name] = value;
  }
  return stats;
}

function readPlayer(before: RPGPlayer, value: unknown): RPGPlayer {
  const sent = isRecord(value) ? value : {};
  return {
    ...numbersOver(before, sent, ['hp', 'maxHp', 'level', 'experience', 'experienceToNext']),
    customStats: readStats(before.customStats, sent.customStats),
  };
}

/** What keeps its name keeps its id; a new one gets an id that nothing has had. */
function nameAll<Thing extends { id: string; name: string }>(
  before: Thing[],
  sent: Sent[],
  prefix: string,
  read: (sent: Sent, known: Thing | undefined) => Omit<Thing, 'id' | 'name'> | undefined,
): Thing[] {
  const taken = new Set(before.map(({ id }) => id));
  const idFor = (asked: string) => {
    let id = asked || `${prefix}_1`;
    for (let number = 1; taken.has(id); number++) id = `${prefix}_${number}`;
    taken.add(id);
    return id;
  };
  const named = new Map<string, Thing>();
  for (const each of sent) {
    const known =
      before.find(({ name }) => isSameName(name, each.name)) ??
      (textOf(each.name) ? undefined : before.find(({ id }) => id === each.id));
    const name = known?.name ?? textOf(each.name);
    const thing = name && !named.has(name.toLowerCase()) && read(each, known);
    if (!thing) continue;
    named.set(name.toLowerCase(), { ...thing, id: known?.id ?? idFor(textOf(each.id)), name } as Thing);
  }
  return [...named.values()];
}

const ITEM_TYPES = ['consumable', 'equipment', 'key'];

const readItems = (before: RPGItem[], sent: Sent[]) =>
  nameAll<RPGItem>(before, sent, 'item', ({ quantity, type }, known) => {
    const count = isNumber(quantity) ? quantity : (known?.quantity ?? 1);
    if (count <= 0) return undefined;
    return {
      quantity: count,
      type: ITEM_TYPES.includes(type as string) ? (type as RPGItem['type']) : (known?.type ?? 'consumable'),
    };
  });

const readParty = (before: RPGPartyMember[], sent: Sent[]) =>
  nameAll<RPGPartyMember>(
    before,
    sent,
    'member',
    (each, known = { id: '', name: '', hp: 100, maxHp: 100, customStats: {} }) => ({
      ...numbersOver(known, each, ['hp', 'maxHp']),
      customStats: readStats(known.customStats ?? {}, each.customStats),
    }),
  );

function readLocation(before: RPGGameState['location'], value: unknown): RPGGameState['location'] {
  const sent = isRecord(value) ? value : {};
  const name = textOf(sent.name);
  if (!name) return before;
  const known = before && isSameName(before.name, name) ? before : undefined;
  const type = isRPGLocationType(sent.type) ? sent.type : known?.type;
  return { name, description: textOf(sent.description) || (known?.description ?? ''), ...(type && { type }) };
}

const GOAL_STATUSES = ['pending', 'in_progress', 'completed', 'failed'];

function readGoal(before: RPGGoal, sent: Sent[]): RPGGoal {
  const goal =
    sent.find(({ title }) => isSameName(title, before.title)) ?? sent.find(({ id }) => id === before.id);
  const progress = isNumber(goal?.progress) ? goal.progress : Number(before.progress || 0);
  return {
    ...before,
    progress: Math.min(100, Math.max(0, progress)),
    status: GOAL_STATUSES.includes(goal?.status as string)
      ? (goal!.status as RPGGoal['status'])
      : before.status,
  };
}

/** As many as a set-up may have. */
const MOST_SUB_GOALS = 3;

type Goals = RPGGameState['goals'];

const isOver = (goals: Goals) => !goals || ['completed', 'failed'].includes(goals.mainGoal.status);

/** A next story has goals of its own. */
function readGoals(before: Goals, value: unknown): Goals {
  if (!isRecord(value)) return before;
  const { mainGoal } = value;
  const subGoals = recordsOf(value.subGoals, 'title');
  const isNew =
    isRecord(mainGoal) && textOf(mainGoal.title) && !isSameName(mainGoal.title, before?.mainGoal.title);
  if (isNew && isOver(before)) {
    const begin = (sent: Sent, id: string, type: RPGGoal['type']): RPGGoal => ({
      id,
      title: textOf(sent.title),
      ...(textOf(sent.description) && { description: textOf(sent.description) }),
      type,
      status: 'pending',
      progress: 0,
    });
    return {
      mainGoal: readGoal(begin(mainGoal, 'goal_main', 'main'), [mainGoal]),
      subGoals: subGoals
        .filter(({ title }) => textOf(title))
        .slice(0, MOST_SUB_GOALS)
        .map((goal, index) => readGoal(begin(goal, `goal_sub_${index + 1}`, 'sub'), [goal])),
    };
  }
  if (!before) return before;
  return {
    mainGoal: readGoal(before.mainGoal, isRecord(mainGoal) ? [mainGoal] : []),
    subGoals: before.subGoals.map((goal) => readGoal(goal, subGoals)),
  };
}

const isStory = (value: unknown): value is RPGStory =>
  isRecord(value) &&
  (value.home === undefined || isRecord(value.home)) &&
  [value.genre, value.told, value.scene ?? '', value.home?.name ?? ''].every(
    (text) => typeof text === 'string',
  ) &&
  [value.step, value.places, value.seed ?? 0, value.sequel ?? 0, value.misses ?? 0].every(isNumber);

/** The game after a turn. What is missing or makes no sense stays as it was. */
export function readNextGame(before: RPGGameState, answer: unknown): RPGGameState {
  if (!isRecord(answer)) return before;
  const { player, party, items, location, goals } = answer;
  return validateAndFixGameState({
    ...before,
    player: readPlayer(before.player, player),
    ...(isList(party) && { party: readParty(before.party ?? [], recordsOf(party)) }),
    ...(isList(items) && { items: readItems(before.items ?? [], recordsOf(items)) }),
    location: readLocation(before.location, location),
    goals: readGoals(before.goals, goals),
    ...(isStory(answer.story) && { story: answer.story }),
  });
}

const MOST_EVENTS = 20;
/** In signs; those of some scripts say more. */
const LONGEST_EVENT = 140;

const EVENT_TYPES = ['combat', 'exploration', 'dialogue'];

/** As many sentences from the beginning as the log has room for. */
function shorten(text: string): string {
  const sentences = text.match(/[^.!?。！？؟\n]+(?:[.!?。！？؟]+["”»」』]?\s*|\n|$)/g) ?? [text];
  const short = sentences.reduce((told, next) =>
    `${told}${next}`.length <= LONGEST_EVENT ? told + next : told,
  );
  return short.length <= LONGEST_EVENT ? short.trim() : `${short.slice(0, LONGEST_EVENT - 1).trimEnd()}…`;
}

/** What the player knows of a game, beside its log. */
const knownOf = ({ player, party = [], items = [], location, goals }: RPGGameState) =>
  JSON.stringify([player, party, items, location, goals]);

/** Writes into the log what a turn has changed, in the game master's words or with the first of the narration. */
export function logTurn(
  before: RPGGameState,
  after: RPGGameState,
  { event, narration, now }: { event: unknown; narration: string; now: number },
): RPGGameState {
  if (knownOf(before) === knownOf(after)) return after;
  const { type, description } = isRecord(event) ? event : {};
  const isJoined = (after.party ?? []).length > (before.party ?? []).length;
  const usual = after.player.hp < before.player.hp ? 'combat' : isJoined ? 'dialogue' : 'exploration';
  const entry: RPGEvent = {
    id: `event_${now}`,
    type: EVENT_TYPES.includes(type as string) ? (type as string) : usual,
    description: shorten(textOf(description) || narration.split('\n')[0]!),
    timestamp: now,
  };
  const earlier = (before.events ?? []).filter(({ id }) => id !== entry.id);
  return { ...after, events: [...earlier, entry].slice(-MOST_EVENTS) };
}
