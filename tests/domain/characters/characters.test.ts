import {
  getDeleteSessionCharacterUseCase,
  getGetOfficialCharactersUseCase,
  getGetPublicCharactersByIdsUseCase,
  getLoadCharacterCustomizationUseCase,
  getLoadRegularCharacterUseCase,
  getLoadSessionCharacterUseCase,
  getResetCharacterCustomizationUseCase,
  getSaveCharacterCustomizationUseCase,
  getUnpublishSessionCharacterUseCase,
} from '@/domain/characters';
import { hasCustomizationChanges } from '@/domain/characters/customizationForm';
import type { PublicCharacterReader } from '@/rules/characters/publicCharacter';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker, SpeakerCatalogue } from '@/rules/characters/speaker';
import { CustomCharacterService } from '@/services/characters/customCharacterService';
import { PublicCharacterRepository } from '@/services/characters/publicCharacterRepository';
import { SessionCharacterFirestoreService } from '@/services/characters/sessionCharacterFirestoreService';

import { put, removeAll, signInAnew, stored } from '../../services/characters/device';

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
const store = SessionCharacterFirestoreService.getInstance();

let uid: string;
const storedSettings = () => stored(`sessionCharacters/${id}`).settings;

beforeEach(async () => {
  uid = await signInAnew();
  removeAll('sessionCharacters');
});

describe('loading', () => {
  test('a speaker comes with what the user has made of it', async () => {
    const load = getLoadRegularCharacterUseCase(speakers);
    expect(await load.execute('zundamon', uid)).toEqual({ speaker: zundamon, customCharacter: null });
    expect(await load.execute('unknown', uid)).toEqual({ speaker: null, customCharacter: null });
  });

  test('a session’s character comes with its speaker, and a missing one is none', async () => {
    const load = getLoadSessionCharacterUseCase(speakers);
    await CustomCharacterService.getInstance().saveCustomCharacter(uid, 'zundamon', { customName: 'Zun' });
    expect(await load.execute(id, uid)).toMatchObject({ speaker: null, baseSpeaker: null });
    await store.create(uid, id, settings);
    expect(await load.execute(id, uid)).toMatchObject({
      speaker: { id, label: 'Zundamon' },
      settings,
      baseSpeaker: zundamon,
      customCharacter: { customName: 'Zun' },
      publicCharacterInfo: { isPublicCharacter: false, creatorUserId: uid },
    });
    put(`sessionCharacters/${id}`, { isDeleted: true });
    await expect(load.execute(id, uid)).rejects.toThrow('session-settings-deleted');
  });

  test('a load that nobody waits for ends as cancelled, whatever it finds', async () => {
    const work = new AbortController();
    const slow: SpeakerCatalogue = {
      async getSpeakerById() {
        work.abort();
        throw new Error('offline');
      },
    };
    const load = getLoadRegularCharacterUseCase(slow).execute('zundamon', uid, work);
    await expect(load).rejects.toMatchObject({ name: 'AbortError', message: 'character-load-cancelled' });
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
  ])('%s is changed and reset', async (_case, character) => {
    await store.create(uid, id, settings);
    const { speaker, form } = (await load.execute(uid, character))!;
    expect(form).toMatchObject(plain);
    expect(await save.execute(uid, character, speaker, { ...form, ...change })).toBe(true);
    const loaded = (await load.execute(uid, character))!.form;
    expect(loaded).toEqual({ ...form, ...saved });
    expect(hasCustomizationChanges(loaded, structuredClone(loaded))).toBe(false);
    expect(hasCustomizationChanges(loaded, form)).toBe(true);
    expect(await reset.execute(uid, character, speaker)).toBe(true);
    expect((await load.execute(uid, character))!.form).toMatchObject(plain);
  });

  test('a session gets back what it has of its speaker, and keeps all else', async () => {
    await store.create(uid, id, { ...settings, speakerName: 'Zun', avatarImage: 'mine.png' });
    await reset.execute(uid, id, zundamon);
    expect(storedSettings()).toMatchObject({ ...settings, avatarImage: 'large.png', customPersonality: '' });
  });

  test('only a session with a known speaker can be customised', async () => {
    await expect(load.execute(uid, id)).rejects.toMatchObject({ code: 'session-not-found' });
    await store.create(uid, id, { ...settings, speakerId: 'unknown' });
    await expect(load.execute(uid, id)).rejects.toMatchObject({ code: 'session-not-supported' });
    expect(await load.execute(uid, 'unknown')).toBeNull();
  });

  test('nothing happens after a cancellation', async () => {
    const signal = AbortSignal.abort();
    await store.create(uid, id, settings);
    const { form } = (await load.execute(uid, id))!;
    expect(await load.execute(uid, id, signal)).toBeNull();
    expect(await save.execute(uid, id, zundamon, { ...form, ...change }, signal)).toBe(false);
    expect(await reset.execute(uid, 'zundamon', zundamon, signal)).toBe(false);
    expect(storedSettings()).toEqual(settings);
  });
});

test('only its maker takes a character out of the public lists or deletes it', async () => {
  const session = { userId: uid, sessionId: id };
  const unpublish = () => getUnpublishSessionCharacterUseCase().execute(session);
  const remove = () => getDeleteSessionCharacterUseCase().execute(session);
  expect(await unpublish()).toEqual({ success: false, error: `Session character not found: ${id}` });
  put(`sessionCharacters/${id}`, { userId: 'bob', isPublic: true, settings });
  const error = 'Only the creator can unpublish this character';
  expect(await unpublish()).toEqual({ success: false, error });
  expect(await remove()).toMatchObject({ success: false });
  put(`sessionCharacters/${id}`, { userId: uid });
  expect(await unpublish()).toEqual({ success: true });
  expect(stored(`sessionCharacters/${id}`)).toMatchObject({ isPublic: false, settings });
  expect(await remove()).toEqual({ success: true });
});

test('public characters come from their reader, which is not asked for none', async () => {
  const asked: unknown[] = [];
  const answer =
    (name: string) =>
    async (...question: unknown[]) => {
      asked.push([name, ...question]);
      return [];
    };
  const reader = {
    fetchByIds: answer('ids'),
    fetchOfficialCharacters: answer('official'),
    fetchBySection: async (...question: unknown[]) => {
      asked.push(['section', ...question]);
      return { items: [], hasNextPage: false, source: 'x' };
    },
  } as unknown as PublicCharacterReader;
  await getGetPublicCharactersByIdsUseCase(reader).execute([]);
  await getGetPublicCharactersByIdsUseCase(reader).execute(['a']);
  await getGetOfficialCharactersUseCase(reader).execute('ja');
  const page = await new PublicCharacterRepository(reader).fetchPublicCharacters('trending', { userId: uid });
  expect(page).toEqual({ items: [], hasNextPage: false });
  expect(asked).toEqual([
    ['ids', ['a'], 'home'],
    ['official', 'ja'],
    ['section', 'trending', 20, undefined, undefined, undefined, uid],
  ]);
});
