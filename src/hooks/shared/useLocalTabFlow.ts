import { useIsFocused } from 'expo-router';

import { useAccountDataAccess } from '@/hooks/account/useAccountDataAccess';
import { useAppSelector } from '@/state/store';

import { useLocalScreenFlow } from './useLocalScreenFlow';

/** Measures how long a tab takes, anew whenever it comes to the front. */
export function useLocalTabFlow(ready: boolean): () => void {
  const userId = useAppSelector((state) => state.auth.user?.uid);
  const { canAccess } = useAccountDataAccess(userId);
  return useLocalScreenFlow('tab_loop', useIsFocused(), canAccess && ready, userId);
}
