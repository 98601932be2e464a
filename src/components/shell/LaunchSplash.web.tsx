import { useEffectEvent, useLayoutEffect } from 'react';

import { afterFirstCards, areCardsAwaited } from '@/hooks/shell/firstCards';
import { hideSplash } from '@/platform/splash';
import { TAB_BAR_HEIGHT } from '@/theme';

import type { LaunchSplashProps } from './LaunchSplash';

const picture = document.getElementById('launch')!;

const whenStill = (...parts: Element[]) =>
  Promise.allSettled(parts.flatMap((part) => part.getAnimations().map((animation) => animation.finished)));

/** The page has drawn the picture already and moves it; this only says when it leaves. */
export function LaunchSplash({ ready, onFinished }: LaunchSplashProps): null {
  useLayoutEffect(() => {
    picture.hidden = false;
    picture.className = '';
    picture.style.setProperty('--tab-bar', `${TAB_BAR_HEIGHT}px`);
  }, []);

  const leave = useEffectEvent(async () => {
    picture.classList.add('leaving');
    await whenStill(picture);
    hideSplash();
    onFinished();
  });
  useLayoutEffect(() => {
    if (!ready) return;
    let isCurrent = true;
    let callOff = () => {};
    // Not the dots, which never end.
    void whenStill(...picture.querySelectorAll('.sun, .petal')).then(() => {
      if (!isCurrent) return;
      picture.classList.toggle('above-tabs', areCardsAwaited());
      callOff = afterFirstCards(() => void leave());
    });
    return () => {
      isCurrent = false;
      callOff();
    };
  }, [ready]);

  return null;
}
