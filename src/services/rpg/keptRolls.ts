import { D20_SIDES, rollD20 } from '@/rules/rpg/dice';
import { isCount } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { createKeeper } from '@/services/shared/keeper';
import { logger } from '@/services/shared/logger';

/* The die of a chat lies as it fell until the game master has heard of it: whoever reloads the page doesn't roll anew. */

type Owner = Pick<AccountScope, 'userId'>;

const dice = createKeeper<number>('dice', (value) => isCount(value) && value >= 1 && value <= D20_SIDES);

/** On a full disk the game goes on. */
const noteFailure = (error: unknown) => logger.warn('DICE_NOT_KEPT_ON_DEVICE', error);

/** What the die shows: what it has shown already, if nobody has said that yet. It is kept before anybody sees it. */
export async function takeRoll(owner: Owner, sessionId: string): Promise<number> {
  const [open] = await dice.list(owner, sessionId).catch((): number[] => []);
  if (open) return open;
  const roll = rollD20();
  await dice.keep(owner, [sessionId, 'd20'], roll).catch(noteFailure);
  return roll;
}

export const forgetRoll = (owner: Owner, sessionId: string): Promise<void> =>
  dice.forgetAll(owner, sessionId).catch(noteFailure);
