import { useRef } from 'react';

import { updateChatSettings } from '@/domain/chat/chatSettings';
import { useAccount } from '@/hooks/account/useAccount';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useTranslation } from '@/i18n';
import { showSuccess } from '@/platform/toast';
import type { ChatSettings } from '@/rules/chat/chatSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** What the user's chats start from, and how to change it. Of several quick changes the last one alone is told. */
export function useSpeakerSettings() {
  const { t } = useTranslation();
  const account = useAccount();
  const dispatch = useAppDispatch();
  const { settings, isLoading } = useAppSelector((state) => state.chatSettings);
  const lastChange = useRef(0);

  /** Whether the user still waits for this change. */
  async function change(changes: Partial<ChatSettings>): Promise<boolean> {
    const number = ++lastChange.current;
    const isAwaited = () => !!account?.isCurrent() && lastChange.current === number;
    try {
      await dispatch(updateChatSettings(changes)).unwrap();
      return isAwaited();
    } catch (error) {
      if (!isAwaited()) return false;
      tellFailure(error, 'settings.saveError.message');
      throw error;
    }
  }

  return {
    ...settings,
    isLoading,
    allSettings: settings,
    selectedSpeakerId: settings.speakerId,
    selectedStyleId: settings.speakerStyleId,
    /** Fails when the switch has to go back. */
    async toggleVoiceSynthesis(enableVoiceSynthesis: boolean): Promise<void> {
      await change({ enableVoiceSynthesis });
    },
    async saveSettings(changes: Partial<ChatSettings>): Promise<void> {
      if (await change(changes).catch(() => false)) showSuccess(t('settings.saveSuccess'));
    },
  };
}
