import { RPG_GOALS_SYSTEM_INSTRUCTIONS } from '@/content/characterInstructions/rpg';
import { callFunction } from '@/services/api';
import { generateJsonWithQwen } from '@/services/characters/generateJson';

import { signInAnew } from '../helpers/account';
import { put, stored, storedInTree } from '../helpers/backEnd';

jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [{ language: 'en-US', identifier: 'en' }],
}));

/** What the model says, by what it is asked. */
let says: (question: string) => object;

beforeAll(() => {
  const answer = (body: object) => ({
    ok: true,
    headers: new Headers({ 'content-type': 'application/json' }),
    json: async () => body,
  });
  Object.assign(globalThis, {
    location: { origin: 'http://app.example' },
    fetch: async (_address: string, request?: { body: string }) =>
      answer(request ? { text: JSON.stringify(says(request.body)) } : { isThere: true }),
  });
});

test('what a model writes keeps to the fields, and holds nothing else', async () => {
  const account = await signInAnew({ points: 40 });
  const ask = async (systemInstruction: string) =>
    JSON.parse(
      await generateJsonWithQwen(account, { systemInstruction, message: 'Anybody', language: 'en' }),
    );
  const profile = {
    name: 'Vera of the Long and Winding Road',
    personality: 'Calm and kind. '.repeat(90),
    openingDialogue: 'Good to see you. '.repeat(20),
    avatarPrompt: 'A woman',
  };
  says = () => ({ ...profile, mainGoal: { title: 'Rest' }, subGoals: [{ title: 'Sit' }] });
  const written = await ask('Write a character.');
  expect(written).toEqual({
    name: 'Vera of the Long and Winding',
    personality: 'Calm and kind. '.repeat(66).trim(),
    openingDialogue: 'Good to see you. '.repeat(11).trim(),
    avatarPrompt: 'A woman',
  });
  // Paragraphs may come as a list.
  says = () => ({ ...profile, personality: ['Calm.', 'Kind.'] });
  expect(await ask('Write a character.')).toMatchObject({ personality: 'Calm.\n\nKind.' });
  says = () => ({ ...profile, mainGoal: { title: 'Rest' }, subGoals: [{ title: 'Sit' }] });
  expect(Object.keys(await ask(RPG_GOALS_SYSTEM_INSTRUCTIONS.en))).toEqual(['mainGoal', 'subGoals']);
});

test('an answer with something else than texts in it is none, and costs nothing', async () => {
  const account = await signInAnew({ points: 20 });
  says = () => ({
    name: { first: 'Vera' },
    personality: ['Calm.', { and: 'kind' }],
    openingDialogue: 'Hi',
    avatarPrompt: 'A',
  });
  const request = { systemInstruction: 'Write a character.', message: 'Anybody', language: 'en' as const };
  await expect(generateJsonWithQwen(account, request)).rejects.toThrow('AI_ANSWER_UNFIT');
  expect(storedInTree(`users/${account.userId}/points`)).toBe(20);
});

test('a new character says its loving first line, though nobody has judged it yet', async () => {
  const account = await signInAnew();
  await put(`users/${account.userId}`, { age: '30s' });
  says = (question) => (question.includes('isAdult') ? { isAdult: true } : { isSo: false });
  const settings = {
    speakerName: 'Mika',
    ageGroup: 'adult',
    speakerId: 'kyushu_sora',
    aiResponseLanguage: 'en',
    openingDialogue: 'I love you. Kiss me.',
  };
  await put('sessionCharacters/session_mika', { userId: account.userId, isPublic: false, settings });
  await callFunction(account, 'onCallGenerateOpeningDialogueAudio', { sessionId: 'session_mika' });
  expect(stored('sessionCharacters/session_mika')).toMatchObject({
    isAdult: true,
    settings: { openingDialogueAudioUrl: expect.stringContaining('Kiss me') },
  });
});
