import { Stack } from 'expo-router';

import { screenLayout } from '@/components/shell/ScreenBoundary';
import { useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

export function HomeStack() {
  return (
    <Stack screenLayout={screenLayout} screenOptions={getDefaultHeaderOptions(useTheme())}>
      <Stack.Screen name="index" options={{ title: 'KOVANI' }} />
    </Stack>
  );
}
