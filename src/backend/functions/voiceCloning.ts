import { REMOTE_DEFAULTS } from '@/constants/remoteDefaults';
import { randomId } from '@/platform/randomId';
import { findVoice } from '@/platform/speech';
import { mayConfirmAge } from '@/rules/safety/contentPolicy';
import { namesMinor, speaksOfMinor } from '@/rules/safety/minorSigns';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { timestampToMillis } from '@/rules/shared/timestamps';
import type { VoiceCloneHttpFunctions } from '@/rules/voices/functions';
import {
  isVoiceName,
  LARGEST_SAMPLE,
  MOST_VOICE_CLONES,
  SAMPLE_TYPES,
  VOICE_CLONE_MODEL,
  type UserVoiceClone,
  type VoiceCloneDocument,
} from '@/rules/voices/voiceClone';

import { isVoiceThere } from '../ai';
import type { Change, Fields } from '../engine/types';
import { callOff, schedule } from './jobs';
import { charge } from './points';
import { isLanguage, say } from './speaking';
import {
  FunctionError,
  requireCaller,
  type FormFile,
  type HttpAnswer,
  type HttpFunction,
  type Job,
} from './types';
import { kindOfSample, measureVoice } from './voiceSample';
import { genderOfHeight, pitchOfHeight, toneByName } from './voiceTone';

type Answering<Name extends keyof VoiceCloneHttpFunctions> = HttpFunction<VoiceCloneHttpFunctions[Name]>;

const BUILDING_TIME = 20_000;
/** So long a recording waits for the voice that is to be made of it. */
const SAMPLE_LIFETIME = 60 * 60 * 1000;
const LIFETIME = 90 * 24 * 60 * 60 * 1000;
const LONGEST_CREATOR_NAME = 100;
const VOICES = ['female', 'male'] as const;
const GENDERS: unknown[] = [...VOICES, 'other'];

const placeOf = (id: string) => `userVoiceClones/${id}`;
const samplesOf = (uid: string) => `users/${uid}/voiceSamples/`;

const refuse = (message: string) => new FunctionError('invalid-argument', message);
const succeed = <Data>(data: Data) => ({ status: 200, body: { success: true, data } });

interface Found {
  id: string;
  clone: VoiceCloneDocument;
}

const isExpired = ({ status, expiresAt }: VoiceCloneDocument) =>
  status === 'EXPIRED' || timestampToMillis(expiresAt, 0) <= Date.now();

const clonesOf = ({ documents }: Change, userId: string): Found[] =>
  documents
    .list('userVoiceClones', { userId })
    .map(({ id, data }) => ({ id, clone: data as unknown as VoiceCloneDocument }));

/** The clone that is made of this recording. */
function findMade(change: Change, uid: string, path: string): Found | undefined {
  const samples = change.documents.list(`users/${uid}/voiceSamples`, { path });
  return clonesOf(change, uid).find(
    ({ id, clone }) => clone.status !== 'UNDEPLOYED' && samples.some((sample) => sample.id === id),
  );
}

/** The app shows how many of its places are taken. */
const countClones = (change: Change, uid: string): void => {
  const kept = clonesOf(change, uid).filter(({ clone }) => !isExpired(clone));
  change.documents.merge(`users/${uid}`, { voiceCloneCount: kept.length });
};

/** Others' clones are none to the caller. */
function findOwn({ documents }: Change, uid: string, id: unknown): Found {
  const isId = typeof id === 'string' && /^[\w-]+$/.test(id);
  const clone = isId && (documents.get(placeOf(id)) as VoiceCloneDocument | undefined);
  if (!clone || clone.userId !== uid) throw new FunctionError('not-found', 'VOICE_NOT_FOUND');
  return { id, clone };
}

const iso = (time: unknown) => new Date(timestampToMillis(time, 0)).toISOString();

const describe = ({ id, clone }: Found): UserVoiceClone => ({
  id,
  cosyVoiceId: clone.cosyVoiceId,
  name: clone.name,
  status: isExpired(clone) ? 'EXPIRED' : clone.status,
  ...(clone.previewAudioUrl && { previewAudioUrl: clone.previewAudioUrl }),
  isPublic: clone.isPublic,
  gender: clone.gender,
  createdAt: iso(clone.createdAt),
  expiresAt: iso(clone.expiresAt),
});

