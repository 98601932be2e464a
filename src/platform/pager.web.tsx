import {
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { useReducedMotion } from './motion';
import type { PagerProps, PagerRef } from './pager';

export type { PagerRef };

/** Drawn before and behind the page that one sees. */
const NEAR = 2;
const SEEN_SHARE = 0.6;
const SEEN_MS = 100;
/** A wheel turns by notches, a finger on a trackpad begins with less. */
const NOTCH = 50;
const WHEEL_RESTS_MS = 150;

const KEYS: Record<string, number> = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 };
/** They need these keys for themselves. */
const TAKES_KEYS = 'input, textarea, select, [contenteditable], [role=tab], [role=radio], [role=slider]';

/** The browser scrolls and snaps by itself, however busy the app is. */
export function Pager<Item>({
  items,
  keyOf,
  renderPage,
  page,
  onPage,
  isLocked = false,
  ref,
}: PagerProps<Item>) {
  const scroller = useRef<HTMLDivElement>(null);
  const reducedMotion = useReducedMotion();
  const [nearest, setNearest] = useState(page);
  /** Where it stands, and where it is going. */
  const place = useRef({ page, goal: -1 });
  const seeing = useRef<{ page: number; timer?: ReturnType<typeof setTimeout> }>({ page });

  const jump = (to: number) => {
    const node = scroller.current!;
    place.current = { page: to, goal: -1 };
    node.scrollTo({ top: to * node.clientHeight, behavior: 'instant' });
  };

  const turn = (pages: number) => {
    const { goal } = place.current;
    const next = Math.min(items.length - 1, Math.max(0, (goal < 0 ? page : goal) + pages));
    const node = scroller.current!;
    if (next === page && goal < 0) return;
    place.current.goal = next;
    node.scrollTo({ top: next * node.clientHeight, behavior: reducedMotion ? 'instant' : 'smooth' });
  };
  useImperativeHandle(ref, () => ({ turn }));

  useLayoutEffect(() => {
    if (place.current.page !== page) jump(page);
  }, [page]);

  // Also when the app is shown again, which brings a scrolled element back to its beginning in some browsers.
  const align = useEffectEvent(() => jump(page));
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => align());
    observer.observe(scroller.current!);
    align();
    return () => observer.disconnect();
  }, []);

  const tell = useEffectEvent((seen: number) => {
    place.current.page = seen;
    if (place.current.goal === seen) place.current.goal = -1;
    if (seen !== page) onPage(seen);
  });

  const follow = useEffectEvent(() => {
    const { scrollTop, clientHeight } = scroller.current!;
    if (!clientHeight) return;
    const offset = scrollTop / clientHeight;
    const closest = Math.round(offset);
    // The next page is drawn bit by bit, between the frames.
    if (closest !== nearest) startTransition(() => setNearest(closest));
    const seen = Math.abs(offset - closest) <= 1 - SEEN_SHARE ? closest : -1;
    if (seen === seeing.current.page) return;
    clearTimeout(seeing.current.timer);
    seeing.current = { page: seen, timer: seen < 0 ? undefined : setTimeout(() => tell(seen), SEEN_MS) };
  });

  const wheel = useRef({ last: 0, hasNotches: false });
  const roll = useEffectEvent((event: WheelEvent) => {
    if (event.ctrlKey || isLocked || !event.deltaY) return;
    const { last } = wheel.current;
    wheel.current.last = event.timeStamp;
    if (event.timeStamp - last > WHEEL_RESTS_MS) {
      wheel.current.hasNotches = event.deltaMode !== 0 || Math.abs(event.deltaY) >= NOTCH;
      if (wheel.current.hasNotches) turn(Math.sign(event.deltaY));
    }
    // What a notch moves is too little: the page would snap back.
    if (wheel.current.hasNotches) event.preventDefault();
    else place.current.goal = -1;
  });

  const press = useEffectEvent((event: KeyboardEvent) => {
    const pages = KEYS[event.key];
    const isMeant = !event.altKey && !event.ctrlKey && !event.metaKey && !event.shiftKey;
    if (!pages || !isMeant || isLocked || event.defaultPrevented) return;
    if ((event.target as Element).closest?.(TAKES_KEYS) || scroller.current!.closest('[inert]')) return;
    event.preventDefault();
    if (!event.repeat || place.current.goal < 0) turn(pages);
  });

  useEffect(() => {
    const node = scroller.current!;
    const onScroll = () => follow();
    const onWheel = (event: WheelEvent) => roll(event);
    const onKey = (event: KeyboardEvent) => press(event);
    const onTouch = () => (place.current.goal = -1);
    node.addEventListener('scroll', onScroll, { passive: true });
    node.addEventListener('touchstart', onTouch, { passive: true });
    node.addEventListener('wheel', onWheel, { passive: false });
    document.addEventListener('keydown', onKey);
    return () => {
      node.removeEventListener('scroll', onScroll);
      node.removeEventListener('touchstart', onTouch);
      node.removeEventListener('wheel', onWheel);
      document.removeEventListener('keydown', onKey);
      clearTimeout(seeing.current.timer);
    };
  }, []);

  return (
    <div
      ref={scroller}
      style={{
        flex: '1 1 0',
        minHeight: 0,
        overflowX: 'hidden',
        overflowY: isLocked ? 'hidden' : 'scroll',
        overscrollBehavior: 'contain',
        scrollSnapType: 'y mandatory',
        scrollbarWidth: 'none',
      }}
    >
      {items.map((item, index) => (
        <div
          key={keyOf(item)}
          aria-hidden={index !== page}
          inert={index !== page}
          style={{
            display: 'flex',
            flexDirection: 'column',
            height: '100%',
            scrollSnapAlign: 'start',
            scrollSnapStop: 'always',
            // What changes on one page doesn't concern the others.
            contain: 'strict',
          }}
        >
          {index === page || Math.abs(index - nearest) <= NEAR ? renderPage(item, index) : null}
        </div>
      ))}
    </div>
  );
}
