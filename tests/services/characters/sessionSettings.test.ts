/*
 * Checks how a character's settings are kept in step between its document under sessionCharacters
 * and two copies in the realtime tree, one in the chat and one in chatSessionMeta. The tests act
 * through the store, the settings repository or the character service and then compare the raw
 * data with stored and storedInTree. States that these calls would not produce are laid down
 * directly with put and putInTree. The session id is the same throughout, while the user is new
 * for each test.
 */
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { SessionCharacterFirestoreService } from '@/services/characters/sessionCharacterFirestoreService';
import { SessionCharacterService } from '@/services/characters/sessionCharacterService';
import { SessionSettingsRepository } from '@/services/characters/sessionSettingsRepository';

import { put, putInTree, signInAnew, stored, storedInTree } from './device';

const store = SessionCharacterFirestoreService.getInstance();
const settings = SessionSettingsRepository.getInstance();
const characters = SessionCharacterService.getInstance();

const mika: SessionSettings = {
  speakerId: 'zundamon',
  speakerName: 'Mika',
  conversationMode: 'real-conversation',
  ageGroup: 'adult',
};
const id = 'session_mika';

let uid: string;
/**
 * The paths are functions because uid gets its value in beforeEach; a plain string built here
 * would hold undefined.
 */
const chat = () => `users/${uid}/chatSessions/${id}`;
const meta = () => `users/${uid}/chatSessionMeta/${id}`;
const create = () => store.create(uid, id, mika);

beforeEach(async () => {
  uid = await signInAnew();
});
// The document's path holds the session id but no user id, so one left behind would be met by the
// next test under another user.
afterEach(() => store.delete(uid, id));

describe('saving', () => {
  test('changes the character and both copies, and ends a game that the new mode has none of', async () => {
    await create();
    putInTree(`${chat()}/gameState`, { level: 2 });
    await settings.updateSessionSettings(uid, id, { ...mika, conversationMode: 'rpg', isPublic: false });
    expect(storedInTree(`${chat()}/gameState`)).toEqual({ level: 2 });
    // Back in real-conversation there is no game, so gameState has to go; the exact comparison of
    // the chat node below would show it. The undefined speakerName has to take 'Mika' out, and
    // isPublic, which this call leaves out, stays false from the call before.
    await settings.updateSessionSettings(uid, id, { ...mika, speakerName: undefined });
    const { speakerName: _, ...left } = mika;
    expect(stored(`sessionCharacters/${id}`)).toMatchObject({ isPublic: false, settings: left });
    expect(storedInTree(chat())).toEqual({ lastUpdated: expect.any(Number), metadata: { settings: left } });
    expect(storedInTree(meta())).toEqual(storedInTree(chat()));
  });

  test('leaves the copies alone when the character could not be saved, or the work was cancelled', async () => {
    await expect(settings.updateSessionSettings(uid, id, mika)).rejects.toMatchObject({ code: 'not-found' });
    await create();
    const work = new AbortController();
    const saving = settings.updateSessionSettings(uid, id, { ...mika, speakerName: 'Mia' }, work.signal);
    // The abort comes after the call has begun but before it is awaited. The document is still
    // written and the call resolves, while the copies that would follow are dropped.
    work.abort();
    await saving;
    expect(stored(`sessionCharacters/${id}`).settings.speakerName).toBe('Mia');
    // Holds for both halves: neither the refused save nor the cancelled one has written to the
    // chat.
    expect(storedInTree(chat())).toBeNull();
  });

  test('tells when the character is saved and the copies are not', async () => {
    await create();
    // A key with a dot is allowed inside a Firestore document but not in the realtime database. So
    // the first write succeeds and the copying fails, and firestoreCommitted lets the caller tell
    // this from a save that failed altogether.
    const unfit = { ...mika, rpgInitialState: { player: { customStats: { 'a.b': 1 } } } };
    await expect(settings.updateSessionSettings(uid, id, unfit)).rejects.toMatchObject({
      message: 'session-settings-sync-failed',
      firestoreCommitted: true,
    });
  });

  test('single fields follow the character into both copies', async () => {
    const copied = { metadata: { settings: { openingDialogueAudioUrl: 'a.mp3', speakerStyleId: 3 } } };
    [chat(), meta()].forEach((path) => putInTree(path, copied));
    // An undefined field means no change: the chat is not touched, not even with a lastUpdated.
    await settings.syncSessionSettingsPatch(uid, id, { speakerStyleId: undefined });
    expect(storedInTree(chat())).toEqual(copied);
    // Here null removes the audio address and 1 replaces 3, in both nodes alike.
    await settings.syncSessionSettingsPatch(uid, id, { speakerStyleId: 1, openingDialogueAudioUrl: null });
    const changed = { lastUpdated: expect.any(Number), metadata: { settings: { speakerStyleId: 1 } } };
    expect([chat(), meta()].map(storedInTree)).toEqual([changed, changed]);
  });
});

