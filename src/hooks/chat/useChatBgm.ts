import { useEffect, useMemo, useState } from 'react';

import { canSetVolume } from '@/platform/audio';
import {
  BGM_MIN_TRACK_HOLD_MS,
  computeBgmVolume,
  getAvailableBgmTracks,
  resolveBgmTrackId,
  selectAutoBgmTrackId,
  type ChatBgmScene,
  type ChatBgmVolumeLevel,
} from '@/rules/chat/music';
import { createMusicPlayer } from '@/services/chat/musicPlayer';
import { getChatBgmTracks } from '@/services/chat/musicTracks';
import { subscribeAppState } from '@/services/shared/appState';
import { setChatBgmEnabled, setChatBgmSelection, setChatBgmVolumeLevel } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

interface ChatBgm {
  scene: Omit<ChatBgmScene, 'hour'>;
  isScreenFocused: boolean;
  isVoicePlaying: boolean;
  /** The user is speaking. */
  isListening: boolean;
}

const HOUR_CHECK_MS = 600_000;
const readHour = () => new Date().getHours();

function useHour(): number {
  const [hour, setHour] = useState(readHour);
  useEffect(() => {
    const timer = setInterval(() => setHour(readHour()), HOUR_CHECK_MS);
    return () => clearInterval(timer);
  }, []);
  return hour;
}

function useIsAppActive(): boolean {
  const [isActive, setActive] = useState(true);
  useEffect(() => {
    const subscription = subscribeAppState((state) => setActive(state === 'active'));
    return () => subscription.remove();
  }, []);
  return isActive;
}

/** Follows at once what the user chooses; a scene that changes all the time doesn't take the music along. */
function useHeld<T>(wanted: T, isChosen: boolean): T {
  const [held, setHeld] = useState({ value: wanted, since: 0 });
  useEffect(() => {
    if (wanted === held.value) return;
    const change = () => setHeld({ value: wanted, since: Date.now() });
    const passed = Date.now() - held.since;
    // A clock that was set back holds nothing for longer.
    const wait = isChosen || held.value === null || passed < 0 ? 0 : BGM_MIN_TRACK_HOLD_MS - passed;
    const timer = setTimeout(change, Math.max(0, wait));
    return () => clearTimeout(timer);
  }, [wanted, isChosen, held]);
  return held.value;
}

/** A reply has pauses between its messages. */
const PAUSE_MS = 800;

/** Whether somebody speaks, or has only just stopped. */
function useIsSpoken(isVoicePlaying: boolean): boolean {
  const [isOver, setOver] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setOver, isVoicePlaying ? 0 : PAUSE_MS, !isVoicePlaying);
    return () => clearTimeout(timer);
  }, [isVoicePlaying]);
  return isVoicePlaying || !isOver;
}

/** The music behind an open chat. */
export function useChatBgm({ scene, isScreenFocused, isListening, ...voice }: ChatBgm) {
  const dispatch = useAppDispatch();
  const settings = useAppSelector((state) => state.settings.chatBgm);
  const hour = useHour();
  const isAppActive = useIsAppActive();
  const isVoicePlaying = useIsSpoken(voice.isVoicePlaying);
  const tracks = useMemo(() => getAvailableBgmTracks(getChatBgmTracks()), []);

  const { enabled, selection, volumeLevel } = settings;
  const autoTrackId = selectAutoBgmTrackId({ ...scene, hour }, tracks);
  const currentTrackId = useHeld(
    resolveBgmTrackId(selection, { ...scene, hour }, tracks),
    selection !== 'auto',
  );
  const track = tracks.find(({ id }) => id === currentTrackId) ?? null;
  // What can't be lowered under a voice is silent for as long.
  const isInTheWay = isListening || (isVoicePlaying && !canSetVolume());
  const isPlaying = enabled && !!track && isScreenFocused && isAppActive && !isInTheWay;
  const volume = computeBgmVolume(volumeLevel, isVoicePlaying);

  const [player] = useState(createMusicPlayer);
  useEffect(() => player.follow({ track, isPlaying, volume }), [player, track, isPlaying, volume]);
  useEffect(() => player.close, [player]);

  return {
    settings,
    tracks,
    /** What fits the scene, also while the user has chosen another one. */
    autoTrackId,
    currentTrackId,
    isPlaying,
    hasVolume: canSetVolume(),
    isAvailable: tracks.length > 0,
    setEnabled: (isOn: boolean) => void dispatch(setChatBgmEnabled(isOn)),
    setVolumeLevel: (level: ChatBgmVolumeLevel) => void dispatch(setChatBgmVolumeLevel(level)),
    setSelection: (id: string) => void dispatch(setChatBgmSelection(id)),
  };
}
