import {
  ArrowsIn,
  ArrowsOut,
  DownloadSimple,
  FilmSlate,
  Image as PictureIcon,
  Lock,
  Pause,
  Play,
  SpeakerHigh,
  SpeakerX,
  X,
  type Icon,
} from 'phosphor-react-native';
import { use, useState, type ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { SceneMediaContext } from '@/hooks/scenes/sceneMedia';
import { useMediaExport } from '@/hooks/scenes/useMediaExport';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { useTranslation, type TextKey } from '@/i18n';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { Video, type VideoStatus } from '@/platform/video';
import { Zoom } from '@/platform/zoom';
import type { ChatMessage } from '@/rules/chat/messages';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { SceneCover } from './SceneCover';
import { SceneVideoComposer } from './SceneVideoComposer';

interface MediaPreviewModalProps {
  /** The reply with the picture, and the film of it. */
  message: ChatMessage;
  isVisible: boolean;
  isComposerOpen: boolean;
  /** A film is being made of it. */
  isFilming: boolean;
  onComposerOpenChange: (isOpen: boolean) => void;
  onClose: () => void;
}

/** The scene of a chat over the whole screen, for its user alone. */
export function MediaPreviewModal({ isVisible, ...props }: MediaPreviewModalProps) {
  return (
    <AppModal visible={isVisible} onRequestClose={props.onClose}>
      {isVisible ? <Preview {...props} /> : null}
    </AppModal>
  );
}

function Preview({
  message,
  isComposerOpen,
  isFilming,
  onComposerOpenChange,
  onClose,
}: Omit<MediaPreviewModalProps, 'isVisible'>) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const { top, bottom } = useSafeAreaInsets();
  const media = use(SceneMediaContext);
  const { exportMedia, isExporting } = useMediaExport();
  const { sceneImageUrl = '', sceneVideoUrl, sceneVideoSettings } = message.metadata ?? {};
  const [chosen, setChosen] = useState<'image' | 'video'>('video');
  const [isPlaying, setPlaying] = useState(true);
  const [isMuted, setMuted] = useState(true);
  const [isExpanded, setExpanded] = useState(false);
  const [status, setStatus] = useState<VideoStatus>('loading');
  const film = sceneVideoUrl && chosen === 'video' ? sceneVideoUrl : undefined;
  const { focus = 0.5, hasFace = false } =
    media?.tasks.find(({ imageUrl }) => imageUrl === sceneImageUrl) ?? {};
  // A captain and his cat are no secret.
  const isSecret = !!media?.romance && speaksOfRomance(message.content);
  const isLocked = isExporting || (!!film && status !== 'ready');
  const band = `${ui.background.dark}B3`;

  return (
    <View style={[styles.screen, { backgroundColor: ui.background.dark }]}>
      {film ? (
        <View style={styles.fill}>
          <Frame isExpanded={isExpanded} focus={focus}>
            <Video
              address={film}
              isPlaying={isPlaying}
              isMuted={isMuted}
              label={t('common.mediaPreview.title')}
              onStatus={setStatus}
            />
          </Frame>
          <VideoState status={status} />
        </View>
      ) : (
        <View style={styles.fill}>
          <Zoom label={t('common.mediaPreview.imageTitle')}>
            <Frame isExpanded={isExpanded} focus={focus}>
              <Image
                accessible
                accessibilityLabel={t('common.mediaPreview.imageTitle')}
                source={{ uri: sceneImageUrl }}
                resizeMode="contain"
                style={styles.picture}
              />
            </Frame>
          </Zoom>
          {isSecret ? <SecretPeekShutter key={sceneImageUrl} /> : null}
        </View>
      )}

      {isExpanded ? null : (
        <View
          pointerEvents="none"
          style={[styles.top, { paddingTop: top + SPACING.md }, isSecret && { backgroundColor: band }]}
        >
          {isSecret ? (
            <>
              <View style={[styles.badge, { borderColor: `${ui.text.onDark}40` }]}>
                <Lock size={14} weight="fill" color={ui.text.onDark} />
                <AppText heading preset="bodyMediumBold" color="onDark">
                  {t('chat.sceneComposer.secretTitle')}
                </AppText>
              </View>
              <AppText preset="caption" color="onDark" style={styles.caption}>
                {t('chat.sceneComposer.secretCaption')}
              </AppText>
            </>
          ) : null}
        </View>
      )}
      <View style={[styles.close, { top: top + SPACING.sm }]}>
        <RoundIcon
          icon={isExpanded ? ArrowsIn : X}
          label={isExpanded ? 'chat.sceneComposer.shrink' : 'common.close'}
          color={band}
          onPress={() => (isExpanded ? setExpanded(false) : onClose())}
        />
      </View>

      {isExpanded ? null : (
        <View style={[styles.bottom, { paddingBottom: bottom + SPACING.md, backgroundColor: band }]}>
          <View style={styles.actions}>
            <SecretAction
              icon={DownloadSimple}
              label={t('common.save')}
              disabled={isLocked}
              busy={isExporting}
              onPress={() => void exportMedia(film ?? sceneImageUrl, film ? 'video' : 'image')}
            />
            <SecretAction
              icon={ArrowsOut}
              label={t('chat.sceneComposer.expand')}
              onPress={() => setExpanded(true)}
            />
            {media ? (
              <SecretAction
                icon={PictureIcon}
                label={t('chat.sceneComposer.background')}
                onPress={() => {
                  media.setBackground(sceneImageUrl);
                  onClose();
                }}
              />
            ) : null}
          </View>
          {media?.film && !sceneVideoUrl ? (
            <VideoRequestButton isFilming={isFilming} onPress={() => onComposerOpenChange(true)} />
          ) : null}
          {sceneVideoUrl ? (
            <View style={[styles.media, { borderColor: `${ui.text.onDark}40` }]}>
              <RoundIcon
                icon={PictureIcon}
                label="common.mediaPreview.showImage"
                isSelected={!film}
                onPress={() => setChosen('image')}
              />
              {film ? (
                <RoundIcon
                  icon={isPlaying ? Pause : Play}
                  label={isPlaying ? 'common.mediaPreview.pause' : 'common.mediaPreview.play'}
                  disabled={status !== 'ready'}
                  onPress={() => setPlaying(!isPlaying)}
                />
              ) : (
                <RoundIcon
                  icon={Play}
                  label="common.mediaPreview.showVideo"
                  onPress={() => {
                    setChosen('video');
                    setPlaying(true);
                  }}
                />
              )}
              {film && sceneVideoSettings?.withAudio ? (
                <RoundIcon
                  icon={isMuted ? SpeakerX : SpeakerHigh}
                  label={isMuted ? 'common.mediaPreview.unmute' : 'common.mediaPreview.mute'}
                  onPress={() => setMuted(!isMuted)}
                />
              ) : null}
            </View>
          ) : null}
        </View>
      )}
      {media?.film && isComposerOpen && !sceneVideoUrl && !isFilming ? (
        <SceneVideoComposer
          imageUrl={sceneImageUrl}
          hasFace={hasFace}
          romance={media.romance}
          onClose={() => onComposerOpenChange(false)}
          onSubmit={(options) => {
            onClose();
            media.film!(message, options);
          }}
        />
      ) : null}
    </View>
  );
}

