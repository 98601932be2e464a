import { User } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { PointsDisplay } from '@/components/points/PointsDisplay';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { Screen } from '@/components/shared/Screen';
import { SettingsTab } from '@/components/settings/SettingsTab';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useLocalTabFlow } from '@/hooks/shared/useLocalTabFlow';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/store';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { AuthButtons } from './AuthButtons';
import { MyPageProfile } from './MyPageProfile';
import { useSignInPrompt } from './useSignInPrompt';

/** Who the user is, what they own, and every setting. */
export function MyPageScreen() {
  const { isLoggedIn } = useAuthState();
  const signIn = useSignInPrompt();
  useLocalTabFlow(true);
  return (
    <Screen contentStyle={styles.page}>
      <Card>
        <Person />
        <Part>
          <PointsDisplay />
        </Part>
        {isLoggedIn ? null : (
          <Part>
            <AuthButtons loading={signIn.isLinking} onPress={signIn.ask} />
          </Part>
        )}
      </Card>
      <MyPageProfile />
      <SettingsTab />
      {signIn.prompt}
    </Screen>
  );
}

/** Below a line. */
function Part({ children }: { children: ReactNode }) {
  const { divider } = useTheme().colors.ui;
  return <View style={[styles.part, { borderTopColor: divider }]}>{children}</View>;
}

function Person() {
  const { t } = useTranslation();
  const { ui, nuvel } = useTheme().colors;
  const { user, profile } = useAppSelector((state) => state.auth);
  return (
    <View style={styles.person}>
      <View style={[styles.avatar, { backgroundColor: nuvel.lavender }]}>
        {user?.photoURL ? (
          <Image source={{ uri: user.photoURL }} style={StyleSheet.absoluteFill} />
        ) : (
          <User size={IconSizes.xl} color={ui.text.primary} />
        )}
      </View>
      <AppText preset="headingMedium" style={styles.name}>
        {profile?.name || user?.displayName || t('common.guest')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.lg },
  part: { paddingTop: SPACING.md, borderTopWidth: StyleSheet.hairlineWidth },
  person: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  avatar: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 38,
  },
  name: { flex: 1 },
});
