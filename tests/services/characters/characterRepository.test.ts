import { changeStyle, needsOpeningAudio } from '@/rules/characters/openingAudio';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';

import { signInAnew } from '../../helpers/account';
import {
  put,
  putInTree,
  removeAll,
  settle,
  stored,
  storedChats,
  storedInTree,
  until,
} from '../../helpers/backEnd';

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
const id = 'session_mika';
const path = `sessionCharacters/${id}`;

let account: AccountScope;
const create = (settings: SessionSettings = {}) =>
  characterRepository.create(account, id, { ...mika, ...settings });
const read = () => characterRepository.read(account, id);
/** A character of somebody else, or of an earlier version of the app. */
const putCharacter = (fields: object, settings: object = {}) =>
  put(path, {
    sessionId: id,
    userId: account.userId,
    isPublic: true,
    createdAt: 1,
    updatedAt: 1,
    creatorNickname: 'Ann',
    settings: { ...mika, ageGroup: 'adult', ...settings },
    ...fields,
  });
const chat = () => `users/${account.userId}/chatSessions/${id}`;
const meta = () => `users/${account.userId}/chatSessionMeta/${id}`;

beforeEach(async () => {
  account = await signInAnew();
  await removeAll('sessionCharacters');
  await settle();
});

describe('creating', () => {
  test('stores a public adult under the nickname of its maker, without the fields that have no value', async () => {
    await put(`users/${account.userId}`, { nickname: 'Ann' });
    await create({
      openingDialogue: undefined,
      rpgInitialState: { party: [{ name: 'Bo', note: undefined }, undefined] },
    });
    const { isPublic, ...rest } = stored(path);
    expect(isPublic).toBe(true);
    expect(rest).toEqual({
      sessionId: id,
      userId: account.userId,
      settings: { ...mika, ageGroup: 'adult', rpgInitialState: { party: [{ name: 'Bo' }] } },
      characterOrigin: 'session-character',
      createdAt: expect.any(Number),
      updatedAt: rest.createdAt,
      creatorNickname: 'Ann',
    });
  });

  test('keeps a private character private, and what its origin is', async () => {
    await characterRepository.create(account, id, { ...mika, isPublic: false }, { isSpeakerDefault: true });
    expect(stored(path)).toMatchObject({
      isPublic: false,
      isSpeakerDefault: true,
      characterModifiers: ['speaker-default'],
      creatorNickname: 'Anonymous User',
    });
    expect(stored(path).settings).not.toHaveProperty('isPublic');
  });

  test('writes nothing for an account that is over', async () => {
    const last = account;
    account = await signInAnew();
    await expect(characterRepository.create(last, id, mika)).rejects.toThrow(OWNER_CHANGED);
    expect(stored(path)).toBeUndefined();
  });
});

