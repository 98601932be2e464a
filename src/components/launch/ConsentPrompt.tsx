import { getAgreeToConsentUseCase } from '@/domain/launch/agreeToConsent';
import { CONSENT_KEY } from '@/hooks/launch/useConsentPrompt';
import { useAction } from '@/hooks/shared/useAction';
import { isAdultAnswer, isDeclaredMinor } from '@/rules/safety/contentPolicy';
import type { DueConsent } from '@/services/launch/aiConsent';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import { PrivacyPolicyUpdateModal } from './PrivacyPolicyUpdateModal';

interface ConsentPromptProps {
  data: {
    updateInfo: DueConsent;
    /** An answer to the question for the age that the profile may not hold yet. */
    age?: string;
  };
  onClose: () => void;
}

export function ConsentPrompt({ data: { updateInfo, age }, onClose }: ConsentPromptProps) {
  const { profileAge } = useAppSelector(selectPolicyUser);
  const isAnswered = [profileAge, age].some((answer) => isDeclaredMinor(answer) || isAdultAnswer(answer));
  const [agree] = useAction((account) => getAgreeToConsentUseCase().execute(account, updateInfo), {
    refresh: [CONSENT_KEY],
    done: onClose,
  });
  return (
    <PrivacyPolicyUpdateModal
      isVisible
      updateInfo={updateInfo}
      asksAge={!isAnswered}
      onContinue={() => void agree()}
    />
  );
}
