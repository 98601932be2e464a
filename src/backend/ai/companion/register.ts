import type { LanguageCode } from '@/constants/languages';

import type { Role } from './scene';

/* Whoever begins politely stays polite. */

/** In an opening line. Languages that aren't here have one way to speak, or one that nobody notices. */
const POLITE: Partial<Record<LanguageCode, RegExp>> = {
  de: /(?<=\p{L}[,;]? )(?:Sie|Ihnen|Ihr(?:e[mnrs]?)?)(?!\p{L})/u,
  fr: /(?<!\p{L})(?:vous|votre|vos)(?!\p{L})/iu,
  es: /(?<!\p{L})(?:usted|d[ií]game|pase|si[eé]ntese)(?!\p{L})/iu,
  ja: /(?:です|ます|ません|ました|でした|でしょう|ください|ございます|ましょう)(?:よ|ね|か|が|けど)?(?:[。！？!?、…]|$)/u,
  ko: /(?:요|니다|니까|세요|죠|소|오)(?:[.!?~,…]|$)/u,
  zh: /您/,
  'zh-TW': /您/,
};

/** Ways to end a Japanese sentence as one does among friends. */
export const FRIENDLY = ['casual', 'da', 'feminine', 'masculine'];

/** Where nothing tells, one is polite in these. */
const USUALLY_POLITE: LanguageCode[] = ['ja', 'ko'];

export const isPolite = ({ openingLine, speech }: Role, language: LanguageCode): boolean => {
  const { sentenceEnding = '', speechLevel } = speech ?? {};
  if ([sentenceEnding, speechLevel].includes('polite')) return true;
  if (FRIENDLY.includes(sentenceEnding) || speechLevel === 'casual') return false;
  if (!openingLine) return USUALLY_POLITE.includes(language);
  return !!POLITE[language]?.test(openingLine);
};

/** A line in one of its two ways. */
export const speakAs = (line: string, polite: boolean) =>
  line.replace(/\{([^{}|]*)\|([^{}|]*)\}/g, (_both, familiar: string, formal: string) =>
    polite ? formal : familiar,
  );

/** All lines in one of their two ways. */
export function speakLines<Lines>(lines: Lines, polite: boolean): Lines {
  if (typeof lines === 'string') return speakAs(lines, polite) as Lines;
  if (Array.isArray(lines)) return lines.map((line) => speakLines(line, polite)) as Lines;
  return Object.fromEntries(
    Object.entries(lines as object).map(([name, line]) => [name, speakLines(line, polite)]),
  ) as Lines;
}