describe('reading', () => {
  const facts = { creatorNickname: 'Ann', originalCreatorId: '', originalCreatorNickname: '' };

  test('the owner sees a character, others when it is public, and who made it', async () => {
    await create({ isPublic: false });
    const settings = { ...mika, ageGroup: 'adult', isPublic: false };
    expect((await read())?.settings).toEqual(settings);
    const { userId } = account;
    await putCharacter({ isOfficial: true });
    const publicInfo = { ...facts, isPublicCharacter: false, creatorUserId: userId, isOfficial: true };
    expect((await read())?.publicInfo).toEqual(publicInfo);

    account = await signInAnew();
    await settle();
    expect(await read()).toEqual({
      sessionId: id,
      settings: { ...settings, isPublic: true },
      isAdult: true,
      createdAt: 1,
      updatedAt: 1,
      publicInfo: { ...publicInfo, isPublicCharacter: true },
    });
  });

  test.each([
    ['another user’s private character', { userId: 'bob', isPublic: false }, 'access-denied'],
    ['a withdrawn character', { userId: 'bob', isDeleted: true }, 'deleted'],
    ['a document without settings', { settings: [], isDeleted: true }, 'invalid-document'],
  ])('%s fails with the reason', async (_case, fields, reason) => {
    await putCharacter(fields);
    await expect(read()).rejects.toMatchObject({ reason, message: `session-settings-${reason}` });
  });

  test('a missing character is no failure', async () => {
    expect(await read()).toBeNull();
  });

  test('only the back end says who is an adult', async () => {
    await putCharacter({}, { isAdult: true, ageGroup: 'teen' });
    await settle();
    expect(await read()).toMatchObject({
      isAdult: false,
      settings: expect.not.objectContaining({ isAdult: true }),
    });
  });

  test('behaviours of the older form become levels in all four languages', async () => {
    const behaviors = [{ ja: ['笑う'], pt: ['ri'] }, null, { en: [] }, { en: '' }, null, null, { en: ['x'] }];
    await putCharacter({}, { customIntimacyBehaviors: behaviors });
    expect((await read())?.settings.customIntimacyBehaviors).toEqual({
      0: { ja: ['笑う'], en: [], fr: [], pt: ['ri'] },
      2: { ja: [], en: [], fr: [] },
    });
  });

  test('the retired mode gets its new name in the document too', async () => {
    await putCharacter({}, { conversationMode: 'role-playing' });
    expect((await read())?.settings.conversationMode).toBe('novel-style');
    await until(() => stored(path).settings.conversationMode === 'novel-style');
    expect(stored(path).settings).toEqual({ ...mika, ageGroup: 'adult', conversationMode: 'novel-style' });
  });

  test('an edit outlasts the new name of the mode, at whatever moment it comes', async () => {
    const edit = { ...mika, speakerName: 'Mia', conversationMode: 'rpg' } as const;
    for (let moment = 0; moment < 30; moment += 1) {
      await putCharacter({}, { conversationMode: 'role-playing' });
      const reading = read();
      for (let step = 0; step < moment; step += 1) await null;
      await characterRepository.save(account, id, edit);
      await reading;
      await settle();
      expect(stored(path).settings).toEqual(edit);
    }
  });

  test('reading the character of another user changes nothing', async () => {
    await putCharacter({ userId: 'bob' }, { conversationMode: 'role-playing' });
    expect((await read())?.settings.conversationMode).toBe('novel-style');
    await settle();
    expect(stored(path).settings.conversationMode).toBe('role-playing');
  });

  test('the list of the user’s own leaves out what is withdrawn', async () => {
    await putCharacter({});
    await put('sessionCharacters/session_new', { ...stored(path), updatedAt: 2 });
    await put('sessionCharacters/session_gone', { ...stored(path), isDeleted: true });
    await put('sessionCharacters/session_other', { ...stored(path), userId: 'bob' });
    const list = await characterRepository.list(account);
    expect(list.map(({ sessionId }) => sessionId)).toEqual(['session_new', id]);
  });
});

describe('a session that only the realtime database knows', () => {
  const behaviors = Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((level) => [level, { ja: [], en: [`level ${level}`], fr: [], pt: ['a'] }]),
  );

  test('has its settings, with the behaviours as they were written', async () => {
    const settings = { speakerName: 'Mika', customIntimacyBehaviors: behaviors };
    await putInTree(`${chat()}/metadata/settings`, settings);
    expect(await read()).toMatchObject({ settings, isAdult: false, publicInfo: { creatorUserId: '' } });
  });

  test.each([
    ['deleted', { isDeleted: true, metadata: { settings: mika } }, 'deleted'],
    ['unreadable', { metadata: { settings: ['a'] } }, 'invalid-document'],
  ])('is no character when it is %s', async (_case, node, reason) => {
    await putInTree(chat(), node);
    await expect(read()).rejects.toMatchObject({ reason });
  });

  test('a withdrawn character does not come back by its copy', async () => {
    await create();
    await characterRepository.save(account, id, mika);
    await put(path, { isDeleted: true });
    await expect(read()).rejects.toMatchObject({ reason: 'deleted' });
  });
});

