import { View } from 'react-native';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';

interface InitializationErrorViewProps {
  onRetry: () => void;
  /** "migration": an account could not be carried over. */
  kind?: string;
  onResume?: () => void;
  resumeBusy?: boolean;
}

const TEXTS = {
  start: { title: 'common.error.title', message: 'common.error.unexpected', retry: 'common.retry' },
  transfer: {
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
  const isTransfer = kind === 'migration';
  const { title, message, retry } = TEXTS[isTransfer ? 'transfer' : 'start'];
  return (
    <View style={containerStyles.container}>
      <Notice title={t(title)} message={t(message)} action={t(retry)} isBusy={resumeBusy} onAction={onRetry}>
        {isTransfer && onResume ? (
          <IconTextButton title={t('auth.accountMigration.resume')} loading={resumeBusy} onPress={onResume} />
        ) : null}
      </Notice>
    </View>
  );
}
