import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GuideCat, type GuideCatPose } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { AnimatedView, motion } from '@/platform/animated';
import { announce } from '@/platform/announce';
import { useBackButton } from '@/platform/backButton';
import { useReducedMotion } from '@/platform/motion';
import { usePagePlace, WithPage, type PageCourse, type PagePlace } from '@/platform/pageCourse';
import { SidePager } from '@/platform/sidePager';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const TUTORIAL_SLIDES = [
  { slide: 'slide1', pose: 'welcome' },
  { slide: 'slide2', pose: 'listen' },
  { slide: 'slide3', pose: 'create' },
  { slide: 'slide4', pose: 'settings' },
  { slide: 'slide5', pose: 'chat' },
] as const satisfies { slide: string; pose: GuideCatPose }[];
const SLIDES_IN_SILENCE = TUTORIAL_SLIDES.filter(({ slide }) => slide !== 'slide2');

interface TutorialSlidesProps {
  /** The pages that nobody sees yet can wait. */
  isStarting?: boolean;
  /** Where its user has come back to, instead of the first one. */
  isLastFirst?: boolean;
  /** Nobody can be heard on this device: no page promises it. */
  isSilent?: boolean;
  onComplete: () => void;
  onSkip: () => void;
}

/** What the app is for, in a few pages. */
export function TutorialSlides({
  isStarting = false,
  isLastFirst = false,
  isSilent = false,
  onComplete,
  onSkip,
}: TutorialSlidesProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { selectionFeedback, successFeedback } = useHapticFeedback();
  const reducedMotion = useReducedMotion();
  const place = usePagePlace();
  const [slides, setSlides] = useState<readonly (typeof TUTORIAL_SLIDES)[number][]>(
    isSilent ? SLIDES_IN_SILENCE : TUTORIAL_SLIDES,
  );
  const last = slides.length - 1;
  const [page, setPage] = useState(isLastFirst ? last : 0);
  // Later on it would move the pages under somebody's eyes.
  if (isSilent && !page && slides !== SLIDES_IN_SILENCE) setSlides(SLIDES_IN_SILENCE);
  function turnTo(next: number) {
    void selectionFeedback();
    setPage(next);
    // Screen readers stay on the button.
    announce(t(`onboarding.tutorial.${slides[next]!.slide}.title`));
  }
  useBackButton(page > 0, () => turnTo(page - 1));

  function goOn() {
    if (page < last) turnTo(page + 1);
    else {
      void successFeedback();
      onComplete();
    }
  }

  return (
    <View style={[styles.fill, { paddingBottom: Math.max(bottom, SPACING.md) }]}>
      <View style={[styles.column, styles.skip]}>
        <IconTextButton title={t('common.skip')} variant="ghost" haptic="light" onPress={onSkip} />
      </View>
      <SidePager page={page} animated={!reducedMotion} place={place} onTurn={turnTo}>
        {slides.map(({ slide, pose }, index) =>
          isStarting && index !== page ? (
            <View key={slide} />
          ) : (
            <TutorialSlide
              key={slide}
              index={index}
              place={place}
              pose={pose}
              title={t(`onboarding.tutorial.${slide}.title`)}
              description={t(
                isSilent && slide === 'slide2'
                  ? 'chat.voiceToggle.noVoice'
                  : `onboarding.tutorial.${slide}.description`,
              )}
              isActive={index === page}
            />
          ),
        )}
      </SidePager>
      <View style={[styles.column, styles.footer]}>
        <View style={styles.dots}>
          {slides.map(({ slide }, index) => (
            <PaginationDot key={slide} index={index} place={place} isActive={index === page} />
          ))}
        </View>
        <IconTextButton
          fullWidth
          testID="introduction-next"
          haptic="none"
          title={t(page < last ? 'common.next' : 'onboarding.tutorial.start')}
          onPress={goOn}
        />
      </View>
    </View>
  );
}

const PICTURE: PageCourse = {
  opacity: [
    [-0.8, 0],
    [0, 1],
    [0.8, 0],
  ],
  shift: [
    [-1, 0.35],
    [0, 0],
    [1, -0.35],
  ],
  scale: [
    [-1, 0.82],
    [0, 1],
    [1, 0.82],
  ],
  turn: [
    [-1, 8],
    [0, 0],
    [1, -8],
  ],
};
const STILL_PICTURE: PageCourse = {
  opacity: [
    [-1, 0.4],
    [0, 1],
    [1, 0.4],
  ],
};
const STILL_TEXT: PageCourse = {
  opacity: [
    [-0.6, 0],
    [0, 1],
    [0.6, 0],
  ],
};
const TEXT: PageCourse = {
  ...STILL_TEXT,
  shift: [
    [-1, 0.15],
    [0, 0],
    [1, -0.15],
  ],
  drop: [
    [-1, 16],
    [0, 0],
    [1, 16],
  ],
};