describe('saving', () => {
  const settings: SessionSettings = { speakerName: 'Mika', conversationMode: 'real-conversation' };

  test('replaces the settings and both copies, and ends a game that the new mode has none of', async () => {
    await create();
    await putInTree(`${chat()}/gameState`, { level: 2 });
    await characterRepository.save(account, id, { ...mika, conversationMode: 'rpg', isPublic: false });
    expect(storedInTree(`${chat()}/gameState`)).toEqual({ level: 2 });
    await characterRepository.save(account, id, { ...settings, gender: undefined });
    expect(stored(path).isPublic).toBe(false);
    const saved = { ...settings, openingDialogueAudioVersion: 1 };
    expect(stored(path).settings).toEqual(saved);
    expect(await storedChats(chat())).toEqual({
      lastUpdated: expect.any(Number),
      metadata: { settings: saved },
    });
    expect(storedInTree(meta())).toEqual(await storedChats(chat()));
  });

  test('changes only what the form has changed, while others change the character too', async () => {
    await create({ openingDialogue: 'Hi', enableVoiceSynthesis: true });
    const change = (stored: SessionSettings) => ({ ...stored, tags: ['isekai'] });
    const sound = { openingDialogueAudioUrl: 'hi.mp3', openingDialogueAudioVersion: 0 };
    await Promise.all([
      characterRepository.save(account, id, change),
      characterRepository.patch(account, id, { ...sound, enableVoiceSynthesis: false, isPublic: false }),
    ]);
    expect(stored(path)).toMatchObject({
      isPublic: false,
      settings: { ...sound, enableVoiceSynthesis: false, tags: ['isekai'] },
    });
    await characterRepository.save(account, id, (now) => ({ ...now, openingDialogue: 'Hello' }));
    expect(stored(path).settings).toMatchObject({ openingDialogueAudioVersion: 1, tags: ['isekai'] });
    expect(stored(path).settings).not.toHaveProperty('openingDialogueAudioUrl');
  });

  test('nobody changes the character of somebody else', async () => {
    await putCharacter({ userId: 'bob' }, {});
    await expect(characterRepository.save(account, id, settings)).rejects.toMatchObject({
      reason: 'access-denied',
    });
  });

  test('leaves the copies alone when there is no character', async () => {
    await expect(characterRepository.save(account, id, settings)).rejects.toMatchObject({
      reason: 'missing',
    });
    expect(await storedChats(chat())).toBeNull();
  });

  test('tells when the character is saved and the copies are not', async () => {
    await create();
    const unfit = { ...settings, rpgInitialState: { player: { customStats: { 'a.b': 1 } } } };
    await expect(characterRepository.save(account, id, unfit)).rejects.toMatchObject({
      message: 'session-settings-sync-failed',
      firestoreCommitted: true,
    });
  });
});

test('the back end shows a public character to everybody until it is withdrawn', async () => {
  const shown = () => stored('publicSessionCharacters/session_mika');
  await create({ userProfile: 'Name:Ann' });
  await settle();
  expect(shown()).toMatchObject({
    schemaVersion: 1,
    projectionKind: 'display',
    sessionId: id,
    userId: account.userId,
    isPublic: true,
    isDeleted: false,
    isOfficial: false,
    hiddenFromHome: false,
    discoveryLanguageGroup: 'ja',
    likeCount: 0,
    settings: { speakerName: 'Mika', ageGroup: 'adult' },
  });
  expect(shown().settings).not.toHaveProperty('userProfile');

  await characterRepository.patch(account, id, { isPublic: false });
  await settle();
  expect(shown()).toBeUndefined();
  await characterRepository.save(account, id, { ...mika, speakerName: 'Mia', isPublic: true });
  await settle();
  expect(shown().settings.speakerName).toBe('Mia');
  await put(path, { isDeleted: true });
  await settle();
  expect(shown()).toBeUndefined();
});

describe('the default session of a speaker', () => {
  const find = () => characterRepository.findSpeakerDefault(account, 'zundamon');

  test('is the newest marked one, whatever has been made with that voice since', async () => {
    await putCharacter({ isSpeakerDefault: true });
    await put('sessionCharacters/session_new', { ...stored(path), updatedAt: 9, isSpeakerDefault: false });
    expect(await find()).toMatchObject({ sessionId: id });
    await put(path, { isDeleted: true });
    expect(await find()).toBeNull();
  });

  test('may be an older one without a mark, which it gets', async () => {
    await putCharacter({}, { conversationMode: '', customPersonality: '' });
    expect(await find()).toMatchObject({ sessionId: id, settings: { isSpeakerDefault: true } });
    expect(stored(path).isSpeakerDefault).toBe(true);
  });

  test('is none that has been made a character of', async () => {
    await putCharacter({});
    expect(await find()).toBeNull();
  });
});

test('a new character that equals one of the user is found', async () => {
  await create();
  const { speakerName, customPersonality, gender, voiceEngine } = mika;
  const again = { speakerName, customPersonality, gender, voiceEngine };
  expect(await characterRepository.findDuplicate(account, again)).toMatchObject({ sessionId: id });
  expect(await characterRepository.findDuplicate(account, { ...again, gender: 'male' })).toBeNull();
  // Nobody can open its chat any more.
  await put(path, { isDeleted: true });
  expect(await characterRepository.findDuplicate(account, again)).toBeNull();
});

