import { useNavigation } from 'expo-router';
import { usePreventRemove } from 'expo-router/build/react-navigation/core/usePreventRemove';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useIsScreenSeen } from '@/hooks/ui/screenSeen';
import { useTranslation } from '@/i18n';
import { useBrowserLeaving } from '@/platform/backButton';
import { askToConfirm } from '@/platform/dialog';

/**
 * Asks before a screen with unsaved changes is left, whichever way. A form that has saved can go back at once: whether
 * there is something to ask shows when that is drawn. `discard` drops changes that would outlive the screen.
 */
export function useLeaveGuard(hasChanges: boolean, discard?: () => void): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [held, hold] = useState<{ goOn: () => void } | null>(null);
  usePreventRemove(hasChanges, ({ data }) => hold({ goOn: () => navigation.dispatch(data.action) }));
  useBrowserLeaving(useIsScreenSeen() && hasChanges, (goOn) => hold({ goOn }));

  const decide = useEffectEvent(async ({ goOn }: { goOn: () => void }, until: AbortSignal) => {
    if (hasChanges) {
      const isAgreed = await askToConfirm({
        title: t('character.dialogs.unsavedChanges.title'),
        message: t('character.dialogs.unsavedChanges.message'),
        confirm: t('character.customization.discardChanges'),
        isDestructive: true,
        until,
      });
      if (!isAgreed) return;
      discard?.();
    }
    goOn();
  });
  const question = useRef<AbortController>(null);
  useEffect(() => {
    if (!held) return;
    const asked = new AbortController();
    question.current = asked;
    void decide(held, asked.signal);
    return () => asked.abort();
  }, [held]);
  // They are saved while the question is open.
  useEffect(() => {
    if (!hasChanges) question.current?.abort();
  }, [hasChanges]);
}
