import { D20_SIDES, rollD20 } from '@/rules/rpg/dice';
import { isCount } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { createKeeper } from '@/services/shared/keeper';
import { logger } from '@/services/shared/logger';

/* The die of a chat lies as it fell until the game master has heard of it: whoever reloads the page doesn't roll anew. */

type Owner = Pick<AccountScope, 'userId'>;

const dice = createKeeper<number>('dice', (value) => isCount(value) && value >= 1 && value <= D20_SIDES);

/** For which the disk had no room. */
const unkept = new Map<string, number>();

const nameOf = ({ userId }: Owner, sessionId: string) => `${userId}/${sessionId}`;

const noteFailure = (error: unknown) => logger.warn('DICE_NOT_KEPT_ON_DEVICE', error);

/** What the die shows: what it has shown already, if nobody has said that yet. It is kept before anybody sees it. */
export async function takeRoll(owner: Owner, sessionId: string): Promise<number> {
  const [kept] = await dice.list(owner, sessionId).catch((): number[] => []);
  const open = kept ?? unkept.get(nameOf(owner, sessionId));
  if (open) return open;
  const roll = rollD20();
  await keepRoll(owner, sessionId, roll);
  return roll;
}

export async function keepRoll(owner: Owner, sessionId: string, roll: number): Promise<void> {
  try {
    await dice.keep(owner, [sessionId, 'd20'], roll);
  } catch (error) {
    noteFailure(error);
    unkept.set(nameOf(owner, sessionId), roll);
  }
}

export async function forgetRoll(owner: Owner, sessionId: string): Promise<void> {
  unkept.delete(nameOf(owner, sessionId));
  await dice.forgetAll(owner, sessionId).catch(noteFailure);
}
