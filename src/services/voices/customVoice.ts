import {
  collection,
  getFirestore,
  limit,
  query,
  where,
  type DocumentData,
  type QueryConstraint,
} from '@/platform/firebase/firestore';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { timestampToMillis } from '@/rules/shared/timestamps';
import {
  getVoiceIdFromSpeaker,
  isCustomVoiceSpeaker,
  isVeltrisSpeakerId,
} from '@/rules/voices/speakerIdentity';
import type { AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

/** A cloned voice that can be used, as far as this user may know of it. */
async function findClone({ userId }: AccountScope, voiceId: string): Promise<DocumentData | null> {
  const clones = collection(getFirestore(), 'userVoiceClones');
  const named = [where('cosyVoiceId', '==', voiceId), where('status', '==', 'OK'), limit(1)];
  try {
    for (const visible of [where('userId', '==', userId), where('isPublic', '==', true)]) {
      const wanted = query(clones, visible, ...named);
      const { docs } = await audited('services/voices/customVoice:findClone').getDocs(wanted);
      if (docs[0]) return docs[0].data();
    }
  } catch (error) {
    logger.warn('CUSTOM_VOICE_NOT_READ', error);
  }
  return null;
}

/** The cloned voice that a character speaks with; null when it has none. That of a session comes with its settings. */
export async function getCustomVoiceIdFromCharacter(
  account: AccountScope,
  speaker?: Speaker | null,
  settings?: SessionSettings | null,
): Promise<string | null> {
  const isCustom = !!speaker && isCustomVoiceSpeaker(speaker);
  const candidates = [
    settings?.speakerId,
    settings && speaker && getVoiceIdFromSpeaker(speaker),
    isCustom && (speaker.engine === 'veltris' ? speaker.voiceId : speaker.id),
  ].filter((id): id is string => typeof id === 'string' && isVeltrisSpeakerId(id));
  for (const id of new Set(candidates)) if (await findClone(account, id)) return id;
  return null;
}

/** When a cloned voice ends, as ISO 8601; null when nobody knows. */
export async function getCustomVoiceExpiresAt(
  account: AccountScope,
  voiceId: string,
): Promise<string | null> {
  const end = timestampToMillis((await findClone(account, voiceId))?.expiresAt, 0);
  return end ? new Date(end).toISOString() : null;
}

/** Whether a character's cloned voice has ended, or is this user's no more. Fails when nobody can tell. */
export async function isVoiceGone({ userId }: AccountScope, voiceId: string): Promise<boolean> {
  const clones = collection(getFirestore(), 'userVoiceClones');
  const named = where('cosyVoiceId', '==', voiceId);
  const find = async (...visible: QueryConstraint[]) => {
    const wanted = query(clones, ...visible, named, limit(1));
    const { docs } = await audited('services/voices/customVoice:isVoiceGone').getDocs(wanted);
    return docs[0]?.data();
  };
  const clone =
    (await find(where('userId', '==', userId))) ??
    (await find(where('isPublic', '==', true), where('status', '==', 'OK')));
  const isAlive = clone?.status === 'OK' || clone?.status === 'DEPLOYING';
  return !isAlive || timestampToMillis(clone.expiresAt, 0) <= Date.now();
}
