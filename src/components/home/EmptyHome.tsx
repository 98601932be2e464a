import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { Notice } from '@/components/shared/Notice';
import { useTranslation } from '@/i18n';
import { selectBlockedUserIds } from '@/state/slices/blockSlice';
import { useAppSelector } from '@/state/store';

/** Why Home has nobody to show, and what can be done about it. */
export function EmptyHome() {
  const { t } = useTranslation();
  const router = useRouter();
  const hasBlocked = useAppSelector((state) => selectBlockedUserIds(state).length > 0);
  return (
    <Notice
      icon={
        <View style={styles.cat}>
          <GuideCat pose="empty" />
        </View>
      }
      message={t(hasBlocked ? 'home.empty.blocked' : 'home.empty.nobody')}
      action={t(hasBlocked ? 'settings.block.title' : 'home.myCharacters.create')}
      onAction={() => router.push(hasBlocked ? '/blocked-users' : '/create')}
    />
  );
}

const styles = StyleSheet.create({ cat: { width: 160, height: 170 } });
