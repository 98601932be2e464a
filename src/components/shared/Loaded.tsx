import type { ReactNode } from 'react';

import { failureText } from '@/hooks/shared/tellFailure';
import { useTranslation } from '@/i18n';
import { isOwnerChanged } from '@/services/account/accountScope';

import { Notice } from './Notice';
import { ScreenLoadingView } from './ScreenLoadingView';

/** What `useAccountQuery`, `useAccountPages` and `useRealtimeSubscription` give. */
export interface Readable<T> {
  data: T | undefined;
  error: Error | null;
  /** "paused": there is no connection to read it over. */
  fetchStatus?: string;
  refetch?: () => unknown;
}

interface LoadedProps<T> {
  from: Readable<T>;
  /** Said in place of an empty list. */
  empty?: string;
  children: (data: T) => ReactNode;
}

/** Draws what was read; until there is something, that it is on its way, has failed or is empty. */
export function Loaded<T>({ from: { data, error, fetchStatus, refetch }, empty, children }: LoadedProps<T>) {
  const { t } = useTranslation();
  if (data !== undefined) {
    const isEmpty = empty && Array.isArray(data) && !data.length;
    return isEmpty ? <Notice message={empty} /> : children(data);
  }
  // The next account's data is on its way.
  const hasFailed = error && !isOwnerChanged(error);
  if (!hasFailed && fetchStatus !== 'paused') return <ScreenLoadingView />;
  return (
    <Notice
      title={t('common.error.title')}
      message={failureText(error, 'common.errors.fetchFailed')}
      action={t('common.retry')}
      onAction={refetch}
    />
  );
}
