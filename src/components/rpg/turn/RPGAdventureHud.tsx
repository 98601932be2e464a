import { CaretRight, Flag, Heart } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { CardBadge } from '@/components/home/deck/CardBadge';
import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { getMainGoalProgress } from '@/rules/rpg/goals';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { Meter } from './Meter';

interface RPGAdventureHudProps {
  game: RPGGameState;
  onPress: () => void;
}

/** How the player fares, at a glance; all of it opens with a press. */
export function RPGAdventureHud({ game, onPress }: RPGAdventureHudProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { player, location, goals } = game;
  const level = t('rpg.hud.level', { level: player.level });
  const health = `${formatNumber(player.hp)}/${formatNumber(player.maxHp)}`;
  const progress = getMainGoalProgress(goals);
  const goal = goals?.mainGoal?.title;
  const said = [
    t('rpg.hud.openDetail'),
    level,
    `${t('character.rpg.hp')} ${health}`,
    location?.name,
    goal && `${t('rpg.hud.goal')}: ${goal}, ${formatNumber(progress)}%`,
  ];
  return (
    <PressableScale
      accessibilityLabel={said.filter(Boolean).join(', ')}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.display, { backgroundColor: `${ui.background.paper}F2`, borderColor: ui.border }]}
    >
      <CardBadge text={level} containerStyle={styles.level} />
      <Heart size={IconSizes.xs} weight="fill" color={palette.error.strong} />
      <Meter value={player.hp} max={player.maxHp} color={palette.error.strong} style={styles.small} />
      <AppText preset="bodySmallBold">{health}</AppText>
      {goal ? (
        <>
          <Flag size={IconSizes.xs} weight="fill" color={palette.primary.main} />
          <View style={styles.rest}>
            <AppText preset="bodySmall" numberOfLines={1}>
              {goal}
            </AppText>
            <Meter value={progress} max={100} color={palette.primary.main} style={styles.progress} />
          </View>
        </>
      ) : (
        <View style={styles.rest} />
      )}
      <RTLFlip>
        <CaretRight size={IconSizes.xs} color={ui.text.secondary} />
      </RTLFlip>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  display: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.sm,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.lg,
  },
  level: { alignSelf: 'center' },
  rest: { flex: 1 },
  small: { width: 32 },
  progress: { height: 4 },
});
