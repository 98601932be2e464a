import { calculateSceneVideoCost } from '@/constants/economy';
import { REMOTE_DEFAULTS } from '@/constants/remoteDefaults';
import { canFilm, film, type FilmOrder, type Still } from '@/platform/film';
import { randomId } from '@/platform/randomId';
import { judgePicture } from '@/rules/safety/ageRule';
import { countedAge } from '@/rules/safety/policyUser';
import { NO_FILMS, type SceneFunctions } from '@/rules/scenes/functions';
import {
  findSceneVideoMotion,
  getSceneVideoMotions,
  sanitizeSceneVideoMotionNote,
  type SceneVideoMotion,
  type SceneVideoOptions,
} from '@/rules/scenes/video';
import { isRecord } from '@/rules/shared/values';

import { readUser, textOf } from './chatRequest';
import { refusing } from './chatSafety';
import { schedule } from './jobs';
import { readChatPolicy } from './judgement';
import { keepMade } from './keepMade';
import { paintMoment, type Moment, type Recipe } from './painting';
import { charge, refund } from './points';
import {
  assertPrice,
  findKnown,
  findReply,
  readPicture,
  readPlace,
  refuse,
  requireReply,
  SCENE_TASKS,
  sceneFile,
  type Place,
} from './sceneReplies';
import { FunctionError, type Callable, type Job } from './types';

interface FilmData extends Place {
  /** Where the reply is stored. */
  record: string;
  picture: string;
  price: number;
  paymentId: string;
  options: Omit<SceneVideoOptions, 'motionNote'>;
}

const VIDEO_PRICES = {
  baseCost: REMOTE_DEFAULTS.chat_scene_video_base_cost,
  hdSurcharge: REMOTE_DEFAULTS.chat_scene_video_1080p_surcharge,
  longSurcharge: REMOTE_DEFAULTS.chat_scene_video_10s_surcharge,
};

const RESOLUTIONS = ['480p', '720p'] as const;
const DURATIONS = [5, 8] as const;

const notOffered = () => new FunctionError('invalid-argument', 'NOT_OFFERED');

export const orderFilm: Callable<SceneFunctions['onCallCreateSceneVideoTask']> = async (data, call) => {
  const { place } = await readPlace(data, call);
  const { uid, sessionId } = place;
  const resolution = RESOLUTIONS.find((one) => one === data.resolution);
  const duration = DURATIONS.find((one) => one === data.duration);
  const { romance } = await readChatPolicy(call, sessionId);
  if (!resolution || !duration) throw notOffered();
  const motionNote = sanitizeSceneVideoMotionNote(textOf(data.motionNote));
  const age = countedAge(await readUser(call));
  const { isOfFriends } = refusing(() => judgePicture({ motionNote }, age));
  if (!(await canFilm(resolution))) {
    throw new FunctionError('failed-precondition', NO_FILMS, { code: NO_FILMS });
  }
  const price = calculateSceneVideoCost(VIDEO_PRICES, resolution, duration);
  return call.server.change((change) => {
    const { tree } = change;
    const reply = findReply(change, place);
    const { record } = reply ?? {};
    const picture = record?.sceneImageUrl;
    // Records are the app's to write: only what was drawn here is filmed.
    const [task] = change.documents.list(SCENE_TASKS, { userId: uid, imageUrl: picture });
    if (!reply || !record || !picture || picture !== data.sceneImageUrl || !task) throw refuse('NO_PICTURE');
    const hasFace = isRecord(task.data.recipe);
    const offered = getSceneVideoMotions(romance, hasFace);
    const motionPreset = offered.find((motion) => motion === data.motionPreset);
    if (!motionPreset) throw notOffered();
    if (record.sceneVideoUrl || record.sceneVideoStatus === 'pending') {
      throw new FunctionError('already-exists', 'ALREADY_FILMED');
    }
    assertPrice(data.pointsCost, price);
    const { paymentId } = charge(change, uid, price, 'scene_video');
    const requestedAt = call.server.now();
    const request = { resolution, duration, motionPreset, motionNote, requestedAt };
    tree.set(`${reply.path}/sceneVideoStatus`, 'pending');
    tree.set(`${reply.path}/sceneVideoRequest`, request);
    // What is only removed stays in the app.
    tree.set(`${reply.path}/sceneVideoRefundedPoints`, 0);
    // Whoever leaves the choice to the film may have written what they wish for.
    const shown = getSceneVideoMotions(romance && !isOfFriends, hasFace);
    const chosen = shown.includes(motionPreset) ? motionPreset : 'auto';
    const named = chosen === 'auto' ? findSceneVideoMotion(motionNote, shown) : undefined;
    const options = { resolution, duration, motionPreset: named ?? chosen };
    const scene: FilmData = {
      ...place,
      record: reply.path,
      picture,
      price,
      paymentId,
      options,
    };
    schedule(change, 'filmScene', { ...scene }, { userId: uid, paymentId });
    return null;
  });
};

