import type * as Phone from './pressOrigin';

/** Screen, and dialog or sheet. */
const placeOf = ({ target }: Event) =>
  [location.pathname, (target as Element).closest?.('[role="dialog"], [aria-modal="true"]')] as const;

/** Where the finger went down last, and where it did for the first of several quick taps. */
let pressed: ReturnType<typeof placeOf> | undefined;
let tapped: typeof pressed;

const press = (event: Event) => {
  pressed = placeOf(event);
};

/** A browser clicks what lies under the finger as it is lifted, though a long press may have put a dialog there. */
function guard(event: MouseEvent): void {
  // It counts quick taps on one spot; keys count as none.
  if (!event.detail) return;
  if (event.detail === 1) tapped = pressed;
  const place = placeOf(event);
  if (!tapped?.some((part, index) => part !== place[index])) return;
  event.stopImmediatePropagation();
  event.preventDefault();
}

// The first gives the focus.
const ENDS = ['mousedown', 'click'] as const;

export const guardPresses: typeof Phone.guardPresses = () => {
  window.addEventListener('pointerdown', press, true);
  for (const end of ENDS) window.addEventListener(end, guard, true);
  return () => {
    window.removeEventListener('pointerdown', press, true);
    for (const end of ENDS) window.removeEventListener(end, guard, true);
  };
};
