import { Plus, X } from 'phosphor-react-native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { useSceneAvatarManager } from '@/hooks/characters/useSceneAvatarManager';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { MAX_SCENE_AVATARS } from '@/rules/characters/sceneAvatars';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { SceneAvatarPickerModal } from './SceneAvatarPickerModal';

const SIZE = 96;

/** The scene pictures that the user shows beside the character's own. They are kept at once, without a save. */
export function SceneAvatarManagerSection({ characterId }: { characterId: string }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const manager = useSceneAvatarManager(characterId);
  const [isPicking, setPicking] = useState(false);
  const { images, canAdd } = manager;
  return (
    <SectionWrapper title={t('sceneAvatar.sectionTitle')} description={t('sceneAvatar.sectionDescription')}>
      <AppText preset="bodySmall" color="secondary">
        {t('sceneAvatar.countLabel', { count: images.length, max: MAX_SCENE_AVATARS })}
      </AppText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
        {images.map(({ generationId, imageUrl }, index) => (
          <View key={generationId} style={styles.picture}>
            <Picture address={imageUrl} aspectRatio={1} fades />
            <PressableScale
              accessibilityLabel={`${t('sceneAvatar.remove')}: ${t('sceneAvatar.imageLabel', { index: index + 1 })}`}
              haptic="selection"
              onPress={() => manager.remove(generationId)}
              style={[styles.remove, { backgroundColor: ui.background.card }]}
            >
              <X size={14} weight="bold" color={ui.text.primary} />
            </PressableScale>
          </View>
        ))}
        {canAdd ? (
          <PressableScale
            haptic="selection"
            onPress={() => setPicking(true)}
            style={[styles.add, { borderColor: palette.primary.main }]}
          >
            <Plus size={IconSizes.lg} color={palette.primary.text} />
            <AppText preset="bodySmallMedium">{t('sceneAvatar.add')}</AppText>
          </PressableScale>
        ) : null}
      </ScrollView>
      <SceneAvatarPickerModal
        visible={isPicking}
        onClose={() => setPicking(false)}
        characterId={characterId}
        manager={manager}
      />
    </SectionWrapper>
  );
}

const styles = StyleSheet.create({
  pictures: { gap: SPACING.sm },
  picture: { width: SIZE, height: SIZE, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: SPACING.xs,
    end: SPACING.xs,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    width: SIZE,
    height: SIZE,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: BORDER_RADIUS.md,
  },
});
