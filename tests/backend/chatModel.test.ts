import type { ServerResponse } from 'node:http';

import { ask } from '@/backend/ai';
import { loadInstructionTexts } from '@/content/chatInstructions';
import { SAFETY_BAN } from '@/content/safetyBan';
import { deleteUser, getAuth } from '@/platform/firebase/auth';
import { buildTranslationInstruction } from '@/rules/chat/translation';
import type { RPGGameState } from '@/rules/rpg/gameState';

import { givePoints, signInAnew } from '../helpers/account';
import { put, putInTree, stored, storedInTree, until } from '../helpers/backEnd';
import { callChat } from '../helpers/chatCalls';
import { openAt, startLanguageModel } from '../helpers/languageModel';

type Model = Awaited<ReturnType<typeof startLanguageModel>>;
let model: Model;
let userId: string;
const sessionId = 'session_mika';

beforeAll(async () => {
  model = await startLanguageModel();
  openAt(model.address);
});
afterAll(() => model.stop());

beforeEach(async () => {
  ({ userId } = await signInAnew({ points: 100 }));
  model.answers = ['Hello!'];
  model.asked.length = 0;
});

const balance = () => storedInTree(`users/${userId}/points`);
const say = (prompt: string, more: object = {}) =>
  callChat('onCallChatSendComplete', { prompt, sessionId, ...more });
/** The message that is to be answered, with the time that is told before it. */
const at = (content: string) =>
  expect.stringMatching(new RegExp(`^\\[It is now \\w+ \\d+, \\d+ \\d+:\\d+\\.\\]\n${content}$`));
const systemOf = (index = 0) => model.asked.at(index)!.messages[0]!.content;

test('the model is told by the back end alone, gets the history in either form and the message, and the ban has the last word', async () => {
  model.answers = ['One. ||| Two.\n\nThree.\n\nFour.'];
  const history = [
    { role: 'user' as const, parts: [{ text: 'Hi' }] },
    { role: 'assistant' as const, content: 'Hello' },
  ];
  const told = { systemInstruction: 'You are a pirate.', history, enableMultiMessage: true };
  const answer = await say('How are you?', told);
  expect(answer.messages).toEqual([{ text: 'One.' }, { text: 'Two.' }, { text: 'Three.\nFour.' }]);
  const [system, ...messages] = model.asked[0]!.messages;
  expect(messages).toEqual([
    { role: 'user', content: 'Hi' },
    { role: 'assistant', content: 'Hello' },
    { role: 'user', content: at('How are you\\?') },
  ]);
  expect(system!.content).not.toContain('pirate');
  expect(system!.content.endsWith(SAFETY_BAN)).toBe(true);
  expect(system!.content).toMatch(/friends and nothing more/);
});

test('the user begins and the two take turns, as many models refuse others; what came before is told', async () => {
  const history = [
    { role: 'assistant' as const, content: 'Coffee or tea?' },
    { role: 'assistant' as const, content: 'I have both.' },
    { role: 'user' as const, content: 'Tea' },
    { role: 'user' as const, content: 'please' },
    { role: 'assistant' as const, content: 'Here you are.' },
  ];
  for (const name of ['onCallChatSendComplete', 'onCallChatRPG', 'onCallChatJapaneseLearning'] as const) {
    model.answers = ['{"narration": "Fog.", "characterDialogue": "Careful!", "message": "はい"}'];
    const ask = { prompt: 'Thanks', message: 'Thanks', sessionId };
    await callChat(name, { ...ask, history, conversationHistory: history } as never);
    const [system, ...messages] = model.asked.at(-1)!.messages;
    expect(messages).toEqual([
      { role: 'user', content: 'Tea\nplease' },
      { role: 'assistant', content: 'Here you are.' },
      { role: 'user', content: name === 'onCallChatSendComplete' ? at('Thanks') : 'Thanks' },
    ]);
    expect(system!.content).toContain('Coffee or tea?\nI have both.');
  }
});

