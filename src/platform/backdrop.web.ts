import type { BackdropColors } from './backdrop';

let sheet: HTMLStyleElement | undefined;

export function paintBackdrop({ background, focus, dark }: BackdropColors): void {
  sheet ??= document.head.appendChild(document.createElement('style'));
  // `:where` lets a component's own style win.
  sheet.textContent = `
    :root { color-scheme: ${dark ? 'dark' : 'light'}; background: ${background}; }
    :where(:focus) { outline: none; }
    :where(:focus-visible) { outline: 3px solid ${focus}; outline-offset: 2px; }`;
  // The phone's own bar above the app, where it was put on the Home screen.
  for (const bar of document.querySelectorAll<HTMLMetaElement>('meta[name=theme-color]'))
    bar.content = background;
}
