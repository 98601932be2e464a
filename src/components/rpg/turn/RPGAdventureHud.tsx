import { CaretRight, Flag, Heart, MapPin } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { CardBadge } from '@/components/home/deck/CardBadge';
import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { getMainGoalProgress } from '@/rules/rpg/goals';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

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
      <View style={styles.row}>
        <CardBadge text={level} />
        <Heart size={IconSizes.xs} weight="fill" color={palette.error.strong} />
        <Meter value={player.hp} max={player.maxHp} color={palette.error.strong} style={styles.rest} />
        <AppText preset="bodySmallBold">{health}</AppText>
        <RTLFlip>
          <CaretRight size={IconSizes.xs} color={ui.text.secondary} />
        </RTLFlip>
      </View>
      {location?.name ? (
        <View style={styles.row}>
          <MapPin size={IconSizes.xs} weight="fill" color={palette.primary.main} />
          <AppText preset="bodySmall" numberOfLines={1} style={styles.rest}>
            {location.name}
          </AppText>
        </View>
      ) : null}
      {goal ? (
        <View style={styles.row}>
          <Flag size={IconSizes.xs} weight="fill" color={palette.primary.main} />
          <AppText preset="bodySmall" numberOfLines={1} style={styles.rest}>
            {goal}
          </AppText>
          <Meter value={progress} max={100} color={palette.primary.main} style={styles.small} />
        </View>
      ) : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  display: { gap: SPACING.xs, padding: SPACING.sm, borderWidth: 1, borderRadius: BORDER_RADIUS.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flex: 1 },
  small: { width: 56, height: 6 },
});
