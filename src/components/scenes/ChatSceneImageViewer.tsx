import { ArrowsOut, FilmSlate, HandTap, Play, WarningCircle } from 'phosphor-react-native';
import { use, useState, type ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { PressableScale } from '@/components/shared/PressableScale';
import { SceneMediaContext } from '@/hooks/scenes/sceneMedia';
import { useFilmWait } from '@/hooks/scenes/useFilmWait';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { useTranslation } from '@/i18n';
import { AnimatedView, enter } from '@/platform/animated';
import type { ChatMessage } from '@/rules/chat/messages';
import { SCENE_IMAGE_ASPECT_RATIO } from '@/rules/scenes/task';
import { normalizeSceneVideoDuration, normalizeSceneVideoResolution } from '@/rules/scenes/video';
import { isSceneGone } from '@/services/scenes/isSceneGone';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { MediaPreviewModal } from './MediaPreviewModal';
import { SceneGenerationProgress } from './SceneGenerationProgress';

const DAY = 24 * 60 * 60_000;
const BLUR = 20;

type Loading = 'loading' | 'loaded' | 'failed' | 'gone';

/** The picture of a scene in its exchange. Others may look on: what is between two people is blurred until it is tapped. */
export function ChatSceneImageViewer({ message }: { message: ChatMessage }) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const media = use(SceneMediaContext);
  const filmPrice = useRemoteConfig().getSceneVideoCost('480p', 5);
  const [loading, setLoading] = useState<Loading>('loading');
  const [isRevealed, setRevealed] = useState(false);
  const [daysKept, setDaysKept] = useState(0);
  const [open, setOpen] = useState<'preview' | 'composer' | null>(null);
  const { metadata = {}, timestamp } = message;
  const { sceneImageUrl: imageUrl = '', sceneVideoUrl: videoUrl, sceneVideoStatus } = metadata;

  const isHidden = media?.romance === true && !isRevealed;
  const isFailed = loading === 'failed' || loading === 'gone';
  const isVisible = loading === 'loaded' && !isHidden;
  const isFilming = !videoUrl && (media?.ordered.video === message.id || sceneVideoStatus === 'pending');
  const hasFilmFailed = !videoUrl && !isFilming && sceneVideoStatus === 'failed';
  const canFilm = !videoUrl && !!media?.film;

  // The count has no words for a single one.
  const expired =
    daysKept > 1
      ? t('chat.sceneImage.expiredAfterDays', { days: daysKept })
      : t('chat.sceneImage.expiredGeneric');

  async function fail() {
    // A browser doesn't say why.
    const isGone = await isSceneGone(imageUrl);
    setDaysKept(Math.floor((Date.now() - timestamp) / DAY));
    setLoading(isGone ? 'gone' : 'failed');
  }

  return (
    <View style={[styles.frame, { backgroundColor: ui.background.subtle }]}>
      <PressableScale
        accessibilityLabel={t(isHidden ? 'chat.sceneComposer.reveal' : 'chat.sceneComposer.expand')}
        accessibilityState={{ disabled: isFailed }}
        disabled={isFailed}
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => (isHidden ? setRevealed(true) : setOpen('preview'))}
        style={styles.fill}
      >
        <Image
          source={{ uri: imageUrl }}
          fadeDuration={200}
          blurRadius={isHidden ? BLUR : 0}
          onLoad={() => setLoading('loaded')}
          onError={() => void fail()}
          style={styles.fill}
        />
        {loading === 'loading' ? (
          <Veil strength="80">
            <ActivityIndicator color={ui.text.onDark} />
          </Veil>
        ) : null}
        {isFailed ? (
          <Veil strength="B3">
            <WarningCircle size={24} color={ui.text.onDark} />
            <AppText color="onDark" style={styles.centred}>
              {loading === 'gone' ? expired : t('chat.sceneImage.loadError')}
            </AppText>
          </Veil>
        ) : null}
        {loading === 'loaded' && isHidden ? (
          <Veil strength="59">
            <AppText preset="headingSmall" color="onDark" style={styles.centred}>
              {t('chat.sceneComposer.ready')}
            </AppText>
            <View style={[styles.reveal, { borderColor: `${ui.text.onDark}80` }]}>
              <HandTap size={16} color={ui.text.onDark} />
              <AppText preset="bodySmallBold" color="onDark">
                {t('chat.sceneComposer.reveal')}
              </AppText>
            </View>
          </Veil>
        ) : null}
        {isVisible ? (
          <View style={[styles.enlarge, { backgroundColor: `${ui.background.dark}99` }]}>
            <ArrowsOut size={16} color={ui.text.onDark} />
          </View>
        ) : null}
        {isVisible && videoUrl ? (
          <AnimatedView entering={enter('fade', 0, 300)} style={[styles.fill, styles.middle]}>
            <View style={[styles.play, { backgroundColor: `${ui.background.dark}99` }]}>
              <Play size={24} weight="fill" color={ui.text.onDark} />
            </View>
          </AnimatedView>
        ) : null}
        {isFilming && !isFailed ? <Filming message={message} /> : null}
      </PressableScale>
      {isVisible && canFilm && !isFilming && !hasFilmFailed ? (
        <PressableScale
          accessibilityLabel={`${t('chat.sceneVideo.requestButton')}: ${filmPrice} ${t('common.points')}`}
          haptic="selection"
          scaleTo={PRESS_SCALE.subtle}
          onPress={() => setOpen('composer')}
          style={[
            styles.animate,
            { backgroundColor: `${ui.background.dark}B3`, borderColor: `${ui.text.onDark}59` },
          ]}
        >
          <FilmSlate size={16} weight="fill" color={ui.text.onDark} />
          <AppText preset="bodySmallBold" color="onDark">
            {t('chat.sceneVideo.cardButton')}
          </AppText>
          <PointsAmount preset="bodySmallBold" points={filmPrice} style={{ color: ui.text.onDark }} />
        </PressableScale>
      ) : null}
      {isVisible && hasFilmFailed ? (
        <View style={[styles.banner, { backgroundColor: `${ui.background.dark}D9` }]}>
          <WarningCircle size={20} color={ui.text.onDark} />
          <View role="alert" style={styles.rest}>
            <AppText preset="bodySmallBold" color="onDark">
              {t('chat.sceneVideo.failed')}
            </AppText>
            {metadata.sceneVideoRefundedPoints ? (
              <AppText preset="caption" color="onDark">
                {t('chat.sceneVideo.refunded', { points: metadata.sceneVideoRefundedPoints })}
              </AppText>
            ) : null}
          </View>
          {canFilm ? (
            <PressableScale
              haptic="selection"
              onPress={() => setOpen('composer')}
              style={[styles.retry, { backgroundColor: ui.text.onDark }]}
            >
              <AppText preset="bodySmallBold" style={{ color: ui.background.dark }}>
                {t('chat.sceneVideo.retry')}
              </AppText>
            </PressableScale>
          ) : null}
        </View>
      ) : null}
      {loading === 'loaded' ? (
        <MediaPreviewModal
          message={message}
          isVisible={open !== null}
          isComposerOpen={open === 'composer'}
          isFilming={isFilming}
          onComposerOpenChange={(isOpen) => setOpen(isOpen ? 'composer' : 'preview')}
          onClose={() => setOpen(null)}
        />
      ) : null}
    </View>
  );
}

