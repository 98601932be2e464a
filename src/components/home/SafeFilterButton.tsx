import { useRouter } from 'expo-router';
import { CaretRight } from 'phosphor-react-native';
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useSafeFilter } from '@/hooks/safety/useSafeFilter';
import { useTranslation } from '@/i18n';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { HomeSkeletonFilterButton } from './HomeSkeletonFilterButton';

/** Says whether the safe filter is on, and leads to the screen where it is switched. */
export const SafeFilterButton = memo(function SafeFilterButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const router = useRouter();
  const { isEnabled } = useSafeFilter();
  if (isEnabled === null) return <HomeSkeletonFilterButton style={style} />;
  const state = t(isEnabled ? 'settings.safeFilter.enabled' : 'settings.safeFilter.disabled');
  return (
    <PressableScale
      aria-label={`${t('settings.safeFilter.title')}, ${state}`}
      onPress={() => router.push('/safe-filter')}
      style={[styles.row, style]}
    >
      <AppText preset="bodyMediumMedium" style={styles.title}>
        {t('settings.safeFilter.title')}
      </AppText>
      <View style={styles.state}>
        <AppText preset="caption" style={{ color: palette.primary.text }}>
          {state}
        </AppText>
        <RTLFlip>
          <CaretRight size={IconSizes.xs} color={ui.text.secondary} />
        </RTLFlip>
      </View>
    </PressableScale>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // Large type has no room for both.
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: SPACING.sm,
    minHeight: MIN_TOUCH_SIZE,
    marginHorizontal: SPACING.lg,
    marginVertical: SPACING.sm,
  },
  title: { flexGrow: 1 },
  state: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
});
