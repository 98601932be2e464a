import { useLocalSearchParams } from 'expo-router';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { IntimacySections } from '@/components/character-form/IntimacySections';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DraftField, DraftGuard } from '@/components/shared/DraftField';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Loaded } from '@/components/shared/Loaded';
import { Notice } from '@/components/shared/Notice';
import { ScreenFrame } from '@/components/shared/ScreenFrame';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { TextField } from '@/components/shared/TextField';
import type { CustomizedSpeaker } from '@/domain/characters/customizeCharacter';
import { useAvatarDraft } from '@/hooks/customization/useAvatarDraft';
import {
  useCustomizationForm,
  useStoredCustomization,
} from '@/hooks/customization/useCharacterCustomization';
import { useSpeakerVerdict } from '@/hooks/customization/useEditVerdict';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import type { CharacterCustomizationForm } from '@/rules/characters/customization';
import type { Speaker } from '@/rules/characters/speaker';
import type { Draft } from '@/services/shared/draft';
import { BORDER_RADIUS, SPACING } from '@/theme';

import { CharacterAvatarGenerator } from './CharacterAvatarGenerator';
import { SceneAvatarManagerSection } from './SceneAvatarManagerSection';
import { TalkFeatures } from './TalkFeatures';

const MAX_NAME_LENGTH = 30;
const MAX_PERSONALITY_LENGTH = 1000;

/** What a user makes of a built-in speaker, by the speaker's id or that of the chat with them. */
export function CharacterCustomizeScreen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  const { t } = useTranslation();
  return (
    <Loaded from={useStoredCustomization(id)}>
      {(stored) =>
        stored ? (
          <Form key={id} characterId={id} stored={stored} />
        ) : (
          <Notice message={t('speakers.characterInfo.notFound')} />
        )
      }
    </Loaded>
  );
}

interface FormProps {
  characterId: string;
  stored: CustomizedSpeaker;
}

function Form({ characterId, stored }: FormProps) {
  const { t } = useTranslation();
  const { fontScale } = useWindowDimensions();
  const { speaker, sessionId } = stored;
  const { draft, save, isSaving, reset, isResetting } = useCustomizationForm(characterId, stored);
  const hasChanges = useDraftValue(draft, () => draft.hasChanges());
  const isBusy = isSaving || isResetting;
  return (
    <ScreenFrame
      footer={
        <IconTextButton
          fullWidth
          title={t('common.save')}
          disabled={!hasChanges || isResetting}
          loading={isSaving}
          onPress={save}
        />
      }
    >
      <DraftGuard of={draft} />
      <Card>
        <View style={styles.hero}>
          <DraftField of={draft} name="customAvatarUrl">
            {(address) => <Portrait address={address || speaker.avatarUrl} />}
          </DraftField>
          <View style={[styles.name, { flexBasis: 150 * fontScale }]}>
            <AppText heading preset="headingSmall">
              {t('character.customization.nameLabel')}
            </AppText>
            <DraftField of={draft} name="customName">
              {(name, change) => (
                <TextField
                  label={`${t('character.customization.defaultName')}: ${speaker.label}`}
                  accessibilityLabel={t('character.customization.nameLabel')}
                  hint={t('character.customization.nameDescription')}
                  maxLength={MAX_NAME_LENGTH}
                  returnKeyType="done"
                  editable={!isBusy}
                  value={name}
                  onChangeText={change}
                />
              )}
            </DraftField>
          </View>
        </View>
      </Card>
      <SectionWrapper
        title={t('character.customization.personalityLabel')}
        description={t('character.customization.personalityDescription')}
      >
        <DraftField of={draft} name="customPersonality">
          {(personality, change) => (
            <TextField
              multiline
              label={`${t('character.customization.defaultPersonality')}: ${speaker.description}`}
              accessibilityLabel={t('character.customization.personalityLabel')}
              maxLength={MAX_PERSONALITY_LENGTH}
              editable={!isBusy}
              value={personality}
              onChangeText={change}
            />
          )}
        </DraftField>
      </SectionWrapper>
      <SectionWrapper
        title={t('character.customization.speechCharacteristics')}
        description={t('character.customization.speechCharacteristicsDescription')}
      >
        <DraftField of={draft} name="speechCharacteristics">
          {(speech, change) => (
            <TalkFeatures
              characteristics={speech}
              onCharacteristicsChange={(changes) => change({ ...speech, ...changes })}
              disabled={isBusy}
            />
          )}
        </DraftField>
      </SectionWrapper>
      <SectionWrapper
        title={t('character.avatar.sectionTitle')}
        description={t('character.avatar.sectionDescription')}
      >
        <Avatar characterId={characterId} speaker={speaker} draft={draft} disabled={isBusy} />
      </SectionWrapper>
      {sessionId ? <SceneAvatarManagerSection characterId={sessionId} /> : null}
      <Intimacy sessionId={sessionId} speaker={speaker} draft={draft} disabled={isBusy} />
      <View style={styles.reset}>
        <IconTextButton
          variant="secondary"
          title={t('character.customization.reset')}
          disabled={isSaving}
          loading={isResetting}
          onPress={reset}
        />
        <AppText preset="bodySmall" color="secondary" style={styles.centred}>
          {t('character.customization.resetDescription')}
        </AppText>
      </View>
    </ScreenFrame>
  );
}

function Portrait({ address }: { address: string | null }) {
  return (
    <View style={styles.portrait}>
      {address ? <Picture address={address} aspectRatio={1} /> : <GuideCat pose="create" />}
    </View>
  );
}

interface PartProps {
  speaker: Speaker;
  draft: Draft<CharacterCustomizationForm>;
  disabled: boolean;
}

function Avatar({ characterId, speaker, draft, disabled }: PartProps & { characterId: string }) {
  const avatar = useAvatarDraft(characterId);
  const customName = useDraftValue(draft, () => draft.read().customName);
  const customPersonality = useDraftValue(draft, () => draft.read().customPersonality);
  const customAvatarUrl = useDraftValue(draft, () => draft.read().customAvatarUrl);
  return (
    <CharacterAvatarGenerator
      avatar={avatar}
      characterName={customName || speaker.label}
      characterPersonality={customPersonality || speaker.description}
      currentAvatarUrl={customAvatarUrl}
      answers={{ gender: speaker.gender, ageGroup: speaker.ageGroup }}
      onAvatarGenerated={({ imageUrl, thumbnailUrl }) =>
        draft.write({ customAvatarUrl: imageUrl, customAvatarThumbnailUrl: thumbnailUrl || imageUrl })
      }
      onRemoveAvatar={() => draft.write({ customAvatarUrl: '', customAvatarThumbnailUrl: '' })}
      disabled={disabled}
    />
  );
}

function Intimacy({ sessionId, speaker, draft, disabled }: PartProps & { sessionId?: string }) {
  const customIntimacyBehaviors = useDraftValue(draft, () => draft.read().customIntimacyBehaviors);
  const intimacyAxes = useDraftValue(draft, () => draft.read().intimacyAxes);
  return (
    <IntimacySections
      customIntimacyBehaviors={customIntimacyBehaviors}
      intimacyAxes={intimacyAxes}
      onChange={draft.write}
      verdict={useSpeakerVerdict(draft, speaker, sessionId)}
      disabled={disabled}
    />
  );
}

const styles = StyleSheet.create({
  // The name stands below the picture where large type leaves no room beside it.
  hero: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.md },
  portrait: { width: 88, height: 88, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
  name: { flexGrow: 1, flexShrink: 1, gap: SPACING.sm },
  reset: { gap: SPACING.sm },
  centred: { textAlign: 'center' },
});
