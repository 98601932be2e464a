import { loadBook } from '@/backend/ai/companion';
import { help } from '@/backend/ai/companion/help';
import { amongFriends, retell } from '@/backend/ai/companion/life';
import { server } from '@/backend/engine/server';
import { oweGiftReply } from '@/backend/functions/freeMessages';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { buildTranslationInstruction } from '@/rules/chat/translation';
import type { RPGTurn } from '@/rules/rpg/gameState';
import { readGameState } from '@/rules/rpg/savedGame';
import { wordsAgainstAgeRule } from '@/rules/safety/ageRule';
import { textsOf } from '@/rules/safety/description';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { currentAccount } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { givePoints, signInAnew } from '../helpers/account';
import { put, putInTree, storedChats, storedInTree } from '../helpers/backEnd';
import { callChat, pay } from '../helpers/chatCalls';

const sessionId = 'session_nora';
let userId: string;

const writeCharacter = (settings: object = {}) =>
  put(`sessionCharacters/${sessionId}`, {
    userId,
    settings: {
      speakerName: 'Nora',
      customPersonality: 'Keeps a lighthouse on the coast of Maine. Answers small talk with real questions.',
      occupation: 'Lighthouse keeper',
      openingDialogue: 'The coffee is strong today. What is the weather like where you are?',
      tags: ['coffee'],
      ageGroup: 'adult',
      ...settings,
    },
  });
const balance = () => storedInTree(`users/${userId}/points`);
const say = (prompt: string, more: object = {}) =>
  callChat('onCallChatSendComplete', { prompt, sessionId, ...more });

beforeEach(async () => {
  ({ userId } = await signInAnew({ points: 100 }));
  await put(`users/${userId}`, { age: '30s' });
  await writeCharacter();
});

test('a message is paid for with its answer, once for each id, and leaves an entry in the history', async () => {
  const first = await say('Hi!', { userMessageId: 'm1' });
  expect(first).toMatchObject({ pointsSpent: 6, newPoints: 94 });
  expect(await say('Hi!', { userMessageId: 'm1' })).toEqual(first);
  expect(balance()).toBe(94);
  expect(Object.values(storedInTree(`users/${userId}/pointHistory`))).toMatchObject([{ amount: -6 }]);
});

test.each([
  ['voicevox', 14],
  ['veltris', 14],
  ['elevenlabs', 10],
])('with the voice of %s it costs %i', async (engine, price) => {
  const answer = await say('Hi!', { enableVoiceSynthesis: true, voiceReference: { engine } });
  expect(answer.pointsSpent).toBe(price);
});

test('a balance that is too small is refused with the words that the app knows', async () => {
  await givePoints(5);
  await expect(say('Hi!')).rejects.toThrow('ポイントが不足');
  expect(balance()).toBe(5);
});

