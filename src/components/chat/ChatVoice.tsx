import { useRouter } from 'expo-router';
import { SpeakerHigh, SpeakerSlash } from 'phosphor-react-native';

import { useIsSending, useOpenChat } from '@/hooks/chat/openChat';
import { useVoiceOffSuggestion } from '@/hooks/chat/useVoiceOffSuggestion';
import { useTranslation } from '@/i18n';
import { showInfo } from '@/platform/toast';
import { IconSizes, useTheme } from '@/theme';

import { HeaderButton } from './ImmersiveChatHeader';
import { VoiceOffSuggestionBottomSheet } from './VoiceOffSuggestionBottomSheet';

/** Turns the spoken replies of the open chat on and off, and offers the latter when points run short. */
export function ChatVoice() {
  const { t } = useTranslation();
  const { text } = useTheme().colors.ui;
  const { character, voice } = useOpenChat();
  const { isOn, isAudible, toggle, textCost, voiceCost } = voice;
  const Icon = isOn ? SpeakerHigh : SpeakerSlash;
  if (!character || isAudible === undefined) return null;
  // There is nothing to turn on, but the introduction has spoken of voices.
  if (!isAudible) {
    return (
      <HeaderButton
        accessibilityLabel={t('chat.voiceToggle.noVoice')}
        onPress={() => showInfo(t('chat.voiceToggle.noVoice'))}
      >
        <SpeakerSlash size={IconSizes.sm} color={text.hint} />
      </HeaderButton>
    );
  }
  return (
    <>
      <HeaderButton
        accessibilityRole="switch"
        accessibilityState={{ checked: isOn }}
        accessibilityLabel={t(
          isOn ? 'chat.voiceToggle.accessibilityOn' : 'chat.voiceToggle.accessibilityOff',
          { cost: isOn ? textCost + voiceCost : textCost },
        )}
        onPress={() => void toggle()}
      >
        <Icon size={IconSizes.sm} color={text[isOn ? 'secondary' : 'hint']} />
      </HeaderButton>
      <VoiceOffSuggestion />
    </>
  );
}

function VoiceOffSuggestion() {
  const router = useRouter();
  const { isFocused, isTrial, voice, draft, sending } = useOpenChat();
  const { isOn, toggle, textCost, voiceCost } = voice;
  const { refused, forgetRefused } = sending;
  const suggestion = useVoiceOffSuggestion({
    isBlocked: refused !== null,
    isSending: useIsSending(),
    voiceEnabled: isOn,
    isTrial,
    textCost,
    voiceCost,
  });

  function close(): void {
    suggestion.dismiss();
    forgetRefused();
  }

  /** What was refused is sent as well. */
  async function turnOff(): Promise<void> {
    close();
    // Of two quick taps one turns it off.
    if (isOn && !(await toggle())) return;
    if (!refused) return;
    // Until then it lies in the composer.
    void sending.say(refused, { withoutVoice: true, listed: () => draft.release(refused) });
  }

  return (
    <VoiceOffSuggestionBottomSheet
      isVisible={isFocused && suggestion.kind !== null}
      kind={suggestion.kind ?? 'low'}
      points={suggestion.points}
      voiceOnCost={textCost + voiceCost}
      voiceOffCost={textCost}
      onTurnOffVoice={() => void turnOff()}
      onEarnPoints={() => {
        close();
        router.push('/points');
      }}
      onClose={close}
    />
  );
}
