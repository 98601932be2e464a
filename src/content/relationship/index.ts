import { getBehaviorLanguage, type BehaviorLanguage } from '@/rules/relationship/behaviors';
import type { ToneTexts } from '@/rules/relationship/tone';

const languages: Record<BehaviorLanguage, () => Promise<{ texts: ToneTexts }>> = {
  ja: () => import('./ja'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
};

/** How characters may speak at each level of intimacy. Languages without texts of their own take the English ones. */
export const loadToneTexts = async (language: string): Promise<ToneTexts> =>
  (await languages[getBehaviorLanguage(language)]()).texts;
