import { useRouter } from 'expo-router';
import { CaretRight, Gift, Medal, MonitorPlay, type Icon } from 'phosphor-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { PointCoin } from '@/assets/art/PointCoin';
import { useSignInPrompt } from '@/components/account/useSignInPrompt';
import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { Screen } from '@/components/shared/Screen';
import { getNextJstMidnight } from '@/constants/japanTime';
import { useAuthState } from '@/hooks/account/useAuthState';
import { usePointActions } from '@/hooks/points/usePointActions';
import { useStreakSummary } from '@/hooks/points/useStreakSummary';
import { useCountUp } from '@/hooks/ui/useCountUp';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { hasAds } from '@/platform/ads';
import { formatTime } from '@/services/shared/dates';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { InviteCodeModal } from './InviteCodeModal';
import { InviteSection } from './InviteSection';
import { PointGachaModal } from './PointGachaModal';
import { StreakInfoCard } from './StreakInfoCard';
import { VipBonusSection } from './VipBonusSection';

/** What the user owns, and every way to earn more. */
export function PointDetailScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const { ui } = useTheme().colors;
  const { isLoggedIn } = useAuthState();
  const { maxStreakDays } = useStreakSummary();
  const { rewards, gacha, ads, vipBonus, loginBonus } = usePointActions();
  const signIn = useSignInPrompt();
  const [isCodeAsked, setCodeAsked] = useState(false);

  const draws = rewards?.draws ?? 0;
  const canPlay = draws > 0 || ads.canWatch;
  return (
    <Screen contentStyle={styles.content}>
      <Balance points={gacha.balance} />
      <VipBonusSection {...vipBonus} />
      <StreakInfoCard
        streakDays={maxStreakDays}
        claimedDays={rewards?.loginCycle.claimedDays ?? []}
        today={rewards?.loginDay ?? null}
        {...loginBonus}
      />
      <View style={styles.tiles}>
        <Tile
          icon={Medal}
          title={t('points.history.gacha.title')}
          text={
            canPlay
              ? t('points.history.gacha.remainingSpins', { count: draws })
              : t('points.newDay', { time: formatTime(getNextJstMidnight()) })
          }
          disabled={!canPlay}
          onPress={gacha.open}
        />
        <Tile
          icon={hasAds ? MonitorPlay : Gift}
          title={t(hasAds ? 'points.watchAd' : 'points.extra.title')}
          text={
            rewards?.ads === 0 ? t('points.adInfo.limitReached') : t('points.adInfo.rewardRange', ads.reward)
          }
          disabled={!ads.canWatch || ads.isShowing}
          onPress={ads.show}
        />
      </View>
      <AppText heading preset="captionBold" color="secondary">
        {t('points.sections.getMore')}
      </AppText>
      <InviteSection
        isAnonymous={!isLoggedIn}
        onEnterInviteCode={() => setCodeAsked(true)}
        onRequireSignIn={signIn.ask}
      />
      <PressableScale onPress={() => router.push('/points/history')} style={styles.history}>
        <AppText preset="bodyMediumBold">{t('points.showHistory')}</AppText>
        <RTLFlip>
          <CaretRight size={IconSizes.xs} weight="bold" color={ui.text.primary} />
        </RTLFlip>
      </PressableScale>

      <PointGachaModal gacha={gacha} draws={draws} canWatchAd={ads.canWatch} />
      <InviteCodeModal visible={isCodeAsked} onClose={() => setCodeAsked(false)} />
      {signIn.prompt}
    </Screen>
  );
}

function Balance({ points }: { points: number }) {
  const { t } = useTranslation();
  const { nuvel, palette } = useTheme().colors;
  const { isLoading, initialized } = useAppSelector((state) => state.points);
  const shown = useCountUp(points, { enabled: initialized });
  const { fontScale } = useWindowDimensions();
  const size = Math.min(RING * Math.max(1, fontScale), useFrameSize().width - 2 * SPACING.md);
  const circle = { cx: size / 2, cy: size / 2, r: (size - RING_WIDTH) / 2, strokeWidth: RING_WIDTH };
  const around = 2 * Math.PI * circle.r;
  return (
    <View style={[styles.balance, { height: size }]}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...circle} fill="none" stroke={nuvel.blue} />
        {/* Its first quarter lies at the upper right. */}
        <Circle
          {...circle}
          fill="none"
          stroke={palette.primary.main}
          strokeDasharray={[around / 4, around]}
          transform={`rotate(-90 ${circle.cx} ${circle.cy})`}
        />
      </Svg>
      <PointCoin size={36} />
      <AppText preset="bodySmall" color="secondary">
        {t('points.pointsBalance')}
      </AppText>
      {isLoading ? (
        <ActivityIndicator size="large" color={palette.primary.main} />
      ) : (
        <AppText
          preset="displayLarge"
          accessibilityLabel={initialized ? `${formatNumber(points)} ${t('common.points')}` : undefined}
          adjustsFontSizeToFit
          numberOfLines={1}
        >
          {initialized ? formatNumber(shown) : '—'}
        </AppText>
      )}
    </View>
  );
}

interface TileProps {
  icon: Icon;
  title: string;
  text: string;
  disabled: boolean;
  onPress: () => void;
}

function Tile({ icon: Sign, title, text, disabled, onPress }: TileProps) {
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: ui.background.card }, disabled && styles.disabled]}
    >
      <Sign size={IconSizes.lg} weight="fill" color={palette.primary.main} />
      <AppText preset="bodyMediumBold">{title}</AppText>
      <AppText preset="bodySmall" color="secondary">
        {text}
      </AppText>
    </PressableScale>
  );
}

const RING = 216;
const RING_WIDTH = 14;

const styles = StyleSheet.create({
  content: { gap: SPACING.md },
  balance: { alignItems: 'center', justifyContent: 'center', gap: SPACING.xs },
  ring: { position: 'absolute' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: 150,
    minHeight: 80,
    gap: SPACING.xs,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.xl,
  },
  disabled: { opacity: 0.6 },
  history: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.md,
  },
});
