import { genderOfVoice, type VoiceGender } from './voiceNames';

/** Where a language is spoken in more than one way, the one that is meant. */
const USUAL: Record<string, string> = { en: 'en-us', pt: 'pt-br', es: 'es-es', fr: 'fr-fr', zh: 'zh-cn' };

/** Devices write these in another way. */
const OLDER_NAMES: Record<string, string> = { in: 'id', cmn: 'zh' };

/** Written like Chinese, but another language to the ear. */
const CANTONESE = /^(?:zh|yue)-(?:hant-)?(?:hk|mo)/;

function normalize(tag: string): string {
  const [base = '', ...rest] = tag.toLowerCase().split(/[-_]/);
  return [OLDER_NAMES[base] ?? base, ...rest].join('-');
}

/**
 * The first of a device's voices that speaks this language, as it is usually spoken if there is such a one. Where the
 * names tell that some are a woman's or a man's, as wished, it is one of those.
 */
export function chooseVoice<Voice extends { language: string; name?: string }>(
  voices: readonly Voice[],
  language: string,
  gender?: VoiceGender,
): Voice | null {
  const wanted = normalize(language);
  const usual = USUAL[wanted] ?? wanted;
  const near = voices.filter((voice) => {
    const spoken = normalize(voice.language);
    return spoken.split('-')[0] === wanted.split('-')[0] && !CANTONESE.test(spoken);
  });
  const alike = gender ? near.filter(({ name }) => name && genderOfVoice(name) === gender) : [];
  const fitting = alike.length ? alike : near;
  return fitting.find((voice) => normalize(voice.language) === usual) ?? fitting[0] ?? null;
}

/** What makes a man of the voice that most devices have for a language, which is a woman's. */
const MANS_PITCH = 0.76;

/** The pitches of men are meant for that voice; a man's own is low by itself. */
export const pitchOn = (voice: { gender?: VoiceGender }, pitch: number): number =>
  voice.gender === 'male' ? pitch / MANS_PITCH : pitch;

/** How many characters are said in a second, about. */
const CHARACTERS_A_SECOND: Record<string, number> = { ar: 11, ja: 7, ko: 7.5, zh: 4.5 };

export const charactersASecond = (language: string): number =>
  CHARACTERS_A_SECOND[language.split('-')[0]!] ?? 14;

const LONGEST_PART = 200;

/** No sentence ends with "Mr." */
const SENTENCE =
  /^.*?(?:(?<!\b(?:Mrs?|Ms|Dra?|Sra?|Prof|St))[.!?؟…]+[”’"')]*(?=\s)|[。！？]+[」』）”]*|\n)\s*/s;

/**
 * The next sentence of a text, as some devices fall silent in the middle of long ones. The parts together are the text.
 */
export function takeSentence(text: string): string {
  const sentence = SENTENCE.exec(text)?.[0] ?? text;
  if (sentence.length <= LONGEST_PART) return sentence;
  const start = sentence.slice(0, LONGEST_PART);
  return /^.*[\s,、，;；:：]/s.exec(start)?.[0] ?? start;
}
