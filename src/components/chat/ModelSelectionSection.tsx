import { Feather, FilmSlate, Info } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { useTranslation } from '@/i18n';
import { getAvailableAIModels, resolveChatModel, type ChatModel } from '@/rules/chat/models';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { SPACING, useTheme } from '@/theme';

const ICONS = { gemini: Feather, qwen: FilmSlate };

interface ModelSelectionSectionProps {
  /** What this chat may be. It decides which styles are offered. */
  verdict: ContentVerdict;
  currentModel: ChatModel;
  onSelect: (model: ChatModel) => void;
}

/** The choice between the styles in which characters chat. */
export function ModelSelectionSection({ verdict, currentModel, onSelect }: ModelSelectionSectionProps) {
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.ui.text;
  const models = getAvailableAIModels(verdict);
  return (
    <View style={styles.section}>
      <Choices
        look="cards"
        label={t('chat.modelSelection.title')}
        choices={models.map((model) => ({
          value: model,
          icon: ICONS[model],
          label: t(`chat.modelSelection.models.${model}.title`),
          badges:
            model === 'qwen'
              ? [
                  t('chat.modelSelection.models.qwen.recommended'),
                  t('chat.modelSelection.models.qwen.adultBadge'),
                ]
              : undefined,
          caption: t(`chat.modelSelection.models.${model}.description`),
        }))}
        value={resolveChatModel(currentModel, verdict)}
        onChange={onSelect}
      />
      {models.length > 1 ? (
        <View style={styles.notice}>
          <Info size={14} color={secondary} />
          <AppText preset="caption" color="secondary" style={styles.rest}>
            {t('chat.modelSelection.notice')}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.sm },
  notice: { flexDirection: 'row', gap: SPACING.xs },
  rest: { flex: 1 },
});
