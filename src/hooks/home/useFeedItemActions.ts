import { getDeleteAllChatMessagesUseCase } from '@/domain/chat/deleteAllChatMessages';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { isSessionId } from '@/rules/characters/characterIdentity';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import type { AccountScope } from '@/services/account/accountScope';
import {
  reportInappropriatePublicCharacter,
  reportInappropriateSessionCharacter,
} from '@/services/home/reports';

import { useBlockActions } from './useBlockActions';

function reportItem(account: AccountScope, item: HomeChatItem): Promise<void> {
  const { id, label: characterName, description, creatorUserId, tags, baseSpeakerId: speakerId } = item;
  return item.isPublicCharacter
    ? reportInappropriatePublicCharacter(account, {
        publicCharacterId: id,
        characterName,
        description,
        creatorUserId,
        tags,
      })
    : reportInappropriateSessionCharacter(account, {
        sessionId: id,
        characterName,
        customPersonality: description,
        speakerId,
      });
}

/** What can be done with a character of the deck besides talking with it. Each asks first. */
export function useFeedItemActions(whenBlocked?: () => void) {
  const { t } = useTranslation();
  const { handleBlockUser } = useBlockActions(whenBlocked);
  const [report] = useAction(reportItem, {
    failed: 'common.report.error.failed',
    succeeded: ['chat.report.success.title', 'chat.report.success.message'],
  });
  const [deleteChat] = useAction(
    (account, sessionId: string) => getDeleteAllChatMessagesUseCase().execute(account, { sessionId }),
    { failed: 'chat.history.deleteOneError', succeeded: 'chat.history.deleteSuccess' },
  );

  return {
    async handleBlockCreator(item: HomeChatItem): Promise<void> {
      const { creatorUserId, creatorNickname, originalCreatorNickname } = item;
      const nickname = creatorNickname || originalCreatorNickname || t('common.anonymousUser');
      if (creatorUserId) await handleBlockUser(creatorUserId, nickname);
    },
    async handleReport(item: HomeChatItem): Promise<void> {
      const { id, isPublicCharacter } = item;
      // Nobody is responsible for a built-in speaker but the makers of the app.
      if (!isPublicCharacter && !isSessionId(id)) return;
      const isAgreed = await askToConfirm({
        title: t(
          isPublicCharacter ? 'home.feedActions.reportPublicCharacter' : 'chat.report.sessionCharacter.title',
        ),
        message: t(
          isPublicCharacter
            ? 'home.feedActions.reportPublicCharacterDescription'
            : 'chat.report.sessionCharacter.confirmMessage',
        ),
        confirm: t('chat.report.submit'),
        cancel: t('common.cancel'),
        isDestructive: true,
      });
      if (isAgreed) await report(item);
    },
    async handleDeleteChatHistory({ id, talkId = id, label: name }: HomeChatItem): Promise<void> {
      const isAgreed = await askToConfirm({
        title: t('chat.history.deleteOneTitle'),
        message: t('chat.history.deleteOneMessage', { name }),
        confirm: t('common.delete'),
        cancel: t('common.cancel'),
        isDestructive: true,
      });
      if (isAgreed) await deleteChat(talkId);
    },
  };
}
