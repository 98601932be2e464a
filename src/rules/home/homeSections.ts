import type { LanguageCode } from '@/constants/languages';
import { getPresetTagTitleKey } from '@/rules/characters/presetTags';
import { withoutTrialTags } from '@/rules/chat/trial';
import { mergeUniqueBy } from '@/rules/shared/lists';

import { isNsfwTag } from './adultTags';
import type { HomeChatItem } from './homeChatItem';
import type { HomeSection, HomeSectionType } from './homeSection';
import type { SpeakerStats } from './speakerStats';
import { TRENDING_SCORE } from './trend';

const MOST_LATEST = 20;
const MOST_RANKED = 10;

interface HomeSectionsInput {
  items: readonly HomeChatItem[];
  currentUserId?: string | null;
  allSpeakerStats: readonly SpeakerStats[];
  speakerLikeCounts: ReadonlyMap<string, number>;
  language: LanguageCode;
  /** The rows of tags are mixed anew every day. */
  dailySeed: number;
  /** Only for whom content for adults could be open. */
  showsAdultTags: boolean;
}

type Measure = (item: HomeChatItem) => number | undefined;

/** The highest first, by the first measure in which two differ. */
const sortBy = (items: readonly HomeChatItem[], ...measures: Measure[]): HomeChatItem[] =>
  [...items].sort((a, b) => {
    for (const measure of measures) {
      const difference = (measure(b) ?? 0) - (measure(a) ?? 0);
      if (difference) return difference;
    }
    return 0;
  });

const byAge: Measure = ({ createdAt }) => createdAt;

