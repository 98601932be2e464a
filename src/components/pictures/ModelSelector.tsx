import { Lightning, Sparkle } from 'phosphor-react-native';
import { View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { getImageGenerationModelCost } from '@/constants/economy';
import { useTranslation } from '@/i18n';
import type { ImageModel } from '@/rules/pictures/avatarWish';
import { SPACING } from '@/theme';

const MODELS = ['wan2.7-image', 'praxel-image'] as const;

interface ModelSelectorProps {
  selectedModel: ImageModel;
  /** Also for the one that is selected: its settings may be wanted again. */
  onSelectModel: (model: ImageModel) => void;
  disabled?: boolean;
}

/** Which model makes the next picture, and what it costs. */
export function ModelSelector({ selectedModel, onSelectModel, disabled }: ModelSelectorProps) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: SPACING.sm }}>
      <AppText heading preset="bodyMediumBold">
        {t('character.avatar.modelLabel')}
      </AppText>
      <Choices
        look="cards"
        label={t('character.avatar.modelLabel')}
        disabled={disabled}
        choices={MODELS.map((model) => ({
          value: model,
          label: t(`character.avatar.models.${model}.name`),
          icon: model === 'praxel-image' ? Sparkle : Lightning,
          caption: t(`character.avatar.models.${model}.description`),
          badges: [
            // That of the other one calls them by another name in some languages.
            t('character.avatar.models.praxel-image.cost', { cost: getImageGenerationModelCost(model) }),
            ...(model === 'praxel-image' ? [] : [t('character.avatar.speedFastBadge')]),
          ],
        }))}
        value={selectedModel}
        onChange={onSelectModel}
      />
    </View>
  );
}
