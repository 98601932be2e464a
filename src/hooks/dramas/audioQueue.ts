import type { QuietPlayer } from '@/hooks/ui/useAudioPlayer';

export interface AudioQueueItem {
  id: string;
  url: string;
  /** So long it is silent before it, in milliseconds, when it comes by itself. */
  pause?: number;
}

interface AudioQueue {
  items: readonly AudioQueueItem[];
  /** -1 before anything was to be heard. */
  currentIndex: number;
  /** It is silent before the next one. */
  isWaiting: boolean;
  /** The last one has been heard to its end. */
  hasEnded: boolean;
}

/**
 * Plays one clip after the other, all on the same player: browsers of iPhones refuse a new one that no touch has
 * started.
 */
export function createAudioQueue({ clips, source }: Pick<QuietPlayer, 'clips' | 'source'>) {
  let view: AudioQueue = { items: [], currentIndex: -1, isWaiting: false, hasEnded: false };
  const listeners = new Set<() => void>();
  /** The one that comes after a silence, which may have been broken off. */
  let awaited: number | undefined;
  let endSilence = () => {};

  function show(changes: Partial<AudioQueue>) {
    view = { ...view, ...changes };
    listeners.forEach((listener) => listener());
  }

  /** Nothing comes by itself any more. */
  function breakOff() {
    endSilence();
    if (view.isWaiting) show({ isWaiting: false });
  }

  function jumpTo(index: number) {
    const item = view.items[index];
    if (!item) return;
    endSilence();
    awaited = undefined;
    show({ currentIndex: index, isWaiting: false, hasEnded: false });
    // Two lines may be the same words: asked for what it has already, the player would pause.
    clips.stop();
    void clips.play(item.url);
  }

  function goOnTo(index: number) {
    const { pause } = view.items[index]!;
    if (!pause) return jumpTo(index);
    awaited = index;
    const timer = setTimeout(jumpTo, pause, index);
    // Another player that begins meanwhile pauses this one.
    const unfollow = clips.subscribe(breakOff);
    endSilence = () => {
      clearTimeout(timer);
      unfollow();
    };
    show({ isWaiting: true });
  }

  return {
    view: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Goes on by itself from then on. Gives back how to end that. */
    follow() {
      const unfollow = source.subscribe(({ finished }) => {
        const { items, currentIndex, hasEnded } = view;
        // What was stopped has no address any more.
        if (!finished || hasEnded || clips.view().url !== items[currentIndex]?.url) return;
        if (awaited !== undefined) return;
        if (items[currentIndex + 1]) goOnTo(currentIndex + 1);
        else show({ hasEnded: true });
      });
      return () => {
        unfollow();
        breakOff();
      };
    },
    playQueue(items: readonly AudioQueueItem[], startIndex = 0) {
      show({ items });
      jumpTo(startIndex);
    },
    jumpTo,
    next: () => jumpTo(view.currentIndex + 1),
    prev: () => jumpTo(view.currentIndex - 1),
    pause() {
      breakOff();
      clips.pause();
    },
    /** Goes on where it was paused; what failed or has ended begins anew. */
    resume() {
      if (awaited !== undefined) return jumpTo(awaited);
      const item = view.items[view.currentIndex];
      if (!item) return;
      show({ hasEnded: false });
      void clips.play(item.url);
    },
  };
}