interface Motion {
  camera: FilmOrder['camera'];
  /** What the face does, and from where to where of the film. */
  moments: (Pick<Still, 'from' | 'to' | 'soft'> & { face: Moment })[];
}

const blinkAt = (from: number) => ({ face: { eyes: 'closed' } as const, from, to: from + 0.035, soft: 0.01 });

const MOTIONS: Record<SceneVideoMotion, Motion> = {
  auto: {
    camera: 'around',
    moments: [blinkAt(0.14), { face: { eyes: 'happy', mouth: 'open' }, from: 0.42, to: 0.74, soft: 0.04 }],
  },
  smile: {
    camera: 'around',
    moments: [blinkAt(0.12), { face: { eyes: 'happy', mouth: 'open' }, from: 0.26, to: 0.84, soft: 0.06 }],
  },
  look_back: {
    camera: 'around',
    moments: [
      { face: { eyes: 'aside' }, from: 0.06, to: 0.42, soft: 0.03 },
      blinkAt(0.42),
      { face: { mouth: 'open' }, from: 0.5, to: 0.88, soft: 0.05 },
    ],
  },
  approach: {
    camera: 'closer',
    moments: [blinkAt(0.2), { face: { mouth: 'open' }, from: 0.36, to: 0.7, soft: 0.06 }],
  },
  wink: {
    camera: 'around',
    moments: [blinkAt(0.12), { face: { eyes: 'wink', mouth: 'open' }, from: 0.4, to: 0.54, soft: 0.025 }],
  },
  breeze: { camera: 'breeze', moments: [blinkAt(0.2), blinkAt(0.64)] },
};

export const filmScene: Job['work'] = async (data, { server }) => {
  const scene = data as unknown as FilmData;
  const { uid, record, picture, paymentId, options } = scene;
  const { motionPreset, resolution, duration } = options;
  await requireReply(server, scene);
  const first = await readPicture(server, picture);
  if (!first) throw new FunctionError('not-found', 'NO_PICTURE');
  const { camera, moments } = MOTIONS[motionPreset];
  // Who paints from words alone can't paint the same face again: then camera and light move.
  const recipe = (await findKnown(server, picture)) as Recipe | undefined;
  const stills: Still[] = [{ picture: first }];
  for (const { face, ...when } of recipe ? moments : []) {
    stills.push({ picture: (await paintMoment(recipe!, face)).bytes, ...when });
  }
  const bytes = await film({ stills, camera, resolution, duration });
  await requireReply(server, scene);
  const made = { bytes, contentType: 'video/mp4' };
  const sceneVideoUrl = await keepMade(server, sceneFile(scene, `${randomId()}.mp4`), made);
  return (change) => {
    const { tree } = change;
    if (findReply(change, scene)?.path !== record) {
      refund(change, uid, paymentId);
      return;
    }
    tree.set(`${record}/sceneVideoUrl`, sceneVideoUrl);
    tree.set(`${record}/sceneVideoSettings`, { withAudio: false, resolution, duration });
    tree.set(`${record}/sceneVideoStatus`, 'completed');
  };
};
