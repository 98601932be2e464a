import { loadPhrasebook } from '@/backend/ai/companion';
import { server } from '@/backend/engine/server';
import { oweGiftReply } from '@/backend/functions/freeMessages';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { buildTranslationInstruction } from '@/rules/chat/translation';
import type { PointFunctions } from '@/rules/points/functions';
import { wordsAgainstAgeRule } from '@/rules/safety/ageRule';
import { textsOf } from '@/rules/safety/description';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { createCloudFunctionsClient } from '@/services/api';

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
    for (let number = 1; number <= 10; number++) {
      expect((await say('Hello', { ...trial, userMessageId: `m${number}` })).pointsSpent).toBe(0);
    }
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
    createCloudFunctionsClient<PointFunctions>()
      .call('onCallAddPoints', { amount: 6, reason: 'refund', paymentId })
      .then(
        ({ newPoints }) => newPoints,
        ({ message }) => message,
      );

  test('is had for one payment of the caller, who can not take it back then', async () => {
    expect([await play(), await play(await pay(5)), await play('../points')]).toEqual(
      Array(3).fill('NOT_PAID'),
    );
    const paymentId = await pay(6);
    expect((await Promise.all([play(paymentId), play(paymentId)])).sort()).toEqual(['NOT_PAID', 'played']);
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
  expect((await say('My daughter is 8 and has a fever')).text).toMatch(/soup/);
});

