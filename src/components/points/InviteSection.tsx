import {
  CheckCircle,
  Clock,
  Copy,
  Gift,
  ShareNetwork,
  Ticket,
  Users,
  type Icon,
} from 'phosphor-react-native';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AuthButtons } from '@/components/account/AuthButtons';
import { AppText } from '@/components/shared/AppText';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Loaded } from '@/components/shared/Loaded';
import { isHosted } from '@/constants/backEnd';
import { MAX_INVITE_COUNT } from '@/constants/economy';
import type { Invitations } from '@/domain/points/manageInvite';
import { shareInvitation } from '@/domain/points/shareInvitation';
import { useInvitations } from '@/hooks/points/useInvitations';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { copyText } from '@/platform/clipboard';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { PointsSectionCard, PointsSectionHeader } from './PointsSection';

interface InviteSectionProps {
  /** Only who has linked their account can invite, and be invited. */
  isAnonymous?: boolean;
  onEnterInviteCode: () => void;
  onRequireSignIn: () => void;
}

/** The user's own code for friends, what it has brought, and the way to enter that of a friend. */
export function InviteSection({
  isAnonymous = false,
  onEnterInviteCode,
  onRequireSignIn,
}: InviteSectionProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const invitations = useInvitations();
  return (
    <PointsSectionCard>
      <PointsSectionHeader
        title={t('points.invite.title')}
        description={t(`points.invite.${isHosted() ? 'description' : 'onThisDevice'}`)}
      />
      {isAnonymous ? (
        <>
          <AppText color="secondary">{t('points.invite.signInRequired')}</AppText>
          <AuthButtons onPress={onRequireSignIn} />
        </>
      ) : invitations.isLoading ? (
        <ActivityIndicator color={palette.primary.main} />
      ) : (
        <Loaded from={invitations}>
          {(data) => <OwnCode invitations={data} onEnterInviteCode={onEnterInviteCode} />}
        </Loaded>
      )}
    </PointsSectionCard>
  );
}

interface OwnCodeProps {
  invitations: Invitations;
  onEnterInviteCode: () => void;
}

function OwnCode({ invitations, onEnterInviteCode }: OwnCodeProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { palette, ui } = theme.colors;
  const { inviteCode, inviteStats, hasClaimedInviteBonus } = invitations;
  const { totalInvites, pointsEarned } = inviteStats;
  const icon = (variant?: 'secondary') => ({
    size: buttonSizeTokens.compact.iconSize,
    color: getButtonContentColor(theme, variant, !inviteCode && !variant),
  });

  const [copy] = useAction(() => copyText(inviteCode!), {
    succeeded: ['points.invite.yourCode', 'points.invite.copied'],
  });
  const [share, isSharing] = useAction(() => shareInvitation(inviteCode!));

  return (
    <>
      <View style={[styles.panel, { backgroundColor: ui.background.subtle }]}>
        <AppText preset="caption" color="secondary">
          {t('points.invite.yourCode')}
        </AppText>
        <View style={styles.codeRow}>
          <AppText selectable preset="headingLarge" style={styles.code}>
            {inviteCode ?? '---'}
          </AppText>
          <IconTextButton
            testID="invite-copy-button"
            title={t('points.invite.copyCode')}
            size="compact"
            leftIcon={<Copy {...icon()} />}
            disabled={!inviteCode}
            onPress={copy}
          />
        </View>
        {isHosted() ? (
          <IconTextButton
            testID="invite-share-button"
            fullWidth
            title={t('points.invite.share.shareButton')}
            size="compact"
            leftIcon={<ShareNetwork {...icon()} />}
            disabled={!inviteCode || isSharing}
            onPress={share}
          />
        ) : null}
      </View>
      <View style={styles.counters}>
        <Counter
          icon={Users}
          label={t('points.invite.stats.invitesSent')}
          value={`${totalInvites}/${MAX_INVITE_COUNT}`}
        />
        <Counter
          icon={Gift}
          label={t('points.invite.stats.pointsEarned')}
          value={formatNumber(pointsEarned)}
        />
        <Counter
          icon={Clock}
          label={t('points.invite.stats.remainingSlots')}
          value={String(MAX_INVITE_COUNT - totalInvites)}
        />
      </View>
      {hasClaimedInviteBonus ? (
        <View accessible style={styles.claimed}>
          <CheckCircle size={IconSizes.md} weight="fill" color={palette.success.text} />
          <AppText preset="bodyMediumBold">{t('points.invite.success.claimed')}</AppText>
        </View>
      ) : (
        <IconTextButton
          testID="invite-enter-code-button"
          fullWidth
          title={t('points.invite.enterCode')}
          variant="secondary"
          leftIcon={<Ticket {...icon('secondary')} />}
          onPress={onEnterInviteCode}
        />
      )}
    </>
  );
}

function Counter({ icon: Sign, label, value }: { icon: Icon; label: string; value: string }) {
  const { text } = useTheme().colors.palette.primary;
  const { fontScale } = useWindowDimensions();
  return (
    <View accessible style={[styles.counter, { flexBasis: 70 * fontScale }]}>
      <Sign size={IconSizes.md} color={text} />
      <AppText preset="caption" color="secondary" style={styles.label}>
        {label}
      </AppText>
      <AppText preset="headingSmall">{value}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: SPACING.sm, padding: SPACING.md, borderRadius: BORDER_RADIUS.lg },
  codeRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.sm,
  },
  code: { flexShrink: 1, minWidth: 0, letterSpacing: 2 },
  // Below one another where large type leaves no room for them.
  counters: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  counter: { flexGrow: 1, alignItems: 'center', gap: SPACING.xxs },
  label: { flexGrow: 1, textAlign: 'center' },
  claimed: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.sm },
});
