import { AiDataSharing } from '@/components/launch/PrivacyPolicyUpdateModal';
import { AppModal } from '@/components/shared/AppModal';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Loaded } from '@/components/shared/Loaded';
import { useAiListeners } from '@/hooks/launch/useAiListeners';
import { useTranslation } from '@/i18n';

interface AiDataSharingModalProps {
  visible: boolean;
  onClose: () => void;
}

/** To whom the user's words go, as the consent says it. */
export function AiDataSharingModal({ visible, onClose }: AiDataSharingModalProps) {
  const { t } = useTranslation();
  return (
    <AppModal visible={visible} onRequestClose={onClose}>
      <DialogBody title={t('settings.privacyPolicyUpdate.title')} onClose={onClose}>
        <Listeners />
        <IconTextButton fullWidth title={t('common.done')} onPress={onClose} />
      </DialogBody>
    </AppModal>
  );
}

function Listeners() {
  return <Loaded from={useAiListeners()}>{(found) => <AiDataSharing listeners={found} />}</Loaded>;
}
