import type { RPGCheck, RPGGameState, RPGGoal, RPGTurn } from '@/rules/rpg/gameState';

import { isHarmless } from './lines';
import type { Adventure } from './phrasebook';
import type { AdventureScene } from './scene';

/** How far one turn leads towards a goal, in percent. */
const STEP = 34;
const CHECK_EVERY = 3;
const DIFFICULTY = 11;
const WOUND = 10;

/** The line that the app sends after a roll: the total and what it had to reach. */
const ROLL = /[dW]20\D*(\d+)\s*([+-]\d+)?\s*=\s*(-?\d+)\D+(\d+)/;

function readRoll(message: string): { isPassed: boolean } | undefined {
  const found = ROLL.exec(message);
  if (!found) return undefined;
  const [roll, total, target] = [found[1], found[3], found[4]].map(Number) as [number, number, number];
  return { isPassed: roll === 20 || (roll !== 1 && total >= target) };
}

/** The first that isn't done, the main one last. */
const nextGoal = ({ goals }: RPGGameState): RPGGoal | undefined =>
  goals &&
  [...goals.subGoals, goals.mainGoal].find(({ status }) => !['completed', 'failed'].includes(status));

function advance(state: RPGGameState, goal: RPGGoal): { state: RPGGameState; isReached: boolean } {
  const progress = Math.min(100, Number(goal.progress || 0) + STEP);
  const isReached = progress === 100;
  const after: RPGGoal = { ...goal, progress, status: isReached ? 'completed' : 'in_progress' };
  const renew = (other: RPGGoal) => (other === goal ? after : other);
  const { mainGoal, subGoals } = state.goals!;
  return {
    state: { ...state, goals: { mainGoal: renew(mainGoal), subGoals: subGoals.map(renew) } },
    isReached,
  };
}

const hurt = (state: RPGGameState): RPGGameState => ({
  ...state,
  // Nobody loses an adventure to prepared sentences.
  player: { ...state.player, hp: Math.max(1, state.player.hp - WOUND) },
});

/** A small adventure in the setting that the session has: each turn leads on, and now and then the dice decide. */
export function playAdventure(book: Adventure, { state, role, messages, romance }: AdventureScene): RPGTurn {
  const message = messages.at(-1)!.content.trim();
  const turn = messages.filter((earlier) => earlier.role === 'user').length;
  const roll = readRoll(message);
  const goal = state && nextGoal(state);
  const nameOf = (name: string | undefined) => (name && (romance || isHarmless(name)) ? name : role.name);
  const fill = (text: string) =>
    text
      .replaceAll('{action}', isHarmless(message) ? message.replace(/[.。!！]+$/, '') : '…')
      .replaceAll('{place}', nameOf(state?.location?.name))
      .replaceAll('{goal}', nameOf(goal?.title));
  const tell = ([narration, dialogue]: readonly string[], more: Partial<RPGTurn> = {}): RPGTurn => ({
    narration: fill(narration!),
    characterDialogue: fill(dialogue!),
    ...(state && { gameState: state }),
    status: 'playing',
    ...more,
  });

  const [narration, dialogue, ...choices] = book.beats[turn % book.beats.length]!;
  if (roll && !roll.isPassed) return tell(book.missed, { choices, ...(state && { gameState: hurt(state) }) });

  const stats = Object.keys(state?.player.customStats ?? {});
  const stat = stats[turn % stats.length];
  if (!roll && stat && turn % CHECK_EVERY === 0) {
    const check: RPGCheck = { stat, label: book.check[2], difficulty: DIFFICULTY };
    return tell(book.check, { pendingCheck: check });
  }
  if (!state || !goal) return tell(roll ? book.passed : [narration, dialogue], { choices });

  const { state: gameState, isReached } = advance(state, goal);
  if (isReached && goal === state.goals!.mainGoal) return tell(book.won, { gameState, status: 'cleared' });
  return tell(isReached ? book.reached : roll ? book.passed : [narration, dialogue], { gameState, choices });
}
