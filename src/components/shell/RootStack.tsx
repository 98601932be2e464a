import { Stack } from 'expo-router';
import { useState } from 'react';
import { StatusBar } from 'react-native';

import { selectMayShowScreens } from '@/domain/shell/launchState';
import { useTranslation, type TextKey } from '@/i18n';
import { useAppSelector } from '@/state/store';
import { useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

import { backLink } from './backLink';
import { screenLayout } from './ScreenBoundary';

/** Screens whose header only says where one is. */
const TITLED: Record<string, TextKey> = {
  'character/[id]/customize': 'character.customization.title',
  'character/[id]/session-settings': 'character.sessionInfo.title',
  'points/index': 'points.title',
  'safe-filter': 'common.safeFilter.screenTitle',
  profile: 'profile.title',
  'blocked-users': 'settings.block.title',
  vocabulary: 'japaneseLearning.vTitle',
  inquiry: 'inquiry.title',
  'voice-clone/management': 'voiceCloning.management.title',
  'voice-clone/status': 'voiceCloning.status.title',
  'voice-drama/index': 'voiceDrama.title',
};

const WITHOUT_HEADER = { headerShown: false } as const;

/** The tabs, and every screen that opens over them: drawn once there is something to see, and there to stay. */
export function RootStack() {
  const mayShow = useAppSelector(selectMayShowScreens);
  const [isShown, setShown] = useState(mayShow);
  if (mayShow && !isShown) setShown(true);
  const { t } = useTranslation();
  const theme = useTheme();
  if (!isShown) return null;
  return (
    <>
      <StatusBar barStyle={theme.isDarkMode ? 'light-content' : 'dark-content'} />
      <Stack screenLayout={screenLayout} screenOptions={{ ...getDefaultHeaderOptions(theme), ...backLink }}>
        <Stack.Screen name="(tabs)" options={{ ...WITHOUT_HEADER, title: 'KOVANI' }} />
        <Stack.Screen name="onboarding" options={WITHOUT_HEADER} />
        <Stack.Screen
          name="chat/[id]"
          // Every chat is a screen of its own.
          dangerouslySingular={(_name, { id }) => String(id)}
          options={WITHOUT_HEADER}
        />
        <Stack.Screen name="character/[id]/index" options={WITHOUT_HEADER} />
        <Stack.Screen name="voice-drama/[id]" options={WITHOUT_HEADER} />
        <Stack.Screen
          name="voice-drama/[id]/play"
          options={{ ...WITHOUT_HEADER, presentation: 'fullScreenModal' }}
        />
        <Stack.Screen name="points/history" options={{ ...WITHOUT_HEADER, presentation: 'modal' }} />
        {Object.entries(TITLED).map(([name, title]) => (
          <Stack.Screen key={name} name={name} options={{ title: t(title) }} />
        ))}
      </Stack>
    </>
  );
}
