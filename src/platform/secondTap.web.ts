import type * as Phone from './secondTap';

/** Screen and dialog. */
const placeOf = ({ target }: MouseEvent) =>
  [location.pathname, (target as Element).closest?.('[aria-modal="true"]')] as const;

let tapped: ReturnType<typeof placeOf> | undefined;

function guard(event: MouseEvent): void {
  const place = placeOf(event);
  // The browser counts quick taps on one spot; keys count as none.
  if (event.detail < 2) tapped = place;
  else if (tapped?.some((part, index) => part !== place[index])) {
    event.stopImmediatePropagation();
    event.preventDefault();
  }
}

export const guardSecondTap: typeof Phone.guardSecondTap = () => {
  window.addEventListener('click', guard, true);
  return () => window.removeEventListener('click', guard, true);
};
