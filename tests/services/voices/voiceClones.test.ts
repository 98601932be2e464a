import { saveFile } from '@/backend/engine/files';
import { followJobs } from '@/backend/engine/jobs';
import { look, server } from '@/backend/engine/server';
import type { Fields } from '@/backend/engine/types';
import { deleteUser, getAuth } from '@/platform/firebase/auth';
import type { AccountScope } from '@/services/account/accountScope';
import { clearCompositeCatalog } from '@/services/speakers/compositeCatalogue';
import { getSpeakerById, getSpeakersByEngine } from '@/services/speakers/speakerCatalogue';
import {
  createVoiceClone,
  deleteUserVoiceClone,
  generatePreviewAudio,
  getUserVoiceClone,
  getUserVoiceClones,
  updateVoiceCloneName,
  updateVoiceCloneVisibility,
  uploadAudio,
} from '@/services/voice-cloning/userVoiceClones';

import { signInAnew } from '../../helpers/account';
import { put, settle, stored, storedInTree, until } from '../../helpers/backEnd';
import { record } from '../../helpers/recording';

jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [{ language: 'en-US', identifier: 'x' }],
}));
let mockRecording: Uint8Array;
jest.mock('@/platform/formFile', () => ({
  formFile: async ({ name, type }: { name: string; type: string }) =>
    new File([mockRecording as Uint8Array<ArrayBuffer>], name, { type }),
}));

let account: AccountScope;
const upload = (name: string) => uploadAudio(account, { address: 'file:///x', name });
const balance = () => storedInTree(`users/${account.userId}/points`);

beforeEach(async () => {
  mockRecording = record(120);
  account = await signInAnew({ points: 200 });
});
afterEach(() => jest.restoreAllMocks());

async function create(wishes: Partial<Parameters<typeof createVoiceClone>[1]> = {}) {
  const audioUrl = wishes.audioUrl ?? (await upload('me.wav')).audio_url;
  const own = { name: 'My voice', audioUrl, pointsCost: 1, isOwnAdultVoice: true, language: 'en' };
  return createVoiceClone(account, { ...own, ...wishes });
}

/** Until what is scheduled for then is done. */
async function wait(milliseconds: number) {
  const now = Date.now() + milliseconds;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  void followJobs();
  const isLeft = ({ data }: { data: Fields }) => data.holder || Number(data.dueAt) <= now;
  await until(() => !look(({ documents }) => documents.list('jobs')).some(isLeft));
}

test('a voice is built of a recording, is chosen at once, renamed, heard, and gone when it is deleted', async () => {
  const voices = async () => (await getSpeakersByEngine(account, 'veltris')).map(({ label }) => label);
  expect(await voices()).toHaveLength(48);
  const { id, status } = await create();
  expect([status, balance(), stored(`users/${account.userId}`).voiceCloneCount]).toEqual([
    'DEPLOYING',
    150,
    1,
  ]);
  expect(await voices()).toHaveLength(48);

  await wait(120_000);
  const clone = (await getUserVoiceClone(account, id))!;
  expect(clone).toMatchObject({ name: 'My voice', status: 'OK', isPublic: false, gender: 'other' });
  expect(await voices()).toContain('My voice');
  // 120 hertz are a low voice.
  expect(stored(`userVoiceClones/${id}`).pitch).toBeCloseTo(120 / 190, 1);

  await updateVoiceCloneName(account, id, 'Evening voice');
  expect(await voices()).toContain('Evening voice');
  // Others would be shown what is no name, or a whole book.
  for (const name of ['Little girl, 8 years old', { en: 'Mine' } as never, 'a'.repeat(31)]) {
    await expect(updateVoiceCloneName(account, id, name)).rejects.toMatchObject({
      code: 'permission-denied',
    });
  }
  await generatePreviewAudio(account, id);
  expect(await getSpeakerById(clone.cosyVoiceId)).toMatchObject({
    label: 'Evening voice',
    previewAudioUrl: expect.stringMatching(/^speech:en;/),
    isPublicVoice: false,
  });

  await deleteUserVoiceClone(account, id);
  expect(await voices()).toHaveLength(48);
  expect([await getUserVoiceClone(account, id), await getSpeakerById(clone.cosyVoiceId)]).toEqual([
    null,
    null,
  ]);
  expect(stored(`users/${account.userId}`).voiceCloneCount).toBe(0);
});

test('of one recording there is one voice, paid once, however often it is asked for', async () => {
  const { audio_url: audioUrl } = await upload('me.wav');
  const [first, second] = await Promise.all([create({ audioUrl }), create({ audioUrl })]);
  expect([second, await create({ audioUrl }), balance()]).toEqual([first, first, 150]);
});

test('the recording of a voice is kept no longer than the voice', async () => {
  const { audio_url: audioUrl } = await upload('me.wav');
  const { id } = await create({ audioUrl });
  await wait(120_000);
  expect(await server.readFile(audioUrl)).toBeDefined();
  await wait(90 * 24 * 60 * 60_000);
  expect([stored(`userVoiceClones/${id}`).status, await server.readFile(audioUrl)]).toEqual([
    'EXPIRED',
    undefined,
  ]);
});

