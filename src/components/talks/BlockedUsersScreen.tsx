import { User } from 'phosphor-react-native';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PageList } from '@/components/shared/PageList';
import { Screen } from '@/components/shared/Screen';
import { useBlockActions } from '@/hooks/home/useBlockActions';
import { useBlockedUsers } from '@/hooks/talks/useBlockedUsers';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import type { BlockedUser } from '@/rules/home/blockedUser';
import { formatDay } from '@/services/shared/dates';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

/** Whose characters the user doesn't want to see. */
export function BlockedUsersScreen() {
  const { t } = useTranslation();
  const blocked = useBlockedUsers();
  const { handleUnblockUser } = useBlockActions();
  const { onUnblock } = useSteady({
    onUnblock: (id: string, nickname: string) => void handleUnblockUser(id, nickname),
  });
  const rowProps = useMemo(() => ({ onUnblock }), [onUnblock]);
  return (
    <Screen scrolls={false}>
      <PageList
        from={blocked}
        row={BlockedUserRow}
        rowProps={rowProps}
        keyOf={({ blockedUserId }) => blockedUserId}
        empty={t('settings.block.empty')}
      />
    </Screen>
  );
}

interface BlockedUserRowProps {
  item: BlockedUser;
  onUnblock: (id: string, nickname: string) => void;
}

const BlockedUserRow = memo(function BlockedUserRow({ item, onUnblock }: BlockedUserRowProps) {
  const { t } = useTranslation();
  const { background, border, text } = useTheme().colors.ui;
  const name = item.blockedNickname || t('common.anonymousUser');
  return (
    <View style={[styles.row, { borderColor: border }]}>
      <View style={[styles.figure, { backgroundColor: background.disabled }]}>
        <User size={20} color={text.secondary} />
      </View>
      <View style={styles.texts}>
        <AppText preset="bodyMediumBold">{name}</AppText>
        <AppText preset="caption" color="secondary">
          {t('settings.block.blockedAt', { date: formatDay(item.blockedAt) })}
        </AppText>
      </View>
      <IconTextButton
        title={t('settings.block.unblock')}
        accessibilityLabel={`${name}: ${t('settings.block.unblock')}`}
        variant="outline"
        size="compact"
        haptic="light"
        onPress={() => onUnblock(item.blockedUserId, name)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    paddingBottom: SPACING.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  figure: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.lg,
  },
  texts: { flex: 1 },
});
