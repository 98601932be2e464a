import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { ready } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import type { ChatPlace } from '@/domain/chat/chatTurn';
import { getSendMessageUseCase } from '@/domain/chat/sendMessage';
import { getSpeakReplyUseCase } from '@/domain/chat/speakReply';
import { getAnswerGiftUseCase } from '@/domain/gifts/answerGift';
import { getSendGiftUseCase } from '@/domain/gifts/sendGift';
import { refundOwed } from '@/domain/points/advancePayment';
import {
  getAuth,
  GoogleAuthProvider,
  signInAnonymously,
  signInWithCredential,
  signOut,
  type AuthCredential,
} from '@/platform/firebase/auth';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import type { ChatMessage } from '@/rules/chat/messages';
import type { GiftWrapper } from '@/rules/gifts/gift';
import { currentAccount, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf } from '@/services/chat/conversation';
import { readKeptVoices } from '@/services/chat/keptVoices';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { givePoints } from '../../helpers/account';
import { putInTree, settle, stored, storedChats, storedInTree, until } from '../../helpers/backEnd';

jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () =>
    ['en-US', 'ja-JP'].map((language) => ({ language, identifier: language })),
}));

/* Whoever leaves in the middle of something that costs points finds it answered, or has the points. */

const POINTS = 1000;
const goal = { id: 'goal_main', title: 'Find the map', type: 'main', status: 'pending', progress: 0 };

let google: AuthCredential;
let account: AccountScope;
let place: ChatPlace;
let sessions = 0;

const rest = async (turns = 60) => {
  for (let turn = 0; turn < turns; turn++) await settle();
};

async function signIn(): Promise<void> {
  await signInWithCredential(getAuth(), google);
  account = currentAccount()!;
  store.dispatch(setPoints(storedInTree(`users/${account.userId}/points`) ?? 0));
}

beforeAll(ready);

/** On a slow line there is time between what the back end does and what the app hears of it. */
beforeEach(() => {
  const names = [
    'onCallChatSendComplete',
    'onCallChatRPG',
    'onCallChatJapaneseLearning',
    'onCallChatGenerateVoiceUnified',
    'onCallGiftSendPoint',
    'onCallSpendPoints',
  ];
  const slow = names.map((name) => {
    const answers = functionAreas
      .map(({ callable }) => (callable as Record<string, any> | undefined)?.[name])
      .find(Boolean);
    const answerSlowly = async (...call: unknown[]) => {
      await rest(5);
      const answer = await answers(...call);
      await rest(5);
      return answer;
    };
    return [name, answerSlowly];
  });
  functionAreas.unshift({ callable: Object.fromEntries(slow) } as never);
});

async function begin(conversationMode: ConversationMode): Promise<void> {
  await signOut(getAuth());
  google = GoogleAuthProvider.credential(providerToken(await createProviderAccount('google.com', {})));
  await signIn();
  await givePoints(POINTS);
  const session = `session_${++sessions}_leaving`;
  await characterRepository.create(account, session, {
    speakerName: 'Ann',
    speakerId: 'no7',
    conversationMode,
    ageGroup: 'adult',
  });
  const game = `users/${account.userId}/chatSessions/${session}/gameState`;
  if (conversationMode === 'rpg') {
    await putInTree(game, { player: { hp: 7, maxHp: 9 }, goals: { mainGoal: goal } });
  }
  const character = (await characterRepository.read(account, session))!;
  place = { character, isTrial: false, enableVoiceSynthesis: true };
  await open();
}

async function open() {
  const chat = conversationOf(account, place.character.sessionId);
  chat.subscribe(() => {});
  await until(() => !chat.snapshot().isLoading);
  return chat;
}

const leave: Record<string, () => Promise<unknown>> = {
  'signs out': () => signOut(getAuth()),
  'lets somebody else in': async () => {
    await signOut(getAuth());
    await signInAnonymously(getAuth());
  },
};

/** What the chat does when it is opened again, some time later. */
async function comeBack(isLate: boolean) {
  await rest();
  await signOut(getAuth());
  await signIn();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + (isLate ? 3_600_000 : 1000));
  await refundOwed(account);
  const chat = await open();
  for (let step = 0; step < 3; step++) {
    await getSendMessageUseCase().finish(account, place);
    await rest();
  }
  await getSpeakReplyUseCase().finish(account, place);
  await getAnswerGiftUseCase().finish(account, place);
  await rest();
  clock.mockRestore();
  return chat.snapshot().messages;
}

const spent = () => POINTS - storedInTree(`users/${account.userId}/points`);
const messagesNow = () => conversationOf(account, place.character.sessionId).snapshot().messages;
const voicesIn = (messages: readonly ChatMessage[]) =>
  messages.filter(({ metadata }) => metadata?.audioStorageUrl).length;

/** Leaves in ten moments from the beginning of the work to its end, and comes back each time. */
async function leaveTenTimes<Outcome>(
  mode: ConversationMode,
  way: string,
  work: () => Promise<unknown>,
  isDone: () => boolean,
  look: (messages: readonly ChatMessage[]) => Promise<Outcome> | Outcome,
): Promise<Outcome[]> {
  await begin(mode);
  let length = 0;
  for (void work(); !isDone() && length < 2000; length++) await settle();
  expect(isDone()).toBe(true);
  const outcomes = [];
  for (let moment = 0; moment < 10; moment++) {
    await begin(mode);
    const working = work().catch(() => undefined);
    await rest(Math.round((moment * length) / 9));
    await leave[way]!();
    await working;
    outcomes.push(await look(await comeBack(moment % 2 === 0)));
  }
  return outcomes;
}

describe.each(Object.keys(leave))('whoever %s', (way) => {
  test.each([
    ['a message', 'novel-style', 1],
    ['a turn of an adventure', 'rpg', 2],
    ['a turn of a lesson', 'japanese-learning', 1],
  ] as const)('during %s has paid it once, with its answer', async (_what, mode, replies) => {
    const outcomes = await leaveTenTimes(
      mode,
      way,
      () => getSendMessageUseCase().execute(account, { text: 'Look around' }, place),
      () => voicesIn(messagesNow()) > 0,
      async (messages) => {
        const { sessionId } = place.character;
        const records = await storedChats(`users/${account.userId}/chatSessions/${sessionId}`);
        return {
          said: messages.map(({ role, status }) => `${role} ${status}`),
          isPaid: spent() === 6 + 8 * voicesIn(messages),
          turns: records?.gameState?.story?.step,
          kept: await readKeptVoices(account, sessionId),
        };
      },
    );
    const answered = {
      said: ['user completed', ...Array(replies).fill('assistant completed')],
      isPaid: true,
      turns: mode === 'rpg' ? 1 : undefined,
      kept: [],
    };
    expect(outcomes).toEqual(Array(10).fill(answered));
  });

  test('while giving something finds it thanked for, or has the points', async () => {
    const wrapper = { ...stored('giftWrappers/red_roses'), id: 'red_roses' } as GiftWrapper;
    const outcomes = await leaveTenTimes(
      'novel-style',
      way,
      async () => {
        const characterId = place.character.sessionId;
        const gift = await getSendGiftUseCase().execute(account, { wrapper, characterId });
        await getAnswerGiftUseCase().execute(account, gift, place);
      },
      () => messagesNow().at(-1)?.metadata?.isGift === true && messagesNow().length === 2,
      (messages) => [spent(), messages.map(({ role, status }) => `${role} ${status}`)],
    );
    for (const outcome of outcomes) {
      expect([
        [0, []],
        [200, ['user completed', 'assistant completed']],
      ]).toContainEqual(outcome);
    }
  });
});