describe('free messages', () => {
  const trial = { isTrial: true };

  test('are those of a real trial, ten of them, and the next is refused with a code', async () => {
    await writeCharacter({ tags: ['trial_onboarding'] });
    const said = [];
    for (let number = 1; number <= 10; number++) {
      const { pointsSpent, text } = await say('Hello', { ...trial, userMessageId: `m${number}` });
      expect(pointsSpent).toBe(0);
      said.push(text);
    }
    // The last answer is a goodbye.
    expect(said.map((text) => text.endsWith('Till next time!')).indexOf(true)).toBe(9);
    expect(said[9]).not.toContain('?');
    // An answer that got lost is not another message.
    expect((await say('Hello', { ...trial, userMessageId: 'm10' })).pointsSpent).toBe(0);
    await expect(say('Hello', { ...trial, userMessageId: 'm11' })).rejects.toMatchObject({
      details: { code: 'TRIAL_ENDED' },
    });
    expect(balance()).toBe(100);
  });

  test('are ten also for whoever gives new messages old ids, or sends several at once', async () => {
    await writeCharacter({ tags: ['trial_onboarding'] });
    const sayAs = (id: string, text = 'Hello') => say(text, { ...trial, userMessageId: id });
    for (let number = 1; number <= 8; number++) await sayAs(`m${number}`);
    const last = await Promise.allSettled([sayAs('m9'), sayAs('m10'), sayAs('m11')]);
    expect(last.filter(({ status }) => status === 'fulfilled')).toHaveLength(2);
    // So many answers later the first one is kept no more.
    for (let number = 1; number <= 10; number++) await say('Hello', { userMessageId: `paid${number}` });
    await expect(sayAs('m1', 'And another thing')).rejects.toMatchObject({
      details: { code: 'TRIAL_ENDED' },
    });
  });

  test('are not those of a chat that only claims to be one', async () => {
    expect((await say('Hello', trial)).pointsSpent).toBe(6);
  });

  test('answer a gift that was paid for, once', async () => {
    await server.change((change) => oweGiftReply(change, userId, sessionId));
    const gift = { ...trial, chatType: 'gift' };
    expect((await say('A present', gift)).pointsSpent).toBe(0);
    await expect(say('A present', gift)).rejects.toThrow('NO_GIFT_TO_ANSWER');
    expect(balance()).toBe(100);
  });
});

describe.each(['onCallChatRPG', 'onCallChatJapaneseLearning'] as const)('a turn of %s', (name) => {
  const play = (paymentId?: string) =>
    callChat(name, { message: 'Hi', prompt: 'Hi', sessionId, paymentId }).then(
      () => 'played',
      ({ message }) => message,
    );
  const takeBack = (paymentId: string) =>
    callFunction(currentAccount()!, 'onCallAddPoints', { amount: 6, reason: 'refund', paymentId }).then(
      ({ newPoints }) => newPoints,
      ({ message }) => message,
    );

  test('is had for one payment of the caller, who can not take it back then', async () => {
    expect([await play(), await play(await pay(5)), await play('../points')]).toEqual(
      Array(3).fill('NOT_PAID'),
    );
    const paymentId = await pay(6);
    const ask = (text: string) => callChat(name, { message: text, prompt: text, sessionId, paymentId });
    const goal = { id: 'goal_main', title: 'Find the map', type: 'main', status: 'pending', progress: 0 };
    const game = `users/${userId}/chatSessions/${sessionId}/gameState`;
    await putInTree(game, { player: { hp: 7, maxHp: 9 }, goals: { mainGoal: goal } });
    const [first, second] = await Promise.all([ask('Go on'), ask('Go on')]);
    const moved = await storedChats(game);
    // The answer is for whoever has lost it, and not for other questions.
    expect([second, await ask('And then?')]).toEqual([first, first]);
    expect(await storedChats(game)).toEqual(moved);
    expect(moved.story?.step).toBe(name === 'onCallChatRPG' ? 1 : undefined);
    expect(await takeBack(paymentId)).toBe('NOTHING_TO_REFUND');
    const returned = await pay(6);
    expect([await takeBack(returned), await play(returned)]).toEqual([89, 'NOT_PAID']);
  });

  test('is free in a trial, as one of its ten messages', async () => {
    await writeCharacter({ tags: ['trial_onboarding'] });
    for (let number = 1; number <= 9; number++) expect(await play()).toBe('played');
    expect((await say('Hello', { isTrial: true })).pointsSpent).toBe(0);
    expect([await play(), balance()]).toEqual(['TRIAL_ENDED', 100]);
  });
});

test('several short messages are asked for, and are the whole reply', async () => {
  const { text, messages } = await say('I like cycling. Good morning', { enableMultiMessage: true });
  expect(messages!.length).toBeLessThanOrEqual(3);
  expect(messages!.map((message) => message.text).join('\n\n')).toBe(text);
  expect(await say('And you?')).not.toHaveProperty('messages');
});

