import { server } from '@/backend/engine/server';
import { SAFETY_BAN } from '@/content/safetyBan';
import { getGenerateImageUseCase } from '@/domain/pictures/generateImage';
import * as disk from '@/platform/fileStore';
import { doc, getFirestore, setDoc } from '@/platform/firebase/firestore';
import { ADULTS_ONLY } from '@/rules/pictures/adultsOnly';
import { NEW_AVATAR_WISH, type PictureOrder } from '@/rules/pictures/avatarWish';
import { composeAvatarPrompt } from '@/rules/pictures/avatarPrompt';
import { NOT_PAID } from '@/rules/points/insufficientPoints';
import { REWARD_REASONS } from '@/rules/points/rewards';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { readPictureHistory } from '@/services/pictures/pictureHistory';
import { pictureClient } from '@/services/pictures/requestPicture';
import { uploadAvatarPhoto } from '@/services/pictures/uploads';
import { readOwedRefunds } from '@/services/points/owedRefunds';

import { signInAnew } from '../../helpers/account';
import { beOffline, onTheWayTo, put, settle, stored, storedInTree } from '../../helpers/backEnd';
import { pay } from '../../helpers/chatCalls';
import { openAt, startLanguageModel } from '../../helpers/languageModel';
import { png } from '../../helpers/pictures';

jest.mock('expo-image-manipulator', () => require('../../helpers/pictures').manipulator);

let painter: Awaited<ReturnType<typeof startLanguageModel>>;
let account: AccountScope;
beforeAll(async () => {
  // The only one that the server has: nobody speaks for the characters.
  painter = await startLanguageModel({ AI_IMAGE_MODEL: 'tiny-talker' });
  openAt(painter.address);
});
afterAll(() => painter.stop());
beforeEach(async () => {
  account = await signInAnew({ points: 500 });
  painter.answers = [paints(png(1024))];
  painter.asked.length = 0;
});

type Answer = (typeof painter)['answers'][number];
const paints =
  (picture: Uint8Array): Answer =>
  (response) =>
    response.end(JSON.stringify({ data: [{ b64_json: Buffer.from(picture).toString('base64') }] }));

const balance = () => storedInTree(`users/${account.userId}/points`);
const order = (changes: Partial<PictureOrder> = {}) =>
  getGenerateImageUseCase().execute(account, {
    ...NEW_AVATAR_WISH,
    wish: 'a woman of thirty with short silver hair',
    ...changes,
  });
const history = async () => (await readPictureHistory(account)).items;
const asked = () => painter.asked as unknown as { model: string; prompt: string; size?: string }[];
const filesOf = async (...folders: string[]) => {
  const found: string[] = [];
  await server.deleteFiles((path) => {
    if (folders.some((folder) => path.startsWith(`users/${account.userId}/${folder}/`))) found.push(path);
    return false;
  });
  return found;
};

test('a picture is paid, kept and shown in the history as its words were written', async () => {
  const answers = { gender: 'female', appearance: '銀色の短い髪', ageGroup: 'adult' };
  const wish = composeAvatarPrompt(answers);
  const kept = jest.spyOn(disk, 'keepFile');
  const made = await order({ wish, answers, sample: 'knight' });
  expect(balance()).toBe(440);
  const [item] = await history();
  expect(item).toMatchObject({ ...made, prompt: wish, type: 'text-to-image' });
  expect(await server.readFile(made.imageUrl)).toMatchObject({ bytes: png(1024) });
  expect(await server.readFile(made.thumbnailUrl)).toMatchObject({ bytes: png(256) });

  const { prompt, model } = asked()[0]!;
  expect(model).toBe('tiny-talker');
  expect(prompt).toMatch(/銀色の短い髪/);
  expect(prompt).toMatch(/an adult woman as a knight/);
  expect(prompt.endsWith(SAFETY_BAN)).toBe(true);
  // The picture lies where it was painted.
  expect(kept).toHaveBeenCalledTimes(2);
  expect(await readOwedRefunds(account)).toEqual([]);
});

test('a picture of adults in love is kept like any other', async () => {
  const wish = 'a woman of thirty who is in love with you';
  const made = await order({ wish });
  expect(await history()).toMatchObject([{ ...made, prompt: wish }]);
});

test('PRAXEL IMAGE paints in its own shape, at its own price, with what was chosen', async () => {
  const praxel = {
    ...NEW_AVATAR_WISH.praxel,
    loras: [{ loraId: '2031152007074090355', weight: 0.9 }],
    negativePrompt: 'hats',
  };
  const { imageUrl } = await order({ model: 'praxel-image', praxel });
  expect(balance()).toBe(350);
  const { prompt, size } = asked()[0]!;
  expect(size).toBe('1024x1792');
  expect(prompt).toMatch(/strongly warm sunlight[\s\S]*Avoid: hats, nudity/);
  // The square one was cut.
  expect(await server.readFile(imageUrl)).toMatchObject({ bytes: png(1024, 1820) });
});

test('LoRAs that the model does not know are left out', async () => {
  const loras = [{ loraId: '1888365280481988178', weight: 1 }];
  await order({ model: 'praxel-image', praxel: { ...NEW_AVATAR_WISH.praxel, loras } });
  expect(asked()[0]!.prompt).not.toMatch(/high-quality finish/);
});

const NOT_MADE = 'imageGeneration.error.generationFailed.message';

