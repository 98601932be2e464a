import type * as Phone from './coverSiblings';

export const coverSiblings: typeof Phone.coverSiblings = (view) => {
  const cover = view as unknown as HTMLElement;
  const focused = document.activeElement as HTMLElement | null;
  const beside = [...cover.parentElement!.children].filter(
    (element): element is HTMLElement => element !== cover && !(element as HTMLElement).inert,
  );
  for (const element of beside) element.inert = true;
  return () => {
    for (const element of beside) element.inert = false;
    if (document.activeElement === document.body) focused?.focus();
  };
};
