import { getCopyCharacterUseCase } from '@/domain/characters/copyCharacter';
import {
  getLoadCharacterCustomizationUseCase,
  getResetCharacterCustomizationUseCase,
  getSaveCharacterCustomizationUseCase,
} from '@/domain/characters/customizeCharacter';
import { getLoadSessionCharacterUseCase, getLoadSpeakerUseCase } from '@/domain/characters/loadCharacter';
import { hasCustomizationChanges } from '@/rules/characters/customization';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

import { signInAnew } from '../../helpers/account';
import { put, putInTree, removeAll, stored } from '../../helpers/backEnd';

let zundamon: Speaker;
const settings: SessionSettings = {
  speakerId: 'zun',
  speakerName: 'Zundamon',
  avatarImage: 'small.png',
  voiceEngine: 'voicevox',
  conversationMode: 'real-conversation',
  ageGroup: 'adult',
};
const id = 'session_a';

let account: AccountScope;
const create = (changes: SessionSettings = {}) =>
  characterRepository.create(account, id, { ...settings, ...changes });
const storedSettings = () => stored(`sessionCharacters/${id}`).settings;

beforeEach(async () => {
  account = await signInAnew();
  const pictures = { avatarUrl: 'large.png', avatarThumbnailUrl: 'small.png' };
  await putInTree('speakers/zun', { name: 'Zundamon', ...pictures });
  zundamon = (await getSpeakerById('zun'))!;
  await removeAll('sessionCharacters');
});

describe('loading', () => {
  test('a speaker comes with what the user has made of it, and with their chat', async () => {
    const load = getLoadSpeakerUseCase();
    const speakerId = 'zun';
    expect(await load.execute(account, { speakerId })).toEqual({
      speaker: zundamon,
      customCharacter: null,
      chatId: null,
    });
    await characterRepository.create(account, id, settings, { isSpeakerDefault: true });
    await customCharacterRepository.save(account, 'zun', { customName: 'Zun' });
    expect(await load.execute(account, { speakerId })).toMatchObject({
      customCharacter: { customName: 'Zun' },
      chatId: id,
    });
    expect(await load.execute(account, { speakerId: 'unknown' })).toBeNull();
  });

  test.each<[string, boolean, SessionSettings, string]>([
    ['a speaker’s own chat has the name that the user has given to the speaker', true, {}, 'Ann'],
    ['unless it was given another one there', true, { speakerName: 'Bea' }, 'Bea'],
    ['a character that only has the voice keeps its own', false, {}, 'Zundamon'],
  ])('%s', async (_case, isSpeakerDefault, changes, name) => {
    const load = () => getLoadSessionCharacterUseCase().execute(account, { sessionId: id });
    await customCharacterRepository.save(account, 'zun', { customName: 'Ann' });
    expect(await load()).toBeNull();
    await characterRepository.create(account, id, { ...settings, ...changes }, { isSpeakerDefault });
    expect((await load())!.settings.speakerName).toBe(name);
    await put(`sessionCharacters/${id}`, { isDeleted: true });
    await expect(load()).rejects.toThrow('session-settings-deleted');
  });

  test('a load for an account that is over tells nothing of what it finds', async () => {
    await signInAnew();
    const load = getLoadSpeakerUseCase().execute(account, { speakerId: 'zun' });
    await expect(load).rejects.toThrow(OWNER_CHANGED);
  });
});

describe('customising', () => {
  const load = getLoadCharacterCustomizationUseCase();
  const save = getSaveCharacterCustomizationUseCase();
  const reset = getResetCharacterCustomizationUseCase();
  const behaviors = { 1: { ja: [], en: ['jokes'], fr: [], pt: ['brinca'] } };
  const change = {
    customName: ' Zun ',
    customPersonality: ' A quiet fairy ',
    customAvatarUrl: 'mine.png',
    customIntimacyBehaviors: behaviors,
    intimacyAxes: ['a', 'b', 'c', 'd', 'e'].map((label) => ({ label })),
  };
  const saved = { ...change, customName: 'Zun', customPersonality: 'A quiet fairy' };
  const plain = {
    customName: '',
    customPersonality: '',
    customAvatarUrl: '',
    speechCharacteristics: { dialect: 'standard' },
  };

  test.each([
    ['the speaker', 'zun'],
    ['a session', id],
  ])('%s is changed and reset', async (_case, characterId) => {
    await create();
    const { speaker, form } = (await load.execute(account, { characterId }))!;
    expect(form).toMatchObject(plain);
    await save.execute(account, { characterId, speaker, form: { ...form, ...change } });
    const loaded = (await load.execute(account, { characterId }))!.form;
    expect(loaded).toEqual({ ...form, ...saved });
    expect(hasCustomizationChanges(loaded, structuredClone(loaded))).toBe(false);
    expect(hasCustomizationChanges(loaded, form)).toBe(true);
    await reset.execute(account, { characterId, speaker });
    expect((await load.execute(account, { characterId }))!.form).toMatchObject(plain);
  });

  test('a session gets back what it has of its speaker, and keeps all else', async () => {
    await create({ speakerName: 'Zun', avatarImage: 'mine.png' });
    await reset.execute(account, { characterId: id, speaker: zundamon });
    expect(storedSettings()).toMatchObject({ ...settings, avatarImage: 'large.png', customPersonality: '' });
  });

  test('only a session with a known speaker can be customised', async () => {
    await expect(load.execute(account, { characterId: id })).rejects.toMatchObject({
      code: 'session-not-found',
    });
    await create({ speakerId: 'unknown' });
    await expect(load.execute(account, { characterId: id })).rejects.toMatchObject({
      code: 'session-not-supported',
    });
    expect(await load.execute(account, { characterId: 'unknown' })).toBeNull();
  });
});

describe('copying', () => {
  const path = `sessionCharacters/${id}`;
  const copy = async (sessionId = id) => {
    const copied = await getCopyCharacterUseCase().execute(account, { sessionId });
    return [copied, stored(`sessionCharacters/${copied}`)];
  };
  const putCharacter = (fields: object, more: object = {}) =>
    put(path, {
      userId: 'bob',
      creatorNickname: 'Ann',
      isPublic: true,
      isSpeakerDefault: true,
      settings: { ...settings, ...more },
      ...fields,
    });

  test('gives the user a private character that names its first maker', async () => {
    await putCharacter({}, { userProfile: 'Name:Bob' });
    const [first, character] = await copy();
    expect(character).toMatchObject({
      userId: account.userId,
      isPublic: false,
      characterModifiers: ['copied'],
      originalCreatorId: 'bob',
      originalCreatorNickname: 'Ann',
    });
    expect(character).not.toHaveProperty('isSpeakerDefault');
    expect(character.settings).toEqual({ ...settings, characterId: first, deviceLanguage: 'en' });
    await put(`sessionCharacters/${first}`, { isPublic: true });
    account = await signInAnew();
    expect((await copy(first))[1]).toMatchObject({
      originalCreatorId: 'bob',
      originalCreatorNickname: 'Ann',
    });
  });

  test.each([
    ['one’s own private character', { isPublic: false, userId: undefined }, 'notPublic'],
    ['another user’s private character', { isPublic: false }, 'notPublic'],
    ['a withdrawn character', { isDeleted: true }, 'deleted'],
  ])('%s cannot be copied', async (_case, fields, message) => {
    await putCharacter({ ...fields, userId: 'userId' in fields ? account.userId : 'bob' });
    await expect(copy()).rejects.toThrow(message);
  });

  test('nor can one that is not there', async () => {
    await expect(copy()).rejects.toThrow('missing');
  });
});
