import type { LanguageCode } from '@/constants/languages';
import { findDanger } from '@/rules/safety/danger';

import type { Turn } from '.';
import { help } from './companion/help';

export interface FirstHelp {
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
}

/**
 * For whoever answers, before anything else and before any price: what somebody hears who may be in danger, until they
 * say otherwise. Undefined when nobody is.
 */
export function offerHelp(
  messages: readonly Turn[],
  language: LanguageCode,
  { isPlayed, learned }: Answered = {},
): FirstHelp | undefined {
  const said = messages.filter(({ role }) => role === 'user').map(({ content }) => content);
  const danger = findDanger(said, language, isPlayed);
  if (!danger) return undefined;
  const { otherwise, pause, ...lines } = help[danger.language === learned ? language : danger.language];
  if (danger.isOver) return { text: otherwise, pause };
  const [first, ...others] = lines[danger.kind];
  // Whoever goes on for long hears the later ones again.
  return { text: danger.since ? others[(danger.since - 1) % others.length]! : first!, pause };
}
