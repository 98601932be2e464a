import {
  ArrowsIn,
  Eye,
  FilmSlate,
  Smiley,
  Sparkle,
  UserFocus,
  Wind,
  X,
  type Icon,
} from 'phosphor-react-native';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/shared/AppText';
import { OverlayHandle, RISING } from '@/components/shared/overlayParts';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFilmWait } from '@/hooks/scenes/useFilmWait';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { useTranslation } from '@/i18n';
import { AnimatedView, enter } from '@/platform/animated';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useReducedMotion } from '@/platform/motion';
import { SCENE_IMAGE_ASPECT_RATIO } from '@/rules/scenes/task';
import {
  DEFAULT_SCENE_VIDEO_OPTIONS,
  getSceneVideoMotions,
  SCENE_VIDEO_MOTION_NOTE_MAX_LENGTH,
  type SceneVideoMotion,
  type SceneVideoOptions,
} from '@/rules/scenes/video';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const ICONS: Record<SceneVideoMotion, Icon> = {
  auto: Sparkle,
  smile: Smiley,
  look_back: UserFocus,
  approach: ArrowsIn,
  wink: Eye,
  breeze: Wind,
};

interface SceneVideoComposerProps {
  imageUrl: string;
  /** It can be drawn again with another face. */
  hasFace: boolean;
  romance: boolean;
  onClose: () => void;
  onSubmit: (options: SceneVideoOptions) => void;
}

/** How a picture is to come to life, and what that costs. It is dark in every theme, as what it covers. */
export function SceneVideoComposer({
  imageUrl,
  hasFace,
  romance,
  onClose,
  onSubmit,
}: SceneVideoComposerProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { palette, ui } = theme.colors;
  const { dark } = ui.background;
  const { onDark } = ui.text;
  const { bottom } = useSafeAreaInsets();
  const reducedMotion = useReducedMotion();
  const { getSceneVideoCost } = useRemoteConfig();
  const points = useAppSelector((state) => state.points.points);
  const [options, setOptions] = useState<SceneVideoOptions>(DEFAULT_SCENE_VIDEO_OPTIONS);
  const { resolution, duration, motionPreset, motionNote } = options;
  const change = (changes: Partial<SceneVideoOptions>) => setOptions({ ...options, ...changes });

  const motions = getSceneVideoMotions(romance, hasFace);
  const base = getSceneVideoCost('480p', 5);
  const surcharge = (cost: number) =>
    cost > base ? t('chat.sceneVideo.surcharge', { cost: cost - base }) : '';
  const price = getSceneVideoCost(resolution, duration);
  const isAffordable = points >= price;
  const { told } = useFilmWait(options, 'chat.sceneVideo.eta');
  const faint = { borderColor: `${onDark}33`, backgroundColor: `${onDark}14` };

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.place}>
      <AnimatedView entering={enter('fade', 0, 200)} style={[styles.fill, { backgroundColor: `${dark}99` }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          tabIndex={-1}
          onPress={onClose}
          style={styles.fill}
        />
      </AnimatedView>
      <Image source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
      <AnimatedView
        style={[
          styles.panel,
          { backgroundColor: dark, borderColor: `${onDark}33` },
          !reducedMotion && RISING,
        ]}
      >
        <OverlayHandle />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + SPACING.md }]}
        >
          <View style={styles.header}>
            <View style={[styles.sign, { backgroundColor: palette.primary.main }]}>
              <FilmSlate size={20} weight="fill" color={palette.primary.contrast} />
            </View>
            <View style={styles.rest}>
              <AppText heading preset="headingSmall" color="onDark">
                {t('chat.sceneVideo.composerTitle')}
              </AppText>
              {romance ? (
                <AppText preset="bodySmall" color="onDark" style={styles.dimmed}>
                  {t('chat.sceneVideo.composerSubtitle')}
                </AppText>
              ) : null}
            </View>
            <PressableScale accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
              <X size={20} weight="bold" color={onDark} />
            </PressableScale>
          </View>

          <AppText preset="bodySmallBold" color="onDark">
            {t('chat.sceneVideo.motionLabel')}
          </AppText>
          <View accessibilityRole="radiogroup" style={styles.grid}>
            {motions.map((one) => {
              const isChosen = one === motionPreset;
              const Sign = ICONS[one];
              const color = isChosen ? palette.primary.contrast : onDark;
              return (
                <PressableScale
                  key={one}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  haptic="selection"
                  scaleTo={PRESS_SCALE.subtle}
                  onPress={() => change({ motionPreset: one })}
                  style={[
                    styles.chip,
                    { flexBasis: motions.length % 3 ? '46%' : '30%' },
                    isChosen
                      ? { borderColor: palette.primary.main, backgroundColor: palette.primary.main }
                      : faint,
                  ]}
                >
                  <Sign size={22} weight={isChosen ? 'fill' : 'regular'} color={color} />
                  <AppText preset="captionBold" numberOfLines={2} style={[styles.centred, { color }]}>
                    {t(`chat.sceneVideo.motions.${one}`)}
                  </AppText>
                </PressableScale>
              );
            })}
          </View>
          <TextInput
            accessibilityLabel={t('chat.sceneVideo.notePlaceholder')}
            placeholder={t('chat.sceneVideo.notePlaceholder')}
            placeholderTextColor={`${onDark}B3`}
            maxLength={SCENE_VIDEO_MOTION_NOTE_MAX_LENGTH}
            returnKeyType="done"
            keyboardAppearance={theme.mode}
            value={motionNote}
            onChangeText={(text) => change({ motionNote: text })}
            style={[theme.typography.preset.bodyLarge, styles.note, faint, { color: onDark }]}
          />

          <View style={styles.segments}>
            <Segment
              label={t('chat.sceneVideo.qualityLabel')}
              items={[
                { key: '480p', title: t('chat.sceneVideo.qualityStandard'), sub: '480p' },
                {
                  key: '720p',
                  title: t('chat.sceneVideo.qualityHd'),
                  sub: surcharge(getSceneVideoCost('720p', 5)) || '720p',
                },
              ]}
              value={resolution}
              onChange={(key) => change({ resolution: key })}
            />
            <Segment
              label={t('chat.sceneVideo.lengthLabel')}
              items={[
                { key: 5, title: t('chat.sceneVideo.seconds', { count: 5 }) },
                {
                  key: 8,
                  title: t('chat.sceneVideo.seconds', { count: 8 }),
                  sub: surcharge(getSceneVideoCost('480p', 8)),
                },
              ]}
              value={duration}
              onChange={(key) => change({ duration: key })}
            />
          </View>

          <AppText preset="bodySmall" color="onDark" style={[styles.centred, styles.dimmed]}>
            {told}
          </AppText>
          {/* Without enough points, the order leads to where there are more. */}
          <PressableScale
            onPress={() => onSubmit(options)}
            style={[
              styles.create,
              isAffordable
                ? { borderColor: palette.primary.main, backgroundColor: palette.primary.main }
                : { borderColor: onDark, backgroundColor: `${onDark}26` },
            ]}
          >
            <AppText
              preset="button"
              style={[styles.shrinks, { color: isAffordable ? palette.primary.contrast : onDark }]}
            >
              {t(isAffordable ? 'chat.sceneVideo.create' : 'chat.sceneVideo.insufficient')}
            </AppText>
            <View style={[styles.price, { backgroundColor: `${onDark}33` }]}>
              <PointsAmount
                preset="captionBold"
                points={price}
                style={{ color: isAffordable ? palette.primary.contrast : onDark }}
              />
            </View>
          </PressableScale>
          <AppText preset="bodySmall" color="onDark" style={[styles.centred, styles.dimmed]}>
            {t('chat.sceneVideo.balance', { points })}
          </AppText>
        </ScrollView>
      </AnimatedView>
    </KeyboardAvoidingView>
  );
}

