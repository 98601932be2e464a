import { useRouter } from 'expo-router';

import {
  CharacterCustomizationError,
  getLoadCharacterCustomizationUseCase,
  getResetCharacterCustomizationUseCase,
  getSaveCharacterCustomizationUseCase,
  type CustomizedSpeaker,
} from '@/domain/characters/customizeCharacter';
import { speakerPageKey } from '@/hooks/characters/useCharacterPage';
import { chatCharacterKey } from '@/hooks/characters/useSessionCharacter';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useDraft } from '@/hooks/shared/useDraft';
import { useTranslation, type TextKey } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';

const REASONS: Record<CharacterCustomizationError['code'], TextKey> = {
  'session-not-found': 'character.errors.loadError',
  'session-not-supported': 'character.errors.useSessionSettings',
};

const customizationKey = (characterId: string) => ['characterCustomization', characterId];

/**
 * What the user has made of a speaker; null when there is no such speaker. The same is changed under the id of the speaker
 * and that of the chat with them, so it is read each time.
 */
export const useStoredCustomization = (characterId: string) =>
  useAccountQuery(
    characterId ? customizationKey(characterId) : null,
    (account) =>
      getLoadCharacterCustomizationUseCase()
        .execute(account, { characterId })
        .catch((error) => {
          throw error instanceof CharacterCustomizationError ? new Error(REASONS[error.code]) : error;
        }),
    { staleTime: 0 },
  );

/** The same as a form that is saved or reset. Both lead back to where the user came from. */
export function useCustomizationForm(characterId: string, { speaker, sessionId, form }: CustomizedSpeaker) {
  const { t } = useTranslation();
  const router = useRouter();
  const draft = useDraft(form);
  const refresh = [
    customizationKey(characterId),
    speakerPageKey(speaker.id),
    ...(sessionId ? [chatCharacterKey(sessionId)] : []),
    ['home'],
    ['talks'],
  ];
  function leave(): void {
    // After a reload its page isn't below any more.
    if (!draft.hasChanges()) router.dismissTo(`/character/${characterId}`);
  }

  const [save, isSaving] = useAction(
    (account) =>
      draft.save(({ over }) =>
        getSaveCharacterCustomizationUseCase().execute(account, { characterId, over }),
      ),
    {
      refresh,
      failed: 'character.errors.saveError',
      succeeded: ['common.success.title', 'character.messages.saveSuccess'],
      done: leave,
    },
  );
  const [reset, isResetting] = useAction(
    async (account) => {
      await getResetCharacterCustomizationUseCase().execute(account, { characterId });
      draft.reset();
    },
    {
      refresh,
      failed: 'character.errors.resetError',
      succeeded: ['common.success.title', 'character.messages.resetSuccess'],
      done: leave,
    },
  );

  async function askToReset(): Promise<void> {
    const isAgreed = await askToConfirm({
      title: t('character.dialogs.reset.title'),
      message: t('character.dialogs.reset.message'),
      confirm: t('character.dialogs.reset.confirm'),
      isDestructive: true,
    });
    if (isAgreed) await reset();
  }

  return { draft, save, isSaving, reset: askToReset, isResetting };
}
