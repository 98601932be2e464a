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

/** Only Home knows who belongs to these; the others are lists of the back end. */
export const ROWS_OF_HOME: readonly string[] = [
  'rpg-mode',
  'japanese-learning-mode',
  'voicevox-ranking',
  'voicevox-female',
  'voicevox-male',
  'voicevox-other',
] satisfies HomeSectionType[];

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
