import { useEffect, useRef, useState } from 'react';

import { useSteady } from '@/hooks/ui/useSteady';
import { useReducedMotion } from '@/platform/motion';
import type { SnapStripRef } from '@/platform/snapStrip';
import { subscribeAppState } from '@/services/shared/appState';

const SHOWN_MS = 8000;
/** After a touch. */
const PAUSE_MS = 2000;

interface Options {
  /** From one banner to the next; 0 while there is none. */
  pageStride: number;
  pageCount: number;
}

/** Leads from banner to banner while the app is in front and nobody touches them. */
export function useHomeBannerSlider({ pageStride, pageCount }: Options) {
  const bannerScrollViewRef = useRef<SnapStripRef>(null);
  const [activeModeIndex, setActiveModeIndex] = useState(0);
  const [isUserScrolling, setUserScrolling] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const slide = useRef<ReturnType<typeof setInterval>>(undefined);
  const reducedMotion = useReducedMotion();

  // An effect event would keep to the first drawing of a memoised component.
  const { showNext } = useSteady({
    showNext() {
      if (!bannerScrollViewRef.current) return;
      const next = (activeModeIndex + 1) % pageCount;
      setActiveModeIndex(next);
      bannerScrollViewRef.current.scrollTo({ x: next * pageStride, animated: !reducedMotion });
    },
  });

  useEffect(() => {
    if (!pageStride || !pageCount || isUserScrolling) return;
    const stop = () => clearInterval(slide.current);
    const start = () => {
      stop();
      slide.current = setInterval(showNext, SHOWN_MS);
    };
    start();
    const subscription = subscribeAppState((state) => (state === 'active' ? start() : stop()));
    return () => {
      subscription.remove();
      stop();
    };
  }, [pageStride, pageCount, isUserScrolling, showNext]);

  useEffect(() => () => clearTimeout(pause.current), []);

  return {
    activeModeIndex,
    bannerScrollViewRef,
    /** At every touch. */
    resetAutoSlideTimer() {
      clearInterval(slide.current);
      clearTimeout(pause.current);
      setUserScrolling(true);
      pause.current = setTimeout(() => setUserScrolling(false), PAUSE_MS);
    },
    /** Where the strip has come to rest. */
    handleMomentumScrollEnd: (x: number) => setActiveModeIndex(pageStride ? Math.round(x / pageStride) : 0),
  };
}
