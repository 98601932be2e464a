import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import { chooserState, type ChooserRequest } from '@/platform/accountChooser';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useThemedStyles, type Theme } from '@/theme';

/** Shows the Google or Apple accounts of this device, and makes new ones. */
export function AccountChooserDialog() {
  const request = useSyncExternalStore(chooserState.subscribe, chooserState.current);
  return (
    <AppModal visible={!!request} onRequestClose={() => request?.settle(null)}>
      {request ? <Chooser request={request} /> : null}
    </AppModal>
  );
}

function Chooser({ request: { provider, accounts, settle } }: { request: ChooserRequest }) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const cancel = () => settle(null);
  return (
    <DialogBody title={t(`auth.${provider}SignIn`)} onClose={cancel}>
      {accounts.map((account) => (
        <PressableScale
          key={account.id}
          haptic="selection"
          onPress={() => settle(account)}
          style={styles.account}
        >
          <AppText preset="bodyMediumBold">{account.name}</AppText>
          <AppText preset="bodySmall" color="secondary">
            {account.email ?? t('common.noEmail')}
          </AppText>
        </PressableScale>
      ))}
      <View style={styles.fields}>
        <TextField
          label={t('profile.nickname')}
          autoComplete="name"
          autoCorrect={false}
          value={name}
          onChangeText={setName}
        />
        <TextField
          label={t('inquiry.email.placeholder')}
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          value={email}
          onChangeText={setEmail}
        />
      </View>
      <IconTextButton
        fullWidth
        title={t('common.create')}
        variant={accounts.length ? 'outline' : 'primary'}
        disabled={!name.trim()}
        onPress={() => settle({ name: name.trim(), email: email.trim() || null })}
      />
    </DialogBody>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    account: {
      minHeight: MIN_TOUCH_SIZE,
      padding: SPACING.md,
      gap: SPACING.xxs,
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: colors.ui.background.subtle,
    },
    fields: { gap: SPACING.sm },
  });
