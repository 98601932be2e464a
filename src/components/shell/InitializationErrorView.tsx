import { View } from 'react-native';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { useTranslation } from '@/i18n';
import { startAnew } from '@/platform/updates';
import type { AccountPreparationFailure } from '@/state/slices/accountPreparationSlice';
import { useTheme } from '@/theme';

interface InitializationErrorViewProps {
  onRetry: () => void;
  kind?: AccountPreparationFailure;
  onResume?: () => void;
  resumeBusy?: boolean;
}

const TEXTS = {
  start: { title: 'common.error.title', message: 'common.error.unexpected', retry: 'common.retry' },
  storage: { title: 'common.error.title', message: 'common.error.storage', retry: 'common.retry' },
  outdated: { title: 'common.error.title', message: 'common.error.outdated', retry: 'common.retry' },
  migration: {
    title: 'auth.accountMigration.title',
    message: 'auth.accountMigration.message',
    retry: 'auth.accountMigration.retry',
  },
} as const;

/** In place of the app, when it could not start. */
export function InitializationErrorView({
  onRetry,
  kind,
  onResume,
  resumeBusy = false,
}: InitializationErrorViewProps) {
  const { t } = useTranslation();
  const { containerStyles } = useTheme();
  const { title, message, retry } = TEXTS[kind ?? 'start'];
  return (
    <View style={containerStyles.container}>
      <Notice
        title={t(title)}
        message={t(message)}
        action={t(retry)}
        isBusy={resumeBusy}
        onAction={kind === 'outdated' ? startAnew : onRetry}
      >
        {kind === 'migration' && onResume ? (
          <IconTextButton title={t('auth.accountMigration.resume')} loading={resumeBusy} onPress={onResume} />
        ) : null}
      </Notice>
    </View>
  );
}
