import i18n, { resolveDeviceLanguage, type TextKey } from '@/i18n';
import { getAuth } from '@/platform/firebase/auth';
import {
  collection,
  doc,
  getFirestore,
  query,
  serverTimestamp,
  where,
  type DocumentData,
} from '@/platform/firebase/firestore';
import { functionsFetch } from '@/platform/firebase/http';
import { formFile } from '@/platform/formFile';
import type { SoundFile } from '@/platform/soundPicker';
import { timestampToMillis } from '@/rules/shared/timestamps';
import type { NewVoiceClone, VoiceCloneHttpFunctions } from '@/rules/voices/functions';
import { getPublicVoiceAdmissionCutoff } from '@/rules/voices/speakerIdentity';
import {
  SAMPLE_TYPES,
  VOICE_CLONE_MODEL,
  type PublicVoiceClone,
  type UserVoiceClone,
} from '@/rules/voices/voiceClone';
import { assertCurrent, until, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import {
  ApiError,
  createApiClient,
  getCloudFunctionsBaseUrl,
  isHttpErrorFallback,
  parseHttpError,
} from '@/services/api';
import { audited } from '@/services/api/audited';
import { clearCompositeCatalog, noteReadyVoices } from '@/services/speakers/compositeCatalogue';

const at = (operation: string) => audited(`services/voice-cloning/UserVoiceCloneService:${operation}`);

const clones = () => collection(getFirestore(), 'userVoiceClones');

const getToken = async () => getAuth().currentUser?.getIdToken();

const clientOf = (account: AccountScope) =>
  createApiClient<VoiceCloneHttpFunctions>(getCloudFunctionsBaseUrl(), {
    getToken,
    assertCurrent: () => assertCurrent(account),
  });

/** What a successful answer holds; any other one is a failure in its own words, or else in these. */
function dataOf<Data>(
  answer: { success: boolean; data?: Data; error?: string } | undefined,
  failed: TextKey,
): Data {
  if (answer?.success === true) return answer.data as Data;
  throw new Error(answer?.error || i18n.t(failed));
}

/** Asks for a change of what the catalogue shows. */
async function changing<Result>(account: AccountScope, work: () => Promise<Result>): Promise<Result> {
  try {
    return await whileCurrent(account, work);
  } finally {
    clearCompositeCatalog();
  }
}

/** Sends the recording that a voice is to be made of, and gives its address at the back end. */
export async function uploadAudio(
  account: AccountScope,
  { address, name }: Pick<SoundFile, 'address' | 'name'>,
): Promise<{ audio_url: string }> {
  const ending = /\.(\w+)$/.exec(name)?.[1]?.toLowerCase() ?? '';
  const type = Object.hasOwn(SAMPLE_TYPES, ending)
    ? SAMPLE_TYPES[ending as keyof typeof SAMPLE_TYPES]
    : SAMPLE_TYPES.wav;
  const token = await whileCurrent(account, getToken);
  if (!token) throw new Error(i18n.t('common.error.unauthenticated'));
  const body = new FormData();
  body.append('file', await whileCurrent(account, () => formFile({ address, name, type })));
  const response = await whileCurrent(account, () =>
    functionsFetch(`${getCloudFunctionsBaseUrl()}/user_voice_clone_upload`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}` },
      body,
    }),
  );
  if (!response.ok) {
    const error = await whileCurrent(account, () => parseHttpError(response));
    if (!isHttpErrorFallback(error)) throw error;
    throw new ApiError(i18n.t('common.error.voice.uploadFailed'), error.status, error.code);
  }
  return dataOf(await whileCurrent(account, () => response.json()), 'common.error.voice.uploadFailed');
}

interface Wishes {
  name: string;
  /** What `uploadAudio` gave. */
  audioUrl: string;
  /** The price that the user has seen. */
  pointsCost: number;
  /** The user's own statement; without it there is no voice. */
  isOwnAdultVoice: boolean;
  gender?: string;
  isPublic?: boolean;
  language?: string;
  creatorName?: string;
}

export const createVoiceClone = (account: AccountScope, wishes: Wishes) =>
  changing(account, async () => {
    const request: NewVoiceClone = {
      name: wishes.name,
      audio_url: wishes.audioUrl,
      target_model: VOICE_CLONE_MODEL,
      voice_clone_points_cost: wishes.pointsCost,
      gender: wishes.gender ?? 'other',
      is_public: wishes.isPublic ?? false,
      language: wishes.language ?? resolveDeviceLanguage(),
      creator_name: wishes.creatorName ?? '',
      is_own_adult_voice: wishes.isOwnAdultVoice,
    };
    const answer = await clientOf(account).post('user_voice_clone_create', request);
    return dataOf(answer, 'common.error.voice.cloneFailed');
  });

const see = (found: UserVoiceClone[]) =>
  noteReadyVoices(found.filter(({ status }) => status === 'OK').map(({ cosyVoiceId }) => cosyVoiceId));

interface Wanted {
  includeExpired?: boolean;
  signal?: AbortSignal;
}

/** Without a look at what the catalogue knows of them. */
export async function readUserVoiceClones(
  account: AccountScope,
  { includeExpired = false, signal }: Wanted = {},
): Promise<UserVoiceClone[]> {
  const client = clientOf(signal ? until(signal, account) : account);
  const answer = await client.get('user_voice_clone_list', { include_expired: includeExpired }, { signal });
  return dataOf(answer, 'common.error.voice.fetchListFailed').voices;
}

/** The user's own, also those under construction. */
export async function getUserVoiceClones(account: AccountScope, wanted?: Wanted): Promise<UserVoiceClone[]> {
  const found = await readUserVoiceClones(account, wanted);
  see(found);
  return found;
}

export async function getUserVoiceClone(account: AccountScope, id: string): Promise<UserVoiceClone | null> {
  try {
    const answer = await clientOf(account).get('user_voice_clone_get', { voice_id: id });
    const clone = (answer?.success === true && answer.data) || null;
    if (clone) see([clone]);
    return clone;
  } catch (error) {
    if (error instanceof ApiError && error.status === 404) return null;
    throw error;
  }
}

export const generatePreviewAudio = (account: AccountScope, id: string) =>
  changing(account, async () => {
    const request = { voice_id: id, language: resolveDeviceLanguage() };
    const answer = await clientOf(account).post('user_voice_clone_generate_preview', request);
    return dataOf(answer, 'common.error.voice.previewFailed');
  });

export const deleteUserVoiceClone = (account: AccountScope, id: string): Promise<void> =>
  changing(account, async () => {
    const answer = await clientOf(account).delete('user_voice_clone_delete', { voice_id: id });
    dataOf(answer, 'common.error.voiceClone.deleteFailed');
  });

const update = (account: AccountScope, id: string, operation: string, change: DocumentData): Promise<void> =>
  changing(account, async () => {
    const place = doc(clones(), id);
    const found = await whileCurrent(account, () => at(operation).getDoc(place));
    if (!found.exists()) throw new Error('Voice clone not found');
    if (found.data().userId !== account.userId) throw new Error('Unauthorized');
    await at(operation).updateDoc(place, { ...change, updatedAt: serverTimestamp() });
  });

export const updateVoiceCloneName = (account: AccountScope, id: string, name: string) =>
  update(account, id, 'updateVoiceCloneName', { name });

export const updateVoiceCloneVisibility = (account: AccountScope, id: string, isPublic: boolean) =>
  update(account, id, 'updateVoiceCloneVisibility', { isPublic });

/** Tells how many voices the user has, and tells it again whenever that changes. */
export const followVoiceCloneCount = (
  account: AccountScope,
  tell: (count: number) => void,
  fail: (error: Error) => void,
): (() => void) =>
  at('subscribeVoiceCloneCount').onSnapshot(
    doc(getFirestore(), 'users', account.userId),
    (user) => tell(Number(user.data()?.voiceCloneCount) || 0),
    fail,
  );

const text = (value: unknown, otherwise = '') => (typeof value === 'string' && value ? value : otherwise);

/** What others let everybody use, of the language group that the device belongs to. */
export async function getPublicVoiceClones(account: AccountScope): Promise<PublicVoiceClone[]> {
  const cutoff = getPublicVoiceAdmissionCutoff(Date.now());
  const usable = query(
    clones(),
    where('isPublic', '==', true),
    where('status', '==', 'OK'),
    where('expiresAt', '>', cutoff),
  );
  const { docs } = await whileCurrent(account, () => at('getPublicVoiceClones').getDocs(usable));
  const isJapanese = resolveDeviceLanguage() === 'ja';
  return docs
    .map((found) => ({ id: found.id, ...found.data() }) as DocumentData)
    .filter(
      ({ userId, language, expiresAt }) =>
        userId !== account.userId &&
        (text(language, 'ja') === 'ja') === isJapanese &&
        timestampToMillis(expiresAt, 0) > Date.now(),
    )
    .map(({ id, cosyVoiceId, name, gender, previewAudioUrl, creatorName, language }) => ({
      id,
      cosyVoiceId: text(cosyVoiceId),
      name: text(name),
      gender,
      previewAudioUrl,
      creatorName: text(creatorName),
      language: text(language, 'ja'),
    }));
}
