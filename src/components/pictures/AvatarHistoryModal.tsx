import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { Notice } from '@/components/shared/Notice';
import { getScrim } from '@/components/shared/overlayParts';
import { PressableScale } from '@/components/shared/PressableScale';
import { usePictureHistory } from '@/hooks/pictures/usePictureHistory';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { showInfo } from '@/platform/toast';
import type { ImageHistoryItem, StoredPicture } from '@/rules/pictures/record';
import { formatDayAgo } from '@/services/shared/dates';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

interface AvatarHistoryModalProps {
  visible: boolean;
  onClose: () => void;
  onSelectImage: (picture: StoredPicture) => void;
  currentAvatarUrl?: string | null;
  characterName?: string;
}

/** The pictures that were made for the user, from which they take one again. */
export function AvatarHistoryModal({
  visible,
  onClose,
  onSelectImage,
  currentAvatarUrl,
  characterName,
}: AvatarHistoryModalProps) {
  const { t } = useTranslation();
  const history = usePictureHistory(visible);
  const { data: [newest, ...older] = [], isFetchingNextPage, hasNextPage } = history;

  function select(item: ImageHistoryItem) {
    onSelectImage({ imageUrl: item.imageUrl, thumbnailUrl: item.thumbnailUrl || item.imageUrl });
    if (item.isUnjudged) showInfo(t('character.avatar.photoStaysFriend'));
    onClose();
  }

  return (
    <AppBottomSheet<ImageHistoryItem>
      isVisible={visible}
      onClose={onClose}
      title={t('character.avatar.history.title')}
      snapPoints={['85%']}
      enableDynamicSizing={false}
      flatListProps={{
        data: older,
        numColumns: 2,
        keyExtractor: ({ id }) => id,
        renderItem: ({ item }) => (
          // A last one alone keeps its width.
          <View style={styles.half}>
            <HistoryItem item={item} onSelect={select} />
          </View>
        ),
        columnWrapperStyle: styles.line,
        contentContainerStyle: styles.list,
        ListHeaderComponent: (
          <>
            {currentAvatarUrl ? <Current address={currentAvatarUrl} name={characterName} /> : null}
            {newest ? <Newest item={newest} onSelect={select} /> : null}
          </>
        ),
        ListEmptyComponent: newest ? null : history.isError ? (
          <Notice
            message={t('character.avatar.history.error')}
            action={t('common.retry')}
            onAction={history.refetch}
          />
        ) : history.data ? (
          <Notice message={t('character.avatar.history.empty')} />
        ) : (
          <ActivityIndicator size="large" aria-label={t('character.avatar.history.loading')} />
        ),
        ListFooterComponent: isFetchingNextPage ? <ActivityIndicator /> : null,
        onEndReached: () => {
          if (hasNextPage && !isFetchingNextPage) void history.fetchNextPage();
        },
        onEndReachedThreshold: 0.5,
      }}
    />
  );
}

function Current({ address, name }: { address: string; name?: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.current}>
      <View style={styles.portrait}>
        <Picture address={address} aspectRatio={1} />
      </View>
      <View style={styles.texts}>
        <AppText preset="captionBold" color="secondary">
          {t('character.avatar.current')}
        </AppText>
        {name ? (
          <AppText preset="bodyLargeBold" numberOfLines={2}>
            {name}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

interface HistoryItemProps {
  item: ImageHistoryItem;
  onSelect: (item: ImageHistoryItem) => void;
}

/** With what it was made of. */
function Newest(props: HistoryItemProps) {
  return (
    <View style={styles.current}>
      <View style={styles.half}>
        <HistoryItem {...props} />
      </View>
      <AppText preset="bodySmall" color="secondary" numberOfLines={6} style={styles.texts}>
        {props.item.prompt}
      </AppText>
    </View>
  );
}

const HistoryItem = memo(function HistoryItem({ item, onSelect }: HistoryItemProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { nuvel, ui } = theme.colors;
  const day = formatDayAgo(item.timestamp);
  return (
    <PressableScale
      aria-label={`${t('character.avatar.selectFromHistory')}: ${day}. ${item.prompt}`}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => onSelect(item)}
      style={[styles.card, { backgroundColor: nuvel.lavender }]}
    >
      <Picture address={item.thumbnailUrl || item.imageUrl} aspectRatio={1} fades />
      <View style={[styles.badge, { backgroundColor: getScrim(theme) }]}>
        <AppText preset="caption" style={{ color: ui.text.onDark }}>
          {day}
        </AppText>
      </View>
    </PressableScale>
  );
});

const styles = StyleSheet.create({
  list: { gap: SPACING.sm },
  line: { gap: SPACING.sm },
  current: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md, paddingBottom: SPACING.md },
  portrait: { width: 96, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  texts: { flex: 1, gap: SPACING.xs },
  half: { width: '49%', flexDirection: 'row' },
  card: { flex: 1, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    bottom: SPACING.xs,
    start: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    borderRadius: BORDER_RADIUS.pill,
  },
});
