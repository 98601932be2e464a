import type { LanguageCode } from '@/constants/languages';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';

import type { Seed } from '..';
import type { Stories } from './story';

export const stories: Record<LanguageCode, () => Promise<{ stories: Stories }>> = {
  ar: () => import('./stories/ar'),
  de: () => import('./stories/de'),
  en: () => import('./stories/en'),
  es: () => import('./stories/es'),
  fr: () => import('./stories/fr'),
  ja: () => import('./stories/ja'),
  ko: () => import('./stories/ko'),
  pt: () => import('./stories/pt'),
  zh: () => import('./stories/zh'),
  'zh-TW': () => import('./stories/zh-TW'),
  vi: () => import('./stories/vi'),
  id: () => import('./stories/id'),
};

/** The stories in the language of the device, which are heard in no other one. */
export const seed: Seed = async (server) => {
  const language = resolveDeviceLanguage();
  const [written, { stageAll }] = await Promise.all([stories[language](), import('./stage')]);
  const now = server.now();
  await server.change(({ documents }) =>
    stageAll(written.stories, language).forEach(({ dramaId, drama, scenes }, turn) => {
      const place = `voiceDramas/${dramaId}`;
      // Lists show the newest first.
      const at = new Date(now - turn * 1000);
      documents.set(place, { ...drama, publishedAt: at, createdAt: at, updatedAt: at });
      scenes.forEach((scene) => documents.set(`${place}/scenes/${scene.sceneId}`, { ...scene }));
    }),
  );
};
