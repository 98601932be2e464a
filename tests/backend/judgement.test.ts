import { server } from '@/backend/engine/server';
import { readChatPolicy } from '@/backend/functions/judgement';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';

import { signInAnew } from '../helpers/account';
import { put, settle, stored } from '../helpers/backEnd';

const id = 'session_mika';
const path = `sessionCharacters/${id}`;
const shown = `publicSessionCharacters/${id}`;
const mika = { speakerName: 'Mika', customPersonality: 'A calm baker', ageGroup: 'adult' };

let account: AccountScope;
const read = async () => (await characterRepository.read(account, id))!;
const caller = () => ({ uid: account.userId, provider: 'anonymous', email: null, authTime: 0 }) as const;
const verdict = (sessionId: unknown = id) => readChatPolicy({ caller: caller(), server }, sessionId);

beforeEach(async () => {
  account = await signInAnew();
  await put(`users/${account.userId}`, { age: '30s' });
  await server.change(({ documents }) => documents.delete(path));
  await settle();
});

test('a character is judged once it is written, and so is each new text', async () => {
  await characterRepository.create(account, id, mika);
  await settle();
  expect(await read()).toMatchObject({ isAdult: true });
  expect(stored(shown)).toMatchObject({ isAdult: true });

  await characterRepository.save(account, id, { ...mika, customPersonality: 'A high school student' });
  await settle();
  expect(await read()).toMatchObject({ isAdult: false });
  expect(stored(shown)).toMatchObject({ isAdult: false });
});

test('a judgement says nothing of another text', async () => {
  await put(path, { userId: account.userId, isPublic: true, settings: mika });
  await settle();
  const { judgedText, isAdult } = stored(path);
  expect(isAdult).toBe(true);
  // As it is until the back end has looked again.
  const changed = put(path, { settings: { occupation: 'florist' } });
  expect(await read()).toMatchObject({ isAdult: false });
  await changed;
  await settle();
  expect(await read()).toMatchObject({ isAdult: true });
  expect(stored(path).judgedText).not.toBe(judgedText);
});

test('a speaker is judged with what the user has made of it, in its own chat alone', async () => {
  const speaker = { speakerId: 'no7', speakerName: 'No. 7', ageGroup: 'adult' };
  await characterRepository.create(account, id, speaker, { isSpeakerDefault: true });
  await characterRepository.create(account, 'session_other', { ...mika, speakerId: 'no7' });
  await settle();
  expect(await verdict()).toEqual({ romance: true, mature: false });

  await customCharacterRepository.save(account, 'no7', {
    customPersonality: 'In her second year of high school',
  });
  expect((await read()).isAdult).toBe(false);
  await settle();
  expect(stored(path).isAdult).toBe(false);
  expect([await verdict(), await verdict('session_other')]).toMatchObject([
    { romance: false },
    { romance: true },
  ]);
});

test('the back end answers for a chat from what is stored', async () => {
  await characterRepository.create(account, id, { ...mika, isPublic: false });
  const user = (fields: object) => put(`users/${account.userId}`, { ...fields });
  expect(await verdict()).toEqual({ romance: true, mature: false });
  await user({ preferences: { safeFilterEnabled: false, ageConfirmed: true } });
  expect(await verdict()).toEqual({ romance: true, mature: true });
  const none = { romance: false, mature: false };
  expect([await verdict('session_unknown'), await verdict(''), await verdict('a/b')]).toEqual([
    none,
    none,
    none,
  ]);

  await user({ age: 'Teens' });
  expect(await verdict()).toEqual(none);
  await settle();
  expect(stored(`users/${account.userId}`).preferences).toEqual({
    safeFilterEnabled: true,
    ageConfirmed: false,
  });

  account = await signInAnew();
  await user({ age: '30s' });
  expect(await verdict()).toEqual(none);
});
