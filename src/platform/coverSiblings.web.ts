import type * as Phone from './coverSiblings';
import { listStops } from './keyStops';

/** From the last stop of the keyboard one comes to the first, and back. */
function goRound(event: KeyboardEvent): void {
  if (event.key !== 'Tab' || event.defaultPrevented) return;
  const cover = event.currentTarget as HTMLElement;
  const stops = listStops(cover);
  const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (event.target !== from && !(event.shiftKey && event.target === cover)) return;
  event.preventDefault();
  to?.focus();
}

export const coverSiblings: typeof Phone.coverSiblings = (view, takesFocus = false) => {
  const cover = view as unknown as HTMLElement;
  const focused = document.activeElement as HTMLElement | null;
  const beside = [...cover.parentElement!.children].filter(
    (element): element is HTMLElement => element !== cover && !(element as HTMLElement).inert,
  );
  for (const element of beside) element.inert = true;
  if (takesFocus && !cover.contains(focused)) cover.focus({ preventScroll: true });
  if (takesFocus) cover.addEventListener('keydown', goRound);
  return () => {
    cover.removeEventListener('keydown', goRound);
    for (const element of beside) element.inert = false;
    const { activeElement } = document;
    // Somebody else may have taken the focus meanwhile.
    if (activeElement === document.body || cover.contains(activeElement)) focused?.focus();
  };
};
