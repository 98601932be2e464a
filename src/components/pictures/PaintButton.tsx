import { Lightning, Sparkle } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import type { useAvatarGenerator } from '@/hooks/pictures/useAvatarGenerator';
import { useTranslation } from '@/i18n';
import { IconSizes, SPACING, useTheme } from '@/theme';

interface PaintButtonProps {
  generator: ReturnType<typeof useAvatarGenerator>;
  disabled: boolean;
}

/** Has the picture painted, and says what that costs and how many points there are. */
export function PaintButton({ generator, disabled }: PaintButtonProps) {
  const { t } = useTranslation();
  const color = getButtonContentColor(useTheme());
  const { isBusy, isPreparingPhoto, canGenerate, generate, cost, points } = generator;
  return (
    <View style={styles.parts}>
      <IconTextButton
        fullWidth
        title={`${t('character.avatar.generate')} · ${cost}`}
        accessibilityLabel={`${t('character.avatar.generate')}: ${cost} ${t('common.points')}`}
        leftIcon={<Sparkle size={IconSizes.md} weight="fill" color={color} />}
        rightIcon={<Lightning size={IconSizes.xs} weight="fill" color={color} />}
        loading={isBusy}
        disabled={disabled || !canGenerate}
        onPress={generate}
      />
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {isPreparingPhoto
          ? t('character.avatar.preparingImage')
          : t('character.avatar.pointsInfo', { cost, current: points })}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: SPACING.xs },
  centred: { textAlign: 'center' },
});
