import type { LegendListRef } from '@legendapp/list/react-native';
import {
  createContext,
  use,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
  type ReactNode,
  type RefObject,
} from 'react';
import { Dimensions, View, type GestureResponderEvent, type NativeScrollEvent } from 'react-native';

import { motion, TransitionView } from './animated';
import { useReducedMotion } from './motion';
import { FADED, onWheel } from './stayAtEnd';

/** Above what is read at the end, this much of the screen's height is left free. */
const FREE = 0.36;
/** Unless a keyboard, say, leaves little of the list. */
const LEAST_READ = 220;
export const readHeight = (height: number) =>
  Math.max(height - FREE * Dimensions.get('window').height, LEAST_READ);
/** Where a long row begins: what the user has said stands first in it, and at the side. */
export const beginningOf = (height: number) => Math.max(0, height - readHeight(height)) * 0.8;

/** Whoever has moved no further is where the list rests. */
const AT_REST = { end: 24, beginning: 72 };
const PULL = 10;

interface Fading {
  /** Without them, all rows are shown. */
  shown: ReadonlySet<string> | null;
  lookBack: () => void;
  isAtOnce: boolean;
}

export const FadingContext = createContext<Fading>({ shown: null, lookBack: () => {}, isAtOnce: false });

/** While a list rests at its end, older rows leave its upper part to what is behind it. Whoever looks for them has them back. */
export function useFading<Item>(
  list: RefObject<LegendListRef | null>,
  data: readonly Item[],
  keyOf: (item: Item) => string,
  { readsLastFromTop, onMove }: { readsLastFromTop: boolean; onMove: () => void },
) {
  const [count, setCount] = useState(Infinity);
  /** The last row is always shown, others while most of them is where one reads. */
  function countShown(height: number) {
    if (!list.current || !data.length) return;
    const { sizeAtIndex } = list.current.getState();
    const room = readHeight(height);
    let index = data.length - 1;
    let taken = sizeAtIndex(index);
    while (index > 0 && taken + sizeAtIndex(index - 1) / 2 <= room) taken += sizeAtIndex(--index);
    setCount(data.length - index);
  }

  const [isLookingBack, setLookingBack] = useState(false);
  const lookBack = useCallback(() => setLookingBack(true), []);
  const newest = data.length ? keyOf(data.at(-1)!) : undefined;
  const [newestBefore, setNewestBefore] = useState(newest);
  if (newest !== newestBefore) {
    setNewestBefore(newest);
    setLookingBack(false);
  }

  const before = useRef({ y: 0, isAtRest: true });
  function followScroll({
    contentOffset: { y },
    contentSize,
    layoutMeasurement: { height },
  }: NativeScrollEvent) {
    const rest = contentSize.height - y;
    const last = list.current?.getState().sizeAtIndex(data.length - 1) ?? 0;
    const isLong = last > (readsLastFromTop ? readHeight(height) : height);
    const isAtRest =
      rest - height < AT_REST.end || (isLong && rest - last < beginningOf(height) + AT_REST.beginning);
    // The list follows what grows at its end a little later, and only ever down.
    if (!isAtRest && y < before.current.y) setLookingBack(true);
    else if (isAtRest && !before.current.isAtRest) setLookingBack(false);
    before.current = { y, isAtRest };
  }

  const touchedAt = useRef(0);
  /** Also for a list that is too short to be scrolled. */
  const pulls = {
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      onMove();
      touchedAt.current = nativeEvent.pageY;
    },
    onTouchMove({ nativeEvent }: GestureResponderEvent) {
      if (nativeEvent.pageY > touchedAt.current + PULL) lookBack();
    },
    ...onWheel((isUp) => {
      onMove();
      if (isUp) lookBack();
    }),
  };

  const isAtOnce = useReducedMotion();
  // In one text, so that a row that changes leaves the others alone.
  const shown = isLookingBack || count >= data.length ? null : data.slice(-count).map(keyOf).join('\n');
  const fading = useMemo(
    () => ({ shown: shown === null ? null : new Set(shown.split('\n')), lookBack, isAtOnce }),
    [shown, lookBack, isAtOnce],
  );
  return { fading, countShown, followScroll, pulls };
}

const FADE = motion({ transitionProperty: 'opacity', transitionDuration: 300 });
const SHOWN = { opacity: 1 };

/** Without an id, it is shown where all rows are. */
export function FadingRow({ id = '', children }: { id?: string; children: ReactNode }) {
  const { shown, lookBack, isAtOnce } = use(FadingContext);
  const isFaded = !!shown && !shown.has(id);
  return (
    <TransitionView
      pointerEvents={isFaded ? 'none' : 'auto'}
      onFocus={isFaded ? lookBack : undefined}
      style={[!isAtOnce && FADE, isFaded ? FADED : SHOWN]}
    >
      {children}
    </TransitionView>
  );
}

/** From this speed on, in points a millisecond, nobody reads; and so long after that, the list counts as slow again. */
const FLIGHT = { speed: 6, calmMs: 100 };

/** Tells rows whether their list flies past. */
export function createFlight() {
  const waiting = new Set<() => void>();
  let calming: ReturnType<typeof setTimeout> | undefined;
  let before = { y: 0, time: 0 };

  function calm() {
    calming = undefined;
    for (const draw of waiting) draw();
    waiting.clear();
  }
  return {
    isOn: () => calming !== undefined,
    follow(y: number) {
      const time = Date.now();
      const isFast = Math.abs(y - before.y) > FLIGHT.speed * Math.max(16, time - before.time);
      before = { y, time };
      if (!isFast) return;
      clearTimeout(calming);
      calming = setTimeout(calm, FLIGHT.calmMs);
    },
    waitForEnd(draw: () => void) {
      if (calming === undefined) draw();
      else waiting.add(draw);
      return () => void waiting.delete(draw);
    },
  };
}

export const FlightContext = createContext<ReturnType<typeof createFlight> | null>(null);

/** What nobody can read or press in a list that flies past: rows that come meanwhile only keep its room free. */
export function Unhurried({ height, children }: { height: number; children: ReactNode }) {
  const flight = use(FlightContext);
  const [isDrawn, setDrawn] = useState(() => !flight?.isOn());
  useEffect(() => (isDrawn ? undefined : flight?.waitForEnd(() => setDrawn(true))), [flight, isDrawn]);
  return isDrawn ? children : <View style={{ height }} />;
}
