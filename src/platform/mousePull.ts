/** So far a hand may shake during a click. */
const SHAKE = 5;
const OWN_PULL = 'input, textarea, select, [contenteditable], [role=slider]';

function findRow(from: Element): HTMLElement | null {
  if (from.closest(OWN_PULL)) return null;
  for (let at: Element | null = from; at; at = at.parentElement) {
    if (at.scrollWidth > at.clientWidth + 1 && /auto|scroll/.test(getComputedStyle(at).overflowX)) {
      return at as HTMLElement;
    }
  }
  return null;
}

/** Browsers let fingers and trackpads alone move what scrolls sideways. Here a mouse pulls it as a finger does. */
export function letMousePull(): void {
  document.addEventListener('pointerdown', ({ target, pointerType, button, clientX: start }) => {
    const row = pointerType === 'mouse' && button === 0 ? findRow(target as Element) : null;
    if (!row) return;
    const { scrollLeft } = row;
    let isPulled = false;

    const pull = ({ clientX, buttons }: PointerEvent) => {
      if (!buttons) return release();
      if (!isPulled && Math.abs(clientX - start) < SHAKE) return;
      isPulled = true;
      // Else the browser would bring it back to its place at every step.
      row.style.scrollSnapType = 'none';
      row.style.userSelect = 'none';
      row.scrollLeft = scrollLeft + start - clientX;
    };
    const release = () => {
      removeEventListener('pointermove', pull);
      removeEventListener('pointerup', release);
      removeEventListener('dragstart', refuse);
      if (!isPulled) return;
      row.style.userSelect = '';
      settle(row, Math.sign(row.scrollLeft - scrollLeft));
      // What lay under the mouse was not pressed.
      addEventListener('click', refuse, { capture: true, once: true });
      setTimeout(() => removeEventListener('click', refuse, { capture: true }));
    };
    addEventListener('pointermove', pull);
    addEventListener('pointerup', release);
    addEventListener('dragstart', refuse);
  });
}

function refuse(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

/** Goes on to the next place in the direction of the pull, and only then lets the browser hold it there. */
function settle(row: HTMLElement, direction: number): void {
  const places = [...row.querySelectorAll<HTMLElement>(':scope > *, :scope > * > *')].filter(
    (each) => getComputedStyle(each).scrollSnapAlign !== 'none',
  );
  const done = () => (row.style.scrollSnapType = '');
  if (!places.length) return void done();
  const middle = (element: Element) => {
    const { left, width } = element.getBoundingClientRect();
    return left + width / 2;
  };
  const here = middle(row);
  const ways = places.map((place) => middle(place) - here);
  const ahead = ways.filter((way) => way * direction >= 0);
  const way = (ahead.length ? ahead : ways).reduce((a, b) => (Math.abs(a) <= Math.abs(b) ? a : b));
  const isStill = matchMedia('(prefers-reduced-motion)').matches;
  row.scrollBy({ left: way, behavior: isStill ? 'instant' : 'smooth' });
  if (isStill || Math.abs(way) < 1) done();
  else row.addEventListener('scrollend', done, { once: true });
}
