import { Plus, X } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { PressableScale } from '@/components/shared/PressableScale';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import {
  changePresetTags,
  getPresetTagTitleKey,
  MAX_TAG_LENGTH,
  OFFERED_TAGS,
  readTags,
} from '@/rules/characters/presetTags';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

interface TagsSectionProps {
  selectedTags: readonly string[] | undefined;
  onChange: (tags: string[]) => void;
  /** Whether character and user may be more than friends. */
  romance: boolean;
  disabled?: boolean;
}

/** What a character is about, in single words: some that are offered, and the user's own. */
export function TagsSection({ selectedTags = [], onChange, romance, disabled = false }: TagsSectionProps) {
  const { t } = useTranslation();
  const { palette, ui, nuvel } = useTheme().colors;
  const [typed, setTyped] = useState('');
  const { presets, custom } = readTags(selectedTags, romance);
  const text = typed.trim();
  const canAdd = !!text && text.length <= MAX_TAG_LENGTH && !selectedTags.includes(text);

  function add() {
    if (!text || text.length > MAX_TAG_LENGTH) return;
    if (!selectedTags.includes(text)) onChange([...selectedTags, text]);
    setTyped('');
  }

  return (
    <SectionWrapper title={t('character.tags.title')} description={t('character.tags.description')}>
      <Choices<string>
        label={t('character.tags.title')}
        choices={presets.map((tag) => ({ value: tag, label: t(getPresetTagTitleKey(tag)!) }))}
        values={OFFERED_TAGS.filter((tag) => selectedTags.includes(tag))}
        onChange={(chosen: string[]) => onChange(changePresetTags(selectedTags, chosen))}
        disabled={disabled}
      />
      {custom.length ? (
        <>
          <AppText preset="bodySmallBold">{t('character.tags.customTags')}</AppText>
          <View style={styles.tags}>
            {custom.map((tag) => (
              <View key={tag} style={[styles.tag, { backgroundColor: nuvel.lavender }]}>
                <AppText preset="bodySmallMedium" style={styles.word}>
                  {tag}
                </AppText>
                {disabled ? null : (
                  <PressableScale
                    accessibilityLabel={`${t('common.delete')}: ${tag}`}
                    haptic="selection"
                    onPress={() => onChange(selectedTags.filter((other) => other !== tag))}
                  >
                    <X size={IconSizes.xs} weight="bold" color={ui.text.secondary} />
                  </PressableScale>
                )}
              </View>
            ))}
          </View>
        </>
      ) : null}
      {disabled ? null : (
        <View style={styles.adding}>
          <View style={styles.field}>
            <TextField
              label={t('character.tags.inputPlaceholder')}
              accessibilityLabel={t('character.tags.customTags')}
              maxLength={MAX_TAG_LENGTH}
              returnKeyType="done"
              // The next tag follows. Browsers don't know the newer "submitBehavior".
              blurOnSubmit={false}
              value={typed}
              onChangeText={setTyped}
              onSubmitEditing={add}
            />
          </View>
          <PressableScale
            accessibilityLabel={`${t('common.create')}: ${t('character.tags.customTags')}`}
            haptic="selection"
            disabled={!canAdd}
            onPress={add}
            style={[styles.add, { borderColor: canAdd ? palette.primary.main : ui.border }]}
          >
            <Plus size={IconSizes.md} color={canAdd ? palette.primary.text : ui.text.disabled} />
          </PressableScale>
        </View>
      )}
    </SectionWrapper>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.pill,
  },
  word: { flexShrink: 1 },
  adding: { flexDirection: 'row', gap: SPACING.sm },
  field: { flex: 1 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderWidth: 1.5,
    borderRadius: BORDER_RADIUS.md,
  },
});
