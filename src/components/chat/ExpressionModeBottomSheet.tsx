import { ChatCircleDots, Fire, Heart, Timer } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Card } from '@/components/shared/Card';
import { Choices } from '@/components/shared/Choices';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { useExpressionModeCountdown } from '@/hooks/chat/useExpressionModeCountdown';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { showError } from '@/platform/toast';
import type { ExpressionModeState } from '@/state/slices/expressionModeSlice';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { ChatSheet } from './ChatSheet';

type ModeState = ExpressionModeState['current'];

const LEVELS = [1, 2, 3] as const;
const BENEFITS = { sweet: ChatCircleDots, topics: Heart, timed: Timer };

interface ExpressionModeBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  state: ModeState;
  durationMinutes: number;
  /** Starts the mode, or changes its level. Tells whether it may. */
  onChangeLevel: (level: number) => boolean;
  onDeactivateMode: () => void;
}

/** What the expression mode offers, how far it goes, and what is left of it. */
export function ExpressionModeBottomSheet({
  isVisible,
  onClose,
  state,
  durationMinutes,
  onChangeLevel,
  onDeactivateMode,
}: ExpressionModeBottomSheetProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { palette } = theme.colors;
  // The choice holds until the mode itself changes, or the sheet is closed.
  const moment = `${state.level} ${state.expiresAt}`;
  const [chosen, choose] = useState({ level: 1, at: '' });
  const selected = state.isActive && chosen.at !== moment ? state.level : chosen.level;

  function close() {
    choose({ ...chosen, at: '' });
    onClose();
  }

  function changeLevel() {
    if (onChangeLevel(selected)) close();
    else showError(t('expressionMode.errors.notEligible'));
  }

  async function end() {
    const agrees = await askToConfirm({
      title: t('expressionMode.exitConfirm.title'),
      message: t('expressionMode.exitConfirm.message'),
      confirm: t('expressionMode.exitConfirm.exit'),
      isDestructive: true,
    });
    if (!agrees) return;
    onDeactivateMode();
    close();
  }

  const actions = !state.isActive ? (
    <>
      <IconTextButton
        fullWidth
        title={t('expressionMode.activation.confirm')}
        leftIcon={<Fire size={IconSizes.md} weight="fill" color={getButtonContentColor(theme)} />}
        onPress={changeLevel}
      />
      <AppText preset="caption" color="secondary" style={styles.note}>
        {t('expressionMode.activation.autoEnd', { minutes: durationMinutes })}
      </AppText>
    </>
  ) : selected === state.level ? (
    <PressableScale onPress={() => void end()} style={[styles.end, { borderColor: palette.error.strong }]}>
      <AppText preset="button" style={{ color: palette.error.text }}>
        {t('expressionMode.actions.endMode')}
      </AppText>
    </PressableScale>
  ) : (
    <IconTextButton fullWidth title={t('expressionMode.actions.changeLevel')} onPress={changeLevel} />
  );

  return (
    <ChatSheet
      isVisible={isVisible}
      onClose={close}
      snapPoints={['82%', '95%']}
      enableDynamicSizing={false}
      title={t('expressionMode.title')}
      subtitle={t('expressionMode.subtitle')}
      footerComponent={actions}
    >
      {state.isActive ? <Status state={state} /> : <Benefits minutes={durationMinutes} />}
      <AppText heading preset="headingSmall">
        {t('expressionMode.levels.title')}
      </AppText>
      <Choices
        look="cards"
        label={t('expressionMode.levels.title')}
        choices={LEVELS.map((level) => ({
          value: level,
          picture: <Flames level={level} />,
          label: t(`expressionMode.levels.level${level}.name`),
          badges: state.isActive && level === state.level ? [t('expressionMode.status.active')] : undefined,
          caption: t(`expressionMode.levels.level${level}.description`),
          details: <Sample text={t(`expressionMode.levels.level${level}.sample`)} />,
        }))}
        value={selected}
        onChange={(level) => choose({ level, at: moment })}
      />
    </ChatSheet>
  );
}

function Status({ state }: { state: ModeState }) {
  const { t } = useTranslation();
  const { main, dark, contrast } = useTheme().colors.palette.primary;
  const { clock, progress, isEndingSoon } = useExpressionModeCountdown(state);
  const color = { color: contrast };
  return (
    <Card style={[styles.status, { backgroundColor: main }]}>
      <View style={styles.line}>
        <Fire size={IconSizes.md} weight="fill" color={contrast} />
        <AppText preset="bodyLargeBold" style={[styles.rest, color]}>
          {t('expressionMode.status.activeTitle')} ·{' '}
          {t(`expressionMode.levels.level${state.level as 1 | 2 | 3}.name`)}
        </AppText>
      </View>
      <AppText
        preset="display"
        accessibilityLabel={t('expressionMode.status.remainingShort', { time: clock })}
        style={[styles.clock, color]}
      >
        {clock}
      </AppText>
      <View aria-hidden style={[styles.bar, { backgroundColor: dark }]}>
        <View style={[styles.bar, { backgroundColor: contrast, width: `${Math.round(progress * 100)}%` }]} />
      </View>
      <AppText preset="caption" style={color}>
        {t(isEndingSoon ? 'expressionMode.status.endsSoon' : 'expressionMode.status.remaining')}
      </AppText>
    </Card>
  );
}

function Benefits({ minutes }: { minutes: number }) {
  const { t } = useTranslation();
  const { nuvel, ui, palette } = useTheme().colors;
  return (
    <Card style={{ backgroundColor: nuvel.lavender }}>
      <AppText heading preset="bodyLargeBold">
        {t('expressionMode.benefits.title')}
      </AppText>
      {(Object.keys(BENEFITS) as (keyof typeof BENEFITS)[]).map((benefit) => {
        const Icon = BENEFITS[benefit];
        return (
          <View key={benefit} style={styles.line}>
            <View style={[styles.badge, { backgroundColor: ui.background.paper }]}>
              <Icon size={IconSizes.md} color={palette.primary.text} />
            </View>
            <View style={styles.rest}>
              <AppText preset="bodyMediumBold">
                {t(`expressionMode.benefits.${benefit}.title`, { minutes })}
              </AppText>
              <AppText preset="bodySmall" color="secondary">
                {t(`expressionMode.benefits.${benefit}.description`)}
              </AppText>
            </View>
          </View>
        );
      })}
    </Card>
  );
}

function Flames({ level }: { level: number }) {
  const { palette, ui } = useTheme().colors;
  return (
    <View aria-hidden style={styles.flames}>
      {LEVELS.map((each) => (
        <Fire
          key={each}
          size={14}
          weight="fill"
          color={each <= level ? palette.primary.main : `${ui.text.disabled}4D`}
        />
      ))}
    </View>
  );
}

function Sample({ text }: { text: string }) {
  const { subtle } = useTheme().colors.ui.background;
  return (
    <AppText preset="bodySmall" style={[styles.sample, { backgroundColor: subtle }]}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  status: { gap: SPACING.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flex: 1 },
  clock: { fontVariant: ['tabular-nums'] },
  bar: { height: 6, borderRadius: BORDER_RADIUS.pill },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  flames: { flexDirection: 'row' },
  sample: {
    alignSelf: 'flex-start',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.sm,
    borderTopStartRadius: SPACING.xxs,
    overflow: 'hidden',
  },
  end: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: BORDER_RADIUS.pill,
  },
  note: { marginTop: SPACING.sm, textAlign: 'center' },
});
