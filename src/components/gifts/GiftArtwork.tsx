import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { getGiftArtwork, giftFallbackArtwork } from '@/assets/gifts';
import type { GiftWrapper } from '@/rules/gifts/gift';

/** The picture of a gift, as wide as what it stands in, up to this size. */
export function GiftArtwork({ wrapper, size }: { wrapper: Pick<GiftWrapper, 'id' | 'image'>; size: number }) {
  const [hasFailed, setFailed] = useState(false);
  const remote = wrapper.image && !hasFailed ? { uri: wrapper.image } : null;
  return (
    <View aria-hidden style={[styles.place, { maxWidth: size }]}>
      <Image
        source={getGiftArtwork(wrapper.id) ?? remote ?? giftFallbackArtwork}
        resizeMode="contain"
        onError={() => setFailed(true)}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
});
