import type * as Phone from './lastFocus';

let last: HTMLElement | undefined;

function follow({ target }: FocusEvent): void {
  const element = target as HTMLElement;
  // Dialogs stand outside of the app's root, sheets in it.
  if (element.closest('#root') && !element.closest('[role="dialog"]')) last = element;
}

export const followFocus: typeof Phone.followFocus = () => {
  document.addEventListener('focusin', follow);
  return () => document.removeEventListener('focusin', follow);
};

export const returnFocus: typeof Phone.returnFocus = () => {
  // The dialog first tries by itself.
  setTimeout(() => {
    if (document.activeElement === document.body) last?.focus({ preventScroll: true });
  });
};
