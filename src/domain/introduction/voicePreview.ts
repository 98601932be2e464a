import type { LanguageCode } from '@/constants/languages';
import { resolvePreviewAudioUrl } from '@/rules/voices/previewAudio';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { logger } from '@/services/shared/logger';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';
import { canPlay } from '@/services/voices/audible';

export interface VoicePreviewCandidate {
  sessionId?: string;
  gender?: string;
  speakerName?: string;
  avatarImage?: string | null;
  speakerId?: string;
}

type Shown<Candidate> = Candidate & {
  [Field in 'sessionId' | 'speakerName' | 'avatarImage' | 'speakerId']: string;
};

export interface VoicePreviewCharacter {
  sessionId: string;
  name: string;
  avatarUrl: string;
  /** Null where this device can't play it. */
  audioUrl: string | null;
}

const isShown = <Candidate extends VoicePreviewCandidate>(
  candidate: Candidate,
): candidate is Shown<Candidate> =>
  !!(candidate.sessionId && candidate.speakerId && candidate.avatarImage && candidate.speakerName?.trim());

/** One character for each voice, women and men in turn, in an order that stays the same. */
export function selectVoicePreviewCharacters<Candidate extends VoicePreviewCandidate>({
  candidates,
  count = 3,
}: {
  candidates: readonly Candidate[];
  count?: number;
}): Shown<Candidate>[] {
  const voices = new Map<string, Shown<Candidate>>();
  for (const candidate of candidates.filter(isShown)) {
    if (!voices.has(candidate.speakerId)) voices.set(candidate.speakerId, candidate);
  }
  const sorted = [...voices.values()].sort((a, b) => a.sessionId.localeCompare(b.sessionId));
  const men = sorted.filter(({ gender }) => gender === 'male');
  const others = sorted.filter(({ gender }) => gender !== 'male');
  const inTurn = Array.from({ length: sorted.length }, (_, turn) => [others[turn], men[turn]]);
  return inTurn
    .flat()
    .filter((candidate) => candidate !== undefined)
    .slice(0, Math.max(1, count));
}

/** What is heard of a character: its speaker's sample, or else its opening line. */
async function findClip(
  account: AccountScope,
  speakerId: string,
  openingLine: string | undefined,
  language: string,
): Promise<string | null> {
  const speaker = await whileCurrent(account, () => getSpeakerById(speakerId)).catch((error) => {
    if (!account.isCurrent()) throw error;
    logger.warn('VOICE_SAMPLE_NOT_FOUND', error);
    return null;
  });
  const clip = resolvePreviewAudioUrl(speaker, language) || openingLine;
  return clip && (await canPlay(clip)) ? clip : null;
}

/** Whose voices a new user may listen to; nobody where none of them could be heard. */
export async function findVoicePreviews(
  account: AccountScope,
  language: LanguageCode,
): Promise<VoicePreviewCharacter[]> {
  const official = await whileCurrent(account, () => publicCharacterReader.fetchOfficialCharacters(language));
  const chosen = selectVoicePreviewCharacters({
    candidates: official.map(({ sessionId, settings }) => ({ ...settings, sessionId })),
  });
  const found = await Promise.all(
    chosen.map(async ({ sessionId, speakerName, avatarImage, speakerId, openingDialogueAudioUrl }) => ({
      sessionId,
      name: speakerName,
      avatarUrl: avatarImage,
      audioUrl: await findClip(account, speakerId, openingDialogueAudioUrl, language),
    })),
  );
  return found.some(({ audioUrl }) => audioUrl) ? found : [];
}
