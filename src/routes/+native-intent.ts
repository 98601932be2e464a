import { takeChosenAddress } from '@/platform/firstAddress';

/** The router asks on phones where it shall begin. */
export const redirectSystemPath = ({ path, initial }: { path: string; initial: boolean }): string =>
  (initial && takeChosenAddress()) || path;
