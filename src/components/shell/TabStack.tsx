import { Stack } from 'expo-router';

import { useTranslation, type TextKey } from '@/i18n';
import { useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

import { screenLayout } from './ScreenBoundary';

/** The screens of one tab, of which most have a single one. */
export function TabStack({ title }: { title: TextKey }) {
  const { t } = useTranslation();
  return (
    <Stack screenLayout={screenLayout} screenOptions={getDefaultHeaderOptions(useTheme())}>
      <Stack.Screen name="index" options={{ title: t(title) }} />
    </Stack>
  );
}
