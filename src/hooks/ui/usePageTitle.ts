import { useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';

import { setPageTitle } from '@/platform/pageTitle';

const APP = 'KOVANI';

function show(options?: object): void {
  const { title } = (options ?? {}) as { title?: string };
  setPageTitle(title && title !== APP ? `${title} · ${APP}` : APP);
}

/** A browser's tab, history and screen reader know each screen by the title of its header. */
export function usePageTitle(): void {
  const navigation = useNavigationContainerRef();
  useEffect(() => {
    if (navigation.isReady()) show(navigation.getCurrentOptions());
    return navigation.addListener('options', ({ data }) => show(data.options));
  }, [navigation]);
}
