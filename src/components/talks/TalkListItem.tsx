import { GameController } from 'phosphor-react-native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardPicture } from '@/components/home/cards/CardPicture';
import { useGenreTitle } from '@/components/home/cards/RpgModeListItem';
import { OfficialBadge } from '@/components/home/deck/OfficialBadge';
import { SpokenText } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { Skeleton } from '@/components/shared/Skeleton';
import { useTranslation } from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { formatRelativeTime } from '@/services/shared/dates';
import {
  BORDER_RADIUS,
  enterFromBelow,
  IconSizes,
  PRESS_SCALE,
  SPACING,
  STAGGER_MAX_ITEMS,
  useTheme,
} from '@/theme';

const AVATAR_SIZE = 80;
const MOST_SHOWN = 99;

export interface TalkActions {
  onPress: (item: HomeChatItem) => void;
  onAvatarPress: (item: HomeChatItem) => void;
  onDelete: (item: HomeChatItem) => void;
}

interface TalkListItemProps extends TalkActions {
  item: HomeChatItem;
  index: number;
  unreadCounts: Readonly<Record<string, number>>;
}

/** One chat in the list: with whom, and what was said last. */
export const TalkListItem = memo(function TalkListItem({
  item,
  index,
  unreadCounts,
  onPress,
  onAvatarPress,
  onDelete,
}: TalkListItemProps) {
  const { t } = useTranslation();
  const { background } = useTheme().colors.ui;
  const { label, isOfficial, lastChatMessage, lastChatTimestamp, description } = item;
  return (
    <AnimatedView entering={index < STAGGER_MAX_ITEMS ? enterFromBelow(index) : undefined} style={styles.row}>
      <View>
        <PressableScale accessibilityLabel={label} onPress={() => onAvatarPress(item)}>
          <View style={[styles.avatar, { backgroundColor: background.disabled }]}>
            <CardPicture address={item.avatarUrl || item.avatarThumbnailUrl} aspectRatio={1} iconSize={40} />
          </View>
        </PressableScale>
        <UnreadBadge count={unreadCounts[item.id] ?? 0} />
      </View>
      <PressableScale
        haptic="none"
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => onPress(item)}
        onLongPress={() => onDelete(item)}
        accessibilityActions={[{ name: 'delete', label: t('common.delete') }]}
        onAccessibilityAction={() => onDelete(item)}
        style={styles.texts}
      >
        <View style={styles.heading}>
          <View style={styles.name}>
            <AppText preset="bodyLargeBold" numberOfLines={1} style={styles.shrinking}>
              {label}
            </AppText>
            {isOfficial ? <OfficialBadge /> : null}
          </View>
          {lastChatMessage && lastChatTimestamp ? (
            <AppText preset="caption" color="secondary">
              {formatRelativeTime(lastChatTimestamp)}
            </AppText>
          ) : null}
        </View>
        <SpokenText preset="bodyMedium" color="secondary" numberOfLines={2}>
          {lastChatMessage || description || ''}
        </SpokenText>
        {item.conversationMode === 'rpg' ? <Adventure item={item} /> : null}
      </PressableScale>
    </AnimatedView>
  );
});

function UnreadBadge({ count }: { count: number }) {
  const { palette, ui } = useTheme().colors;
  if (!count) return null;
  return (
    <View
      pointerEvents="none"
      style={[styles.badge, { backgroundColor: palette.error.strong, borderColor: ui.background.default }]}
    >
      <AppText preset="microBold" color="onDark">
        {count > MOST_SHOWN ? `${MOST_SHOWN}+` : count}
      </AppText>
    </View>
  );
}

function Adventure({ item }: { item: HomeChatItem }) {
  const { text } = useTheme().colors.ui;
  const genre = useGenreTitle(item);
  return (
    <>
      {genre ? (
        <View style={styles.genre}>
          <GameController size={IconSizes.xs} color={text.secondary} />
          <AppText preset="caption" color="secondary" numberOfLines={1} style={styles.shrinking}>
            {genre}
          </AppText>
        </View>
      ) : null}
      {item.rpgCustomDirection ? (
        <AppText preset="caption" color="secondary" numberOfLines={1} style={styles.direction}>
          {item.rpgCustomDirection}
        </AppText>
      ) : null}
    </>
  );
}

/** Stands where a chat will be. */
export function TalkListItemSkeleton() {
  return (
    <View style={styles.row}>
      <Skeleton width={AVATAR_SIZE} height={AVATAR_SIZE} radius={BORDER_RADIUS.xl} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Skeleton width="60%" height={18} />
          <Skeleton width={60} height={14} />
        </View>
        <Skeleton width="80%" height={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md, paddingVertical: SPACING.xs },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: BORDER_RADIUS.xl,
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.pill,
  },
  texts: { flex: 1, justifyContent: 'center', gap: SPACING.xs, minHeight: AVATAR_SIZE },
  heading: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: SPACING.sm },
  // A long name keeps its line, and the badge takes the next one.
  name: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  shrinking: { flexShrink: 1, maxWidth: '100%' },
  genre: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  direction: { fontStyle: 'italic' },
});