test('a recording of which no voice was made is gone within an hour', async () => {
  const { audio_url: unused } = await upload('me.wav');
  const { audio_url: failed } = await upload('me.wav');
  await expect(create({ audioUrl: failed, isOwnAdultVoice: false })).rejects.toThrow('NOT_OWN_ADULT_VOICE');
  const { audio_url: used } = await upload('me.wav');
  await create({ audioUrl: used });
  const kept = async () =>
    (await Promise.all([unused, failed, used].map((one) => server.readFile(one)))).map((file) => !!file);
  expect(await kept()).toEqual([true, true, true]);
  await wait(60 * 60_000);
  expect(await kept()).toEqual([false, false, true]);
});

test.each([0, 8, 16])(
  'whoever deletes their account while a recording is on its way leaves none (%i steps later)',
  async (steps) => {
    const sending = upload('me.wav').catch(() => {});
    for (let step = 0; step < steps; step++) await Promise.resolve();
    await deleteUser(getAuth().currentUser!);
    await sending;
    const left: string[] = [];
    await server.deleteFiles((path) => path.includes(account.userId) && !left.push(path));
    expect(left).toEqual([]);
  },
);

test('nobody pays for a voice that has nothing of the recording, or that can’t be heard', async () => {
  for (const nobody of [record(0), record(120, { seconds: 1 }), record(220, { isFlat: true })]) {
    mockRecording = nobody;
    await expect(create()).rejects.toMatchObject({ message: 'voiceCloning.upload.errors.noSpeech' });
  }
  mockRecording = record(120);
  await expect(create({ language: 'vi' })).rejects.toMatchObject({ message: 'NO_VOICE' });
  expect([balance(), await getUserVoiceClones(account)]).toEqual([200, []]);
});

test('nobody clones the voice of another, and no minor makes one', async () => {
  await expect(create({ isOwnAdultVoice: false })).rejects.toMatchObject({ message: 'NOT_OWN_ADULT_VOICE' });
  for (const minor of [{ name: 'ロリ声の小学生' }, { creatorName: 'Little Ann, 8 years old' }]) {
    await expect(create(minor)).rejects.toMatchObject({ message: 'VOICE_OF_MINOR' });
  }
  await saveFile('users/bob/voiceSamples/b.wav', mockRecording, { contentType: 'audio/wav' });
  for (const audioUrl of ['users/bob/voiceSamples/b.wav', 'https://example.com/a.wav', '']) {
    await expect(create({ audioUrl })).rejects.toMatchObject({
      message: 'voiceCloning.upload.errors.audioUrlNotAccessible',
    });
  }
  const { audio_url: audioUrl } = await upload('me.wav');
  await put(`users/${account.userId}`, { age: 'Teens' });
  await expect(upload('me.wav')).rejects.toMatchObject({ message: 'MINORS_CLONE_NO_VOICE' });
  await expect(create({ audioUrl })).rejects.toMatchObject({ message: 'MINORS_CLONE_NO_VOICE' });
  expect([balance(), await getUserVoiceClones(account)]).toEqual([200, []]);
});

test('whoever turns out to be a minor lends their voice to nobody', async () => {
  const { id } = await create({ isPublic: true });
  const isShared = () => stored(`userVoiceClones/${id}`).isPublic;
  expect(isShared()).toBe(true);
  await put(`users/${account.userId}`, { age: 'Teens' });
  await settle();
  expect(isShared()).toBe(false);
  await expect(updateVoiceCloneVisibility(account, id, true)).rejects.toMatchObject({
    code: 'permission-denied',
  });
  expect(isShared()).toBe(false);
});

test('the price is the back end’s own, and is given back for a voice that can’t be built', async () => {
  await create({ pointsCost: 0 });
  expect(balance()).toBe(150);
  const { id } = await create();
  await server.deleteFile(stored(`users/${account.userId}/voiceSamples/${id}`).path);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await wait(30_000);
  expect(balance()).toBe(150);
  expect((await getUserVoiceClones(account)).map(({ status }) => status).sort()).toEqual([
    'OK',
    'UNDEPLOYED',
  ]);
});

test('a file that is too large or no sound is not kept', async () => {
  mockRecording = new Uint8Array(10 * 1024 * 1024 + 1);
  await expect(upload('a.wav')).rejects.toMatchObject({ status: 413 });
  mockRecording = new TextEncoder().encode('<html>');
  await expect(upload('a.mp3')).rejects.toMatchObject({ status: 400 });
});

test('another account finds a public voice until a minute before its end, and can change nothing of it', async () => {
  const { id } = await create({ isPublic: false, creatorName: 'Ann' });
  await wait(30_000);
  await updateVoiceCloneVisibility(account, id, true);
  const { cosyVoiceId, expiresAt } = (await getUserVoiceClone(account, id))!;

  account = await signInAnew();
  const shown = async () =>
    (await getSpeakersByEngine(account, 'veltris')).find((speaker) => speaker.id === cosyVoiceId);
  expect(await shown()).toMatchObject({
    isPublicVoice: true,
    creatorName: 'Ann',
    description: "Ann's Voice",
  });
  // Nobody has to say who they are.
  await put(`userVoiceClones/${id}`, { creatorName: '' });
  clearCompositeCatalog();
  expect((await shown())!.description).toBe('Custom Voice');
  await expect(updateVoiceCloneName(account, id, 'Mine')).rejects.toThrow('Unauthorized');
  await expect(deleteUserVoiceClone(account, id)).rejects.toMatchObject({ status: 404 });

  account = await signInAnew();
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(expiresAt) - 59_000);
  expect(await shown()).toBeUndefined();
});
