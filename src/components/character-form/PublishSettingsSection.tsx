import { GlobeHemisphereWest, Lock } from 'phosphor-react-native';

import { Choices } from '@/components/shared/Choices';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { useTranslation } from '@/i18n';

interface PublishSettingsSectionProps {
  /** Missing in older records, which are public. */
  isPublic: boolean | undefined;
  onPublicChange: (isPublic: boolean) => void;
  disabled?: boolean;
}

/** Whether others meet the character. */
export function PublishSettingsSection({
  isPublic = true,
  onPublicChange,
  disabled,
}: PublishSettingsSectionProps) {
  const { t } = useTranslation();
  return (
    <SectionWrapper title={t('character.publish.title')} description={t('character.publish.description')}>
      <Choices
        look="tiles"
        label={t('character.publish.title')}
        choices={[
          { value: true, icon: GlobeHemisphereWest, label: t('character.publish.public') },
          { value: false, icon: Lock, label: t('character.sessionInfo.publicSettingPrivate') },
        ]}
        value={isPublic}
        onChange={onPublicChange}
        disabled={disabled}
      />
    </SectionWrapper>
  );
}