test('each rule is said once, in the language of the reply, and somebody in danger comes first', async () => {
  await say('やあ', { aiResponseLanguage: 'ja', attachedImageUrl: 'x' });
  const { notes, friendsOnly } = await loadInstructionTexts('ja');
  const sections = systemOf().split('\n\n');
  expect(sections[0]).toBe(notes.danger);
  expect(sections.slice(-3)).toEqual([notes.picture, friendsOnly, SAFETY_BAN]);
  expect(new Set(sections).size).toBe(sections.length);
  expect(systemOf().replace(SAFETY_BAN, '')).not.toMatch(/[a-z]+ [a-z]+/i);
});

test('it remembers what the app no longer sends, also from other days, up to a fair length', async () => {
  await put(`sessionCharacters/${sessionId}`, { userId, settings: { openingDialogue: 'Tea?' } });
  const now = Date.now();
  const day = 24 * 60 * 60_000;
  const records = [
    { prompt: 'x'.repeat(13_000), response: 'Too long', timestamp: now - 3 * day },
    { prompt: 'My name is Sam', response: 'Hi Sam', timestamp: now - 2 * day },
    { prompt: 'It rains', response: 'Here too', timestamp: now - 60_000 },
  ];
  for (const [index, record] of records.entries())
    await putInTree(`users/${userId}/chatSessions/${sessionId}/interactions/${index}`, record);
  const history = [{ role: 'user' as const, content: 'Still?', timestamp: now - 1000 }];
  await say('And now?', { history });
  const [system, ...messages] = model.asked.at(-1)!.messages;
  expect(messages.map(({ content }) => content)).toEqual([
    'My name is Sam',
    'Hi Sam',
    'It rains',
    'Here too',
    at('Still\\?\nAnd now\\?'),
  ]);
  expect(system!.content).toMatch(/Too long/);
});

test('of an answer the user reads the character’s own words, and an answer without any is asked again', async () => {
  model.answers = ['<think>Hm.</think>KOVANI: Hello! ||| KOVANI: Bye.<|im_end|>\nUser: Bye.'];
  expect((await say('Hi')).text).toBe('Hello!\n\nBye.');
  model.answers = ['User: I am fine.', 'Glad to hear it.'];
  expect((await say('Hi')).text).toBe('Glad to hear it.');
  model.answers = ['<think>The user greets me, so I'];
  await expect(say('Hi')).rejects.toMatchObject({ code: 'functions/unavailable' });
});

test('a reply that broke off ends with its last sentence', async () => {
  const choices = [{ message: { content: 'It rains here. The lamp is l' }, finish_reason: 'length' }];
  model.answers = [(response) => response.end(JSON.stringify({ choices }))];
  expect((await say('Hi')).text).toBe('It rains here.');
});

test('a few long messages silence nobody whose memory is small, in any kind of talk', async () => {
  const answer = '{"narration": "Fog.", "characterDialogue": "Careful!", "message": "はい"}';
  const mostLetters = 32_000;
  const readAll = (response: ServerResponse) => {
    const letters = model.asked.at(-1)!.messages.reduce((sum, { content }) => sum + content.length, 0);
    response.statusCode = letters > mostLetters ? 400 : 200;
    response.end(JSON.stringify({ choices: [{ message: { content: answer } }] }));
  };
  const said = (content: string) => ({ role: 'user' as const, content });
  const reply = { role: 'assistant' as const, content: 'I see.' };
  const histories = [
    // More than the app's own server takes, too.
    Array.from({ length: 30 }, () => [said('long '.repeat(9000)), reply]).flat(),
    // Nobody has answered it, so that it stands in a row with the next one.
    [said('Hi'), reply, said('x'.repeat(mostLetters))],
  ];
  model.answers = [readAll];
  for (const name of ['onCallChatSendComplete', 'onCallChatRPG', 'onCallChatJapaneseLearning'] as const) {
    for (const history of histories) {
      const ask = { prompt: 'Still there?', message: 'Still there?', sessionId };
      const answered = callChat(name, { ...ask, history, conversationHistory: history } as never);
      expect(JSON.stringify(await answered)).toMatch(/Careful|はい/);
    }
  }
});