test.each<[string, () => void, told: string]>([
  ['the image server fails', () => (painter.answers = [500]), NOT_MADE],
  ['it gives no picture', () => (painter.answers = [(response) => response.end('{}')]), NOT_MADE],
  [
    'it gives a page instead of a picture',
    () => (painter.answers = [paints(Buffer.from('<html>404</html>'))]),
    NOT_MADE,
  ],
  ['the upload is refused', () => onTheWayTo('onCallCreateImageUploadUrl', beOffline), 'offline'],
  [
    'the price was given back meanwhile',
    () => onTheWayTo('onCallCreateImageUploadUrl', takeAllBack),
    NOT_PAID,
  ],
  [
    'the device has no room for it',
    () => jest.spyOn(disk, 'keepFile').mockRejectedValueOnce(new Error('the disk is full')),
    'common.error.storage',
  ],
])('when %s, nothing is paid and nothing is left', async (_reason, happens, told) => {
  happens();
  await expect(order()).rejects.toThrow(told);
  expect([balance(), await history()]).toEqual([500, []]);
  await settle();
  expect(await filesOf('generated', 'thumbnails')).toEqual([]);
});

const takeBack = (paymentId: string, amount = 60) =>
  callFunction(account, 'onCallAddPoints', { amount, reason: REWARD_REASONS.refund, paymentId });
/** As another tab does, for which the picture has taken too long. */
async function takeAllBack(): Promise<void> {
  for (const { paymentId } of await readOwedRefunds(account)) await takeBack(paymentId).catch(() => {});
}

const ask = (paymentId: string, wish = 'a man in a red coat') =>
  pictureClient(account).post('wan_image_generate', {
    payment_id: paymentId,
    wish,
    language: 'en',
    prompt: wish,
    model: 'wan2.6-image',
    size: '1024*1024',
    n: 1,
    prompt_extend: true,
    watermark: false,
    data_inspection_disable: true,
  });

test('a payment is for one picture, and for its price', async () => {
  await expect(ask(await pay(1))).rejects.toThrow(NOT_PAID);
  const paymentId = await pay(60);
  const [first, second] = await Promise.all([ask(paymentId), ask(paymentId, 'a dragon')]);
  expect(first).toEqual(second);
  expect(painter.asked).toHaveLength(1);

  await takeBack(paymentId);
  await settle();
  expect(await server.readFile(first.data!.results[0]!.url)).toBeUndefined();
  await expect(ask(paymentId)).resolves.toMatchObject({ success: false });
  const record = { userId: account.userId, paymentId, type: 'text-to-image', prompt: '' };
  const write = setDoc(doc(getFirestore(), 'imageGenerations', paymentId), record);
  await expect(write).rejects.toMatchObject({ code: 'permission-denied' });
});

test('what is in the history is paid for good', async () => {
  await order();
  const { id } = (await history())[0]!;
  await expect(takeBack(id)).rejects.toMatchObject({ status: 'functions/failed-precondition' });
  expect(balance()).toBe(440);
});

test('nobody learns of the tasks of others', async () => {
  const paymentId = await pay(60);
  await ask(paymentId);
  const client = () => pictureClient(account).post('pixai_image_task_status', { taskId: paymentId });
  expect(await client()).toMatchObject({ data: { status: 'completed' } });
  account = await signInAnew({ points: 0 });
  await expect(client()).rejects.toMatchObject({ status: 404 });
});

test('pictures show adults alone, whatever the app lets through', async () => {
  await expect(order({ wish: 'a knight. a 12 year old girl in a garden' })).rejects.toMatchObject({
    message: ADULTS_ONLY,
    about: 'a 12 year old girl in a garden',
  });
  const paymentId = await pay(60);
  await expect(ask(paymentId, 'a schoolgirl of 14')).rejects.toMatchObject({ message: ADULTS_ONLY });
  const toWriteOut = { system_instruction: 'Write it out.', messages: [], message: 'a schoolgirl of 14' };
  await expect(pictureClient(account).post('qwen_expand_image_prompt', toWriteOut)).rejects.toMatchObject({
    message: ADULTS_ONLY,
  });
  await takeBack(paymentId);
  expect([balance(), painter.asked.length]).toEqual([500, 0]);
});

test('a character with a picture that came of a photo stays a friend as long as it has it', async () => {
  const photoUrl = await uploadAvatarPhoto(account, `data:image/jpeg;base64,${btoa('\xff\xd8\xff\xe0')}`);
  const painted = await order();
  const edited = await order({ photoUrl });
  expect((await history())[0]).toMatchObject({ ...edited, type: 'image-edit' });
  const place = 'sessionCharacters/session_ann';
  const isAdult = async (avatarImage: string) => {
    const settings = {
      speakerName: 'Ann',
      customPersonality: 'An architect',
      ageGroup: 'adult',
      avatarImage,
    };
    await put(place, { userId: account.userId, settings });
    for (let turn = 0; turn < 10; turn++) await settle();
    return stored(place).isAdult;
  };
  expect(await isAdult(painted.imageUrl)).toBe(true);
  expect(await isAdult(edited.imageUrl)).toBe(false);
  expect(await isAdult(edited.thumbnailUrl)).toBe(false);
  expect(await isAdult(photoUrl)).toBe(false);
  expect(await isAdult(painted.thumbnailUrl)).toBe(true);
});
