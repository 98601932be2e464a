import { Asset } from 'expo-asset';
import { useEffect } from 'react';

import type { FontSlice } from '@/assets/fonts/slice';

/** Each slice holds every weight, and a browser fetches only those whose letters are on the screen. */
const weights = { Regular: 400, Medium: 500, Bold: 700 };
/** A browser thickens by itself what is said to be thin. */
const isThin = (face: string) => face === 'DotGothic16';

const slices: Record<string, () => Promise<FontSlice[]>> = {
  PretendardStd: () => import('@/assets/fonts/latin').then((module) => module.latin),
  PretendardKR: () => import('@/assets/fonts/korean').then((module) => module.korean),
  PretendardJP: () => import('@/assets/fonts/japanese').then((module) => module.japanese),
  DotGothic16: async () => [
    [require('@fontsource/dotgothic16/files/dotgothic16-latin-400-normal.woff2'), 'U+0-2e7f'],
    [require('@fontsource/dotgothic16/files/dotgothic16-japanese-400-normal.woff2'), 'U+2e80-ffff'],
  ],
};

const added = new Set<string>();

async function addFace(face: string): Promise<void> {
  if (added.has(face)) return;
  added.add(face);
  try {
    const rules = (await slices[face]!()).flatMap(([file, characters]) =>
      Object.entries(weights).map(
        ([name, weight]) =>
          `@font-face{font-family:${face}-${name};font-weight:${isThin(face) ? weights.Regular : weight};font-display:swap;` +
          `src:url(${JSON.stringify(Asset.fromModule(file).uri)}) format("woff2");unicode-range:${characters}}`,
      ),
    );
    const sheet = document.createElement('style');
    sheet.textContent = rules.join('');
    document.head.append(sheet);
    // Without waiting for the first text, which would be laid out again when they come. Until then, and where they
    // don't, it stands in the device's own.
    for (const name of Object.keys(weights)) document.fonts.load(`1em ${face}-${name}`).catch(() => {});
  } catch (error) {
    added.delete(face);
    console.warn('A font could not be loaded:', error);
  }
}

/** A browser changes the font of a text that is already on the screen, so the families can be used at once. */
export function useFontFace(face: string): boolean {
  useEffect(() => void addFace(face), [face]);
  return true;
}
