import type { QuietPlayer } from '@/hooks/ui/useAudioPlayer';

export interface AudioQueueItem {
  id: string;
  url: string;
}

interface AudioQueue {
  items: readonly AudioQueueItem[];
  /** -1 before anything was to be heard. */
  currentIndex: number;
  /** The last one has been heard to its end. */
  hasEnded: boolean;
}

/**
 * Plays one clip after the other, all on the same player: browsers of iPhones refuse a new one that no touch has
 * started.
 */
export function createAudioQueue({ clips, source }: Pick<QuietPlayer, 'clips' | 'source'>) {
  let view: AudioQueue = { items: [], currentIndex: -1, hasEnded: false };
  const listeners = new Set<() => void>();

  function show(changes: Partial<AudioQueue>) {
    view = { ...view, ...changes };
    listeners.forEach((listener) => listener());
  }

  function jumpTo(index: number) {
    const item = view.items[index];
    if (!item) return;
    show({ currentIndex: index, hasEnded: false });
    // Two lines may be the same words: asked for what it has already, the player would pause.
    clips.stop();
    void clips.play(item.url);
  }

  return {
    view: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Goes on by itself from then on. Gives back how to end that. */
    follow: () =>
      source.subscribe(({ finished }) => {
        const { items, currentIndex, hasEnded } = view;
        // What was stopped has no address any more.
        if (!finished || hasEnded || clips.view().url !== items[currentIndex]?.url) return;
        if (items[currentIndex + 1]) jumpTo(currentIndex + 1);
        else show({ hasEnded: true });
      }),
    playQueue(items: readonly AudioQueueItem[], startIndex = 0) {
      show({ items });
      jumpTo(startIndex);
    },
    jumpTo,
    next: () => jumpTo(view.currentIndex + 1),
    prev: () => jumpTo(view.currentIndex - 1),
    pause: clips.pause,
    /** Goes on where it was paused; what failed or has ended begins anew. */
    resume() {
      const item = view.items[view.currentIndex];
      if (!item) return;
      show({ hasEnded: false });
      void clips.play(item.url);
    },
  };
}
