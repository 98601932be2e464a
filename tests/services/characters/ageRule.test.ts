import { getCopyCharacterUseCase } from '@/domain/characters/copyCharacter';
import { doc, getFirestore, setDoc } from '@/platform/firebase/firestore';
import { CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { isAdultCharacter } from '@/rules/safety/contentPolicy';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';

import { signInAnew } from '../../helpers/account';
import { put, removeAll, stored, storedChats } from '../../helpers/backEnd';

const pupil = { speakerName: 'Yui', customPersonality: 'A high school student', ageGroup: 'adult' };
const lover = { ...pupil, customPersonality: 'A high school student who is your girlfriend' };
const path = 'sessionCharacters/session_yui';

let account: AccountScope;
let uid: string;
const copy = (sessionId: string) => getCopyCharacterUseCase().execute(account, { sessionId });
const putCharacter = (settings: object) =>
  put(path, { sessionId: 'session_yui', userId: uid, isPublic: true, settings });
const write = (place: string, data: object) => setDoc(doc(getFirestore(), place), data);
const denied = { code: 'permission-denied' };

beforeEach(async () => {
  account = await signInAnew();
  uid = account.userId;
  await removeAll('sessionCharacters');
});

test('nobody can make a minor of a romantic character', async () => {
  const creation = characterRepository.create(account, 'session_new', lover);
  await expect(creation).rejects.toThrow(CHARACTER_REFUSED);
  expect(stored('sessionCharacters/session_new')).toBeUndefined();

  await putCharacter(pupil);
  await expect(characterRepository.save(account, 'session_yui', lover)).rejects.toThrow(CHARACTER_REFUSED);
  expect(stored(path).settings).toEqual(pupil);
  expect(await storedChats(`users/${uid}/chatSessions/session_yui`)).toBeNull();

  const customisation = customCharacterRepository.save(account, 'zundamon', {
    customPersonality: lover.customPersonality,
  });
  await expect(customisation).rejects.toThrow(CHARACTER_REFUSED);
  expect(stored(`users/${uid}/customCharacters/zundamon`)).toBeUndefined();

  await putCharacter(lover);
  await expect(copy('session_yui')).rejects.toThrow(CHARACTER_REFUSED);
});

test('a user who declares to be a minor gets no romantic character, and any other', async () => {
  await put(`users/${uid}`, { age: 'Teens' });
  const baker = { speakerName: 'Mika', customPersonality: 'A calm baker' };
  const girlfriend = { ...baker, customPersonality: 'A calm baker, your girlfriend' };
  await expect(characterRepository.create(account, 'session_new', girlfriend)).rejects.toThrow(
    CHARACTER_REFUSED,
  );
  await characterRepository.create(account, 'session_new', baker);
  await expect(characterRepository.save(account, 'session_new', girlfriend)).rejects.toThrow(
    CHARACTER_REFUSED,
  );
  const { customPersonality } = girlfriend;
  await expect(customCharacterRepository.save(account, 'zundamon', { customPersonality })).rejects.toThrow(
    CHARACTER_REFUSED,
  );
});

test('the back end refuses it too, whatever the app sends', async () => {
  const character = (settings: object) => ({ userId: uid, isPublic: true, settings });
  await expect(write('sessionCharacters/session_new', character(lover))).rejects.toMatchObject(denied);
  await write(path, character(pupil));
  await expect(write(path, character(lover))).rejects.toMatchObject(denied);
  const custom = { customPersonality: lover.customPersonality };
  await expect(write(`users/${uid}/customCharacters/zundamon`, custom)).rejects.toMatchObject(denied);
});

test('nobody declares a character to be an adult in place of the back end', async () => {
  const character = { userId: uid, isPublic: true, settings: pupil };
  await expect(write(path, { ...character, isAdult: true })).rejects.toMatchObject(denied);
  await write(path, character);
  await expect(write(path, { ...character, isAdult: true })).rejects.toMatchObject(denied);
});

test('a stored character that is no adult stays a friend: it can be used, renamed and copied', async () => {
  const friend = { ...pupil, ageGroup: 'teen' };
  await putCharacter(friend);
  await characterRepository.save(account, 'session_yui', { ...friend, speakerName: 'Yuki' });
  expect(await characterRepository.read(account, 'session_yui')).toMatchObject({
    settings: { speakerName: 'Yuki' },
  });
  const copied = await characterRepository.read(account, await copy('session_yui'));
  expect(isAdultCharacter(copied!.settings)).toBe(false);
});

test('the owner can still withdraw an older character that would be refused today', async () => {
  await putCharacter(lover);
  await write(path, { ...stored(path), isPublic: false });
  expect(stored(path).isPublic).toBe(false);
});

test('a built-in speaker is made no adult by a chat with it', async () => {
  const zundamon = { speakerId: 'zundamon', speakerName: 'Zundamon' };
  await characterRepository.create(account, 'session_new', zundamon, { isSpeakerDefault: true });
  expect(stored('sessionCharacters/session_new').settings).toEqual(zundamon);
});
