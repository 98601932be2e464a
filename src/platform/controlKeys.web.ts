import { isRightToLeft } from './direction';
import { passScrollingArea } from './keyStops';

/** Groups of such controls, round which the arrows lead. */
const GROUPS: Record<string, string | undefined> = {
  tab: '[role=tablist]',
  radio: '[role=radiogroup]',
  checkbox: undefined,
  switch: undefined,
};

function stepOf(key: string): number {
  const forward = isRightToLeft() ? -1 : 1;
  return { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 1, ArrowUp: -1 }[key] ?? 0;
}

/** Space takes what has the focus. Arrows lead round the group: a radio button is taken at once, a tab is not. */
function follow(event: KeyboardEvent): void {
  const control = event.target as HTMLElement;
  const role = control.getAttribute?.('role') ?? '';
  // The browser's own controls know their keys.
  if (!Object.hasOwn(GROUPS, role) || control.matches('input')) return;
  if (event.altKey || event.ctrlKey || event.metaKey) return;
  // Tabs stand side by side: up and down belong to what they show.
  if (role === 'tab' && /Up|Down/.test(event.key)) return;
  const groups = GROUPS[role];
  const step = groups ? stepOf(event.key) : 0;
  if (event.key !== ' ' && !step) return;
  // The page would scroll.
  event.preventDefault();
  if (!step) return event.repeat ? undefined : control.click();
  const group = control.closest(groups!);
  const controls = [
    ...(group ?? document).querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
    // A choice can hold further choices.
  ].filter((other) => other.closest(groups!) === group);
  const next = controls.at((controls.indexOf(control) + step) % controls.length);
  next?.focus();
  if (role === 'radio') next?.click();
}

/** The browser takes what lies behind the tab bar for visible. */
function uncover({ key, target }: KeyboardEvent): void {
  if (key !== 'Tab' || !(target instanceof HTMLElement)) return;
  const { x, y, width, height } = target.getBoundingClientRect();
  const seen = document.elementFromPoint(x + width / 2, y + height / 2);
  if (!target.contains(seen)) target.scrollIntoView({ block: 'center' });
}

export function followControlKeys(): () => void {
  document.addEventListener('keydown', follow);
  document.addEventListener('keyup', uncover);
  document.addEventListener('focusin', passScrollingArea);
  return () => {
    document.removeEventListener('keydown', follow);
    document.removeEventListener('keyup', uncover);
    document.removeEventListener('focusin', passScrollingArea);
  };
}
