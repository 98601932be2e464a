import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';

const korean = () => ({
  Regular: require('pretendard/dist/public/static/Pretendard-Regular.otf'),
  Medium: require('pretendard/dist/public/static/Pretendard-Medium.otf'),
  Bold: require('pretendard/dist/public/static/Pretendard-Bold.otf'),
});

/** By set, the file of each weight. Languages without kanji of their own share the smaller Korean files. */
const files = {
  PretendardStd: korean,
  PretendardKR: korean,
  PretendardJP: () => ({
    Regular: require('pretendard-jp/dist/public/static/PretendardJP-Regular.otf'),
    Medium: require('pretendard-jp/dist/public/static/PretendardJP-Medium.otf'),
    Bold: require('pretendard-jp/dist/public/static/PretendardJP-Bold.otf'),
  }),
  DotGothic16: () => ({
    Regular: require('@/assets/fonts/DotGothic16-Regular.ttf'),
    Bold: require('@/assets/fonts/DotGothic16-Bold.ttf'),
  }),
};

type FontFace = keyof typeof files;

const loading: Partial<Record<FontFace, Promise<void>>> = {};
const loaded = new Set<FontFace>();

async function load(face: FontFace): Promise<void> {
  const families = Object.entries(files[face]()).map(([weight, file]) => [`${face}-${weight}`, file]);
  await loadAsync(Object.fromEntries(families));
  loaded.add(face);
}

/**
 * Loads a set of fonts without holding anything up, and tells when its families can be used. A text that is
 * drawn with a family before that keeps the system's font for good.
 */
export function useFontFace(face: FontFace): boolean {
  const [ready, setReady] = useState<FontFace | null>(null);
  useEffect(() => {
    loading[face] ??= load(face);
    loading[face].then(
      () => setReady(face),
      (error) => {
        delete loading[face];
        console.warn('A font could not be loaded:', error);
      },
    );
  }, [face]);
  return ready === face || loaded.has(face);
}
