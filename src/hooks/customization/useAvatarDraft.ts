import { useAvatarPainting, type AvatarPainting } from '@/hooks/pictures/useAvatarPainting';
import { useDraft } from '@/hooks/shared/useDraft';
import { NEW_AVATAR_WISH, type AvatarWish } from '@/rules/pictures/avatarWish';
import type { StoredPicture } from '@/rules/pictures/record';
import type { Draft } from '@/services/shared/draft';

export interface AvatarDraftContent {
  wish: AvatarWish;
  /** What was painted, and waits for the user's yes. */
  painted?: StoredPicture & { prompt: string };
  /** What an AI has written for it. */
  composed?: string;
}

export interface AvatarDraft {
  draft: Draft<AvatarDraftContent>;
  painting: AvatarPainting;
}

const NOTHING: AvatarDraftContent = { wish: NEW_AVATAR_WISH };

/** A new face for an existing character. It belongs to the screen, so that no step needs to stay for it. */
export function useAvatarDraft(characterId: string): AvatarDraft {
  const draft = useDraft(NOTHING);
  const painting = useAvatarPainting({
    name: ['character', characterId],
    onPainted: (picture) =>
      draft.write(({ wish, composed = '' }) => ({
        painted: { ...picture, prompt: wish.prompt ?? composed },
      })),
  });
  return { draft, painting };
}
