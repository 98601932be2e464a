import { Feather, FilmSlate } from 'phosphor-react-native';

import { Choices } from '@/components/shared/Choices';
import { useTranslation } from '@/i18n';
import { getAvailableAIModels, resolveChatModel, type ChatModel } from '@/rules/chat/models';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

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
  const models = getAvailableAIModels(verdict);
  return (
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
  );
}
