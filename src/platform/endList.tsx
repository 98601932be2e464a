import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { Dimensions } from 'react-native';

import {
  beginningOf,
  createFlight,
  FadingContext,
  FadingRow,
  FlightContext,
  readHeight,
  useFading,
} from './fadingRows';
import { useReducedMotion } from './motion';
import { glide, keyboardProps, orderRows, stayAtEnd } from './stayAtEnd';

export interface EndListRef {
  scrollToEnd: () => void;
}

interface EndListProps<Item> {
  /** From top to bottom, each with its own identity for as long as nothing in it changes. */
  data: readonly Item[];
  keyOf: (item: Item) => string;
  /** The same function at each drawing. */
  renderItem: (row: { item: Item }) => ReactElement;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /**
   * What is to be read of the last row stands at its top, however long it is. Once that is so, the list rests there
   * in place of its end.
   */
  readsLastFromTop?: boolean;
  /** Asked again and again while less than a screenful is left above what one reads. */
  onNearStart?: () => void;
  ref?: Ref<EndListRef>;
}

interface SizeChange {
  index: number;
  itemKey: string;
  size: number;
  previous: number;
}

/** Who reads no further up than this is at the end, and stays there. */
const AT_END = 24;
const USUAL_ROW = 150;
/** Drawn beyond the edges: little at first, so that the list opens at once, then enough for a fast scroll. */
const DRAWN = { atFirst: 250, then: 500 };
const SETTLED_MS = 300;
const WIDE = { width: '100%' } as const;

/**
 * A list that is read from its end, however long it is. What comes at either side, or grows, never moves what one
 * reads; at the end it keeps the end in view, and older rows leave the upper part of the list to what is behind it until
 * somebody looks for them.
 */
export function EndList<Item>({
  data,
  keyOf,
  renderItem,
  header,
  footer,
  readsLastFromTop = false,
  onNearStart,
  ref,
}: EndListProps<Item>) {
  const list = useRef<LegendListRef>(null);
  const [height, setHeight] = useState(Dimensions.get('window').height);
  const [isLoaded, setLoaded] = useState(false);
  const [isSettled, setSettled] = useState(false);
  const [flight] = useState(createFlight);

  /** The last row stands where its beginning is read, while more of it comes, until somebody moves it. */
  const isPlaced = useRef(readsLastFromTop);
  const { fading, countShown, followScroll, pulls } = useFading(list, data, keyOf, {
    readsLastFromTop,
    onMove() {
      isPlaced.current = false;
    },
  });

  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(setSettled, SETTLED_MS, true);
    return () => clearTimeout(timer);
  }, [isLoaded]);

  /** Until what came last has its place, the list stands nearer to its start than it will. */
  const isPlacing = useRef(false);
  const isWanted = useRef(false);
  const readOn = useEffectEvent(() => {
    const { contentLength, scrollLength, scroll } = list.current!.getState();
    isPlacing.current = false;
    // Where all of it fits on the screen, nobody can scroll for more.
    if (contentLength <= scrollLength || (isWanted.current && scroll < height)) onNearStart?.();
    isWanted.current = false;
    orderRows(list.current!);
  });
  useEffect(() => {
    if (!isSettled) return;
    isPlacing.current = true;
    const timer = setTimeout(() => readOn(), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [isSettled, data.length, height]);

  /** What has to be scrolled anyway leaves the upper part free at first. */
  function showBeginning(animated: boolean) {
    const index = data.length - 1;
    const isLong = list.current!.getState().sizeAtIndex(index) > readHeight(height);
    const viewOffset = isLong ? beginningOf(height) : 0;
    void list.current!.scrollToIndex({ index, viewPosition: 0, viewOffset, animated });
  }

  const [isLastLong, setLastLong] = useState(false);
  /** Of what is longer than the list one reads the beginning first. */
  const showLastFromTop = useEffectEvent(() => {
    const { isWithinMaintainScrollAtEndThreshold } = list.current!.getState();
    if (readsLastFromTop || !isWithinMaintainScrollAtEndThreshold) return;
    showBeginning(false);
  });
  useLayoutEffect(() => {
    if (isLastLong) showLastFromTop();
  }, [isLastLong]);

  const reducedMotion = useReducedMotion();
  const [opensAtTop] = useState(readsLastFromTop);
  const isReadFromTop = useRef(readsLastFromTop);
  useLayoutEffect(() => {
    const hasBegun = readsLastFromTop && !isReadFromTop.current;
    isReadFromTop.current = readsLastFromTop;
    if (hasBegun) isPlaced.current = list.current!.getState().isWithinMaintainScrollAtEndThreshold;
  }, [readsLastFromTop]);
  const staysPlaced = () => readsLastFromTop && isPlaced.current;
  const placeAnew = useEffectEvent(() => {
    if (isSettled && staysPlaced()) showBeginning(!reducedMotion);
  });
  useEffect(() => placeAnew(), [height]);

  const last = useRef<string>(undefined);
  function follow({ index, itemKey, size, previous }: SizeChange) {
    countShown(height);
    if (index === data.length - 1) {
      const growth = itemKey === last.current ? size - previous : size;
      last.current = itemKey;
      setLastLong(size > height);
      if (isSettled && !isLastLong && !reducedMotion) glide(list.current!, growth);
    }
    if (!readsLastFromTop && !isLastLong) stayAtEnd(list.current!);
    else if (isLoaded && staysPlaced() && index === data.length - 1) showBeginning(!reducedMotion);
  }

  const renderRow = useCallback(
    (row: { item: Item }) => <FadingRow id={keyOf(row.item)}>{renderItem(row)}</FadingRow>,
    [keyOf, renderItem],
  );

  useImperativeHandle(ref, () => ({
    scrollToEnd: () => void list.current?.scrollToEnd({ animated: false }),
  }));

  return (
    <FlightContext value={flight}>
      <FadingContext value={fading}>
        <LegendList
          ref={list}
          data={data}
          keyExtractor={keyOf}
          renderItem={renderRow}
          estimatedItemSize={USUAL_ROW}
          drawDistance={isSettled ? DRAWN.then : DRAWN.atFirst}
          initialScrollAtEnd={!opensAtTop}
          initialScrollIndex={
            opensAtTop
              ? { index: data.length - 1, viewPosition: 0, viewOffset: beginningOf(height) }
              : undefined
          }
          alignItemsAtEnd
          maintainScrollAtEnd={!readsLastFromTop && !isLastLong}
          maintainScrollAtEndThreshold={AT_END / height}
          maintainVisibleContentPosition
          ListHeaderComponent={<FadingRow>{header}</FadingRow>}
          ListHeaderComponentStyle={WIDE}
          ListFooterComponent={footer}
          ListFooterComponentStyle={WIDE}
          onLoad={() => {
            setLoaded(true);
            countShown(height);
            if (opensAtTop) showBeginning(false);
          }}
          onLayout={({ nativeEvent }) => {
            const now = nativeEvent.layout.height || height;
            setHeight(now);
            countShown(now);
          }}
          onItemSizeChanged={follow}
          onScroll={({ nativeEvent }) => {
            flight.follow(nativeEvent.contentOffset.y);
            followScroll(nativeEvent);
            if (!isSettled || nativeEvent.contentOffset.y >= height) return;
            if (isPlacing.current) isWanted.current = true;
            else onNearStart?.();
          }}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          {...keyboardProps}
          {...pulls}
          style={{ flex: 1 }}
        />
      </FadingContext>
    </FlightContext>
  );
}
