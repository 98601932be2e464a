import { useSegments, type NativeStackNavigationOptions } from 'expo-router';
import { useRouteNode, type RouteNode } from 'expo-router/build/Route';
import { useEffect, useState } from 'react';

import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { prepareParts } from '@/platform/loadPart';
import { useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

import type { LaterScreen } from './laterScreen';

/** The first screen is still drawing who comes next. */
const PREPARE_AFTER_MS = 3000;
/** Where most people go from there. */
const NEXT = 'chat/[id]';

/** About what a letter of a title takes, and what a header's buttons do. */
const LETTER_WIDTH = 11;
const BESIDE_TITLE = 120;

/** What the route's file gives. Layouts and the first screen are no later ones. */
const screenOf = (route?: RouteNode) => route?.loadRoute().default as Partial<LaterScreen> | undefined;

/** A navigator's `screenOptions`: every route says itself what stands in its header. */
export function useRouteHeaders() {
  const { t } = useTranslation();
  const theme = useTheme();
  const options = getDefaultHeaderOptions(theme);
  const { width } = useFrameSize();
  const routes = useRouteNode()!.children;
  return ({ route: { name } }: { route: { name: string } }): NativeStackNavigationOptions => {
    const header = screenOf(routes.find(({ route }) => route === name))?.header;
    if (!header) return { ...options, headerShown: false };
    const title = t(header.title);
    const isLong = title.length * LETTER_WIDTH > width - BESIDE_TITLE;
    const headerTitleStyle = {
      ...options.headerTitleStyle,
      ...(isLong && theme.typography.preset.bodyLargeBold),
    };
    return { ...options, headerTitleStyle, ...header, title };
  };
}

/** Every route below this one whose file's place, as in `chat/[id]`, is asked for. */
function loadersOf(route: RouteNode, isAsked: (place: string) => boolean): LaterScreen['load'][] {
  const place = route.contextKey.replace(/^\.\/|(\/index)?\.tsx$/g, '');
  const own = isAsked(place) ? screenOf(route)?.load : undefined;
  return [...(own ? [own] : []), ...route.children.flatMap((child) => loadersOf(child, isAsked))];
}

/** Fetches the screen of the address that the app begins with, while the account is still being prepared. */
export function AddressedScreen(): null {
  const root = useRouteNode()!;
  const [address] = useState(useSegments().join('/'));
  useEffect(() => prepareParts(() => loadersOf(root, (place) => place === address)), [root, address]);
  return null;
}

/** Has all screens there before somebody opens one. In development they come with the first script. */
export function usePreparedScreens(): void {
  const root = useRouteNode()!;
  useEffect(() => {
    if (process.env.NODE_ENV !== 'production') return;
    return prepareParts(
      () => [...loadersOf(root, (place) => place === NEXT), ...loadersOf(root, () => true)],
      PREPARE_AFTER_MS,
    );
  }, [root]);
}
