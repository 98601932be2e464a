import { useEffect, useState } from 'react';

import { ConsentPrompt } from '@/components/launch/ConsentPrompt';
import { LoadingOverlay } from '@/components/shared/LoadingOverlay';
import { useDueConsent } from '@/hooks/launch/useConsentPrompt';
import { useSteady } from '@/hooks/ui/useSteady';

interface ConsentStepProps {
  /** What the user has just said, if they were asked. */
  age?: string;
  onAgreed: () => void;
}

/** Lies over the page that the user leaves, until they have agreed to what is due. */
export function ConsentStep({ age, onAgreed }: ConsentStepProps) {
  const { updateInfo, isNothingDue } = useDueConsent();
  const [isAnswered, setAnswered] = useState(false);
  // Who can't be asked now is asked in the chat, before the first word.
  const { goOn } = useSteady({ goOn: onAgreed });
  useEffect(() => {
    if (isNothingDue) goOn();
  }, [isNothingDue, goOn]);
  // The answer counts once it is read back, else the app would ask again for a moment.
  return updateInfo && !isAnswered ? (
    <ConsentPrompt data={{ updateInfo, age }} onClose={() => setAnswered(true)} />
  ) : (
    <LoadingOverlay />
  );
}
