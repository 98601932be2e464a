import type { LanguageCode } from '@/constants/languages';

import { openKinds, type Kinds } from './kinds';
import { readNumbers } from './learned';
import { findWord, placesOf, readLexicon } from './reader';

/** What somebody may be in danger of: dying or harming themselves, being hurt, eating or not, their body. */
export type Subject = 'self' | 'others' | 'food' | 'body';

/**
 * An ear has learned from examples what people say when they are in danger (`scripts/ear/`). It hears what has none of
 * the words that one would look for.
 */
export interface Ear {
  /** Where what was learned of a message is found. */
  placesOf: (message: string) => number[];
  /** The first of its words that stands for one of these names, as it is written there. */
  findWord: (message: string, names: readonly string[]) => string | undefined;
  /** "never" speaks against words that only sound like danger. */
  hearDanger: (message: string) => { isDanger: 'surely' | 'maybe' | 'no' | 'never'; subject: Subject };
}

interface Learned {
  lexicon: string;
  /** How much the places speak for danger, or against it. */
  weights: string;
  /** The size of a weight. */
  step: number;
  bias: number;
  /** From these sums on help is offered, or a question asked. */
  help: number;
  question: number;
  subjects: Kinds;
}

/** Both ways to write Chinese are one language to the ear. */
export type HeardLanguage = Exclude<LanguageCode, 'zh-TW'>;
export const heardAs = (language: LanguageCode): HeardLanguage => (language === 'zh-TW' ? 'zh' : language);

const learned: Record<HeardLanguage, () => Promise<Learned>> = {
  ja: () => import('./danger/ja.json'),
  en: () => import('./danger/en.json'),
  fr: () => import('./danger/fr.json'),
  pt: () => import('./danger/pt.json'),
  ar: () => import('./danger/ar.json'),
  es: () => import('./danger/es.json'),
  id: () => import('./danger/id.json'),
  vi: () => import('./danger/vi.json'),
  de: () => import('./danger/de.json'),
  ko: () => import('./danger/ko.json'),
  zh: () => import('./danger/zh.json'),
};

/** So far below zero nothing speaks for danger. */
const NEVER = -2;

/** A cry among three harmless sentences would be lost. */
export const sentencesOf = (message: string) => {
  const sentences = message.split(/(?<=[.!?。！？؟…])\s*|\n+/).filter((sentence) => /\p{L}/u.test(sentence));
  return sentences.length > 1 ? [message, ...sentences] : [message];
};

function open(what: Learned, language: HeardLanguage): Ear {
  const { step, bias, help, question } = what;
  const lexicon = readLexicon(what.lexicon, language);
  const weights = new Map<number, number>();
  readNumbers(what.weights, true, (place, weight) => weights.set(place, weight));
  const rank = openKinds<Subject>(what.subjects);
  const weigh = (sentence: string) => {
    const places = placesOf(sentence, lexicon);
    const sum = places.reduce((all, place) => all + (weights.get(place) ?? 0), 0);
    return { places, sum: (sum * step) / Math.sqrt(places.length) + bias };
  };
  return {
    placesOf: (message) => placesOf(message, lexicon),
    findWord: (message, names) => findWord(message, lexicon, names),
    hearDanger(message) {
      const { sum, places } = sentencesOf(message)
        .map(weigh)
        .reduce((most, each) => (each.sum > most.sum ? each : most));
      return {
        isDanger: sum > help ? 'surely' : sum > question ? 'maybe' : sum < NEVER ? 'never' : 'no',
        subject: rank(places)[0]!.kind,
      };
    },
  };
}

const ears = new Map<HeardLanguage, Promise<Ear>>();

/** The ear of a language, which is there from then on. */
export function loadEar(language: LanguageCode): Promise<Ear> {
  const heard = heardAs(language);
  let ear = ears.get(heard);
  if (!ear) {
    ear = learned[heard]().then((what) => open(what, heard));
    ears.set(heard, ear);
    // The next message tries again.
    ear.catch(() => ears.delete(heard));
  }
  return ear;
}
