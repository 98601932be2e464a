import { Asset } from 'expo-asset';

import type { SoundPlayer, SoundStatus } from './audio';
import { withSpeech } from './speechPlayer';

export type { SoundPlayer, SoundStatus };

const EVENTS = ['loadeddata', 'emptied', 'error', 'playing', 'pause', 'ended', 'seeked', 'timeupdate'];

function createFilePlayer(): SoundPlayer {
  const element = new Audio();
  element.preload = 'auto';
  const listeners = new Set<(status: SoundStatus) => void>();
  const read = (): SoundStatus => ({
    loaded: element.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA,
    playing: !element.paused,
    finished: element.ended,
    position: element.currentTime,
    duration: Number.isFinite(element.duration) ? element.duration : 0,
  });
  const emit = () => listeners.forEach((listener) => listener(read()));
  EVENTS.forEach((event) => element.addEventListener(event, emit));

  return {
    get status() {
      return read();
    },
    setSource(source) {
      element.pause();
      if (source === null) element.removeAttribute('src');
      else element.src = typeof source === 'number' ? Asset.fromModule(source).uri : source;
      element.load();
    },
    // Fails when the browser allows no sound before the first tap.
    play: () => element.play(),
    pause: () => element.pause(),
    async seekTo(seconds) {
      element.currentTime = seconds;
    },
    setVolume(volume) {
      element.volume = volume;
    },
    setLoop(loop) {
      element.loop = loop;
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const createSoundPlayer = (): SoundPlayer => withSpeech(createFilePlayer());

/** On iPhones and iPads the buttons of the device alone set how loud a page is. */
const isLoudnessFixed =
  /iPhone|iPad|iPod/.test(navigator.userAgent) ||
  (/Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1);

export const canSetVolume = (): boolean => !isLoudnessFixed;

export async function preparePlayback(): Promise<void> {}
