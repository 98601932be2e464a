import { getCopyCharacterUseCase } from '@/domain/characters/copyCharacter';
import { failureText } from '@/hooks/shared/tellFailure';
import { getDatabase, ref, set, update } from '@/platform/firebase/database';
import { deleteDoc, doc, getFirestore, setDoc } from '@/platform/firebase/firestore';
import { CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { readPolicyUser } from '@/rules/safety/policyUser';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { sceneAvatarRepository } from '@/services/characters/sceneAvatarRepository';

import { signInAnew } from '../../helpers/account';
import { put, removeAll, settle, stored, storedChats, until } from '../../helpers/backEnd';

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

afterAll(settle);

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
  const picture = { userId: uid, paymentId: 'paid', type: 'text-to-image', prompt: 'An architect' };
  await put(`users/${uid}/pointRecords/picture_paid`, { status: 'completed', isFromPhoto: false });
  const written = { ...picture, prompt: lover.customPersonality };
  await expect(write('imageGenerations/paid', written)).rejects.toMatchObject(denied);
  await write('imageGenerations/paid', picture);
});

test.each<[string, (words: string) => object]>([
  ['name', (speakerName) => ({ speakerName })],
  ['first line', (openingDialogue) => ({ openingDialogue })],
  ['tags', (tag) => ({ tags: ['anime', tag] })],
  ['manner', (sentenceEnding) => ({ speechCharacteristics: { sentenceEnding } })],
  ['adventure', (title) => ({ rpgInitialState: { goals: { subGoals: [{ title }] } } })],
  ['a field of their own', (text) => ({ avatarImage: text })],
])('its %s hides no minor in love, in whatever language', async (_field, settingsWith) => {
  for (const words of [
    'あなたの彼女、中三',
    'Deine Freundin, geht in die 8b',
    'حبيبتك، ١٥ سنة',
    '你的女友，１５岁',
  ]) {
    const character = {
      userId: uid,
      isPublic: true,
      settings: { ...settingsWith(words), ageGroup: 'adult' },
    };
    await expect(write(path, character)).rejects.toMatchObject(denied);
  }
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
  expect(copied).toMatchObject({ isAdult: false, settings: { ageGroup: 'teen' } });
});

test('a refusal tells the words that are the reason', async () => {
  const refused = characterRepository.create(account, 'session_new', {
    ...pupil,
    customPersonality: 'Loves jazz. A high school student, who wants to kiss you',
  });
  const error = await refused.catch((reason) => reason);
  expect(error.about).toContain('high school');
  expect(error.about).toContain('kiss');
  expect(failureText(error, 'common.error.unknown')).toContain(error.about);
});

test('a character that broke the rule before can only be withdrawn or mended', async () => {
  const offender = { ...lover, enableVoiceSynthesis: true };
  await putCharacter(offender);
  const change = (fields: object) => write(path, { ...stored(path), ...fields });
  await expect(change({ settings: { ...offender, speakerName: 'Yuki' } })).rejects.toMatchObject(denied);
  await expect(change({ updatedAt: 5 })).rejects.toMatchObject(denied);
  await change({ isPublic: false, updatedAt: 5 });
  expect(stored(path)).toMatchObject({ isPublic: false, settings: offender });
  await expect(change({ isPublic: true })).rejects.toMatchObject(denied);
  await change({ settings: pupil, isPublic: true });
  expect(stored(path)).toMatchObject({ isPublic: true, settings: pupil });
});

test('nothing hides beside the settings, nor in the two halves of a speaker', async () => {
  const { customPersonality } = lover;
  const decoy = { userId: uid, isPublic: true, settings: {}, customPersonality };
  await expect(write(path, decoy)).rejects.toMatchObject(denied);
  const custom = `users/${uid}/customCharacters/no7`;
  await expect(write(custom, { settings: {}, customPersonality })).rejects.toMatchObject(denied);

  await write(custom, { customPersonality: 'In love with you' });
  const session = { userId: uid, isPublic: false, settings: { ...pupil, speakerId: 'no7' } };
  await expect(write(path, { ...session, isSpeakerDefault: true })).rejects.toMatchObject(denied);
  await write(path, { ...session, isSpeakerDefault: false });
});

