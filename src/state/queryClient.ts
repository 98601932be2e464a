import { QueryClient, type Query } from '@tanstack/react-query';

/** Data of the back end. Keys of data that belongs to an account carry its id and preparation revision. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { staleTime: 5 * 60 * 1000, retry: 2 } },
});

const belongsToAccount = ({ queryKey }: Query) => String(queryKey[0]) !== 'modeBannerImages';

export function clearAccountQueries(): void {
  void queryClient.cancelQueries({ predicate: belongsToAccount });
  queryClient.removeQueries({ predicate: belongsToAccount });
}
