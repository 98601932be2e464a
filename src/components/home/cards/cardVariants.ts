import type { HomeSectionType } from '@/rules/home/homeSection';

export type CharacterCardVariant =
  'default' | 'nuvelSearch' | 'nuvelRankingVeltris' | 'nuvelRankingVoicevox' | 'nuvelLatest' | 'nuvelTag';

interface CardLook {
  minHeight: number;
  borderRadius: number;
  /** The picture's share of the card's width. */
  pictureWidth: `${number}%`;
  /** Of the picture, width by height. */
  aspectRatio: number;
}

const look = (
  minHeight: number,
  borderRadius: number,
  aspectRatio: number,
  pictureWidth: CardLook['pictureWidth'] = '100%',
): CardLook => ({ minHeight, borderRadius, aspectRatio, pictureWidth });

export const CARD_LOOKS: Readonly<Record<CharacterCardVariant, CardLook>> = {
  default: look(246, 18, 70 / 89, '88%'),
  nuvelRankingVeltris: look(387, 18, 8 / 9),
  nuvelRankingVoicevox: look(369, 16, 87 / 97),
  nuvelLatest: look(354, 16, 1),
  nuvelTag: look(308, 16, 87 / 80),
  nuvelSearch: look(400, 18, 173 / 198, '98%'),
};

const VARIANTS: Partial<Record<HomeSectionType, CharacterCardVariant>> = {
  'veltris-ranking': 'nuvelRankingVeltris',
  'voicevox-ranking': 'nuvelRankingVoicevox',
  'latest-public-characters': 'nuvelLatest',
  'my-characters': 'nuvelLatest',
  tag: 'nuvelTag',
};

/** How the cards of a section look. */
export const resolveCharacterCardVariant = (sectionType?: HomeSectionType): CharacterCardVariant =>
  sectionType && Object.hasOwn(VARIANTS, sectionType) ? VARIANTS[sectionType]! : 'default';
