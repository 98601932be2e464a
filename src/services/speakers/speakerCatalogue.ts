import type { VoiceEngine } from '@/constants/voiceEngines';
import i18n, { resolveDeviceLanguage } from '@/i18n';
import { collection, doc, getFirestore, limit, query, where } from '@/platform/firebase/firestore';
import type { Speaker } from '@/rules/characters/speaker';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { isVeltrisSpeakerId, targetModelOf } from '@/rules/voices/speakerIdentity';
import { sortSpeakersByPriority } from '@/rules/voices/speakerOrder';
import type { PublicVoiceClone, UserVoiceClone, VoiceCloneDocument } from '@/rules/voices/voiceClone';
import { currentAccount, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';
import { getPublicVoiceClones, readUserVoiceClones } from '@/services/voice-cloning/userVoiceClones';

import { keepComposite } from './compositeCatalogue';
import { findBuiltInSpeaker, getAllSpeakers } from './speakerNodes';

const at = (operation: string) => audited(`services/speakers/SpeakerUnifiedService:${operation}`);

type Clone = Pick<UserVoiceClone, 'cosyVoiceId' | 'name' | 'previewAudioUrl'> & { gender?: string };

/** A cloned voice as a speaker; another user's carries its maker's name. */
function buildCloneSpeaker(clone: Clone, description: string, creatorName?: string): Speaker {
  const { cosyVoiceId, name, previewAudioUrl, gender } = clone;
  return {
    engine: 'veltris',
    id: cosyVoiceId,
    label: name,
    description,
    image: { uri: '' },
    avatarUrl: '',
    avatarThumbnailUrl: '',
    gender: gender || 'other',
    previewAudioUrl,
    voiceId: cosyVoiceId,
    targetModel: targetModelOf(cosyVoiceId) ?? 'cosyvoice-v3-plus',
    styles: [{ id: 0, name, type: 'veltris' }],
    isPublicVoice: creatorName !== undefined,
    ...(creatorName !== undefined && { creatorName }),
  };
}

function buildPublicSpeaker({ creatorName, ...clone }: Clone & Pick<PublicVoiceClone, 'creatorName'>) {
  const description = creatorName
    ? i18n.t('speakers.publicVoiceDescription', { creator: creatorName })
    : i18n.t('speakers.customVoice');
  return buildCloneSpeaker(clone, description, creatorName);
}

/** The engine's own voices, then the user's, then those that others let everybody use. */
async function loadVeltrisCatalog(account: AccountScope) {
  const sources = await Promise.allSettled([
    getAllSpeakers().then((all) => all.filter(({ engine }) => engine === 'veltris')),
    readUserVoiceClones(account).then((own) =>
      own
        .filter(({ status }) => status === 'OK')
        .map((clone) => buildCloneSpeaker(clone, i18n.t('speakers.customVoiceWithExpiry'))),
    ),
    getPublicVoiceClones(account).then((others) => others.map(buildPublicSpeaker)),
  ]);
  const speakers = sources.flatMap((source) => {
    if (source.status === 'fulfilled') return source.value;
    logger.warn('VELTRIS_SOURCE_FAILED', source.reason);
    return [];
  });
  return { speakers, isComplete: sources.every(({ status }) => status === 'fulfilled') };
}

/** What the account can choose from on this device. The VOICEVOX voices speak Japanese alone. */
export function getSpeakersByEngine(account: AccountScope, engine: VoiceEngine): Promise<Speaker[]> {
  const language = resolveDeviceLanguage();
  return whileCurrent(account, async () => {
    if (engine === 'veltris') {
      return keepComposite(account, i18n.language, () => loadVeltrisCatalog(account));
    }
    if (engine === 'voicevox' && language !== 'ja') return [];
    const speakers = await getAllSpeakers();
    return sortSpeakersByPriority(
      speakers.filter((speaker) => speaker.engine === engine),
      language,
    );
  });
}

/** The back end lets the app see a clone only when the question itself makes sure that the app may. */
async function findClone(id: string, userId: string): Promise<VoiceCloneDocument | undefined> {
  const clones = collection(getFirestore(), 'userVoiceClones');
  const find = async (...[field, value]: ['userId', string] | ['isPublic', true]) => {
    const conditions = [
      where('cosyVoiceId', '==', id),
      where('status', '==', 'OK'),
      where(field, '==', value),
    ];
    const { docs } = await at('getSpeakerById').getDocs(query(clones, ...conditions, limit(1)));
    return docs[0]?.data() as VoiceCloneDocument | undefined;
  };
  const finding = find('userId', userId).then((own) => own ?? find('isPublic', true));
  return withTimeout(finding, undefined, 'userVoiceClones fetch');
}

/** Whether a character that everybody may meet speaks with this voice. */
async function isVoiceUsedByPublicSession(voiceId: string, sessionId: string): Promise<boolean> {
  const character = doc(getFirestore(), 'sessionCharacters', sessionId);
  const reading = at('isVoiceUsedByPublicSession').getDoc(character);
  const found = (await withTimeout(reading, undefined, 'sessionCharacter fetch')).data();
  return found?.isPublic === true && found.settings?.speakerId === voiceId;
}

async function findCloneSpeaker(id: string, userId: string, sessionId?: string): Promise<Speaker | null> {
  const clone = await findClone(id, userId);
  if (clone) {
    if (timestampToMillis(clone.expiresAt, 0) <= Date.now()) return null;
    const named = { ...clone, name: clone.name || id };
    return clone.userId === userId
      ? buildCloneSpeaker(named, i18n.t('speakers.customVoice'))
      : buildPublicSpeaker({ ...named, creatorName: clone.creatorName ?? '' });
  }
  // Nobody but the back end sees more of a private voice, and it checks again before it speaks.
  if (!sessionId || !(await isVoiceUsedByPublicSession(id, sessionId))) return null;
  const name = i18n.t('speakers.customVoice');
  return buildCloneSpeaker({ cosyVoiceId: id, name }, name);
}

/**
 * Any speaker: a built-in one, the user's own cloned voice, or a public one. In the chat with another user's public
 * character, whose session is named, that character's voice too.
 */
export async function getSpeakerById(id: string, { sessionId }: { sessionId?: string } = {}) {
  if (!id.trim()) return null;
  const builtIn = await findBuiltInSpeaker(id);
  const account = currentAccount();
  if (builtIn || !account || !isVeltrisSpeakerId(id)) return builtIn;
  try {
    return await findCloneSpeaker(id, account.userId, sessionId);
  } catch (error) {
    logger.warn('VOICE_CLONE_NOT_READ', error);
    return null;
  }
}
