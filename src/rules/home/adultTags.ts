import { isAdultCharacter } from '@/rules/safety/contentPolicy';
import { isDescribed, textsOf } from '@/rules/safety/description';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { filterStable } from '@/rules/shared/lists';

/** As `fold` leaves them. */
const NSFW_TAGS = new Set([
  'sexy',
  'ero',
  'r18',
  '18+',
  '18才以上',
  '18歳以上',
  'hentai',
  '性的',
  'エロ',
  'nsfw',
  'adult',
  'エッチ',
]);

/** The same tag is written with spaces, hyphens, capitals or full-width letters. */
const fold = (tag: string) =>
  tag
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[\s\p{Pd}]/gu, '');

export const isNsfwTag = (tag: string): boolean => NSFW_TAGS.has(fold(tag));

/** Whether one of the tags, as a whole, marks content for adults. */
export const hasNsfwTags = (tags: readonly string[] | undefined): boolean => !!tags?.some(isNsfwTag);

/** For whoever has not switched the safe filter off, also while nobody knows yet. Their own characters stay theirs. */
export const filterNsfwTaggedItems = <Item extends { userId?: string; settings?: { tags?: string[] } }>(
  items: Item[],
  readerId: string | undefined,
): Item[] =>
  filterStable(
    items,
    ({ userId, settings }) => (!!readerId && userId === readerId) || !hasNsfwTags(settings?.tags),
  );

/** Found out once for each, as it takes its time. */
const romantic = new WeakMap<object, boolean>();
function isRomantic(settings: object): boolean {
  const known = romantic.get(settings) ?? isDescribed(settings, speaksOfRomance);
  romantic.set(settings, known);
  return known;
}

/** For whoever may be a minor: nobody else's character offers them love. */
export const filterRomanticItems = <Item extends { userId: string; settings: object }>(
  items: Item[],
  readerId: string | undefined,
): Item[] => filterStable(items, ({ userId, settings }) => userId === readerId || !isRomantic(settings));

/** Nobody who may be a minor is shown to others under such a tag, or with words of romance. */
export function isFitForLists({
  isAdult,
  settings,
}: {
  isAdult?: boolean;
  settings: { ageGroup?: string; tags?: unknown };
}): boolean {
  if (isAdultCharacter({ ageGroup: settings.ageGroup, isAdult })) return true;
  return !textsOf(settings.tags).some(isNsfwTag) && !isRomantic(settings);
}
