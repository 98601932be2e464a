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

/** The first of a device's voices that speaks this language, as it is usually spoken if there is such a one. */
export function chooseVoice<Voice extends { language: string }>(
  voices: readonly Voice[],
  language: string,
): Voice | null {
  const wanted = normalize(language);
  const usual = USUAL[wanted] ?? wanted;
  const near = voices.filter((voice) => {
    const spoken = normalize(voice.language);
    return spoken.split('-')[0] === wanted.split('-')[0] && !CANTONESE.test(spoken);
  });
  return near.find((voice) => normalize(voice.language) === usual) ?? near[0] ?? null;
}

/** How many characters are said in a second, about. */
const CHARACTERS_A_SECOND: Record<string, number> = { ja: 7, zh: 4.5, ko: 6 };

export const charactersASecond = (language: string): number =>
  CHARACTERS_A_SECOND[language.split('-')[0]!] ?? 14;

const LONGEST_PART = 200;

/**
 * The next sentence of a text, as some devices fall silent in the middle of long ones. The parts together are the text.
 */
export function takeSentence(text: string): string {
  const sentence = /^.*?(?:[.!?؟…]+[”’"')]*(?=\s)|[。！？]+[」』）”]*|\n)\s*/s.exec(text)?.[0] ?? text;
  if (sentence.length <= LONGEST_PART) return sentence;
  const start = sentence.slice(0, LONGEST_PART);
  return /^.*[\s,、，;；:：]/s.exec(start)?.[0] ?? start;
}
