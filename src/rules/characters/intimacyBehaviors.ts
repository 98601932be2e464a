/** How a character behaves at one level of intimacy; without a `pt` list Portuguese takes the English one. */
export interface IntimacyBehaviorTexts {
  ja: string[];
  en: string[];
  fr: string[];
  pt?: string[];
}

/** By level, 0 (stranger) to 5 (soulmate). */
export type CustomIntimacyBehaviors = Partial<Record<number, IntimacyBehaviorTexts>>;

const LANGUAGES = ['ja', 'en', 'fr', 'pt'] as const;

const isLevel = (key: string) => /^[0-5]$/.test(key);
const toList = (value: unknown): string[] => (Array.isArray(value) ? [...value] : []);

/**
 * Reads behaviours in any form that was ever stored. Older documents hold a list by level, and the realtime database
 * makes a list of every map with such keys and leaves empty lists out.
 */
export function convertCustomIntimacyBehaviors(stored: unknown): CustomIntimacyBehaviors | undefined {
  if (typeof stored !== 'object' || stored === null) return undefined;
  const levels = Object.entries(stored as Record<string, Record<string, unknown> | null>)
    .filter(([key, texts]) => isLevel(key) && LANGUAGES.some((language) => texts?.[language]))
    .map(([key, texts]): [string, IntimacyBehaviorTexts] => {
      const { ja, en, fr, pt } = texts!;
      return [
        key,
        { ja: toList(ja), en: toList(en), fr: toList(fr), ...(Array.isArray(pt) && { pt: toList(pt) }) },
      ];
    });
  return levels.length ? Object.fromEntries(levels) : undefined;
}
