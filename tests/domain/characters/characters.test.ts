import { getCopyCharacterUseCase } from '@/domain/characters/copyCharacter';
import {
  getLoadCharacterCustomizationUseCase,
  getResetCharacterCustomizationUseCase,
  getSaveCharacterCustomizationUseCase,
} from '@/domain/characters/customizeCharacter';
import {
  getLoadRegularCharacterUseCase,
  getLoadSessionCharacterUseCase,
} from '@/domain/characters/loadCharacter';
import { hasCustomizationChanges } from '@/rules/characters/customization';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker, SpeakerCatalogue } from '@/rules/characters/speaker';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';

import { signInAnew } from '../../helpers/account';
import { put, removeAll, stored } from '../../helpers/backEnd';

const zundamon: Speaker = {
  engine: 'voicevox',
  id: 'zundamon',
  label: 'Zundamon',
  description: 'A fairy',
  image: { uri: 'small.png' },
  avatarUrl: 'large.png',
  avatarThumbnailUrl: 'small.png',
  styles: [],
};
const speakers: SpeakerCatalogue = {
  getSpeakerById: async (id) => (id === zundamon.id ? zundamon : null),
};
const settings: SessionSettings = {
  speakerId: 'zundamon',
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
  await removeAll('sessionCharacters');
});

describe('loading', () => {
  test('a speaker comes with what the user has made of it', async () => {
    const load = getLoadRegularCharacterUseCase(speakers);
    const speakerId = 'zundamon';
    expect(await load.execute(account, { speakerId })).toEqual({ speaker: zundamon, customCharacter: null });
    expect(await load.execute(account, { speakerId: 'unknown' })).toBeNull();
  });

  test('a session’s character comes with its speaker, and a missing one is none', async () => {
    const load = () => getLoadSessionCharacterUseCase(speakers).execute(account, { sessionId: id });
    await customCharacterRepository.save(account, 'zundamon', { customName: 'Zun' });
    expect(await load()).toBeNull();
    await create();
    expect(await load()).toMatchObject({
      speaker: { id, label: 'Zundamon' },
      settings,
      baseSpeaker: zundamon,
      customCharacter: { customName: 'Zun' },
      publicInfo: { isPublicCharacter: false, creatorUserId: account.userId },
    });
    await put(`sessionCharacters/${id}`, { isDeleted: true });
    await expect(load()).rejects.toThrow('session-settings-deleted');
  });

  test('a load for an account that is over tells nothing of what it finds', async () => {
    const slow: SpeakerCatalogue = {
      async getSpeakerById() {
        await signInAnew();
        throw new Error('offline');
      },
    };
    const load = getLoadRegularCharacterUseCase(slow).execute(account, { speakerId: 'zundamon' });
    await expect(load).rejects.toThrow(OWNER_CHANGED);
  });
});

describe('customising', () => {
  const load = getLoadCharacterCustomizationUseCase(speakers);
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
    ['the speaker', 'zundamon'],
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
