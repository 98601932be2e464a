import { useRouter } from 'expo-router';
import { HeaderBackButton } from 'expo-router/build/react-navigation/elements/Header/HeaderBackButton';
import type { HeaderBackButtonProps } from 'expo-router/build/react-navigation/elements/types';

import { useTranslation } from '@/i18n';

/** The navigator's own link speaks English. */
function BackLink(props: HeaderBackButtonProps) {
  const { t } = useTranslation();
  const router = useRouter();
  return <HeaderBackButton {...props} accessibilityLabel={t('common.back')} onPress={() => router.back()} />;
}

/** For the options of a navigator's screens. */
export const backLink = {
  headerLeft: ({ canGoBack, ...props }: HeaderBackButtonProps & { canGoBack?: boolean }) =>
    canGoBack ? <BackLink {...props} /> : null,
};
