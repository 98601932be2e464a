import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useTranslation } from '@/i18n';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { calculateRemainingDays, isVeltrisSpeakerId } from '@/rules/voices/speakerIdentity';
import { getCustomVoiceExpiresAt, getCustomVoiceIdFromCharacter } from '@/services/voices/customVoice';

/** Of a character with a cloned voice: that it has one, and for how many days. */
export function useVoiceExpiry(
  speaker: Speaker | null,
  settings: SessionSettings | undefined,
): string | undefined {
  const { t } = useTranslation();
  const speakerId = settings?.speakerId ?? speaker?.id;
  const { data: expiresAt } = useAccountQuery(
    isVeltrisSpeakerId(speakerId) ? ['voiceExpiry', speakerId] : null,
    async (account) => {
      const voiceId = await getCustomVoiceIdFromCharacter(account, speaker, settings);
      return voiceId ? getCustomVoiceExpiresAt(account, voiceId) : null;
    },
  );
  if (!expiresAt) return undefined;
  const days = calculateRemainingDays(expiresAt);
  const name = t('character.audioPreview.customVoice');
  return days === null ? name : `${name} (${t('character.audioPreview.remainingTime', { days })})`;
}
