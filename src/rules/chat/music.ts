import type { ConversationMode } from '@/rules/characters/sessionCharacter';

export interface ChatBgmTrack {
  /** Under it the settings keep the choice and the texts name the track. */
  id: ChatBgmTrackId;
  /** An address, or a packaged sound; an empty one can't be played. */
  url: string | number;
}

/** In the order in which they are offered. */
export const CHAT_BGM_TRACK_IDS = [
  'cafe_afternoon',
  'night_quiet',
  'adventure_road',
  'study_focus',
  'rainy_window',
  'sweet_moment',
  'town_festival',
  'battle_clash',
  'dungeon_mystery',
  'starry_sky',
] as const;

export type ChatBgmTrackId = (typeof CHAT_BGM_TRACK_IDS)[number];

export type ChatBgmVolumeLevel = 'low' | 'medium' | 'high';

export interface ChatBgmSettings {
  enabled: boolean;
  volumeLevel: ChatBgmVolumeLevel;
  /** "auto", or the id of a track. */
  selection: string;
}

export const DEFAULT_CHAT_BGM_SETTINGS: ChatBgmSettings = {
  enabled: false,
  volumeLevel: 'medium',
  selection: 'auto',
};

/** What the music follows when nobody has chosen a track. */
export interface ChatBgmScene {
  conversationMode: ConversationMode;
  isExpressionActive: boolean;
  /** The device's own, from 0 to 23. */
  hour: number;
  rpg?: { locationType?: string; latestEventType?: string };
}

const BGM_BASE_VOLUME: Record<ChatBgmVolumeLevel, number> = { low: 0.15, medium: 0.3, high: 0.5 };
const BGM_DUCK_FACTOR = 0.3;

/** How long the music takes to come, to go, to make room for a voice, and to become another track. */
export const BGM_FADE_MS = { in: 1200, out: 600, duck: 300, crossfade: 1500 };
export const BGM_FADE_STEP_MS = 50;

/** The least time between two changes that nobody has asked for. */
export const BGM_MIN_TRACK_HOLD_MS = 20_000;

const PLACES: [places: string[], tracks: ChatBgmTrackId[]][] = [
  [
    ['battlefield', 'volcano'],
    ['battle_clash', 'adventure_road'],
  ],
  [
    ['dungeon', 'cave', 'ruins', 'graveyard', 'laboratory', 'swamp', 'temple'],
    ['dungeon_mystery', 'adventure_road'],
  ],
  [
    ['town', 'market', 'tavern', 'harbor', 'cafe'],
    ['town_festival', 'adventure_road'],
  ],
  [
    ['night', 'sky'],
    ['starry_sky', 'night_quiet'],
  ],
];

/** The tracks that fit, the best first. */
function getBgmCandidates(scene: ChatBgmScene): ChatBgmTrackId[] {
  const { conversationMode, isExpressionActive, hour, rpg = {} } = scene;
  if (conversationMode === 'rpg') {
    const place = rpg.latestEventType === 'combat' ? 'battlefield' : (rpg.locationType ?? '');
    return PLACES.find(([places]) => places.includes(place))?.[1] ?? ['adventure_road'];
  }
  if (conversationMode === 'japanese-learning') return ['study_focus', 'cafe_afternoon'];
  if (isExpressionActive) return ['sweet_moment', 'starry_sky', 'night_quiet'];
  return [hour >= 22 || hour < 5 ? 'night_quiet' : 'cafe_afternoon'];
}

export const getAvailableBgmTracks = (tracks: readonly ChatBgmTrack[]): ChatBgmTrack[] =>
  tracks.filter(({ url }) => url !== '');

/** These take the available tracks. */
export function selectAutoBgmTrackId(
  scene: ChatBgmScene,
  tracks: readonly ChatBgmTrack[],
): ChatBgmTrackId | null {
  const fitting = getBgmCandidates(scene).find((id) => tracks.some((track) => track.id === id));
  return fitting ?? tracks[0]?.id ?? null;
}

/** The user's choice, as long as there is such a track. */
export const resolveBgmTrackId = (
  selection: string,
  scene: ChatBgmScene,
  tracks: readonly ChatBgmTrack[],
): ChatBgmTrackId | null =>
  tracks.find(({ id }) => id === selection)?.id ?? selectAutoBgmTrackId(scene, tracks);

/** The last of the latest ones. */
export const getLatestRpgEventType = (
  events: readonly { type: string; timestamp: number }[] = [],
): string | undefined =>
  events.reduce<{ type: string; timestamp: number } | undefined>(
    (latest, event) => (latest && event.timestamp < latest.timestamp ? latest : event),
    undefined,
  )?.type;

/** From 0 to 1; lower while a voice is heard. */
export const computeBgmVolume = (level: ChatBgmVolumeLevel, isDucked: boolean): number =>
  BGM_BASE_VOLUME[level] * (isDucked ? BGM_DUCK_FACTOR : 1);

/** Where a volume stands on its way. */
export function interpolateVolume(from: number, to: number, elapsed: number, duration: number): number {
  const progress = duration > 0 ? Math.min(1, Math.max(0, elapsed / duration)) : 1;
  return Math.min(1, Math.max(0, from + (to - from) * progress));
}

/** The last part of its address, as a name that every device takes. */
export function musicFileName(url: string): string {
  const [path = ''] = url.split('?');
  const last = decodeURIComponent(path.slice(path.lastIndexOf('/') + 1));
  return last.replace(/[^\w.-]/g, '_') || 'track.mp3';
}
