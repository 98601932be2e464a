import { CheckCircle, WarningCircle } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { PressableScale } from '@/components/shared/PressableScale';
import type { SceneAvatarManager } from '@/hooks/characters/useSceneAvatarManager';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { isSelectableSceneImage, MAX_SCENE_AVATARS } from '@/rules/characters/sceneAvatars';
import type { SceneImageTask } from '@/rules/scenes/task';
import { sceneMediaRepository } from '@/services/scenes/sceneMediaRepository';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const COLUMNS = 3;
const MAX_OFFERED = 20;

interface SceneAvatarPickerModalProps {
  visible: boolean;
  onClose: () => void;
  characterId: string;
  manager: SceneAvatarManager;
}

/** The newest scene pictures of a character's chat, to be put beside its own. */
export function SceneAvatarPickerModal({
  visible,
  onClose,
  characterId,
  manager,
}: SceneAvatarPickerModalProps) {
  const { t } = useTranslation();
  const { data: tasks = [] } = useRealtimeSubscription<SceneImageTask[]>(
    visible ? ['sceneImageHistory', characterId] : null,
    (account, next, fail) => sceneMediaRepository.followTasks(account, characterId, next, fail),
  );
  const images = tasks
    .filter(({ status, imageUrl }) => status === 'completed' && imageUrl)
    .slice(0, MAX_OFFERED);
  return (
    <AppBottomSheet<SceneImageTask>
      isVisible={visible}
      onClose={onClose}
      title={t('sceneAvatar.pickerTitle')}
      subtitle={t('sceneAvatar.pickerHint')}
      snapPoints={['92%']}
      enableDynamicSizing={false}
      footerComponent={<IconTextButton fullWidth title={t('common.done')} onPress={onClose} />}
      flatListProps={{
        data: images,
        numColumns: COLUMNS,
        keyExtractor: ({ id }) => id,
        columnWrapperStyle: styles.line,
        contentContainerStyle: styles.list,
        renderItem: ({ item, index }) => (
          <View style={styles.cell}>
            <SceneImage
              image={item}
              index={index}
              isApplied={manager.isApplied(item.id)}
              canAdd={manager.canAdd}
              onToggle={() => manager.toggle(item)}
            />
          </View>
        ),
        ListEmptyComponent: (
          <Notice
            guide="album"
            title={t('chat.sceneImage.noImages')}
            message={t('sceneAvatar.emptyHint', { action: t('chat.sceneComposer.title') })}
          />
        ),
      }}
    />
  );
}

interface SceneImageProps {
  image: SceneImageTask;
  index: number;
  isApplied: boolean;
  canAdd: boolean;
  onToggle: () => void;
}

function SceneImage({ image, index, isApplied, canAdd, onToggle }: SceneImageProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const isSelectable = isSelectableSceneImage(image);
  const isDisabled = !isSelectable || (!isApplied && !canAdd);
  const hint = !isSelectable
    ? t('sceneAvatar.temporaryImageHint')
    : isDisabled
      ? t('sceneAvatar.limitReached', { max: MAX_SCENE_AVATARS })
      : t(isApplied ? 'chat.sceneImage.removeSceneAvatar' : 'chat.sceneImage.addSceneAvatar');
  return (
    <PressableScale
      role="checkbox"
      aria-checked={isApplied}
      aria-label={`${t('sceneAvatar.imageLabel', { index: index + 1 })}: ${hint}`}
      disabled={isDisabled}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onToggle}
      style={[
        styles.image,
        { borderColor: isApplied ? palette.primary.main : 'transparent' },
        isDisabled && styles.pale,
      ]}
    >
      <Picture address={image.imageUrl} aspectRatio={128 / 173} fades />
      {isApplied || !isSelectable ? (
        <View style={styles.mark}>
          {isApplied ? (
            <CheckCircle size={IconSizes.lg} weight="fill" color={palette.primary.main} />
          ) : (
            <WarningCircle size={IconSizes.lg} weight="fill" color={palette.warning.main} />
          )}
        </View>
      ) : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACING.sm },
  line: { gap: SPACING.sm },
  // A last line of fewer pictures keeps their width.
  cell: { width: `${100 / COLUMNS - 2}%` },
  image: { borderWidth: 3, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  pale: { opacity: 0.45 },
  mark: { position: 'absolute', top: SPACING.xs, end: SPACING.xs },
});
