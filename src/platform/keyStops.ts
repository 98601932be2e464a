const STOPS = 'a[href], button, input, textarea, select, [tabindex]';

/** Where the Tab key leads within this part of the page, in its order. */
export const listStops = (within: ParentNode): HTMLElement[] =>
  [...within.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled, [inert] *') && stop.checkVisibility(),
  );

/**
 * Firefox stops at whatever scrolls. Where the keyboard reaches the controls in it, it scrolls with them, and the stop
 * only costs a key.
 */
export function passScrollingArea({ target, relatedTarget }: FocusEvent): void {
  const area = target as HTMLElement;
  if (area.matches(STOPS) || !area.matches(':focus-visible')) return;
  const [first] = listStops(area);
  if (!first) return;
  const isBefore = (stop: HTMLElement) =>
    !!(area.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_PRECEDING);
  const cameFromWithin = area.contains(relatedTarget as Node | null);
  (cameFromWithin ? listStops(document).findLast(isBefore) : first)?.focus();
}
