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
  return (
    <AnimatedView
      pointerEvents="none"
      aria-hidden
      style={[styles.fill, !reducedMotion && FADE, { opacity: isShown ? 1 : 0 }]}
    >
      {focus === undefined ? (
        <>
          <View style={styles.soft}>
            <Picture fades={!reducedMotion} address={address} isBlurred />
          </View>
          <View style={styles.portrait}>
            <Picture fades={!reducedMotion} address={address} runsOut />
          </View>
        </>
      ) : (
        <SceneCover focus={focus}>
          <Picture fades={!reducedMotion} address={address} />
        </SceneCover>
      )}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0, overflow: 'hidden' },
  // Its lower end, wide enough for its colours alone.
  soft: { position: 'absolute', inset: 0, transform: [{ scale: 3 }], transformOrigin: 'bottom' },
  // Head and shoulders, above what is being said.
  portrait: { position: 'absolute', start: 0, end: 0, top: 0, height: '64%' },
});
