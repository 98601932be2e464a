import {
  getLatestRpgEventType,
  interpolateVolume,
  musicFileName,
  resolveBgmTrackId,
  selectAutoBgmTrackId,
  type ChatBgmScene,
  type ChatBgmTrackId,
} from '@/rules/chat/music';
import { resolveVoiceOffSuggestion } from '@/rules/chat/voiceOffSuggestion';
import { getChatBgmTracks } from '@/services/chat/musicTracks';

const tracks = getChatBgmTracks();
const without = (...ids: ChatBgmTrackId[]) => tracks.filter(({ id }) => !ids.includes(id));
const sceneOf = (scene: Partial<ChatBgmScene>): ChatBgmScene => ({
  conversationMode: 'real-conversation',
  isExpressionActive: false,
  hour: 12,
  ...scene,
});
const rpg = (locationType?: string, latestEventType?: string) =>
  ({
    conversationMode: 'rpg',
    hour: 23,
    isExpressionActive: true,
    rpg: { locationType, latestEventType },
  }) as const;

test.each<[Partial<ChatBgmScene>, ChatBgmTrackId]>([
  [{ hour: 4 }, 'night_quiet'],
  [{ hour: 5 }, 'cafe_afternoon'],
  [{ hour: 21 }, 'cafe_afternoon'],
  [{ hour: 22, conversationMode: 'novel-style' }, 'night_quiet'],
  [{ isExpressionActive: true }, 'sweet_moment'],
  [{ conversationMode: 'japanese-learning', isExpressionActive: true }, 'study_focus'],
  [rpg(), 'adventure_road'],
  [rpg('forest'), 'adventure_road'],
  [rpg('tavern', 'dialogue'), 'town_festival'],
  [rpg('tavern', 'combat'), 'battle_clash'],
  [rpg('temple'), 'dungeon_mystery'],
  [rpg('sky'), 'starry_sky'],
])('%j is heard as %s', (scene, id) => expect(selectAutoBgmTrackId(sceneOf(scene), tracks)).toBe(id));

test('what is missing is replaced by the next best track', () => {
  const scene = sceneOf(rpg('town', 'combat'));
  expect(selectAutoBgmTrackId(scene, without('battle_clash'))).toBe('adventure_road');
  expect(selectAutoBgmTrackId(scene, without('battle_clash', 'adventure_road'))).toBe('cafe_afternoon');
  expect(resolveBgmTrackId('rainy_window', scene, tracks)).toBe('rainy_window');
  expect(resolveBgmTrackId('rainy_window', scene, without('rainy_window'))).toBe('battle_clash');
  expect(resolveBgmTrackId('rainy_window', scene, [])).toBeNull();
});

test('of several events at the same time the last one counts', () => {
  const events = [
    { type: 'dialogue', timestamp: 9 },
    { type: 'exploration', timestamp: 9 },
    { type: 'combat', timestamp: 5 },
  ];
  expect([getLatestRpgEventType(events), getLatestRpgEventType()]).toEqual(['exploration', undefined]);
});

test.each([
  [0.3, 600, 1200, 0.15],
  [0.3, 5000, 1200, 0.3],
  [1.5, 0, 0, 1],
])('on the way to %d, after %d of %d ms, the volume is %d', (to, elapsed, duration, volume) =>
  expect(interpolateVolume(0, to, elapsed, duration)).toBeCloseTo(volume),
);

test.each([
  ['https://files.example/chatBgm/a%20b.mp3?v=/2', 'a_b.mp3'],
  ['https://files.example/chatBgm/', 'track.mp3'],
  ['https://files.example/..%2F..%2Fsecret', '.._.._secret'],
])('%s is kept as %s', (url, name) => expect(musicFileName(url)).toBe(name));

test.each([
  [5, 8, null],
  [6, 8, 'blocked'],
  [13, 8, 'blocked'],
  [14, 8, 'low'],
  [69, 8, 'low'],
  [70, 8, null],
  [9, 4, 'blocked'],
  [49, 4, 'low'],
  [50, 4, null],
  [10, 0, null],
])('with %d points and a voice for %d the suggestion is %s', (points, voiceCost, kind) => {
  const costs = { points, voiceCost, textCost: 6, voiceEnabled: true, isTrial: false };
  expect(resolveVoiceOffSuggestion(costs)).toBe(kind);
  expect(resolveVoiceOffSuggestion({ ...costs, isTrial: true })).toBeNull();
  expect(resolveVoiceOffSuggestion({ ...costs, voiceEnabled: false })).toBeNull();
});
