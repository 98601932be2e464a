import { CaretLeft, CaretRight, Pause, Play, type Icon } from 'phosphor-react-native';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/shared/AppText';
import { Coverable } from '@/components/shared/Coverable';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import type { VoicePreviewCharacter } from '@/domain/introduction/voicePreview';
import { useVoicePreview } from '@/hooks/introduction/useVoicePreview';
import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { isRightToLeft } from '@/platform/direction';
import { useReducedMotion } from '@/platform/motion';
import { Picture } from '@/platform/picture';
import { SidePager } from '@/platform/sidePager';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const CARD_WIDTH = 240;
const LEAST_CARD_WIDTH = 140;
const CARD_SHAPE = 4 / 5;
/** What stands above and below the card. */
const REST_HEIGHT = 400;
/** What of it turns with the card, in letters of the usual size. A phone's pages don't tell how high they are. */
const PAGE_REST_HEIGHT = 104;

interface CharacterVoicePreviewProps {
  onComplete: () => void;
  onSkip: () => void;
  /** There is nothing to be heard here. */
  onPassOver: () => void;
}

/** Some characters to listen to. Where nobody can be heard, it goes on by itself. */
export function CharacterVoicePreview({ onComplete, onSkip, onPassOver }: CharacterVoicePreviewProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { successFeedback } = useHapticFeedback();
  const { data: characters, isError } = useVoicePreview();
  const isEmpty = isError || characters?.length === 0;
  const { passOver } = useSteady({ passOver: onPassOver });
  useLayoutEffect(() => {
    if (isEmpty) passOver();
  }, [isEmpty, passOver]);
  if (isEmpty) return null;

  return (
    <View style={[styles.fill, { paddingBottom: Math.max(bottom, SPACING.md) }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.skip}>
          <IconTextButton title={t('common.skip')} variant="ghost" haptic="light" onPress={onSkip} />
        </View>
        <View style={styles.texts}>
          <AppText heading preset="headingLarge" style={styles.centred}>
            {t('onboarding.voicePreview.title')}
          </AppText>
          <AppText color="secondary" style={styles.centred}>
            {t('onboarding.voicePreview.subtitle')}
          </AppText>
        </View>
        {characters ? <Voices characters={characters} /> : <ScreenLoadingView />}
      </ScrollView>
      <View style={styles.footer}>
        <IconTextButton
          fullWidth
          haptic="none"
          title={t('common.next')}
          onPress={() => {
            void successFeedback();
            onComplete();
          }}
        />
      </View>
    </View>
  );
}

function Voices({ characters }: { characters: VoicePreviewCharacter[] }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { selectionFeedback } = useHapticFeedback();
  const reducedMotion = useReducedMotion();
  const { playAudio, stopAudio, currentAudioUrl, isPlaying, isLoading } = useAudioPlayer('onboarding-voice');
  const [page, setPage] = useState(0);
  const last = characters.length - 1;
  const { width, height } = useFrameSize();
  const { fontScale } = useWindowDimensions();
  const room = Math.min(CARD_WIDTH, width - 40, (height - REST_HEIGHT) * CARD_SHAPE);
  const cardWidth = Math.max(LEAST_CARD_WIDTH, room);
  const minHeight = cardWidth / CARD_SHAPE + PAGE_REST_HEIGHT * fontScale;

  function turn(next: number) {
    stopAudio();
    void selectionFeedback();
    setPage(next);
  }
  const arrow = (step: 1 | -1, label: string) => (
    <Arrow
      step={step}
      label={`${t('onboarding.voicePreview.title')}: ${label}`}
      disabled={page + step < 0 || page + step > last}
      onPress={() => turn(page + step)}
    />
  );

  return (
    <>
      <View style={[styles.pages, { minHeight }]}>
        <SidePager page={page} animated={!reducedMotion} onTurn={turn}>
          {characters.map((character, index) => {
            const isHeard = !!character.audioUrl && character.audioUrl === currentAudioUrl;
            const isOn = index === page && isHeard && (isPlaying || isLoading);
            return (
              <Coverable key={character.sessionId} isCovered={index !== page}>
                <CharacterPage
                  data={character}
                  cardWidth={cardWidth}
                  isPlaying={isOn}
                  onPress={() => (isOn ? stopAudio() : void playAudio(character.audioUrl!))}
                  previousAction={arrow(-1, t('common.back'))}
                  nextAction={arrow(1, t('common.next'))}
                />
              </Coverable>
            );
          })}
        </SidePager>
      </View>
      {last > 0 ? (
        <View style={styles.dots}>
          {characters.map(({ sessionId }, index) => (
            <View
              key={sessionId}
              style={[
                styles.dot,
                index === page
                  ? { backgroundColor: palette.primary.main }
                  : { backgroundColor: ui.border, opacity: 0.5 },
              ]}
            />
          ))}
        </View>
      ) : null}
    </>
  );
}

interface ArrowProps {
  step: 1 | -1;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ step, label, disabled, onPress }: ArrowProps) {
  const { ui } = useTheme().colors;
  const Caret = step > 0 === isRightToLeft() ? CaretLeft : CaretRight;
  return (
    <PressableScale
      aria-label={label}
      haptic="none"
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, { backgroundColor: ui.background.card }, disabled && styles.disabled]}
    >
      <Caret size={IconSizes.sm} color={ui.text.primary} />
    </PressableScale>
  );
}

