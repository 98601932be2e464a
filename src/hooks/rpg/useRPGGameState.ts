import { beginAdventure } from '@/domain/rpg/beginAdventure';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { followGameState } from '@/services/rpg/savedGames';

interface Options {
  /** None where there is no adventure to follow. */
  sessionId: string | undefined;
  /** Begins the adventure when there is none yet. */
  autoInitialize?: boolean;
}

/** Where the adventure of a chat stands; null before it has begun. */
export function useRPGGameState({ sessionId, autoInitialize = false }: Options) {
  const { data, isLoading, error } = useRealtimeSubscription<RPGGameState | null>(
    sessionId ? ['rpgGameState', sessionId, autoInitialize] : null,
    (account, tell, fail) =>
      followGameState(
        account,
        sessionId!,
        (game) => {
          tell(game);
          if (!game && autoInitialize) beginAdventure(account, sessionId!).catch(fail);
        },
        fail,
      ),
  );
  return { gameState: data ?? null, isLoading, error };
}
