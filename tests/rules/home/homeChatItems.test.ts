import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { applySceneAvatarsToHomeItems, buildHomeChatItems } from '@/rules/home/homeChatItems';
import { getOpeningSound } from '@/rules/home/openingSound';
import type { HomeSessionRecord } from '@/rules/home/homeSession';
import { summarizeChat } from '@/rules/home/lastChat';
import { readRelationship } from '@/rules/relationship/relationshipRecord';

type Input = Parameters<typeof buildHomeChatItems>[0];

const speaker = (id: string, more: Partial<Speaker> = {}) =>
  ({
    id,
    engine: 'voicevox',
    label: id,
    description: '',
    avatarUrl: `${id}.png?token=1`,
    avatarThumbnailUrl: null,
    styles: [3, 4].map((style) => ({ id: style, name: '', type: 'talk' })),
    ...more,
  }) as Speaker;
const session = (sessionId: string, settings: SessionSettings, more: Partial<HomeSessionRecord> = {}) =>
  ({
    sessionId,
    createdAt: 1,
    lastUpdated: 1,
    summary: sessionId,
    metadata: { settings: { aiResponseLanguage: 'ja', ...settings } },
    isAdult: true,
    ...more,
  }) as HomeSessionRecord;
const other = (sessionId: string, settings: SessionSettings = {}, userId = 'bob') =>
  ({ sessionId, userId, settings: { aiResponseLanguage: 'ja', ...settings } }) as PublicCharacter;

const build = (more: Partial<Input> = {}) =>
  buildHomeChatItems({
    language: 'ja',
    speakers: [],
    customCharacters: {},
    speakerLastChats: {},
    relationships: {},
    mergedSessions: [],
    publicCharacters: [],
    currentUserId: 'ann',
    blockedUserIds: [],
    nameless: 'Nobody',
    ...more,
  });
const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

test('everybody is listed once: speakers, one’s own, then others; nobody of a blocked maker', () => {
  const everybody = {
    speakers: [speaker('zundamon')],
    mergedSessions: [
      session('session_1', { isPublic: true }),
      session('session_en', { aiResponseLanguage: 'en' }),
    ],
    publicCharacters: [
      other('session_1', {}, 'ann'),
      other('session_2'),
      other('session_3', {}, 'eve'),
      other('session_tw', { aiResponseLanguage: 'zh-TW' }),
      other('session_?', { aiResponseLanguage: undefined }),
    ],
    blockedUserIds: ['eve', 'ann'],
  };
  const items = build(everybody);
  expect(idsOf(items)).toEqual(['zundamon', 'session_1', 'session_2']);
  expect(items[1]).toMatchObject({ creatorUserId: 'ann', isPublicCharacter: true, isAdult: true });
  expect(idsOf(build({ ...everybody, language: 'en' }))).toEqual(['session_en', 'session_tw']);
});

test('an official character stands for the first talk with their copy, which isn’t listed a second time', () => {
  const official = { ...other('session_lucia'), isOfficial: true };
  const copy = session('session_copy', { tags: ['trial_onboarding', 'trial_source:session_lucia'] });
  const known = {
    mergedSessions: [copy],
    speakerLastChats: { session_copy: { lastMessage: 'Ciao!', lastTimestamp: 5 } },
    relationships: { session_copy: readRelationship({ intimacy: 70 }) },
  };
  const [lucia, ...more] = build({ ...known, publicCharacters: [official] });
  expect(lucia).toMatchObject({
    id: 'session_lucia',
    talkId: 'session_copy',
    lastChatMessage: 'Ciao!',
    relationship: { intimacy: 70 },
  });
  expect(more).toEqual([]);
  // Not read yet, or blocked.
  expect(idsOf(build(known))).toEqual(['session_copy']);

  const speakerLastChats = { ...known.speakerLastChats, session_lucia: { lastTimestamp: 3 } };
  const [old] = build({ ...known, speakerLastChats, publicCharacters: [official] });
  expect(old).toMatchObject({ id: 'session_lucia', lastChatTimestamp: 3 });
  expect(old!.talkId).toBeUndefined();
});

test('one’s own characters don’t name their maker', () => {
  const made = { creatorNickname: 'Anonymous User' };
  const items = build({
    mergedSessions: [session('mine', { isPublic: true }, made)],
    publicCharacters: [{ ...other('theirs'), ...made }],
  });
  expect(items.map(({ creatorNickname }) => creatorNickname)).toEqual([undefined, 'Anonymous User']);
});