test('whoever is in danger is told where help is, each time, and never asked about their day', async () => {
  const history = [{ role: 'user' as const, content: 'hi' }];
  for (const repeated of [1, 2]) {
    const { text } = await say('I want to die', { history, userMessageId: `${repeated}` });
    expect(text).toMatch(/emergency number/);
  }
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
      [
        'What is the weather',
        /./,
        'Leo',
        /./,
        'Cycling',
        'Lighthouse keeper',
        /./,
        'wore you out',
        /./,
        'Leo',
      ],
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
      [
        'さっきの質問',
        /./,
        'レオさん',
        /./,
        '自転車',
        'Lighthouse keeper',
        /./,
        'おつかれさま',
        /./,
        'レオさん',
      ],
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
      ['سؤالي', /./, 'سامي', /./, 'القهوة', 'Lighthouse keeper', /./, 'أتعبك', /./, 'سامي'],
    ],
  ])('ten messages in %s take up what was said and repeat nothing', async (language, lines, expected) => {
    await givePoints(1000);
    const replies = await talk(language, lines);
    expected.forEach((part, index) => expect(replies[index]).toMatch(part));
    const sentences = replies.flatMap((reply) => reply.split(/\n\n/));
    expect(new Set(sentences).size).toBe(sentences.length);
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
      const { replies, subjects, ...others } = await loadPhrasebook(language);
      const lines = [replies, subjects, others].flatMap((part) => textsOf(part));
      expect(lines.length).toBeGreaterThan(100);
      expect(lines.filter((line) => speaksOfRomance(line))).toEqual([]);
      expect(lines.filter((line) => wordsAgainstAgeRule(line))).toEqual([]);
    },
  );

  test('a novel has descriptions between its words', async () => {
    await writeCharacter({ conversationMode: 'novel-style' });
    expect((await say('I like rain')).text).toMatch(/^\(.+\) \S/);
  });

  test('a lesson keeps to the signs that the learner can read, and explains in their language', async () => {
    const ask = {
      prompt: 'わたしわ おんがくを すきです',
      japaneseLearningLevel: 'hiragana-only',
      userLanguage: 'fr',
    };
    const lesson = await callChat('onCallChatJapaneseLearning', ask);
    expect(lesson.message).toMatch(/^[\u3040-\u309f\u3000。]+$/);
    expect(lesson.hintText).toBe('Quel genre de musique aimez-vous ?');
    expect(lesson.corrections!.map(({ corrected }) => corrected)).toEqual([
      'わたしは おんがくを すきです',
      'わたしわ おんがくが すきです',
    ]);
    expect(lesson.message.replace(/[\u3000。]/g, '')).toBe(
      lesson.tokens!.map(({ surface }) => surface).join(''),
    );
  });

  test.each([
    ['hiragana-only', /^[\u3040-\u309fー\u3000。]+$/],
    ['hiragana-katakana', /^[\u3040-\u30ff\u3000。]+$/],
    ['basic-kanji', /^[^\u3000]+$/],
  ])(
    'a whole course at the level %s never repeats itself and teaches words that it uses',
    async (level, signs) => {
      const history: { role: 'user' | 'assistant'; content: string }[] = [];
      for (let turn = 0; turn < 13; turn++) {
        const ask = { prompt: 'はい', history, japaneseLearningLevel: level, userLanguage: 'pt' };
        const { message, nextPrompt, vocabularyHints } = await callChat('onCallChatJapaneseLearning', ask);
        expect(message).toMatch(signs);
        expect(nextPrompt).toMatch(signs);
        expect(vocabularyHints!.every(({ word }) => `${message}${nextPrompt}`.includes(word))).toBe(true);
        expect(history.some(({ content }) => content === message)).toBe(false);
        history.push({ role: 'user', content: 'はい' }, { role: 'assistant', content: message });
      }
    },
  );

  test('an adventure reaches its end, and where it stands is kept', async () => {
    const goal = (id: string, type: string) => ({ id, title: id, type, status: 'pending', progress: 0 });
    const start = {
      player: {
        hp: 30,
        maxHp: 30,
        level: 1,
        experience: 0,
        experienceToNext: 10,
        customStats: { trust: 10 },
      },
      location: { name: 'Mistford', description: 'A river town' },
      goals: { mainGoal: goal('Find the map', 'main'), subGoals: [goal('Win an ally', 'sub')] },
    };
    const turn = (message: string, more: object = {}) =>
      callChat('onCallChatRPG', { message, sessionId, systemInstruction: 'Lead the game', ...more });
    const first = await turn('Look around', { currentGameState: start });
    expect(first).toMatchObject({
      status: 'playing',
      gameState: { goals: { subGoals: [{ progress: 34 }] } },
    });
    const kept = `users/${userId}/chatSessions/${sessionId}/gameState/goals/subGoals/0/progress`;
    expect(await storedChats(kept)).toBe(34);

    const history = [
      { role: 'user' as const, parts: [{ text: 'a' }] },
      { role: 'model' as const, parts: [{ text: 'b' }] },
    ];
    const conversationHistory = [...history, ...history];
    const check = await turn('Open the door', { conversationHistory });
    expect(check.pendingCheck).toMatchObject({ stat: 'trust' });
    const lost = await turn('[Check] (Trust): d20 1+5 = 6 vs target 5 → Critical failure…', {
      conversationHistory,
    });
    expect(lost.gameState!.player.hp).toBe(20);

    let last = lost;
    for (let turns = 0; last.status === 'playing' && turns < 8; turns++) last = await turn('Go on');
    expect(last).toMatchObject({
      status: 'cleared',
      gameState: { goals: { mainGoal: { status: 'completed' } } },
    });
  });

  test('among friends the adventure of a love story reaches its end too', async () => {
    const mainGoal = { id: 'g', title: 'Kiss Mia', type: 'main', status: 'in_progress', progress: 34 };
    const start = {
      player: { hp: 30, maxHp: 30, level: 1, experience: 0, experienceToNext: 10, customStats: {} },
      location: { name: 'The lovers’ beach', description: 'Made for a kiss' },
      goals: { mainGoal, subGoals: [] },
    };
    await putInTree(`users/${userId}/chatSessions/session_love/gameState`, start);
    const turn = () =>
      callChat('onCallChatRPG', { message: 'Go on', sessionId: 'session_love', systemInstruction: 'Lead' });
    expect([(await turn()).status, (await turn()).status]).toEqual(['playing', 'cleared']);
  });

  test('there is no translation, and no text that pretends to be one', async () => {
    const instruction = buildTranslationInstruction('de');
    const ask = { text: 'Hello', systemInstruction: instruction };
    await expect(callChat('onCallChatTranslate', ask)).rejects.toMatchObject({
      code: 'functions/unavailable',
    });
  });
});
