import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { ChoiceChips } from '@/components/shared/ChoiceChips';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { getPresetTagTitleKey } from '@/rules/characters/presetTags';
import { isNsfwTag } from '@/rules/home/adultTags';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { SEARCH_FILTER_TAG_PRESETS, type SearchFilterValue } from '@/rules/search/searchFilters';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { SPACING } from '@/theme';

interface SearchFilterSheetProps {
  isVisible: boolean;
  onClose: () => void;
  value: SearchFilterValue;
  /** Called with the whole choice at every tap. */
  onChange: (value: SearchFilterValue) => void;
}

const ADULT = { ageGroup: 'adult', isAdult: true };

/** Restricts the search by gender, mode and tags. */
export function SearchFilterSheet({ isVisible, onClose, value, onChange }: SearchFilterSheetProps) {
  const { t } = useTranslation();
  const isMature = useAppSelector((state) => contentPolicy(ADULT, selectPolicyUser(state)).mature);
  const { gender, conversationMode, tags = [] } = value;
  const all = { value: undefined, label: t('home.search.filter.all') };
  const tagChoices = SEARCH_FILTER_TAG_PRESETS.filter((tag) => isMature || !isNsfwTag(tag)).map((tag) => ({
    value: tag,
    label: t(getPresetTagTitleKey(tag)!),
  }));

  const toggleTag = (tag: string) => {
    const next = tags.includes(tag) ? tags.filter((one) => one !== tag) : [...tags, tag];
    onChange({ ...value, tags: next.length ? next : undefined });
  };
  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['58%', '90%']}
      enableDynamicSizing={false}
      headerVariant="nuvel"
      title={t('home.search.filter.title')}
      footerComponent={
        <View style={styles.buttons}>
          <IconTextButton
            title={t('home.search.filter.reset')}
            variant="outline"
            onPress={() => onChange({})}
            style={styles.button}
          />
          <IconTextButton title={t('common.close')} onPress={onClose} style={styles.button} />
        </View>
      }
    >
      <Section title={t('home.search.filter.gender')}>
        <ChoiceChips<SearchFilterValue['gender']>
          wraps
          label={t('home.search.filter.gender')}
          choices={[
            all,
            { value: 'female', label: t('home.search.filter.genderFemale') },
            { value: 'male', label: t('home.search.filter.genderMale') },
          ]}
          isChosen={(one) => one === gender}
          onPress={(one) => onChange({ ...value, gender: one === gender ? undefined : one })}
        />
      </Section>
      <Section title={t('home.search.filter.conversationMode')}>
        <ChoiceChips<SearchFilterValue['conversationMode']>
          wraps
          label={t('home.search.filter.conversationMode')}
          choices={[
            all,
            { value: 'real-conversation', label: t('character.conversationMode.realConversation.title') },
            { value: 'novel-style', label: t('character.conversationMode.novelStyle.title') },
            { value: 'rpg', label: t('character.conversationMode.rpg.title') },
            { value: 'japanese-learning', label: t('character.conversationMode.japaneseLearning.title') },
          ]}
          isChosen={(one) => one === conversationMode}
          onPress={(one) =>
            onChange({ ...value, conversationMode: one === conversationMode ? undefined : one })
          }
        />
      </Section>
      <Section title={t('home.search.filter.tags')}>
        <ChoiceChips
          wraps
          label={t('home.search.filter.tags')}
          choices={tagChoices}
          isChosen={(tag) => tags.includes(tag)}
          onPress={toggleTag}
        />
      </Section>
    </AppBottomSheet>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <AppText preset="bodyMediumBold">{title}</AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.sm, marginBottom: SPACING.sm },
  buttons: { flexDirection: 'row', gap: SPACING.sm },
  button: { flex: 1 },
});
