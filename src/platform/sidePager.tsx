import { useEffect, useRef, useState, type ReactElement } from 'react';
import PagerView from 'react-native-pager-view';

import { isRightToLeft } from './direction';

export interface SidePagerProps {
  /** The page in front. */
  page: number;
  /** The user has turned to another one. */
  onTurn: (page: number) => void;
  animated: boolean;
  /** Each fills the pager. */
  children: ReactElement[];
}

/** Pages side by side, between which one swipes. */
export function SidePager({ page, onTurn, animated, children }: SidePagerProps) {
  const pager = useRef<PagerView>(null);
  const shown = useRef(page);
  const [first] = useState(page);

  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    if (animated) pager.current?.setPage(page);
    else pager.current?.setPageWithoutAnimation(page);
  }, [page, animated]);

  return (
    <PagerView
      ref={pager}
      initialPage={first}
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
    </PagerView>
  );
}