/** What is stored of the app's wishes. */
function readWishes(body: Fields) {
  const { name, gender = 'other', is_public: isPublic = false, language, creator_name: creator } = body;
  if (!isVoiceName(name) || !GENDERS.includes(gender) || typeof isPublic !== 'boolean') {
    throw refuse('BAD_VOICE');
  }
  const creatorName = typeof creator === 'string' ? creator.slice(0, LONGEST_CREATOR_NAME).trim() : '';
  // Nobody sounds like a child here.
  if (namesMinor(name) || speaksOfMinor(creatorName)) throw refuse('VOICE_OF_MINOR');
  return {
    name: name.trim(),
    gender: gender as string,
    isPublic,
    language: isLanguage(language) ? language : 'ja',
    creatorName,
  };
}

/** In the form in which the engine names its voices. */
function newVoiceId(): string {
  const random = randomId(16);
  return `${VOICE_CLONE_MODEL}-${String(parseInt(random.slice(0, 8), 16) % 1_000_000).padStart(6, '0')}-${random}`;
}

const tooLarge: HttpAnswer<{ success: false; error: string }> = {
  status: 413,
  body: { success: false, error: 'voiceCloning.upload.errors.fileTooLarge' },
};

function refuseMinor({ documents }: Change, uid: string): void {
  if (mayConfirmAge(readPolicyUser(documents.get(`users/${uid}`)))) return;
  throw new FunctionError('permission-denied', 'MINORS_CLONE_NO_VOICE');
}

export const upload: Answering<'user_voice_clone_upload'> = async ({ body }, call) => {
  const { uid } = requireCaller(call);
  const file = body?.file as FormFile | undefined;
  if (!(file?.bytes instanceof Uint8Array)) throw refuse('voiceCloning.upload.errors.noFile');
  if (file.bytes.length > LARGEST_SAMPLE) return tooLarge;
  const kind = kindOfSample(file.bytes);
  if (!kind) throw refuse('voiceCloning.upload.errors.unsupportedFormat');
  const path = `${samplesOf(uid)}${randomId()}.${kind}`;
  await call.server.change((change) => {
    refuseMinor(change, uid);
    schedule(change, 'forgetVoiceSample', { uid, path }, { after: SAMPLE_LIFETIME, userId: uid });
  });
  return succeed({ audio_url: await call.server.saveFile(path, file.bytes, SAMPLE_TYPES[kind]) });
};

export const create: Answering<'user_voice_clone_create'> = async ({ body }, call) => {
  const { uid } = requireCaller(call);
  const wishes = readWishes({ ...body });
  if (body?.is_own_adult_voice !== true) {
    throw new FunctionError('failed-precondition', 'NOT_OWN_ADULT_VOICE');
  }
  const address = body.audio_url;
  const sample = typeof address === 'string' ? await call.server.readFile(address) : undefined;
  if (!sample?.path.startsWith(samplesOf(uid))) {
    throw refuse('voiceCloning.upload.errors.audioUrlNotAccessible');
  }
  // Said now, so that nobody pays for a voice that has nothing of the recording, or can't be heard.
  const height = await measureVoice(sample.bytes);
  if (!height) {
    throw refuse(`voiceCloning.upload.errors.${height === undefined ? 'validationError' : 'noSpeech'}`);
  }
  if (!(await isVoiceThere()) && !(await findVoice(wishes.language))) {
    throw new FunctionError('unavailable', 'NO_VOICE');
  }
  const id = randomId();
  const made = await call.server.change((change) => {
    const { documents } = change;
    // The same request once more, whose answer got lost.
    const earlier = findMade(change, uid, sample.path);
    if (earlier) return earlier;
    refuseMinor(change, uid);
    if (clonesOf(change, uid).filter(({ clone }) => !isExpired(clone)).length >= MOST_VOICE_CLONES) {
      throw new FunctionError('resource-exhausted', 'voiceCloning.storageLimitReached');
    }
    const { paymentId } = charge(change, uid, REMOTE_DEFAULTS.voice_clone_points_cost, 'voice_clone');
    const now = Date.now();
    const clone: VoiceCloneDocument = {
      userId: uid,
      cosyVoiceId: newVoiceId(),
      ...wishes,
      status: 'DEPLOYING',
      createdAt: new Date(now),
      updatedAt: new Date(now),
      expiresAt: new Date(now + LIFETIME),
    };
    documents.set(placeOf(id), { ...clone });
    documents.set(samplesOf(uid) + id, { path: sample.path });
    countClones(change, uid);
    const data = { id, sample: sample.path };
    const building = { after: BUILDING_TIME, userId: uid, paymentId, id: `buildVoiceClone_${id}` };
    schedule(change, 'buildVoiceClone', data, building);
    schedule(change, 'endVoiceClone', { id }, { after: LIFETIME, userId: uid, id: `endVoiceClone_${id}` });
    return { id, clone };
  });
  return succeed({ id: made.id, name: made.clone.name, status: made.clone.status });
};

