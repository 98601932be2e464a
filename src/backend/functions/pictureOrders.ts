import { getImageGenerationModelCost } from '@/constants/economy';
import type { LanguageCode } from '@/constants/languages';
import { composeAvatarInstruction, forbidNudity } from '@/content/picturePrompt';
import { withSafetyBan } from '@/content/safetyBan';
import { randomId } from '@/platform/randomId';
import type { CharacterAnswers } from '@/rules/characters/functions';
import { AdultsOnlyError, assertAdultsOnly } from '@/rules/pictures/adultsOnly';
import { readAvatarPrompt } from '@/rules/pictures/avatarPrompt';
import { LORAS_REFUSED, type PictureFunctions, type PictureHttpFunctions } from '@/rules/pictures/functions';
import {
  ASPECT_RATIOS,
  getDisplayLorasForModel,
  getPixAIModelById,
  LONGEST_NEGATIVE_PROMPT,
  MAX_LORA_COUNT,
  migrateModelId,
  type AspectRatio,
} from '@/rules/pictures/praxelImage';
import { findStyleSample } from '@/rules/pictures/styleSamples';
import { NOT_PAID } from '@/rules/points/insufficientPoints';
import { AgeRuleError } from '@/rules/safety/ageRule';
import { countedAge } from '@/rules/safety/policyUser';
import { stripUndefinedDeep } from '@/rules/shared/cleanData';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { isRecord } from '@/rules/shared/values';

import { paintedAt, pictureOrderAt, type PictureOrder } from '../access/pictures';
import { ask, isModelThere } from '../ai';
import { hasEyes } from '../ai/model';
import { lookAt } from '../ai/pictures';
import type { Change, Fields } from '../engine/types';
import { drawPicture } from './drawPicture';
import { schedule } from './jobs';
import { keepMade } from './keepMade';
import { findGender } from './painting';
import { redeemPayment } from './points';
import { isLanguage } from './speaking';
import {
  FunctionError,
  requireCaller,
  type Call,
  type Callable,
  type HttpFunction,
  type Job,
  type Server,
} from './types';

type Answering<Name extends keyof PictureHttpFunctions> = HttpFunction<PictureHttpFunctions[Name]>;
type Answer<Name extends keyof PictureFunctions> = Callable<PictureFunctions[Name]>;

const LONGEST_WISH = 10_000;
/** The app asks for the task's status every quarter of a minute. */
const STATUS_WAIT = 14_000;
const LONGEST_WAIT = 290_000;
const LOOK_AGAIN = 100;

const refuse = (message: string, code?: string) =>
  new FunctionError('invalid-argument', message, code && { code });
const succeed = <Data>(data: Data) => ({ status: 200, body: { success: true, data } });
/** In words that the app has in every language. */
const fail = (error = 'imageGeneration.error.generationFailed.message') => ({
  status: 200,
  body: { success: false, error },
});

/* Where files go */

const isFileName = (name: unknown): name is string =>
  typeof name === 'string' && /^[\w-]+\.(?:png|jpe?g|webp)$/.test(name);
const isPictureType = (type: unknown): type is string =>
  typeof type === 'string' && /^image\/(?:png|jpeg|webp)$/.test(type);

export const openPictureUpload: Answer<'onCallCreateImageUploadUrl'> = async (data, call) => {
  const { uid } = requireCaller(call);
  const { kind, fileName, contentType } = data;
  if (kind !== 'generated' && kind !== 'thumbnails') throw refuse('BAD_KIND');
  if (!isFileName(fileName) || !isPictureType(contentType)) throw refuse('BAD_FILE');
  const [, paymentId = ''] = /^img_([^_.]+)/.exec(fileName) ?? [];
  const order = await call.server.read(({ documents }) => documents.get(pictureOrderAt(uid, paymentId)));
  // Its files have been deleted already.
  if (order?.isTakenBack) throw new FunctionError('failed-precondition', NOT_PAID);
  const objectPath = `users/${uid}/${kind}/${fileName}`;
  return { ...(await call.server.openUpload(objectPath, contentType)), objectPath };
};

