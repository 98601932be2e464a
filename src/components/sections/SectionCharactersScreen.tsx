import { useLocalSearchParams, useRouter } from 'expo-router';
import type { ComponentProps } from 'react';

import { resolveCharacterCardVariant } from '@/components/home/cards/cardVariants';
import { CHARACTER_CARD_SPACING } from '@/components/home/characterCardSizes';
import { AppText } from '@/components/shared/AppText';
import { Notice } from '@/components/shared/Notice';
import { Screen } from '@/components/shared/Screen';
import { useRowOfHome } from '@/hooks/sections/useRowOfHome';
import { useSectionCharacters } from '@/hooks/sections/useSectionCharacters';
import { useTranslation, type TextKey } from '@/i18n';
import { getPresetTagTitleKey } from '@/rules/characters/presetTags';
import { ROWS_OF_HOME, type HomeSectionType } from '@/rules/home/homeSection';
import { SPACING } from '@/theme';

import { CharacterGrid } from './CharacterGrid';

const TITLES: Partial<Record<string, TextKey>> = {
  'my-characters': 'home.sections.myCharacters',
  'rpg-mode': 'home.sections.rpgMode',
  'japanese-learning-mode': 'home.sections.japaneseLearningMode',
  'liked-all': 'home.sections.likedAll',
  'latest-public-characters': 'home.sections.latestPublicCharacters',
  trending: 'home.sections.trending',
  'veltris-ranking': 'home.sections.veltrisRanking',
  'voicevox-ranking': 'home.sections.voicevoxRanking',
  'custom-voice': 'home.sections.customVoice',
  'voicevox-female': 'home.sections.voicevoxFemale',
  'voicevox-male': 'home.sections.voicevoxMale',
  'voicevox-other': 'home.sections.voicevoxOther',
};

/** The padding at the sides of those grids whose cards stand closer. */
const COMPACT: Partial<Record<string, number>> = {
  'veltris-ranking': 12,
  'voicevox-ranking': 18,
  'latest-public-characters': 18,
  'my-characters': 18,
  tag: 18,
};

/** An address may name anything, also what every object has. */
const find = <T,>(table: Partial<Record<string, T>>, name: string): T | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

type Section = { sectionType: string; tag?: string };

/** All characters of one of Home's rows. */
export function SectionCharactersScreen() {
  const section = useLocalSearchParams<Section>();
  return ROWS_OF_HOME.includes(section.sectionType) ? <RowOfHome {...section} /> : <FullList {...section} />;
}

const RowOfHome = (section: Section) => (
  <Characters {...section} characters={useRowOfHome(section.sectionType)} />
);

const FullList = (section: Section) => <Characters {...section} characters={useSectionCharacters(section)} />;

interface CharactersProps extends Section {
  characters: ComponentProps<typeof CharacterGrid>['from'];
}

function Characters({ sectionType, tag, characters }: CharactersProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const isMine = sectionType === 'my-characters';
  const ofTag = sectionType === 'tag' && tag ? tag : undefined;
  const titleKey = ofTag ? getPresetTagTitleKey(ofTag) : (find(TITLES, sectionType) ?? 'home.seeAll');
  const padding = find(COMPACT, sectionType);
  return (
    <Screen title={titleKey ? t(titleKey) : `#${ofTag}`} scrolls={false}>
      {isMine && characters.data?.length === 0 ? (
        <Notice
          guide="create"
          message={t('common.noResults')}
          action={t('home.myCharacters.create')}
          onAction={() => router.push('/create')}
        />
      ) : (
        <CharacterGrid
          from={characters}
          variant={resolveCharacterCardVariant(sectionType as HomeSectionType)}
          padding={padding ?? CHARACTER_CARD_SPACING}
          gap={padding ? SPACING.sm : CHARACTER_CARD_SPACING}
          header={
            sectionType === 'veltris-ranking' ? (
              <AppText preset="bodySmall" color="secondary">
                {t('home.ranking.veltrisSubtitle')}
              </AppText>
            ) : undefined
          }
        />
      )}
    </Screen>
  );
}
