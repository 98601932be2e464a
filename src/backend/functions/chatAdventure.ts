import { RPG_CHAT_COST } from '@/constants/economy';
import type { ChatFunctions } from '@/rules/chat/functions';
import { withoutRomance } from '@/rules/rpg/friends';
import type {
  RPGCheck,
  RPGGameState,
  RPGGoal,
  RPGInitialState,
  RPGItem,
  RPGTurn,
} from '@/rules/rpg/gameState';
import { readGameState } from '@/rules/rpg/savedGame';
import { textsOf } from '@/rules/safety/description';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { isRecord } from '@/rules/shared/values';

import { ask, UnfitAnswer } from '../ai';
import { sameValue } from '../engine/documents/values';
import type { Fields, TreeValue } from '../engine/types';
import {
  readLanguage,
  readMessages,
  readRole,
  readSettings,
  readText,
  readUser,
  textOf,
} from './chatRequest';
import { checkReply, narrow, refuseBreach, secure } from './chatSafety';
import { countUse } from './homeUsage';
import { readChatPolicy } from './judgement';
import { payTurn } from './paidInAdvance';
import { FunctionError, requireCaller, type Callable } from './types';

const STATUSES = ['playing', 'cleared', 'gameover'];
const MOST_CHOICES = 4;

const instruct = (instruction: string, state: RPGInitialState | undefined) => `${instruction}

Beside the fields above, your JSON object may have:
- "choices": two to four short things that the player could do next;
- "pendingCheck": {"stat": one of the player's custom stats, "label": the action in a few words, "difficulty": 5 to 20}, when the dice are to decide; then leave "choices" out;
- "status": "playing", "cleared" when the main goal is reached, or "gameover" when the player is defeated.
Answer with the one JSON object and nothing else.${
  state
    ? `\n\nThe game stands like this now. Return it as it is after this turn:\n${JSON.stringify(state)}`
    : ''
}`;

const numberOr = (value: unknown, before: number) =>
  typeof value === 'number' && Number.isFinite(value) ? value : before;

/** The numbers of a record where they are numbers, over those from before. */
const numbersOver = <Numbers extends object>(before: Numbers, value: unknown): Numbers =>
  isRecord(value)
    ? (Object.fromEntries(
        Object.entries(before).map(([key, number]) => [
          key,
          typeof number === 'number' ? numberOr(value[key], number) : number,
        ]),
      ) as Numbers)
    : before;

function readGoal(before: RPGGoal, goals: Fields[]): RPGGoal {
  const goal = goals.find(({ id, title }) => id === before.id || title === before.title);
  const status = ['pending', 'in_progress', 'completed', 'failed'].find((each) => each === goal?.status);
  const progress = Math.min(100, Math.max(0, numberOr(goal?.progress, before.progress)));
  return { ...before, progress, status: (status as RPGGoal['status'] | undefined) ?? before.status };
}

const ITEM_TYPES = ['consumable', 'equipment', 'key'];

const readItems = (items: unknown[]): RPGItem[] =>
  items.filter(isRecord).flatMap((item, index) => {
    const name = textOf(item.name);
    const quantity = numberOr(item.quantity, 1);
    if (!name || quantity <= 0) return [];
    const type = ITEM_TYPES.includes(item.type as string) ? (item.type as RPGItem['type']) : 'consumable';
    return [{ id: textOf(item.id) || `item_${index + 1}`, name, quantity, type }];
  });

/** The state after a turn: what a model leaves out or gets wrong stays as it was. */
function readState(before: RPGGameState, after: unknown): RPGGameState {
  if (!isRecord(after)) return before;
  const { player, party, goals } = before;
  const given = isRecord(after.player) ? after.player : {};
  const renewed = numbersOver(player, given);
  const sentParty = Array.isArray(after.party) ? after.party.filter(isRecord) : [];
  const sentGoals = isRecord(after.goals)
    ? [after.goals.mainGoal, ...(Array.isArray(after.goals.subGoals) ? after.goals.subGoals : [])].filter(
        isRecord,
      )
    : [];
  const place = isRecord(after.location) ? after.location : {};
  return {
    ...before,
    player: {
      ...renewed,
      hp: Math.min(renewed.maxHp, Math.max(0, renewed.hp)),
      customStats: numbersOver(player.customStats, given.customStats),
    },
    ...(party && {
      party: party.map((member) => {
        const sent = sentParty.find(({ id }) => id === member.id);
        const { customStats, ...rest } = numbersOver(member, sent);
        return { ...rest, customStats: numbersOver(customStats ?? {}, sent?.customStats) };
      }),
    }),
    ...(Array.isArray(after.items) && { items: readItems(after.items) }),
    ...(textOf(place.name) && {
      location: { ...before.location, name: textOf(place.name), description: textOf(place.description) },
    }),
    ...(goals && {
      goals: {
        mainGoal: readGoal(goals.mainGoal, sentGoals),
        subGoals: goals.subGoals.map((goal) => readGoal(goal, sentGoals)),
      },
    }),
  };
}

