import { ArrowCounterClockwise, Check, Image as PictureIcon, Plus } from 'phosphor-react-native';
import { Image, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { describeScene } from '@/content/scenePrompt';
import { useTranslation } from '@/i18n';
import type { SceneImageHistoryItem } from '@/rules/scenes/task';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { ChatSheet } from './ChatSheet';

interface SceneMediaActionBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  images: readonly SceneImageHistoryItem[];
  /** The picture behind the chat. */
  currentImageUrl: string | null;
  onSelectImage: (imageUrl: string) => void;
  onResetBackground?: () => void;
  /** For a character of the user's own: adds a picture to those of the character, or takes it away. */
  onToggleSceneAvatar?: (item: SceneImageHistoryItem) => void;
  isSceneAvatarApplied?: (item: SceneImageHistoryItem) => boolean;
}

/** The pictures that were made in a chat, as its background and as pictures of the character. */
export function SceneMediaActionBottomSheet({
  isVisible,
  onClose,
  images,
  currentImageUrl,
  onSelectImage,
  onResetBackground,
  onToggleSceneAvatar,
  isSceneAvatarApplied = () => false,
}: SceneMediaActionBottomSheetProps) {
  const { t } = useTranslation();
  const { nuvel, ui } = useTheme().colors;
  return (
    <ChatSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['60%', '95%']}
      title={t('chat.mediaAction.title')}
      subtitle={t('chat.mediaAction.subtitle')}
    >
      <View style={styles.heading}>
        <AppText heading preset="bodyLargeBold" style={styles.rest}>
          {t('chat.sceneImage.galleryTitle')}
        </AppText>
        {currentImageUrl && onResetBackground ? (
          <PressableScale
            onPress={() => {
              onResetBackground();
              onClose();
            }}
            style={[styles.reset, { backgroundColor: nuvel.lavender }]}
          >
            <ArrowCounterClockwise size={14} color={ui.text.primary} />
            <AppText preset="captionBold">{t('chat.mediaAction.reset')}</AppText>
          </PressableScale>
        ) : null}
      </View>
      {onToggleSceneAvatar ? (
        <AppText preset="caption" color="secondary">
          {t('chat.sceneImage.sceneAvatarHint')}
        </AppText>
      ) : null}
      {images.length ? (
        <View style={styles.grid}>
          {images.map((item) => (
            <View key={item.id} style={styles.place}>
              <SceneCard
                item={item}
                isApplied={item.imageUrl === currentImageUrl}
                onSelect={() => onSelectImage(item.imageUrl)}
              />
              {onToggleSceneAvatar && item.isPersistent ? (
                <SceneAvatarChip
                  isApplied={isSceneAvatarApplied(item)}
                  onPress={() => onToggleSceneAvatar(item)}
                />
              ) : null}
            </View>
          ))}
        </View>
      ) : (
        <View style={styles.empty}>
          <PictureIcon size={28} color={ui.text.disabled} />
          <AppText color="secondary">{t('chat.sceneImage.noImages')}</AppText>
        </View>
      )}
    </ChatSheet>
  );
}

interface SceneCardProps {
  item: SceneImageHistoryItem;
  isApplied: boolean;
  onSelect: () => void;
}

function SceneCard({ item, isApplied, onSelect }: SceneCardProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={describeScene(item.prompt) || t('chat.sceneComposer.background')}
      accessibilityState={{ selected: isApplied }}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onSelect}
      style={[
        styles.card,
        {
          backgroundColor: ui.background.subtle,
          borderColor: isApplied ? palette.primary.main : 'transparent',
        },
      ]}
    >
      <Image source={{ uri: item.imageUrl }} fadeDuration={200} style={styles.fill} />
      {isApplied ? (
        <View style={[styles.fill, styles.veil]}>
          <View style={[styles.pill, { backgroundColor: palette.primary.main }]}>
            <Check size={12} weight="bold" color={palette.primary.contrast} />
            <AppText preset="captionBold" style={{ color: palette.primary.contrast }}>
              {t('common.applied')}
            </AppText>
          </View>
        </View>
      ) : null}
    </PressableScale>
  );
}

function SceneAvatarChip({ isApplied, onPress }: { isApplied: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const Icon = isApplied ? Check : Plus;
  const color = isApplied ? palette.secondary.contrast : ui.text.onDark;
  return (
    <PressableScale
      accessibilityLabel={t(
        isApplied ? 'chat.sceneImage.removeSceneAvatar' : 'chat.sceneImage.addSceneAvatar',
      )}
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.pill, styles.chip, isApplied && { backgroundColor: palette.secondary.main }]}
    >
      <Icon size={12} weight="bold" color={color} />
      <AppText preset="captionBold" numberOfLines={1} style={{ flexShrink: 1, color }}>
        {t('sceneAvatar.sectionTitle')}
      </AppText>
    </PressableScale>
  );
}

const VEIL = '#00000073';

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, minHeight: MIN_TOUCH_SIZE },
  rest: { flex: 1 },
  reset: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  place: { flexBasis: '47%', flexGrow: 1, maxWidth: '49%', aspectRatio: 1 },
  card: { flex: 1, borderWidth: 2, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  fill: { position: 'absolute', inset: 0 },
  veil: { justifyContent: 'flex-end', alignItems: 'flex-start', padding: SPACING.sm, backgroundColor: VEIL },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  chip: { position: 'absolute', top: SPACING.sm, end: SPACING.sm, maxWidth: '80%', backgroundColor: VEIL },
  empty: { alignItems: 'center', gap: SPACING.sm, padding: SPACING.xl },
});
