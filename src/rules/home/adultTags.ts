import { isAdultCharacter } from '@/rules/safety/contentPolicy';
import { textsOf } from '@/rules/safety/description';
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

/** For whoever has not switched the safe filter off, also while nobody knows yet. */
export const filterNsfwTaggedItems = <Item extends { settings?: { tags?: string[] } }>(
  items: Item[],
): Item[] => filterStable(items, ({ settings }) => !hasNsfwTags(settings?.tags));

/** Nobody who may be a minor is shown to others under such a tag, or under one of romance. */
export function isFitForLists({
  isAdult,
  settings: { ageGroup, tags },
}: {
  isAdult?: boolean;
  settings: { ageGroup?: string; tags?: unknown };
}): boolean {
  if (isAdultCharacter({ ageGroup, isAdult })) return true;
  return !textsOf(tags).some((tag) => isNsfwTag(tag) || speaksOfRomance(tag));
}
