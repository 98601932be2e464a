import { useNavigation, useRouter } from 'expo-router';

import { getCopyCharacterUseCase } from '@/domain/characters/copyCharacter';
import { getCreateChatSessionUseCase } from '@/domain/chat/createChatSession';
import { findTalk } from '@/domain/chat/findTalk';
import { useFeedItemActions } from '@/hooks/home/useFeedItemActions';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation, type TextKey } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';
import { callFunction } from '@/services/api/callFunction';
import { characterRepository } from '@/services/characters/characterRepository';

import { speakerPageKey, type CharacterPage } from './useCharacterPage';
import { saveStyle, type useCharacterStyle } from './useCharacterStyle';
import { chatCharacterKey } from './useSessionCharacter';

const LISTS = [['home'], ['talks']];

const asHomeItem = ({ id, character, display, engine, speaker }: CharacterPage): HomeChatItem => ({
  id,
  label: display.displayName,
  description: display.personality,
  engine,
  baseSpeakerId: character?.settings.speakerId ?? speaker?.id,
  tags: character?.settings.tags,
  ...character?.publicInfo,
});

/** What can be done on the page of a character. Whatever can't be undone asks first. */
export function useCharacterActions(page: CharacterPage, style: ReturnType<typeof useCharacterStyle>) {
  const { t } = useTranslation();
  const router = useRouter();
  const navigation = useNavigation();
  const { id, isSpeakerPage, parts } = page;
  const item = asHomeItem(page);
  // Back must not lead to the chat of somebody who is gone.
  const leave = () => router.dismissTo('/(tabs)/(home)');
  const { handleReport, handleBlockCreator, handleDeleteChatHistory } = useFeedItemActions(leave);

  /** A chat that is open already lies below: one goes back to it. */
  function openChat(sessionId: string): void {
    // Of two quick taps the second one comes when the page has been left.
    if (!navigation.isFocused()) return;
    const { routes = [], index = 0 } = navigation.getState() ?? {};
    const before = routes[index - 1] as { name: string; params?: Record<string, unknown> } | undefined;
    const isBelow =
      before?.name === 'chat/[id]' && (before.params?.sessionId ?? before.params?.id) === sessionId;
    if (isBelow) router.back();
    else router.push({ pathname: '/chat/[id]', params: { id: sessionId } });
  }

  const [start, isStarting] = useAction(
    async (account) => {
      void algoliaInsightsService.logConversion('Chat Started', id);
      const styleId = style.selected;
      if (isSpeakerPage) {
        return getCreateChatSessionUseCase().executeForSpeaker(account, { speakerId: id, styleId });
      }
      const talk = page.character?.publicInfo.isOfficial ? await findTalk(account, id) : id;
      if (style.hasChanges) await saveStyle(account, talk, styleId!);
      return talk;
    },
    {
      // The chat begins in the chosen style, and not with somebody who is gone meanwhile.
      refresh: [
        ...(isSpeakerPage ? [speakerPageKey(id)] : []),
        chatCharacterKey(page.character?.sessionId ?? id),
      ],
      done: openChat,
    },
  );

  const [copy, isCopying] = useAction(
    (account) => getCopyCharacterUseCase().execute(account, { sessionId: id }),
    {
      // They may not be public any more.
      refresh: [chatCharacterKey(id), ...LISTS],
      failed: 'character.publicCharacter.copyError',
      succeeded: ['common.success.title', 'character.publicCharacter.copySuccess'],
      done: (copied) => router.replace({ pathname: '/chat/[id]', params: { id: copied } }),
    },
  );

  const [remove] = useAction((account) => characterRepository.remove(account, id), {
    refresh: LISTS,
    failed: 'character.deleteCharacter.error',
    succeeded: ['common.success.title', 'character.deleteCharacter.success'],
    done: leave,
  });
  const [stopSharing] = useAction(
    async (account) => {
      await characterRepository.patch(account, id, { isPublic: false });
    },
    {
      refresh: [chatCharacterKey(id), ...LISTS],
      failed: 'character.actions.unpublishOwnError',
      succeeded: ['common.success.title', 'character.actions.unpublishOwnSuccess'],
    },
  );
  const [deleteAsAdmin] = useAction(
    (account) =>
      callFunction(account, 'onCallAdminModerateSessionCharacter', { sessionId: id, action: 'delete' }),
    {
      refresh: LISTS,
      failed: 'character.admin.deleteError',
      succeeded: ['common.success.title', 'character.admin.deleteSuccess'],
      done: leave,
    },
  );
  const [unpublishAsAdmin] = useAction(
    (account) =>
      callFunction(account, 'onCallAdminModerateSessionCharacter', { sessionId: id, action: 'unpublish' }),
    {
      refresh: LISTS,
      failed: 'character.admin.unpublishError',
      succeeded: ['common.success.title', 'character.admin.unpublishSuccess'],
      // Nobody but the owner sees them any more.
      done: leave,
    },
  );

  const confirmed =
    (act: () => Promise<void>, title: TextKey, message: TextKey, confirm: TextKey) => async () => {
      const isAgreed = await askToConfirm({
        title: t(title),
        message: t(message),
        confirm: t(confirm),
        cancel: t('common.cancel'),
        isDestructive: true,
      });
      if (isAgreed) await act();
    };

  return {
    start,
    isStarting,
    copy,
    isCopying,
    edit:
      parts.editor &&
      (() => {
        if (navigation.isFocused()) router.push(`/character/${id}/${parts.editor!}`);
      }),
    report: () => handleReport(item),
    blockCreator: () => handleBlockCreator(item),
    deleteHistory: () => handleDeleteChatHistory(item),
    remove: confirmed(
      remove,
      'character.deleteCharacter.title',
      'character.deleteCharacter.confirmMessage',
      'character.deleteCharacter.deleteButton',
    ),
    stopSharing: confirmed(
      stopSharing,
      'character.actions.unpublishOwnConfirmTitle',
      'character.actions.unpublishOwnConfirmMessage',
      'character.actions.unpublishOwnButton',
    ),
    deleteAsAdmin: confirmed(
      deleteAsAdmin,
      'character.admin.deleteConfirmTitle',
      'character.admin.deleteConfirmMessage',
      'character.deleteCharacter.deleteButton',
    ),
    unpublishAsAdmin: confirmed(
      unpublishAsAdmin,
      'character.admin.unpublishConfirmTitle',
      'character.admin.unpublishConfirmMessage',
      'character.admin.unpublishButton',
    ),
  };
}
