import { ArrowsClockwise, Flag, Sparkle, Target } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { getButtonColors } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { RPGGoal, RPGInitialState } from '@/rules/rpg/gameState';
import { ensureArray } from '@/rules/rpg/savedGame';
import { MAX_SUB_GOALS, type RPGGoals } from '@/rules/rpg/setUp';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { AddButton } from './AddButton';
import { lineStyles, RemoveButton, SetUpEntry, SetUpPart } from './SetUpPart';

/** Goals of less are made of nothing. */
const SHORTEST_STORY = 10;

interface RPGGoalSectionProps {
  goals: RPGGoals | undefined;
  onChange: (changes: RPGInitialState) => void;
  isGenerating: boolean;
  onGenerate: () => void;
  storySetting: string;
  disabled: boolean;
}

/** What the player is to reach: written by an AI, then changed by hand. */
export function RPGGoalSection({
  goals: kept,
  onChange,
  isGenerating,
  onGenerate,
  storySetting,
  disabled,
}: RPGGoalSectionProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const isReady = storySetting.trim().length >= SHORTEST_STORY;
  const title = t('character.rpg.goals.title');
  const description = t('character.rpg.goals.description');
  if (!kept?.mainGoal) {
    const cannotGenerate = disabled || !isReady;
    return (
      <SetUpPart title={title} description={description}>
        <IconTextButton
          title={t('character.rpg.goals.generate')}
          disabled={cannotGenerate}
          loading={isGenerating}
          leftIcon={
            <Sparkle size={IconSizes.sm} color={getButtonColors(theme, 'primary', cannotGenerate).content} />
          }
          onPress={onGenerate}
        />
        {isReady ? null : (
          <AppText preset="bodySmall" color="secondary" style={styles.centred}>
            {t('character.rpg.goals.generateHint')}
          </AppText>
        )}
      </SetUpPart>
    );
  }

  const goals = { ...kept, subGoals: ensureArray<RPGGoal>(kept.subGoals) };
  const { mainGoal, subGoals } = goals;
  const change = (changes: Partial<RPGGoals>) => onChange({ goals: { ...goals, ...changes } });
  return (
    <SetUpPart title={title} description={description}>
      <GoalCard
        isMain
        goal={mainGoal}
        disabled={disabled}
        onGoalChange={(goal) => change({ mainGoal: goal })}
      />
      <AppText preset="bodySmallBold">{t('character.rpg.goals.subGoals')}</AppText>
      {subGoals.map((goal) => (
        <GoalCard
          key={goal.id}
          goal={goal}
          disabled={disabled}
          onGoalChange={(changed) =>
            change({ subGoals: subGoals.map((other) => (other === goal ? changed : other)) })
          }
          onRemove={
            subGoals.length > 1 && !disabled
              ? () => change({ subGoals: subGoals.filter((other) => other !== goal) })
              : undefined
          }
        />
      ))}
      {subGoals.length < MAX_SUB_GOALS && !disabled ? (
        <AddButton
          title={t('character.rpg.goals.addSubGoal')}
          disabled={disabled}
          onPress={() => change({ subGoals: [...subGoals, newSubGoal()] })}
        />
      ) : null}
      <IconTextButton
        title={t('character.rpg.goals.regenerate')}
        variant="outline"
        size="compact"
        disabled={disabled}
        loading={isGenerating}
        leftIcon={
          <ArrowsClockwise size={IconSizes.xs} color={getButtonColors(theme, 'outline', disabled).content} />
        }
        onPress={onGenerate}
      />
    </SetUpPart>
  );
}

const newSubGoal = (): RPGGoal => ({
  id: `goal_sub_${Date.now()}`,
  title: '',
  description: '',
  type: 'sub',
  status: 'pending',
  progress: 0,
});

interface GoalCardProps {
  goal: RPGGoal;
  isMain?: boolean;
  onGoalChange: (goal: RPGGoal) => void;
  onRemove?: () => void;
  disabled: boolean;
}

function GoalCard({ goal, isMain = false, onGoalChange, onRemove, disabled }: GoalCardProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const [Icon, background, color] = isMain
    ? [Target, palette.primary.main, palette.primary.contrast]
    : [Flag, ui.background.default, ui.text.secondary];
  return (
    <SetUpEntry isTinted={isMain}>
      <View style={[lineStyles.line, styles.top]}>
        <View style={[styles.badge, { backgroundColor: background }]}>
          <Icon size={12} color={color} />
          <AppText preset="captionBold" style={{ color }}>
            {t(isMain ? 'character.rpg.goals.mainGoal' : 'character.rpg.goals.subGoal')}
          </AppText>
        </View>
        {onRemove ? <RemoveButton name={goal.title} disabled={disabled} onPress={onRemove} /> : null}
      </View>
      <TextField
        multiline
        label={t('character.rpg.goals.titlePlaceholder')}
        value={goal.title}
        editable={!disabled}
        style={styles.title}
        onChangeText={(title) => onGoalChange({ ...goal, title })}
      />
      <TextField
        multiline
        label={t('character.rpg.goals.descriptionPlaceholder')}
        value={goal.description ?? ''}
        editable={!disabled}
        style={styles.description}
        onChangeText={(description) => onGoalChange({ ...goal, description })}
      />
    </SetUpEntry>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  top: { alignItems: 'center', justifyContent: 'space-between' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  title: { minHeight: 48 },
  description: { minHeight: 76 },
});
