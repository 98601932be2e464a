import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { getCreateCharacterUseCase } from '@/domain/creation/createCharacter';
import { writeNewCharacter } from '@/domain/creation/writeNewCharacter';
import { useAccountToGoOn } from '@/hooks/launch/useConsentPrompt';
import { useAvatarPainting, type AvatarPainting } from '@/hooks/pictures/useAvatarPainting';
import { useRPGGoalGeneration, type RPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useAction } from '@/hooks/shared/useAction';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useIsScreenSeen } from '@/hooks/ui/screenSeen';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { claimWork, untilWorkDone } from '@/platform/sharedWork';
import { showError, showWarning } from '@/platform/toast';
import { settingsOf, STEPS, type NewCharacter } from '@/rules/creation/newCharacter';
import type { Draft } from '@/services/shared/draft';

const LISTS = [['home'], ['talks']];

export interface CharacterMaking {
  painting: AvatarPainting;
  goalGeneration: RPGGoalGeneration;
  /** Has the character written, with the picture that is still being painted. */
  write: () => void;
  /** The picture is being waited for. */
  isWaiting: boolean;
  /** Stores the character, and opens its chat. */
  create: () => void;
  isCreating: boolean;
  /** Forgets the character and all that was said of it. */
  startOver: () => void;
}

/** What takes its time in the making of a character. None of it needs a step to stay on screen. */
export function useCharacterMaking(draft: Draft<NewCharacter>, id: string): CharacterMaking {
  const { t } = useTranslation();
  const router = useRouter();
  const { successFeedback } = useHapticFeedback();

  const isScreenSeen = useIsScreenSeen();
  const { isPictureSeen } = useSteady({
    isPictureSeen: () => isScreenSeen && STEPS[draft.read().step - 1] === 'image',
  });
  const painting = useAvatarPainting({
    name: ['newCharacter', id],
    onPainted: ({ imageUrl }) => draft.write({ avatarImage: imageUrl }),
    succeeded: 'character.avatar.autoSetSuccess',
    isSeen: isPictureSeen,
  });
  const goalGeneration = useRPGGoalGeneration({
    name: ['newCharacter', id],
    onGoals: (goals) =>
      draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, goals } })),
  });

  const [write, isWriting] = useAction(
    async (scope) => {
      const isAwaited = painting.isPainting;
      if (isAwaited) draft.write({ isAwaited });
      await painting.untilPainted();
      if (isAwaited) draft.write({ isAwaited: false });
      if (!draft.read().avatarImage) {
        // The painter has said why.
        if (isAwaited) return;
        const fields = t('character.create.validation.avatarLabel');
        showError(t('common.error.title'), t('character.create.validation.missingFields', { fields }));
        return;
      }
      const writing = `writeCharacter ${id}`;
      const letGo = await claimWork(writing);
      // Another tab is at it, and this one sees what comes of it.
      if (!letGo) return untilWorkDone(writing);
      const { isWhole } = await writeNewCharacter(scope, draft).finally(letGo);
      if (isWhole) return;
      showWarning(
        t('character.randomSettings.rpgGenerateFailed.title'),
        t('character.randomSettings.rpgGenerateFailed.message'),
      );
    },
    { name: ['writeCharacter', id], failed: 'character.randomSettings.generationError' },
  );

  // The app was closed while it was being written.
  const view = useDraftValue(draft, () => draft.read().view);
  const isAwaited = useDraftValue(draft, () => !!draft.read().isAwaited) && painting.isPainting;
  const isLeft = useAccountToGoOn() !== null && (view === 'generating' || isAwaited) && !isWriting;
  const goOn = useEffectEvent(() => void write());
  useEffect(() => {
    if (isLeft) goOn();
  }, [isLeft]);

  async function startOver(): Promise<void> {
    const isAgreed = await askToConfirm({
      title: t('character.quickCreate.result.startOver'),
      message: t('character.quickCreate.result.startOverMessage', { name: draft.read().speakerName }),
      confirm: t('character.quickCreate.result.startOver'),
      isDestructive: true,
    });
    if (isAgreed) draft.reset();
  }

  async function offerSame(sessionId: string): Promise<void> {
    const isWanted = await askToConfirm({
      title: t('character.create.duplicateCharacterTitle'),
      message: t('character.create.duplicateCharacterMessage'),
      confirm: t('character.create.goToExistingChat'),
      cancel: t('common.cancel'),
    });
    if (isWanted) router.push({ pathname: '/chat/[id]', params: { id: sessionId } });
  }

  const [create, isCreating] = useAction(
    async (scope) => {
      // By the time that another tab has created the same one, its draft is the next one's.
      const settings = settingsOf(draft.read());
      const creating = `createCharacter ${id}`;
      const letGo = await claimWork(creating);
      if (!letGo) await untilWorkDone(creating);
      return getCreateCharacterUseCase()
        .execute(scope, settings)
        .finally(() => letGo?.());
    },
    {
      name: ['createCharacter', id],
      refresh: LISTS,
      failed: 'character.errors.saveError',
      done({ sessionId, isNew }) {
        if (!isNew) return void offerSame(sessionId);
        void successFeedback();
        // Back leads to Home, where the new character is.
        router.navigate('/(tabs)/(home)');
        router.push({ pathname: '/chat/[id]', params: { id: sessionId } });
        // The next one is somebody else.
        draft.reset();
      },
    },
  );

  return {
    painting,
    goalGeneration,
    write: () => void write(),
    isWaiting: isWriting && view === 'questions',
    create: () => void create(),
    isCreating,
    startOver: () => void startOver(),
  };
}
