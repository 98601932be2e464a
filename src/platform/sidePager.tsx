import { useEffect, useRef, useState, type ReactElement } from 'react';
import PagerView, { type PagerViewOnPageScrollEventData, type PagerViewProps } from 'react-native-pager-view';
import Animated, { useEvent } from 'react-native-reanimated';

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
      onPageScroll={place && follow}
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