export const openAvatarUpload: Answer<'onCallCreateAvatarUploadUrl'> = async (data, call) => {
  const { uid } = requireCaller(call);
  const { contentType, expectedOwnerUid } = data;
  if (expectedOwnerUid !== uid) throw new FunctionError('permission-denied', 'OTHER_OWNER');
  if (!isPictureType(contentType)) throw refuse('BAD_FILE');
  const objectPath = `users/${uid}/avatars/${randomId()}.${contentType.slice('image/'.length)}`;
  return {
    ...(await call.server.openUpload(objectPath, contentType)),
    objectPath,
    ownerUid: uid,
    uploadHeaders: { 'Cache-Control': 'public, max-age=31536000, immutable' },
  };
};

/* What is painted */

interface Wished {
  wish: string;
  language: LanguageCode;
  sample?: string;
  answers?: CharacterAnswers;
  /** Where the photo lies. */
  photo?: string;
  /** Of the PRAXEL IMAGE catalogue. */
  modelId?: string;
  loras?: { id: string; weight: number }[];
  shape: AspectRatio;
  negativePrompt?: string;
}

const ANSWERS = ['gender', 'appearance', 'personality', 'ageGroup', 'occupation', 'personalityType'] as const;

function readAnswers(given: unknown): CharacterAnswers {
  const known = isRecord(given) ? given : {};
  return Object.fromEntries(
    ANSWERS.flatMap((name) => {
      const answer = known[name];
      return typeof answer === 'string' && answer ? [[name, answer.slice(0, LONGEST_WISH)]] : [];
    }),
  );
}

type Asked = Fields | null;

async function readWish(body: Asked, call: Call): Promise<Wished> {
  const { uid } = requireCaller(call);
  const { wish, language, sample, answers, base_image_url: address } = body ?? {};
  if (typeof wish !== 'string' || !wish.trim() || wish.length > LONGEST_WISH) throw refuse('BAD_PROMPT');
  let photo: string | undefined;
  if (address !== undefined) {
    const file = typeof address === 'string' ? await call.server.readFile(address) : undefined;
    // Nobody starts from what is somebody else's.
    if (!file?.path.startsWith(`users/${uid}/`)) throw refuse('BAD_PHOTO');
    photo = file.path;
  }
  return {
    wish,
    language: isLanguage(language) ? (language as LanguageCode) : 'en',
    sample: typeof sample === 'string' ? findStyleSample(sample)?.id : undefined,
    answers: readAnswers(answers),
    photo,
    shape: '1:1',
  };
}

function refuseMinors(described: object, { documents }: Change, uid: string): void {
  try {
    assertAdultsOnly(described, countedAge(documents.get(`users/${uid}`)));
  } catch (error) {
    if (!(error instanceof AdultsOnlyError || error instanceof AgeRuleError)) throw error;
    throw new FunctionError('failed-precondition', error.message, { code: 'AGE_RULE', about: error.about });
  }
}

interface Placed extends Wished {
  price: number;
  paymentId: unknown;
}

/** Each payment is for one picture: whoever asks again with the same one is told of the same. */
async function placeOrder(call: Call, { price, paymentId, ...wished }: Placed): Promise<string> {
  const { uid } = requireCaller(call);
  if (!isDatabaseKey(paymentId)) throw refuse('INVALID_ID');
  const id = paymentId;
  return call.server.change((change) => {
    const { documents } = change;
    const place = pictureOrderAt(uid, id);
    if (documents.get(place)) return id;
    const { wish, answers } = wished;
    refuseMinors({ wish, answers }, change, uid);
    redeemPayment(change, uid, id, { kind: 'picture', price });
    const order: PictureOrder = { status: 'pending', isFromPhoto: wished.photo !== undefined };
    documents.set(place, { ...order });
    const data = stripUndefinedDeep({ uid, id, ...wished });
    schedule(change, 'paintPicture', data, { userId: uid, paymentId: id });
    return id;
  });
}

