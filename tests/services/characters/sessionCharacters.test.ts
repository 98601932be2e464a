import type { CharacterModifier } from '@/rules/characters/characterIdentity';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { SessionCharacterFirestoreService } from '@/services/characters/sessionCharacterFirestoreService';

import { put, removeAll, settle, signInAnew, stored } from './device';

const store = SessionCharacterFirestoreService.getInstance();
const mika: SessionSettings = {
  characterId: 'session_mika',
  speakerId: 'zundamon',
  speakerName: 'Mika',
  customPersonality: 'A calm baker',
  voiceEngine: 'voicevox',
  gender: 'female',
  avatarImage: null,
  aiResponseLanguage: 'ja',
  tags: ['anime'],
};
const path = 'sessionCharacters/session_mika';

let uid: string;
const create = (
  settings: SessionSettings = {},
  modifiers?: CharacterModifier[],
  isSpeakerDefault?: boolean,
) => store.create(uid, 'session_mika', { ...mika, ...settings }, undefined, isSpeakerDefault, modifiers);
/** A character of somebody else, or of an earlier version of the app. */
const putCharacter = (fields: object, settings: object = {}) =>
  put(path, {
    sessionId: 'session_mika',
    userId: uid,
    isPublic: true,
    createdAt: 1,
    updatedAt: 1,
    creatorNickname: 'Ann',
    settings: { ...mika, ageGroup: 'adult', ...settings },
    ...fields,
  });

beforeEach(async () => {
  uid = await signInAnew();
  removeAll('sessionCharacters');
  await settle();
});

describe('creating', () => {
  test('stores a public adult under the nickname of its maker, without the fields that have no value', async () => {
    put(`users/${uid}`, { nickname: 'Ann' });
    await create({
      openingDialogue: undefined,
      rpgInitialState: { party: [{ name: 'Bo', note: undefined }, undefined] },
    });
    const { isPublic, ...rest } = stored(path);
    expect(isPublic).toBe(true);
    expect(rest).toEqual({
      sessionId: 'session_mika',
      userId: uid,
      settings: { ...mika, ageGroup: 'adult', rpgInitialState: { party: [{ name: 'Bo' }] } },
      characterOrigin: 'session-character',
      createdAt: expect.any(Number),
      updatedAt: rest.createdAt,
      creatorNickname: 'Ann',
    });
  });

  test('keeps a private character private, and what its origin is', async () => {
    await create({ isPublic: false }, ['speaker-default'], true);
    expect(stored(path)).toMatchObject({
      isPublic: false,
      isSpeakerDefault: true,
      characterModifiers: ['speaker-default'],
      creatorNickname: 'Anonymous User',
    });
    expect(stored(path).settings).not.toHaveProperty('isPublic');
  });

  test('writes nothing once the work no longer counts', async () => {
    const scope = { signal: AbortSignal.abort() };
    const creation = store.create(uid, 'session_mika', mika, undefined, undefined, undefined, scope);
    await expect(creation).rejects.toThrow('SESSION_CHARACTER_SCOPE_CANCELLED');
    expect(stored(path)).toBeUndefined();
  });
});

