import { DEFAULT_RPG_GAME_STATE } from '@/constants/rpg';
import { isRecord } from '@/rules/shared/values';

import type { RPGGameState, RPGGoal, RPGInitialState, RPGItem, RPGPartyMember } from './gameState';

/** The realtime database may give a list back as an object with its places as keys, and keeps no empty ones. */
export const ensureArray = <T>(value: unknown): T[] =>
  Array.isArray(value) ? value : isRecord(value) ? (Object.values(value) as T[]) : [];

const newPlayer = () => ({ ...DEFAULT_RPG_GAME_STATE.player, customStats: {} });

const raise = (stats: Record<string, number> | undefined): Record<string, number> =>
  Object.fromEntries(Object.entries(stats ?? {}).map(([name, value]) => [name, value < 0 ? 0 : value]));

/** A number that is missing stays so. */
function mendHealth<Being extends { hp: number; maxHp: number; customStats: Record<string, number> }>(
  being: Being,
): Being {
  const mended = { ...being, customStats: raise(being.customStats) };
  if (mended.hp < 0) mended.hp = 0;
  if (mended.hp > mended.maxHp) mended.hp = Math.max(0, mended.maxHp);
  if (mended.maxHp <= 0) mended.maxHp = 100;
  return mended;
}

/** A game as the rest of the app can rely on it, whatever a model or the database has made of it. */
export function validateAndFixGameState(state: RPGGameState): RPGGameState {
  const { party, items, events, goals, ...rest } = state;
  const player = mendHealth(state.player ?? newPlayer());
  if (player.level < 1) player.level = 1;
  if (player.experience < 0) player.experience = 0;
  if (player.experienceToNext <= 0) player.experienceToNext = 100;
  return {
    ...rest,
    player,
    ...(party && { party: ensureArray<RPGPartyMember>(party).filter(isRecord).map(mendHealth) }),
    ...(items && {
      items: ensureArray<RPGItem | null>(items).filter((item) => item !== null && item.quantity > 0),
    }),
    ...(events && { events: ensureArray(events) }),
    ...(goals?.mainGoal && { goals: { ...goals, subGoals: ensureArray<RPGGoal>(goals.subGoals) } }),
  } as RPGGameState;
}

/** The game that is stored, or sent by somebody; null when there is none. */
export const readGameState = (value: unknown): RPGGameState | null =>
  isRecord(value) ? validateAndFixGameState(value as unknown as RPGGameState) : null;

/** The state in which the adventure of a set-up begins. */
export function mergeRPGInitialState(setUp: RPGInitialState): RPGGameState {
  const { player, party, items, events, location, goals, rpgGenre, rpgCustomDirection } = setUp;
  return {
    player: { ...newPlayer(), ...player, customStats: player?.customStats ?? {} },
    ...(party !== undefined && {
      party: ensureArray<RPGPartyMember>(party)
        .filter(isRecord)
        .map((member) => ({ ...member, customStats: member.customStats ?? {} })),
    }),
    ...(items !== undefined && { items: ensureArray(items) }),
    ...(events !== undefined && { events: ensureArray(events) }),
    ...(location && { location }),
    ...(goals && { goals }),
    ...(rpgGenre && { rpgGenre }),
    ...(rpgCustomDirection && { rpgCustomDirection }),
  };
}
