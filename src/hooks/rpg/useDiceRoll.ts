import { useEffect, useEffectEvent, useState } from 'react';

import { isReplyAwaited } from '@/domain/chat/sendMessage';
import { useAccount } from '@/hooks/account/useAccount';
import { useOpenChat } from '@/hooks/chat/openChat';
import { useAction } from '@/hooks/shared/useAction';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { announce } from '@/platform/announce';
import { useReducedMotion } from '@/platform/motion';
import { claimWork } from '@/platform/sharedWork';
import { resolveCheck, rollD20, type RPGCheckResult } from '@/rules/rpg/dice';
import type { RPGCheck, RPGPlayer } from '@/rules/rpg/gameState';
import type { Conversation } from '@/services/chat/conversation';
import { playGameSound } from '@/services/rpg/gameSounds';
import { forgetRoll, keepRoll, takeRoll } from '@/services/rpg/keptRolls';
import { translateKnown } from '@/services/voices/names';

export const ROLL_MS = 900;
const FACE_MS = 70;
/** How long the result is looked at before it is said. */
const RESULT_MS = 900;

/** The results that the game master hasn't heard of yet, by turn: whoever leaves the chat meanwhile rolls no second time. */
const unsaid = new Map<string, RPGCheckResult>();

/** The turns whose dice this tab has in its hand: how to hand them back, and how to let others write meanwhile. */
const claims = new Map<string, { free: () => void; release: () => void }>();

function handBack(turnId: string): void {
  const { free, release } = claims.get(turnId) ?? {};
  release?.();
  free?.();
  claims.delete(turnId);
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** What was typed in another tab is answered first. */
function untilAnswered({ subscribe, snapshot }: Conversation): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (isReplyAwaited(snapshot().messages)) return;
      stop();
      resolve();
    };
    const stop = subscribe(look);
    look();
  });
}

export const nameOfStat = (stat: string): string =>
  translateKnown(`character.rpg.defaultStatNames.${stat}`) ?? stat;

export function outcomeOf({ success, critical }: RPGCheckResult) {
  if (critical) return critical === 'success' ? 'critSuccess' : 'critFailure';
  return success ? 'success' : 'failure';
}

const SOUNDS = {
  critSuccess: 'dice-crit',
  success: 'correct',
  failure: 'dice-fail',
  critFailure: 'dice-fail',
} as const;

interface Roll {
  /** What the die shows while it turns. */
  face?: number;
  /** Decided by the tap, and shown when the die lies still. */
  rolled?: RPGCheckResult;
  result?: RPGCheckResult;
}

/** The dice of one turn. What they show is said as the user's next message, before anything else. */
export function useDiceRoll(turnId: string, check: RPGCheck, player: RPGPlayer | undefined) {
  const { t } = useTranslation();
  const account = useAccount();
  const { conversation, sending, sessionId } = useOpenChat();
  const reducedMotion = useReducedMotion();
  const { mediumTap, successFeedback, warningFeedback, errorFeedback } = useHapticFeedback();
  const [{ face, rolled, result }, setRoll] = useState<Roll>(() => {
    const before = unsaid.get(turnId);
    return before ? { rolled: before, result: before } : {};
  });
  const isRolling = rolled !== undefined && !result;

  const [roll] = useAction(async (owner) => {
    const isBusy = () => isReplyAwaited(conversation.snapshot().messages);
    if (rolled || isBusy()) return;
    const free = claims.get(turnId)?.free ?? (await claimWork(`kovani:dice:${turnId}`));
    // Another tab throws them.
    if (!free) return;
    claims.set(turnId, { free, release: conversation.hold() });
    const number = await takeRoll(owner, sessionId);
    if (isBusy()) return handBack(turnId);
    setRoll({ rolled: resolveCheck(check, player, number) });
    void mediumTap();
    playGameSound('dice-roll');
  });

  async function say(thrown: RPGCheckResult, text: string): Promise<void> {
    await wait(RESULT_MS);
    await untilAnswered(conversation);
    const saying = sending.send({ text, picture: null }, { listed: claims.get(turnId)?.release });
    // From here on the chat keeps it.
    const forgetting = account && forgetRoll(account, sessionId);
    const isTaken = await saying;
    unsaid.delete(turnId);
    // What was said is thrown for good.
    if (isTaken) return;
    // For lack of points or of room: when there is enough, the die falls the same.
    await forgetting;
    if (account) await keepRoll(account, sessionId, thrown.roll);
    handBack(turnId);
    setRoll({});
  }

  const finish = useEffectEvent(() => {
    if (!rolled) return;
    const outcome = outcomeOf(rolled);
    const { modifier } = rolled;
    const text = t('rpg.dice.message', {
      ...rolled,
      stat: nameOfStat(rolled.stat),
      modifier: modifier > 0 ? `+${modifier}` : modifier || '',
      outcome: t(`rpg.dice.${outcome}`),
    });
    unsaid.set(turnId, rolled);
    setRoll({ rolled, result: rolled });
    playGameSound(SOUNDS[outcome]);
    void {
      critSuccess: successFeedback,
      success: successFeedback,
      failure: warningFeedback,
      critFailure: errorFeedback,
    }[outcome]();
    announce(text);
    void say(rolled, text);
  });
  useEffect(() => {
    if (!isRolling) return;
    const flipping = reducedMotion
      ? undefined
      : setInterval(() => setRoll((before) => ({ ...before, face: rollD20() })), FACE_MS);
    const ending = setTimeout(finish, ROLL_MS);
    return () => {
      clearInterval(flipping);
      clearTimeout(ending);
      // Whoever leaves before the dice lie still takes them up again.
      if (!unsaid.has(turnId)) handBack(turnId);
    };
  }, [isRolling, reducedMotion, turnId]);

  // A last turn of the die may come after the result.
  return { face: result?.roll ?? face, result, isRolling, roll };
}
