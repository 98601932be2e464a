import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/store';
import { useTheme } from '@/theme';

import { CharacterDeckSkeleton } from './deck/CharacterDeckSkeleton';
import { HomeClassicSkeleton } from './HomeClassicSkeleton';

/** Home while it loads, in the view that the user last chose. */
export function HomeSkeleton() {
  const { t } = useTranslation();
  const isClassic = useAppSelector((state) => state.settings.homeViewMode) === 'classic';
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('common.loading')}
      pointerEvents="none"
      style={[styles.fill, { backgroundColor: useTheme().colors.ui.background.default }]}
    >
      {isClassic ? <HomeClassicSkeleton /> : <CharacterDeckSkeleton />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
