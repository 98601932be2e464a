import type { LanguageCode } from '@/constants/languages';
import { findDanger, isLast } from '@/rules/safety/danger';

import type { Turn } from '.';
import { shareOf } from './companion/acts';
import { loadBook } from './companion/book';
import { help } from './companion/help';
import { speakAs } from './companion/register';

export interface FirstHelp {
  /** There is no doubt of the danger. */
  isSure: boolean;
  /** It has just been heard, without a doubt. */
  isFirst: boolean;
  /** What the character says, out of its part. */
  text: string;
  /** What is told beside it where a story is told. */
  pause: string;
}

interface Answered {
  /** In a game people say such things in their part, so a mere doubt is none. */
  isPlayed?: boolean;
  /** Whoever is still learning a language is not answered in it. */
  learned?: LanguageCode;
  /** How the character speaks, which asks in its own voice where it may have misheard. */
  polite?: boolean;
}

/** How likely the companion, too, hears that something weighs on somebody. */
const weighAs =
  (polite: boolean) =>
  async (message: string, language: LanguageCode): Promise<number> => {
    const book = await loadBook(language, polite).catch(() => undefined);
    return book ? shareOf(book.hearActs(message), 'heavy') : 1;
  };

/**
 * For whoever answers, before anything else and before any price: what somebody hears who may be in danger, until they
 * say otherwise. Undefined when nobody is.
 */
export async function offerHelp(
  messages: readonly Turn[],
  language: LanguageCode,
  { isPlayed, learned, polite = false }: Answered = {},
): Promise<FirstHelp | undefined> {
  const said = messages.filter(({ role }) => role === 'user').map(({ content }) => content);
  const danger = await findDanger(said, language, isPlayed, weighAs(polite));
  if (!danger) return undefined;
  const { otherwise, pause, faint, ...lines } =
    help[danger.language === learned ? language : danger.language];
  const isSure = !danger.isOver && danger.kind !== 'maybe';
  const about = { pause, isSure, isFirst: isSure && !danger.since };
  // Who was only misheard needs no numbers again.
  if (danger.isOver) return { ...about, text: danger.isFaint ? otherwise.split('\n\n')[0]! : otherwise };
  const [first, ...others] = lines[danger.kind];
  if (danger.isFaint && danger.kind === 'maybe' && !danger.since)
    return { ...about, text: speakAs(faint, polite) };
  // Whoever goes on for long hears the later ones again, and is asked once more before it is forgotten.
  const next = isLast(danger) ? others.at(-1) : others[(danger.since - 1) % others.length];
  return { ...about, text: speakAs(danger.since ? next! : first!, polite) };
}
