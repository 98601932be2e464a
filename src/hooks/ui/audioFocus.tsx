import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { randomId } from '@/platform/randomId';

export interface PlayerHandle {
  pause: () => unknown;
  stop: () => unknown;
}

interface AudioFocus {
  registerPlayer: (id: string, player: PlayerHandle) => void;
  unregisterPlayer: (id: string) => void;
  /** Pauses every other player. */
  requestFocus: (id: string) => void;
  /** Stops every player whose id begins like this. */
  pauseScope: (prefix: string) => void;
}

const nothing = () => {};
const AudioFocusContext = createContext<AudioFocus>({
  registerPlayer: nothing,
  unregisterPlayer: nothing,
  requestFocus: nothing,
  pauseScope: nothing,
});

/** One player that fails must not keep the others playing. */
async function attempt(action: () => unknown) {
  try {
    await action();
  } catch {
    // It is as good as silent.
  }
}

function createAudioFocus(): AudioFocus {
  const players = new Map<string, PlayerHandle>();
  return {
    registerPlayer: (id, player) => void players.set(id, player),
    unregisterPlayer: (id) => void players.delete(id),
    requestFocus(id) {
      for (const [other, player] of players) if (other !== id) void attempt(player.pause);
    },
    pauseScope(prefix) {
      for (const [id, player] of players) if (id.startsWith(prefix)) void attempt(player.stop);
    },
  };
}

export function AudioFocusProvider({ children }: { children: ReactNode }) {
  const [focus] = useState(createAudioFocus);
  return <AudioFocusContext value={focus}>{children}</AudioFocusContext>;
}

/** Registers a player of the calling component; it must ask for the focus before it plays. */
export function useAudioFocus(scope: string) {
  const focus = useContext(AudioFocusContext);
  const [id] = useState(() => `${scope}:${randomId()}`);
  useEffect(() => () => focus.unregisterPlayer(id), [focus, id]);
  return useMemo(
    () => ({
      id,
      register: (player: PlayerHandle) => focus.registerPlayer(id, player),
      unregister: () => focus.unregisterPlayer(id),
      requestFocus: () => focus.requestFocus(id),
    }),
    [focus, id],
  );
}
