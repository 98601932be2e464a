import { isAdultAgeGroup, mayConfirmAge } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { isElevenLabsSpeakerId, isTreeKey } from '@/rules/voices/speakerIdentity';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import type { VoiceCloneDocument } from '@/rules/voices/voiceClone';

import type { Change, Fields } from '../engine/types';

/** Lists lie in the tree as maps. */
const listed = <Item>(list: Item[] | undefined): Item[] => Object.values(list ?? {});

/** A built-in speaker. */
export function findSpeaker({ tree }: Change, id: string): SpeakerNode | undefined {
  if (!isTreeKey(id)) return undefined;
  const list = isElevenLabsSpeakerId(id) ? 'elevenlabsSpeakers' : 'speakers';
  const found = tree.get(`${list}/${id}`) as SpeakerNode | null;
  return found ? { ...found, styles: listed(found.styles) } : undefined;
}

/** Somebody lends their voice to a character that everybody may meet. */
const isHeardInPublic = ({ documents }: Change, id: string) =>
  documents
    .list('publicSessionCharacters')
    .some(({ data }) => (data.settings as Fields | undefined)?.speakerId === id);

/** Whoever turns out to be a minor lends their voice to nobody. */
const mayLend = ({ documents }: Change, uid: string) =>
  mayConfirmAge(readPolicyUser(documents.get(`users/${uid}`)));

/** A cloned voice that can be heard by this user now: their own, a public one, or that of a public character. */
export function findClone(change: Change, id: string, uid: string): VoiceCloneDocument | undefined {
  const [found] = change.documents.list('userVoiceClones', { cosyVoiceId: id, status: 'OK' });
  const clone = found?.data as unknown as VoiceCloneDocument | undefined;
  if (!clone || timestampToMillis(clone.expiresAt, 0) <= Date.now()) return undefined;
  if (clone.userId === uid) return clone;
  const isLent = clone.isPublic || isHeardInPublic(change, id);
  return isLent && mayLend(change, clone.userId) ? clone : undefined;
}

/** Nobody knows how old a speaker is who has no stated age. */
export const isAdultSpeaker = (speaker: SpeakerNode | undefined): boolean =>
  isAdultAgeGroup(speaker?.ageGroup);
