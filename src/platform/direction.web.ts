import { I18nManager, StyleSheet } from 'react-native';

let current = false;

export function isRightToLeft(): boolean {
  return current;
}

/** Call it before the first screen is drawn. */
export function setRightToLeft(rightToLeft: boolean): void {
  current = rightToLeft;
  document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';
  // The browser's version knows only one direction; the navigator asks it.
  Object.assign(I18nManager, {
    isRTL: rightToLeft,
    getConstants: () => ({ isRTL: rightToLeft }),
  });
  if (rightToLeft) alignTexts();
}

let sheet: HTMLStyleElement | undefined;

/** Names and other words in Latin letters stay on the left by themselves, unlike on a phone. */
function alignTexts() {
  if (sheet) return;
  const aligned = StyleSheet.create({
    center: { textAlign: 'center' },
    left: { textAlign: 'left' },
    right: { textAlign: 'right' },
    justify: { textAlign: 'justify' },
  });
  const classOf = StyleSheet as unknown as (styles: object[]) => [className: string];
  const own = Object.values(aligned).map((style) => `.${classOf([style])[0]}`);
  sheet = document.head.appendChild(document.createElement('style'));
  sheet.textContent = `html[dir=rtl] [dir=auto]:not(${own.join()}) { text-align: right; }
    /* An empty field counts as Latin, and so would its hint, which Firefox then writes beside the field. */
    html[dir=rtl] [dir=auto]:placeholder-shown { direction: rtl; unicode-bidi: isolate; }`;
}

export const directionProps = () => ({ dir: current ? 'rtl' : 'ltr' });

export const leftToRight = { dir: 'ltr' };

export const textEnd = () => (current ? 'left' : 'right');

export const textStart = () => (current ? 'right' : 'left');
