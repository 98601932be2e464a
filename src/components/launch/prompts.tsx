import type { ComponentType } from 'react';

import { LowPointsPrompt, NoPointsPrompt } from '@/components/points/LowPointsPrompts';
import { getAgreeToConsentUseCase } from '@/domain/launch/agreeToConsent';
import { requestNotificationPermission } from '@/domain/notifications/requests';
import { CONSENT_KEY } from '@/hooks/launch/useConsentPrompt';
import { useAction } from '@/hooks/shared/useAction';
import type { Announcement } from '@/rules/launch/announcement';
import { isDeclaredMinor } from '@/rules/safety/contentPolicy';
import type { DueConsent } from '@/services/launch/aiConsent';
import { requestReview } from '@/services/launch/review';
import { selectPolicyUser } from '@/state/policyUser';
import type { ModalQueueItem } from '@/state/slices/modalQueueSlice';
import { hidePermissionModal } from '@/state/slices/notificationSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { AnnouncementModal } from './AnnouncementModal';
import { NotificationPermissionModal } from './NotificationPermissionModal';
import { PrivacyPolicyUpdateModal } from './PrivacyPolicyUpdateModal';
import { SatisfactionSurveyModal } from './SatisfactionSurveyModal';

interface PromptProps<Data = object> {
  /** What was put into the queue with it. */
  data: Data;
  onClose: () => void;
}

function ConsentPrompt({ data: { updateInfo }, onClose }: PromptProps<{ updateInfo: DueConsent }>) {
  const { profileAge } = useAppSelector(selectPolicyUser);
  const [agree] = useAction((account) => getAgreeToConsentUseCase().execute(account, updateInfo), {
    refresh: [CONSENT_KEY],
    done: onClose,
  });
  return (
    <PrivacyPolicyUpdateModal
      isVisible
      updateInfo={updateInfo}
      asksAge={!isDeclaredMinor(profileAge)}
      onContinue={() => void agree()}
    />
  );
}

function NotificationPrompt({ onClose }: PromptProps) {
  const dispatch = useAppDispatch();
  function close() {
    dispatch(hidePermissionModal());
    onClose();
  }
  // Whatever comes of the system's question, this one is answered.
  const [allow] = useAction((account) => dispatch(requestNotificationPermission(account)), { done: close });
  return (
    <NotificationPermissionModal
      isVisible
      onRequestPermission={() => void allow()}
      onRequestLater={close}
      onClose={close}
    />
  );
}

const AnnouncementPrompt = ({ data, onClose }: PromptProps<{ announcement: Announcement }>) => (
  <AnnouncementModal visible onClose={onClose} announcement={data.announcement} />
);

function SurveyPrompt({ onClose }: PromptProps) {
  function praise() {
    onClose();
    void requestReview();
  }
  return <SatisfactionSurveyModal isVisible onSatisfied={praise} onDismiss={onClose} />;
}

/** By their types in the queue. */
const DIALOGS: Record<string, ComponentType<PromptProps<any>>> = {
  privacy_policy_update: ConsentPrompt,
  notification_permission: NotificationPrompt,
  announcement: AnnouncementPrompt,
  satisfaction_survey: SurveyPrompt,
  no_points: NoPointsPrompt,
  low_points: LowPointsPrompt,
};

export function Prompt({ modal, onClose }: { modal: ModalQueueItem; onClose: () => void }) {
  const Dialog = DIALOGS[modal.type];
  return Dialog ? <Dialog data={modal.data} onClose={onClose} /> : null;
}
