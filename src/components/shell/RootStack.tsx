import { Stack } from 'expo-router';
import { useState } from 'react';
import { StatusBar } from 'react-native';

import { selectMayShowScreens } from '@/domain/shell/launchState';
import { useAppSelector } from '@/state/store';
import { useTheme } from '@/theme';

import { backLink } from './backLink';
import { useRouteHeaders } from './routes';
import { screenLayout } from './ScreenBoundary';

/** The tabs, and every screen that opens over them: drawn once there is something to see, and there to stay. */
export function RootStack() {
  const mayShow = useAppSelector(selectMayShowScreens);
  const [isShown, setShown] = useState(mayShow);
  if (mayShow && !isShown) setShown(true);
  const headerOf = useRouteHeaders();
  const { isDarkMode } = useTheme();
  if (!isShown) return null;
  return (
    <>
      <StatusBar barStyle={isDarkMode ? 'light-content' : 'dark-content'} />
      <Stack screenLayout={screenLayout} screenOptions={(screen) => ({ ...headerOf(screen), ...backLink })}>
        <Stack.Screen name="(tabs)" options={{ title: 'KOVANI' }} />
        {/* Every chat is a screen of its own. */}
        <Stack.Screen name="chat/[id]" dangerouslySingular={(_name, { id }) => String(id)} />
      </Stack>
    </>
  );
}