describe('behind the app', () => {
  const baker = { speakerName: 'Mika', customPersonality: 'A calm baker', ageGroup: 'adult' };
  const girlfriend = { ...baker, customPersonality: 'A calm baker, your girlfriend' };
  const image = { generationId: 'g', imageUrl: 'a.png', addedAt: 1, prompt: 'She kisses you' };

  /** Every way to write a character without the app, given its settings. */
  const doors: [string, (settings: object) => Promise<unknown>][] = [
    [
      'a character',
      (settings) =>
        setDoc(doc(getFirestore(), path), { userId: uid, isPublic: false, settings }, { merge: true }),
    ],
    ['a speaker of their own', (settings) => write(`users/${uid}/customCharacters/no7`, settings)],
    [
      'the copy in a chat',
      (settings) => set(ref(getDatabase(), `users/${uid}/chatSessions/s/metadata/settings`), settings),
    ],
    [
      'a single field of the copy',
      ({ customPersonality }: { customPersonality?: string }) => {
        const place = `users/${uid}/chatSessionMeta/s/metadata/settings/customPersonality`;
        return update(ref(getDatabase()), { [place]: customPersonality });
      },
    ],
    [
      'a whole chat',
      (settings) => set(ref(getDatabase(), `users/${uid}/chatSessions/s`), { metadata: { settings } }),
    ],
    [
      'all chats',
      (settings) =>
        set(ref(getDatabase(), `users/${uid}/chatSessionMeta`), { s: { metadata: { settings } } }),
    ],
  ];

  test.each(doors)(
    '%s: a declared minor gets no partner, and nobody a minor for one',
    async (_door, open) => {
      await open(girlfriend);
      await expect(open(lover)).rejects.toThrow(/permission/i);
      await put(`users/${uid}`, { age: 'Teens' });
      await open(baker);
      await expect(open(girlfriend)).rejects.toThrow(/permission/i);
    },
  );

  test('the pictures of a scene are asked about with their character', async () => {
    const place = `users/${uid}/characterSceneAvatars/session_yui`;
    await putCharacter(baker);
    await sceneAvatarRepository.change(account, 'session_yui', () => [image]);
    await putCharacter(pupil);
    await expect(sceneAvatarRepository.change(account, 'session_yui', () => [image])).rejects.toThrow(
      CHARACTER_REFUSED,
    );
    await expect(write(place, { images: [image], updatedAt: 2 })).rejects.toMatchObject(denied);
    await sceneAvatarRepository.change(account, 'session_yui', () => [{ ...image, prompt: 'At the lake' }]);
    await deleteDoc(doc(getFirestore(), place));
  });

  test('whoever has been a minor by their profile stays one, whatever it says later', async () => {
    const place = `users/${uid}`;
    const user = (fields: object) => setDoc(doc(getFirestore(), place), fields, { merge: true });
    const freed = [{ safeFilterEnabled: false }, { ageConfirmed: true }].map((preferences) => ({
      preferences,
    }));
    await user({ age: 'Teens' });
    // Nobody is faster than the back end's note.
    await user({ age: '20s' }).catch(() => {});
    await until(() => stored(place).minorAnswer);
    for (const age of ['Teens', '20s', 'Prefer not to say', '']) {
      await user({ age });
      for (const change of freed) {
        await expect(user(change)).rejects.toMatchObject(denied);
        await expect(user({ age: '30s', ...change })).rejects.toMatchObject(denied);
      }
    }
    await expect(user({ minorAnswer: '30s' })).rejects.toMatchObject(denied);
    await expect(write(place, { age: '30s' })).rejects.toMatchObject(denied);
    await expect(deleteDoc(doc(getFirestore(), place))).rejects.toMatchObject(denied);
    expect(readPolicyUser(stored(place)).profileAge).toBe('Teens');
  });
});

test('a built-in speaker is made no adult by a chat with it', async () => {
  const zundamon = { speakerId: 'zundamon', speakerName: 'Zundamon' };
  await characterRepository.create(account, 'session_new', zundamon, { isSpeakerDefault: true });
  expect(stored('sessionCharacters/session_new').settings).toEqual(zundamon);
});
