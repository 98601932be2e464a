import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { chooserState, type ChooserRequest } from '@/platform/accountChooser';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

/** Shows the Google or Apple accounts of this device, and makes new ones. */
export function AccountChooserDialog() {
  const request = useSyncExternalStore(chooserState.subscribe, chooserState.current);
  return request ? <Chooser request={request} /> : null;
}

function Chooser({ request: { provider, accounts, settle } }: { request: ChooserRequest }) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const cancel = () => settle(null);
  return (
    <AppModal visible animationType="slide" onRequestClose={cancel}>
      <DialogBody onClose={cancel}>
        <Text accessibilityRole="header" style={styles.title}>
          {t(`auth.${provider}SignIn`)}
        </Text>
        {accounts.map((account) => (
          <PressableScale
            key={account.id}
            haptic="selection"
            onPress={() => settle(account)}
            style={styles.account}
          >
            <Text style={styles.name}>{account.name}</Text>
            <Text style={styles.email}>{account.email ?? t('common.noEmail')}</Text>
          </PressableScale>
        ))}
        <View style={styles.fields}>
          <Field label={t('profile.nickname')} autoComplete="name" value={name} onChangeText={setName} />
          <Field
            label={t('inquiry.email.placeholder')}
            autoComplete="email"
            autoCapitalize="none"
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
    </AppModal>
  );
}

function Field({ label, ...props }: TextInputProps & { label: string }) {
  const { colors, mode } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <TextInput
      accessibilityLabel={label}
      placeholder={label}
      placeholderTextColor={colors.ui.text.secondary}
      selectionColor={colors.palette.primary.main}
      keyboardAppearance={mode}
      autoCorrect={false}
      style={styles.field}
      {...props}
    />
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    title: { ...typography.preset.headingMedium, color: colors.ui.text.primary },
    account: {
      minHeight: MIN_TOUCH_SIZE,
      padding: SPACING.md,
      gap: SPACING.xxs,
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: colors.ui.background.subtle,
    },
    name: { ...typography.preset.bodyMediumBold, color: colors.ui.text.primary },
    email: { ...typography.preset.bodySmall, color: colors.ui.text.secondary },
    fields: { gap: SPACING.sm },
    field: {
      ...typography.preset.bodyMedium,
      // A fixed line height sets the letters off centre in a field.
      lineHeight: undefined,
      minHeight: MIN_TOUCH_SIZE,
      paddingHorizontal: SPACING.md,
      borderRadius: BORDER_RADIUS.md,
      borderWidth: 1,
      borderColor: colors.ui.border,
      color: colors.ui.text.primary,
    },
  });
