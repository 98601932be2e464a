import { withoutTrialTags } from '@/rules/chat/trial';
import { isNsfwTag } from '@/rules/home/adultTags';

/** The tags that have a title in every language, by the word that names it. Every other tag is its user's own. */
const PRESET_TAG_KEYS = {
  bl: 'bl',
  'for-men': 'forMen',
  'for-women': 'forWomen',
  fantasy: 'fantasy',
  'gap-moe': 'gapMoe',
  sexy: 'sexy',
  anime: 'anime',
  isekai: 'isekai',
  エロ: 'ero',
} as const;

type PresetTag = keyof typeof PRESET_TAG_KEYS;

export const isPresetTag = (tag: string): tag is PresetTag => Object.hasOwn(PRESET_TAG_KEYS, tag);

const getPresetTranslationKey = (tag: string) => (isPresetTag(tag) ? PRESET_TAG_KEYS[tag] : undefined);

export function getPresetTagTitleKey(tag: string) {
  const key = getPresetTranslationKey(tag);
  return key && (`character.tags.presets.${key}` as const);
}

export const MAX_TAG_LENGTH = 20;

/** Those that forms offer. */
export const OFFERED_TAGS: readonly string[] = Object.keys(PRESET_TAG_KEYS).filter((tag) => tag !== 'エロ');

const isOfLove = (tag: string) => tag === 'bl' || isNsfwTag(tag);

/** What a form shows of the stored tags. One that isn't offered to friends can still be taken away. */
export const readTags = (tags: readonly string[], romance: boolean) => ({
  presets: OFFERED_TAGS.filter((tag) => romance || !isOfLove(tag) || tags.includes(tag)),
  custom: withoutTrialTags(tags).filter((tag) => !OFFERED_TAGS.includes(tag)),
});

/** The tags with another choice among the offered ones. What stays keeps its place. */
export const changePresetTags = (tags: readonly string[], presets: readonly string[]): string[] => [
  ...tags.filter((tag) => !OFFERED_TAGS.includes(tag) || presets.includes(tag)),
  ...presets.filter((tag) => !tags.includes(tag)),
];
