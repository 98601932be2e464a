import { useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';

import { focusScreen } from '@/platform/screenFocus';

/** Each screen that opens after the first one gets the focus. */
export function useScreenFocus(): void {
  const navigation = useNavigationContainerRef();
  useEffect(() => {
    const find = () =>
      navigation.isReady() ? (navigation.getCurrentRoute() as { key: string } | undefined)?.key : undefined;
    let shown = find();
    return navigation.addListener('state', () => {
      const last = shown;
      shown = find();
      if (last && shown !== last) focusScreen();
    });
  }, [navigation]);
}