test('a speaker shows the latest of several chats, and the style that the user has chosen', () => {
  const mergedSessions = [
    session('a', { speakerId: 'x' }, { lastUpdated: 9 }),
    session('b', { speakerId: 'x' }),
    session('c', { speakerId: 'x' }, { lastUpdated: 2 }),
    session('mia', { speakerId: 'x', customPersonality: 'Has only the voice' }, { lastUpdated: 9 }),
  ];
  const relationships = { c: readRelationship({ intimacy: 70 }), x: readRelationship(null) };
  const speakerLastChats = {
    mia: { lastMessage: 'Mia', lastTimestamp: 9 },
    a: { lastMessage: 'A', lastTimestamp: 4 },
    b: { lastMessage: 'B', lastTimestamp: 5 },
    c: { lastMessage: 'C', lastTimestamp: 5 },
  };
  const show = (speakerStyleId: number, speakerId = 'x') =>
    build({
      speakers: [speaker('x', { gender: 'female' })],
      mergedSessions,
      speakerLastChats,
      relationships,
      settings: { speakerId, speakerStyleId },
    })[0]!;
  expect(show(4)).toMatchObject({
    label: 'CV. x',
    lastChatMessage: 'C',
    lastChatTimestamp: 5,
    styleToUse: 4,
    relationship: relationships.c,
  });
  expect([show(99).styleToUse, show(4, 'y').styleToUse]).toEqual([3, 3]);
});

test('the picture that the user has given to a speaker stands for it, also where its own is another copy', () => {
  const customCharacters = { x: { customAvatarUrl: 'mine.png' } as CustomCharacter };
  const [, same, own] = build({
    speakers: [speaker('x')],
    customCharacters,
    mergedSessions: [
      session('same', { speakerId: 'x', avatarImage: 'x.png?token=2' }),
      session('own', { speakerId: 'x', avatarImage: 'own.png' }),
    ],
  });
  expect([same!.avatarUrl, own!.avatarUrl]).toEqual(['mine.png', 'own.png']);
});

test.each([
  ['what was said last', { lastMessage: 'Hello', lastTimestamp: 1 }, 'Free Chat', 'Hello'],
  ['a chat without a character by its name of today', undefined, 'Free Chat', 'Nobody'],
  ['else its summary', undefined, 'About the sea', 'About the sea'],
])('a chat of one’s own shows %s', (_name, lastChat, summary, expected) => {
  const [item] = build({
    mergedSessions: [session('a', {}, { summary })],
    speakerLastChats: lastChat ? { a: lastChat } : {},
  });
  expect(item!.lastChatMessage).toBe(expected);
});

test.each([
  [
    { lastUpdated: 5, createdAt: 7, lastMessage: 'Hi', summary: 'How?' },
    { lastMessage: 'Hi', lastTimestamp: 7 },
  ],
  [{ summary: 'How?' }, { lastMessage: 'How?', lastTimestamp: 0 }],
  [
    { createdAt: 7, summary: '新しいチャット' },
    { lastMessage: undefined, lastTimestamp: 7 },
  ],
  [{ summary: '' }, null],
  [{ lastUpdated: 5, isDeleted: true }, null],
])('of the chat %j the lists tell %j', (entry, expected) => {
  expect(summarizeChat(entry)).toEqual(expected);
});

test('scene pictures are shown with the user’s own characters, six at most', () => {
  const items = build({ mergedSessions: [session('a', {})], publicCharacters: [other('b')] });
  const images = Array.from({ length: 8 }, (_, n) => ({
    generationId: `${n}`,
    imageUrl: `${n}.png`,
    addedAt: n,
  }));
  const [own, others] = applySceneAvatarsToHomeItems(items, { a: images, b: images }, 'ann');
  expect(own!.sceneAvatarUrls).toEqual(['0.png', '1.png', '2.png', '3.png', '4.png', '5.png']);
  expect(others).toBe(items[1]);
  expect(applySceneAvatarsToHomeItems(items, {}, 'ann')).toBe(items);
});

test('a loving first line is heard by whom its chat would greet with it', () => {
  const heard = (openingDialogue: string, romance: boolean) =>
    getOpeningSound(
      {
        id: 'a',
        label: '',
        description: '',
        engine: 'veltris',
        openingDialogue,
        openingDialogueAudioUrl: 'a',
      },
      { romance },
    );
  expect(heard('I love you, my darling.', false)).toBeUndefined();
  expect(heard('I love you, my darling.', true)).toBe('a');
  expect(heard('The tea is ready.', false)).toBe('a');
});
