import type { HomeChatItem } from './homeChatItem';

export type HomeSectionType =
  | 'liked-all'
  | 'my-characters'
  | 'rpg-mode'
  | 'japanese-learning-mode'
  | 'latest-public-characters'
  | 'trending'
  | 'veltris-ranking'
  | 'voicevox-ranking'
  | 'tag'
  | 'voicevox-female'
  | 'voicevox-male'
  | 'voicevox-other';

/** One titled row of the classic view. */
export interface HomeSection {
  id: string;
  /** A translation key; for a tag that has none, the tag itself, which is shown as it is. */
  titleKey: string;
  items: HomeChatItem[];
  sectionType: HomeSectionType;
  /** Only of rows that stand for one. */
  tag?: string;
}
