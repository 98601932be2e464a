import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { AppText } from '@/components/shared/AppText';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';

import { CharacterAvatarGenerator } from './CharacterAvatarGenerator';
import type { EditStepProps } from './EditStepProps';

/** What the character looks like. */
export function Step3Appearance({ editor: { draft, avatar }, disabled }: EditStepProps) {
  const { t } = useTranslation();
  const { error } = useTheme().colors.palette;
  const settings = useDraftValue(draft, () => draft.read());
  const { avatarImage, speakerName = '', customPersonality = '', gender, ageGroup, occupation } = settings;
  return (
    <SectionWrapper
      required
      title={t('character.avatar.sectionTitle')}
      description={t('character.avatar.sectionDescription')}
    >
      {avatarImage ? null : (
        <AppText role="alert" style={{ color: error.text }}>
          {t('character.create.validation.missingFields', {
            fields: t('character.create.validation.avatarLabel'),
          })}
        </AppText>
      )}
      <CharacterAvatarGenerator
        avatar={avatar}
        characterName={speakerName}
        characterPersonality={customPersonality}
        currentAvatarUrl={avatarImage}
        answers={{ gender, ageGroup, occupation }}
        onAvatarGenerated={({ imageUrl }) => draft.write({ avatarImage: imageUrl })}
        onRemoveAvatar={() => draft.write({ avatarImage: null })}
        disabled={disabled}
      />
    </SectionWrapper>
  );
}
