import { getCopyCharacterUseCase } from '@/domain/characters/copyCharacter';
import {
  getLoadCharacterCustomizationUseCase,
  getResetCharacterCustomizationUseCase,
  getSaveCharacterCustomizationUseCase,
} from '@/domain/characters/customizeCharacter';
import { getLoadSessionCharacterUseCase, getLoadSpeakerUseCase } from '@/domain/characters/loadCharacter';
import type { CharacterCustomizationForm } from '@/rules/characters/customization';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { DEFAULT_SPEECH } from '@/rules/chat/chatSettings';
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
  const save = (characterId: string, changes: Partial<CharacterCustomizationForm>) =>
    getSaveCharacterCustomizationUseCase().execute(account, {
      characterId,
      over: (form) => ({ ...form, ...changes }),
    });
  const load = async (characterId: string) =>
    (await getLoadCharacterCustomizationUseCase().execute(account, { characterId }))?.form;
  /** As the open chat, its header and its list have them. */
  const shown = async () =>
    (await getLoadSessionCharacterUseCase().execute(account, { sessionId: id }))!.settings;
  const meet = (changes: SessionSettings = {}) =>
    characterRepository.create(
      account,
      id,
      { ...settings, conversationMode: undefined, ...changes },
      { isSpeakerDefault: true },
    );
  const axes = ['a', 'b', 'c', 'd', 'e'].map((label) => ({ label }));
  const change = {
    customName: ' Ann ',
    customPersonality: ' A quiet fairy ',
    customAvatarUrl: 'mine.png',
    customAvatarThumbnailUrl: 'mine.png',
    speechCharacteristics: { ...DEFAULT_SPEECH, dialect: 'kansai' },
    customIntimacyBehaviors: { 1: { ja: [], en: ['jokes'], fr: [], pt: ['brinca'] } },
    intimacyAxes: axes,
  };
  const saved = { ...change, customName: 'Ann', customPersonality: 'A quiet fairy' };

  test.each([
    ['speaker', 'speaker', 'zun', 'zun'],
    ['speaker', 'chat', 'zun', id],
    ['chat', 'speaker', id, 'zun'],
    ['chat', 'chat', id, id],
  ])('what is made on the page of the %s is reset on that of the %s', async (_one, _other, one, other) => {
    await meet();
    const usual = await load(other);
    expect(usual).toMatchObject({ customName: '', customPersonality: '', customAvatarUrl: '' });
    await save(one, change);
    expect([await load('zun'), await load(id)]).toEqual([saved, saved]);
    expect(await shown()).toMatchObject({
      speakerName: 'Ann',
      customPersonality: 'A quiet fairy',
      avatarImage: 'mine.png',
      speechCharacteristics: { dialect: 'kansai' },
      intimacyAxes: axes,
    });
    await getResetCharacterCustomizationUseCase().execute(account, { characterId: other });
    expect([await load('zun'), await load(id)]).toEqual([usual, usual]);
    expect(await shown()).toMatchObject({ speakerName: 'Zundamon', avatarImage: 'large.png' });
  });

  test('the last name counts, wherever it was given, also before the first chat', async () => {
    await save('zun', { customName: 'Ann', customPersonality: 'A fairy' });
    await meet();
    expect((await shown()).speakerName).toBe('Ann');
    await save(id, { customName: 'Bea' });
    expect((await shown()).speakerName).toBe('Bea');
    await save('zun', { customName: 'Cleo' });
    expect(await shown()).toMatchObject({ speakerName: 'Cleo', customPersonality: 'A fairy' });
    expect((await load(id))?.customName).toBe('Cleo');
  });

  test('single things can be taken back', async () => {
    await meet();
    await save(id, change);
    await save('zun', { intimacyAxes: undefined, customAvatarUrl: '', customAvatarThumbnailUrl: '' });
    expect(await load(id)).toEqual({
      ...saved,
      intimacyAxes: undefined,
      customAvatarUrl: '',
      customAvatarThumbnailUrl: '',
    });
  });

  test('only the user’s own chat with a known speaker can be customised', async () => {
    await expect(load(id)).rejects.toMatchObject({ code: 'session-not-found' });
    await create({ customPersonality: 'Somebody else' });
    await expect(load(id)).rejects.toMatchObject({ code: 'session-not-supported' });
    expect(await load('unknown')).toBeUndefined();
    await put(`sessionCharacters/${id}`, { userId: 'bob', isPublic: true, isSpeakerDefault: true });
    await expect(load(id)).rejects.toMatchObject({ code: 'session-not-found' });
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
