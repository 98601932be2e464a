import type * as Phone from './nameDialog';

export const nameDialog: typeof Phone.nameDialog = (view) => {
  if (!view) return;
  const content = view as unknown as HTMLElement;
  const dialog = content.closest('[aria-modal]');
  function follow(): void {
    const title = content.querySelector('h1, [role=heading]')?.textContent;
    if (title) dialog?.setAttribute('aria-label', title);
  }
  follow();
  // It may load its content first, or go on to another.
  new MutationObserver(follow).observe(content, { subtree: true, childList: true, characterData: true });
};
