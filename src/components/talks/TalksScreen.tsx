import { Stack, useRouter } from 'expo-router';
import { CheckCircle } from 'phosphor-react-native';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Choices } from '@/components/shared/Choices';
import { Notice } from '@/components/shared/Notice';
import { PageList } from '@/components/shared/PageList';
import { PressableScale } from '@/components/shared/PressableScale';
import { Screen } from '@/components/shared/Screen';
import { useFeedItemActions } from '@/hooks/home/useFeedItemActions';
import { useHomeNavigation } from '@/hooks/home/useHomeNavigation';
import { useReadStatus } from '@/hooks/home/useReadStatus';
import { useAction } from '@/hooks/shared/useAction';
import { useLocalTabFlow } from '@/hooks/shared/useLocalTabFlow';
import { useTalksData } from '@/hooks/talks/useTalksData';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import { askToConfirm } from '@/platform/dialog';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import type { TalksFilter } from '@/rules/talks/talks';
import { markAllAsRead } from '@/services/home/readStatus';
import { enterFade, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { TalkListItem, TalkListItemSkeleton, type TalkActions } from './TalkListItem';

/** Mostly the talks are there sooner. */
const LOADING_AFTER_MS = 250;
const PLACEHOLDERS = Array.from({ length: 8 }, (_, index) => index);

/** The way back into every chat. */
export function TalksScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const [filter, setFilter] = useState<TalksFilter>();
  const talks = useTalksData(filter);
  const { unreadCounts } = useReadStatus();
  const { navigateToChat, navigateToCharacterInfo } = useHomeNavigation();
  const { handleDeleteChatHistory } = useFeedItemActions();
  const isLoading = !talks.data && !talks.error;
  useLocalTabFlow(!isLoading);

  const actions: TalkActions = useSteady({
    onPress: (item: HomeChatItem) => void navigateToChat(item),
    onAvatarPress: ({ id }: HomeChatItem) => navigateToCharacterInfo(id),
    onDelete: (item: HomeChatItem) => void handleDeleteChatHistory(item),
  });
  const rowProps = useMemo(() => ({ ...actions, unreadCounts }), [actions, unreadCounts]);
  const filters = [
    { value: undefined, label: t('chat.talkTypes.all') },
    { value: 'mine', label: t('chat.talkTypes.mine') },
    { value: 'community', label: t('chat.talkTypes.community') },
  ] as const;

  return (
    <Screen scrolls={false}>
      <Stack.Screen options={HEADER} />
      <Choices<TalksFilter | undefined>
        scrolls
        label={t('common.talks')}
        choices={filters}
        value={filter}
        onChange={setFilter}
      />
      {isLoading ? (
        <AnimatedView aria-busy entering={enterFade(LOADING_AFTER_MS)} style={styles.placeholders}>
          {PLACEHOLDERS.map((index) => (
            <TalkListItemSkeleton key={index} />
          ))}
        </AnimatedView>
      ) : talks.data?.length === 0 && !talks.hasNextPage ? (
        <Notice
          guide="chat"
          message={t('chat.noConversation')}
          action={t('common.home')}
          onAction={() => router.navigate('/(tabs)/(home)')}
        />
      ) : (
        <PageList
          from={talks}
          row={TalkListItem}
          rowProps={rowProps}
          keyOf={({ id }) => id}
          empty={t('chat.noConversation')}
        />
      )}
    </Screen>
  );
}

const HEADER = { headerRight: () => <MarkAllReadButton /> };

function MarkAllReadButton() {
  const { t } = useTranslation();
  const { foreground } = useTheme().colors.navigation.headerBar;
  const { totalUnreadCount } = useReadStatus();
  const [markAll, isBusy] = useAction(markAllAsRead, { succeeded: 'chat.markAllReadSuccess' });
  const isIdle = !totalUnreadCount || isBusy;

  async function ask() {
    const isAgreed = await askToConfirm({
      title: t('chat.markAllReadTitle'),
      message: t('chat.markAllReadMessage'),
      confirm: t('common.ok'),
      cancel: t('common.cancel'),
    });
    if (isAgreed) await markAll();
  }

  return (
    <PressableScale
      accessibilityLabel={t('chat.markAllRead')}
      accessibilityState={{ disabled: isIdle, busy: isBusy }}
      disabled={isIdle}
      onPress={ask}
      style={[styles.markAll, isIdle && styles.idle]}
    >
      <CheckCircle size={IconSizes.lg} color={foreground} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  placeholders: { flex: 1, gap: SPACING.sm, padding: SPACING.md, overflow: 'hidden' },
  markAll: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  idle: { opacity: 0.4 },
});