describe('reading', () => {
  const facts = { creatorNickname: 'Ann', originalCreatorId: '', originalCreatorNickname: '' };

  test('the owner sees a character, others when it is public, and who made it', async () => {
    await create({ isPublic: false });
    const character = { ...mika, ageGroup: 'adult', isPublic: false };
    expect(await store.get(uid, 'session_mika')).toEqual(character);
    putCharacter({ isOfficial: true });
    expect((await store.getWithPublicInfo(uid, 'session_mika')).publicInfo).toEqual({
      ...facts,
      isPublicCharacter: false,
      creatorUserId: uid,
      isOfficial: true,
    });

    const other = await signInAnew();
    expect(await store.getWithPublicInfo(other, 'session_mika')).toEqual({
      settings: { ...character, isPublic: true },
      publicInfo: { ...facts, isPublicCharacter: true, creatorUserId: uid, isOfficial: true },
    });
    expect(await store.get(other, 'session_mika', { requireOwner: true })).toBeNull();
  });

  test.each([
    ['another user’s private character', { userId: 'bob', isPublic: false }, 'access-denied'],
    ['a withdrawn character', { userId: 'bob', isDeleted: true }, 'deleted'],
    ['a document without settings', { settings: [], isDeleted: true }, 'invalid-document'],
  ])('%s is none; a strict reader hears why', async (_case, fields, reason) => {
    putCharacter(fields);
    expect(await store.get(uid, 'session_mika')).toBeNull();
    const neutral = { settings: null, publicInfo: expect.objectContaining({ creatorUserId: '' }) };
    expect(await store.getWithPublicInfo(uid, 'session_mika')).toEqual(neutral);
    await expect(store.get(uid, 'session_mika', { strict: true })).rejects.toMatchObject({ reason });
    await expect(
      store.getWithPublicInfo(uid, 'session_mika', undefined, { strict: true }),
    ).rejects.toMatchObject({ message: `session-settings-${reason}` });
  });

  test('a missing character is no failure', async () => {
    expect(await store.get(uid, 'session_none', { strict: true })).toBeNull();
  });

  test('behaviours of the older form become levels in all four languages', async () => {
    const behaviors = [{ ja: ['笑う'], pt: ['ri'] }, null, { en: [] }, { en: '' }, null, null, { en: ['x'] }];
    putCharacter({}, { customIntimacyBehaviors: behaviors });
    expect((await store.get(uid, 'session_mika'))?.customIntimacyBehaviors).toEqual({
      0: { ja: ['笑う'], en: [], fr: [], pt: ['ri'] },
      2: { ja: [], en: [], fr: [] },
    });
  });

  test('the retired mode gets its new name in the document too', async () => {
    putCharacter({}, { conversationMode: 'role-playing' });
    expect((await store.get(uid, 'session_mika'))?.conversationMode).toBe('novel-style');
    await settle();
    expect(stored(path).settings).toEqual({ ...mika, ageGroup: 'adult', conversationMode: 'novel-style' });
  });

  test('an edit outlasts the new name of the mode, at whatever moment it comes', async () => {
    const edit = { ...mika, speakerName: 'Mia', conversationMode: 'rpg' } as const;
    for (let moment = 0; moment < 30; moment += 1) {
      putCharacter({}, { conversationMode: 'role-playing' });
      const reading = store.get(uid, 'session_mika');
      for (let step = 0; step < moment; step += 1) await null;
      await store.update(uid, 'session_mika', edit);
      await reading;
      await settle();
      expect(stored(path).settings).toEqual(edit);
    }
  });

  test('reading the character of another user changes nothing', async () => {
    putCharacter({ userId: 'bob' }, { conversationMode: 'role-playing' });
    expect((await store.get(uid, 'session_mika'))?.conversationMode).toBe('novel-style');
    await settle();
    expect(stored(path).settings.conversationMode).toBe('role-playing');
  });
});

test('an update replaces all settings, and is refused for a missing character', async () => {
  await create();
  await store.update(uid, 'session_mika', { speakerName: 'Mia', isPublic: false });
  expect(stored(path)).toMatchObject({ isPublic: false, settings: { speakerName: 'Mia' } });
  expect(stored(path).settings).not.toHaveProperty('gender');
  await expect(store.update(uid, 'session_none', mika)).rejects.toMatchObject({ code: 'not-found' });
});

test('the back end shows a public character to everybody until it is withdrawn', async () => {
  const shown = () => stored('publicSessionCharacters/session_mika');
  await create({ userProfile: 'Name:Ann' });
  await settle();
  expect(shown()).toMatchObject({
    schemaVersion: 1,
    projectionKind: 'display',
    sessionId: 'session_mika',
    userId: uid,
    isPublic: true,
    isDeleted: false,
    isOfficial: false,
    hiddenFromHome: false,
    discoveryLanguageGroup: 'ja',
    likeCount: 0,
    settings: { speakerName: 'Mika', ageGroup: 'adult' },
  });
  expect(shown().settings).not.toHaveProperty('userProfile');

  await store.update(uid, 'session_mika', { ...mika, isPublic: false });
  await settle();
  expect(shown()).toBeUndefined();
  await store.update(uid, 'session_mika', { ...mika, speakerName: 'Mia', isPublic: true });
  await settle();
  expect(shown().settings.speakerName).toBe('Mia');
  put(path, { isDeleted: true });
  await settle();
  expect(shown()).toBeUndefined();
});

test('lists leave out what is withdrawn, and the public one what is hidden from home', async () => {
  putCharacter({});
  put('sessionCharacters/session_hidden', {
    ...stored(path),
    sessionId: 'session_hidden',
    hiddenFromHome: true,
  });
  put('sessionCharacters/session_gone', { ...stored(path), sessionId: 'session_gone', isDeleted: true });
  const idsOf = (list: { sessionId: string }[]) => list.map(({ sessionId }) => sessionId).sort();
  expect(idsOf(await store.listPublicCharacters())).toEqual(['session_mika']);
  expect(idsOf(await store.listByUser(uid))).toEqual(['session_hidden', 'session_mika']);
});

