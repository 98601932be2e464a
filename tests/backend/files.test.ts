import type * as Auth from '@/platform/firebase/auth';
import type * as Database from '@/platform/firebase/database';
import type * as Http from '@/platform/firebase/http';
import type * as Storage from '@/platform/firebase/storage';

import { settle } from '../helpers/backEnd';
import { restart } from './restart';

type Engine = typeof Auth &
  typeof Storage &
  typeof Http &
  Pick<typeof import('@/backend/engine/server'), 'server'>;

function start(): Engine {
  restart();
  return {
    ...require('@/platform/firebase/auth'),
    ...require('@/platform/firebase/storage'),
    ...require('@/platform/firebase/http'),
    ...require('@/backend/engine/server'),
  };
}

const PICTURE = 'iVBORw0KGgo=';
const bytes = Uint8Array.from(atob(PICTURE), (character) => character.charCodeAt(0));
let engine: Engine;
let uid: string;

const at = (path: string) => engine.ref(engine.getStorage(), path);
/** What the app would show at an address. */
const shown = async (address: string): Promise<Uint8Array> =>
  new (require('expo-file-system').File)(address).bytes();

beforeEach(async () => {
  engine = start();
  uid = (await engine.signInAnonymously(engine.getAuth())).user.uid;
});

test.each([
  ['base64', PICTURE, { contentType: 'image/png' }],
  ['data_url', `data:image/png;base64,${PICTURE}`, undefined],
] as const)('a picture sent as %s has an address that outlives a restart', async (format, text, metadata) => {
  const path = `chatImages/${uid}/session/1.png`;
  await engine.uploadString(at(path), text, format, {
    ...metadata,
    customMetadata: { type: 'user-chat-image' },
  });
  const address = await engine.getDownloadURL(at(path));

  engine = start();
  await new Promise((resolve) => engine.onAuthStateChanged(engine.getAuth(), resolve));
  expect(await engine.getDownloadURL(at(path))).toBe(address);
  expect(await shown(address)).toEqual(bytes);
  expect(new Uint8Array(await engine.getBytes(at(path)))).toEqual(bytes);
  expect(await engine.getMetadata(at(path))).toMatchObject({
    name: '1.png',
    size: bytes.length,
    contentType: 'image/png',
    customMetadata: { type: 'user-chat-image' },
  });
});

test('a new upload to the same place takes the old address away, and so does deleting', async () => {
  const file = at(`chatImages/${uid}/session/1.png`);
  await engine.uploadBytes(file, bytes, { contentType: 'image/png' });
  const first = await engine.getDownloadURL(file);
  await engine.uploadBytes(file, bytes.slice(1), { contentType: 'image/png' });
  const second = await engine.getDownloadURL(file);
  expect(second).not.toBe(first);
  await expect(shown(first)).rejects.toThrow('does not exist');

  await engine.deleteObject(file);
  await expect(engine.getDownloadURL(file)).rejects.toMatchObject({ code: 'storage/object-not-found' });
  await expect(shown(second)).rejects.toThrow('does not exist');
});

test('an upload tells its progress', async () => {
  const task = engine.uploadBytesResumable(at(`chatImages/${uid}/s/1.png`), bytes, {
    contentType: 'image/png',
  });
  const seen: number[] = [];
  await new Promise<void>((resolve, reject) => {
    task.on('state_changed', ({ bytesTransferred }) => seen.push(bytesTransferred), reject, resolve);
  });
  expect(seen).toEqual([0, bytes.length]);
  expect((await task).state).toBe('success');
});

test('the app writes pictures into its own folders only, and reads the shared content', async () => {
  await engine.server.saveFile('content/a.jpg', bytes, 'image/jpeg');
  const write = (path: string, contentType = 'image/png') =>
    engine.uploadBytes(at(path), bytes, { contentType });
  const refused = { code: 'storage/unauthorized' };
  await expect(write('chatImages/other/session/1.png')).rejects.toMatchObject(refused);
  await expect(write(`chatImages/${uid}/session/1.html`, 'text/html')).rejects.toMatchObject(refused);
  await expect(write('content/a.jpg')).rejects.toMatchObject(refused);
  await expect(engine.getDownloadURL(at('users/other/avatars/1.jpg'))).rejects.toMatchObject(refused);
  expect(await shown(await engine.getDownloadURL(at('content/a.jpg')))).toEqual(bytes);

  await engine.signOut(engine.getAuth());
  await expect(engine.getDownloadURL(at('content/a.jpg'))).rejects.toMatchObject(refused);
});

test('an upload address takes one file of its type, and the file is at the address named before', async () => {
  const { uploadUrl, publicUrl } = await engine.server.openUpload(`users/${uid}/avatars/1.jpg`, 'image/jpeg');
  const put = (type: string) =>
    engine.functionsFetch(uploadUrl, { method: 'PUT', headers: { 'Content-Type': type }, body: bytes });

  expect((await put('text/html')).status).toBe(403);
  expect((await put('image/jpeg')).status).toBe(200);
  expect((await put('image/jpeg')).status).toBe(403);
  expect(await shown(publicUrl)).toEqual(bytes);
  expect(await engine.getDownloadURL(at(`users/${uid}/avatars/1.jpg`))).toBe(publicUrl);
});

test('a chat that is deleted takes its pictures and voices along, and no other files', async () => {
  const { child, getDatabase, ref, remove, set } = require('@/platform/firebase/database') as typeof Database;
  const save = (path: string, type = 'image/jpeg') => engine.server.saveFile(path, bytes, type);
  const chat = ref(getDatabase(), `users/${uid}/chatSessions/one`);
  const picture = await save(`chatImages/${uid}/one/1.jpg`);
  const voice = await save(`users/${uid}/voices/1.mp3`, 'audio/mpeg');
  const scene = await save(`users/${uid}/scenes/1.jpg`);
  const others = [
    await save(`chatImages/${uid}/two/1.jpg`),
    await save(`users/${uid}/voices/2.mp3`, 'audio/mpeg'),
  ];
  await set(chat, { interactions: { a: { audioStorageUrl: voice }, b: { scene } } });

  await remove(ref(getDatabase(), `users/${uid}/chatSessions/one/interactions/b`));
  await settle();
  expect(await shown(picture)).toEqual(bytes);
  await remove(child(chat, 'interactions'));
  await settle();
  for (const address of [picture, voice]) await expect(shown(address)).rejects.toThrow('does not exist');
  for (const address of [scene, ...others]) expect(await shown(address)).toEqual(bytes);
});

test('files of uploads that were cut off are cleared a day later', async () => {
  const { Directory, File, Paths } = require('expo-file-system') as typeof import('expo-file-system');
  const { tidyUp } = require('@/backend/engine/tidying') as typeof import('@/backend/engine/tidying');
  const address = await engine.server.saveFile('content/a.jpg', bytes, 'image/jpeg');
  const stray = new File(new Directory(Paths.document, 'files'), 'stray.jpg');
  stray.write(bytes);
  const written = jest.spyOn(Date, 'now').mockReturnValue(stray.modificationTime! + 3_600_000);
  await tidyUp();
  expect(stray.exists).toBe(true);
  written.mockReturnValue(stray.modificationTime! + 2 * 86_400_000);
  await tidyUp();
  written.mockRestore();
  expect(stray.exists).toBe(false);
  expect(await shown(address)).toEqual(bytes);
});
