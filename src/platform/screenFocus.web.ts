/** The first of them that is seen: screens that are left stay in the page, hidden. */
const findShown = (selector: string) =>
  [...document.querySelectorAll<HTMLElement>(selector)].find((element) => element.getClientRects().length);

/** Keyboard and screen reader go on from the title of the screen that has just opened. */
export function focusScreen(): void {
  // Once it is drawn.
  requestAnimationFrame(() => {
    // A dialog keeps the focus, and so does a field that took it as the screen opened.
    if (findShown('[aria-modal=true]') || document.activeElement?.matches('input, textarea')) return;
    const title = findShown('[role=heading], h1');
    if (!title) return;
    title.tabIndex = -1;
    // Nothing can be done with it, so no ring.
    title.style.outline = 'none';
    title.focus({ preventScroll: true });
  });
}
