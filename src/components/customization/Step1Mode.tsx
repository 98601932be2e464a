import { Step1ConversationMode } from '@/components/character-form/Step1ConversationMode';
import { useEditVerdict } from '@/hooks/customization/useEditVerdict';
import { useDraftFields } from '@/hooks/shared/useDraft';

import type { EditStepProps } from './EditStepProps';

/** How one talks with the character. */
export function Step1Mode({ editor: { draft, goalGeneration }, isAdult, disabled }: EditStepProps) {
  const settings = useDraftFields(
    draft,
    'conversationMode',
    'japaneseLearningLevel',
    'rpgInitialState',
    'voiceEngine',
  );
  const { romance } = useEditVerdict(draft, isAdult);
  return (
    <Step1ConversationMode
      settings={settings}
      onChange={draft.write}
      onSetUp={(changes) =>
        draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, ...changes } }))
      }
      goalGeneration={goalGeneration}
      romance={romance}
      disabled={disabled}
    />
  );
}
