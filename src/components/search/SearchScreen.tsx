import { Funnel } from 'phosphor-react-native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CHARACTER_CARD_SPACING } from '@/components/home/characterCardSizes';
import { CharacterGrid } from '@/components/sections/CharacterGrid';
import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { PressableScale } from '@/components/shared/PressableScale';
import { Screen } from '@/components/shared/Screen';
import { SearchInputBar } from '@/components/shared/SearchInputBar';
import { useCharacterSearch } from '@/hooks/search/useCharacterSearch';
import { useTranslation } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { LANGUAGE_NATIVE_NAMES } from '@/rules/search/searchLanguages';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { SearchFilterSheet } from './SearchFilterSheet';

/** Finds public characters by what is typed and chosen. */
export function SearchScreen() {
  const { t } = useTranslation();
  const search = useCharacterSearch();
  const [isFiltering, setFiltering] = useState(false);
  const { realmLanguages, filters, results } = search;
  const languages = [
    { value: 'all' as const, label: t('home.search.languageAll') },
    ...realmLanguages.map((value) => ({ value, label: LANGUAGE_NATIVE_NAMES[value] })),
  ];

  function report(item: HomeChatItem) {
    const place = results.data?.findIndex(({ id }) => id === item.id) ?? -1;
    if (place < 0 || item.isDefaultSpeaker) return;
    void algoliaInsightsService.logSearchResultClicked(item.id, search.queryID, place + 1);
  }
  return (
    <Screen scrolls={false}>
      <View style={styles.bar}>
        <SearchInputBar
          value={search.query}
          onChangeText={search.setQuery}
          onClear={() => search.setQuery('')}
        />
        <SearchFilterButton
          activeCount={Object.values(filters).filter(Boolean).length}
          onPress={() => {
            Keyboard.dismiss();
            setFiltering(true);
          }}
        />
      </View>
      {realmLanguages.length > 1 ? (
        <Choices
          scrolls
          label={t('settings.aiResponseLanguage.title')}
          choices={languages}
          value={search.language}
          onChange={search.setLanguage}
        />
      ) : null}
      <CharacterGrid
        key={JSON.stringify(search.shown)}
        from={results}
        variant="nuvelSearch"
        padding={CHARACTER_CARD_SPACING}
        gap={SPACING.sm}
        rowGap={14}
        header={
          search.isSuggestion ? (
            <AppText preset="bodyMedium" color="secondary" style={styles.suggestion}>
              {`${t('common.noResults')}\n${t('home.search.others')}`}
            </AppText>
          ) : undefined
        }
        onOpen={report}
      />
      <SearchFilterSheet
        isVisible={isFiltering}
        onClose={() => setFiltering(false)}
        value={filters}
        onChange={search.applyFilters}
      />
    </Screen>
  );
}

function SearchFilterButton({ activeCount, onPress }: { activeCount: number; onPress: () => void }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={t('home.search.filter.openLabel')}
      onPress={onPress}
      style={[styles.filter, { backgroundColor: ui.background.paper }]}
    >
      <Funnel size={IconSizes.md} color={ui.text.primary} />
      {activeCount ? (
        <View style={[styles.badge, { backgroundColor: palette.primary.main }]}>
          <AppText preset="microBold" allowFontScaling={false} style={{ color: palette.primary.contrast }}>
            {activeCount}
          </AppText>
        </View>
      ) : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingTop: SPACING.sm,
  },
  suggestion: { paddingVertical: SPACING.sm, textAlign: 'center' },
  filter: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  badge: {
    position: 'absolute',
    top: -2,
    end: -2,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
});
