import { lazy, Suspense, type ComponentType } from 'react';

import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { loadPart } from '@/platform/loadPart';

import type * as Phone from './laterScreens';

/** The first screen is still drawing who comes next. */
const PREFETCH_AFTER_MS = 3000;

type Screens = typeof import('./screens');

let screens: Screens | undefined;

async function load(): Promise<Screens> {
  return (screens ??= await loadPart(() => import('./screens')));
}

export const prepareScreens: typeof Phone.prepareScreens = () => {
  const timer = setTimeout(() => void load().catch(() => {}), PREFETCH_AFTER_MS);
  return () => clearTimeout(timer);
};

function later(name: keyof Screens) {
  const pick = (all: Screens) => ({ default: all[name] as ComponentType });
  const pickLater = async () => pick(await load());
  const Screen = lazy(() => {
    const loaded = screens;
    if (!loaded) return pickLater();
    // Drawn at once; a promise would show the waiting first.
    return { then: (resolve: (part: unknown) => void) => resolve(pick(loaded)) } as ReturnType<
      typeof pickLater
    >;
  });
  return function LaterScreen() {
    return (
      <Suspense fallback={<ScreenLoadingView />}>
        <Screen />
      </Suspense>
    );
  };
}

export const MyPageScreen = later('MyPageScreen');
export const ChatScreen = later('ChatScreen');
export const UserProfileScreen = later('UserProfileScreen');
export const SafeFilterScreen = later('SafeFilterScreen');
export const SearchScreen = later('SearchScreen');
export const SectionCharactersScreen = later('SectionCharactersScreen');
export const BlockedUsersScreen = later('BlockedUsersScreen');
export const TalksScreen = later('TalksScreen');