describe('a session that only the realtime database knows', () => {
  // The realtime database keeps no empty lists and can hand back the keys 0 to 5 as an array. What
  // is read must still be the object with its empty ja and fr lists.
  const behaviors = Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((level) => [level, { ja: [], en: [`level ${level}`], fr: [], pt: ['a'] }]),
  );

  test('has its settings, with the behaviours as they were written', async () => {
    putInTree(`${chat()}/metadata/settings`, { ...mika, customIntimacyBehaviors: behaviors });
    const found = { ...mika, customIntimacyBehaviors: behaviors };
    expect(await settings.getSessionSettings(uid, id)).toEqual(found);
    expect(await characters.getSessionCharacterFull(uid, id, undefined, { strict: true })).toMatchObject({
      speaker: { id, label: 'Mika' },
      settings: found,
      publicCharacterInfo: { creatorUserId: '' },
    });
  });

  test.each([
    ['deleted', { isDeleted: true, metadata: { settings: mika } }, 'deleted'],
    ['unreadable', { metadata: { settings: ['a'] } }, 'invalid-document'],
  ])('is no character when it is %s', async (_case, node, reason) => {
    putInTree(chat(), node);
    // The same node has two outcomes: the repository rejects and names the reason, while the
    // character service answers null.
    await expect(settings.getSessionSettings(uid, id)).rejects.toMatchObject({ reason });
    expect(await characters.getSessionSettings(uid, id)).toBeNull();
  });

  test('keeps its settings, which are no copy, when the copies are to be removed', async () => {
    putInTree(`${chat()}/metadata/settings`, mika);
    // Without a document the settings in the tree are the only ones, so removing copies must not
    // touch them. Once a document exists, even a withdrawn one, they count as a copy and go.
    await settings.deleteSessionSettings(uid, id);
    expect(await settings.getSessionSettings(uid, id)).toEqual(mika);
    await create();
    put(`sessionCharacters/${id}`, { isDeleted: true });
    await settings.deleteSessionSettings(uid, id);
    expect(storedInTree(chat())).toBeNull();
  });
});

test('a withdrawn character does not come back by its copy', async () => {
  await create();
  await settings.updateSessionSettings(uid, id, mika);
  put(`sessionCharacters/${id}`, { isDeleted: true });
  // The chat still holds complete settings from the update above. The tree may stand in for a
  // document that does not exist, but not for one marked as deleted.
  expect(await characters.getSessionSettings(uid, id)).toBeNull();
  expect((await characters.getSessionCharacterFull(uid, id)).speaker).toBeNull();
});

describe('deleting a character', () => {
  // Lays down what hangs on a character, along with things that must outlive it: another chat and
  // the read mark 'other'.
  const fillWith = (speakerId: string) => {
    putInTree(chat(), {
      metadata: { settings: { ...mika, speakerId } },
      interactions: { a: { prompt: 'Hi' } },
    });
    putInTree(meta(), { sessionId: id });
    putInTree(`users/${uid}/chatSessions/session_other`, { sessionId: 'session_other' });
    putInTree(`users/${uid}/readStatus`, { [id]: 1, zundamon: 2, other: 3 });
    put(`users/${uid}/relationships/${id}`, { intimacy: 5 });
  };
  const left = () => ({
    chats: Object.keys(storedInTree(`users/${uid}/chatSessions`)),
    lists: storedInTree(`users/${uid}/chatSessionMeta`),
    unread: Object.keys(storedInTree(`users/${uid}/readStatus`)),
    relationship: stored(`users/${uid}/relationships/${id}`),
  });

  // The last column lists the read marks that stay. With the speaker zundamon the marks under the
  // session id and under 'zundamon' both go, leaving 'other'; with the custom voice the mark
  // 'zundamon' belongs to something else and stays.
  test.each([
    ['with', 'zundamon', ['other']],
    ['without', 'zundamon', ['other']],
    ['with', 'cosyvoice-v3.5-flash-1', ['other', 'zundamon']],
  ])('%s a document takes its chat and what hangs on it along (%s)', async (document, speakerId, unread) => {
    fillWith(speakerId);
    if (document === 'with') await store.create(uid, id, { ...mika, speakerId });
    await characters.deleteSessionCharacter(uid, id);
    expect(stored(`sessionCharacters/${id}`)).toBeUndefined();
    expect(left()).toEqual({ chats: ['session_other'], lists: null, unread, relationship: undefined });
  });

  // With an empty id the chat's path would end at chatSessions, the parent of all the user's
  // chats, so the call has to be refused before anything is removed.
  test.each([
    ['without an id', '', 'path'],
    ['of another user', id, 'permissions'],
  ])('%s takes nothing', async (_case, sessionId, message) => {
    fillWith('zundamon');
    put(`sessionCharacters/${id}`, { userId: 'bob', isPublic: true, settings: mika });
    const before = left();
    await expect(characters.deleteSessionCharacter(uid, sessionId)).rejects.toThrow(message);
    expect(left()).toEqual(before);
    // Gives the document back to the current user, since afterEach deletes it in that user's name.
    put(`sessionCharacters/${id}`, { userId: uid });
  });
});
