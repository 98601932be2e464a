import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { findSamplePictures } from '@/services/pictures/samplePictures';

const HOUR = 3_600_000;

/** The addresses of the app's own pictures by their paths; null where there is none, and nothing until they are known. */
export function useSamplePictures(paths: readonly string[]): Record<string, string | null> | undefined {
  const { data } = useAccountQuery(
    ['samplePictures', ...paths],
    (account) => findSamplePictures(account, paths),
    { staleTime: HOUR, retry: 1 },
  );
  return data;
}
