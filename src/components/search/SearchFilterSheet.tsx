import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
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
  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['58%', '90%']}
      enableDynamicSizing={false}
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
        <Choices<SearchFilterValue['gender']>
          isOptional
          label={t('home.search.filter.gender')}
          choices={[
            all,
            { value: 'female', label: t('home.search.filter.genderFemale') },
            { value: 'male', label: t('home.search.filter.genderMale') },
          ]}
          value={gender}
          onChange={(next) => onChange({ ...value, gender: next })}
        />
      </Section>
      <Section title={t('home.search.filter.conversationMode')}>
        <Choices<SearchFilterValue['conversationMode']>
          isOptional
          label={t('home.search.filter.conversationMode')}
          choices={[
            all,
            { value: 'real-conversation', label: t('character.conversationMode.realConversation.title') },
            { value: 'novel-style', label: t('character.conversationMode.novelStyle.title') },
            { value: 'rpg', label: t('character.conversationMode.rpg.title') },
            { value: 'japanese-learning', label: t('character.conversationMode.japaneseLearning.title') },
          ]}
          value={conversationMode}
          onChange={(next) => onChange({ ...value, conversationMode: next })}
        />
      </Section>
      <Section title={t('home.search.filter.tags')}>
        <Choices<string>
          label={t('home.search.filter.tags')}
          choices={tagChoices}
          values={tags}
          onChange={(next) => onChange({ ...value, tags: next.length ? next : undefined })}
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
