import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { HeartBurst } from '@/components/shared/HeartBurst';
import { formatNumber } from '@/i18n/numbers';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { BORDER_RADIUS, enterPop, SPACING, useTheme } from '@/theme';

const DURATION_MS = 1150;
const STAGE = 200;

/** In within 140 ms, out in the last 360. */
const fade = motion({
  animationName: {
    '0%': { opacity: 0 },
    '12%': { opacity: 1 },
    '69%': { opacity: 1 },
    '100%': { opacity: 0 },
  },
  animationDuration: DURATION_MS,
  animationTimingFunction: 'linear',
  animationFillMode: 'forwards',
});
const rise = motion({
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: -72 }] } },
  animationDelay: 140,
  animationDuration: DURATION_MS - 140,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'forwards',
});

interface GiftSentCelebrationProps {
  /** What the gift has added to the bond. */
  intimacyBonus: number;
  /** In what they have come closer, by the name that the gift was chosen by. */
  axis: string;
  onFinish: () => void;
}

/** Lies over the whole chat for a moment, and lets every touch through. For a new gift, mount a new one. */
export function GiftSentCelebration({ intimacyBonus, axis, onFinish }: GiftSentCelebrationProps) {
  const { palette, ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    const timer = setTimeout(() => finish(), DURATION_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.layer}>
      <View style={styles.stage}>
        <HeartBurst x={STAGE / 2} y={STAGE / 2} />
        {intimacyBonus > 0 ? (
          <AnimatedView style={[styles.above, fade]}>
            <AnimatedView style={reducedMotion ? undefined : rise}>
              <AnimatedView
                entering={reducedMotion ? undefined : enterPop()}
                style={[styles.bonus, { backgroundColor: ui.background.paper }]}
              >
                <AppText preset="display" style={{ color: palette.error.text }}>
                  {formatNumber(intimacyBonus, { signed: true })}
                </AppText>
                <AppText preset="captionBold">{axis}</AppText>
              </AnimatedView>
            </AnimatedView>
          </AnimatedView>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    // Above the composer, and below the face.
    paddingBottom: 72,
    pointerEvents: 'none',
  },
  stage: { width: STAGE, height: STAGE, alignItems: 'center', justifyContent: 'center' },
  // The heart is below it.
  above: { position: 'absolute', bottom: STAGE - 44 },
  bonus: {
    alignItems: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.xl,
  },
});
