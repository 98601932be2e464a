import { QueryClient, type Query, type QueryKey } from '@tanstack/react-query';

import { isOwnerChanged } from '@/services/account/accountScope';

/** Data of the back end. Keys of data that belongs to an account end with its id and preparation revision. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 5 * 60 * 1000,
      retry: (failures, error) => failures < 2 && !isOwnerChanged(error),
    },
  },
});

const belongsToAccount = ({ queryKey }: Query) => String(queryKey[0]) !== 'modeBannerImages';

export function clearAccountQueries(): void {
  void queryClient.cancelQueries({ predicate: belongsToAccount });
  queryClient.removeQueries({ predicate: belongsToAccount });
}

/** Reads again what is on screen and begins with one of the keys; the rest when it is next looked at. */
export function refreshQueries(keys: readonly QueryKey[]): void {
  for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
}
