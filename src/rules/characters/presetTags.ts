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

export const getPresetTranslationKey = (tag: string) => (isPresetTag(tag) ? PRESET_TAG_KEYS[tag] : undefined);

export function getPresetTagTitleKey(tag: string) {
  const key = getPresetTranslationKey(tag);
  return key && (`character.tags.presets.${key}` as const);
}
