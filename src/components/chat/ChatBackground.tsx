import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SceneCover } from '@/components/scenes/SceneCover';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { Picture } from '@/platform/picture';

const FADE = motion({ transitionProperty: 'opacity', transitionDuration: 300 });

interface ChatBackgroundProps {
  address?: string;
  /** For a wide picture: where in it the character is, from 0 at the left to 1. */
  focus?: number;
}

/** The picture behind a chat. Another one fades in over it once it is there. */
export function ChatBackground({ address = '', focus }: ChatBackgroundProps) {
  const [shown, setShown] = useState({ now: { address, focus }, before: { address: '', focus } });
  if (shown.now.address !== address) setShown({ now: { address, focus }, before: shown.now });
  return [shown.before, { address, focus }].map((each) =>
    each.address ? (
      <Layer key={each.address} {...each} isShown={each.address === address || !!address} />
    ) : null,
  );
}

function Layer({ address, focus, isShown }: ChatBackgroundProps & { isShown: boolean }) {
  const reducedMotion = useReducedMotion();
  const picture = <Picture fades={!reducedMotion} address={address} />;
  return (
    <AnimatedView
      pointerEvents="none"
      aria-hidden
      style={[styles.fill, !reducedMotion && FADE, { opacity: isShown ? 1 : 0 }]}
    >
      {focus === undefined ? (
        <View style={styles.raised}>{picture}</View>
      ) : (
        <SceneCover focus={focus}>{picture}</SceneCover>
      )}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0 },
  // So that a face is higher up than the first messages reach.
  raised: { position: 'absolute', start: 0, end: 0, top: '-10%', bottom: 0 },
});
