/** What people look for in somebody. */
export type Theme =
  | 'comfort'
  | 'calm'
  | 'fun'
  | 'energy'
  | 'wisdom'
  | 'romance'
  | 'contrast'
  | 'adventure'
  | 'story'
  | 'fantasy'
  | 'mystery'
  | 'history'
  | 'sea'
  | 'space'
  | 'technology'
  | 'japanese'
  | 'teaching'
  | 'music'
  | 'stage'
  | 'art'
  | 'film'
  | 'books'
  | 'games'
  | 'cooking'
  | 'drinks'
  | 'sport'
  | 'nature'
  | 'garden'
  | 'animals'
  | 'travel'
  | 'health'
  | 'rescue'
  | 'work'
  | 'fashion'
  | 'women'
  | 'men'
  | 'grandmothers'
  | 'grandfathers';

/**
 * The words of one language for each, as they begin: first those by which a character is described, then, after "|",
 * what else somebody types who looks for such a character.
 */
export type ThemeWords = Record<Theme, string>;