function readCheck(check: unknown, stats: object): RPGCheck | undefined {
  if (!isRecord(check) || !textOf(check.label).trim()) return undefined;
  const stat = textOf(check.stat);
  if (!Object.hasOwn(stats, stat)) return undefined;
  return { stat, label: textOf(check.label).trim(), difficulty: numberOr(check.difficulty, 12) };
}

function readTurn(answer: Fields, before: RPGGameState | undefined): RPGTurn {
  const narration = textOf(answer.narration).trim();
  const characterDialogue = textOf(answer.characterDialogue).trim();
  if (!narration || !characterDialogue) {
    throw new UnfitAnswer('"narration" and "characterDialogue" must both be texts that are not empty.');
  }
  const gameState = before && readState(before, answer.gameState);
  const pendingCheck = readCheck(answer.pendingCheck, gameState?.player.customStats ?? {});
  const choices = Array.isArray(answer.choices)
    ? [...new Set(answer.choices.map((choice) => textOf(choice).trim()).filter(Boolean))].slice(
        0,
        MOST_CHOICES,
      )
    : [];
  return {
    narration,
    characterDialogue,
    ...(gameState && { gameState }),
    ...(pendingCheck ? { pendingCheck } : choices.length && { choices }),
    status: STATUSES.find((status) => status === answer.status) ?? 'playing',
  };
}

/** A turn of an adventure. It is paid for before it is asked; where the game stands is written here. */
export const playTurn: Callable<ChatFunctions['onCallChatRPG']> = async (data, call) => {
  const { uid } = requireCaller(call);
  const { server } = call;
  const user = await readUser(call);
  const message = readText(data.message, 'message');
  const sessionId = readText(data.sessionId, 'sessionId');
  if (!/^[^.#$[\]/]+$/.test(sessionId)) {
    throw new FunctionError('invalid-argument', 'INVALID_REQUEST', { field: 'sessionId' });
  }
  const settings = await readSettings(call, sessionId);
  const pay = payTurn({ uid, sessionId, settings, paymentId: data.paymentId }, RPG_CHAT_COST);
  await server.read(pay);
  await refuseBreach(message, user?.age);

  const place = `users/${uid}/chatSessions/${sessionId}/gameState`;
  const stored = await server.read(({ tree }) => tree.get(place));
  const state = readGameState(stored) ?? readGameState(data.currentGameState) ?? undefined;
  const language = readLanguage(data.aiResponseLanguage);
  const instruction = textOf(data.systemInstruction);
  const verdict = await narrow(
    await readChatPolicy(call, sessionId),
    language,
    instruction,
    ...textsOf(state),
  );
  const messages = readMessages(data.conversationHistory, message);
  const told = state && !verdict.romance ? withoutRomance(state) : state;
  const known = new Set(textsOf(state));
  const turn = await ask<RPGTurn>({
    system: secure(instruct(instruction, told), verdict),
    messages,
    scene: {
      kind: 'adventure',
      language,
      role: readRole(settings),
      messages,
      state,
      romance: verdict.romance,
    },
    limit: 40_000,
    async json(answer) {
      const read = readTurn(answer, state);
      const { narration, characterDialogue, choices = [], pendingCheck, gameState } = read;
      const things = textsOf([gameState?.location, gameState?.items?.map(({ name }) => name)]);
      // What the player has brought along is theirs.
      const added = things.filter((text) => !known.has(text));
      const told = [narration, characterDialogue, ...choices, pendingCheck?.label ?? '', ...added];
      await checkReply(told.join('\n'), verdict, messages);
      return read;
    },
  });
  await server.change((change) => {
    pay(change);
    // It may have been left or begun anew meanwhile.
    if (turn.gameState && sameValue(change.tree.get(place), stored)) {
      const written = cleanDataForFirebase(turn.gameState) as unknown as TreeValue;
      change.tree.set(place, written);
    }
    countUse(change, uid, sessionId, 'turns', server.now());
  });
  return turn;
};
