/** What a character may like to talk about. Each has a name in every language, under "profile.interests.options". */
export const interests = [
  'music',
  'cooking',
  'travel',
  'science',
  'art',
  'sports',
  'reading',
  'movies',
  'gaming',
  'technology',
  'fashion',
  'health',
  'nature',
  'history',
  'language',
  'photography',
  'dance',
  'gardening',
  'pets',
  'astrology',
] as const;

/** One to so many of them, all different. */
export function drawInterests(most: number): string[] {
  const left: string[] = [...interests];
  const take = () => left.splice(Math.floor(Math.random() * left.length), 1);
  return Array.from({ length: 1 + Math.floor(Math.random() * most) }).flatMap(take);
}
