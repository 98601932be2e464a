import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { readAiListeners } from '@/services/launch/aiListeners';

/** Who gets what the user gives to the AI features; they may be others than the last time. */
export const useAiListeners = () =>
  useAccountQuery(['aiListeners'], () => readAiListeners(), { staleTime: 0 });