/** The whole of a picture, or as much of it as fills the screen. It stays the same one meanwhile. */
const Frame = ({ isExpanded, ...props }: { isExpanded: boolean; focus: number; children: ReactNode }) =>
  isExpanded ? <SceneCover {...props} /> : <View style={styles.fill}>{props.children}</View>;

function VideoState({ status }: { status: VideoStatus }) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  if (status === 'ready') return null;
  return (
    <View pointerEvents="none" style={[styles.fill, styles.state, { backgroundColor: ui.background.dark }]}>
      {status === 'error' ? null : <ActivityIndicator color={ui.text.onDark} />}
      <AppText color="onDark" role={status === 'error' ? 'alert' : undefined} style={styles.centred}>
        {t(status === 'error' ? 'common.mediaPreview.loadError' : 'common.mediaPreview.loading')}
      </AppText>
    </View>
  );
}

function VideoRequestButton({ isFilming, onPress }: { isFilming: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const cost = useRemoteConfig().getSceneVideoCost('480p', 5);
  const color = isFilming ? ui.text.onDark : palette.primary.contrast;
  return (
    <PressableScale
      accessibilityLabel={t('chat.sceneVideo.requestButton')}
      accessibilityState={{ disabled: isFilming, busy: isFilming }}
      disabled={isFilming}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.request, { backgroundColor: isFilming ? `${ui.text.onDark}26` : palette.primary.main }]}
    >
      {isFilming ? (
        <ActivityIndicator color={color} />
      ) : (
        <FilmSlate size={20} weight="fill" color={color} style={styles.icon} />
      )}
      <AppText preset="bodyMediumBold" style={[styles.shrinks, { color }]}>
        {t(isFilming ? 'chat.sceneVideo.generating' : 'chat.sceneVideo.requestButton')}
      </AppText>
      {isFilming ? null : (
        <View style={[styles.price, { backgroundColor: `${color}33` }]}>
          <AppText preset="captionBold" style={{ color }}>
            {t('chat.sceneVideo.from', { cost })}
          </AppText>
        </View>
      )}
    </PressableScale>
  );
}

