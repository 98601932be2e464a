import { DraftField } from '@/components/shared/DraftField';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Draft } from '@/services/shared/draft';

const LIMITS = { speakerName: 30, customPersonality: 1000 };

interface IdentityFieldProps<Settings extends SessionSettings> {
  of: Draft<Settings>;
  disabled?: boolean;
}

/** The name of a character. It can't be without one. */
export function NameField<Settings extends SessionSettings>({ of, disabled }: IdentityFieldProps<Settings>) {
  const { t } = useTranslation();
  return (
    <DraftField of={of as unknown as Draft<SessionSettings>} name="speakerName">
      {(name = '', change) => (
        <TextField
          label={t('character.basicInfo.nameLabel')}
          placeholder={t('character.basicInfo.namePlaceholder')}
          hint={t('character.basicInfo.nameDescription')}
          maxLength={LIMITS.speakerName}
          aria-invalid={!name.trim()}
          editable={!disabled}
          value={name}
          onChangeText={change}
        />
      )}
    </DraftField>
  );
}

/** Who the character is, in words. */
export function PersonalityField<Settings extends SessionSettings>({
  of,
  disabled,
}: IdentityFieldProps<Settings>) {
  const { t } = useTranslation();
  return (
    <DraftField of={of as unknown as Draft<SessionSettings>} name="customPersonality">
      {(personality = '', change) => (
        <TextField
          multiline
          label={t('character.basicInfo.personalityLabel')}
          placeholder={t('character.basicInfo.personalityPlaceholder')}
          hint={t('character.basicInfo.personalityDescription')}
          maxLength={LIMITS.customPersonality}
          aria-invalid={!personality.trim()}
          editable={!disabled}
          value={personality}
          onChangeText={change}
        />
      )}
    </DraftField>
  );
}
