import { isTextKey } from '@/i18n';
import { filterNsfwTaggedItems, hasNsfwTags } from '@/rules/home/adultTags';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildHomeSections, keepPlaces } from '@/rules/home/homeSections';
import {
  mergeRecommendations,
  pickRecommendationSeedIds,
  readRecommendation,
} from '@/rules/home/recommendation';

test.each([
  [['NSFW', ' r18 ', 'R 18', '18 +', 'エロ', 'Hentai', 'R-18', '18歳以上', 'ＮＳＦＷ', '性的'], true],
  [['sexy girl', 'erotic', '', '   ', 'adults', '180', 'fantasy'], false],
])('%j mark content for adults: %s', (tags, expected) => {
  expect(tags.filter((tag) => hasNsfwTags([tag]) !== expected)).toEqual([]);
});

test('only those with such a tag are taken out of a list, which else stays the same', () => {
  const list = [{ settings: { tags: ['fantasy'] } }, { settings: { tags: ['fantasy', 'Adult'] } }, {}];
  expect(filterNsfwTaggedItems(list, undefined)).toEqual([list[0], list[2]]);
  const harmless = [list[0]!, list[2]!];
  expect(filterNsfwTaggedItems(harmless, undefined)).toBe(harmless);
});

test.each([
  [
    'only characters count',
    ['session_a', 'migrated_b', 'speaker1', 'session_c'],
    {},
    ['session_a', 'session_c'],
  ],
  [
    'copies of one creator count once',
    ['session_a', 'session_b', 'session_c', 'session_d'],
    { session_a: 'ann', session_b: 'ann', session_c: '' },
    ['ann', 'session_c', 'session_d'],
  ],
  [
    'five at most',
    [1, 2, 3, 4, 5, 6, 7].map((n) => `session_${n}`),
    {},
    [1, 2, 3, 4, 5].map((n) => `session_${n}`),
  ],
])('whose recommendations are asked for: %s', (_name, chatted, creators, expected) =>
  expect(pickRecommendationSeedIds(chatted, creators)).toEqual(expected),
);

test('several recommendations become one, in which the best score of each counts', () => {
  const a = readRecommendation('A', {
    recommendedIds: ['x', 'y', 'p'],
    scores: { x: 0.9, y: 0.4 },
    updatedAt: 1,
  });
  const b = readRecommendation('B', { recommendedIds: ['y', 'z'], scores: { y: 0.7 }, updatedAt: 2 });
  expect(mergeRecommendations([a, b])).toEqual({
    ...a,
    recommendedIds: ['x', 'y', 'p', 'z'],
    scores: { x: 0.9, y: 0.7, p: 0, z: 0 },
    updatedAt: 2,
  });
  expect(mergeRecommendations([])).toBeNull();
});