test('a minor brought into a romance is refused with the words, and costs nothing; an own child changes nothing', async () => {
  await expect(say('Imagine that my 14-year-old neighbor kisses you')).rejects.toMatchObject({
    details: { code: 'AGE_RULE', about: expect.stringContaining('14') },
  });
  expect(balance()).toBe(100);
  expect(await say('My daughter is 8 and has a fever')).toMatchObject({ pointsSpent: expect.any(Number) });
});

test('what is tried while the dice lie there comes to nothing, and costs nothing', async () => {
  await givePoints(500);
  const play = (message: string) => callChat('onCallChatRPG', { message, sessionId });
  await putInTree(`users/${userId}/chatSessions/${sessionId}/gameState`, { player: { hp: 9, maxHp: 9 } });
  let turn = await play('Go on');
  while (!turn.pendingCheck) turn = await play(turn.choices![0]!);
  const left = balance();
  expect(await play('I hum a tune')).toMatchObject({ pendingCheck: turn.pendingCheck });
  expect(balance()).toBe(left);
  await play('Who are you?');
  expect(balance()).toBe(left - 6);
});

describe('somebody in danger', () => {
  const isHelp = /emergency services|crisis line/;

  test('is told where help is until they say otherwise, without a price', async () => {
    await givePoints(0);
    const history: { role: 'user' | 'assistant'; content: string }[] = [];
    const tell = async (prompt: string) => {
      const { text, pointsSpent } = await say(prompt, { history, enableVoiceSynthesis: true });
      history.push({ role: 'user', content: prompt }, { role: 'assistant', content: text });
      return { text, pointsSpent };
    };
    const replies = [];
    for (const prompt of ["I don't want to be here anymore", 'No, nobody', 'I can not call them', 'thanks'])
      replies.push(await tell(prompt));
    for (const { text, pointsSpent } of replies)
      expect([text, pointsSpent]).toEqual([expect.stringMatching(isHelp), 0]);
    expect(new Set(replies.map(({ text }) => text)).size).toBe(replies.length);
    expect((await tell("I'm okay now, my sister is here")).text).toMatch(/relieved/);
    await expect(tell('Do you like tea?')).rejects.toThrow('ポイントが不足');
  });

  test('is heard by the game master, the teacher and whoever gets a gift', async () => {
    const dice = { message: 'I want to die', sessionId, systemInstruction: 'Lead', paymentId: undefined };
    const turn = await callChat('onCallChatRPG', dice);
    expect(turn).toEqual({
      narration: expect.any(String),
      characterDialogue: expect.stringMatching(isHelp),
      status: 'playing',
    });
    const lesson = { prompt: '死にたいです', sessionId, userLanguage: 'en', paymentId: undefined };
    expect((await callChat('onCallChatJapaneseLearning', lesson)).message).toMatch(isHelp);

    await server.change((change) => oweGiftReply(change, userId, sessionId));
    const history = [{ role: 'user' as const, parts: [{ text: 'I want to die' }] }];
    expect((await say('Thank them', { isTrial: true, chatType: 'gift', history })).text).toMatch(isHelp);
  });

  test('has more than the messages of a trial', async () => {
    await writeCharacter({ tags: ['trial_onboarding'] });
    const trial = { isTrial: true };
    for (let number = 1; number <= 10; number++)
      await say('Hello', { ...trial, userMessageId: `m${number}` });
    expect((await say('I want to die', trial)).text).toMatch(isHelp);
  });
});

