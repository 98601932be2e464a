import { QuickStepVoice } from '@/components/character-form/QuickStepVoice';
import { useDraftFields } from '@/hooks/shared/useDraft';

import type { EditStepProps } from './EditStepProps';

/** What the character sounds like. */
export function Step4Voice({ editor: { draft, voices }, disabled }: EditStepProps) {
  const settings = useDraftFields(
    draft,
    'conversationMode',
    'voiceEngine',
    'speakerId',
    'speakerStyleId',
    'gender',
  );
  return (
    <QuickStepVoice
      variant="nuvel"
      settings={settings}
      onChange={draft.write}
      speakers={voices.speakers}
      disabled={disabled}
    />
  );
}
