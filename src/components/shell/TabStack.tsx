import { Stack } from 'expo-router';

import { useRouteHeaders } from './routes';
import { screenLayout } from './ScreenBoundary';

/** The screens of one tab, of which most have a single one. */
export const TabStack = () => <Stack screenLayout={screenLayout} screenOptions={useRouteHeaders()} />;
