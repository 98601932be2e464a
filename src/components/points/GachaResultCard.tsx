import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GachaCoin } from '@/assets/art/GachaArt';
import { AppText } from '@/components/shared/AppText';
import { useCountUp } from '@/hooks/ui/useCountUp';
import { useTranslation } from '@/i18n';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import type { GachaResult, GachaResultType } from '@/rules/points/gacha';
import { SPACING, useTheme, type Theme } from '@/theme';

import { Confetti } from './Confetti';

/** Nobody who has won something reads that they have missed. */
export const gachaName = (type: GachaResultType) =>
  `points.history.gacha.${type === 'miss' ? 'small' : type}` as const;

const PIECES: Partial<Record<GachaResultType, number>> = { megaJackpot: 90, jackpot: 36 };

export const gachaColor = ({ colors }: Theme, type: GachaResultType): string =>
  ({
    megaJackpot: colors.features.rarity.legendary.text,
    jackpot: colors.palette.secondary.text,
    normal: colors.palette.primary.text,
    miss: colors.ui.text.secondary,
  })[type];

const at = (scale: number, turn: number) => ({ transform: [{ scale }, { rotate: `${turn}deg` }] });
const popIn = motion({
  animationName: { '0%': at(0, 0), '55%': at(1.12, 380), '100%': at(1, 360) },
  animationDuration: 400,
  animationTimingFunction: 'ease-out',
});

/** What was won: its coin pops up, and the points count up. */
export function GachaResultCard({ result: { points, type } }: { result: GachaResult }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const color = gachaColor(theme, type);
  const reducedMotion = useReducedMotion();
  const [target, setTarget] = useState(0);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTarget(points));
    return () => cancelAnimationFrame(frame);
  }, [points]);
  const shown = useCountUp(target, { durationMs: 900 });
  const pieces = PIECES[type];
  return (
    <View style={styles.card}>
      {pieces ? <Confetti pieces={pieces} /> : null}
      <AnimatedView style={[styles.disc, { backgroundColor: `${color}15` }, !reducedMotion && popIn]}>
        <GachaCoin type={type} size={80} />
      </AnimatedView>
      {/* Read out once, and not while it counts. */}
      <AppText
        preset="display"
        accessibilityLabel={t('points.history.gacha.earnedPoints', { points })}
        style={[styles.points, { color }]}
      >
        {t('points.history.gacha.earnedPoints', { points: shown })}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 200, alignItems: 'center', justifyContent: 'center', gap: SPACING.md },
  disc: { width: 112, height: 112, alignItems: 'center', justifyContent: 'center', borderRadius: 56 },
  points: { textAlign: 'center' },
});
