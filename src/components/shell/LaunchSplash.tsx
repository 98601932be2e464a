import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { LoadingDotsAnimation } from '@/components/shared/LoadingDotsAnimation';
import { afterFirstCards } from '@/hooks/shell/firstCards';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { getColors } from '@/theme';

import { LaunchPicture, PICTURE_MS } from './LaunchPicture';
import { Wordmark } from './Wordmark';

const PATIENCE_MS = 1200;
const EXIT_MS = 450;

const curve = cubicBezier(0.65, 0, 0.35, 1);
const PULSE = motion({
  animationName: {
    from: { transform: [{ scale: 1 }] },
    '50%': { transform: [{ scale: 1.04 }] },
    to: { transform: [{ scale: 1 }] },
  },
  animationDuration: 500,
  animationDelay: 800,
  animationTimingFunction: curve,
});
const EXIT = motion({
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: EXIT_MS,
  transitionTimingFunction: curve,
});

export interface LaunchSplashProps {
  /** There is something to show beneath: the app, or why it can't start. */
  ready: boolean;
  onLayout: () => void;
  onFinished: () => void;
}

/** Takes over from the phone's own launch picture, and leaves once the app is ready and Home has its cards. */
export function LaunchSplash({ ready, onLayout, onFinished }: LaunchSplashProps) {
  // As the phone's picture does, it follows the system and not the theme that the user chose.
  const colors = getColors(useColorScheme() === 'dark' ? 'dark' : 'light').brand.sakura;
  const reducedMotion = useReducedMotion();
  const [isStill] = useState(reducedMotion);
  const [isDrawn, setDrawn] = useState(isStill);
  const [isLate, setLate] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isWaiting = isDrawn && !isLeaving;

  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true), PICTURE_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => (isDrawn && ready ? afterFirstCards(() => setLeaving(true)) : undefined), [isDrawn, ready]);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const finish = useEffectEvent(onFinished);
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => finish(), EXIT_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return (
    <AnimatedView
      accessible
      role="img"
      aria-label="KOVANI"
      onLayout={onLayout}
      style={[
        styles.splash,
        EXIT,
        { backgroundColor: colors.background },
        isLeaving && styles.leaving,
        isLeaving && !isStill && styles.growing,
      ]}
    >
      <LaunchPicture colors={colors} still={isStill} />
      <AnimatedView style={isStill ? undefined : PULSE}>
        <Wordmark color={colors.wordmark} />
      </AnimatedView>
      <View style={styles.hint}>{isWaiting && isLate ? <LoadingDotsAnimation size={56} /> : null}</View>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  splash: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    opacity: 1,
    transform: [{ scale: 1 }],
  },
  leaving: { opacity: 0, pointerEvents: 'none' },
  growing: { transform: [{ scale: 1.08 }] },
  hint: { position: 'absolute', top: '50%', marginTop: 41 },
});
