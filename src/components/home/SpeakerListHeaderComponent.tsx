import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme';

import { ModeBannersSlider, type BannerHandlers } from './ModeBannersSlider';
import { SafeFilterButton } from './SafeFilterButton';

/** Above the sections of the classic view. */
export const SpeakerListHeaderComponent = memo(function SpeakerListHeaderComponent(props: BannerHandlers) {
  const { background } = useTheme().colors.ui;
  return (
    <View>
      <ModeBannersSlider {...props} />
      <SafeFilterButton />
      <View style={[styles.divider, { backgroundColor: background.default }]} />
    </View>
  );
});

const styles = StyleSheet.create({ divider: { height: 8 } });
