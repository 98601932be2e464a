import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FreeChatBottomSheet } from '@/components/home/FreeChatBottomSheet';
import { HomeClassicSkeleton } from '@/components/home/HomeClassicSkeleton';
import { AnnouncementModal } from '@/components/launch/AnnouncementModal';
import { NotificationPermissionModal } from '@/components/launch/NotificationPermissionModal';
import { PrivacyPolicyUpdateModal } from '@/components/launch/PrivacyPolicyUpdateModal';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { SPACING } from '@/theme';

import { Section } from './Section';

const NEWS = {
  id: 'news',
  title: 'New voices are here',
  message: 'Twelve more people have come to talk with you.',
};

const HOSTED = { version: '', listeners: { isHosted: true } } as const;

/** What Home shows only at times. */
export function HomeParts() {
  const [shown, setShown] = useState<'chat' | 'news' | 'notifications' | 'consent' | null>(null);
  const close = () => setShown(null);
  return (
    <Section title="Home">
      <IconTextButton title="Free chat" variant="outline" onPress={() => setShown('chat')} />
      <IconTextButton title="Announcement" variant="outline" onPress={() => setShown('news')} />
      <IconTextButton title="Notifications" variant="outline" onPress={() => setShown('notifications')} />
      <IconTextButton title="Consent" variant="outline" onPress={() => setShown('consent')} />
      <View aria-hidden style={styles.area}>
        <HomeClassicSkeleton />
      </View>
      <FreeChatBottomSheet isVisible={shown === 'chat'} onClose={close} />
      <AnnouncementModal visible={shown === 'news'} onClose={close} announcement={NEWS} />
      <NotificationPermissionModal
        isVisible={shown === 'notifications'}
        onRequestPermission={close}
        onRequestLater={close}
        onClose={close}
      />
      <PrivacyPolicyUpdateModal
        isVisible={shown === 'consent'}
        updateInfo={HOSTED}
        asksAge
        onContinue={close}
      />
    </Section>
  );
}

// As wide as the app.
const styles = StyleSheet.create({
  area: { height: 600, marginHorizontal: -SPACING.md, overflow: 'hidden' },
});
