import type * as Phone from './letThrough';

// A browser's dialog lies over the whole page until it has gone.
export const letThrough: typeof Phone.letThrough = (content, isLeaving) => {
  const dialog = (content as unknown as HTMLElement | null)?.closest<HTMLElement>('[aria-modal]');
  if (dialog) dialog.style.pointerEvents = isLeaving ? 'none' : '';
};
