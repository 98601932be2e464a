import { Plus } from 'phosphor-react-native';

import { getButtonColors } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { IconSizes, useTheme } from '@/theme';

interface AddButtonProps {
  title: string;
  disabled: boolean;
  onPress: () => void;
}

export function AddButton({ title, disabled, onPress }: AddButtonProps) {
  const { content } = getButtonColors(useTheme(), 'secondary', disabled);
  return (
    <IconTextButton
      title={title}
      variant="secondary"
      size="compact"
      disabled={disabled}
      leftIcon={<Plus size={IconSizes.xs} color={content} />}
      onPress={onPress}
    />
  );
}
