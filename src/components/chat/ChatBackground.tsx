import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SceneCover } from '@/components/scenes/SceneCover';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { Picture } from '@/platform/picture';

const FADE = motion({ transitionProperty: 'opacity', transitionDuration: 300 });

/** Of the height: the face is above what is being said, with the shoulders, or with some of what is around it. */
const SHARE = { portrait: 0.64, scene: 0.56 };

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
  const share = focus === undefined ? SHARE.portrait : SHARE.scene;
  return (
    <AnimatedView
      pointerEvents="none"
      aria-hidden
      style={[styles.fill, !reducedMotion && FADE, { opacity: isShown ? 1 : 0 }]}
    >
      <View style={styles.soft}>
        <Picture fades={!reducedMotion} address={address} isBlurred />
      </View>
      <View style={[styles.picture, { height: `${share * 100}%` }]}>
        {focus === undefined ? (
          <Picture fades={!reducedMotion} address={address} runsOut />
        ) : (
          <SceneCover focus={focus} share={share}>
            <Picture fades={!reducedMotion} address={address} runsOut />
          </SceneCover>
        )}
      </View>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0, overflow: 'hidden' },
  // Its lower end, wide enough for its colours alone.
  soft: { position: 'absolute', inset: 0, transform: [{ scale: 3 }], transformOrigin: 'bottom' },
  picture: { position: 'absolute', start: 0, end: 0, top: 0 },
});
