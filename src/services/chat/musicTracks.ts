import {
  CHAT_BGM_TRACK_IDS,
  musicFileName,
  type ChatBgmTrack,
  type ChatBgmTrackId,
} from '@/rules/chat/music';

const SHIPPED: Record<ChatBgmTrackId, () => number> = {
  cafe_afternoon: () => require('@/assets/chat/music/cafe_afternoon.mp3'),
  night_quiet: () => require('@/assets/chat/music/night_quiet.mp3'),
  adventure_road: () => require('@/assets/chat/music/adventure_road.mp3'),
  study_focus: () => require('@/assets/chat/music/study_focus.mp3'),
  rainy_window: () => require('@/assets/chat/music/rainy_window.mp3'),
  sweet_moment: () => require('@/assets/chat/music/sweet_moment.mp3'),
  town_festival: () => require('@/assets/chat/music/town_festival.mp3'),
  battle_clash: () => require('@/assets/chat/music/battle_clash.mp3'),
  dungeon_mystery: () => require('@/assets/chat/music/dungeon_mystery.mp3'),
  starry_sky: () => require('@/assets/chat/music/starry_sky.mp3'),
};

/** A build's settings may name other recordings; each file's name begins with the id of its track and a dot. */
const addresses = (process.env.EXPO_PUBLIC_CHAT_MUSIC ?? '').split(/\s+/);

const findAddress = (id: ChatBgmTrackId) =>
  addresses.find((address) => musicFileName(address).startsWith(`${id}.`));

let tracks: ChatBgmTrack[] | undefined;
/** The music that can play behind a chat. */
export const getChatBgmTracks = (): readonly ChatBgmTrack[] =>
  (tracks ??= CHAT_BGM_TRACK_IDS.map((id) => ({ id, url: findAddress(id) ?? SHIPPED[id]() })));
