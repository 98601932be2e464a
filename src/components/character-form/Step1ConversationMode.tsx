import { Check, PencilSimpleLine, TextItalic, TextT } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { GuideCat, type GuideCatPose } from '@/assets/art/GuideCat';
import { RPGModeSettings } from '@/components/rpg/setUp/RPGModeSettings';
import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { Ornament } from '@/components/shared/Ornament';
import type { RPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useTranslation } from '@/i18n';
import { MODE_NAMES, type ConversationMode, type SessionSettings } from '@/rules/characters/sessionCharacter';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import { chooseMode } from '@/rules/voices/voiceChoice';
import { SPACING, useTheme } from '@/theme';

const BASE_CONVERSATION_MODES: { value: ConversationMode; pose: GuideCatPose }[] = [
  { value: 'real-conversation', pose: 'chat' },
  { value: 'novel-style', pose: 'story' },
  { value: 'rpg', pose: 'adventure' },
  { value: 'japanese-learning', pose: 'lesson' },
];

const JAPANESE_LEARNING_LEVELS = [
  { id: 'hiragana-only', name: 'hiraganaOnly', icon: TextT },
  { id: 'hiragana-katakana', name: 'hiraganaKatakana', icon: TextItalic },
  { id: 'basic-kanji', name: 'basicKanji', icon: PencilSimpleLine },
] as const;

interface Step1ConversationModeProps {
  settings: Pick<
    SessionSettings,
    'conversationMode' | 'japaneseLearningLevel' | 'rpgInitialState' | 'voiceEngine'
  >;
  onChange: (changes: Partial<SessionSettings>) => void;
  /** Called at each key press with the fields that change; they are laid over the set-up as it is by then. */
  onSetUp: (changes: RPGInitialState) => void;
  goalGeneration: RPGGoalGeneration;
  /** Whether character and user may be more than friends. */
  romance: boolean;
  disabled?: boolean;
}

/** How one talks with the character, with what the chosen way asks for below it. */
export function Step1ConversationMode({
  settings,
  onChange,
  onSetUp,
  goalGeneration,
  romance,
  disabled = false,
}: Step1ConversationModeProps) {
  const { t, i18n } = useTranslation();
  const { conversationMode = 'real-conversation', japaneseLearningLevel } = settings;
  const details = {
    rpg: () => (
      <RPGModeSettings
        setUp={settings.rpgInitialState}
        onChange={onSetUp}
        goalGeneration={goalGeneration}
        romance={romance}
        disabled={disabled}
      />
    ),
    'japanese-learning': () => (
      <JapaneseLearningSettings
        selectedLevel={japaneseLearningLevel}
        onLevelSelect={(level) => onChange({ japaneseLearningLevel: level })}
        disabled={disabled}
      />
    ),
  };
  const detailsOf = (mode: string) => details[mode as keyof typeof details]?.();
  return (
    <Choices
      look="cards"
      label={t('character.wizard.step1.title')}
      choices={BASE_CONVERSATION_MODES.filter(
        // Whoever uses the app in Japanese has no need to learn it.
        ({ value }) => value !== 'japanese-learning' || i18n.language !== 'ja',
      ).map(({ value, pose }) => ({
        value,
        label: t(`character.conversationMode.${MODE_NAMES[value]}.title`),
        caption: t(`character.conversationMode.${MODE_NAMES[value]}.description`),
        picture: (
          <Ornament style={styles.portrait}>
            <GuideCat pose={pose} />
          </Ornament>
        ),
        details: value === conversationMode ? <Features mode={value} /> : undefined,
        settings:
          value === conversationMode && detailsOf(value) ? (
            <View style={styles.settings}>{detailsOf(value)}</View>
          ) : undefined,
      }))}
      value={conversationMode}
      onChange={(mode) => onChange(chooseMode(mode, settings))}
      disabled={disabled}
    />
  );
}

function Features({ mode }: { mode: ConversationMode }) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  return (
    <View style={styles.features}>
      {(['feature1', 'feature2', 'feature3'] as const).map((feature) => (
        <View key={feature} style={styles.feature}>
          <Check size={12} weight="bold" color={primary.text} style={styles.check} />
          <AppText preset="caption" color="secondary" style={styles.rest}>
            {t(`character.conversationMode.${MODE_NAMES[mode]}.${feature}`)}
          </AppText>
        </View>
      ))}
    </View>
  );
}

interface JapaneseLearningSettingsProps {
  selectedLevel: string | undefined;
  onLevelSelect: (level: string) => void;
  disabled?: boolean;
}

/** How much Japanese the learner reads. */
function JapaneseLearningSettings({
  selectedLevel = 'hiragana-only',
  onLevelSelect,
  disabled,
}: JapaneseLearningSettingsProps) {
  const { t } = useTranslation();
  const title = t('character.conversationMode.japaneseLearning.levelSelection.title');
  const level = JAPANESE_LEARNING_LEVELS.find(({ id }) => id === selectedLevel);
  return (
    <>
      <View>
        <AppText heading preset="bodyMediumBold">
          {title}
        </AppText>
        <AppText preset="bodySmall" color="secondary">
          {t('character.conversationMode.japaneseLearning.levelSelection.description')}
        </AppText>
      </View>
      <Choices<string>
        label={title}
        choices={JAPANESE_LEARNING_LEVELS.map(({ id, name, icon }) => ({
          value: id,
          icon,
          label: t(`character.conversationMode.japaneseLearning.levels.${name}.title`),
        }))}
        value={selectedLevel}
        onChange={onLevelSelect}
        disabled={disabled}
      />
      {level ? (
        <AppText preset="bodySmall" color="secondary">
          {t(`character.conversationMode.japaneseLearning.levels.${level.name}.description`)}
        </AppText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  portrait: { width: 56, height: 60, alignSelf: 'flex-start' },
  features: { gap: SPACING.xxs, paddingTop: SPACING.xs },
  feature: { flexDirection: 'row', gap: SPACING.xs },
  check: { marginTop: 3 },
  rest: { flex: 1, minWidth: 0 },
  settings: { gap: SPACING.md, paddingHorizontal: SPACING.md, paddingBottom: SPACING.md },
});
