import { RPG_CHAT_COST } from '@/constants/economy';
import { getRPGLanguage, loadRPGTexts } from '@/content/rpg';
import { workInTurn } from '@/platform/sharedWork';
import type { ChatFunctions } from '@/rules/chat/functions';
import { readReply } from '@/rules/chat/replyText';
import { logTurn, readNextGame } from '@/rules/rpg/answer';
import { withoutRomance } from '@/rules/rpg/friends';
import { clampDifficulty, getStatModifier } from '@/rules/rpg/dice';
import type { RPGCheck, RPGGameState, RPGInitialState, RPGTurn } from '@/rules/rpg/gameState';
import { buildRPGInstruction } from '@/rules/rpg/instruction';
import { mergeRPGInitialState, readGameState } from '@/rules/rpg/savedGame';
import { sanitizeChoices } from '@/rules/rpg/turn';
import { textsOf } from '@/rules/safety/description';
import { countedAge } from '@/rules/safety/policyUser';
import { toDatabaseValue } from '@/rules/shared/databaseValues';
import { isRecord } from '@/rules/shared/values';

import { isModelThere, UnfitAnswer } from '../ai';
import { offerHelp } from '../ai/danger';
import { sameValue } from '../engine/documents/values';
import type { Fields, TreeValue } from '../engine/types';
import {
  joinTurns,
  readLanguage,
  readMessages,
  readSettings,
  readText,
  readUser,
  textOf,
} from './chatRequest';
import { readParties } from './chatParties';
import { buildPrompt } from './chatPrompt';
import { askWithRelief } from './chatRelief';
import { checkReply, narrow, refuseBreach } from './chatSafety';
import { countUse } from './homeUsage';
import { answerForNothing, answerPaidInAdvance, turnOf } from './paidInAdvance';
import { refund } from './points';
import { readable } from './talkMemory';
import { noteToldScene, readToldScenes } from './toldScenes';
import { FunctionError, requireCaller, type Callable } from './types';

const STATUSES = ['playing', 'cleared', 'gameover'];

const signed = (modifier: number) => `${modifier < 0 ? '' : '+'}${modifier}`;

function instruct(instruction: string, state: RPGGameState | undefined): string {
  // What is written down of the past is for the player.
  const { story: _story, events = [], ...game } = state ?? {};
  const stats = Object.keys(state?.player.customStats ?? {});
  const modifiers = stats.map((stat) => `${stat} ${signed(getStatModifier(state?.player, stat))}`);
  return [
    instruction,
    `Beside the fields above, your JSON object may have:
- "choices": two to four short things that the player could do next;
- "pendingCheck": {"stat": one of the player's custom stats, the one that fits what is tried, "label": the action in a few words, "difficulty": 5 to 20, "stake": what a failure costs, in one short sentence}, when the dice are to decide; then leave "choices" out. Until the player sends the result, the check stays open;
- "event": {"type": "combat", "exploration" or "dialogue", "description": what has happened in one short sentence}, for the log, when something has changed;
- "status": "playing", "cleared" when the main goal is reached, or "gameover" when the player is defeated. After an ending offer a next story in "choices"; when it begins, give it goals and a location of its own.
Answer with the one JSON object and nothing else.`,
    modifiers.length &&
      `The player rolls a d20 and adds the modifier of the stat: ${modifiers.join(', ')}. Choose the difficulty so that a strong stat succeeds four times in five, and a weak one every second time. A failure costs what its stake says, often a good part of the hit points: the player can lose, but never by a single roll.`,
    events.length &&
      `What has happened so far:\n${events.map(({ description }) => `- ${description}`).join('\n')}`,
    state && `The game stands like this now. Return it as it is after this turn:\n${JSON.stringify(game)}`,
  ]
    .filter(Boolean)
    .join('\n\n');
}

function readCheck(check: unknown, stats: object): RPGCheck | undefined {
  if (!isRecord(check) || !textOf(check.label).trim()) return undefined;
  const asked = textOf(check.stat).toLowerCase();
  const stat = Object.keys(stats).find((name) => name.toLowerCase() === asked);
  if (stat === undefined) return undefined;
  const stake = textOf(check.stake).trim();
  return {
    stat,
    label: textOf(check.label).trim(),
    difficulty: clampDifficulty(check.difficulty),
    ...(stake && { stake }),
  };
}

/** Whoever tells of an end may forget to write it into the goals. */
function close(game: RPGGameState, status: string): RPGGameState {
  const { goals } = game;
  const ending = status === 'cleared' ? 'completed' : status === 'gameover' ? 'failed' : undefined;
  if (!goals || !ending || ['completed', 'failed'].includes(goals.mainGoal.status)) return game;
  return { ...game, goals: { ...goals, mainGoal: { ...goals.mainGoal, status: ending } } };
}

