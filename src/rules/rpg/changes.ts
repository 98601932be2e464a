import type { RPGGameState, RPGItem } from './gameState';
import { ensureArray } from './savedGame';

export type RPGStateChange =
  | { kind: 'levelUp'; from: number; to: number }
  | { kind: 'hp'; delta: number; hp: number }
  | { kind: 'itemGained' | 'itemLost'; name: string; quantity: number }
  | { kind: 'location'; name: string };

const byId = (items: unknown) => new Map(ensureArray<RPGItem>(items).map((item) => [item.id, item]));

const quantityOf = (item: RPGItem | undefined) => Number(item?.quantity ?? 0);

/** What a turn has changed that the player wants to hear of. */
export function diffRPGState(
  before: RPGGameState | null | undefined,
  after: RPGGameState | null | undefined,
): RPGStateChange[] {
  if (!before || !after) return [];
  const changes: RPGStateChange[] = [];
  if (before.player && after.player) {
    const { level: from, hp: earlier } = before.player;
    const { level: to, hp } = after.player;
    if (to > from) changes.push({ kind: 'levelUp', from, to });
    if (hp !== earlier) changes.push({ kind: 'hp', delta: hp - earlier, hp });
  }
  const [had, has] = [byId(before.items), byId(after.items)];
  for (const [id, item] of has) {
    const quantity = quantityOf(item) - quantityOf(had.get(id));
    if (quantity > 0) changes.push({ kind: 'itemGained', name: item.name, quantity });
  }
  for (const [id, item] of had) {
    const quantity = quantityOf(item) - quantityOf(has.get(id));
    if (quantity > 0) changes.push({ kind: 'itemLost', name: item.name, quantity });
  }
  const name = after.location?.name;
  if (name && before.location?.name && name !== before.location.name) {
    changes.push({ kind: 'location', name });
  }
  return changes;
}

export interface RPGFeedbackItem {
  /** Of a text. */
  key: string;
  params: Record<string, string | number>;
  tone: 'success' | 'warning' | 'info';
  sfx?: 'level-up' | 'item-get' | 'damage';
}

const ORDER: RPGStateChange['kind'][] = ['levelUp', 'itemGained', 'hp', 'itemLost', 'location'];

function toItem(change: RPGStateChange): RPGFeedbackItem {
  switch (change.kind) {
    case 'levelUp':
      return {
        key: 'rpg.feedback.levelUp',
        params: { level: change.to },
        tone: 'success',
        sfx: 'level-up',
      };
    case 'hp':
      return change.delta > 0
        ? { key: 'rpg.feedback.hpUp', params: { amount: change.delta }, tone: 'success' }
        : { key: 'rpg.feedback.hpDown', params: { amount: -change.delta }, tone: 'warning', sfx: 'damage' };
    case 'itemGained':
    case 'itemLost': {
      const { kind, name, quantity } = change;
      const params = { name, quantity };
      return kind === 'itemGained'
        ? { key: 'rpg.feedback.itemGained', params, tone: 'success', sfx: 'item-get' }
        : { key: 'rpg.feedback.itemLost', params, tone: 'warning' };
    }
    case 'location':
      return { key: 'rpg.feedback.location', params: { name: change.name }, tone: 'info' };
  }
}

/** The changes as lines to show, the weightiest first. */
export const toFeedbackItems = (changes: readonly RPGStateChange[]): RPGFeedbackItem[] =>
  [...changes].sort((one, other) => ORDER.indexOf(one.kind) - ORDER.indexOf(other.kind)).map(toItem);
