import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';

const FIELDS = {
  name: { label: 'profile.nickname', placeholder: 'profile.nicknamePlaceholder', maxLength: 20, lines: 1 },
  job: { label: 'profile.job', placeholder: 'profile.jobPlaceholder', maxLength: 20, lines: 1 },
  hobbies: { label: 'profile.hobbies', placeholder: 'profile.hobbiesPlaceholder', maxLength: 50, lines: 3 },
  description: {
    label: 'profile.introduction',
    placeholder: 'profile.introductionPlaceholder',
    maxLength: 200,
    lines: 4,
  },
} as const;

interface ProfileTextInputProps {
  field: keyof typeof FIELDS;
  value: string;
  onChangeText: (text: string) => void;
  /** Where the screen's title is the same. */
  hideLabel?: boolean;
  /** Enter, in a field of one line. */
  onSubmitEditing?: () => void;
}

/** An answer of the profile in the user's own words. */
export function ProfileTextInput({ field, ...props }: ProfileTextInputProps) {
  const { t } = useTranslation();
  const { label, placeholder, maxLength, lines } = FIELDS[field];
  return (
    <TextField
      label={t(label)}
      placeholder={t(placeholder)}
      maxLength={maxLength}
      multiline={lines > 1}
      numberOfLines={lines}
      {...props}
    />
  );
}
