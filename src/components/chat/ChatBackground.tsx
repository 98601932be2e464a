import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';

const FADE = motion({ transitionProperty: 'opacity', transitionDuration: 300 });

/** The picture behind a chat. Another one fades in over it once it is there. */
export function ChatBackground({ address = '' }: { address?: string }) {
  const [shown, setShown] = useState({ address, before: '' });
  if (shown.address !== address) setShown({ address, before: shown.address });
  return [shown.before, address].map((each) =>
    each ? <Layer key={each} address={each} isShown={each === address || !!address} /> : null,
  );
}

function Layer({ address, isShown }: { address: string; isShown: boolean }) {
  const reducedMotion = useReducedMotion();
  const [isLoaded, setLoaded] = useState(false);
  return (
    <AnimatedView
      pointerEvents="none"
      aria-hidden
      style={[styles.fill, !reducedMotion && FADE, { opacity: isLoaded && isShown ? 1 : 0 }]}
    >
      <Image
        source={{ uri: address }}
        resizeMode="cover"
        onLoad={() => setLoaded(true)}
        style={styles.fill}
      />
    </AnimatedView>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0 } });
