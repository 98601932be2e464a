import type { LanguageCode } from '@/constants/languages';
import i18n from '@/i18n';
import { getDatabase, ref } from '@/platform/firebase/database';
import type { Speaker, SpeakerStyle } from '@/rules/characters/speaker';
import { isAdultAgeGroup, isAdultUser } from '@/rules/safety/contentPolicy';
import { isElevenLabsSpeakerId, isTreeKey, targetModelOf } from '@/rules/voices/speakerIdentity';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import { tellOfSpeaker } from '@/rules/voices/speakerTexts';
import { offeredStyles } from '@/rules/voices/styleNames';
import { currentAccount } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';
import { translateKnown, translateStyleName } from '@/services/voices/names';

type Nodes = Record<string, SpeakerNode>;

const HOUR = 60 * 60 * 1000;
/** As they are stored: names are translated when they are asked for. */
const cache = new AsyncReadCache<unknown>(HOUR);

export const forgetSpeakers = () => cache.clear();

async function fetchNode(path: string, caller: string, label: string): Promise<unknown> {
  const place = ref(getDatabase(), path);
  const reading = audited(`services/speakers/SpeakerRealtimeService:${caller}`).get(place);
  return (await withTimeout(reading, undefined, label)).val();
}

const readList = (name: 'speakers' | 'elevenlabsSpeakers') =>
  cache.get(name, () => fetchNode(name, 'getAllSpeakers', 'speakers fetch')) as Promise<Nodes | null>;

async function isForAdult(): Promise<boolean> {
  const account = currentAccount();
  return account !== null && isAdultUser(await readStoredPolicyUser(account.userId));
}

function mapToSpeaker(id: string, node: SpeakerNode, isAdult: boolean): Speaker {
  const { avatarUrl, avatarThumbnailUrl, previewAudioUrls, priority, primaryLanguage, ageGroup } = node;
  const stylesAs = (toStyle: (style: SpeakerStyle) => SpeakerStyle) =>
    // The tree gives back a list with gaps as a map.
    offeredStyles(Object.values(node.styles ?? {}), isAdult && isAdultAgeGroup(ageGroup)).map(toStyle);
  const shared = {
    id,
    ...tellOfSpeaker(id, node, { code: i18n.language as LanguageCode, translate: translateKnown }),
    image: { uri: avatarThumbnailUrl || avatarUrl || '' },
    avatarUrl: avatarUrl || null,
    avatarThumbnailUrl: avatarThumbnailUrl || null,
    gender: node.gender || 'other',
    ...(ageGroup && { ageGroup }),
    ...(previewAudioUrls && { previewAudioUrls }),
    ...(typeof priority === 'number' && { priority }),
    ...(primaryLanguage && { primaryLanguage }),
  };
  const voiceId = node.voice_id || id;
  if (node.engine === 'elevenlabs') {
    const style = { id: 0, name: translateStyleName('ノーマル', 'talk'), type: 'elevenlabs' };
    return { engine: 'elevenlabs', ...shared, voiceId, styles: [style] };
  }
  if (node.engine === 'veltris') {
    const targetModel = node.target_model || targetModelOf(id) || 'cosyvoice-v3-flash';
    const styles = stylesAs(({ name }) => ({
      id: 0,
      name: translateStyleName(name, 'veltris'),
      type: 'veltris',
    }));
    return { engine: 'veltris', ...shared, voiceId, targetModel, styles };
  }
  const styles = stylesAs((style) => ({ ...style, name: translateStyleName(style.name, style.type) }));
  const speakerUuid = node.speaker_uuid || '';
  return { engine: 'voicevox', ...shared, speakerUuid, styles, value: styles[0]?.id ?? 0 };
}

/** Every built-in speaker. One whose record can't be read is left out. */
export async function getAllSpeakers(): Promise<Speaker[]> {
  const [isAdult, speakers, others] = await Promise.all([
    isForAdult(),
    readList('speakers'),
    readList('elevenlabsSpeakers').catch((error) => {
      logger.warn('ELEVENLABS_SPEAKERS_NOT_READ', error);
      return null;
    }),
  ]);
  return Object.entries({ ...speakers, ...others }).flatMap(([id, node]) => {
    try {
      return mapToSpeaker(id, node, isAdult);
    } catch (error) {
      logger.warn('SPEAKER_NOT_READ', error);
      return [];
    }
  });
}

/** A built-in speaker. When the catalogue hasn't been read, one speaker isn't worth reading all of it. */
export async function findBuiltInSpeaker(id: string): Promise<Speaker | null> {
  if (!isTreeKey(id)) return null;
  if (cache.hasFresh('speakers'))
    return (await getAllSpeakers()).find((speaker) => speaker.id === id) ?? null;
  const list = isElevenLabsSpeakerId(id) ? 'elevenlabsSpeakers' : 'speakers';
  const node = await cache.get(`speaker:${id}`, () =>
    fetchNode(`${list}/${id}`, 'getSpeakerById', 'speaker fetch'),
  );
  return node ? mapToSpeaker(id, node as SpeakerNode, await isForAdult()) : null;
}
