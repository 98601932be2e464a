import { useRouter } from 'expo-router';
import { HeaderBackButton } from 'expo-router/build/react-navigation/elements/Header/HeaderBackButton';
import type { HeaderBackButtonProps } from 'expo-router/build/react-navigation/elements/types';
import { ArrowLeft } from 'phosphor-react-native';
import type { ViewStyle } from 'react-native';

import { RTLFlip } from '@/components/shared/direction';
import { useTranslation } from '@/i18n';
import { IconSizes, MIN_TOUCH_SIZE, useTheme } from '@/theme';

/** The arrow stays in its place. */
const REACH: ViewStyle = {
  width: MIN_TOUCH_SIZE,
  height: MIN_TOUCH_SIZE,
  alignItems: 'center',
  justifyContent: 'center',
  marginHorizontal: 1,
};

/** The navigator's own link speaks English, and its arrow is a file that is missing without a connection. */
function BackLink(props: HeaderBackButtonProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { foreground } = useTheme().colors.navigation.headerBar;
  return (
    <HeaderBackButton
      {...props}
      accessibilityLabel={t('common.back')}
      backImage={() => (
        <RTLFlip>
          <ArrowLeft size={IconSizes.lg} weight="bold" color={foreground} />
        </RTLFlip>
      )}
      onPress={() => router.back()}
      style={REACH}
    />
  );
}

/** For the options of a navigator's screens. */
export const backLink = {
  headerLeft: ({ canGoBack, ...props }: HeaderBackButtonProps & { canGoBack?: boolean }) =>
    canGoBack ? <BackLink {...props} /> : null,
};
