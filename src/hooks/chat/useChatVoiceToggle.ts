import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import type { VoiceEngine } from '@/constants/voiceEngines';
import { useCharacterVoice } from '@/hooks/characters/useCharacterVoice';
import { useTranslation } from '@/i18n';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';

interface ChatVoice {
  /** Null until it is known. */
  character: SessionCharacter | null;
  voiceEngine: VoiceEngine;
  refreshSessionSettings: () => Promise<void>;
  /** Not in the trial chat. */
  isEnabled: boolean;
}

/** Whether a chat's replies are spoken, and what a message costs then. */
export function useChatVoiceToggle({ character, voiceEngine, refreshSessionSettings, isEnabled }: ChatVoice) {
  const { t } = useTranslation();
  const { isOn, ...voice } = useCharacterVoice({
    character,
    refresh: refreshSessionSettings,
    isEnabled,
    failed: 'chat.voiceToggle.switchError',
    tell: (isNowOn) =>
      isNowOn
        ? t('chat.voiceToggle.switchedOn', { cost: CHAT_MESSAGE_COST + getVoiceEngineCost(voiceEngine) })
        : t('chat.voiceToggle.switchedOff', { cost: CHAT_MESSAGE_COST }),
  });
  return { ...voice, enableVoiceSynthesis: isOn };
}