describe('a change of single fields', () => {
  const patch = characterRepository.patch;

  test('reaches the character and both copies, and leaves all else', async () => {
    await putCharacter({}, { openingDialogueAudioUrl: 'a.mp3' });
    const copied = {
      metadata: { settings: { openingDialogueAudioUrl: 'a.mp3', enableVoiceSynthesis: true } },
    };
    await Promise.all([chat(), meta()].map((place) => putInTree(place, copied)));
    const change = { enableVoiceSynthesis: false, openingDialogueAudioUrl: null, speakerStyleId: undefined };
    const settings = { ...mika, ageGroup: 'adult', enableVoiceSynthesis: false };
    expect(await patch(account, id, change)).toEqual({ ...settings, isPublic: true });
    expect(stored(path)).toMatchObject({ isPublic: true, settings });
    expect(stored(path).settings).not.toHaveProperty('openingDialogueAudioUrl');
    const changed = {
      lastUpdated: expect.any(Number),
      metadata: { settings: { enableVoiceSynthesis: false } },
    };
    expect([await storedChats(chat()), storedInTree(meta())]).toEqual([changed, changed]);
  });

  test('that the character has already is written to the copies alone', async () => {
    await putCharacter({}, { enableVoiceSynthesis: false });
    await patch(account, id, { enableVoiceSynthesis: false });
    expect(stored(path).updatedAt).toBe(1);
    expect(storedInTree(meta()).metadata.settings).toEqual({ enableVoiceSynthesis: false });
  });

  test.each([
    ['missing', undefined],
    ['access-denied', { userId: 'bob' }],
    ['deleted', { isDeleted: true }],
  ])('of a character that is not there for the user fails (%s)', async (reason, fields) => {
    if (fields) putCharacter(fields);
    await expect(patch(account, id, { isPublic: false })).rejects.toMatchObject({ reason });
    expect(await storedChats(chat())).toBeNull();
  });
});

describe('the recording of the opening line', () => {
  const recorded = {
    openingDialogue: 'Hi',
    openingDialogueAudioUrl: 'a.mp3',
    openingDialogueAudioVersion: 4,
  };
  const choose = (style: number) =>
    characterRepository.patch(account, id, (settings) => changeStyle(style, settings));

  test.each<[string, object, number, unknown[]]>([
    ['stays with its style', { ...recorded, speakerStyleId: '3' }, 3, ['3', 'a.mp3', 4, false]],
    ['goes with another style', recorded, 1, [1, undefined, 5, true]],
    ['is due when there is none', { openingDialogue: 'Hi' }, 3, [undefined, undefined, undefined, true]],
    ['is not due without a line', { openingDialogue: ' ' }, 1, [1, undefined, 1, false]],
  ])('%s', async (_case, before, style, after) => {
    await putCharacter({}, before);
    const settings = await choose(style);
    const now = stored(path).settings;
    expect([
      now.speakerStyleId,
      now.openingDialogueAudioUrl,
      now.openingDialogueAudioVersion,
      needsOpeningAudio(settings),
    ]).toEqual(after);
  });

  test('two changes at once raise the version twice', async () => {
    await putCharacter({}, recorded);
    await Promise.all([1, 2].map(choose));
    expect(stored(path).settings.openingDialogueAudioVersion).toBe(6);
  });
});

describe('deleting a character', () => {
  const fillWith = async (speakerId: string) => {
    const { userId } = account;
    await putInTree(chat(), {
      metadata: { settings: { ...mika, speakerId } },
      interactions: { a: { prompt: 'Hi' } },
    });
    await putInTree(meta(), { sessionId: id });
    await putInTree(`users/${userId}/chatSessions/session_other`, { sessionId: 'session_other' });
    await putInTree(`users/${userId}/readStatus`, { [id]: 1, zundamon: 2, other: 3 });
    await put(`users/${userId}/relationships/${id}`, { intimacy: 5 });
  };
  const left = async () => ({
    chats: Object.keys(await storedChats(`users/${account.userId}/chatSessions`)),
    lists: storedInTree(`users/${account.userId}/chatSessionMeta`),
    unread: Object.keys(storedInTree(`users/${account.userId}/readStatus`)),
    relationship: stored(`users/${account.userId}/relationships/${id}`),
  });

  test.each([
    ['with', 'zundamon', ['other']],
    ['without', 'zundamon', ['other']],
    ['with', 'cosyvoice-v3.5-flash-1', ['other', 'zundamon']],
  ])('%s a document takes its chat and what hangs on it along (%s)', async (document, speakerId, unread) => {
    await fillWith(speakerId);
    if (document === 'with') await create({ speakerId });
    await characterRepository.remove(account, id);
    expect(stored(path)).toBeUndefined();
    expect(await left()).toEqual({ chats: ['session_other'], lists: null, unread, relationship: undefined });
  });

  test.each([
    ['without an id', '', 'path'],
    ['of another user', id, 'permissions'],
  ])('%s takes nothing', async (_case, sessionId, message) => {
    await fillWith('zundamon');
    await putCharacter({ userId: 'bob' });
    const before = await left();
    await expect(characterRepository.remove(account, sessionId)).rejects.toThrow(message);
    expect(await left()).toEqual(before);
  });
});
