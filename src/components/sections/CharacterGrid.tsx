import { memo, useMemo, type ComponentProps } from 'react';
import { View } from 'react-native';

import type { CharacterCardVariant } from '@/components/home/cards/cardVariants';
import { CharacterCard } from '@/components/home/cards/CharacterCard';
import { PageList } from '@/components/shared/PageList';
import { findTalk } from '@/domain/chat/findTalk';
import { useHomeNavigation } from '@/hooks/home/useHomeNavigation';
import { useAction } from '@/hooks/shared/useAction';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { getCharacterGridColumnCount, getGridCardWidth } from '@/theme';

interface CharacterGridProps {
  from: ComponentProps<typeof PageList<HomeChatItem>>['from'];
  variant: CharacterCardVariant;
  /** At the sides of the grid. */
  padding: number;
  /** Between the cards. */
  gap: number;
  rowGap?: number;
  header?: ComponentProps<typeof PageList>['ListHeaderComponent'];
  /** Told before the character opens. */
  onOpen?: (item: HomeChatItem) => void;
}

/** Characters to choose from. A card opens the chat, or the page of an adventure; a picture always the page. */
export function CharacterGrid({
  from,
  variant,
  padding,
  gap,
  rowGap = gap,
  header,
  onOpen,
}: CharacterGridProps) {
  const { t } = useTranslation();
  const { navigateToChat, navigateToCharacterInfo } = useHomeNavigation();
  const { width } = useFrameSize();
  const columns = getCharacterGridColumnCount(width);
  const cardWidth = getGridCardWidth(width, padding, columns, gap);

  const [openChat] = useAction(
    async (account, item: HomeChatItem) =>
      item.isOfficial ? { ...item, talkId: await findTalk(account, item.id) } : item,
    { done: (item) => void navigateToChat(item) },
  );
  const actions = useSteady({
    onPress(item: HomeChatItem) {
      onOpen?.(item);
      if (item.conversationMode === 'rpg') navigateToCharacterInfo(item.id);
      else void openChat(item);
    },
    onAvatarPress: (item: HomeChatItem) => navigateToCharacterInfo(item.id),
  });
  const rowProps = useMemo(() => ({ ...actions, variant, cardWidth }), [actions, variant, cardWidth]);
  return (
    <PageList
      from={from}
      row={Cell}
      rowProps={rowProps}
      keyOf={({ id }) => id}
      empty={t('common.noResults')}
      numColumns={columns}
      columnWrapperStyle={{ gap }}
      ListHeaderComponent={header}
      contentContainerStyle={{ gap: rowGap, paddingHorizontal: padding }}
    />
  );
}

interface CellProps extends Pick<
  ComponentProps<typeof CharacterCard>,
  'item' | 'variant' | 'onPress' | 'onAvatarPress'
> {
  cardWidth: number;
}

/** As wide as the others also when it is alone in its line. */
const Cell = memo(function Cell({ cardWidth, item, variant, onPress, onAvatarPress }: CellProps) {
  return (
    <View style={{ width: cardWidth }}>
      <CharacterCard item={item} variant={variant} onPress={onPress} onAvatarPress={onAvatarPress} />
    </View>
  );
});
