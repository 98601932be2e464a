import { MusicNotes } from 'phosphor-react-native';
import { useState } from 'react';

import { useAdventure, useChatPlayback, useIsListening, useOpenChat } from '@/hooks/chat/openChat';
import { useChatBgm } from '@/hooks/chat/useChatBgm';
import { useExpressionMode } from '@/hooks/chat/useExpressionMode';
import { useTranslation } from '@/i18n';
import { posthog } from '@/platform/productAnalytics';
import { getLatestRpgEventType } from '@/rules/chat/music';
import { resolveLocationType } from '@/rules/rpg/places';
import { IconSizes, useTheme } from '@/theme';

import { ChatBgmBottomSheet } from './ChatBgmBottomSheet';
import { HeaderButton } from './ImmersiveChatHeader';

/** The music behind the open chat. */
export function ChatMusic() {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { settings, verdict, isFocused } = useOpenChat();
  const { conversationMode } = settings;
  const { gameState } = useAdventure();
  const { isActive: isExpressionActive } = useExpressionMode(verdict).state;
  const { isPlaying: isVoicePlaying } = useChatPlayback();
  const isListening = useIsListening();
  const [isOpen, setOpen] = useState(false);
  const music = useChatBgm({
    scene: {
      conversationMode,
      isExpressionActive,
      rpg: gameState
        ? {
            locationType: resolveLocationType(gameState.location),
            latestEventType: getLatestRpgEventType(gameState.events),
          }
        : undefined,
    },
    isScreenFocused: isFocused,
    isVoicePlaying,
    isListening,
  });
  return music.isAvailable ? (
    <>
      <HeaderButton
        accessibilityLabel={t(
          music.isPlaying ? 'chat.bgm.accessibilityPlaying' : 'chat.bgm.accessibilityOpen',
        )}
        onPress={() => setOpen(true)}
      >
        <MusicNotes
          size={IconSizes.sm}
          weight={music.isPlaying ? 'fill' : 'regular'}
          color={music.isPlaying ? palette.primary.main : ui.text.hint}
        />
      </HeaderButton>
      <ChatBgmBottomSheet
        {...music}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        onToggleEnabled={(enabled) => {
          music.setEnabled(enabled);
          void posthog.capture('chat_bgm_toggled', { enabled, conversation_mode: conversationMode });
        }}
        onSelectVolume={music.setVolumeLevel}
        onSelect={(selection) => {
          music.setSelection(selection);
          if (!music.settings.enabled) music.setEnabled(true);
          void posthog.capture('chat_bgm_track_selected', { selection, conversation_mode: conversationMode });
        }}
      />
    </>
  ) : null;
}