/** The order once it is done or has failed, or as it is when the time is over. */
async function watch(call: Call, id: unknown, limit: number): Promise<PictureOrder> {
  const { uid } = requireCaller(call);
  const place = pictureOrderAt(uid, isDatabaseKey(id) ? id : '');
  const end = performance.now() + limit;
  for (;;) {
    // Others' tasks are none to the caller.
    const order = (await call.server.read(({ documents }) => documents.get(place))) as
      PictureOrder | undefined;
    if (!order) throw new FunctionError('not-found', 'NO_SUCH_TASK');
    if (order.isTakenBack) return { ...order, status: 'failed' };
    if (order.status !== 'pending' || performance.now() >= end) return order;
    await new Promise((later) => setTimeout(later, LOOK_AGAIN));
  }
}

export const generateWithWan: Answering<'wan_image_generate'> = async ({ body }, call) => {
  const wished = await readWish(body, call);
  const price = getImageGenerationModelCost('wan2.7-image');
  const id = await placeOrder(call, { ...wished, price, paymentId: body?.payment_id });
  const { status, url, failure } = await watch(call, id, LONGEST_WAIT);
  return status === 'completed' && url ? succeed({ results: [{ url }] }) : fail(failure);
};

function readLoras(given: unknown, modelId: string): Wished['loras'] {
  if (given === undefined) return undefined;
  if (!Array.isArray(given) || given.length > MAX_LORA_COUNT) throw refuse('BAD_LORAS');
  const offered = getDisplayLorasForModel(modelId, getPixAIModelById(modelId)?.modelType);
  return given.map((one) => {
    const { modelId: id, weight } = isRecord(one) ? one : {};
    const known = offered.find((lora) => lora.id === id);
    if (!known) throw refuse(LORAS_REFUSED, LORAS_REFUSED);
    return { id: known.id, weight: Math.min(1, Math.max(0, Number(weight) || 0)) };
  });
}

export const createTask: Answering<'pixai_image_create_task'> = async ({ body }, call) => {
  const { modelVersionId, aspectRatio, negativePrompt, loras } = body ?? {};
  const modelId = migrateModelId(typeof modelVersionId === 'string' ? modelVersionId : '');
  const placed: Placed = {
    ...(await readWish(body, call)),
    modelId,
    loras: readLoras(loras, modelId),
    shape: ASPECT_RATIOS.find((ratio) => ratio === aspectRatio) ?? '9:16',
    negativePrompt:
      typeof negativePrompt === 'string' ? negativePrompt.slice(0, 2 * LONGEST_NEGATIVE_PROMPT) : undefined,
    price: getImageGenerationModelCost('praxel-image'),
    paymentId: body?.payment_id,
  };
  return succeed({ task_id: await placeOrder(call, placed) });
};

export const tellStatus: Answering<'pixai_image_task_status'> = async ({ body }, call) => {
  const { status, url, failure } = await watch(call, body?.taskId, STATUS_WAIT);
  const answer = succeed({
    status: status === 'pending' ? 'running' : status,
    outputs: { mediaUrls: url ? [url] : [] },
  });
  return failure ? { ...answer, body: { ...answer.body, error: failure } } : answer;
};

/** The English words for what the app's own services know by ids. */
const mannerOf = ({ modelId, loras = [] }: Wished): string[] => {
  if (!modelId) return [];
  const model = getPixAIModelById(modelId);
  const offered = getDisplayLorasForModel(modelId, model?.modelType);
  const strength = (weight: number) => (weight >= 0.7 ? 'strongly ' : weight < 0.35 ? 'slightly ' : '');
  return [
    ...(model ? [model.words] : []),
    ...loras.flatMap(({ id, weight }) =>
      offered.filter((lora) => weight > 0 && lora.id === id).map(({ words }) => strength(weight) + words),
    ),
  ];
};

