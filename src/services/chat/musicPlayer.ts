import { canSetVolume, createSoundPlayer, preparePlayback, type SoundPlayer } from '@/platform/audio';
import { isTouchMissing, onNextTouch } from '@/platform/firstTouch';
import { BGM_FADE_MS, BGM_FADE_STEP_MS, interpolateVolume, type ChatBgmTrack } from '@/rules/chat/music';
import { logger } from '@/services/shared/logger';

import { resolveMusicSource } from './musicFiles';

interface Music {
  track: ChatBgmTrack | null;
  isPlaying: boolean;
  /** From 0 to 1. */
  volume: number;
}

interface Sounding {
  track: ChatBgmTrack;
  player: SoundPlayer;
  volume: number;
  ramp?: ReturnType<typeof setInterval>;
}

function fade(sounding: Sounding, to: number, duration: number, done = () => {}) {
  clearInterval(sounding.ramp);
  // What can't be lowered would be as loud as before until the end.
  const time = canSetVolume() ? duration : 0;
  const from = sounding.volume;
  const start = Date.now();
  const step = () => {
    const elapsed = Date.now() - start;
    sounding.volume = interpolateVolume(from, to, elapsed, time);
    sounding.player.setVolume(sounding.volume);
    if (elapsed < time) return;
    clearInterval(sounding.ramp);
    done();
  };
  sounding.ramp = setInterval(step, BGM_FADE_STEP_MS);
  if (!time) step();
}

function release({ player, ramp }: Sounding) {
  clearInterval(ramp);
  try {
    player.setSource(null);
  } catch (error) {
    logger.warn('CHAT_BGM_NOT_RELEASED', error);
  }
}

/** Plays one track over and over, and lets it come, go and change without a break. It is heard beside other players. */
export function createMusicPlayer() {
  let wanted: Music = { track: null, isPlaying: false, volume: 0 };
  let current: Sounding | null = null;
  /** What is about to play, or waits for a touch. */
  let starting: Sounding | null = null;
  let stopWaiting = () => {};
  const leaving = new Set<Sounding>();

  function giveUpStarting() {
    stopWaiting();
    if (starting && starting !== current) release(starting);
    starting = null;
  }

  async function start(sounding: Sounding, fadeIn: number): Promise<void> {
    starting = sounding;
    // It may be on its way to silence.
    clearInterval(sounding.ramp);
    try {
      await preparePlayback();
      if (starting === sounding) await sounding.player.play();
    } catch (error) {
      if (starting !== sounding) return;
      if (isTouchMissing(error)) {
        stopWaiting = onNextTouch(() => void start(sounding, BGM_FADE_MS.in));
        return;
      }
      logger.warn('CHAT_BGM_PLAY_FAILED', error);
      giveUpStarting();
      return;
    }
    if (starting !== sounding) return;
    starting = null;
    if (current && current !== sounding) leave(current);
    current = sounding;
    fade(sounding, wanted.volume, fadeIn);
  }

  function leave(last: Sounding) {
    leaving.add(last);
    fade(last, 0, BGM_FADE_MS.crossfade, () => {
      leaving.delete(last);
      release(last);
    });
  }

  function open(track: ChatBgmTrack): Sounding {
    const player = createSoundPlayer();
    player.setSource(resolveMusicSource(track.url));
    player.setLoop(true);
    player.setVolume(0);
    return { track, player, volume: 0 };
  }

  return {
    follow(next: Music): void {
      const last = wanted;
      wanted = next;
      const { track, isPlaying, volume } = next;
      if (!isPlaying || !track) {
        if (!last.isPlaying) return;
        giveUpStarting();
        const silenced = current;
        if (silenced) fade(silenced, 0, BGM_FADE_MS.out, () => silenced.player.pause());
      } else if (last.isPlaying && last.track === track) {
        if (current && current !== starting && volume !== last.volume) {
          fade(current, volume, BGM_FADE_MS.duck);
        }
      } else {
        giveUpStarting();
        try {
          const sounding = current?.track === track ? current : open(track);
          void start(sounding, last.isPlaying ? BGM_FADE_MS.crossfade : BGM_FADE_MS.duck);
        } catch (error) {
          logger.warn('CHAT_BGM_PLAY_FAILED', error);
        }
      }
    },
    /** Silences everything at once. */
    close(): void {
      giveUpStarting();
      [...leaving, ...(current ? [current] : [])].forEach(release);
      leaving.clear();
      current = null;
      wanted = { ...wanted, isPlaying: false };
    },
  };
}
