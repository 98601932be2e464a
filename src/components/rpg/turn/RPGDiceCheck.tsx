import { DiceFive } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useIsSending } from '@/hooks/chat/openChat';
import { nameOfStat, outcomeOf, ROLL_MS, useDiceRoll } from '@/hooks/rpg/useDiceRoll';
import { useTranslation } from '@/i18n';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import type { RPGCheckResult } from '@/rules/rpg/dice';
import type { RPGCheck, RPGPlayer } from '@/rules/rpg/gameState';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const SPIN = motion({
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '720deg' }] } },
  animationDuration: ROLL_MS,
  animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
});

const writeFormula = ({ roll, modifier, total, difficulty }: RPGCheckResult) =>
  `${roll}${modifier ? ` ${modifier > 0 ? '+' : '−'} ${Math.abs(modifier)}` : ''} = ${total} / ${difficulty}`;

interface RPGDiceCheckProps {
  turnId: string;
  check: RPGCheck;
  player: RPGPlayer | undefined;
}

/** The game master leaves it to the dice. */
export function RPGDiceCheck({ turnId, check, player }: RPGDiceCheckProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const isSending = useIsSending();
  const reducedMotion = useReducedMotion();
  const { face, result, isRolling, roll } = useDiceRoll(turnId, check, player);
  const color = result ? palette[result.success ? 'success' : 'error'].text : palette.primary.text;
  return (
    <Card style={styles.card}>
      <AppText preset="captionBold" color="secondary">
        {t('rpg.dice.title')}
      </AppText>
      <AppText heading preset="bodyLargeBold" style={styles.centred}>
        {check.label}
      </AppText>
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {`${nameOfStat(check.stat)} · ${t('rpg.dice.target', { difficulty: result?.difficulty ?? check.difficulty })}`}
      </AppText>
      {check.stake && !result ? (
        <AppText preset="bodySmallBold" style={[styles.centred, { color: palette.error.text }]}>
          {check.stake}
        </AppText>
      ) : null}
      <View style={styles.row}>
        {/* It changes too fast to be read out. */}
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <AnimatedView
            style={[
              styles.die,
              { borderColor: color, backgroundColor: ui.background.default },
              isRolling && !reducedMotion && SPIN,
            ]}
          >
            {face ? (
              <AppText preset="headingLarge" style={{ color }}>
                {face}
              </AppText>
            ) : (
              <DiceFive size={40} color={color} />
            )}
          </AnimatedView>
        </View>
        {result ? (
          <View style={styles.result}>
            <AppText preset="bodyMedium" style={styles.formula}>
              {writeFormula(result)}
            </AppText>
            <AppText preset="bodyLargeBold" style={{ color }}>
              {t(`rpg.dice.${outcomeOf(result)}`)}
            </AppText>
          </View>
        ) : null}
      </View>
      {isRolling ? (
        <AppText color="secondary" style={styles.rolling}>
          {t('rpg.dice.rolling')}
        </AppText>
      ) : result ? null : (
        <IconTextButton
          fullWidth
          title={t('rpg.dice.roll')}
          accessibilityLabel={t('rpg.dice.a11yRoll', { label: check.label })}
          disabled={isSending}
          haptic="none"
          onPress={roll}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACING.sm },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  die: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.md,
  },
  result: { flexShrink: 1, gap: SPACING.xxs },
  // Reads from the left in every language.
  formula: { writingDirection: 'ltr', fontVariant: ['tabular-nums'] },
  // As high as the button whose place it takes.
  rolling: { minHeight: 52, lineHeight: 52 },
});
