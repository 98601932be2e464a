import { useEffect, useEffectEvent } from 'react';

import { holdToAsk, holdToClose } from './browserHistory';

let waiting: (() => void)[] = [];

function listen(event: KeyboardEvent) {
  // A modal sees to its own escape key.
  if (event.key === 'Escape' && !document.querySelector('[aria-modal="true"]')) waiting.at(-1)?.();
}

// Captured, since text fields keep their keys to themselves.
if (typeof window !== 'undefined') window.addEventListener('keydown', listen, { capture: true });

export function useBackButton(active: boolean, onBack: () => void): void {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!active) return;
    const mine = () => back();
    waiting = [...waiting, mine];
    const release = holdToClose(mine);
    return () => {
      release();
      waiting = waiting.filter((other) => other !== mine);
    };
  }, [active]);
}

export function useBrowserLeaving(active: boolean, onLeave: (goOn: () => void) => void): void {
  const leave = useEffectEvent(onLeave);
  useEffect(() => (active ? holdToAsk((goOn) => leave(goOn)) : undefined), [active]);
}
