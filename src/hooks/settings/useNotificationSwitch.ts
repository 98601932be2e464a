import { Linking } from 'react-native';

import { requestNotificationPermission } from '@/domain/notifications/requests';
import { useAction } from '@/hooks/shared/useAction';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { showSuccess } from '@/platform/toast';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether this device gets notifications. They are allowed here; the device's own settings alone take that back. */
export function useNotificationSwitch() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { successFeedback } = useHapticFeedback();
  const isOn = useAppSelector((state) => state.notification.isEnabled);

  async function leadToSettings(message: 'enableMessage' | 'disableMessage', until: AbortSignal) {
    const goes = await askToConfirm({
      title: t('settings.alerts.notification.settings.title'),
      message: t(`settings.alerts.notification.settings.${message}`),
      confirm: t('settings.alerts.notification.settings.openSettings'),
      cancel: t('settings.alerts.notification.settings.cancel'),
      until,
    });
    if (goes) await Linking.openSettings();
  }

  const [press] = useAction(async (account) => {
    if (isOn) return leadToSettings('disableMessage', account.signal);
    const request = dispatch(requestNotificationPermission(account));
    // A newer request has taken over.
    if ((await request).payload === 'NOTIFICATION_OWNER_CHANGED') return;
    const { granted, registrationStatus } = await request.unwrap();
    if (!granted) return leadToSettings('enableMessage', account.signal);
    if (registrationStatus !== 'registered') throw new Error('NOTIFICATION_REGISTRATION_FAILED');
    void successFeedback();
    showSuccess(t('settings.alerts.notification.title'), t('settings.alerts.notification.enabled'));
  });

  return { isOn, press };
}
