import type { ComponentType } from 'react';

import { LowPointsPrompt, NoPointsPrompt } from '@/components/points/LowPointsPrompts';
import { requestNotificationPermission } from '@/domain/notifications/requests';
import { useAction } from '@/hooks/shared/useAction';
import type { Announcement } from '@/rules/launch/announcement';
import { requestReview } from '@/services/launch/review';
import type { ModalQueueItem } from '@/state/slices/modalQueueSlice';
import { hidePermissionModal } from '@/state/slices/notificationSlice';
import { useAppDispatch } from '@/state/store';

import { AnnouncementModal } from './AnnouncementModal';
import { ConsentPrompt } from './ConsentPrompt';
import { NotificationPermissionModal } from './NotificationPermissionModal';
import { SatisfactionSurveyModal } from './SatisfactionSurveyModal';

interface PromptProps<Data = object> {
  /** What was put into the queue with it. */
  data: Data;
  onClose: () => void;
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
