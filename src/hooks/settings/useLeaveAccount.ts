import { useAuth } from '@/hooks/account/useAuth';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { showSuccess } from '@/platform/toast';

/** Signs out, or deletes the account, after a question that ends with the account. */
export function useLeaveAccount(way: 'signOut' | 'delete') {
  const { t } = useTranslation();
  const { signOut, deleteUser } = useAuth();
  const leave = way === 'delete' ? deleteUser : signOut;
  const text = (key: 'title' | 'confirmation' | 'confirm' | 'cancel' | 'success') =>
    t(`settings.alerts.account.${way}.${key}`);
  return useAction(
    async ({ signal }) => {
      const agrees = await askToConfirm({
        title: text('title'),
        message: text('confirmation'),
        confirm: text('confirm'),
        cancel: text('cancel'),
        isDestructive: way === 'delete',
        until: signal,
      });
      if (!agrees) return;
      await leave();
      // The account is over by then, and the action with it.
      showSuccess(text('title'), text('success'));
    },
    { failed: `settings.alerts.account.${way}.error.message` },
  );
}
