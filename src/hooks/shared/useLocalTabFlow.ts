import { useIsFocused } from 'expo-router';

import { useAccount } from '@/hooks/account/useAccount';

import { useLocalScreenFlow } from './useLocalScreenFlow';

/** Measures how long a tab takes, anew whenever it comes to the front. */
export function useLocalTabFlow(ready: boolean): () => void {
  const account = useAccount();
  return useLocalScreenFlow('tab_loop', useIsFocused(), account !== null && ready, account?.userId);
}