export const list: Answering<'user_voice_clone_list'> = async ({ query }, call) => {
  const { uid } = requireCaller(call);
  const voices = (await call.server.read((change) => clonesOf(change, uid)))
    .map(describe)
    .filter(({ status }) => status !== 'EXPIRED' || query.include_expired === 'true')
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  return succeed({ voices });
};

export const read: Answering<'user_voice_clone_get'> = async ({ query }, call) => {
  const { uid } = requireCaller(call);
  return succeed(describe(await call.server.read((change) => findOwn(change, uid, query.voice_id))));
};

export const preview: Answering<'user_voice_clone_generate_preview'> = async ({ body }, call) => {
  const { uid } = requireCaller(call);
  const { id, clone } = await call.server.read((change) => findOwn(change, uid, body?.voice_id));
  if (clone.status !== 'OK' || isExpired(clone)) {
    throw new FunctionError('failed-precondition', 'VOICE_NOT_READY');
  }
  const { samples } = await import('../seed/speakers/catalogue');
  const language = isLanguage(body?.language) ? body.language : (clone.language ?? 'ja');
  const { soundsLike, pitch, pace } = { ...toneByName(clone.cosyVoiceId, clone.gender), ...clone };
  const gender = soundsLike ?? clone.gender;
  const text = samples[language as keyof typeof samples].warm;
  const previewAudioUrl = await say(call, uid, { gender, pitch, pace }, text, language);
  await call.server.change((change) => {
    findOwn(change, uid, id);
    change.documents.merge(placeOf(id), { previewAudioUrl });
  });
  return succeed({ preview_audio_url: previewAudioUrl });
};

export const remove: Answering<'user_voice_clone_delete'> = async ({ query }, call) => {
  const { uid } = requireCaller(call);
  const sample = await call.server.read((change) => {
    const { id } = findOwn(change, uid, query.voice_id);
    return change.documents.get(samplesOf(uid) + id)?.path;
  });
  // Nobody keeps the recording of a voice that goes. It comes first, as on a full disk that makes room for the rest.
  if (typeof sample === 'string') await call.server.deleteFile(sample);
  await call.server.change((change) => {
    const { documents } = change;
    const { id } = findOwn(change, uid, query.voice_id);
    [placeOf(id), samplesOf(uid) + id].forEach((place) => documents.delete(place));
    // What was paid for a voice that isn't ready yet comes back.
    [`buildVoiceClone_${id}`, `endVoiceClone_${id}`].forEach((job) => callOff(change, job));
    countClones(change, uid);
  });
  return succeed(null);
};

/** Makes the voice of the recording. */
export const build: Job['work'] = async ({ id, sample }, { server }) => {
  const place = placeOf(String(id));
  const clone = (await server.read(({ documents }) => documents.get(place))) as
    VoiceCloneDocument | undefined;
  const recording = await server.readFile(String(sample));
  if (!clone || !recording) throw new FunctionError('not-found', 'VOICE_SAMPLE_GONE');
  const height = await measureVoice(recording.bytes);
  if (!height) throw new FunctionError('invalid-argument', 'NO_VOICE_HEARD');
  const soundsLike = VOICES.find((gender) => gender === clone.gender) ?? genderOfHeight(height);
  const tone = { ...toneByName(clone.cosyVoiceId, soundsLike), pitch: pitchOfHeight(height), soundsLike };
  return ({ documents }) => {
    if (documents.get(place)) documents.merge(place, { status: 'OK', ...tone });
  };
};

/** Of some recordings no voice is made. */
export const forgetSample: Job['work'] = async (data, { server }) => {
  const [uid, path] = [String(data.uid), String(data.path)];
  if (!(await server.read((change) => findMade(change, uid, path)))) await server.deleteFile(path);
};

export const end: Job['work'] = async ({ id }, { server }) => {
  const place = placeOf(String(id));
  const sample = await server.read(({ documents }) => {
    const userId = documents.get(place)?.userId;
    return userId && documents.get(samplesOf(String(userId)) + id)?.path;
  });
  if (typeof sample === 'string') await server.deleteFile(sample);
  return (change) => {
    const clone = change.documents.get(place);
    if (!clone) return;
    change.documents.merge(place, { status: 'EXPIRED' });
    countClones(change, String(clone.userId));
  };
};
