import type { LanguageCode } from '@/constants/languages';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';

/** What the user has chosen. What is absent restricts nothing. */
export interface SearchFilterValue {
  gender?: 'female' | 'male';
  conversationMode?: ConversationMode;
  /** In the order in which they were chosen. */
  tags?: string[];
}

export interface CharacterSearchFilters extends SearchFilterValue {
  language: LanguageCode | 'all';
  /** Nobody who speaks another language is found. */
  realmLanguages?: LanguageCode[];
}

export const SEARCH_FILTER_TAG_PRESETS = [
  'bl',
  'for-men',
  'for-women',
  'fantasy',
  'gap-moe',
  'sexy',
  'anime',
  'isekai',
] as const;

const BASE_CHARACTER_SEARCH_FILTERS = 'isPublic:true AND NOT isDeleted:true AND NOT hiddenFromHome:true';

const anyOf = (attribute: string, values: readonly string[] = []): string | undefined =>
  values.length ? `(${values.map((value) => `${attribute}:${value}`).join(' OR ')})` : undefined;

/** As the search service reads it. */
export function buildCharacterSearchFilters({
  language,
  realmLanguages,
  gender,
  conversationMode,
  tags,
}: CharacterSearchFilters): string {
  const isOffered = language !== 'all' && (!realmLanguages || realmLanguages.includes(language));
  return [
    BASE_CHARACTER_SEARCH_FILTERS,
    isOffered
      ? `settings.aiResponseLanguage:${language}`
      : anyOf('settings.aiResponseLanguage', realmLanguages),
    gender && `settings.gender:${gender}`,
    conversationMode && `settings.conversationMode:${conversationMode}`,
    anyOf('settings.tags', tags),
  ]
    .filter(Boolean)
    .join(' AND ');
}
