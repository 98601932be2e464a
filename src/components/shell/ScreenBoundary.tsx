import { useIsFocused, usePathname, useRouter } from 'expo-router';
import type { ReactElement, ReactNode } from 'react';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { ScreenSeenContext } from '@/hooks/ui/screenSeen';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useTranslation } from '@/i18n';

import { ErrorBoundary } from './ErrorBoundary';

/** Every navigator's `screenLayout`: a screen that can't be drawn takes no other one with it. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary instead={(retry) => <BrokenScreen onRetry={retry} />}>
    <Seen>{children}</Seen>
  </ErrorBoundary>
);

const Seen = ({ children }: { children: ReactNode }) => (
  <ScreenSeenContext value={useIsFocused()}>{children}</ScreenSeenContext>
);

function BrokenScreen({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const router = useRouter();
  const isHome = usePathname() === '/';
  const paddingBottom = useBottomInset();
  return (
    <Notice
      title={t('common.error.title')}
      message={t('common.error.unexpected')}
      action={t('common.retry')}
      onAction={onRetry}
      style={{ paddingBottom }}
    >
      {isHome ? null : (
        <IconTextButton title={t('common.home')} onPress={() => router.dismissTo('/(tabs)/(home)')} />
      )}
    </Notice>
  );
}
