import { useEffectEvent, useLayoutEffect } from 'react';

import { hideSplash } from '@/platform/splash';

import type { LaunchSplashProps } from './LaunchSplash';

const picture = document.getElementById('launch')!;

const whenStill = (...parts: Element[]) =>
  Promise.allSettled(parts.flatMap((part) => part.getAnimations().map((animation) => animation.finished)));

/** The page has drawn the picture already and moves it; this only says when it leaves. */
export function LaunchSplash({ ready, onFinished }: LaunchSplashProps): null {
  useLayoutEffect(() => {
    picture.hidden = false;
    picture.className = '';
  }, []);

  const finish = useEffectEvent(onFinished);
  useLayoutEffect(() => {
    if (!ready) return;
    let isCurrent = true;
    // Not the dots, which never end.
    void whenStill(...picture.querySelectorAll('.sun, .petal')).then(async () => {
      if (!isCurrent) return;
      picture.className = 'leaving';
      await whenStill(picture);
      hideSplash();
      finish();
    });
    return () => {
      isCurrent = false;
    };
  }, [ready]);

  return null;
}
