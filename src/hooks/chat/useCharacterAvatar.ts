import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import {
  customCharacterRepository,
  type CustomAvatar,
} from '@/services/characters/customCharacterRepository';

/** The picture that the user has given to a built-in speaker. */
export function useCharacterAvatar(characterId: string | undefined, prefersFull = false) {
  const { data, isLoading, error } = useRealtimeSubscription<CustomAvatar>(
    characterId ? ['characterAvatar', characterId] : null,
    (account, tell, fail) => customCharacterRepository.followAvatar(account, characterId!, tell, fail),
  );
  const [full, small] = [data?.customAvatarUrl, data?.customAvatarThumbnailUrl];
  const avatarUrl = (prefersFull ? full || small : small || full) || null;
  return {
    avatarUrl,
    loading: isLoading,
    error: error?.message ?? null,
    hasCustomAvatar: avatarUrl !== null,
  };
}
