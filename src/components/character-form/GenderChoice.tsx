import { User, Users } from 'phosphor-react-native';

import { Choices } from '@/components/shared/Choices';
import { useTranslation } from '@/i18n';

const GENDERS = [
  { value: 'male', icon: User },
  { value: 'female', icon: User },
  { value: 'other', icon: Users },
] as const;

interface GenderChoiceProps {
  gender: string | undefined;
  onChange: (gender: 'male' | 'female' | 'other') => void;
  disabled?: boolean;
}

/** Without an answer a character is female. */
export function GenderChoice({ gender = 'female', onChange, disabled }: GenderChoiceProps) {
  const { t } = useTranslation();
  return (
    <Choices
      look="tiles"
      label={t('character.gender.title')}
      choices={GENDERS.map(({ value, icon }) => ({ value, icon, label: t(`character.gender.${value}`) }))}
      value={gender as (typeof GENDERS)[number]['value']}
      onChange={onChange}
      disabled={disabled}
    />
  );
}
