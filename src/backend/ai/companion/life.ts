import type { LanguageCode } from '@/constants/languages';

import { wordsAgainstAgeRule } from '@/rules/safety/ageRule';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import { loadAuthor } from '../author/load';
import type { Trade } from '../author/texts';
import type { Ask } from './asks';
import type { Own } from './people/own';
import type { Line } from './phrasebook';
import { speakLines } from './register';
import type { Role } from './scene';
import type { TradeLife, Trades } from './trades/trades';

/** What a character can tell of its life. Only the makers' know what follows their opening line. */
export type Life = Omit<Own, 'then' | 'trade' | 'work' | 'past' | 'now'> &
  Partial<Pick<Own, 'then' | 'trade' | 'work' | 'past' | 'now'>> & {
    /** What it answers to questions about itself. */
    asked?: Record<Ask, Line | Line[]>;
    /** What it likes to ask people, and what it says to whatever they answer. */
    wonders?: Line[];
  };

const languages: Record<LanguageCode, () => Promise<{ trades: Trades }>> = {
  ja: () => import('./trades/ja'),
  en: () => import('./trades/en'),
  fr: () => import('./trades/fr'),
  pt: () => import('./trades/pt'),
  ar: () => import('./trades/ar'),
  es: () => import('./trades/es'),
  id: () => import('./trades/id'),
  vi: () => import('./trades/vi'),
  de: () => import('./trades/de'),
  ko: () => import('./trades/ko'),
  zh: () => import('./trades/zh'),
  'zh-TW': () => import('./trades/zh-TW'),
};

/** The life of a character that a user has made: by the trades that its texts speak of, the first one first. */
export async function findLife(
  { occupation, personality }: Role,
  language: LanguageCode,
  isPolite: boolean,
): Promise<Life> {
  const [{ trades }, author] = await Promise.all([languages[language](), loadAuthor(language)]);
  const { anybody, known, others } = trades;
  // Some of the author's trades take these in as well.
  const all: [RegExp, TradeLife][] = [
    ...others,
    ...(Object.keys(known) as Trade[]).map((id): [RegExp, TradeLife] => [author.trades[id][0], known[id]]),
  ];
  const findIn = (text: string) =>
    all
      .map(([says, life]) => ({ life, at: text.search(says) }))
      .filter(({ at }) => at >= 0)
      .sort((one, other) => one.at - other.at)
      .map(({ life }) => life);
  const offered = Object.hasOwn(known, occupation) ? [known[occupation as Trade]] : findIn(occupation);
  const found = offered.length ? offered : findIn(personality).slice(0, 1);
  if (!found[0]) return speakLines<Life>(anybody, isPolite);
  const { work, past, now } = found[0];
  const every = (name: 'days' | 'tales' | 'knows' | 'views') => found.flatMap((life) => life[name]);
  const life: Life = {
    ...anybody,
    work,
    past,
    now,
    days: [...every('days'), ...anybody.days],
    tales: [...every('tales'), ...anybody.tales],
    knows: every('knows'),
    views: [...every('views'), ...anybody.views],
  };
  return speakLines(life, isPolite);
}

/** The same life, with other words for each of its lines; what has none is left out. */
export function retell<Lines>(life: Lines, change: (line: Line) => Line): Lines {
  if (typeof life === 'string') return change(life) as Lines;
  if (Array.isArray(life)) {
    return life.map((line: unknown) => retell(line, change)).filter((line) => line !== '') as Lines;
  }
  if (life instanceof RegExp || !life) return life;
  const told = Object.entries(life).map(([name, lines]: [string, unknown]) => [name, retell(lines, change)]);
  return Object.fromEntries(told) as Lines;
}

/** What may be told where everybody stays a friend: nothing of somebody whom it loves, and nothing that may be refused. */
export const amongFriends = (line: Line): Line =>
  speaksOfRomance(line) || wordsAgainstAgeRule(line) ? '' : line;
