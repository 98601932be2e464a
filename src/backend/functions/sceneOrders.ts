import { REMOTE_DEFAULTS } from '@/constants/remoteDefaults';
import { composeSceneInstruction, readScenePrompt } from '@/content/scenePrompt';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';
import { randomId } from '@/platform/randomId';
import type { ChatInteraction } from '@/rules/chat/messages';
import { toDomainMessage } from '@/rules/chat/records';
import { resolveLocationType, type RPGLocationType } from '@/rules/rpg/places';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { countedAge } from '@/rules/safety/policyUser';
import type { SceneFunctions } from '@/rules/scenes/functions';
import { judgeScene, textsOfScene } from '@/rules/scenes/judgeScene';
import { stripUndefinedDeep } from '@/rules/shared/cleanData';

import { readCustomization } from '../access/ageRule';
import { isModelThere } from '../ai';
import { isPainterThere } from '../ai/model';
import type { Change, Fields } from '../engine/types';
import { readText, readUser, textOf } from './chatRequest';
import { refuseBreach, refusing } from './chatSafety';
import { drawPicture } from './drawPicture';
import { schedule } from './jobs';
import { readChatPolicy } from './judgement';
import { keepMade } from './keepMade';
import type { Line } from './painting';
import { showsStranger } from './photos';
import { charge, refund } from './points';
import {
  assertPrice,
  findKnown,
  findReply,
  readPicture,
  readPlace,
  recordsOf,
  refuse,
  requireReply,
  SCENE_TASKS,
  sceneFile,
  type Place,
  type StoredReply,
} from './sceneReplies';
import { findSpeaker } from './speakers';
import { FunctionError, type Callable, type Job, type Server } from './types';

/** The pictures that the app may start from: the character's, the speaker's, or what the user has made of the speaker. */
function hasPicture(change: Change, uid: string, settings: Fields, address: string): boolean {
  const speaker = findSpeaker(change, textOf(settings.speakerId));
  const customization = readCustomization(change.documents, uid, { settings });
  return [
    settings.avatarImage,
    speaker?.avatarUrl,
    speaker?.avatarThumbnailUrl,
    customization?.customAvatarUrl,
    customization?.customAvatarThumbnailUrl,
  ].includes(address);
}

interface SceneData extends Place {
  taskId: string;
  price: number;
  paymentId: string;
  prompt: string;
  picture: string;
  verdict: ContentVerdict;
  /** What isn't stored yet will be; what was and is gone has been deleted. */
  wasStored: boolean;
}

/** Refuses a talk that can't be shown, and tells whether it makes a picture of friends. */
async function judgeTalk(prompt: string, profileAge: unknown): Promise<boolean> {
  const scene = readScenePrompt(prompt);
  const { isOfFriends } = refusing(() => judgeScene(scene, profileAge));
  // What is harmless line by line may be none as a whole, which a language model sees.
  if (await isModelThere()) await refuseBreach(textsOfScene(scene).join('\n'), profileAge);
  return isOfFriends;
}

export const orderPicture: Callable<SceneFunctions['onCallCreateSceneImageTask']> = async (data, call) => {
  const { place, settings } = await readPlace(data, call);
  const { uid, sessionId, messageId } = place;
  const prompt = readText(data.prompt, 'prompt');
  const picture = readText(data.baseImageUrl, 'baseImageUrl');
  const price = REMOTE_DEFAULTS.scene_image_generation_points_cost;
  const policy = await readChatPolicy(call, sessionId);
  const isOfFriends = await judgeTalk(prompt, countedAge(await readUser(call)));
  return call.server.change((change) => {
    const { documents } = change;
    const orders = documents.list(SCENE_TASKS, { userId: uid, sessionId, messageId });
    const known = orders.find((order) => order.data.status !== 'failed');
    if (known) return { taskId: known.id };
    const reply = findReply(change, place);
    if (reply?.record.sceneImageUrl) throw refuse('ALREADY_DRAWN');
    if (!hasPicture(change, uid, settings, picture)) throw refuse('NOT_THEIR_PICTURE');
    assertPrice(data.pointsCost, price);
    // Nobody has judged whom a photo shows.
    const isFriendly = isOfFriends || showsStranger(change, picture);
    const verdict = isFriendly ? { romance: false, mature: false } : policy;
    const { paymentId } = charge(change, uid, price, 'scene_image');
    const taskId = randomId();
    documents.set(`${SCENE_TASKS}/${taskId}`, {
      userId: uid,
      sessionId,
      messageId,
      status: 'pending',
      prompt,
      createdAt: new Date(call.server.now()),
    });
    const order = { taskId, price, paymentId, prompt, picture, verdict, wasStored: !!reply };
    const scene: SceneData = { ...place, ...order };
    schedule(change, 'drawScene', { ...scene }, { userId: uid, paymentId });
    return { taskId };
  });
};

