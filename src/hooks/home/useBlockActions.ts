import { blockUser, unblockUser } from '@/domain/home/blockedUsers';
import { useAccount } from '@/hooks/account/useAccount';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { useAppDispatch } from '@/state/store';

const refresh = [['home']];

/** Hides a maker's characters, or shows them again, when the user agrees. `whenBlocked` follows on the screen. */
export function useBlockActions(whenBlocked?: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAccount();
  const [block, isBlocking] = useAction(
    async (_account, blockedUserId: string, nickname: string) => {
      await dispatch(blockUser({ blockedUserId, blockedNickname: nickname })).unwrap();
      return { nickname };
    },
    {
      refresh,
      failed: 'settings.block.error.blockFailed',
      succeeded: 'settings.block.success.blocked',
      done: whenBlocked,
    },
  );
  const [unblock, isUnblocking] = useAction(
    async (_account, blockedUserId: string, nickname: string) => {
      await dispatch(unblockUser(blockedUserId)).unwrap();
      return { nickname };
    },
    { refresh, failed: 'settings.block.error.unblockFailed', succeeded: 'settings.block.success.unblocked' },
  );

  return {
    isLoading: isBlocking || isUnblocking,
    async handleBlockUser(blockedUserId: string, nickname: string): Promise<void> {
      if (blockedUserId === account?.userId) return;
      const isAgreed = await askToConfirm({
        title: t('settings.block.blockConfirm.title'),
        message: t('settings.block.blockConfirm.message', { nickname }),
        confirm: t('settings.block.blockConfirm.confirm'),
        cancel: t('settings.block.blockConfirm.cancel'),
        isDestructive: true,
      });
      if (isAgreed) await block(blockedUserId, nickname);
    },
    async handleUnblockUser(blockedUserId: string, nickname: string): Promise<void> {
      const isAgreed = await askToConfirm({
        title: t('settings.block.unblockConfirm.title'),
        message: t('settings.block.unblockConfirm.message', { nickname }),
        confirm: t('settings.block.unblockConfirm.confirm'),
        cancel: t('settings.block.unblockConfirm.cancel'),
      });
      if (isAgreed) await unblock(blockedUserId, nickname);
    },
  };
}
