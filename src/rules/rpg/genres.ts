export const RPG_GENRES = [
  'combat',
  'romance',
  'exploration',
  'survival',
  'business',
  'mystery',
  'other',
] as const;

export type RpgGenre = (typeof RPG_GENRES)[number];

export const isRpgGenre = (genre: string): genre is RpgGenre => RPG_GENRES.includes(genre as RpgGenre);

/** Some records hold the name of the genre's text. What is no genre is its user's own, and stays. */
export const getGenreDisplayId = (genre: string): string =>
  RPG_GENRES.find((id) => genre === `rpg.genres.${id}.name`) ?? genre;
