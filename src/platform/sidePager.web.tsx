import { Children, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { isRightToLeft } from './direction';
import type { PagePlace } from './pageCourse.web';
import { onceAtRest, scrollSideways } from './scrollSideways';
import type { SidePagerProps } from './sidePager';

type Props = Omit<SidePagerProps, 'place'> & { place?: PagePlace };

/** The browser turns the pages by itself, under a finger as on a touchpad. */
export function SidePager({ page, onTurn, animated, place, children }: Props) {
  const pager = useRef<HTMLDivElement>(null);
  useImperativeHandle(place, () => pager.current!, []);
  const shown = useRef(page);
  /** The app is turning it, and nobody else has since. */
  const isTurning = useRef(false);

  const turn = useEffectEvent((isAnimated: boolean) => {
    isTurning.current = isAnimated;
    scrollSideways(pager.current!, page * pager.current!.clientWidth, isAnimated);
  });
  // The first page, and the one in front when the window changes its width, is simply there.
  useLayoutEffect(() => {
    const watcher = new ResizeObserver(() => turn(false));
    watcher.observe(pager.current!);
    return () => watcher.disconnect();
  }, []);
  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    turn(animated);
  }, [page, animated]);

  const takeOver = () => {
    isTurning.current = false;
  };
  const tell = (x: number) => {
    const { clientWidth } = pager.current!;
    // A hidden tab has no width.
    const next = clientWidth ? Math.round(x / clientWidth) : shown.current;
    if (next === shown.current) return takeOver();
    // A busy browser pauses on the way.
    if (isTurning.current) return scrollSideways(pager.current!, shown.current * clientWidth, false);
    shown.current = next;
    onTurn(next);
  };
  // A finger that pulls the first page back would have the browser leave the screen.
  const onward = `pan-y pinch-zoom ${isRightToLeft() ? 'pan-left' : 'pan-right'}`;
  return (
    <div
      ref={pager}
      onPointerDown={takeOver}
      onWheel={takeOver}
      onScroll={(event) => event.target === event.currentTarget && onceAtRest(tell)(event)}
      style={{
        display: 'flex',
        flex: 1,
        minHeight: 0,
        overflowX: 'auto',
        overflowY: 'hidden',
        scrollSnapType: 'x mandatory',
        scrollbarWidth: 'none',
        overscrollBehaviorX: 'none',
      }}
    >
      {Children.map(children, (child, index) => (
        <div
          style={{
            display: 'flex',
            flexDirection: 'column',
            flex: '0 0 100%',
            minWidth: 0,
            scrollSnapAlign: 'start',
            scrollSnapStop: 'always',
            touchAction: index ? undefined : onward,
          }}
        >
          {child}
        </div>
      ))}
    </div>
  );
}
