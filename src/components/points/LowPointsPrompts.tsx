import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { NoPointsModal } from '@/components/shared/NoPointsModal';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { getClaimSalvageFreePointsUseCase } from '@/domain/points/claimSalvageFreePoints';
import { emptyBalance, noteLowPointsHelp, type LowPointsHelp } from '@/domain/points/lowPointsHelp';
import { useAccount } from '@/hooks/account/useAccount';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { posthog } from '@/platform/productAnalytics';
import { SALVAGE_FREE_POINTS } from '@/rules/points/salvage';
import { selectPoints } from '@/state/selectors';
import { useAppSelector } from '@/state/store';
import { SPACING, useTheme } from '@/theme';

/** Comes up when the balance is used up. */
export function NoPointsPrompt({ onClose }: { onClose: () => void }) {
  const router = useRouter();
  const account = useAccount();
  return (
    <NoPointsModal
      visible
      onClose={() => {
        if (account) emptyBalance.leave(account);
        onClose();
      }}
      onNavigateToPoints={() => router.push('/points')}
    />
  );
}

interface LowPointsPromptProps {
  data: { help: LowPointsHelp };
  onClose: () => void;
}

const MINUTE = 60_000;

/** Comes up when the balance is low: with free points, now and then, and always with the other ways to earn some. */
export function LowPointsPrompt({ data: { help }, onClose }: LowPointsPromptProps) {
  const { hasGift, cooldown } = help;
  const { t } = useTranslation();
  const { success } = useTheme().colors.palette;
  const router = useRouter();
  const account = useAccount();
  const points = useAppSelector(selectPoints);

  const noteShown = useEffectEvent(() => {
    if (account) void noteLowPointsHelp(account);
    void posthog.capture('salvage_modal_shown', { current_points: points });
    const mode = hasGift ? 'free' : 'none';
    void posthog.capture('salvage_mode_determined', { mode, in_cooldown: cooldown > 0 });
  });
  useEffect(() => noteShown(), []);

  const [claim, isClaiming] = useAction(
    async (owner) => {
      const gift = await getClaimSalvageFreePointsUseCase().execute(owner);
      void posthog.capture('salvage_free_claimed', gift);
      return gift;
    },
    {
      failed: 'common.error.points.addFailed',
      succeeded: ['points.insufficient.freeClaimedTitle', 'points.insufficient.freeClaimedMessage'],
      done: onClose,
    },
  );
  const minutes = Math.ceil(cooldown / MINUTE);

  return (
    <AppModal onRequestClose={onClose}>
      <DialogBody
        placement="center"
        title={t(hasGift ? 'points.insufficient.freeTitle' : 'points.getMore')}
        onClose={onClose}
      >
        <View aria-hidden style={styles.coin}>
          <PointsIcon size={64} />
        </View>
        {hasGift ? (
          <>
            <AppText style={styles.text}>{t('points.insufficient.freeDescription')}</AppText>
            <AppText preset="display" style={[styles.text, { color: success.text }]}>
              {`${formatNumber(SALVAGE_FREE_POINTS, { signed: true })} ${t('points.purchase.pointsUnit')}`}
            </AppText>
          </>
        ) : null}
        <AppText color="secondary" style={styles.text}>
          {t('points.insufficient.currentBalance', { points })}
        </AppText>
        {!hasGift && minutes ? (
          <AppText color="secondary" style={styles.text}>
            {t('points.insufficient.cooldownTimer', {
              hours: Math.floor(minutes / 60),
              minutes: minutes % 60,
            })}
          </AppText>
        ) : null}
        {hasGift ? (
          <IconTextButton title={t('points.insufficient.claimFree')} loading={isClaiming} onPress={claim} />
        ) : null}
        <IconTextButton
          title={t('points.insufficient.otherMethods')}
          variant={hasGift ? 'secondary' : 'primary'}
          onPress={() => {
            onClose();
            router.push('/points');
          }}
        />
        <IconTextButton title={t('common.cancel')} variant="ghost" onPress={onClose} />
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  coin: { alignItems: 'center', paddingTop: SPACING.sm },
  text: { textAlign: 'center' },
});
