import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GuideCat, type GuideCatPose } from '@/assets/art/GuideCat';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { AnimatedView, motion } from '@/platform/animated';
import { announce } from '@/platform/announce';
import { isRightToLeft } from '@/platform/direction';
import { useReducedMotion } from '@/platform/motion';
import { BORDER_RADIUS, enterFromBelow, MOTION_DURATION, SPACING, useTheme } from '@/theme';

import { AppText } from './AppText';
import { BackButton } from './BackButton';
import { IconTextButton } from './IconTextButton';
import { Ornament } from './Ornament';
import { ScreenFrame } from './ScreenFrame';

/** The second tap of a double one was meant for the step before. */
const DOUBLE_TAP_MS = 300;

interface StepButton {
  title: string;
  accessibilityLabel?: string;
  onPress: () => unknown;
  disabled?: boolean;
  loading?: boolean;
}

interface StepScreenProps {
  /** Counted from 1. */
  step: number;
  steps: number;
  title?: string;
  description?: string;
  /** The cat beside the title. */
  guide?: GuideCatPose;
  /** The way on. */
  next: StepButton;
  /** The way back, or past all steps. */
  other?: StepButton;
  /** To the step before, where `other` leads somewhere else. */
  onBack?: () => void;
  /** Above the title of every step. */
  banner?: ReactNode;
  /** Beside the buttons, where it is seen without scrolling. */
  note?: string;
  /** Off where nothing stands above the screen. */
  header?: boolean;
  children: ReactNode;
}

/** One of several steps on the way to something. It needs no navigator around it. */
export function StepScreen({
  step,
  steps,
  title,
  description,
  guide,
  next,
  other,
  onBack,
  banner,
  note,
  header,
  children,
}: StepScreenProps) {
  // Screen readers stay on the button, which leads to another step now.
  const said = useRef(step);
  const tell = useEffectEvent(() => {
    if (said.current === step) return;
    said.current = step;
    announce([title, `${step} / ${steps}`].filter(Boolean).join(', '));
  });
  useEffect(() => tell(), [step]);
  const [settled, settle] = useState(step);
  useEffect(() => {
    const timer = setTimeout(() => settle(step), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [step]);
  // Long words of a title need the room on small phones.
  const guideWidth = useFrameSize().width < 360 ? 62 : 83;
  return (
    <ScreenFrame
      header={header}
      above={
        <View style={[styles.above, !!onBack && styles.withBack]}>
          {onBack ? <BackButton onPress={onBack} /> : null}
          <Progress step={step} steps={steps} />
        </View>
      }
      // Each step begins at its top.
      scrollKey={step}
      footer={
        <>
          {note ? (
            <AppText aria-live="polite" preset="bodySmall" color="secondary" style={styles.note}>
              {note}
            </AppText>
          ) : null}
          <View style={[styles.buttons, settled !== step && styles.deaf]}>
            {other ? <IconTextButton {...other} variant="secondary" style={styles.other} /> : null}
            <IconTextButton {...next} style={styles.next} />
          </View>
        </>
      }
    >
      {banner}
      <AnimatedView entering={enterFromBelow()} style={styles.heading}>
        <View style={styles.texts}>
          {title ? (
            <AppText heading preset="headingLarge">
              {title}
            </AppText>
          ) : null}
          {description ? (
            <AppText preset="bodyLarge" color="secondary">
              {description}
            </AppText>
          ) : null}
        </View>
        {guide ? (
          <Ornament style={{ width: guideWidth, aspectRatio: 16 / 17 }}>
            <GuideCat pose={guide} />
          </Ornament>
        ) : null}
      </AnimatedView>
      <AnimatedView entering={enterFromBelow(2)} style={styles.content}>
        {children}
      </AnimatedView>
    </ScreenFrame>
  );
}

function Progress({ step, steps }: { step: number; steps: number }) {
  const label = `${step} / ${steps}`;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={Math.min(step, steps)}
      style={styles.progress}
    >
      {Array.from({ length: steps }, (_, index) => (
        <Segment key={index} isFilled={index < step} />
      ))}
      <AppText preset="captionBold" color="secondary" style={styles.count}>
        {label}
      </AppText>
    </View>
  );
}

const FILLING = motion({
  transitionProperty: 'transform',
  transitionDuration: MOTION_DURATION.slow,
  transitionTimingFunction: 'ease-out',
});

function Segment({ isFilled }: { isFilled: boolean }) {
  const { palette, ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  return (
    <View style={[styles.segment, { backgroundColor: ui.border }]}>
      <AnimatedView
        style={[
          styles.fill,
          {
            backgroundColor: palette.primary.main,
            transformOrigin: isRightToLeft() ? 'right' : 'left',
            transform: [{ scaleX: isFilled ? 1 : 0 }],
          },
          !reducedMotion && FILLING,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  above: { flexDirection: 'row', alignItems: 'center' },
  withBack: { paddingStart: SPACING.md, paddingTop: SPACING.sm },
  progress: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  segment: { flex: 1, height: 4, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  fill: { flex: 1 },
  count: { marginStart: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: SPACING.xs },
  content: { flexGrow: 1, gap: SPACING.md },
  note: { textAlign: 'center', paddingBottom: SPACING.sm },
  deaf: { pointerEvents: 'none' },
  // Side by side where their titles have the room.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  other: { flexGrow: 1 },
  next: { flexGrow: 2 },
});
