import {
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { whenIdle } from './idle';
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
const SCROLLS = /^(Arrow|Page|Home$|End$)/;
/** They need these keys for themselves; tabs stand side by side. */
const TAKES_KEYS = 'input, textarea, select, [contenteditable], [role=radio], [role=slider]';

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
  // Nobody waits for the neighbours of the first page.
  const [near, setNear] = useState(0);
  useEffect(() => whenIdle(() => startTransition(() => setNear(NEAR))), []);
  /** Where it stands, and where it is going. */
  const place = useRef({ page, goal: -1 });
  const seeing = useRef<{ page: number; timer?: ReturnType<typeof setTimeout> }>({ page });

  const jump = (to: number) => {
    const node = scroller.current!;
    place.current = { page: to, goal: -1 };
    node.scrollTo({ top: to * node.clientHeight, behavior: 'instant' });
  };

  const turn = (pages: number) => {
    const from = place.current.goal < 0 ? place.current.page : place.current.goal;
    const next = Math.min(items.length - 1, Math.max(0, from + pages));
    const node = scroller.current!;
    if (next === from) return;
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
    // It also reports the first size, before anything is painted.
    observer.observe(scroller.current!);
    return () => observer.disconnect();
  }, []);

  const tell = useEffectEvent((seen: number) => {
    place.current.page = seen;
    if (place.current.goal === seen) place.current.goal = -1;
    if (seen !== page) startTransition(() => onPage(seen));
  });

  const follow = useEffectEvent((entries: IntersectionObserverEntry[]) => {
    // Firefox still tells of pages that have gone.
    const pages = [...(scroller.current?.children ?? [])];
    for (const { target, intersectionRatio } of entries) {
      const at = pages.indexOf(target);
      if (at < 0) continue;
      // The next page is drawn bit by bit, between the frames.
      if (intersectionRatio >= 0.5 && at !== nearest) startTransition(() => setNearest(at));
      const isSeen = intersectionRatio >= SEEN_SHARE;
      if (isSeen === (seeing.current.page === at)) continue;
      clearTimeout(seeing.current.timer);
      seeing.current = isSeen ? { page: at, timer: setTimeout(() => tell(at), SEEN_MS) } : { page: -1 };
    }
  });
  // The browser tells of the pages by itself; asked where it has scrolled to, it would first lay out everything.
  useEffect(() => {
    const root = scroller.current!;
    const observer = new IntersectionObserver((entries) => follow(entries), {
      root,
      threshold: [0.5, SEEN_SHARE],
    });
    for (const each of root.children) observer.observe(each);
    return () => observer.disconnect();
  }, [items]);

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
    const node = scroller.current!;
    const target = event.target as Element;
    // Browsers scroll for whom has the focus, also what doesn't scroll for the finger.
    if (isLocked && node.contains(target) && SCROLLS.test(event.key)) event.preventDefault();
    const pages = KEYS[event.key];
    const isMeant = !event.altKey && !event.ctrlKey && !event.metaKey && !event.shiftKey;
    if (!pages || !isMeant || isLocked || event.defaultPrevented) return;
    if (target.closest?.(TAKES_KEYS) || node.closest('[inert]')) return;
    event.preventDefault();
    if (!event.repeat || place.current.goal < 0) turn(pages);
  });

  useEffect(() => {
    const node = scroller.current!;
    const onWheel = (event: WheelEvent) => roll(event);
    const onKey = (event: KeyboardEvent) => press(event);
    const onTouch = () => (place.current.goal = -1);
    node.addEventListener('touchstart', onTouch, { passive: true });
    node.addEventListener('wheel', onWheel, { passive: false });
    document.addEventListener('keydown', onKey);
    return () => {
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
        overscrollBehaviorY: 'contain',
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
          {index === page || Math.abs(index - nearest) <= near ? renderPage(item, index) : null}
        </div>
      ))}
    </div>
  );
}
