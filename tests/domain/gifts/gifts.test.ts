import { functionAreas } from '@/backend/functions';
import { getAnswerGiftUseCase, type GiftPlace } from '@/domain/gifts/answerGift';
import { getSendGiftUseCase } from '@/domain/gifts/sendGift';
import type { UserProfile } from '@/rules/account/user';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { ChatSendCompleteRequest } from '@/rules/chat/functions';
import type { GiftWrapper } from '@/rules/gifts/gift';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf } from '@/services/chat/conversation';
import { readKeptGifts } from '@/services/gifts/keptGifts';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { beOffline, onTheWayTo, put, stored, storedChats, storedInTree, until } from '../../helpers/backEnd';

let account: AccountScope;
let session = '';
let sessions = 0;

async function placeOf(settings: SessionSettings = {}): Promise<GiftPlace> {
  await characterRepository.create(account, session, {
    speakerName: 'Ann',
    speakerId: 'zundamon',
    voiceEngine: 'voicevox',
    ...settings,
  });
  return { character: (await characterRepository.read(account, session))! };
}

async function openChat() {
  const conversation = conversationOf(account, session);
  conversation.subscribe(() => {});
  await until(() => !conversation.snapshot().isLoading);
  return conversation;
}

const wrapperOf = (id: string) => ({ ...stored(`giftWrappers/${id}`), id }) as GiftWrapper;
const give = (id = 'red_roses') =>
  getSendGiftUseCase().execute(account, { wrapper: wrapperOf(id), characterId: session });
const balance = () => storedInTree(`users/${account.userId}/points`);
const kept = () => readKeptGifts(account, session);
const records = async () =>
  Object.values<any>(
    (await storedChats(`users/${account.userId}/chatSessions/${session}/interactions`)) ?? {},
  );

/** The back end does what it is asked, and nobody hears of it. */
function loseAnswersOf(name: string): void {
  onTheWayTo(name, () => {});
  const area = functionAreas[0]!.callable as Record<string, (...call: unknown[]) => Promise<unknown>>;
  const answer = area[name]!;
  area[name] = async (...call) => {
    await answer(...call);
    beOffline();
  };
}
const hearAgain = () => void functionAreas.shift();

beforeEach(async () => {
  account = await signInAnew({ points: 600 });
  session = `session_${++sessions}_gift`;
});

test('a gift is thanked for in the chat, and the bond is known at once', async () => {
  const place = await placeOf();
  const chat = await openChat();
  const gift = await give();
  expect(store.getState().relationship.relationships[session]).toMatchObject({ intimacy: 140, level: 1 });

  const answer = getAnswerGiftUseCase();
  await Promise.all([answer.execute(account, gift, place), answer.finish(account, place)]);
  expect(chat.snapshot().messages).toMatchObject([
    { role: 'user', content: 'Sent Red roses', metadata: { isGift: true } },
    { role: 'assistant', metadata: { isGift: true, pointsUsed: 0, speakerId: 'zundamon' } },
  ]);
  // Its picture stands there as long as the chat.
  expect(await records()).toMatchObject([
    { prompt: 'Sent Red roses', isGift: true, gift: { id: gift.wrapperId } },
  ]);
  expect([balance(), await kept()]).toEqual([400, []]);
});

test('after a lost answer the second try finds the gift of the first; one more is another gift', async () => {
  loseAnswersOf('onCallGiftSendPoint');
  await expect(give()).rejects.toThrow('offline');
  expect(balance()).toBe(400);
  hearAgain();
  const gift = await give();
  expect([balance(), gift.intimacyBonus]).toEqual([400, 140]);
  expect((await give()).transactionId).not.toBe(gift.transactionId);
  expect(balance()).toBe(200);
});

test('an app that was closed between payment and answer thanks when the chat is next opened', async () => {
  const place = await placeOf();
  loseAnswersOf('onCallGiftSendPoint');
  await expect(give()).rejects.toThrow('offline');
  hearAgain();
  const chat = await openChat();
  await getAnswerGiftUseCase().finish(account, place);
  expect(chat.snapshot().messages.map(({ content }) => content)).toEqual([
    'Sent Red roses',
    expect.stringContaining('Red roses'),
  ]);
  expect([balance(), await kept()]).toEqual([400, []]);
});

test('a gift that never reached the back end stays unpaid until the user sends it again', async () => {
  const place = await placeOf();
  const chat = await openChat();
  onTheWayTo('onCallGiftSendPoint', beOffline);
  await expect(give()).rejects.toThrow('offline');
  hearAgain();
  await getAnswerGiftUseCase().finish(account, place);
  expect([balance(), chat.snapshot().messages]).toEqual([600, []]);
});

test.each([
  ['diamond_ring', 'INSUFFICIENT_POINTS'],
  ['special_intimacy_boost_1000', 'gift.used_up'],
  ['star_jar', 'gift.error.usage_limit_exceeded'],
])('a refusal of %s says why, and is not tried again', async (id, reason) => {
  const usage = `users/${account.userId}/giftUsageTracker/${id}`;
  const today = new Date().toISOString().slice(0, 10);
  await put(`${usage}_permanent`, { count: 1 });
  await put(`${usage}_${today}`, { count: 1 });
  await expect(give(id)).rejects.toThrow(reason);
  expect([balance(), await kept()]).toEqual([600, []]);
});

test('another account neither hears of a gift nor has it answered', async () => {
  const place = await placeOf();
  const first = account;
  let release: (() => void) | undefined;
  onTheWayTo('onCallGiftSendPoint', () => new Promise<void>((done) => (release = done)));
  const sending = give().catch(({ message }: Error) => message);
  await until(() => release);
  account = await signInAnew({ points: 600 });
  release!();
  expect(await sending).toBe(OWNER_CHANGED);
  expect(await kept()).toEqual([]);
  await getAnswerGiftUseCase().finish(account, place);
  expect(await readKeptGifts(first, session)).toHaveLength(1);
  expect(await records()).toEqual([]);
});

test('a minor is thanked as a friend, whatever the character and the gift are', async () => {
  store.dispatch(setProfile({ age: '10代' } as UserProfile));
  const place = await placeOf({ customPersonality: 'Flirts with everybody.', ageGroup: 'adult' });
  await openChat();
  const gift = await give();
  const asked: ChatSendCompleteRequest[] = [];
  onTheWayTo('onCallChatSendComplete', (request) => void asked.push(request as ChatSendCompleteRequest));
  await getAnswerGiftUseCase().execute(account, gift, place);
  expect(asked).toHaveLength(1);
  expect(asked[0]!.prompt).toContain('Red roses');
  expect(asked[0]!.systemInstruction).toMatch(/friends and nothing more/);
  expect(asked[0]!.prompt).not.toMatch(/love|flirt/i);
  expect(asked[0]!.expressionEnhancementActive).toBe(false);
});
