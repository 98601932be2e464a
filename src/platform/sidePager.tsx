import { useEffect, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { Platform } from 'react-native';
import PagerView, { type PagerViewOnPageScrollEventData, type PagerViewProps } from 'react-native-pager-view';
import Animated, { useEvent, withTiming } from 'react-native-reanimated';

import { isRightToLeft } from './direction';
import type { PagePlace } from './pageCourse';

export interface SidePagerProps {
  /** The page in front. */
  page: number;
  /** The user has turned to another one. */
  onTurn: (page: number) => void;
  animated: boolean;
  /** Followed by what moves with a page; see `WithPage`. */
  place?: PagePlace;
  /** Each fills the pager. */
  children: ReactElement[];
}

const FollowedPager = Animated.createAnimatedComponent(PagerView);

/** Pages side by side, between which one swipes. */
export function SidePager({ page, onTurn, animated, place, children }: SidePagerProps) {
  const pager = useRef<PagerView>(null);
  const shown = useRef(page);
  const [first] = useState(page);
  // The phone tells of a place only once the pages move.
  useLayoutEffect(() => place?.set(first), [place, first]);
  // An iPhone counts it from the left, also where the first page is the one on the right: there it follows the page.
  const isPlaceTold = Platform.OS !== 'ios' || !isRightToLeft();
  useEffect(() => {
    if (!isPlaceTold) place?.set(animated ? withTiming(page) : page);
  }, [isPlaceTold, place, page, animated]);

  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    if (animated) pager.current?.setPage(page);
    else pager.current?.setPageWithoutAnimation(page);
  }, [page, animated]);

  const follow = useEvent<PagerViewOnPageScrollEventData>(
    ({ position, offset }) => {
      'worklet';
      place?.set(position + offset);
    },
    ['onPageScroll'],
  ) as unknown as PagerViewProps['onPageScroll'];

  const Pager = place ? FollowedPager : PagerView;
  return (
    <Pager
      ref={pager}
      initialPage={first}
      onPageScroll={place && isPlaceTold ? follow : undefined}
      layoutDirection={isRightToLeft() ? 'rtl' : 'ltr'}
      overdrag={false}
      overScrollMode="never"
      onPageSelected={({ nativeEvent: { position } }) => {
        if (position === shown.current) return;
        shown.current = position;
        onTurn(position);
      }}
      style={{ flex: 1 }}
    >
      {children}
    </Pager>
  );
}
