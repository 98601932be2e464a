import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { isAwaited, rewriteCharacter, type CharacterWish } from '@/domain/customization/rewriteCharacter';
import {
  getLoadSessionSettingsUseCase,
  getSaveSessionSettingsUseCase,
  type EditedCharacter,
} from '@/domain/customization/sessionSettings';
import { chatCharacterKey } from '@/hooks/characters/useSessionCharacter';
import { useAccountToGoOn } from '@/hooks/launch/useConsentPrompt';
import { useRPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useDraft, useDraftValue } from '@/hooks/shared/useDraft';
import { useCharacterSpeakers } from '@/hooks/voices/useCharacterSpeakers';
import { claimWork, untilWorkDone } from '@/platform/sharedWork';
import { EDIT_STEPS, isEditStepComplete } from '@/rules/characters/editSteps';

import { useAvatarDraft } from './useAvatarDraft';

const settingsKey = (sessionId: string) => ['sessionSettings', sessionId];

/** The settings of one of the user's own characters. Some of them are changed elsewhere too, so they are read each time. */
export const useStoredSettings = (sessionId: string) =>
  useAccountQuery(
    sessionId ? settingsKey(sessionId) : null,
    (account) => getLoadSessionSettingsUseCase().execute(account, { sessionId }),
    { staleTime: 0 },
  );

const NO_WISH: CharacterWish = { direction: {}, referenceText: '' };
const CHARACTER = EDIT_STEPS.indexOf('character') + 1;

/** All that the steps share: they keep nothing, so that nothing is lost between them. */
export function useSettingsEditor(sessionId: string, { settings }: EditedCharacter) {
  const router = useRouter();
  const draft = useDraft(settings, { keptAs: `character ${sessionId}` });
  const wish = useDraft(NO_WISH, { keptAs: `characterWish ${sessionId}` });
  const avatar = useAvatarDraft(sessionId);
  const voices = useCharacterSpeakers(draft, { keepsUnknown: true });
  const [step, setStep] = useState(1);

  /** What hasn't come yet may have been paid for: it still comes, or can be asked for again. */
  function forgetWish() {
    if (!wish.read().order) wish.reset();
  }

  const [write, isSaving] = useAction(
    (account) =>
      draft.save(({ value, over }) =>
        getSaveSessionSettingsUseCase().execute(account, { sessionId, value, over }),
      ),
    {
      refresh: [settingsKey(sessionId), chatCharacterKey(sessionId), ['home'], ['talks']],
      failed: 'settings.saveError.message',
      succeeded: 'settings.saveSuccess',
      done() {
        if (draft.hasChanges()) return;
        forgetWish();
        // After a reload its page isn't below any more.
        router.dismissTo(`/character/${sessionId}`);
      },
    },
  );

  const writing = ['rewriteCharacter', sessionId];
  const [generate, isGenerating] = useAction(
    async (account, tellWritten?: () => void) => {
      await Promise.all([draft.ready, wish.ready]);
      const letGo = await claimWork(writing.join(' '));
      // Another tab is at it, and this one sees what comes of it.
      if (!letGo) return untilWorkDone(writing.join(' '));
      await rewriteCharacter(account, draft, wish, voices.speakers).finally(letGo);
      tellWritten?.();
    },
    { name: writing, failed: 'character.randomSettings.generationError', done: () => setStep(CHARACTER) },
  );

  // The app was closed while it was being written.
  const isReady = useAccountToGoOn() !== null && !voices.isLoading;
  const isLeft = useDraftValue(wish, () => isAwaited(wish.read())) && isReady && !isGenerating;
  const goOn = useEffectEvent(() => void generate());
  useEffect(() => {
    if (isLeft) goOn();
  }, [isLeft]);

  const composed = useDraftValue(wish, () => wish.read().avatarPrompt);
  useEffect(() => avatar.draft.write({ composed }), [avatar.draft, composed]);

  const goalGeneration = useRPGGoalGeneration({
    name: ['character', sessionId],
    onGoals: (goals) =>
      draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, goals } })),
  });

  return {
    draft,
    wish,
    avatar,
    voices,
    goalGeneration,
    step,
    setStep,
    isSaving,
    isGenerating,
    /** What a character can't be without is asked for first. */
    save() {
      if (isGenerating) return;
      if (isEditStepComplete('character', draft.read())) void write();
      else setStep(CHARACTER);
    },
    generate(tellWritten: () => void) {
      if (!isSaving) void generate(tellWritten);
    },
    discard() {
      draft.reset();
      forgetWish();
    },
  };
}

export type SettingsEditor = ReturnType<typeof useSettingsEditor>;