describe('the default session of a speaker', () => {
  const plain = { conversationMode: '', customPersonality: '' };

  test('is the newest marked one, whatever has been made with that voice since', async () => {
    putCharacter({ isSpeakerDefault: true });
    put('sessionCharacters/session_new', {
      ...stored(path),
      sessionId: 'session_new',
      updatedAt: 9,
      isSpeakerDefault: false,
    });
    expect(await store.findBySpeakerId(uid, 'zundamon')).toMatchObject({ sessionId: 'session_mika' });
    put(path, { isDeleted: true });
    expect(await store.findBySpeakerId(uid, 'zundamon')).toBeNull();
  });

  test.each([true, false])('may be an older one without a mark (only looking: %s)', async (readOnly) => {
    putCharacter({}, plain);
    expect(await store.findBySpeakerId(uid, 'zundamon', { readOnly })).toMatchObject({
      isSpeakerDefault: true,
    });
    expect(stored(path).isSpeakerDefault).toBe(readOnly ? undefined : true);
  });

  test('is none that has been made a character of', async () => {
    putCharacter({});
    expect(await store.findBySpeakerId(uid, 'zundamon')).toBeNull();
    expect(await store.updateStyleForSpeaker(uid, 'zundamon', 7)).toBeNull();
  });

  test('changes its style and nothing else', async () => {
    putCharacter({ isSpeakerDefault: true }, { openingDialogueAudioUrl: 'a.mp3' });
    expect(await store.updateStyleForSpeaker(uid, 'zundamon', 7)).toBe('session_mika');
    expect(stored(path).settings).toMatchObject({ speakerStyleId: 7, openingDialogueAudioUrl: 'a.mp3' });
  });
});

test('a new character that equals one of the user is found', async () => {
  await create();
  const { speakerName, customPersonality, gender, voiceEngine } = mika;
  const again = { speakerName, customPersonality, gender, voiceEngine };
  expect(await store.findDuplicateForCurrentUser(again)).toMatchObject({ sessionId: 'session_mika' });
  expect(await store.findDuplicateForCurrentUser({ ...again, gender: 'male' })).toBeNull();
});

describe('copying', () => {
  test('gives the user a private character that names its first maker', async () => {
    putCharacter({ userId: 'bob' }, { userProfile: 'Name:Bob' });
    const first = await store.copyPublicCharacter('session_mika');
    const copy = stored(`sessionCharacters/${first}`);
    expect(copy.settings).not.toHaveProperty('userProfile');
    expect(copy).toMatchObject({
      userId: uid,
      isPublic: false,
      characterModifiers: ['copied'],
      originalCreatorId: 'bob',
      originalCreatorNickname: 'Ann',
      settings: { ...mika, characterId: first, deviceLanguage: 'en' },
    });
    put(`sessionCharacters/${first}`, { isPublic: true });
    await signInAnew();
    const second = await store.copyPublicCharacter(first);
    expect(stored(`sessionCharacters/${second}`)).toMatchObject({ originalCreatorId: 'bob' });
  });

  test.each([
    ['one’s own private character', { isPublic: false }, 'This character is not public'],
    ['another user’s private character', { userId: 'bob', isPublic: false }, 'This character is not public'],
    ['a withdrawn character', { userId: 'bob', isDeleted: true }, 'session_mika'],
  ])('%s cannot be copied', async (_case, fields, message) => {
    putCharacter(fields);
    await expect(store.copyPublicCharacter('session_mika')).rejects.toThrow(message);
  });
});

describe('the recording of the opening line', () => {
  const recorded = {
    openingDialogue: 'Hi',
    openingDialogueAudioUrl: 'a.mp3',
    openingDialogueAudioVersion: 4,
  };

  test.each<[string, object, number, object]>([
    [
      'stays with its style',
      { ...recorded, speakerStyleId: '3' },
      3,
      { url: 'a.mp3', version: 4, needsGeneration: false },
    ],
    ['goes with another style', recorded, 1, { url: undefined, version: 5, needsGeneration: true }],
    [
      'is due when there is none',
      { openingDialogue: 'Hi' },
      3,
      { url: undefined, version: undefined, needsGeneration: true },
    ],
    [
      'is not due without a line',
      { openingDialogue: ' ' },
      1,
      { url: undefined, version: 1, needsGeneration: false },
    ],
  ])('%s', async (_case, settings, style, openingAudio) => {
    putCharacter({}, settings);
    expect(await store.updateStyleForSessionWithOpeningAudio(uid, 'session_mika', style)).toEqual({
      sessionId: 'session_mika',
      openingAudio,
    });
    const { openingDialogueAudioUrl: url, openingDialogueAudioVersion: version } = stored(path).settings;
    expect({ url, version }).toEqual({
      url: (openingAudio as any).url,
      version: (openingAudio as any).version,
    });
  });

  test('two changes at once raise the version twice', async () => {
    putCharacter({}, recorded);
    await Promise.all([1, 2].map((style) => store.updateStyleForSession(uid, 'session_mika', style)));
    expect(stored(path).settings.openingDialogueAudioVersion).toBe(6);
  });
});
