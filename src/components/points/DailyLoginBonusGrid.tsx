import { Check, Crown, Gift, Sparkle } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import {
  DAILY_LOGIN_BONUS_CYCLE_LENGTH,
  DAILY_LOGIN_BONUS_REWARDS,
  type DailyLoginBonusReward,
} from '@/rules/points/dailyLoginBonus';
import { applyStreakMultiplier } from '@/rules/points/streakMultiplier';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

const GAP = 8;
const LEAST_WIDTH = 44;
/** All of them fill their rows with twelve days. */
const COLUMNS = [6, 4, 3, 2];

/** How many days stand side by side, and how large each is. */
function layOutDays(width: number, fontScale: number) {
  const scale = Math.max(1, fontScale);
  const widthOf = (columns: number) => Math.floor((width - GAP * (columns - 1)) / columns);
  const columns = COLUMNS.find((count) => widthOf(count) >= LEAST_WIDTH * scale) ?? 1;
  return { columns, width: widthOf(columns), height: Math.ceil(80 * scale) };
}

interface DailyLoginBonusGridProps {
  claimedDays: readonly number[];
  /** The day that can be claimed. */
  claimableDay: number | null;
  onClaim: () => void;
  streakMultiplier: number;
}

/** The twelve days of the cycle: those claimed, today's, and those to come. */
export function DailyLoginBonusGrid({
  claimedDays,
  claimableDay,
  onClaim,
  streakMultiplier,
}: DailyLoginBonusGridProps) {
  const { fontScale } = useWindowDimensions();
  const frame = useFrameSize();
  const [width, setWidth] = useState(frame.width - 2 * SPACING.xl);
  const { columns: _, ...cell } = layOutDays(width, fontScale);
  return (
    <View style={styles.grid} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {DAILY_LOGIN_BONUS_REWARDS.map((reward) => (
        <DayCell
          key={reward.day}
          reward={reward}
          amount={applyStreakMultiplier(reward.amount, streakMultiplier)}
          status={
            claimedDays.includes(reward.day)
              ? 'claimed'
              : reward.day === claimableDay
                ? 'claimable'
                : 'upcoming'
          }
          size={cell}
          onPress={onClaim}
        />
      ))}
    </View>
  );
}

interface DayCellProps {
  reward: DailyLoginBonusReward;
  /** With the streak in it. */
  amount: number;
  status: 'claimed' | 'claimable' | 'upcoming';
  size: { width: number; height: number };
  onPress: () => void;
}

const pulse = motion({
  animationName: {
    '0%': { opacity: 0.9, transform: [{ scale: 1 }] },
    '50%': { opacity: 0.25, transform: [{ scale: 0.94 }] },
    '100%': { opacity: 0.9, transform: [{ scale: 1 }] },
  },
  animationDuration: 1600,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

const turned = (scale: number, degrees: number) => ({
  transform: [{ scale }, { rotate: `${degrees}deg` }],
});
const stampIn = motion({
  animationName: { '0%': turned(0, -25), '50%': turned(1.2, -10), '100%': turned(1, -12) },
  animationDuration: 350,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'forwards',
});

function DayCell({ reward, amount, status, size, onPress }: DayCellProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  const { day, isContinuation, isBonus, isMax } = reward;
  const { main, contrast, text } = palette.primary;
  const isSpecial = isContinuation || isBonus || isMax;
  const isClaimable = status === 'claimable';
  const isClaimed = status === 'claimed';
  const Sign = isMax ? Crown : isBonus ? Gift : isClaimed ? Check : Sparkle;
  const label = [
    t('points.dailyLoginBonus.progressLabel', { day, total: DAILY_LOGIN_BONUS_CYCLE_LENGTH }),
    `${formatNumber(amount)} ${t('points.purchase.pointsUnit')}`,
    isBonus && t('points.dailyLoginBonus.bonusTag'),
    isMax && t('points.dailyLoginBonus.maxTag'),
    isClaimed && t('points.dailyLoginBonus.claimedButton'),
  ];
  return (
    <PressableScale
      accessibilityRole="button"
      accessibilityLabel={label.filter(Boolean).join(', ')}
      accessibilityState={{ disabled: !isClaimable }}
      disabled={!isClaimable}
      onPress={onPress}
      style={[
        styles.cell,
        size,
        {
          borderWidth: isClaimable ? 2.5 : 1.5,
          borderColor: isClaimable || isClaimed || isSpecial ? main : ui.border,
          backgroundColor: isClaimed || isSpecial ? `${main}18` : ui.background.paper,
        },
      ]}
    >
      {isClaimable && !reducedMotion ? (
        <AnimatedView style={[styles.glow, { borderColor: main }, pulse]} />
      ) : null}
      <AppText
        preset="caption"
        numberOfLines={1}
        style={[
          styles.badge,
          isClaimable
            ? { backgroundColor: main, color: contrast }
            : { backgroundColor: ui.background.default, color: ui.text.secondary },
        ]}
      >
        {day}
      </AppText>
      <AnimatedView
        style={[
          styles.circle,
          { backgroundColor: isClaimed ? main : isClaimable ? `${main}22` : ui.background.default },
          isClaimed && turned(1, -12),
          isClaimed && !reducedMotion && stampIn,
        ]}
      >
        <Sign
          size={IconSizes.xs}
          weight="bold"
          color={isClaimed ? contrast : isClaimable ? text : ui.text.disabled}
        />
      </AnimatedView>
      <AppText
        preset="captionBold"
        numberOfLines={1}
        style={{ color: status === 'upcoming' ? ui.text.secondary : text }}
      >
        {formatNumber(amount, { signed: true })}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: GAP },
  cell: { alignItems: 'center', justifyContent: 'space-evenly', borderRadius: BORDER_RADIUS.sm },
  glow: {
    position: 'absolute',
    inset: 1,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.sm,
    pointerEvents: 'none',
  },
  badge: {
    minWidth: 22,
    paddingHorizontal: SPACING.xs,
    borderRadius: BORDER_RADIUS.xs,
    overflow: 'hidden',
    textAlign: 'center',
  },
  circle: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
