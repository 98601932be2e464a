import type { LanguageCode } from '@/constants/languages';

import type { Turn } from '..';
import type { Line } from './phrasebook';
import type { Role } from './scene';

/* Whoever begins politely stays polite. */

/** In an opening line. Languages that aren't here have one way to speak, or one that nobody notices. */
const POLITE: Partial<Record<LanguageCode, RegExp>> = {
  de: /(?<=\p{L}[,;]? )(?:Sie|Ihnen|Ihr(?:e[mnrs]?)?)(?!\p{L})/u,
  fr: /(?<!\p{L})(?:vous|votre|vos)(?!\p{L})/iu,
  es: /(?<!\p{L}|de )(?:usted|d[ií]game|si[eé]ntese)(?!\p{L})|(?:^|[.!¡] ?)pase(?!\p{L})/iu,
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

/** How the user says it, beside the words that a character has for it. */
const SAID_POLITELY: Partial<Record<LanguageCode, RegExp>> = {
  es: /(?<!\p{L})(?:(?:cu[eé]nt|expl[ií]qu|perd[oó]n|disc[uú]lp|ay[uú]d|av[ií]s|m[aá]nd|ens[eé][ñn])e(?:me|nos)|f[ií]jese|perdone|disculpe|¿(?:\p{L}+ ){0,2}(?:le gusta|se encuentra|sabe de|quiso))(?!\p{L})/iu,
};

/** Whether the user speaks to somebody in a way that wants the same in return. */
export const isAddressedPolitely = (messages: readonly Turn[], language: LanguageCode): boolean =>
  !USUALLY_POLITE.includes(language) &&
  messages.some(
    ({ role, content }) =>
      role === 'user' && [POLITE, SAID_POLITELY].some((signs) => signs[language]?.test(content)),
  );

/** Speaks to a friend. */
const FAMILIAR: Partial<Record<LanguageCode, RegExp>> = {
  de: /(?<!\p{L})(?:du|dich|dir|dein\p{L}*|erzähl|setz|komm|sag|pass|\p{L}+st du)(?!\p{L})/iu,
  fr: /(?<!\p{L})(?:tu|te|toi|t'\p{L}+|ton|ta|tes|raconte|dis|viens|assieds)(?!\p{L})/iu,
  es: /(?<!\p{L})(?:t[uú]s?|te|ti|contigo|cu[eé]nta\p{L}*|dime|si[eé]ntate|mira|\p{L}+(?:aste|iste)|tienes|quieres|puedes|eres|est[aá]s|has)(?!\p{L})/iu,
  zh: /你/,
  'zh-TW': /你|妳/,
};

/** What can be said to somebody with whom one is polite: a line loses the sentences that speak to a friend. */
export function withoutFamiliar(line: Line, language: LanguageCode): Line {
  const signs = FAMILIAR[language];
  if (!signs?.test(line)) return line;
  return line
    .split(' → ')
    .map((part) =>
      part
        .split(/(?<=[.!?。！？])\s*/)
        .filter((sentence) => !signs.test(sentence))
        .join(/^zh/.test(language) ? '' : ' '),
    )
    .filter(Boolean)
    .join(' → ');
}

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
