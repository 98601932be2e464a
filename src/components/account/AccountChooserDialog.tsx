import { useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import { chooserState, type ChooserRequest } from '@/platform/accountChooser';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useThemedStyles, type Theme } from '@/theme';

const LONGEST_NAME = 20;

/** Shows the accounts that this device keeps, and makes new ones. */
export function AccountChooserDialog() {
  const request = useSyncExternalStore(chooserState.subscribe, chooserState.current);
  return (
    <AppModal visible={!!request} onRequestClose={() => request?.settle(null)}>
      {request ? <Chooser request={request} /> : null}
    </AppModal>
  );
}

function Chooser({ request: { accounts, settle } }: { request: ChooserRequest }) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const known = useAppSelector((state) => state.auth.profile?.name);
  const [name, setName] = useState(known ?? '');
  return (
    <DialogBody title={t('auth.device.title')} onClose={() => settle(null)}>
      <AppText color="secondary">{t('auth.device.text')}</AppText>
      {accounts.map((account) => (
        <PressableScale
          key={account.id}
          haptic="selection"
          onPress={() => settle(account)}
          style={styles.account}
        >
          <AppText preset="bodyMediumBold">{account.name}</AppText>
        </PressableScale>
      ))}
      <TextField
        label={t('profile.nickname')}
        placeholder={t('profile.nicknamePlaceholder')}
        autoComplete="name"
        autoCorrect={false}
        maxLength={LONGEST_NAME}
        value={name}
        onChangeText={setName}
      />
      <IconTextButton
        fullWidth
        title={t('common.create')}
        variant={accounts.length ? 'outline' : 'primary'}
        disabled={!name.trim()}
        onPress={() => settle({ name: name.trim() })}
      />
    </DialogBody>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    account: {
      minHeight: MIN_TOUCH_SIZE,
      padding: SPACING.md,
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: colors.ui.background.subtle,
    },
  });