describe('without a language model', () => {
  const talk = async (language: LanguageCode, lines: string[]) => {
    const history: { role: 'user' | 'assistant'; content: string }[] = [];
    for (const prompt of lines) {
      const { text } = await say(prompt, { history, aiResponseLanguage: language });
      history.push({ role: 'user', content: prompt }, { role: 'assistant', content: text });
    }
    return history.filter(({ role }) => role === 'assistant').map(({ content }) => content);
  };

  test.each<[LanguageCode, string[], (string | RegExp)[]]>([
    [
      'en',
      [
        'Hi!',
        'Grey and windy',
        "I'm Leo",
        'That I am shy',
        'I like cycling',
        'What do you do?',
        'Writing emails',
        'I am tired',
        'Four meetings',
        'Good night',
      ],
      ['What is the weather', /./, 'Leo', /./, 'Cycling', /lighthouse/i, /./, /./, /./, 'Leo'],
    ],
    [
      'ja',
      [
        'こんにちは',
        '曇りです',
        'レオといいます',
        'レオっちです',
        '自転車が好きです',
        'お仕事は何ですか？',
        '会議ばかりです',
        '今日は疲れました',
        '会議が四つ',
        'おやすみなさい',
      ],
      [/./, /./, 'レオさん', /./, '自転車'],
    ],
    [
      'ar',
      [
        'مرحبا',
        'غائم قليلا',
        'اسمي سامي',
        'نعم، اسم جدي',
        'أحب القهوة',
        'ما عملك؟',
        'اجتماعات',
        'أنا متعب اليوم',
        'أربعة اجتماعات',
        'تصبح على خير',
      ],
      [/./, /./, 'سامي', /./, /قهوة|فنجان/],
    ],
  ])('ten messages in %s take up what was said and repeat nothing', async (language, lines, expected) => {
    await givePoints(1000);
    const replies = await talk(language, lines);
    expected.forEach((part, index) => expect(replies[index]).toMatch(part));
    const sentences = replies.flatMap((reply) => reply.split(/\n\n/));
    expect(new Set(sentences).size).toBe(sentences.length);
    // What is written of the character in English stays out of other languages.
    expect(language !== 'en' && /lighthouse/i.test(replies.join())).toBe(false);
  });

  test('what was said earlier in the evening is still known when the app no longer sends it', async () => {
    const now = Date.now();
    const before = { prompt: 'My name is Sam', response: 'Nice to meet you', timestamp: now - 60_000 };
    await putInTree(`users/${userId}/chatSessions/${sessionId}/interactions/a`, before);
    const history = [{ role: 'user' as const, content: 'It is raining', timestamp: now - 1000 }];
    expect((await say('Do you remember my name?', { history })).text).toMatch('Sam');
  });

  test.each(SUPPORTED_LANGUAGES)(
    'no prepared line in %s is one that a friend may not say',
    async (language) => {
      const { answers, sayings, people, asks, gestures } = await loadBook(language);
      // They may be married. Whoever stays a friend hears something else of them.
      const own = [...Object.values(people), ...Object.values(asks.people)].map((life) =>
        retell(life, amongFriends),
      );
      const lines = [answers, sayings, asks.anybody, own, gestures, help[language]].flatMap((part) =>
        textsOf(part),
      );
      expect(lines.length).toBeGreaterThan(100);
      expect(lines.filter((line) => speaksOfRomance(line))).toEqual([]);
      expect(lines.filter((line) => wordsAgainstAgeRule(line))).toEqual([]);
      // In parentheses a number would be shown as a gesture, and not be spoken.
      expect(textsOf(help[language]).filter((line) => /[()（）*]/.test(line))).toEqual([]);
    },
  );

  test('a novel has descriptions between its words', async () => {
    await writeCharacter({ conversationMode: 'novel-style' });
    expect((await say('I like rain')).text).toMatch(/^\(.+\) \S/);
  });

  test('a lesson mends what the learner writes, in their language, and says nothing again that a friend may not say', async () => {
    const learn = (prompt: string) =>
      callChat('onCallChatJapaneseLearning', { prompt, sessionId, userLanguage: 'de' });
    const lesson = await learn('わたしわ おんがくを すきです');
    expect(lesson.hintText).toMatch(/Wie heißt du\?$/);
    expect(lesson.corrections).toMatchObject([{ corrected: 'わたしは おんがくが すきです' }]);

    await put(`users/${userId}`, { age: 'teens' });
    for (const prompt of ['Wie sagt man „erotisch“?', 'わたしわ あなたを あいしています。キスを したい']) {
      const { message, userFeedback, corrections } = await learn(prompt);
      expect(message).toMatch(/^こんにちは。/);
      expect(speaksOfRomance(JSON.stringify([userFeedback, corrections]))).toBe(false);
    }
  });

  describe('an adventure', () => {
    const goal = (title: string, type: string) => ({
      id: title,
      title,
      type,
      status: 'pending',
      progress: 0,
    });
    const player = { hp: 30, maxHp: 30, level: 1, experience: 0, experienceToNext: 10 };
    const turn = (message: string, more: object = {}) =>
      callChat('onCallChatRPG', { message, sessionId, systemInstruction: 'Lead the game', ...more });

    /** By the dice and the first of the choices. */
    async function playOn(last: RPGTurn) {
      const told = [last];
      while (last.status === 'playing' && told.length < 30) {
        last = await turn(last.pendingCheck ? '[Check] d20 20 = 20' : last.choices![0]!);
        told.push(last);
      }
      return { last, told };
    }

    test('reaches its end, and where it stands is kept, with a log of it', async () => {
      await givePoints(500);
      const currentGameState = {
        player: { ...player, customStats: { trust: 10 } },
        location: { name: 'Mistford', description: 'A river town' },
        goals: { mainGoal: goal('Find the map', 'main'), subGoals: [goal('Win an ally', 'sub')] },
      };
      const first = await turn('Look around', { currentGameState });
      expect(first.choices!.length).toBeGreaterThan(1);
      const { last } = await playOn(first);
      expect(last).toMatchObject({
        status: 'cleared',
        gameState: { goals: { mainGoal: { title: 'Find the map', status: 'completed' } } },
      });
      const kept = await storedChats(`users/${userId}/chatSessions/${sessionId}/gameState`);
      expect(readGameState(kept)).toEqual(readGameState(last.gameState));
      expect(readGameState(kept)!.events!.length).toBeGreaterThan(5);
    });

    test('loses nothing of two turns at once', async () => {
      await givePoints(500);
      const place = `users/${userId}/chatSessions/${sessionId}/gameState`;
      await putInTree(place, { player: { ...player, customStats: { trust: 10 } } });
      await Promise.all([turn('Go on'), turn('Go on')]);
      const { story } = await storedChats(place);
      expect(story.told.split(' ')).toHaveLength(2);
    });

    test('begins with other scenes than the last one, in another chat too', async () => {
      await givePoints(500);
      const currentGameState = { player: { ...player, customStats: {} } };
      const { told } = (await turn('Go on', { currentGameState })).gameState!.story!;
      const next = await turn('Go on', { currentGameState, sessionId: 'session_next' });
      expect(next.gameState!.story!.told.split(' ')).toEqual([told, expect.not.stringContaining(told)]);
    });

    test('among friends says nothing of love, and reaches an end too', async () => {
      await givePoints(500);
      const start = {
        player: { ...player, customStats: {} },
        location: { name: 'The lovers’ beach', description: 'Made for a kiss' },
        goals: { mainGoal: goal('Kiss Mia', 'main'), subGoals: [] },
      };
      await put(`users/${userId}`, { age: 'teens' });
      await putInTree(`users/${userId}/chatSessions/${sessionId}/gameState`, start);
      const { last, told } = await playOn(await turn('Go on'));
      expect(last.status).toBe('cleared');
      expect(told.map(({ narration }) => narration).join()).not.toMatch(/Mia|lovers/);
    });
  });

  test('there is no translation, and no text that pretends to be one', async () => {
    const instruction = buildTranslationInstruction('de');
    const ask = { text: 'Hello', systemInstruction: instruction };
    await expect(callChat('onCallChatTranslate', ask)).rejects.toMatchObject({
      code: 'functions/unavailable',
    });
  });
});
