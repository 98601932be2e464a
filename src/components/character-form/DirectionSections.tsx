import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { TextField } from '@/components/shared/TextField';
import { useTranslation, type TextKey } from '@/i18n';
import {
  AGE_GROUP_OPTIONS,
  isOfferedOccupation,
  OCCUPATION_OPTIONS,
  PERSONALITY_TYPE_OPTIONS,
  TONE_TYPE_OPTIONS,
  type CharacterDirection,
} from '@/rules/characters/direction';
import { SPACING } from '@/theme';

import { OptionalBadge } from './OptionalBadge';

const MAX_OCCUPATION_LENGTH = 30;

type Direction = Pick<CharacterDirection, 'personalityType' | 'tone' | 'ageGroup' | 'occupation'>;

const SECTIONS: {
  field: Exclude<keyof Direction, 'occupation'>;
  options: readonly { value: string; labelKey: TextKey }[];
}[] = [
  { field: 'personalityType', options: PERSONALITY_TYPE_OPTIONS },
  { field: 'tone', options: TONE_TYPE_OPTIONS },
  { field: 'ageGroup', options: AGE_GROUP_OPTIONS },
];

export interface DirectionSectionsProps {
  direction: Direction;
  /** Undefined for a choice that is taken back. */
  onChange: (changes: Direction) => void;
  /** Marks them as such; beside fields that have to be filled in. */
  saysOptional?: boolean;
  disabled?: boolean;
}

/** What may steer the making of a character: each one option, or none. */
export function DirectionSections({
  direction,
  onChange,
  saysOptional = false,
  disabled = false,
}: DirectionSectionsProps) {
  const { t } = useTranslation();
  return (
    <>
      {SECTIONS.map(({ field, options }) => (
        <Section key={field} title={t(`character.direction.${field}Label`)} saysOptional={saysOptional}>
          <Choices
            isOptional
            label={t(`character.direction.${field}Label`)}
            choices={options.map(({ value, labelKey }) => ({ value, label: t(labelKey) }))}
            value={direction[field]}
            onChange={(value) => onChange({ [field]: value })}
            disabled={disabled}
          />
          {field === 'personalityType' ? (
            <AppText preset="bodySmall" color="secondary">
              {t('character.direction.personalityNote')}
            </AppText>
          ) : null}
        </Section>
      ))}
      <Occupation
        occupation={direction.occupation}
        onChange={(occupation) => onChange({ occupation })}
        saysOptional={saysOptional}
        disabled={disabled}
      />
    </>
  );
}

interface OccupationProps {
  occupation: string | undefined;
  onChange: (occupation: string | undefined) => void;
  saysOptional: boolean;
  disabled: boolean;
}

/** An offered one, or one in the user's own words. */
function Occupation({ occupation, onChange, saysOptional, disabled }: OccupationProps) {
  const { t } = useTranslation();
  const [isTyping, setTyping] = useState(false);
  const label = t('character.direction.occupationLabel');
  // On the way to "nursery teacher" stands "nurse".
  const isOffered = !isTyping && isOfferedOccupation(occupation);
  return (
    <Section title={label} saysOptional={saysOptional}>
      <Choices<string>
        isOptional
        label={label}
        choices={OCCUPATION_OPTIONS.map(({ value, labelKey }) => ({ value, label: t(labelKey) }))}
        value={isOffered ? occupation : undefined}
        onChange={onChange}
        disabled={disabled}
      />
      <TextField
        label={t('character.quickCreate.profile.occupationPlaceholder')}
        accessibilityLabel={label}
        maxLength={MAX_OCCUPATION_LENGTH}
        returnKeyType="done"
        editable={!disabled}
        value={isOffered ? '' : (occupation ?? '')}
        onChangeText={(text) => {
          setTyping(true);
          onChange(text || undefined);
        }}
        onBlur={() => setTyping(false)}
      />
    </Section>
  );
}

interface SectionProps {
  title: string;
  saysOptional: boolean;
  children: ReactNode;
}

function Section({ title, saysOptional, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <AppText heading preset="bodyMediumBold">
          {title}
        </AppText>
        {saysOptional ? <OptionalBadge /> : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.sm },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
});
