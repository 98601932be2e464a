import { useRouter } from 'expo-router';
import type { HeaderBackButtonProps } from 'expo-router/build/react-navigation/elements/types';

import { BackButton } from '@/components/shared/BackButton';

/** A long title needs the room; the touch area stays as large. */
const SLIM = { width: 36, height: 36, marginHorizontal: 5 };

/** The navigator's own link speaks English, and its arrow is a file that is missing without a connection. */
function BackLink() {
  const router = useRouter();
  return <BackButton onPress={() => router.back()} style={SLIM} />;
}

/** For the options of a navigator's screens. */
export const backLink = {
  headerLeft: ({ canGoBack }: HeaderBackButtonProps & { canGoBack?: boolean }) =>
    canGoBack ? <BackLink /> : null,
};
