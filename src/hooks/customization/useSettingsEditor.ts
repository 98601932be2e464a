import { useRouter } from 'expo-router';
import { useState } from 'react';

import { rewriteCharacter, type CharacterWish } from '@/domain/customization/rewriteCharacter';
import {
  getLoadSessionSettingsUseCase,
  getSaveSessionSettingsUseCase,
  type EditedCharacter,
} from '@/domain/customization/sessionSettings';
import { chatCharacterKey } from '@/hooks/characters/useSessionCharacter';
import { useRPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useDraft } from '@/hooks/shared/useDraft';
import { useCharacterSpeakers } from '@/hooks/voices/useCharacterSpeakers';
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
  const draft = useDraft(settings);
  const wish = useDraft(NO_WISH);
  const avatar = useAvatarDraft(sessionId);
  const voices = useCharacterSpeakers(draft, { keepsUnknown: true });
  const [step, setStep] = useState(1);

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
        // After a reload its page isn't below any more.
        if (!draft.hasChanges()) router.dismissTo(`/character/${sessionId}`);
      },
    },
  );

  const [generate, isGenerating] = useAction(
    async (account, tellWritten: () => void) => {
      const composed = await rewriteCharacter(account, draft, wish, voices.speakers);
      tellWritten();
      return composed;
    },
    {
      failed: 'character.randomSettings.generationError',
      done(composed) {
        avatar.draft.write({ composed });
        setStep(CHARACTER);
      },
    },
  );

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
  };
}

export type SettingsEditor = ReturnType<typeof useSettingsEditor>;
