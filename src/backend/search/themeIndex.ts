import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { themeWords } from '@/content/searchThemes';
import type { Theme } from '@/rules/search/themes';
import { lettersOf, plainText } from '@/rules/search/words';

import type { Fields } from '../engine/types';
import { nearnessOf } from './nearness';

/** What settings say by their values alone. */
const FACTS: Partial<Record<Theme, (settings: Fields) => boolean>> = {
  adventure: ({ conversationMode }) => conversationMode === 'rpg',
  story: ({ conversationMode }) => conversationMode === 'novel-style',
  japanese: ({ conversationMode }) => conversationMode === 'japanese-learning',
  women: ({ gender, ageGroup }) => gender === 'female' && ageGroup !== 'senior',
  men: ({ gender, ageGroup }) => gender === 'male' && ageGroup !== 'senior',
  grandmothers: ({ gender, ageGroup }) => gender === 'female' && ageGroup === 'senior',
  grandfathers: ({ gender, ageGroup }) => gender === 'male' && ageGroup === 'senior',
};

/** How somebody is, which a single word of the description tells. Of what they do it may only be a mention. */
const MANNERS: readonly Theme[] = ['comfort', 'calm', 'fun', 'energy', 'wisdom', 'romance', 'contrast'];

/** How much more these tell than a word in the description. */
const IN_TAGS = 3;
const BY_FACT = 5;

/** Scripts in which other words are written together with it. */
const JOINED = /[\u0600-\u06ff\u3040-\u30ff\u3400-\u9fff\uac00-\ud7a3]/;
const SHORT = 3;

/** As it stands in running text, where it may have another ending; a short word has no other. */
function signOf(word: string): string {
  const plain = plainText(word);
  if (JOINED.test(plain)) return plain.trim();
  return plain.length > SHORT + 2 ? plain.trimEnd() : plain;
}

/** It says too little, or something else, but where it is a tag. */
const isShort = (sign: string) => sign.length === 1 || sign.endsWith(' ');

export interface Described {
  settings: Fields;
  /** Tags and occupation, as `plainText` gives them. */
  about: string;
  description: string;
}

/** Knows what people look for in a character, in words that may stand nowhere in its settings. */
export function createThemeIndex() {
  const typed: { theme: Theme; letters: string }[] = [];
  /** By which words of a language its characters are known. */
  const signs = new Map<string, string[]>();
  for (const language of SUPPORTED_LANGUAGES) {
    for (const [theme, words] of Object.entries(themeWords[language]) as [Theme, string][]) {
      const [describing, others] = words.split(' | ').map((part) => part.split(', ')) as [string[], string[]];
      signs.set(`${language} ${theme}`, describing.map(signOf));
      typed.push(...[...describing, ...others].map((word) => ({ theme, letters: lettersOf(word) })));
    }
  }

  return {
    /** Those that are nearest to what somebody types, and how near. */
    find(words: string): { themes: Theme[]; nearness: number } {
      const letters = lettersOf(words);
      const all = typed.map((one) => nearnessOf(one.letters, letters));
      const nearness = Math.max(...all);
      const nearest = typed.filter((_, index) => nearness && all[index] === nearness);
      return { themes: [...new Set(nearest.map(({ theme }) => theme))], nearness };
    },

    /** 0 for whoever has nothing to do with it. */
    rate({ settings, about, description }: Described, theme: Theme): number {
      const signsIn = (language: unknown) => signs.get(`${language} ${theme}`) ?? [];
      const own = signsIn(settings.aiResponseLanguage);
      // Some tags and occupations are English everywhere.
      const tags = new Set([...own, ...signsIn('en')]);
      return (
        (FACTS[theme]?.(settings) ? BY_FACT : 0) +
        IN_TAGS * [...tags].filter((sign) => about.includes(sign)).length +
        (MANNERS.includes(theme) ? 2 : 1) *
          own.filter((sign) => !isShort(sign) && !about.includes(sign) && description.includes(sign)).length
      );
    },
  };
}
