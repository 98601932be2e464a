import { Fire } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useExpressionModeCountdown } from '@/hooks/chat/useExpressionModeCountdown';
import { useTranslation } from '@/i18n';
import type { ExpressionModeState } from '@/state/slices/expressionModeSlice';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme, type ThemeColors } from '@/theme';

import { LoadingSpinner } from './LoadingSpinner';

type ModeState = ExpressionModeState['current'];

interface ChatControlProps {
  expressionModeState: ModeState;
  onActivateExpressionMode: () => void;
  /** A reply is on its way. */
  isLoading: boolean;
}

const colorsOf = ({ palette }: ThemeColors, { level }: ModeState) =>
  ({ 2: palette.secondary, 3: palette.error })[level] ?? palette.primary;

/** The way to the expression mode, and what is left of it. */
export function ChatControl({
  expressionModeState: state,
  onActivateExpressionMode,
  isLoading,
}: ChatControlProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { palette } = colors;
  const on = colorsOf(colors, state);
  return (
    <View style={styles.row}>
      {state.isActive ? <ExpressionModeTimerChip state={state} onPress={onActivateExpressionMode} /> : null}
      {isLoading ? (
        <LoadingSpinner />
      ) : (
        <View style={state.isActive && styles.ringed}>
          {state.isActive ? <RemainingRing state={state} /> : null}
          <PressableScale
            accessibilityLabel={t('expressionMode.title')}
            onPress={() => onActivateExpressionMode()}
            style={[
              styles.button,
              state.isActive
                ? { backgroundColor: on.main }
                : {
                    backgroundColor: palette.primary.light,
                    borderColor: palette.primary.main,
                    borderWidth: 2,
                  },
            ]}
          >
            <Fire size={28} weight="fill" color={state.isActive ? on.contrast : palette.primary.main} />
          </PressableScale>
        </View>
      )}
    </View>
  );
}

const RING = 66;
const STROKE = 3;
const RADIUS = (RING - STROKE) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

/** Full at the start, and ever shorter towards its top. */
function RemainingRing({ state }: { state: ModeState }) {
  const { colors } = useTheme();
  const { progress } = useExpressionModeCountdown(state);
  const circle = { cx: RING / 2, cy: RING / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };
  return (
    <View aria-hidden style={styles.ring}>
      <Svg width={RING} height={RING}>
        <Circle {...circle} stroke={colors.ui.background.paper} />
        <Circle
          {...circle}
          stroke={colorsOf(colors, state).main}
          strokeLinecap="round"
          strokeDasharray={`${CIRCUMFERENCE} ${CIRCUMFERENCE}`}
          strokeDashoffset={CIRCUMFERENCE * (1 - progress)}
          transform={`rotate(-90 ${RING / 2} ${RING / 2})`}
        />
      </Svg>
    </View>
  );
}

function ExpressionModeTimerChip({ state, onPress }: { state: ModeState; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { clock, isEndingSoon } = useExpressionModeCountdown(state);
  const remaining = t('expressionMode.status.remainingShort', { time: clock });
  return (
    <PressableScale
      accessibilityLabel={`${t('expressionMode.title')} ${remaining}`}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => onPress()}
      style={[styles.chip, { backgroundColor: colors.ui.background.paper, borderColor: colors.ui.border }]}
    >
      <View style={styles.level}>
        <Fire size={12} weight="fill" color={colorsOf(colors, state).text} />
        <AppText preset="microBold" color="secondary" numberOfLines={1}>
          {t(`expressionMode.levels.level${state.level as 1 | 2 | 3}.name`)}
        </AppText>
      </View>
      <AppText
        preset="bodySmallBold"
        numberOfLines={1}
        style={[styles.clock, isEndingSoon && { color: colors.palette.error.text }]}
      >
        {isEndingSoon ? `${t('expressionMode.status.endsSoon')} ${clock}` : remaining}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, pointerEvents: 'box-none' },
  button: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  ringed: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', pointerEvents: 'none' },
  chip: {
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  level: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  clock: { fontVariant: ['tabular-nums'] },
});
