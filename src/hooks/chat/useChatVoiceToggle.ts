import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import type { VoiceEngine } from '@/constants/voiceEngines';
import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { showSuccess } from '@/platform/toast';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { characterRepository } from '@/services/characters/characterRepository';
import { readSessionVoiceSetting, saveSessionVoiceSetting } from '@/services/voices/sessionVoiceSetting';

interface ChatVoice {
  /** Null until it is known. */
  character: SessionCharacter | null;
  voiceEngine: VoiceEngine;
  refreshSessionSettings: () => Promise<void>;
  /** Not in the trial chat. */
  isEnabled: boolean;
}

export const sessionVoiceKey = (sessionId: string) => ['sessionVoiceSetting', sessionId];

/** Whether a chat's replies are spoken. For the user's own character that is its setting, else one of the user's. */
export function useChatVoiceToggle({ character, voiceEngine, refreshSessionSettings, isEnabled }: ChatVoice) {
  const { t } = useTranslation();
  const account = useAccount();
  const { lightTap, errorFeedback } = useHapticFeedback();
  const sessionId = character?.sessionId ?? '';
  const isOwn = !!account && character?.publicInfo.creatorUserId === account.userId;
  const personal = useAccountQuery(character && !isOwn ? sessionVoiceKey(sessionId) : null, (scope) =>
    readSessionVoiceSetting(scope, sessionId),
  );
  const isOn = (isOwn ? null : personal.data) ?? character?.settings.enableVoiceSynthesis ?? true;

  const [change, isSaving] = useAction(
    async (scope, isWanted: boolean, tellSaved: () => void) => {
      try {
        if (isOwn) await characterRepository.patch(scope, sessionId, { enableVoiceSynthesis: isWanted });
        else await saveSessionVoiceSetting(scope, sessionId, isWanted);
      } catch (error) {
        errorFeedback();
        throw error;
      }
      // The next message is already sent as the user now wants it.
      await (isOwn ? refreshSessionSettings() : personal.refetch());
      tellSaved();
      return isWanted;
    },
    {
      failed: 'chat.voiceToggle.switchError',
      done: (isNowOn) =>
        showSuccess(
          isNowOn
            ? t('chat.voiceToggle.switchedOn', { cost: CHAT_MESSAGE_COST + getVoiceEngineCost(voiceEngine) })
            : t('chat.voiceToggle.switchedOff', { cost: CHAT_MESSAGE_COST }),
        ),
    },
  );

  return {
    enableVoiceSynthesis: isOn,
    isSaving,
    /** Tells whether the switch has moved. */
    async toggle(): Promise<boolean> {
      let isSaved = false;
      if (!isEnabled || !character || isSaving) return false;
      lightTap();
      await change(!isOn, () => (isSaved = true));
      return isSaved;
    },
  };
}