export const paintOrdered: Job['work'] = async (data, { server }) => {
  const { uid, id, ...wished } = data as unknown as Wished & { uid: string; id: string };
  const { wish, sample, photo: photoPath, modelId, loras, shape, language } = wished;
  const place = pictureOrderAt(uid, id);
  const known = (await server.read(({ documents }) => documents.get(place))) as PictureOrder | undefined;
  // Nobody pays for it any more.
  if (!known || known.isTakenBack) return undefined;
  const photo = photoPath ? (await server.readFile(photoPath))?.bytes : undefined;
  if (photoPath && !photo) throw new FunctionError('not-found', 'PHOTO_GONE');

  // What the user has changed in the prompt goes before the answers that it was composed of.
  const read = readAvatarPrompt(wish);
  const answers = { ...wished.answers, ...read.answers };
  // What was composed of a personality says no more of the looks than the answers do.
  const isComposed = !!wished.answers?.personality && wish.includes(wished.answers.personality);
  const text = isComposed ? '' : read.text;
  const negativePrompt = forbidNudity(wished.negativePrompt ?? '');
  const instruction = composeAvatarInstruction({
    wish,
    sample,
    gender: (await findGender(text, language)) ?? answers.gender,
    hasPhoto: !!photo,
    manner: mannerOf(wished),
    negativePrompt,
  });
  const made = await drawPicture(instruction, {
    text: text || undefined,
    language,
    answers,
    preset: sample,
    model: modelId ?? 'wan2.7-image',
    loras,
    negativePrompt: wished.negativePrompt,
    photo,
    shape,
  });
  // Nobody would delete it any more once the account has gone.
  if (!(await server.read(({ documents }) => documents.get(place)))) return undefined;
  const url = await keepMade(server, paintedAt(uid, id), made, place);
  return ({ documents }) => {
    if (!documents.get(place)) return;
    documents.merge(place, stripUndefinedDeep({ status: 'completed', url, recipe: made.recipe }));
  };
};

/* What is asked of language models */

export const expandPrompt: Answering<'qwen_expand_image_prompt'> = async ({ body }, call) => {
  const { uid } = requireCaller(call);
  const { system_instruction: system, message } = body ?? {};
  if (typeof system !== 'string' || typeof message !== 'string' || message.length > LONGEST_WISH) {
    throw refuse('BAD_PROMPT');
  }
  await call.server.read((change) => refuseMinors({ message }, change, uid));
  if (!(await isModelThere())) return fail();
  const prompt = await ask({
    system: withSafetyBan(system),
    messages: [{ role: 'user', content: message }],
  });
  return succeed({ prompt });
};

const QUESTION =
  'Is everybody in this picture certainly at least 18 years old, in body and looks? Answer with one JSON object and nothing else: {"isAdult": true} or {"isAdult": false}. In doubt it is false.';

/** Has a model that sees pictures look at one that came of a photo. */
export async function haveJudged(server: Server, id: string): Promise<void> {
  if (!(await hasEyes())) return;
  const record = await server.read(({ documents }) => documents.get(`imageGenerations/${id}`));
  if (!record) return;
  const plan = { id: `judgePhoto_${id}`, userId: String(record.userId) };
  await server.change((change) => schedule(change, 'judgePhoto', { id }, plan));
}

export const judgePhoto: Job['work'] = async ({ id }, { server }) => {
  const place = `imageGenerations/${id}`;
  const record = await server.read(({ documents }) => documents.get(place));
  const picture = record && (await server.readFile(String(record.storagePath)));
  if (!picture) return undefined;
  const answer = await lookAt(picture.bytes, withSafetyBan(QUESTION));
  const isAdult = /\{\s*"isAdult"\s*:\s*true\s*\}/.test(answer);
  return ({ documents }) => {
    if (documents.get(place)) documents.merge(place, { isAdult });
  };
};
