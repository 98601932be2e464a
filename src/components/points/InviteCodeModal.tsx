import { Gift } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { TextField } from '@/components/shared/TextField';
import { useInviteCode } from '@/hooks/points/useInvitations';
import { useTranslation } from '@/i18n';
import { SPACING, useTheme } from '@/theme';

interface InviteCodeModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Takes a friend's code, or the message in which it came. */
export function InviteCodeModal({ visible, onClose }: InviteCodeModalProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const [typed, setTyped] = useState('');
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setTyped('');
  }
  const [claim, isClaiming] = useInviteCode(onClose);
  const submit = () => (typed.trim() ? claim(typed) : undefined);
  return (
    <AppModal visible={visible} onRequestClose={() => (isClaiming ? undefined : onClose())}>
      <DialogBody onClose={onClose} busy={isClaiming}>
        <View style={styles.icon}>
          <Gift size={56} weight="fill" color={palette.primary.main} />
        </View>
        <AppText heading preset="headingLarge" style={styles.text}>
          {t('points.invite.enterCode')}
        </AppText>
        <AppText color="secondary" style={styles.text}>
          {t('points.invite.enterDescription')}
        </AppText>
        <TextField
          label={t('points.invite.enterLabel')}
          placeholder={t('points.invite.enterPlaceholder')}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          editable={!isClaiming}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={submit}
        />
        <IconTextButton
          fullWidth
          title={t('points.invite.enterButton')}
          loading={isClaiming}
          disabled={!typed.trim()}
          onPress={submit}
        />
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  text: { textAlign: 'center', marginBottom: SPACING.xxs },
});
