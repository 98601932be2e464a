import { StyleSheet, View } from 'react-native';

import { TwentySidedDie } from '@/assets/art/TwentySidedDie';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useIsSending } from '@/hooks/chat/openChat';
import { nameOfStat, outcomeOf, ROLL_MS, useDiceRoll } from '@/hooks/rpg/useDiceRoll';
import { useTranslation } from '@/i18n';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { D20_SIDES, type RPGCheckResult } from '@/rules/rpg/dice';
import type { RPGCheck, RPGPlayer } from '@/rules/rpg/gameState';
import { SPACING, useTheme } from '@/theme';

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
      <View style={styles.row}>
        {/* It changes too fast to be read out. */}
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <AnimatedView style={[styles.die, isRolling && !reducedMotion && SPIN]}>
            <View style={styles.drawing}>
              <TwentySidedDie color={color} fill={ui.background.default} />
            </View>
            <AppText preset="bodyLargeBold" maxFontSizeMultiplier={1} style={[styles.face, { color }]}>
              {face ?? D20_SIDES}
            </AppText>
          </AnimatedView>
        </View>
        <View style={styles.texts}>
          <AppText preset="captionBold" color="secondary">
            {t('rpg.dice.title')}
          </AppText>
          <AppText heading preset="bodyLargeBold">
            {check.label}
          </AppText>
          {result ? (
            <>
              <AppText preset="bodySmall" style={styles.formula}>
                {writeFormula(result)}
              </AppText>
              <AppText preset="bodyLargeBold" style={{ color }}>
                {t(`rpg.dice.${outcomeOf(result)}`)}
              </AppText>
            </>
          ) : (
            <>
              <AppText preset="bodySmall" color="secondary">
                {`${nameOfStat(check.stat)} · ${t('rpg.dice.target', { difficulty: check.difficulty })}`}
              </AppText>
              {check.stake ? (
                <AppText preset="bodySmallBold" style={{ color: palette.error.text }}>
                  {check.stake}
                </AppText>
              ) : null}
            </>
          )}
        </View>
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
  card: { gap: SPACING.sm, padding: SPACING.sm + SPACING.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  die: { alignItems: 'center', justifyContent: 'center', width: 80, height: 80 },
  drawing: { position: 'absolute', inset: 0 },
  // In the middle of the front side.
  face: { paddingTop: 4 },
  texts: { flex: 1 },
  // Reads from the left in every language.
  formula: { writingDirection: 'ltr', fontVariant: ['tabular-nums'] },
  // As high as the button whose place it takes.
  rolling: { minHeight: 52, lineHeight: 52, textAlign: 'center' },
});
