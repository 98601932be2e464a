import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';

import { selectNeedsOnboarding } from '@/domain/shell/launchState';
import { useAppSelector } from '@/state/store';

/** Leaves a screen for the home tab, the one beneath it if there is one. New users are on their way to the introduction. */
export function HomeRedirect() {
  const router = useRouter();
  const isNew = useAppSelector(selectNeedsOnboarding);
  useFocusEffect(
    useCallback(() => {
      if (!isNew) router.dismissTo('/(tabs)/(home)');
    }, [router, isNew]),
  );
  return null;
}
