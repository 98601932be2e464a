import { Sparkle } from 'phosphor-react-native';
import { View } from 'react-native';

import { Row, Rows } from '@/components/shared/Row';
import { AI_CHARACTER_GENERATION_COST } from '@/constants/economy';
import { useTranslation } from '@/i18n';

interface AIGenerateBannerProps {
  onPress: () => void;
  isGenerating: boolean;
  isDisabled?: boolean;
}

/** Leads to where an AI writes a character anew, and tells when it does. */
export function AIGenerateBanner({ onPress, isGenerating, isDisabled = false }: AIGenerateBannerProps) {
  const { t } = useTranslation();
  return (
    <View>
      <Rows>
        <Row
          icon={Sparkle}
          title={t('character.aiGenerate.bottomSheet.title')}
          caption={
            isGenerating
              ? t('character.aiGenerate.bottomSheet.generating')
              : t('character.aiGenerate.bannerSubtitle', { count: AI_CHARACTER_GENERATION_COST })
          }
          busy={isGenerating}
          disabled={isDisabled || isGenerating}
          onPress={onPress}
        />
      </Rows>
    </View>
  );
}
