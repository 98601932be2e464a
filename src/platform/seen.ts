import { useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

const LOOK_MS = 150;

/** Whether half of a view has come onto the screen, for what is to be looked at while it moves. */
export function useSeen(isAwaited: boolean) {
  const view = useRef<View>(null);
  const [isSeen, setSeen] = useState(!isAwaited);
  useEffect(() => {
    if (isSeen) return;
    const look = () =>
      view.current?.measureInWindow((_x, y, _width, height) => {
        if (y + height / 2 < Dimensions.get('window').height) setSeen(true);
      });
    const looking = setInterval(look, LOOK_MS);
    return () => clearInterval(looking);
  }, [isSeen]);
  return [view, isSeen] as const;
}
