import { MagnifyingGlass } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { SearchInputBar } from '@/components/shared/SearchInputBar';
import { useVoiceSamples } from '@/hooks/voices/useVoiceSamples';
import { useTranslation } from '@/i18n';
import type { Speaker } from '@/rules/characters/speaker';
import { findSpeakers, isOfGender, type GenderTab } from '@/rules/voices/voiceChoice';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { SpeakerCard } from './SpeakerCard';
import type { SpeakerSelectionProps } from './SpeakerSelectionSection';
import { useUnfolded } from './useUnfolded';

const TABS = ['female', 'male', 'other'] as const;

interface SpeakerPickerProps extends SpeakerSelectionProps {
  isVisible: boolean;
  onClose: () => void;
}

/** All voices of an engine, to be searched, heard and chosen. */
export function SpeakerPicker({
  isVisible,
  onClose,
  speakers,
  selectedSpeakerId,
  currentSpeakerStyleId,
  onChange,
}: SpeakerPickerProps) {
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.ui.text;
  const [search, setSearch] = useState('');
  const selected = speakers.find(({ id }) => id === selectedSpeakerId);
  const samples = useVoiceSamples(isVisible ? selected : undefined);
  const { unfolded, toggle } = useUnfolded(selectedSpeakerId);
  const [tapped, tap] = useState<{ tab: GenderTab; under: string | undefined }>();
  // Not every engine has voices of all of them.
  const tabs = TABS.filter((tab) => speakers.some((speaker) => isOfGender(speaker, tab)));
  const own = tabs.find((tab) => tab === selected?.gender) ?? tabs[0] ?? 'female';
  // Another choice leads to its own gender.
  const tab = tapped && tapped.under === selectedSpeakerId ? tapped.tab : own;
  const { custom, regular } = findSpeakers(speakers, search, tab);
  const rows: (Speaker | string)[] = [
    ...(custom.length ? [t('home.sections.customVoice'), ...custom] : []),
    ...regular,
  ];

  return (
    <AppBottomSheet<Speaker | string>
      isVisible={isVisible}
      onClose={onClose}
      title={t('settings.speakerAndStyle')}
      subtitle={t('character.create.selectSpeaker')}
      snapPoints={['92%']}
      enableDynamicSizing={false}
      footerComponent={<IconTextButton fullWidth title={t('common.done')} onPress={onClose} />}
      flatListProps={{
        data: rows,
        keyExtractor: (row) => (typeof row === 'string' ? 'heading' : `speaker-${row.id}`),
        renderItem: ({ item }) =>
          typeof item === 'string' ? (
            <AppText heading color="secondary" style={styles.row}>
              {item}
            </AppText>
          ) : (
            <View style={styles.row}>
              <SpeakerCard
                speaker={item}
                isSelected={item.id === selectedSpeakerId}
                selectedStyleId={currentSpeakerStyleId}
                samples={samples}
                isExpanded={item.id === unfolded}
                onToggleExpand={() => toggle(item.id)}
                onChange={onChange}
              />
            </View>
          ),
        keyboardDismissMode: 'on-drag',
        ListHeaderComponent: (
          <View style={styles.head}>
            <View style={styles.search}>
              <SearchInputBar
                autoFocus={false}
                label={t('common.search')}
                value={search}
                onChangeText={setSearch}
                onClear={() => setSearch('')}
              />
            </View>
            <Choices
              look="tiles"
              label={t('character.gender.title')}
              choices={tabs.map((value) => ({ value, label: t(`character.gender.${value}`) }))}
              value={tab}
              onChange={(next) => tap({ tab: next, under: selectedSpeakerId })}
            />
          </View>
        ),
        ListEmptyComponent: (
          <Notice
            icon={<MagnifyingGlass size={IconSizes.xl} color={secondary} />}
            message={t('common.noResults')}
          />
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACING.md, paddingBottom: SPACING.md },
  search: { flexDirection: 'row' },
  row: { paddingBottom: SPACING.sm },
});
