import { CheckCircle, Sparkle, User } from 'phosphor-react-native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { IndeterminateProgressBar } from '@/components/pictures/IndeterminateProgressBar';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { ScreenFrame } from '@/components/shared/ScreenFrame';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { AnimatedView, enter, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { Picture } from '@/platform/picture';
import { BORDER_RADIUS, enterFromBelow, SPACING, useTheme } from '@/theme';

const GENERATING_STAGES = ['name', 'personality', 'greeting'] as const;
const GENERATING_STAGE_INTERVAL_MS = 2800;

/** Shown while a character is being written. The stages follow the clock: nobody knows how far it is. */
export function QuickGeneratingScreen({ avatarUrl }: { avatarUrl?: string | null }) {
  const { t } = useTranslation();
  const title = t('character.quickCreate.generating.title');
  const [stage, setStage] = useState(0);
  useEffect(() => {
    const next = (index: number) => Math.min(index + 1, GENERATING_STAGES.length - 1);
    const timer = setInterval(() => setStage(next), GENERATING_STAGE_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <ScreenFrame contentStyle={styles.page}>
      <View
        accessible
        role="progressbar"
        aria-live="polite"
        aria-label={`${title} ${t(`character.quickCreate.generating.stages.${GENERATING_STAGES[stage]!}`)}`}
        style={styles.whole}
      >
        <Stage avatarUrl={avatarUrl} />
        <AppText preset="headingLarge" style={styles.centred}>
          {title}
        </AppText>
        <AppText color="secondary" style={styles.centred}>
          {t('character.quickCreate.generating.subtitle')}
        </AppText>
        <Card style={styles.stages}>
          {GENERATING_STAGES.map((name, index) => (
            <StageRow
              key={name}
              text={t(`character.quickCreate.generating.stages.${name}`)}
              state={index < stage ? 'done' : index === stage ? 'active' : 'pending'}
            />
          ))}
          <IndeterminateProgressBar label={title} />
        </Card>
        <AnimatedView entering={enterFromBelow(8)} style={styles.cat}>
          <GuideCat pose="create" />
        </AnimatedView>
      </View>
    </ScreenFrame>
  );
}

interface StageRowProps {
  text: string;
  state: 'done' | 'active' | 'pending';
}

function StageRow({ text, state }: StageRowProps) {
  const { palette, ui } = useTheme().colors;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {state === 'done' ? (
          <AnimatedView entering={enter('fade', 0, 240)}>
            <CheckCircle size={22} weight="fill" color={palette.primary.main} />
          </AnimatedView>
        ) : state === 'active' ? (
          <ActivityIndicator size="small" color={palette.primary.main} />
        ) : (
          <View style={[styles.hollow, { borderColor: ui.border }]} />
        )}
      </View>
      <AppText
        preset={state === 'active' ? 'bodyMediumBold' : 'bodyMedium'}
        color={state === 'active' ? undefined : 'secondary'}
        style={styles.rest}
      >
        {text}
      </AppText>
    </View>
  );
}

const turning = (degrees: number) =>
  motion({
    animationName: {
      from: { transform: [{ rotate: '0deg' }] },
      to: { transform: [{ rotate: `${degrees}deg` }] },
    },
    animationDuration: 12_000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  });
const breathing = (from: object, to: object) =>
  motion({
    animationName: { from, to },
    animationDuration: 1600,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  });

const RING = turning(360);
const SPARKLES = turning(-540);
const SMALL = { opacity: 0.55, transform: [{ scale: 0.92 }] };
const HALO = breathing(SMALL, { opacity: 1, transform: [{ scale: 1.04 }] });
const LOW = { transform: [{ translateY: 3 }] };
const FLOATING = breathing(LOW, { transform: [{ translateY: -3 }] });

/** The character's face, with something going on around it. */
function Stage({ avatarUrl }: { avatarUrl?: string | null }) {
  const { palette, nuvel, ui } = useTheme().colors;
  const isStill = useReducedMotion();
  // On small phones the text below it is seen too.
  const size = Math.min(248, useFrameSize().height * 0.3);
  const { main } = palette.primary;
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <AnimatedView style={[styles.halo, { backgroundColor: nuvel.lavender }, isStill ? SMALL : HALO]} />
      <AnimatedView style={[styles.ring, { borderColor: main }, !isStill && RING]} />
      <AnimatedView style={[StyleSheet.absoluteFill, !isStill && SPARKLES]}>
        <Sparkle size={24} weight="fill" color={main} style={styles.top} />
        <Sparkle size={18} weight="fill" color={main} style={styles.end} />
        <Sparkle size={13} weight="fill" color={main} style={styles.start} />
      </AnimatedView>
      <AnimatedView
        style={[
          styles.avatar,
          { borderColor: ui.background.card, backgroundColor: ui.background.card },
          isStill ? LOW : FLOATING,
        ]}
      >
        {avatarUrl ? (
          <Picture address={avatarUrl} aspectRatio={1} />
        ) : (
          <User size={48} color={ui.text.secondary} />
        )}
      </AnimatedView>
    </View>
  );
}

/** In the middle, this far from the edges. */
const within = (inset: `${number}%`) =>
  ({
    position: 'absolute',
    top: inset,
    bottom: inset,
    start: inset,
    end: inset,
    borderRadius: BORDER_RADIUS.pill,
  }) as const;

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  whole: { width: '100%', maxWidth: 360, alignSelf: 'center', alignItems: 'center', gap: SPACING.sm },
  halo: within('6.5%'),
  ring: { ...within('2.5%'), borderWidth: 1.5, borderStyle: 'dashed', opacity: 0.4 },
  top: { position: 'absolute', top: 0, start: '45%' },
  end: { position: 'absolute', bottom: '16%', end: '5%' },
  start: { position: 'absolute', bottom: '13%', start: '8%' },
  avatar: {
    ...within('20%'),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    overflow: 'hidden',
  },
  centred: { textAlign: 'center' },
  stages: { alignSelf: 'stretch', marginTop: SPACING.sm, borderRadius: BORDER_RADIUS.xl },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  hollow: { width: 18, height: 18, borderRadius: 9, borderWidth: 2 },
  rest: { flex: 1 },
  cat: { width: 72, height: 76 },
});