interface SecretActionProps {
  icon: Icon;
  label: string;
  onPress: () => void;
  disabled?: boolean;
  busy?: boolean;
}

function SecretAction({ icon: Sign, label, onPress, disabled = false, busy = false }: SecretActionProps) {
  const { onDark } = useTheme().colors.ui.text;
  return (
    <PressableScale
      accessibilityLabel={label}
      accessibilityState={{ disabled, busy }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.action, disabled && styles.dimmed]}
    >
      <View style={[styles.circle, { borderColor: `${onDark}40`, backgroundColor: `${onDark}1A` }]}>
        {busy ? <ActivityIndicator size="small" color={onDark} /> : <Sign size={20} color={onDark} />}
      </View>
      <AppText preset="captionBold" color="onDark" style={styles.centred}>
        {label}
      </AppText>
    </PressableScale>
  );
}

interface RoundIconProps {
  icon: Icon;
  label: TextKey;
  onPress: () => void;
  color?: string;
  isSelected?: boolean;
  disabled?: boolean;
}

function RoundIcon({
  icon: Sign,
  label,
  onPress,
  color,
  isSelected = false,
  disabled = false,
}: RoundIconProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={t(label)}
      accessibilityState={{ selected: isSelected, disabled }}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={[
        styles.circle,
        { borderColor: `${ui.text.onDark}40`, backgroundColor: isSelected ? palette.primary.main : color },
      ]}
    >
      <Sign size={20} color={isSelected ? palette.primary.contrast : ui.text.onDark} />
    </PressableScale>
  );
}

const leaf = (way: '-100%' | '100%') =>
  motion({
    animationName: { from: { transform: [{ translateY: '0%' }] }, to: { transform: [{ translateY: way }] } },
    animationDelay: 180,
    animationDuration: 900,
    animationTimingFunction: cubicBezier(0.65, 0, 0.35, 1),
    animationFillMode: 'both',
  });
const [UP, DOWN] = [leaf('-100%'), leaf('100%')];

/** Two leaves that part before the picture. */
function SecretPeekShutter() {
  const { ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  if (reducedMotion) return null;
  const look = { backgroundColor: ui.background.dark, borderColor: `${ui.text.onDark}59` };
  return (
    <View pointerEvents="none" aria-hidden style={[styles.fill, styles.shutter]}>
      <AnimatedView style={[styles.leaf, { borderBottomWidth: 1 }, look, UP]} />
      <AnimatedView style={[styles.leaf, { borderTopWidth: 1 }, look, DOWN]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { position: 'absolute', inset: 0 },
  picture: { flex: 1, width: '100%', height: '100%' },
  shutter: { overflow: 'hidden' },
  leaf: { flex: 1 },
  top: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    gap: SPACING.xs,
    // Clear of the close button.
    paddingHorizontal: MIN_TOUCH_SIZE + SPACING.lg,
    paddingBottom: SPACING.md,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  caption: { textAlign: 'center', opacity: 0.8 },
  close: { position: 'absolute', end: SPACING.md },
  bottom: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    gap: SPACING.md,
    padding: SPACING.md,
  },
  actions: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: SPACING.sm },
  action: { flex: 1, alignItems: 'center', gap: SPACING.xs, maxWidth: 108 },
  dimmed: { opacity: 0.5 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  centred: { textAlign: 'center' },
  state: { alignItems: 'center', justifyContent: 'center', gap: SPACING.md, padding: SPACING.lg },
  request: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.sm,
    minHeight: 52,
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.pill,
  },
  icon: { flexShrink: 0 },
  shrinks: { flexShrink: 1 },
  price: { paddingHorizontal: SPACING.sm, paddingVertical: SPACING.xxs, borderRadius: BORDER_RADIUS.pill },
  media: {
    flexDirection: 'row',
    gap: SPACING.sm,
    padding: SPACING.xs,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
});