const FLOATING = motion({
  animationName: { to: { transform: [{ translateY: -6 }] } },
  animationDuration: 1800,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

const MOST_PICTURE = 320;
const LEAST_PICTURE = 120;
/** With the buttons above and below them. */
const WORDS_HEIGHT = 400;

interface TutorialSlideProps {
  index: number;
  place: PagePlace;
  pose: GuideCatPose;
  title: string;
  description: string;
  isActive: boolean;
}

function TutorialSlide({ index, place, pose, title, description, isActive }: TutorialSlideProps) {
  const reducedMotion = useReducedMotion();
  const { height } = useFrameSize();
  const { fontScale } = useWindowDimensions();
  // On a small phone, and in large type, the words come first.
  const room = Math.max(LEAST_PICTURE / fontScale, 0.8 * (height - WORDS_HEIGHT * fontScale));
  const rest = motion({ animationPlayState: isActive ? 'running' : 'paused' });
  return (
    <ScrollView
      aria-hidden={!isActive}
      showsVerticalScrollIndicator={false}
      style={styles.fill}
      contentContainerStyle={styles.slide}
    >
      <WithPage
        place={place}
        page={index}
        course={reducedMotion ? STILL_PICTURE : PICTURE}
        style={styles.moving}
      >
        <AnimatedView
          style={[
            styles.picture,
            { maxWidth: Math.min(MOST_PICTURE, room) },
            !reducedMotion && [FLOATING, rest],
          ]}
        >
          <GuideCat pose={pose} />
        </AnimatedView>
      </WithPage>
      <WithPage place={place} page={index} course={reducedMotion ? STILL_TEXT : TEXT} style={styles.moving}>
        <AppText heading preset="display" style={styles.title}>
          {title}
        </AppText>
        <AppText preset="bodyLarge" color="secondary" style={styles.description}>
          {description}
        </AppText>
      </WithPage>
    </ScrollView>
  );
}

const DOT_SIZE = 8;
const DOT_ACTIVE_WIDTH = 24;
const DOT: PageCourse = {
  opacity: [
    [-1, 0.5],
    [0, 1],
    [1, 0.5],
  ],
  width: [
    [-1, DOT_SIZE],
    [0, DOT_ACTIVE_WIDTH],
    [1, DOT_SIZE],
  ],
};
const DOT_COLOUR: PageCourse = {
  opacity: [
    [-1, 0],
    [0, 1],
    [1, 0],
  ],
};

function PaginationDot({ index, place, isActive }: Pick<TutorialSlideProps, 'index' | 'place' | 'isActive'>) {
  const { palette, ui } = useTheme().colors;
  return (
    <WithPage
      place={place}
      page={index}
      course={DOT}
      style={[
        styles.dot,
        {
          backgroundColor: ui.border,
          width: isActive ? DOT_ACTIVE_WIDTH : DOT_SIZE,
          opacity: isActive ? 1 : 0.5,
        },
      ]}
    >
      <WithPage
        place={place}
        page={index}
        course={DOT_COLOUR}
        style={[styles.fill, { backgroundColor: palette.primary.main, opacity: isActive ? 1 : 0 }]}
      />
    </WithPage>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { width: '100%', maxWidth: 440, alignSelf: 'center', paddingHorizontal: SPACING.md },
  skip: { alignItems: 'flex-end', paddingTop: SPACING.sm },
  slide: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.md,
    paddingHorizontal: SPACING.lg,
    paddingVertical: SPACING.xs,
  },
  moving: { width: '100%', alignItems: 'center', gap: SPACING.sm },
  picture: { width: '100%', aspectRatio: 16 / 17 },
  title: { textAlign: 'center' },
  description: { maxWidth: 368, textAlign: 'center' },
  footer: { gap: SPACING.md, paddingTop: SPACING.sm },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  dot: { height: DOT_SIZE, borderRadius: BORDER_RADIUS.sm, overflow: 'hidden' },
});
