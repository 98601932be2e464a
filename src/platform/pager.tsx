import { useImperativeHandle, useLayoutEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import { FlatList, View, type ViewToken } from 'react-native';

export interface PagerRef {
  /** So many pages on, as the finger would turn them; counted from the page it is turning to, if it still turns. */
  turn(pages: number): void;
}

export interface PagerProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** Asked only for what is near. */
  renderPage: (item: Item, index: number) => ReactNode;
  /** That of what it stands in, which it fills. */
  height: number;
  /** The page that it shows. Another than the one it has told of is there at once. */
  page: number;
  /** Another page is seen well, and has been for a moment. */
  onPage: (page: number) => void;
  /** Neither finger, wheel nor keys turn it. */
  isLocked?: boolean;
  ref?: Ref<PagerRef>;
}

/** What is seen less, or for less long, was only passed. */
const SEEN = { itemVisiblePercentThreshold: 60, minimumViewTime: 100 };

/** One page above the other, each as large as what the pager stands in. */
export function Pager<Item>({
  items,
  keyOf,
  renderPage,
  height,
  page,
  onPage,
  isLocked,
  ref,
}: PagerProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  /** Where the list stands, and where it is going. */
  const place = useRef({ page, height, goal: -1 });
  const latest = useRef({ page, onPage });

  useLayoutEffect(() => {
    latest.current = { page, onPage };
    if (place.current.page === page && place.current.height === height) return;
    place.current = { page, height, goal: -1 };
    list.current?.scrollToOffset({ offset: page * height, animated: false });
  }, [page, onPage, height]);

  useImperativeHandle(ref, () => ({
    turn(pages) {
      const from = place.current.goal < 0 ? place.current.page : place.current.goal;
      const next = Math.min(items.length - 1, Math.max(0, from + pages));
      if (next === from) return;
      place.current.goal = next;
      list.current?.scrollToOffset({ offset: next * height, animated: true });
    },
  }));

  // The list takes it only once.
  const [tell] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const seen = viewableItems.find(({ index }) => index !== null)?.index;
    if (seen == null) return;
    place.current.page = seen;
    if (place.current.goal === seen) place.current.goal = -1;
    if (seen !== latest.current.page) latest.current.onPage(seen);
  });

  return (
    <FlatList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <View
          aria-hidden={index !== page}
          style={{ height, pointerEvents: index === page ? 'auto' : 'none' }}
        >
          {renderPage(item, index)}
        </View>
      )}
      extraData={[renderPage, page]}
      getItemLayout={(_, index) => ({ index, length: height, offset: index * height })}
      initialScrollIndex={page || undefined}
      pagingEnabled
      scrollEnabled={!isLocked}
      onScrollBeginDrag={() => (place.current.goal = -1)}
      viewabilityConfig={SEEN}
      onViewableItemsChanged={tell}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
      contentInsetAdjustmentBehavior="never"
    />
  );
}
