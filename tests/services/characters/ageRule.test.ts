import { doc, getFirestore, setDoc } from '@/platform/firebase/firestore';
import { CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { isAdultCharacter } from '@/rules/safety/contentPolicy';
import { CustomCharacterService } from '@/services/characters/customCharacterService';
import { SessionCharacterFirestoreService } from '@/services/characters/sessionCharacterFirestoreService';
import { SessionSettingsRepository } from '@/services/characters/sessionSettingsRepository';

import { put, removeAll, signInAnew, stored, storedInTree } from './device';

const characters = SessionCharacterFirestoreService.getInstance();
const sessions = SessionSettingsRepository.getInstance();
const customCharacters = CustomCharacterService.getInstance();

const pupil = { speakerName: 'Yui', customPersonality: 'A high school student', ageGroup: 'adult' };
const lover = { ...pupil, customPersonality: 'A high school student who is your girlfriend' };
const path = 'sessionCharacters/session_yui';

let uid: string;
const putCharacter = (settings: object) =>
  put(path, { sessionId: 'session_yui', userId: uid, isPublic: true, settings });
const write = (place: string, data: object) => setDoc(doc(getFirestore(), place), data);
const denied = { code: 'permission-denied' };

beforeEach(async () => {
  uid = await signInAnew();
  removeAll('sessionCharacters');
});

test('nobody can make a minor of a romantic character', async () => {
  const creation = characters.create(uid, 'session_new', lover);
  await expect(creation).rejects.toThrow(CHARACTER_REFUSED);
  expect(stored('sessionCharacters/session_new')).toBeUndefined();

  putCharacter(pupil);
  await expect(sessions.updateSessionSettings(uid, 'session_yui', lover)).rejects.toThrow(CHARACTER_REFUSED);
  expect(stored(path).settings).toEqual(pupil);
  expect(storedInTree(`users/${uid}/chatSessions/session_yui`)).toBeNull();

  const customisation = customCharacters.saveCustomCharacter(uid, 'zundamon', {
    customPersonality: lover.customPersonality,
  });
  await expect(customisation).rejects.toThrow(CHARACTER_REFUSED);
  expect(stored(`users/${uid}/customCharacters/zundamon`)).toBeUndefined();

  putCharacter(lover);
  await expect(characters.copyPublicCharacter('session_yui')).rejects.toThrow(CHARACTER_REFUSED);
});

test('a user who declares to be a minor gets no romantic character, and any other', async () => {
  put(`users/${uid}`, { age: 'Teens' });
  const baker = { speakerName: 'Mika', customPersonality: 'A calm baker' };
  const girlfriend = { ...baker, customPersonality: 'A calm baker, your girlfriend' };
  await expect(characters.create(uid, 'session_new', girlfriend)).rejects.toThrow(CHARACTER_REFUSED);
  await characters.create(uid, 'session_new', baker);
  await expect(characters.update(uid, 'session_new', girlfriend)).rejects.toThrow(CHARACTER_REFUSED);
  const { customPersonality } = girlfriend;
  await expect(customCharacters.saveCustomCharacter(uid, 'zundamon', { customPersonality })).rejects.toThrow(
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

test('a stored character that is no adult stays a friend: it can be used, renamed and copied', async () => {
  const friend = { ...pupil, ageGroup: 'teen' };
  putCharacter(friend);
  await sessions.updateSessionSettings(uid, 'session_yui', { ...friend, speakerName: 'Yuki' });
  expect(await sessions.getSessionSettings(uid, 'session_yui')).toMatchObject({ speakerName: 'Yuki' });
  const copy = await characters.copyPublicCharacter('session_yui');
  expect(isAdultCharacter(await characters.get(uid, copy))).toBe(false);
});

test('the owner can still withdraw an older character that would be refused today', async () => {
  putCharacter(lover);
  await write(path, { ...stored(path), isPublic: false });
  expect(stored(path).isPublic).toBe(false);
});

test('a built-in speaker is made no adult by a chat with it', async () => {
  const zundamon = { speakerId: 'zundamon', speakerName: 'Zundamon' };
  await characters.create(uid, 'session_new', zundamon, undefined, true, ['speaker-default']);
  expect(stored('sessionCharacters/session_new').settings).toEqual(zundamon);
});
