import type * as Phone from './coverSiblings';

export const coverSiblings: typeof Phone.coverSiblings = (view, takesFocus = false) => {
  const cover = view as unknown as HTMLElement;
  const focused = document.activeElement as HTMLElement | null;
  const beside = [...cover.parentElement!.children].filter(
    (element): element is HTMLElement => element !== cover && !(element as HTMLElement).inert,
  );
  for (const element of beside) element.inert = true;
  if (takesFocus && !cover.contains(focused)) cover.focus({ preventScroll: true });
  return () => {
    for (const element of beside) element.inert = false;
    const { activeElement } = document;
    // Somebody else may have taken the focus meanwhile.
    if (activeElement === document.body || cover.contains(activeElement)) focused?.focus();
  };
};
