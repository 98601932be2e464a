import { server } from '@/backend/engine/server';
import { readSpokenAddress } from '@/rules/voices/spokenAddress';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { signInAnew } from '../helpers/account';
import { put, putInTree, settle, stored, storedInTree } from '../helpers/backEnd';

let mockSpeaks: () => unknown;
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => {
    await mockSpeaks();
    return ['en-US', 'ja-JP'].map((language) => ({ language, identifier: language }));
  },
}));

const id = 'session_ann';
const place = `sessionCharacters/${id}`;
const ann = {
  speakerName: 'Ann',
  ageGroup: 'adult',
  gender: 'female',
  speakerId: 'kyushu_sora',
  speakerStyleId: 16,
  aiResponseLanguage: 'en',
  openingDialogue: '(Looks up) There you are!',
  openingDialogueAudioVersion: 2,
};

let account: AccountScope;
const nodes = () =>
  ['chatSessions', 'chatSessionMeta'].map((list) => `users/${account.userId}/${list}/${id}`);
async function write(settings: object = {}) {
  await put(place, { userId: account.userId, isPublic: true, settings: { ...ann, ...settings } });
  for (const node of nodes()) await putInTree(`${node}/metadata/settings`, { ...ann, ...settings });
  await settle();
}
const speak = (force?: boolean) =>
  callFunction(account, 'onCallGenerateOpeningDialogueAudio', { sessionId: id, ...(force && { force }) });
const soundOf = (settings: any) => settings.openingDialogueAudioUrl;
const heard = () => readSpokenAddress(soundOf(stored(place).settings));

beforeEach(async () => {
  mockSpeaks = () => {};
  account = await signInAnew();
  await server.change(({ documents }) => documents.delete(place));
});

test('the opening line gets its sound everywhere, and who was an adult stays one', async () => {
  await write();
  expect(stored(place).isAdult).toBe(true);
  await speak();
  expect(heard()).toMatchObject({ text: 'There you are!', language: 'en' });
  for (const node of nodes()) {
    const { settings } = storedInTree(`${node}/metadata`);
    expect(settings).toEqual({ ...ann, openingDialogueAudioUrl: soundOf(stored(place).settings) });
  }
  const { isAdult, judgedText } = stored(place);
  await settle();
  expect(stored(place)).toMatchObject({ isAdult, judgedText });
  expect(stored(`publicSessionCharacters/${id}`)).toMatchObject({ isAdult: true });
  expect(soundOf(stored(`publicSessionCharacters/${id}`).settings)).toBeTruthy();
});

test.each([
  ['a blank line', { openingDialogue: ' ' }, undefined],
  ['a line that only describes', { openingDialogue: '(Smiles)' }, undefined],
  [
    'one that has its sound',
    { openingDialogueAudioUrl: 'https://example.com/a.mp3' },
    'https://example.com/a.mp3',
  ],
])('%s is left alone', async (_what, settings, address) => {
  await write(settings);
  await speak();
  expect(soundOf(stored(place).settings)).toBe(address);
});

test('with force it is said anew, and a teacher of Japanese speaks it', async () => {
  await write({
    openingDialogueAudioUrl: 'https://example.com/a.mp3',
    conversationMode: 'japanese-learning',
    openingDialogue: 'こんにちは！',
  });
  await speak(true);
  expect(heard()).toMatchObject({ text: 'こんにちは！', language: 'ja' });
});

test('what was changed meanwhile keeps no sound of before', async () => {
  await write();
  mockSpeaks = () => write({ openingDialogueAudioVersion: 3, speakerName: 'Anna' });
  await speak();
  expect(stored(place).settings).toEqual({ ...ann, openingDialogueAudioVersion: 3, speakerName: 'Anna' });
});

test("nobody gives a sound to another's character, or a loving one to whom it isn't for", async () => {
  await write({ openingDialogue: 'I love you. Kiss me.' });
  await expect(speak()).rejects.toMatchObject({ message: 'VOICE_REFUSED' });
  await put(`users/${account.userId}`, { age: '30s' });
  await speak();
  expect(heard()).toBeTruthy();

  account = await signInAnew();
  await expect(speak(true)).rejects.toMatchObject({ message: 'NOT_YOUR_CHARACTER' });
  const wrong = callFunction(account, 'onCallGenerateOpeningDialogueAudio', { sessionId: 'a/b' });
  await expect(wrong).rejects.toMatchObject({ message: 'BAD_SESSION' });
});
