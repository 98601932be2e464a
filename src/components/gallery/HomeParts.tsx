import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FreeChatBottomSheet } from '@/components/home/FreeChatBottomSheet';
import { HomeClassicSkeleton } from '@/components/home/HomeClassicSkeleton';
import { AnnouncementModal } from '@/components/launch/AnnouncementModal';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { SPACING } from '@/theme';

import { Section } from './Section';

const NEWS = {
  id: 'news',
  title: 'New voices are here',
  message: 'Twelve more people have come to talk with you.',
};

/** What Home shows only at times. */
export function HomeParts() {
  const [shown, setShown] = useState<'chat' | 'news' | null>(null);
  const close = () => setShown(null);
  return (
    <Section title="Home">
      <IconTextButton title="Free chat" variant="outline" onPress={() => setShown('chat')} />
      <IconTextButton title="Announcement" variant="outline" onPress={() => setShown('news')} />
      <View aria-hidden style={styles.area}>
        <HomeClassicSkeleton />
      </View>
      <FreeChatBottomSheet isVisible={shown === 'chat'} onClose={close} />
      <AnnouncementModal visible={shown === 'news'} onClose={close} announcement={NEWS} />
    </Section>
  );
}

// As wide as the app.
const styles = StyleSheet.create({
  area: { height: 600, marginHorizontal: -SPACING.md, overflow: 'hidden' },
});
