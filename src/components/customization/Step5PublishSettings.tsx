import { ListChecks } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { ContentGuidelines } from '@/components/character-form/ContentGuidelines';
import { OpeningDialogueSection } from '@/components/character-form/OpeningDialogueSection';
import { PublishSettingsSection } from '@/components/character-form/PublishSettingsSection';
import { TagsSection } from '@/components/character-form/TagsSection';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DraftField } from '@/components/shared/DraftField';
import { isHosted } from '@/constants/backEnd';
import { useEditVerdict } from '@/hooks/customization/useEditVerdict';
import { useDraftFields, useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { IconSizes, SPACING, useTheme } from '@/theme';

import type { EditStepProps } from './EditStepProps';

/** Who meets the character, and what they meet. */
export function Step5PublishSettings(props: EditStepProps) {
  const { editor, disabled } = props;
  const { draft } = editor;
  return (
    <>
      <Summary {...props} />
      {isHosted() ? (
        <DraftField of={draft} name="isPublic">
          {(isPublic, change) => (
            <PublishSettingsSection isPublic={isPublic} onPublicChange={change} disabled={disabled} />
          )}
        </DraftField>
      ) : null}
      <Greeting {...props} />
      <Tags {...props} />
      <FinalCheck />
      {isHosted() ? (
        <DraftField of={draft} name="isPublic">
          {(isPublic) => (isPublic === false ? null : <ContentGuidelines />)}
        </DraftField>
      ) : null}
    </>
  );
}

function Summary({ editor: { draft } }: EditStepProps) {
  const { t } = useTranslation();
  const { avatarImage, speakerName, customPersonality } = useDraftFields(
    draft,
    'avatarImage',
    'speakerName',
    'customPersonality',
  );
  return (
    <Card style={styles.line}>
      <View style={styles.portrait}>
        {avatarImage ? <Picture address={avatarImage} aspectRatio={1} /> : <GuideCat pose="create" />}
      </View>
      <View style={styles.texts}>
        <AppText preset="headingMedium" numberOfLines={2}>
          {speakerName || t('character.basicInfo.namePlaceholder')}
        </AppText>
        <AppText preset="bodySmall" color="secondary" numberOfLines={3}>
          {customPersonality}
        </AppText>
      </View>
    </Card>
  );
}

function Greeting({ editor: { draft }, disabled }: EditStepProps) {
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
      onDialogueChange={(line) => draft.write({ openingDialogue: line })}
      disabled={disabled}
    />
  );
}

function Tags({ editor: { draft }, isAdult, disabled }: EditStepProps) {
  const tags = useDraftValue(draft, () => draft.read().tags);
  const { romance } = useEditVerdict(draft, isAdult);
  return (
    <TagsSection
      selectedTags={tags}
      onChange={(next) => draft.write({ tags: next })}
      romance={romance}
      disabled={disabled}
    />
  );
}

function FinalCheck() {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  return (
    <Card style={[styles.line, { backgroundColor: nuvel.lavender }]}>
      <ListChecks size={IconSizes.md} color={palette.primary.text} />
      <View style={styles.texts}>
        <AppText heading preset="bodyMediumBold">
          {t('character.wizard.step5.finalCheckTitle')}
        </AppText>
        <AppText preset="bodySmall" color="secondary">
          {t('character.wizard.step5.finalCheckDescription')}
        </AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SPACING.md },
  portrait: { width: 104, height: 104, borderRadius: 52, overflow: 'hidden' },
  texts: { flex: 1, gap: SPACING.xs, justifyContent: 'center' },
});
