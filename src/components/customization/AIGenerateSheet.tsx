import { CaretDown, CaretUp, Lightning } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DirectionSections } from '@/components/character-form/DirectionSections';
import { GenderChoice } from '@/components/character-form/GenderChoice';
import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { TextField } from '@/components/shared/TextField';
import { AI_CHARACTER_GENERATION_COST } from '@/constants/economy';
import type { SettingsEditor } from '@/hooks/customization/useSettingsEditor';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { MODE_NAMES } from '@/rules/characters/sessionCharacter';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

const MAX_REFERENCE_LENGTH = 500;

interface AIGenerateSheetProps {
  isVisible: boolean;
  onClose: () => void;
  editor: SettingsEditor;
}

/** What an AI is to make of the character: a text that describes somebody, or a few options. */
export function AIGenerateSheet({ isVisible, onClose, editor }: AIGenerateSheetProps) {
  const { t } = useTranslation();
  const { draft, wish, isGenerating } = editor;
  const mode = useDraftValue(draft, () => draft.read().conversationMode) ?? 'real-conversation';
  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      title={t('character.aiGenerate.bottomSheet.title')}
      subtitle={t(`character.conversationMode.${MODE_NAMES[mode]}.title`)}
      snapPoints={['90%']}
      enableDynamicSizing={false}
    >
      <Content
        draft={draft}
        wish={wish}
        isGenerating={isGenerating}
        // After a failure one can say it otherwise.
        onGenerate={() => editor.generate(onClose)}
      />
    </AppBottomSheet>
  );
}

interface ContentProps extends Pick<SettingsEditor, 'draft' | 'wish' | 'isGenerating'> {
  onGenerate: () => void;
}

/** It follows the drafts by itself, so that typing doesn't draw the screen below it anew. */
function Content({ draft, wish, isGenerating, onGenerate }: ContentProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const gender = useDraftValue(draft, () => draft.read().gender);
  const { direction, referenceText } = useDraftValue(wish, () => wish.read());
  const [isExpanded, setExpanded] = useState(false);
  const Caret = isExpanded ? CaretUp : CaretDown;
  return (
    <>
      <AppText heading preset="bodyMediumBold">
        {t('character.aiGenerate.bottomSheet.genderRequired')}
      </AppText>
      <GenderChoice
        gender={gender}
        onChange={(next) => draft.write({ gender: next })}
        disabled={isGenerating}
      />
      <TextField
        multiline
        label={t('character.aiGenerate.bottomSheet.referenceText.titleOptional')}
        placeholder={t('character.aiGenerate.bottomSheet.referenceText.placeholder')}
        maxLength={MAX_REFERENCE_LENGTH}
        editable={!isGenerating}
        value={referenceText}
        onChangeText={(text) => wish.write({ referenceText: text })}
      />
      <IconTextButton
        fullWidth
        title={
          referenceText.trim()
            ? t('character.aiGenerate.bottomSheet.generateFromReferenceButton')
            : t('character.aiGenerate.bottomSheet.generateAllWithCost', {
                count: AI_CHARACTER_GENERATION_COST,
              })
        }
        leftIcon={<Lightning size={IconSizes.md} weight="fill" color={getButtonContentColor(theme)} />}
        loading={isGenerating}
        onPress={onGenerate}
      />
      <PressableScale
        aria-expanded={isExpanded}
        haptic="selection"
        onPress={() => setExpanded(!isExpanded)}
        style={styles.expander}
      >
        <AppText preset="bodyMediumMedium">{t('character.aiGenerate.bottomSheet.advancedOptions')}</AppText>
        <Caret size={IconSizes.sm} color={theme.colors.ui.text.secondary} />
      </PressableScale>
      {isExpanded ? (
        <DirectionSections
          direction={direction}
          onChange={(changes) => wish.write((now) => ({ direction: { ...now.direction, ...changes } }))}
          disabled={isGenerating}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  expander: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
  },
});