function readTurn(answer: Fields, speaker: string, before: RPGGameState | undefined, now: number): RPGTurn {
  const narration = textOf(answer.narration).trim();
  const characterDialogue = readReply(textOf(answer.characterDialogue), speaker);
  if (!narration || !characterDialogue) {
    throw new UnfitAnswer('"narration" and "characterDialogue" must both be texts that are not empty.');
  }
  const status = STATUSES.find((each) => each === answer.status) ?? 'playing';
  const after = before && close(readNextGame(before, answer.gameState), status);
  const gameState = after && logTurn(before, after, { event: answer.event, narration, now });
  const pendingCheck = readCheck(answer.pendingCheck, gameState?.player.customStats ?? {});
  const choices = sanitizeChoices(answer.choices);
  return {
    narration,
    characterDialogue,
    ...(gameState && { gameState }),
    ...(pendingCheck ? { pendingCheck } : choices.length && { choices }),
    status,
  };
}

/** Whoever plays among friends keeps what isn't shown to them. */
function keepHidden(whole: RPGGameState, shown: RPGGameState, after: RPGGameState): RPGGameState {
  const hidden = <Thing>(all: Thing[] = [], seen: Thing[] = []) => all.filter((each) => !seen.includes(each));
  const list = <Thing>(all?: Thing[], seen?: Thing[], now?: Thing[]) =>
    all || now ? [...hidden(all, seen), ...(now ?? [])] : undefined;
  // A model makes up goals where it sees none; the built-in game master has others for friends.
  const hasOtherGoals = !whole.goals || !!shown.goals || !!after.story;
  return {
    ...whole,
    ...after,
    player: { ...after.player, customStats: { ...whole.player.customStats, ...after.player.customStats } },
    goals: hasOtherGoals ? after.goals : whole.goals,
    location: after.location ?? whole.location,
    items: list(whole.items, shown.items, after.items),
    events: list(whole.events, shown.events, after.events),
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
  const place = `users/${uid}/chatSessions/${sessionId}/gameState`;
  let stored: TreeValue = null;
  let isVain = false;

  const language = readLanguage(data.aiResponseLanguage);
  const said = readMessages(data.conversationHistory, message);
  const help = await offerHelp(said, language, { isPlayed: true });
  const order = turnOf({ uid, sessionId, settings, paymentId: data.paymentId }, RPG_CHAT_COST);
  if (help) {
    const turn: RPGTurn = { narration: help.pause, characterDialogue: help.text, status: 'playing' };
    return answerForNothing(call, order, turn);
  }

  async function play(): Promise<RPGTurn> {
    await refuseBreach(message, countedAge(user));
    stored = await server.read(({ tree }) => tree.get(place));
    const whole =
      readGameState(stored) ??
      readGameState(data.currentGameState) ??
      (settings?.conversationMode === 'rpg'
        ? mergeRPGInitialState((settings.rpgInitialState ?? {}) as RPGInitialState)
        : undefined);
    const parties = await readParties(call, sessionId, settings, getRPGLanguage(language));
    const verdict = await narrow(parties.verdict, ...textsOf(whole));
    const messages = readable(said);
    const state = whole && !verdict.romance ? withoutRomance(whole) : whole;
    const now = server.now();
    const known = new Set(textsOf(whole));
    const { role } = parties;
    const setUp = parties.settings.rpgInitialState as RPGInitialState | undefined;
    const instruction = buildRPGInstruction(await loadRPGTexts(language), parties.language, {
      ...parties,
      verdict,
      // A next story has goals of its own.
      setUp: { ...setUp, ...(state?.goals && { goals: state.goals }) },
    });
    return askWithRelief<RPGTurn>(uid, sessionId, {
      ...(await buildPrompt({
        instruction: instruct(instruction, state),
        messages,
        verdict,
        language,
        openingLine: role.openingLine,
      })),
      scene: {
        kind: 'adventure',
        language,
        role,
        messages: joinTurns(said),
        state,
        romance: verdict.romance,
        setUp: setUp && !verdict.romance ? withoutRomance(setUp) : setUp,
        seen: await server.read((change) => readToldScenes(change, uid)),
        now,
      },
      limit: 40_000,
      async json(answer, left) {
        const read = readTurn(answer, role.name, state, now);
        // A model may be talked into saying so.
        isVain = answer.isVain === true && !(await isModelThere());
        const { narration, characterDialogue, choices = [], pendingCheck, gameState } = read;
        const things = textsOf([gameState?.location, gameState?.items?.map(({ name }) => name)]);
        // What the player has brought along is theirs.
        const added = things.filter((text) => !known.has(text));
        const { label = '', stake = '' } = pendingCheck ?? {};
        const told = [narration, characterDialogue, ...choices, label, stake, ...added];
        await checkReply(told.join('\n'), verdict, messages, left);
        if (!whole || !state || !gameState || whole === state) return read;
        return { ...read, gameState: keepHidden(whole, state, gameState) };
      },
    });
  }

  // The second of two turns at once begins where the first has led, in whatever tab.
  return workInTurn(place, () =>
    answerPaidInAdvance(call, order, play, (change, { gameState }) => {
      if (isVain && typeof data.paymentId === 'string') refund(change, uid, data.paymentId);
      // It may have been left or begun anew meanwhile.
      if (gameState && sameValue(change.tree.get(place), stored)) {
        change.tree.set(place, toDatabaseValue(gameState) as unknown as TreeValue);
        noteToldScene(change, uid, gameState.story?.scene);
      }
      countUse(change, uid, sessionId, 'turns', server.now());
    }),
  );
};
