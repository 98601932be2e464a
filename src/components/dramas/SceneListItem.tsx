import { CheckCircle, Lock, Play } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { VoiceDramaProgress, VoiceDramaScene } from '@/rules/dramas/drama';
import { isSceneCompleted, isSceneUnlocked } from '@/rules/dramas/scenes';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { Badge } from './dramaParts';

interface SceneListItemProps {
  scene: VoiceDramaScene;
  progress: VoiceDramaProgress;
  onPress: (scene: VoiceDramaScene) => void;
}

/** One scene, and whether it has been watched, can be played or has a price. */
export function SceneListItem({ scene, progress, onPress }: SceneListItemProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  const { sceneKey, title, location, timeOfDay, cost } = scene;
  const isUnlocked = isSceneUnlocked(progress, scene);
  const isCompleted = isSceneCompleted(progress, sceneKey);
  const state = isCompleted
    ? t('voiceDrama.completed')
    : cost === 0
      ? t('voiceDrama.free')
      : isUnlocked
        ? t('voiceDrama.unlocked')
        : `${formatNumber(cost)} ${t('common.points')}`;
  return (
    <PressableScale
      accessibilityRole="button"
      accessibilityLabel={[title, state, !isUnlocked && t('voiceDrama.locked')].filter(Boolean).join(', ')}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => onPress(scene)}
      style={[styles.row, { backgroundColor: isUnlocked ? ui.background.card : ui.background.default }]}
    >
      <View style={[styles.mark, { backgroundColor: nuvel.softPrimary }]}>
        {isCompleted ? (
          <CheckCircle size={IconSizes.lg} weight="fill" color={palette.success.text} />
        ) : isUnlocked ? (
          <Play size={IconSizes.md} weight="fill" color={palette.primary.text} />
        ) : (
          <Lock size={IconSizes.md} color={ui.text.hint} />
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <AppText preset="captionBold" color="secondary">
            {sceneKey}
          </AppText>
          {isCompleted ? (
            <Badge text={state} />
          ) : !isUnlocked ? (
            <PointsAmount preset="bodySmallBold" points={cost} />
          ) : (
            <AppText preset="bodySmallBold" style={{ color: cost ? ui.text.hint : palette.success.text }}>
              {state}
            </AppText>
          )}
        </View>
        <AppText preset="bodyLargeBold">{title}</AppText>
        <AppText preset="bodySmall" color="secondary" numberOfLines={1}>
          {[location, timeOfDay].filter(Boolean).join(' · ')}
        </AppText>
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.xl,
  },
  mark: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MIN_TOUCH_SIZE / 2,
  },
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACING.sm },
});