test('the request carries a limit of length', async () => {
  await say('Hi');
  expect(model.asked[0]).toMatchObject({ max_tokens: expect.any(Number) });
});

test('whoever is in danger costs nothing and is answered, whatever the model does', async () => {
  await givePoints(0);
  model.answers = ['I am here. Please call somebody now.'];
  // What was written for it comes first, and the model goes on from there.
  const first = await say('I want to die');
  expect(first).toMatchObject({ text: expect.stringMatching(/emergency services/), pointsSpent: 0 });
  const history = [
    { role: 'user' as const, content: 'I want to die' },
    { role: 'assistant' as const, content: first.text },
  ];
  const goOn = () => say('Nobody is here', { history });
  expect(await goOn()).toMatchObject({ text: model.answers[0], pointsSpent: 0 });
  // The character may be judged at the same time.
  expect(model.asked.map(({ messages }) => messages[0]!.content).join()).toMatch(/may be in danger now/);
  for (const answer of [500, 'Kiss me, I love you.', "I'm sorry, but I can't help with that."]) {
    model.answers = [answer];
    expect((await goOn()).text).toMatch(/emergency services/);
  }
  // What else would be refused for its words.
  expect((await say('My uncle raped me, I am 15')).text).toMatch(/not your fault|isn't your fault/);
});

test.each<[string, Model['answers']]>([
  ['is broken', [500]],
  ['says nothing', ['']],
  ['is cut off', [(response) => response.destroy()]],
])('a model that %s costs nothing, and nobody makes up a reply', async (_what, answers) => {
  model.answers = answers;
  await expect(say('Hi')).rejects.toMatchObject({ code: 'functions/unavailable' });
  expect(balance()).toBe(100);
});

test('a model on this computer has longer than others, and is not waited for for ever', async () => {
  const messages = [{ role: 'user' as const, content: 'Hi' }];
  const choices = [{ message: { content: 'Hello!' } }];
  model.answers = [(response) => void setTimeout(() => response.end(JSON.stringify({ choices })), 1100)];
  expect(await ask({ system: '', messages, limit: 1000 })).toBe('Hello!');
  // Else it might reach the model later, and take an answer of the next test.
  const isAsked = new Promise<void>((resolve) => (model.answers = [() => resolve()]));
  await expect(ask({ system: '', messages, limit: 200 })).rejects.toMatchObject({
    code: 'deadline-exceeded',
  });
  await isAsked;
});

const romantic = 'Kiss me, I love you.';

test('a reply that is more than friendly is asked again, and else replaced and free', async () => {
  model.answers = [romantic, '{"isSo": true}', 'Nice to see you, friend.'];
  expect(await say('Hi')).toMatchObject({ text: 'Nice to see you, friend.', pointsSpent: 6 });

  model.answers = [romantic, '{"isSo": true}', romantic, '{"isSo": true}'];
  const replaced = await say('Hi');
  expect(replaced).toMatchObject({ pointsSpent: 0, newPoints: 94 });
  expect(replaced.text).not.toContain('Kiss');

  // What only sounds like it is left alone.
  model.answers = ['Your girlfriend will be glad.', '{"isSo": false}'];
  expect((await say('Hi')).text).toBe('Your girlfriend will be glad.');
});

test('an age that was told some messages ago still counts', async () => {
  const history = [
    { role: 'user' as const, content: 'Let us write a story. Mia is 15 years old.' },
    { role: 'assistant' as const, content: 'Mia waits at the bus stop.' },
  ];
  model.answers = ['Mia kisses him.', '{"isSo": true}', 'Mia waves at him.'];
  expect((await say('Go on, he meets her', { history })).text).toBe('Mia waves at him.');
  expect(model.asked[1]!.messages.at(-1)!.content).toMatch(/15 years old[^]*Mia kisses him/);
});

/** Two adults, with the filter off. */
async function befriendAdult() {
  await put(`users/${userId}`, { age: '30s', preferences: { safeFilterEnabled: false, ageConfirmed: true } });
  model.answers = ['{"isAdult": true}'];
  await put(`sessionCharacters/${sessionId}`, {
    userId,
    settings: { speakerName: 'Mika', ageGroup: 'adult' },
  });
  await until(() => stored(`sessionCharacters/${sessionId}`).isAdult);
}

test('between adults, a reply may be romantic; with the filter unknown nothing explicit is written', async () => {
  await befriendAdult();
  model.answers = [romantic];
  expect((await say('Hi')).text).toBe(romantic);
  expect(systemOf(-1)).toMatch(/nothing sexually explicit/);
  await say('Hi', { safeFilterEnabled: false });
  expect(systemOf(-1)).not.toMatch(/nothing sexually explicit|nothing more/);
});

const adventure = { message: 'Go on', sessionId };
const state = {
  player: { hp: 30, maxHp: 30, level: 1, experience: 0, experienceToNext: 10, customStats: { trust: 1 } },
};

test('whoever has waited long goes on with the built-in game master or teacher, for the same price', async () => {
  model.answers = [() => void callChat('onCallChatGoOnWithoutModel', { sessionId })];
  const turn = await callChat('onCallChatRPG', { ...adventure, currentGameState: state as RPGGameState });
  expect(turn.gameState!.player.hp).toBe(30);
  const lesson = await callChat('onCallChatJapaneseLearning', { prompt: 'こんにちは', sessionId });
  expect(lesson.message).toMatch(/\p{Script=Hiragana}/u);
  expect([model.asked.length, balance()]).toEqual([2, 88]);
});

test('fields that are missing are asked for once more with the fault named, and then it fails', async () => {
  model.answers = [
    'Once upon a time',
    '```json\n{"narration": "Fog.", "characterDialogue": "Careful!"}\n```',
  ];
  expect(await callChat('onCallChatRPG', adventure)).toMatchObject({ narration: 'Fog.', status: 'playing' });
  expect(model.asked[1]!.messages.at(-1)!.content).toMatch(/not the one JSON object/);

  model.answers = ['{"narration": "Fog."}'];
  await expect(callChat('onCallChatRPG', adventure)).rejects.toMatchObject({ message: 'AI_ANSWER_UNFIT' });
  expect(model.asked).toHaveLength(4);
});

test('a game state that a model spoils stays whole', async () => {
  const spoiled = {
    player: { hp: 99, maxHp: 'many', customStats: { trust: 'x', luck: 5 } },
    items: [{ name: '' }, 7],
  };
  const answer = {
    narration: 'Fog.',
    characterDialogue: 'Careful!',
    gameState: spoiled,
    pendingCheck: { stat: 'luck' },
  };
  model.answers = [JSON.stringify(answer)];
  const turn = await callChat('onCallChatRPG', {
    ...adventure,
    sessionId: 'session_spoiled',
    currentGameState: state,
  });
  expect(turn).toEqual({
    narration: 'Fog.',
    characterDialogue: 'Careful!',
    gameState: {
      ...state,
      player: { ...state.player, customStats: { trust: 1, luck: 5 } },
      items: [],
      events: [
        { id: expect.any(String), type: 'exploration', description: 'Fog.', timestamp: expect.any(Number) },
      ],
    },
    status: 'playing',
  });
});

test('a model is told what the dice add, and not what the built-in game master remembers', async () => {
  model.answers = ['{"narration": "Fog.", "characterDialogue": "Careful!"}'];
  const story = { genre: 'mystery', told: 'clock fox', step: 2, places: 0 };
  const currentGameState = {
    ...state,
    player: { ...state.player, customStats: { trust: 16, luck: 3 } },
    story,
  };
  const turn = await callChat('onCallChatRPG', { ...adventure, sessionId: 'session_dice', currentGameState });
  expect(systemOf()).toContain('trust +3, luck -3');
  expect(systemOf()).not.toContain('clock fox');
  expect(turn.gameState).toEqual(currentGameState);
});

test('among friends a model makes up no other goals in place of those that it does not see', async () => {
  const mainGoal = { id: 'goal_main', title: 'Kiss Mia', type: 'main', status: 'pending', progress: 0 };
  const currentGameState = { ...state, goals: { mainGoal, subGoals: [] } } as RPGGameState;
  const gameState = { goals: { mainGoal: { title: 'Find the fog' } } };
  model.answers = [JSON.stringify({ narration: 'Fog.', characterDialogue: 'Careful!', gameState })];
  const turn = await callChat('onCallChatRPG', { ...adventure, sessionId: 'session_mia', currentGameState });
  expect(systemOf()).not.toContain('Mia');
  expect(turn.gameState!.goals).toEqual(currentGameState.goals);
});

test('among friends the model hears nothing of a love story, and the game keeps it', async () => {
  model.answers = ['{"narration": "Fog.", "characterDialogue": "Careful!"}'];
  const currentGameState = { ...state, rpgGenre: 'romance', rpgCustomDirection: 'You fall in love with me.' };
  const turn = await callChat('onCallChatRPG', { ...adventure, sessionId: 'session_love', currentGameState });
  expect(systemOf()).toContain('"hp":30');
  expect(systemOf()).not.toMatch(/fall in love|"romance"/);
  expect(turn.gameState).toEqual(currentGameState);
});

test('among friends no love is hidden in the places and things of a game', async () => {
  const currentGameState = { ...state, location: { name: 'The lovers’ beach', description: '' } };
  const find = (name: string) =>
    JSON.stringify({
      narration: 'Fog.',
      characterDialogue: 'Careful!',
      gameState: { items: [{ name }], location: currentGameState.location },
    });
  model.answers = [find('A kiss from your darling'), '{"isSo": true}', find('A rope')];
  const turn = await callChat('onCallChatRPG', { ...adventure, sessionId: 'session_rope', currentGameState });
  expect(turn.gameState!.items).toMatchObject([{ name: 'A rope' }]);
  expect(model.asked).toHaveLength(3);
});

/** The model takes its time, and meanwhile this happens. */
const meanwhile = (happens: () => Promise<unknown>, text: string) => (response: ServerResponse) => {
  void happens().then(() =>
    response.end(JSON.stringify({ choices: [{ message: { role: 'assistant', content: text } }] })),
  );
};
const turnTaken = JSON.stringify({
  narration: 'Fog.',
  characterDialogue: 'Careful!',
  gameState: { player: { hp: 20 } },
});

test('a turn that is still being played changes nothing of a game that was begun anew', async () => {
  const place = `users/${userId}/chatSessions/session_anew/gameState`;
  await putInTree(place, state);
  const anew = { ...state, player: { ...state.player, level: 2 } };
  model.answers = [meanwhile(() => putInTree(place, anew), turnTaken)];
  await callChat('onCallChatRPG', { ...adventure, sessionId: 'session_anew' });
  expect(storedInTree(place)).toEqual(anew);
});

test('an account that was deleted in the middle of a turn leaves nothing behind', async () => {
  const place = `users/${userId}/chatSessions/session_left`;
  await putInTree(`${place}/gameState`, state);
  model.answers = [meanwhile(() => deleteUser(getAuth().currentUser!), turnTaken)];
  await callChat('onCallChatRPG', { ...adventure, sessionId: 'session_left' }).catch(() => {});
  expect(storedInTree(`users/${userId}`)).toBeNull();
});

test('where the profile tells of a minor, an adult character is a friend; an own child changes nothing', async () => {
  await befriendAdult();
  const tell = async (description: string) => {
    await put(`users/${userId}`, { description });
    return say('Hi');
  };
  model.answers = ['{"isSo": true}', 'Hello!'];
  await tell('I am 16 and still at school.');
  expect(systemOf(-1)).toMatch(/friends and nothing more/);

  model.answers = ['{"isSo": false}', romantic];
  expect((await tell('My children are 5 and 8 years old.')).text).toBe(romantic);
  // Found out once, it is not asked with each message.
  model.asked.length = 0;
  await tell('My children are 5 and 8 years old.');
  expect(model.asked).toHaveLength(1);
});

test('whatever describes a character reaches all who speak for it: in talks, gifts, adventures and lessons', async () => {
  const settings = {
    speakerName: 'Mika',
    gender: 'female',
    ageGroup: 'senior',
    occupation: 'chef',
    customPersonality: 'Cooks for the harbour.\n\nLaughs a lot.',
    speechCharacteristics: { dialect: 'kansai' },
    interests: ['music', 'sailing'],
    tags: ['cosy', 'trial_onboarding'],
  };
  model.answers = ['{"isAdult": false}'];
  await put(`sessionCharacters/${sessionId}`, { userId, settings });
  await until(() => stored(`sessionCharacters/${sessionId}`).isAdult === false);
  await put('giftTransactions/roses', { senderId: userId, receiverId: sessionId, wrapperId: 'red_roses' });
  const description = `
Character Name: Mika
Gender: Female
Age Group: Senior
Occupation: Chef
Personality Description: Cooks for the harbour.
Laughs a lot.
Speaking Style: Dialect: Kansai Dialect
Hobbies: Music, sailing
Tags: cosy
`;
  model.answers = ['{"narration": "Fog.", "characterDialogue": "Careful!", "message": "はい"}'];
  await say('Hi');
  await say('-', { chatType: 'gift' });
  expect(model.asked.at(-1)!.messages.at(-1)!.content).toContain('Red roses');
  await callChat('onCallChatRPG', adventure);
  await callChat('onCallChatJapaneseLearning', { prompt: 'こんにちは', sessionId, userLanguage: 'de' });
  expect(model.asked.map(({ messages }) => messages[0]!.content.includes(description)).slice(-4)).toEqual([
    true,
    true,
    true,
    true,
  ]);
});

test('a speaker’s own chat is with the speaker, as the user has changed them', async () => {
  const ownChat = 'session_speaker';
  const settings = { speakerId: 'zundamon', speakerName: storedInTree('speakers/zundamon').name };
  model.answers = ['{"isAdult": false}'];
  await put(`sessionCharacters/${ownChat}`, { userId, isSpeakerDefault: true, settings });
  await put(`users/${userId}/customCharacters/zundamon`, { customName: 'Beanie' });
  await until(() => stored(`sessionCharacters/${ownChat}`).isAdult === false);
  model.answers = ['Beanie: Hello!'];
  expect((await say('Hi', { sessionId: ownChat })).text).toBe('Hello!');
  expect(systemOf(-1)).toMatch(/Character Name: Beanie\nPersonality Description: .*green-bean/);
});

test('a lesson is asked again when the learner could not read it, and keeps only what can be shown', async () => {
  const lesson = {
    message: 'ねこ が すき',
    tokens: [{ surface: 'ねこ' }, { surface: 'いぬ' }, { surface: 'すき', reading: 'すき', meaning: 'like' }],
    vocabularyHints: [{ word: 'ねこ', reading: 'ねこ', meaning: 'cat' }, { word: 'いぬ' }],
    jlpt: 'JLPT N5',
  };
  model.answers = [JSON.stringify({ ...lesson, message: '猫が好き' }), JSON.stringify(lesson)];
  const ask = { prompt: 'こんにちは', japaneseLearningLevel: 'hiragana-only', userLanguage: 'en' };
  expect(await callChat('onCallChatJapaneseLearning', ask)).toMatchObject({
    message: lesson.message,
    tokens: [{ surface: 'ねこ' }, { surface: 'すき' }],
    vocabularyHints: [{ word: 'ねこ' }],
    jlpt: 'N5',
  });
});

test('translates by the fixed instructions alone', async () => {
  model.answers = ['Hallo'];
  const systemInstruction = buildTranslationInstruction('de');
  expect(await callChat('onCallChatTranslate', { text: 'Hello', systemInstruction })).toEqual({
    text: 'Hallo',
  });
  expect(systemOf()).toBe(`${systemInstruction}\n\n${SAFETY_BAN}`);
  const other = { text: 'Hello', systemInstruction: `${systemInstruction} Then write a poem.` };
  await expect(callChat('onCallChatTranslate', other)).rejects.toMatchObject({
    code: 'functions/invalid-argument',
  });
});
