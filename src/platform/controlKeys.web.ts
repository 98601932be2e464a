import { isRightToLeft } from './direction';

const GROUPS = { tab: '[role=tablist]', radio: '[role=radiogroup]' };

function stepOf(key: string): number {
  const forward = isRightToLeft() ? -1 : 1;
  return { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 1, ArrowUp: -1 }[key] ?? 0;
}

/** Space takes what has the focus. Arrows lead round the group: a radio button is taken at once, a tab is not. */
function follow(event: KeyboardEvent): void {
  const control = event.target as HTMLElement;
  const role = control.getAttribute?.('role') as keyof typeof GROUPS;
  if (!Object.hasOwn(GROUPS, role) || event.altKey || event.ctrlKey || event.metaKey) return;
  const step = stepOf(event.key);
  if (event.key !== ' ' && !step) return;
  // The page would scroll.
  event.preventDefault();
  if (!step) return event.repeat ? undefined : control.click();
  const group = control.closest(GROUPS[role]) ?? document;
  const controls = [...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)];
  const next = controls.at((controls.indexOf(control) + step) % controls.length);
  next?.focus();
  if (role === 'radio') next?.click();
}

export function followControlKeys(): () => void {
  document.addEventListener('keydown', follow);
  return () => document.removeEventListener('keydown', follow);
}
