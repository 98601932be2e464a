import { Tabs } from 'expo-router/js-tabs';
import { useEffect, useState } from 'react';

import { completeOnboarding } from '@/domain/shell/completeOnboarding';
import { selectMayShowTabs, selectNeedsOnboarding } from '@/domain/shell/launchState';
import { useReadStatusSubscription } from '@/hooks/home/useReadStatus';
import { useIsScreenSeen } from '@/hooks/ui/screenSeen';
import { TabBarContext } from '@/hooks/ui/useBottomInset';
import { useIsPushedUp } from '@/platform/keyboard';
import { useAppSelector } from '@/state/store';

import { screenLayout } from './ScreenBoundary';
import { TabBar, TABS } from './TabBar';

/** The five tabs. Once shown they stay, whatever becomes of the account; their screens guard their own data. */
export function TabLayout() {
  useReadStatusSubscription();
  // Whoever gets here from the chat that ends the introduction, say by a notification, knows the app.
  const needsOnboarding = useAppSelector(selectNeedsOnboarding);
  const isSeen = useIsScreenSeen();
  useEffect(() => {
    if (isSeen && needsOnboarding) void completeOnboarding();
  }, [isSeen, needsOnboarding]);

  // While somebody types, small phones need the room.
  const isPushedUp = useIsPushedUp();
  const mayShow = useAppSelector(selectMayShowTabs);
  const [isShown, setShown] = useState(mayShow);
  if (mayShow && !isShown) setShown(true);
  if (!isShown) return null;
  return (
    <TabBarContext value={!isPushedUp}>
      <Tabs
        backBehavior="initialRoute"
        screenLayout={screenLayout}
        screenOptions={{ headerShown: false }}
        tabBar={({ state, navigation }) =>
          isPushedUp ? null : <TabBar state={state} navigation={navigation} />
        }
      >
        {TABS.map(({ name }) => (
          <Tabs.Screen key={name} name={name} />
        ))}
      </Tabs>
    </TabBarContext>
  );
}
