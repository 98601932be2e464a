import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpokenText, useJapanese, WithJapanese } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { getRandomOpeningDialogue } from '@/services/characters/openingLines';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const MAX_OPENING_DIALOGUE_LENGTH = 200;

interface OpeningDialogueSectionProps {
  openingDialogue: string | null | undefined;
  conversationMode: ConversationMode | undefined;
  gender: string | undefined;
  onDialogueChange: (line: string) => void;
  disabled?: boolean;
}

/** The first line of a character, as it will stand in the chat. */
export function OpeningDialogueSection({
  openingDialogue,
  conversationMode,
  gender,
  onDialogueChange,
  disabled = false,
}: OpeningDialogueSectionProps) {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  const [suggestion, setSuggestion] = useState<string | null>(null);
  const line = openingDialogue ?? '';
  return (
    <SectionWrapper
      required
      title={t('character.openingDialogue.title')}
      description={t('character.openingDialogue.description')}
    >
      <IconTextButton
        variant="ghost"
        size="compact"
        title={t('character.openingDialogue.showDefault')}
        disabled={disabled}
        onPress={() =>
          setSuggestion(suggestion === null ? getRandomOpeningDialogue(conversationMode, gender) : null)
        }
      />
      {suggestion === null ? null : (
        <View style={[styles.suggestion, { backgroundColor: nuvel.lavender }]}>
          <AppText preset="bodySmallBold">{t('character.openingDialogue.defaultLabel')}</AppText>
          <SpokenText>{suggestion}</SpokenText>
          <IconTextButton
            variant="outline"
            size="compact"
            title={t('character.openingDialogue.useDefault')}
            disabled={disabled}
            onPress={() => {
              onDialogueChange(suggestion);
              setSuggestion(null);
            }}
          />
        </View>
      )}
      <WithJapanese isOn={conversationMode === 'japanese-learning'}>
        <LineField
          multiline
          label={t('character.openingDialogue.placeholder')}
          accessibilityLabel={t('character.openingDialogue.title')}
          maxLength={MAX_OPENING_DIALOGUE_LENGTH}
          error={line.trim() ? undefined : t('character.openingDialogue.required')}
          editable={!disabled}
          value={line}
          onChangeText={onDialogueChange}
        />
      </WithJapanese>
      <AppText preset="bodySmallBold" color="secondary">
        {t('character.openingDialogue.preview')}
      </AppText>
      <SpokenText
        style={[styles.bubble, { backgroundColor: `${palette.primary.main}20` }]}
        color={line ? 'primary' : 'secondary'}
      >
        {line || t('character.openingDialogue.noPreview')}
      </SpokenText>
    </SectionWrapper>
  );
}

/** It may be written in Japanese. */
function LineField(props: ComponentProps<typeof TextField>) {
  return <TextField {...props} style={useJapanese('bodyMedium').style} />;
}

const styles = StyleSheet.create({
  suggestion: { gap: SPACING.sm, padding: SPACING.md, borderRadius: BORDER_RADIUS.md },
  bubble: {
    alignSelf: 'flex-start',
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.lg,
    borderTopStartRadius: BORDER_RADIUS.xs,
    overflow: 'hidden',
  },
});