/** `strength`: two hexadecimal digits. */
function Veil({ strength, children }: { strength: string; children: ReactNode }) {
  const { dark } = useTheme().colors.ui.background;
  return (
    <View style={[styles.fill, styles.middle, styles.veil, { backgroundColor: dark + strength }]}>
      {children}
    </View>
  );
}

function Filming({ message }: { message: ChatMessage }) {
  const { t } = useTranslation();
  const { resolution, duration, requestedAt } = message.metadata?.sceneVideoRequest ?? {};
  const { wait, told } = useFilmWait(
    {
      resolution: normalizeSceneVideoResolution(resolution),
      duration: normalizeSceneVideoDuration(duration),
    },
    'chat.sceneVideo.generatingHint',
  );
  return (
    <SceneGenerationProgress
      key={requestedAt}
      label={`${t('chat.sceneVideo.generating')}\n${told}`}
      maxDurationMs={wait}
      startedAt={requestedAt}
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    aspectRatio: SCENE_IMAGE_ASPECT_RATIO,
    borderRadius: BORDER_RADIUS.xxl,
    overflow: 'hidden',
  },
  fill: { position: 'absolute', inset: 0 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  veil: { gap: SPACING.sm, padding: SPACING.md },
  centred: { textAlign: 'center' },
  reveal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  enlarge: {
    position: 'absolute',
    top: SPACING.sm,
    end: SPACING.sm,
    padding: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  play: { padding: SPACING.md, borderRadius: BORDER_RADIUS.pill },
  animate: {
    position: 'absolute',
    start: SPACING.sm,
    bottom: SPACING.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    minHeight: 36,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  banner: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  rest: { flex: 1 },
  retry: {
    justifyContent: 'center',
    minHeight: MIN_TOUCH_SIZE - SPACING.sm,
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.pill,
  },
});
