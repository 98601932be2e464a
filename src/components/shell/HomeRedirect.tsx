import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';

/** Leaves a screen for the home tab, the one beneath it if there is one. */
export function HomeRedirect() {
  const router = useRouter();
  useFocusEffect(useCallback(() => router.dismissTo('/(tabs)/(home)'), [router]));
  return null;
}
