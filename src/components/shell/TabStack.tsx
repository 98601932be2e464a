import { Stack } from 'expo-router';

import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

/** The screens of one tab, of which most have a single one. The title is a translation key. */
export function TabStack({ title }: { title: string }) {
  const { t } = useTranslation();
  return (
    <Stack screenOptions={getDefaultHeaderOptions(useTheme())}>
      <Stack.Screen name="index" options={{ title: t(title) }} />
    </Stack>
  );
}