interface CharacterPageProps {
  data: VoicePreviewCharacter;
  cardWidth: number;
  isPlaying: boolean;
  onPress: () => void;
  previousAction: ReactNode;
  nextAction: ReactNode;
}

function CharacterPage({
  data: { name, avatarUrl, audioUrl },
  cardWidth,
  isPlaying,
  onPress,
  previousAction,
  nextAction,
}: CharacterPageProps) {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  const action = t(`common.mediaPreview.${isPlaying ? 'pause' : 'play'}`);
  const ActionIcon: Icon = isPlaying ? Pause : Play;
  return (
    <View style={styles.page}>
      <PressableScale
        aria-label={`${name}: ${action}`}
        scaleTo={PRESS_SCALE.subtle}
        disabled={!audioUrl}
        onPress={onPress}
        style={[styles.card, { width: cardWidth, backgroundColor: nuvel.lavender }]}
      >
        <Picture fades address={avatarUrl} />
      </PressableScale>
      <AppText preset="headingMedium" numberOfLines={1}>
        {name}
      </AppText>
      <View style={styles.controls}>
        {previousAction}
        {audioUrl ? (
          <PressableScale
            aria-label={`${name}: ${action}`}
            onPress={onPress}
            style={[styles.play, { backgroundColor: nuvel.softPrimary }]}
          >
            <ActionIcon size={IconSizes.sm} weight="fill" color={palette.primary.text} />
            <AppText preset="bodyMediumBold" style={{ color: palette.primary.text }}>
              {action}
            </AppText>
          </PressableScale>
        ) : (
          <View style={styles.play} />
        )}
        {nextAction}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  skip: { alignItems: 'flex-end', paddingTop: SPACING.sm, paddingHorizontal: SPACING.md },
  texts: { gap: SPACING.xs, paddingHorizontal: SPACING.lg },
  centred: { textAlign: 'center' },
  pages: { flexGrow: 1, flexDirection: 'row' },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.sm, padding: SPACING.sm },
  card: { aspectRatio: CARD_SHAPE, borderRadius: BORDER_RADIUS.xxl, overflow: 'hidden' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  arrow: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  disabled: { opacity: 0.5 },
  play: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minWidth: 120,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.pill,
  },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingVertical: SPACING.sm },
  dot: { width: 8, height: 8, borderRadius: 4 },
  footer: { width: '100%', maxWidth: 440, alignSelf: 'center', padding: SPACING.md, paddingBottom: 0 },
});