/** The same order all day long for the same start. */
function shuffle<T>(items: readonly T[], start: number): T[] {
  const shuffled = [...items];
  let state = start;
  for (let last = items.length - 1; last > 0; last--) {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0;
    const other = Math.abs(state) % (last + 1);
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
}

const hasFace: Measure = ({ avatarUrl }) => Number(!!avatarUrl);
const facesFirst = (items: readonly HomeChatItem[]) => sortBy(items, hasFace);
const speaks =
  (language: LanguageCode): Measure =>
  ({ aiResponseLanguage }) =>
    Number(aiResponseLanguage === language);

const ENOUGH = 6;

/** Nobody is offered characters whom they can't read, unless there are few others. Their own stay theirs. */
function findReadable({ items, currentUserId, language }: HomeSectionsInput): readonly HomeChatItem[] {
  const isForeign = ({ aiResponseLanguage, creatorUserId }: HomeChatItem) =>
    !!aiResponseLanguage &&
    aiResponseLanguage !== language &&
    !(currentUserId && creatorUserId === currentUserId);
  const isEnough = items.filter(speaks(language)).length >= ENOUGH;
  return isEnough ? items.filter((item) => !isForeign(item)) : items;
}

/** A row for each tag that two characters share; whoever is in a longer one is in no other. */
function buildTagSections(
  items: readonly HomeChatItem[],
  { dailySeed, showsAdultTags, language }: HomeSectionsInput,
): HomeSection[] {
  const byTag = new Map<string, HomeChatItem[]>();
  for (const item of items) {
    for (const tag of new Set(withoutTrialTags(item.tags))) {
      if (!tag || (isNsfwTag(tag) && !showsAdultTags)) continue;
      const tagged = byTag.get(tag);
      if (tagged) tagged.push(item);
      else byTag.set(tag, [item]);
    }
  }
  const shown = new Set<string>();
  const isOwn = ([, tagged]: [string, HomeChatItem[]]) =>
    Number(tagged.some(({ aiResponseLanguage }) => aiResponseLanguage === language));
  return [...byTag]
    .sort((a, b) => isOwn(b) - isOwn(a) || b[1].length - a[1].length)
    .map(([tag, tagged]): HomeSection => {
      const left = shuffle(tagged, dailySeed + tag.charCodeAt(0)).filter(({ id }) => !shown.has(id));
      left.forEach(({ id }) => shown.add(id));
      const titleKey = getPresetTagTitleKey(tag) ?? tag;
      return {
        id: `veltris-tag-${tag}`,
        titleKey,
        items: sortBy(left, speaks(language), hasFace),
        sectionType: 'tag',
        tag,
      };
    })
    .filter((section) => section.items.length > 1);
}

/** The titled rows of the classic view, in their order; none is empty. */
export function buildHomeSections(input: HomeSectionsInput): HomeSection[] {
  const { currentUserId, allSpeakerStats, speakerLikeCounts, language } = input;
  const items = findReadable(input);
  const isJapanese = language === 'ja';
  const stats = new Map(allSpeakerStats.map((one) => [one.speakerId, one]));
  const byUse: Measure = ({ id }) => stats.get(id)?.totalInteractions;
  const byTrend: Measure = ({ id }) => stats.get(id)?.trendScore;
  const byWeek: Measure = ({ id }) => stats.get(id)?.weeklyInteractions;

  const ofMode = (mode: HomeChatItem['conversationMode']) =>
    sortBy(
      items.filter(({ conversationMode }) => conversationMode === mode),
      speaks(language),
    );
  const others = items
    .filter(({ conversationMode: mode }) => mode !== 'rpg' && mode !== 'japanese-learning')
    .map((item) => {
      const likeCount = item.engine === 'voicevox' ? speakerLikeCounts.get(item.id) : undefined;
      return likeCount === undefined || likeCount === item.likeCount ? item : { ...item, likeCount };
    });
  const isVeltris = ({ engine, isPublicCharacter }: HomeChatItem) =>
    engine === 'veltris' && !!isPublicCharacter;
  const veltris = others.filter(isVeltris);
  const general = others.filter((item) => !isVeltris(item));
  const voicevox = general.filter(({ engine }) => engine === 'voicevox');
  const female = voicevox.filter(({ gender }) => gender === 'female');
  const male = voicevox.filter(({ gender }) => gender === 'male');
  const neither = voicevox.filter(({ gender }) => gender !== 'female' && gender !== 'male');
  /** Only Japanese devices are offered these voices. */
  const japanese = isJapanese ? voicevox : [];

  const row = (
    sectionType: HomeSectionType,
    title: string,
    members: HomeChatItem[],
    most?: number,
  ): HomeSection[] =>
    members.length
      ? [
          {
            id: sectionType,
            titleKey: `home.sections.${title}`,
            items: facesFirst(members.slice(0, most)),
            sectionType,
          },
        ]
      : [];

  const all = mergeUniqueBy(({ id }) => id, female, male, neither, veltris, general);
  const own = currentUserId
    ? items.filter(({ creatorUserId }) => !creatorUserId || creatorUserId === currentUserId)
    : [];
  const latest = [...veltris, ...japanese.filter(({ isPublicCharacter }) => isPublicCharacter)];
  const isLiked = all.some(({ likeCount }) => likeCount);
  const trending = [...veltris, ...general].filter((item) => (byTrend(item) ?? 0) >= TRENDING_SCORE);
  return [
    ...row(
      'liked-all',
      'likedAll',
      sortBy(
        all,
        ({ likeCount }) => likeCount,
        ({ aiResponseLanguage }) => Number(aiResponseLanguage === language),
        // Where nobody has likes, the user's own come last: they know them.
        ({ creatorUserId }) => Number(creatorUserId !== currentUserId),
      ),
    ).map((section) => (isLiked ? section : { ...section, titleKey: 'onboarding.tutorial.slide1.title' })),
    ...row('my-characters', 'myCharacters', sortBy(own, byAge)),
    ...row('rpg-mode', 'rpgMode', ofMode('rpg')),
    ...row('japanese-learning-mode', 'japaneseLearningMode', ofMode('japanese-learning')),
    ...row(
      'latest-public-characters',
      'latestPublicCharacters',
      sortBy(latest, speaks(language), byAge),
      MOST_LATEST,
    ),
    ...row('trending', 'trending', sortBy(trending, byTrend, byWeek, byAge)),
    ...row('veltris-ranking', 'veltrisRanking', sortBy(veltris, byUse), MOST_RANKED),
    ...row('voicevox-ranking', 'voicevoxRanking', sortBy(japanese, byUse), MOST_RANKED),
    ...buildTagSections([...veltris, ...japanese], input),
    ...(isJapanese
      ? [
          ...row('voicevox-female', 'voicevoxFemale', female),
          ...row('voicevox-male', 'voicevoxMale', male),
          ...row('voicevox-other', 'voicevoxOther', neither),
        ]
      : []),
  ];
}

const idOf = ({ id }: { id: string }) => id;

/** What is there stays where it is, and what is new follows; only the user's own characters come as they are. */
export function keepPlaces(shown: readonly HomeSection[], now: readonly HomeSection[]): HomeSection[] {
  const inOrder = <Item extends { id: string }>(before: readonly Item[], items: readonly Item[]): Item[] => {
    const left = new Map(items.map((item) => [item.id, item]));
    return mergeUniqueBy(
      idOf,
      before.flatMap(({ id }) => left.get(id) ?? []),
      items,
    );
  };
  const before = new Map(shown.map((section) => [section.id, section.items]));
  return inOrder(shown, now).map((section) => {
    const items = section.sectionType === 'my-characters' ? undefined : before.get(section.id);
    return items ? { ...section, items: inOrder(items, section.items) } : section;
  });
}
