import { CaretDown, CaretUp } from 'phosphor-react-native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContentGuidelines } from '@/components/character-form/ContentGuidelines';
import { NameField, PersonalityField } from '@/components/character-form/IdentityFields';
import { IntimacySections } from '@/components/character-form/IntimacySections';
import { OpeningDialogueSection } from '@/components/character-form/OpeningDialogueSection';
import { PublishSettingsSection } from '@/components/character-form/PublishSettingsSection';
import { TagsSection } from '@/components/character-form/TagsSection';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DraftField } from '@/components/shared/DraftField';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { ScreenFrame } from '@/components/shared/ScreenFrame';
import { isHosted } from '@/constants/backEnd';
import { useSpeaksOfMinor } from '@/hooks/customization/useEditVerdict';
import { useDraftFields, useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation, type TextKey } from '@/i18n';
import { isFormComplete } from '@/rules/creation/newCharacter';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import type { CreationProps } from './CreationProps';
import { ModeStep, VoiceStep } from './QuickCreateWizard';

/** All that a new character is, on one page. */
export function DetailEditForm(props: CreationProps) {
  const { draft, making, romance } = props;
  const { isCreating } = making;
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.ui.text;
  const isComplete = useDraftValue(draft, () => isFormComplete(draft.read()));
  const [isExpanded, setExpanded] = useState(false);
  const Caret = isExpanded ? CaretUp : CaretDown;
  return (
    <ScreenFrame
      footer={
        <View style={styles.buttons}>
          <IconTextButton
            variant="secondary"
            title={t('common.back')}
            disabled={isCreating}
            onPress={() => draft.write({ view: 'questions', step: 1 })}
          />
          <IconTextButton
            title={t('character.wizard.navigation.create')}
            disabled={!isComplete}
            loading={isCreating}
            onPress={making.create}
            style={styles.create}
          />
        </View>
      }
    >
      <Part title="character.detailEdit.sections.basic">
        <Card>
          <NameField of={draft} />
          <PersonalityField of={draft} />
        </Card>
      </Part>
      <Part title="character.detailEdit.sections.mode">
        <ModeStep {...props} />
      </Part>
      <Part title="character.detailEdit.sections.voice">
        <VoiceStep {...props} />
      </Part>
      <Part title="character.detailEdit.sections.greeting">
        <Greeting {...props} />
      </Part>
      <DraftField of={draft} name="tags">
        {(tags, change) => <TagsSection selectedTags={tags} onChange={change} romance={romance} />}
      </DraftField>
      {isHosted() ? (
        <Part title="character.detailEdit.sections.publish">
          <DraftField of={draft} name="isPublic">
            {(isPublic, change) => (
              <>
                <PublishSettingsSection isPublic={isPublic} onPublicChange={change} />
                {isPublic === false ? null : <ContentGuidelines />}
              </>
            )}
          </DraftField>
        </Part>
      ) : null}
      <PressableScale
        aria-expanded={isExpanded}
        haptic="selection"
        onPress={() => setExpanded(!isExpanded)}
        style={styles.expander}
      >
        <AppText preset="bodyMediumMedium">{t('character.wizard.step2.advancedOptions')}</AppText>
        <Caret size={IconSizes.sm} color={secondary} />
      </PressableScale>
      {isExpanded ? <Intimacy {...props} /> : null}
    </ScreenFrame>
  );
}

function Part({ title, children }: { title: TextKey; children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={styles.part}>
      <AppText heading preset="bodyLargeBold">
        {t(title)}
      </AppText>
      {children}
    </View>
  );
}

function Greeting({ draft }: CreationProps) {
  const { openingDialogue, conversationMode, gender } = useDraftFields(
    draft,
    'openingDialogue',
    'conversationMode',
    'gender',
  );
  return (
    <OpeningDialogueSection
      openingDialogue={openingDialogue}
      conversationMode={conversationMode}
      gender={gender}
      onDialogueChange={(line) => draft.write({ openingDialogue: line, hasOwnOpening: true })}
    />
  );
}

function Intimacy({ draft }: CreationProps) {
  const character = useDraftFields(draft, 'customIntimacyBehaviors', 'intimacyAxes', 'ageGroup');
  const user = useAppSelector(selectPolicyUser);
  // Nobody has judged it yet.
  const isAdult = !useSpeaksOfMinor(draft);
  return (
    <IntimacySections
      customIntimacyBehaviors={character.customIntimacyBehaviors}
      intimacyAxes={character.intimacyAxes}
      onChange={draft.write}
      verdict={contentPolicy({ ageGroup: character.ageGroup || 'adult', isAdult }, user)}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  create: { flexGrow: 1 },
  part: { gap: SPACING.sm },
  expander: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
  },
});