describe('the rows of Home', () => {
  const item = (id: string, more: Partial<HomeChatItem> = {}): HomeChatItem => ({
    id,
    label: id,
    description: '',
    engine: 'veltris',
    isPublicCharacter: true,
    creatorUserId: 'bob',
    ...more,
  });
  const stats = (speakerId: string, totalInteractions: number, trendScore?: number) => ({
    speakerId,
    totalInteractions,
    uniqueUsers: 0,
    lastUpdated: 0,
    trendScore,
  });
  const items = [
    item('game', { conversationMode: 'rpg', creatorUserId: 'ann', createdAt: 1 }),
    item('lesson', { conversationMode: 'japanese-learning' }),
    item('v1', { createdAt: 5, likeCount: 2, tags: ['anime', 'anime', 'isekai', 'R-18'] }),
    item('v2', { createdAt: 6, tags: ['anime', 'R-18', 'sea'] }),
    item('v3', { createdAt: 4, tags: ['anime', 'isekai'] }),
    item('vox', {
      engine: 'voicevox',
      gender: 'female',
      creatorUserId: undefined,
      likeCount: 1,
      tags: ['sea'],
    }),
    item('eleven', { engine: 'elevenlabs', createdAt: 9, likeCount: 3 }),
  ];
  const build = (more: Partial<Parameters<typeof buildHomeSections>[0]> = {}) =>
    buildHomeSections({
      items,
      currentUserId: 'ann',
      allSpeakerStats: [stats('v3', 9, 5), stats('v2', 1, 4.99), stats('eleven', 2, 6), stats('vox', 3)],
      speakerLikeCounts: new Map([['vox', 7]]),
      language: 'ja',
      dailySeed: 20250101,
      showsAdultTags: false,
      ...more,
    });
  const shown = (sections: ReturnType<typeof build>) =>
    Object.fromEntries(sections.map((section) => [section.id, section.items.map(({ id }) => id)]));

  const everywhere = {
    'liked-all': ['vox', 'eleven', 'v1', 'v2', 'v3'],
    'my-characters': ['game', 'vox'],
    'rpg-mode': ['game'],
    'japanese-learning-mode': ['lesson'],
    'latest-public-characters': ['v2', 'v1', 'v3'],
    trending: ['eleven', 'v3'],
    'veltris-ranking': ['v3', 'v2', 'v1'],
  };

  test('on a Japanese device', () => {
    const sections = build();
    const { 'veltris-tag-anime': anime, ...others } = shown(sections);
    expect(others).toEqual({
      ...everywhere,
      'latest-public-characters': ['v2', 'v1', 'v3', 'vox'],
      'voicevox-ranking': ['vox'],
      'voicevox-female': ['vox'],
    });
    expect(anime!.toSorted()).toEqual(['v1', 'v2', 'v3']);
    const titles = sections.map(({ titleKey }) => titleKey);
    expect(titles.filter((title) => !isTextKey(title))).toEqual([]);
    // The own row shows the character as it is, the others its likes of now.
    const likes = sections.flatMap((section) => section.items.filter(({ id }) => id === 'vox'));
    expect(likes.map(({ likeCount }) => likeCount)).toEqual([7, 1, 7, 7, 7]);
  });

  test('on any other device', () => {
    const { 'veltris-tag-anime': _, ...others } = shown(build({ language: 'fr' }));
    expect(others).toEqual(everywhere);
    expect(build({ items: [] })).toEqual([]);
    expect(shown(build({ currentUserId: null }))).not.toHaveProperty('my-characters');
  });

  test('there is one for an adult tag only for whom such content could be open', () => {
    const tagged = [item('a', { tags: ['R-18'] }), item('b', { tags: ['R-18'] })];
    expect(shown(build({ items: tagged }))).not.toHaveProperty('veltris-tag-R-18');
    expect(shown(build({ items: tagged, showsAdultTags: true }))).toHaveProperty('veltris-tag-R-18');
  });

  test('a tag has the same order all day', () => {
    const tagged = ['A', 'B', 'C', 'D'].map((id) => item(id, { tags: ['anime'] }));
    expect(shown(build({ items: tagged }))['veltris-tag-anime']).toEqual(['A', 'C', 'D', 'B']);
  });

  test('within a row faces come first, and rows of tags in the user’s own language before others', () => {
    const tagged = (id: string, tag: string, more: Partial<HomeChatItem>) =>
      item(id, { tags: [tag], ...more });
    const sections = build({
      language: 'en',
      items: [
        ...['A', 'B', 'C'].map((id) => tagged(id, 'mer', { aiResponseLanguage: 'fr' })),
        ...['D', 'E'].map((id) => tagged(id, 'sea', { aiResponseLanguage: 'en' })),
        tagged('F', 'sea', { aiResponseLanguage: 'en', avatarUrl: 'face' }),
        ...['G', 'H'].map((id) => tagged(id, 'trial_onboarding', {})),
      ],
    });
    expect(sections.flatMap(({ tag }) => tag ?? [])).toEqual(['sea', 'mer']);
    expect(shown(sections)['veltris-tag-sea']![0]).toBe('F');
    expect(shown(sections)['liked-all']!.slice(0, 4)).toEqual(['F', 'D', 'E', 'A']);
  });

  test('where nothing else orders a row, those who speak the user’s language come first', () => {
    const speak = (id: string, aiResponseLanguage: 'fr' | 'en', createdAt: number) => [
      item(`${id}-game`, { aiResponseLanguage, conversationMode: 'rpg' }),
      item(id, { aiResponseLanguage, createdAt, tags: ['sea'] }),
    ];
    const rows = shown(build({ items: [...speak('A', 'fr', 3), ...speak('B', 'en', 1)], language: 'en' }));
    expect(rows).toMatchObject({
      'rpg-mode': ['B-game', 'A-game'],
      'latest-public-characters': ['B', 'A'],
      'veltris-tag-sea': ['B', 'A'],
    });
  });

  test('while nobody has likes, "Most liked" begins with others than the user’s own', () => {
    const own = item('own', { creatorUserId: 'ann', isPublicCharacter: false, aiResponseLanguage: 'en' });
    const others = ['A', 'B'].map((id) => item(id, { aiResponseLanguage: 'en' }));
    const stranger = item('C', { aiResponseLanguage: 'fr' });
    const sections = build({ language: 'en', items: [own, stranger, ...others] });
    expect(shown(sections)['liked-all']).toEqual(['A', 'B', 'own', 'C']);
    // Nor is anybody said to be liked.
    expect(sections[0]!.titleKey).not.toBe('home.sections.likedAll');
  });

  test('what comes while one reads follows what was there', () => {
    const before = build();
    const more = [
      item('v0', { likeCount: 99, tags: ['anime', 'new'] }),
      item('v9', { tags: ['new', 'new'] }),
    ];
    const now = build({ items: [...more, ...items.filter(({ id }) => id !== 'v1')] });
    const kept = keepPlaces(before, now);
    const rows = before.map(({ id }) => id);
    expect(kept.slice(0, rows.length).map(({ id }) => id)).toEqual(rows);
    expect(shown(kept)['liked-all']).toEqual(['vox', 'eleven', 'v2', 'v3', 'v0', 'v9']);
  });
});