/** What the painter has for the places of a game. */
const GAME_PLACES: Partial<Record<RPGLocationType, string>> = {
  town: 'oldtown',
  harbor: 'harbour',
  mountain: 'mountains',
  snowfield: 'snow',
  swamp: 'forest',
  river: 'lake',
  waterfall: 'lake',
  volcano: 'mountains',
  temple: 'shrine',
  academy: 'hall',
  laboratory: 'lab',
  battlefield: 'field',
  sky: 'deck',
  road: 'field',
  beach: 'sea',
  night: 'lake',
  starship: 'bridge',
};

/** What may still tell where the two are, when the latest turns don't. */
const REMEMBERED = 12;

/** What the picture is about, the weightiest first: the user's wish, the place of the game, then what was said last. */
function orderLines(prompt: string, earlier: readonly Line[]): Line[] {
  const { direction, place, lines } = readScenePrompt(prompt);
  const type = place ? resolveLocationType({ name: place }) : undefined;
  const typed = type ? [{ text: '', isTheirs: true, place: GAME_PLACES[type] ?? type }] : [];
  const told = place ? [{ text: place, isTheirs: false }] : [];
  // A model's description stands alone.
  const isTalk = lines.some(({ isUser }) => isUser);
  return [
    ...(direction ? [{ text: direction, isTheirs: true }] : []),
    // "The night train" says more than that it is night. Only an old ship may fly between two moons.
    ...(type === 'starship' ? [...typed, ...told] : [...told, ...typed]),
    ...lines.map(({ isUser, text }) => ({ text, isTheirs: !isUser, isReply: isTalk && !isUser })).reverse(),
    ...earlier,
  ];
}

/** What was said before a reply, newest first. */
function readEarlier({ tree }: Change, place: Place, end: number): Line[] {
  const records = Object.values((tree.get(recordsOf(place)) ?? {}) as unknown as ChatInteraction[]);
  return records
    .filter(({ timestamp, isDeleted }) => !isDeleted && Number(timestamp) < end)
    .sort((one, other) => Number(other.timestamp) - Number(one.timestamp))
    .slice(0, REMEMBERED)
    .flatMap((record) => toDomainMessage(record).reverse())
    .map(({ content, role }) => ({ text: content, isTheirs: false, isReply: role !== 'user' }));
}

const STORED_AFTER = [0, 300, 1000, 3000];

/** The reply, which may have been shown before it was stored. */
async function untilStored(server: Server, scene: SceneData): Promise<StoredReply> {
  for (const pause of scene.wasStored ? [0] : STORED_AFTER) {
    if (pause) await new Promise((later) => setTimeout(later, pause));
    const reply = await server.read((change) => findReply(change, scene));
    if (reply) return reply;
  }
  // Without a connection it may take longer.
  throw new FunctionError(scene.wasStored ? 'not-found' : 'unavailable', 'NO_SUCH_REPLY');
}

export const drawScene: Job['work'] = async (data, { server }) => {
  const scene = data as unknown as SceneData;
  const { uid, sessionId, taskId, price, paymentId, prompt, picture, verdict } = scene;
  const place = `${SCENE_TASKS}/${taskId}`;
  const reply = await untilStored(server, scene);
  const known = await findKnown(server, picture);
  const needsPicture = !known || (await isPainterThere());
  const photo = needsPicture ? await readPicture(server, picture) : undefined;
  // Nobody pays for a stranger.
  if (!known && !photo) throw new FunctionError('unavailable', 'NO_PICTURE');
  const character = await server.read(({ documents }) => documents.get(`sessionCharacters/${sessionId}`));
  const gender = textOf((character?.settings as Fields | undefined)?.gender);
  const earlier = await server.read((change) => readEarlier(change, scene, Number(reply.record.timestamp)));
  const instruction = composeSceneInstruction({
    ...readScenePrompt(prompt),
    gender,
    verdict,
    hasPicture: !!photo,
  });
  const made = await drawPicture(instruction, {
    talk: orderLines(prompt, earlier),
    language: resolveDeviceLanguage(),
    answers: known ? undefined : { gender },
    known,
    photo,
    shape: '16:9',
  });
  // Nobody would delete it any more once the chat or the account has gone.
  await requireReply(server, scene);
  const imageUrl = await keepMade(server, sceneFile(scene, `${taskId}.png`), made, place);
  return (change) => {
    const { documents, tree } = change;
    const now = findReply(change, scene);
    if (!now) {
      refund(change, uid, paymentId);
      if (documents.get(place)) documents.merge(place, { status: 'failed', refundedPoints: price });
      return;
    }
    tree.set(`${now.path}/sceneImageUrl`, imageUrl);
    tree.set(`${now.path}/sceneImagePrompt`, prompt);
    documents.merge(
      place,
      stripUndefinedDeep({
        status: 'completed',
        imageUrl,
        recipe: made.recipe,
        metadata: { storageType: 'firebase-storage' },
      }),
    );
  };
};
