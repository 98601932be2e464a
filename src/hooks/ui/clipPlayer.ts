import type { TextKey } from '@/i18n';
import { preparePlayback, type SoundPlayer } from '@/platform/audio';
import { isTouchMissing } from '@/platform/firstTouch';
import { logger } from '@/services/shared/logger';

const LOAD_TIMEOUT_MS = 10_000;

export interface ClipView {
  url: string | null;
  /** A clip that the user wants to hear has not started yet. */
  pending: boolean;
  error: TextKey | null;
  /** Stopped by `stop`, rather than by having played to its end. */
  ended: boolean;
}

interface Request {
  url: string | null;
  autoPlay: boolean;
  /** The url is the player's source. */
  installed: boolean;
}

const NO_CLIP: ClipView = { url: null, pending: false, error: null, ended: false };

/**
 * Plays one clip at a time over a platform player. Every operation replaces the current request, and a step that
 * finds its own request replaced stops there: the last tap wins, however slowly things load.
 */
export function createClipPlayer(
  player: SoundPlayer,
  requestFocus: () => void,
  measureReplay: () => (success: boolean) => void,
) {
  let view = NO_CLIP;
  let request: Request | null = null;
  let starting: Request | null = null;
  let loadTimer: ReturnType<typeof setTimeout> | undefined;
  let closeSubscription: (() => void) | undefined;
  const listeners = new Set<() => void>();

  const isCurrent = (mine: Request) => request === mine;

  function show(changes: Partial<ClipView>) {
    view = { ...view, ...changes };
    listeners.forEach((listener) => listener());
  }

  function begin(next: Request, changes: Partial<ClipView>): Request {
    request = next;
    clearTimeout(loadTimer);
    if (next.url && !(next.installed && player.status.loaded)) {
      loadTimer = setTimeout(giveUpLoading, LOAD_TIMEOUT_MS, next);
    }
    show({ pending: false, error: null, ...changes });
    return next;
  }

  function fail(
    mine: Request,
    code: string,
    error: 'loadTimeout' | 'playFailed' | 'pauseFailed' | 'stopFailed',
  ) {
    if (!isCurrent(mine)) return;
    logger.error(code);
    mine.autoPlay = false;
    show({ pending: false, error: `common.error.audio.${error}` });
  }

  function giveUpLoading(mine: Request) {
    if (!isCurrent(mine) || (mine.installed && player.status.loaded)) return;
    if (view.pending) fail(mine, 'AUDIO_LOAD_TIMEOUT', 'loadTimeout');
    else show({ url: null });
    request = null;
  }

  async function startWhenLoaded() {
    const mine = request;
    if (!mine?.autoPlay || !mine.installed || mine === starting || !player.status.loaded) return;
    starting = mine;
    try {
      await preparePlayback();
      if (!isCurrent(mine) || !player.status.loaded) return;
      await player.play();
      if (!isCurrent(mine)) return;
      mine.autoPlay = false;
      show({ pending: false });
    } catch (error) {
      if (!isTouchMissing(error)) fail(mine, 'AUDIO_AUTOPLAY_FAILED', 'playFailed');
      else if (isCurrent(mine)) {
        // That is no failure: the play button waits.
        mine.autoPlay = false;
        show({ pending: false });
      }
    } finally {
      if (starting === mine) starting = null;
    }
  }

  async function resume(mine: Request) {
    const finish = measureReplay();
    try {
      requestFocus();
      if (player.status.finished) await player.seekTo(0);
      if (!isCurrent(mine)) return;
      await preparePlayback();
      if (!isCurrent(mine)) return;
      await player.play();
      finish(isCurrent(mine));
    } finally {
      finish(false);
    }
  }

  return {
    view: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    open() {
      closeSubscription = player.subscribe(() => void startWhenLoaded());
    },
    /** Silences and forgets everything; what is still under way changes nothing any more. */
    close() {
      closeSubscription?.();
      closeSubscription = undefined;
      request = null;
      clearTimeout(loadTimer);
      try {
        player.setSource(null);
      } catch {
        logger.error('AUDIO_SCOPE_CLEAR_FAILED');
      }
      show(NO_CLIP);
    },

    /** Plays the clip; pauses it while it plays, goes on with it when paused, and starts over at its end. */
    async play(url: string) {
      if (!closeSubscription || !url) return;
      const { loaded, playing } = player.status;
      const reuse = request?.url === url && request.installed && loaded;
      const mine = begin({ url, autoPlay: !reuse, installed: reuse }, { url, pending: !reuse, ended: false });
      try {
        if (!reuse) {
          requestFocus();
          player.setSource(url);
          mine.installed = true;
          await startWhenLoaded();
        } else if (playing) {
          player.pause();
        } else {
          await resume(mine);
        }
      } catch {
        fail(mine, 'AUDIO_PLAY_FAILED', 'playFailed');
      }
    },
    pause() {
      if (!request) return;
      const mine = begin({ ...request, autoPlay: false }, {});
      try {
        player.pause();
      } catch {
        fail(mine, 'AUDIO_PAUSE_FAILED', 'pauseFailed');
      }
    },
    stop() {
      if (!closeSubscription) return;
      const mine = begin({ url: null, autoPlay: false, installed: false }, { url: null, ended: true });
      try {
        player.setSource(null);
      } catch {
        fail(mine, 'AUDIO_STOP_FAILED', 'stopFailed');
      }
    },
    /** Fetches the clip, so that the first tap plays at once. */
    load(url: string) {
      if (!closeSubscription || !url) return;
      const mine = begin({ url, autoPlay: false, installed: true }, { url, ended: false });
      try {
        player.setSource(url);
      } catch {
        fail(mine, 'AUDIO_SOURCE_LOAD_FAILED', 'playFailed');
        request = null;
      }
    },
  };
}
