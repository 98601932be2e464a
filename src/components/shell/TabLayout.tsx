import { Tabs } from 'expo-router/js-tabs';
import { useState } from 'react';

import { selectMayShowTabs } from '@/domain/shell/launchState';
import { useReadStatusSubscription } from '@/hooks/home/useReadStatus';
import { TabBarContext } from '@/hooks/ui/useBottomInset';
import { useAppSelector } from '@/state/store';

import { screenLayout } from './ScreenBoundary';
import { TabBar, TABS } from './TabBar';

/** The five tabs. Once shown they stay, whatever becomes of the account; their screens guard their own data. */
export function TabLayout() {
  useReadStatusSubscription();
  const mayShow = useAppSelector(selectMayShowTabs);
  const [isShown, setShown] = useState(mayShow);
  if (mayShow && !isShown) setShown(true);
  if (!isShown) return null;
  return (
    <TabBarContext value>
      <Tabs
        backBehavior="initialRoute"
        screenLayout={screenLayout}
        screenOptions={{ headerShown: false }}
        tabBar={({ state, navigation }) => <TabBar state={state} navigation={navigation} />}
      >
        {TABS.map(({ name }) => (
          <Tabs.Screen key={name} name={name} />
        ))}
      </Tabs>
    </TabBarContext>
  );
}