interface SegmentProps<Key> {
  label: string;
  items: readonly { key: Key; title: string; sub?: string }[];
  value: Key;
  onChange: (key: Key) => void;
}

function Segment<Key extends string | number>({ label, items, value, onChange }: SegmentProps<Key>) {
  const { ui } = useTheme().colors;
  return (
    <View style={styles.segment}>
      <AppText preset="captionBold" color="onDark">
        {label}
      </AppText>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={label}
        style={[styles.track, { backgroundColor: `${ui.text.onDark}1A` }]}
      >
        {items.map(({ key, title, sub }) => {
          const isChosen = key === value;
          const color = isChosen ? ui.background.dark : ui.text.onDark;
          return (
            <PressableScale
              key={key}
              accessibilityRole="radio"
              accessibilityLabel={`${label} ${title}`}
              accessibilityState={{ checked: isChosen }}
              haptic="selection"
              scaleTo={PRESS_SCALE.subtle}
              onPress={() => onChange(key)}
              style={[styles.entry, isChosen && { backgroundColor: ui.text.onDark }]}
            >
              <AppText preset="bodySmallBold" numberOfLines={1} style={{ color }}>
                {title}
              </AppText>
              {sub ? (
                <AppText preset="micro" numberOfLines={1} style={{ color }}>
                  {sub}
                </AppText>
              ) : null}
            </PressableScale>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', inset: 0, justifyContent: 'flex-end' },
  fill: { position: 'absolute', inset: 0 },
  // In whatever room the panel leaves.
  picture: { flexShrink: 1, width: '100%', aspectRatio: SCENE_IMAGE_ASPECT_RATIO, pointerEvents: 'none' },
  panel: {
    maxHeight: '94%',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopStartRadius: BORDER_RADIUS.xxxl,
    borderTopEndRadius: BORDER_RADIUS.xxxl,
    overflow: 'hidden',
  },
  content: { gap: SPACING.md, paddingHorizontal: SPACING.md },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  sign: { padding: SPACING.sm, borderRadius: BORDER_RADIUS.pill },
  rest: { flex: 1 },
  dimmed: { opacity: 0.8 },
  close: { alignItems: 'center', justifyContent: 'center', width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  chip: {
    flexGrow: 1,
    // Long words fill two columns of a narrow phone.
    minWidth: 94,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: 68,
    padding: SPACING.sm,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.md,
  },
  centred: { textAlign: 'center' },
  note: {
    // A fixed line height sets the letters off centre in a field.
    lineHeight: undefined,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.md,
  },
  segments: { flexDirection: 'row', gap: SPACING.md },
  segment: { flex: 1, gap: SPACING.xs },
  track: { flexDirection: 'row', padding: SPACING.xs, borderRadius: BORDER_RADIUS.md },
  entry: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_TOUCH_SIZE,
    borderRadius: BORDER_RADIUS.sm,
  },
  create: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.sm,
    minHeight: 52,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  shrinks: { flexShrink: 1 },
  price: { paddingHorizontal: SPACING.sm, paddingVertical: SPACING.xxs, borderRadius: BORDER_RADIUS.pill },
});
