import { createAudioPlayer, setAudioModeAsync, type AudioPlayer, type AudioStatus } from 'expo-audio';
import { AppState } from 'react-native';

import { holdSound } from './soundSession';
import { withSpeech } from './speechPlayer';

export interface SoundStatus {
  loaded: boolean;
  playing: boolean;
  /** It has played to its end and not been started or moved since. */
  finished: boolean;
  /** Seconds. */
  position: number;
  duration: number;
}

export interface SoundPlayer {
  readonly status: SoundStatus;
  /** An address, also one of words to be spoken, a packaged sound, or nothing, which frees what the player holds. Stops what plays. */
  setSource(source: string | number | null): void;
  play(): Promise<void>;
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  /** From 0 to 1. */
  setVolume(volume: number): void;
  setLoop(loop: boolean): void;
  subscribe(listener: (status: SoundStatus) => void): () => void;
}

const NOTHING: SoundStatus = { loaded: false, playing: false, finished: false, position: 0, duration: 0 };

function createFilePlayer(): SoundPlayer {
  const listeners = new Set<(status: SoundStatus) => void>();
  // An Android player can't be emptied, so a player without a source has none of the platform's.
  let player: AudioPlayer | null = null;
  let letGo = () => {};
  let finished = false;
  let volume = 1;
  let loop = false;

  const read = (status: AudioStatus): SoundStatus => ({
    loaded: status.isLoaded,
    playing: status.playing,
    finished,
    position: status.currentTime,
    duration: status.duration,
  });
  const emit = (status: SoundStatus) => listeners.forEach((listener) => listener(status));

  function open(source: string | number) {
    // Otherwise its end would also be that of a voice, or of the microphone.
    const opened = createAudioPlayer(source, { keepAudioSessionActive: true });
    player = opened;
    player.volume = volume;
    player.loop = loop;
    player.addListener('playbackStatusUpdate', (status) => {
      // What one that was let go still has to tell is about the last clip.
      if (player !== opened) return;
      if (status.didJustFinish) {
        finished = true;
        letGo();
      } else if (status.playing) finished = false;
      emit(read(status));
    });
  }

  function pause() {
    player?.pause();
    letGo();
  }

  return {
    get status() {
      return player ? read(player.currentStatus) : NOTHING;
    },
    setSource(source) {
      finished = false;
      // Otherwise the next clip would go on playing.
      pause();
      if (source !== null) {
        if (player) player.replace(source);
        else open(source);
      } else if (player) {
        player.remove();
        player.release();
        player = null;
        emit(NOTHING);
      }
    },
    async play() {
      if (!player) return;
      letGo();
      letGo = holdSound();
      player.play();
    },
    pause,
    async seekTo(seconds) {
      finished = false;
      await player?.seekTo(seconds);
    },
    setVolume(value) {
      volume = value;
      if (player) player.volume = value;
    },
    setLoop(value) {
      loop = value;
      if (player) player.loop = value;
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Starts without a source; give it none again when done with it. */
export const createSoundPlayer = (): SoundPlayer => withSpeech(createFilePlayer());

/** Whether `setVolume` is heard. */
export const canSetVolume = (): boolean => true;

/** Sounds play on a silenced phone, over lowered sounds of other apps, from the speaker, and not in the background. */
export async function preparePlayback(): Promise<void> {
  // A reply that comes when the phone is in a pocket again waits there to be heard.
  if (AppState.currentState === 'background') throw new Error('APP_IN_BACKGROUND');
  await setAudioModeAsync({
    playsInSilentMode: true,
    allowsRecording: false,
    interruptionMode: 'duckOthers',
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });
}
