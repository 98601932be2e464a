import { DotsThree, PencilSimple } from 'phosphor-react-native';

import { HeaderButton, ImmersiveChatHeader } from '@/components/chat/ImmersiveChatHeader';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { IconSizes, useTheme } from '@/theme';

interface CharacterDetailNavBarProps {
  onEditPress?: (() => void) | null;
  onMorePress?: (() => void) | null;
}

export function CharacterDetailNavBar({ onEditPress, onMorePress }: CharacterDetailNavBarProps) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.ui.text;
  return (
    <ImmersiveChatHeader
      title={
        <AppText preset="bodyLargeBold" numberOfLines={1}>
          {t('character.detail.title')}
        </AppText>
      }
    >
      {onEditPress ? (
        <HeaderButton accessibilityLabel={t('common.edit')} onPress={onEditPress}>
          <PencilSimple size={IconSizes.sm} color={primary} />
        </HeaderButton>
      ) : null}
      {onMorePress ? (
        <HeaderButton accessibilityLabel={t('home.feedActions.openMenu')} onPress={onMorePress}>
          <DotsThree size={IconSizes.md} weight="bold" color={primary} />
        </HeaderButton>
      ) : null}
    </ImmersiveChatHeader>
  );
}
