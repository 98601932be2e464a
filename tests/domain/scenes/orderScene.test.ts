import { portraits } from '@/assets/characters';
import { FunctionError } from '@/backend/functions/types';
import { look, server } from '@/backend/engine/server';
import { getGenerateChatSceneImageUseCase, getGenerateSceneVideoUseCase } from '@/domain/scenes/orderScene';
import * as disk from '@/platform/fileStore';
import * as films from '@/platform/film';
import * as painting from '@/platform/painting';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { toDomainMessages } from '@/rules/chat/records';
import type { ChatInteraction } from '@/rules/chat/messages';
import { PICTURE_REFUSED } from '@/rules/safety/ageRule';
import { DEFAULT_SCENE_VIDEO_OPTIONS } from '@/rules/scenes/video';
import type { AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { callFunction } from '@/services/api';
import { characterRepository } from '@/services/characters/characterRepository';

import { signInAnew } from '../../helpers/account';
import { put, putInTree, settle, stored, storedChats, storedInTree, until } from '../../helpers/backEnd';
import { png } from '../../helpers/pictures';

jest.mock('@/platform/painting', () => ({ drawPicture: jest.fn() }));
jest.mock('@/platform/film', () => ({ canFilm: jest.fn(), film: jest.fn() }));
const drawPicture = jest.mocked(painting.drawPicture);
const [canFilm, film] = [jest.mocked(films.canFilm), jest.mocked(films.film)];

const PICTURE = Uint8Array.from(png(1280, 720));
const NORA = shippedPictureAddress(portraits['en-1']!);
let account: AccountScope;
let sessionId = '';
let count = 0;

const recordAt = (key = 'b') => `users/${account.userId}/chatSessions/${sessionId}/interactions/${key}`;
const readRecord = (key?: string) => storedChats(recordAt(key)) as Promise<ChatInteraction | null>;
const balance = () => storedInTree(`users/${account.userId}/points`);

beforeEach(async () => {
  // What has failed is reported there.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  drawPicture.mockReset().mockResolvedValue(PICTURE);
  canFilm.mockReset().mockResolvedValue(true);
  film.mockReset().mockResolvedValue(new Uint8Array([1, 2, 3]));
  account = await signInAnew({ points: 1000 });
  sessionId = `session_${++count}_nora`;
  await characterRepository.create(account, sessionId, {
    speakerId: 'zundamon',
    speakerName: 'Nora',
    gender: 'female',
    ageGroup: 'adult',
    avatarImage: NORA,
  });
  const said = (prompt: string, response: string, timestamp: number, id: string) => ({
    prompt,
    response,
    timestamp,
    userMessageId: `${id}_user`,
    assistantMessageId: id,
  });
  await putInTree(recordAt('a'), said('Hello!', 'Good morning!', 1000, 'a'));
  await putInTree(recordAt('b'), said('Shall we cook together?', 'I get the pans.', 5000, 'b'));
});

async function readMessages() {
  const records = await Promise.all(
    ['a', 'b'].map(async (key) => ({ ...(await readRecord(key))!, interactionKey: key })),
  );
  return toDomainMessages(records);
}

async function order(more: { instructions?: string; messageId?: string } = {}): Promise<string> {
  return getGenerateChatSceneImageUseCase().execute(account, {
    messages: await readMessages(),
    messageId: 'b',
    character: (await characterRepository.read(account, sessionId))!,
    speaker: null,
    verdict: { romance: true, mature: false },
    ...more,
  });
}

const readTask = (id: string) => stored(`chatSceneImageGenerations/${id}`);
async function untilDone(isDone: () => unknown): Promise<void> {
  await until(isDone);
  await settle();
}
const untilDrawn = (id: string) => untilDone(() => readTask(id).status !== 'pending');

test('a moment of the talk becomes a picture of this very character, where it happens, and is paid once', async () => {
  const taskId = await order();
  expect(await order()).toBe(taskId);
  expect(balance()).toBe(800);
  await untilDrawn(taskId);
  const { imageUrl, recipe, metadata } = readTask(taskId);
  expect(recipe).toMatchObject({ place: { name: 'kitchen' }, person: { hair: expect.any(String) } });
  expect(metadata).toEqual({ storageType: 'firebase-storage' });
  expect(await readRecord()).toMatchObject({ response: 'I get the pans.', sceneImageUrl: imageUrl });
  expect(await server.readFile(imageUrl)).toMatchObject({ bytes: PICTURE });
  expect(await order()).toBe(taskId);
  expect(balance()).toBe(800);
});

test.each([
  [' 夕暮れの砂浜で ', { name: 'beach', time: 'sunset' }],
  ['Du hilfst mir im Garten, es schneit', { name: 'garden', weather: 'snow' }],
  ['Está lloviendo en la biblioteca', { name: 'library', weather: 'rain' }],
])('what the user wishes to see comes before what was said: %s', async (instructions, place) => {
  const taskId = await order({ instructions });
  await untilDrawn(taskId);
  expect(readTask(taskId).recipe.place).toMatchObject(place);
});

test('whoever signs in meanwhile neither pays for it nor gets it', async () => {
  const taskId = await order();
  const place = recordAt();
  const other = await signInAnew({ points: 1000 });
  await untilDrawn(taskId);
  expect(await storedChats(place)).toMatchObject({ sceneImageUrl: readTask(taskId).imageUrl });
  expect(storedInTree(`users/${other.userId}/points`)).toBe(1000);
  expect(await storedChats(`users/${other.userId}/chatSessions`)).toBeNull();
});

const ask = (changes: object) =>
  callFunction(account, 'onCallCreateSceneImageTask', {
    prompt: 'She stands in the kitchen.',
    baseImageUrl: NORA,
    messageId: 'b',
    sessionId,
    pointsCost: 200,
    ...changes,
  });

test.each<[string, () => object | Promise<object>, string]>([
  ['a price that nobody has named', () => ({ pointsCost: 1 }), 'PRICE_CHANGED'],
  [
    'the picture of somebody else',
    () => ({ baseImageUrl: 'https://example.com/a.png' }),
    'NOT_THEIR_PICTURE',
  ],
  [
    "somebody else's chat",
    async () => {
      await put('sessionCharacters/session_theirs', { userId: 'ann', settings: { avatarImage: NORA } });
      return { sessionId: 'session_theirs' };
    },
    'NO_SUCH_CHAT',
  ],
  ['a place outside the chat', () => ({ sessionId: '../ann' }), 'NO_SUCH_CHAT'],
  ['love with a minor', () => ({ prompt: 'She kisses a 15-year-old schoolgirl.' }), 'MESSAGE_REFUSED'],
  ['a minor in a bath', () => ({ prompt: 'A toddler in the bathtub' }), 'MESSAGE_REFUSED'],
])('%s is refused and costs nothing', async (_what, changes, told) => {
  await expect(ask(await changes())).rejects.toThrow(told);
  expect(balance()).toBe(1000);
});

test('no direction shows a minor undressed, and beside a minor all are friends', async () => {
  const about = 'A schoolgirl changes her clothes';
  await expect(order({ instructions: about })).rejects.toMatchObject({ message: PICTURE_REFUSED, about });
  expect(balance()).toBe(1000);
  const taskId = await order({ instructions: 'Her nephew, ten, scores a goal' });
  const [job] = look(({ documents }) => documents.list('jobs', { name: 'drawScene' }));
  expect(job!.data.data).toMatchObject({ taskId, verdict: { romance: false, mature: false } });
  await untilDrawn(taskId);
  // Whom the talk speaks of may be in the picture.
  await putInTree(`${recordAt()}/prompt`, 'My son Leo is five.');
  await expect(order({ instructions: 'Leo in the bathtub' })).rejects.toThrow(PICTURE_REFUSED);
});

test('whoever declares to be a minor sees a scene of friends', async () => {
  await put(`users/${account.userId}`, { age: 'Teens' });
  UserDocumentCache.getInstance().clear();
  await expect(order({ instructions: 'a passionate kiss' })).rejects.toThrow(
    'common.error.sessionCharacter.ageRule',
  );
  expect(balance()).toBe(1000);
  await untilDrawn(await order());
  const message = (await readMessages()).at(-1)!;
  const wink = { ...DEFAULT_SCENE_VIDEO_OPTIONS, motionPreset: 'wink' as const };
  await putInTree(`users/${account.userId}/points`, 1000);
  await expect(getGenerateSceneVideoUseCase().execute(account, sessionId, message, wink)).rejects.toThrow(
    'NOT_OFFERED',
  );
});

test.each<[string, () => void | Promise<void>]>([
  [
    'it can not be drawn',
    () => void drawPicture.mockRejectedValue(new FunctionError('internal', 'NO_PICTURE')),
  ],
  [
    'its reply is deleted meanwhile',
    () =>
      void drawPicture.mockImplementation(async () => {
        await putInTree(`${recordAt()}/isDeleted`, true);
        return PICTURE;
      }),
  ],
])('when %s, the points come back and another one can be ordered', async (_why, happens) => {
  await happens();
  const taskId = await order();
  await untilDrawn(taskId);
  expect(readTask(taskId)).toMatchObject({ status: 'failed', refundedPoints: 200 });
  expect(balance()).toBe(1000);
  expect((await readRecord())!.sceneImageUrl).toBeUndefined();
  await putInTree(`${recordAt()}/isDeleted`, null);
  drawPicture.mockResolvedValue(PICTURE);
  const next = await order();
  expect(next).not.toBe(taskId);
  await untilDrawn(next);
  expect((await readRecord())!.sceneImageUrl).toBeTruthy();
});

test('on a full device nobody waits for another try, and the reason is told', async () => {
  jest.spyOn(disk, 'keepFile').mockRejectedValueOnce(new Error('the disk is full'));
  const taskId = await order();
  await untilDrawn(taskId);
  expect(drawPicture).toHaveBeenCalledTimes(1);
  expect(readTask(taskId)).toMatchObject({
    status: 'failed',
    refundedPoints: 200,
    failure: 'common.error.storage',
  });
  expect(balance()).toBe(1000);
});

test('a reply that is not stored yet gets its picture all the same', async () => {
  const messages = await readMessages();
  const record = await readRecord();
  await putInTree(recordAt(), null);
  const { interactionKey: _none, ...reply } = messages.at(-1)!;
  const taskId = await getGenerateChatSceneImageUseCase().execute(account, {
    messages: [...messages.slice(0, -1), reply],
    messageId: 'b',
    character: (await characterRepository.read(account, sessionId))!,
    speaker: null,
    verdict: { romance: true, mature: false },
  });
  // It has been looked for by then.
  await until(() => look(({ documents }) => documents.list('jobs').some(({ data }) => data.holder)));
  await settle();
  await putInTree(recordAt('c'), record);
  await untilDrawn(taskId);
  expect(await readRecord('c')).toMatchObject({ sceneImageUrl: readTask(taskId).imageUrl });
  expect(await readRecord()).toBeNull();
});

test('an emptied chat keeps none of its pictures', async () => {
  const taskId = await order();
  await untilDrawn(taskId);
  const { imageUrl } = readTask(taskId);
  await putInTree(`users/${account.userId}/chatSessions/${sessionId}/interactions`, null);
  await untilDone(() => !readTask(taskId));
  expect([readTask(taskId), await server.readFile(imageUrl)]).toEqual([undefined, undefined]);
});

describe('a film', () => {
  const animate = async () =>
    getGenerateSceneVideoUseCase().execute(
      account,
      sessionId,
      (await readMessages()).at(-1)!,
      DEFAULT_SCENE_VIDEO_OPTIONS,
    );
  const untilFilmed = () => untilDone(async () => (await readRecord())!.sceneVideoStatus !== 'pending');
  beforeEach(async () => untilDrawn(await order()));

  test('is made of the picture, once, and paid once', async () => {
    await animate();
    expect(await readRecord()).toMatchObject({ sceneVideoStatus: 'pending', sceneVideoRefundedPoints: 0 });
    await expect(animate()).rejects.toThrow('ALREADY_FILMED');
    expect(balance()).toBe(0);
    await untilFilmed();
    const { sceneVideoUrl = '', ...record } = (await readRecord())!;
    expect(record).toMatchObject({ sceneVideoStatus: 'completed', sceneVideoSettings: { withAudio: false } });
    expect(await server.readFile(sceneVideoUrl)).toMatchObject({ contentType: 'video/mp4' });
    // The same face, with other eyes.
    expect(film.mock.calls[0]![0].stills.length).toBeGreaterThan(1);
  });

  test('that fails gives its points back, and can be ordered again', async () => {
    film.mockRejectedValueOnce(new FunctionError('internal', 'NO_FILM'));
    await animate();
    await untilFilmed();
    expect(await readRecord()).toMatchObject({ sceneVideoStatus: 'failed', sceneVideoRefundedPoints: 800 });
    expect(balance()).toBe(800);
    await animate();
    expect(await readRecord()).toMatchObject({ sceneVideoStatus: 'pending', sceneVideoRefundedPoints: 0 });
    await untilFilmed();
    expect((await readRecord())!.sceneVideoUrl).toBeTruthy();
  });

  test('is refused before its price where nothing can make it', async () => {
    canFilm.mockResolvedValue(false);
    await expect(animate()).rejects.toThrow('chat.sceneVideo.unavailable');
    expect(balance()).toBe(800);
  });
});
