import { CaretDown, CaretUp } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GenderChoice } from '@/components/character-form/GenderChoice';
import { NameField, PersonalityField } from '@/components/character-form/IdentityFields';
import { IntimacySections } from '@/components/character-form/IntimacySections';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DraftField } from '@/components/shared/DraftField';
import { PressableScale } from '@/components/shared/PressableScale';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { useEditVerdict } from '@/hooks/customization/useEditVerdict';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { DEFAULT_SPEECH } from '@/rules/chat/chatSettings';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import type { EditStepProps } from './EditStepProps';
import { TalkFeatures } from './TalkFeatures';

/** Who the character is. */
export function Step2Character(props: EditStepProps) {
  const { editor, disabled } = props;
  const { draft } = editor;
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.ui.text;
  const [isExpanded, setExpanded] = useState(false);
  const Caret = isExpanded ? CaretUp : CaretDown;
  return (
    <>
      <Card>
        <NameField of={draft} disabled={disabled} />
        <View style={styles.gender}>
          <AppText preset="bodySmallBold">{t('character.gender.title')}</AppText>
          <DraftField of={draft} name="gender">
            {(gender, change) => <GenderChoice gender={gender} onChange={change} disabled={disabled} />}
          </DraftField>
        </View>
        <PersonalityField of={draft} disabled={disabled} />
      </Card>
      <PressableScale
        aria-expanded={isExpanded}
        haptic="selection"
        onPress={() => setExpanded(!isExpanded)}
        style={styles.expander}
      >
        <AppText preset="bodyMediumMedium">{t('character.wizard.step2.advancedOptions')}</AppText>
        <Caret size={IconSizes.sm} color={secondary} />
      </PressableScale>
      {isExpanded ? (
        <>
          <Speech {...props} />
          <Intimacy {...props} />
        </>
      ) : null}
    </>
  );
}

function Speech({ editor: { draft }, disabled }: EditStepProps) {
  const { t } = useTranslation();
  return (
    <SectionWrapper
      title={t('character.customization.speechCharacteristics')}
      description={t('character.customization.speechCharacteristicsDescription')}
    >
      <DraftField of={draft} name="speechCharacteristics">
        {(speech, change) => (
          <TalkFeatures
            characteristics={{ ...DEFAULT_SPEECH, ...speech }}
            onCharacteristicsChange={(changes) => change({ ...DEFAULT_SPEECH, ...speech, ...changes })}
            disabled={disabled}
          />
        )}
      </DraftField>
    </SectionWrapper>
  );
}

function Intimacy({ editor: { draft }, isAdult, disabled }: EditStepProps) {
  const customIntimacyBehaviors = useDraftValue(draft, () => draft.read().customIntimacyBehaviors);
  const intimacyAxes = useDraftValue(draft, () => draft.read().intimacyAxes);
  return (
    <IntimacySections
      customIntimacyBehaviors={customIntimacyBehaviors}
      intimacyAxes={intimacyAxes}
      onChange={draft.write}
      verdict={useEditVerdict(draft, isAdult)}
      disabled={disabled}
    />
  );
}

const styles = StyleSheet.create({
  gender: { gap: SPACING.sm },
  expander: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
  },
});
