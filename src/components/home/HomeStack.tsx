import { Stack } from 'expo-router';

import { useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

export function HomeStack() {
  return (
    <Stack screenOptions={getDefaultHeaderOptions(useTheme())}>
      <Stack.Screen name="index" options={{ title: 'KOVANI' }} />
    </Stack>
  );
}
