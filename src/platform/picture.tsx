import { useState } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';

import { motion, TransitionView } from './animated';

export interface PictureProps {
  address: string | null | undefined;
  /** Width by height; it is as wide as what it stands in. Without it, it fills that, and is fetched at once. */
  aspectRatio?: number;
  /** Whether it fades in once it has loaded. */
  fades?: boolean;
  /** Nothing of it is cut off, even where that leaves room beside it. */
  isWhole?: boolean;
  /** Nothing of it is seen but its colours, which run into each other. */
  isBlurred?: boolean;
  /** Its lower end fades into what is behind it. */
  runsOut?: boolean;
  onError?: () => void;
}

const FADE_MS = 200;
const FADE = motion({ transitionProperty: 'opacity', transitionDuration: FADE_MS });
const BLUR = 12;

/** Phones have no mask: the end of a picture that runs out is drawn in strips, each paler than the one above. */
const STRIPS = 24;
const RUNS_OUT_FROM = 62;
const HEIGHT = (100 - RUNS_OUT_FROM) / STRIPS;
const strips = [
  { top: 0, height: RUNS_OUT_FROM, opacity: 1 },
  ...Array.from({ length: STRIPS }, (_, index) => ({
    top: RUNS_OUT_FROM + index * HEIGHT,
    height: HEIGHT,
    opacity: 1 - (index + 0.5) / STRIPS,
  })),
];

/** A picture that only adorns what the text beside it says. */
export function Picture(props: PictureProps) {
  // Android's pictures do it by themselves.
  return props.fades && Platform.OS === 'ios' ? <FadingPicture {...props} /> : <PlainPicture {...props} />;
}

function FadingPicture(props: PictureProps) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <TransitionView
      style={[styles.wide, !props.aspectRatio && styles.high, FADE, { opacity: isLoaded ? 1 : 0 }]}
    >
      <PlainPicture {...props} onLoad={() => setLoaded(true)} />
    </TransitionView>
  );
}

interface PlainPictureProps extends PictureProps {
  onLoad?: () => void;
}

function PlainPicture({ runsOut = false, ...props }: PlainPictureProps) {
  if (!runsOut) return <WholePicture {...props} />;
  return strips.map(({ top, height, opacity }) => (
    <View key={top} style={[styles.strip, { top: `${top}%`, height: `${height}%`, opacity }]}>
      <View style={[styles.strip, { top: `${(-100 * top) / height}%`, height: `${(100 * 100) / height}%` }]}>
        <WholePicture {...props} />
      </View>
    </View>
  ));
}

function WholePicture({
  address,
  aspectRatio,
  fades,
  isWhole,
  isBlurred,
  onLoad,
  onError,
}: PlainPictureProps) {
  return (
    <Image
      blurRadius={isBlurred ? BLUR : 0}
      source={{ uri: address ?? undefined }}
      fadeDuration={fades ? FADE_MS : 0}
      onLoad={onLoad}
      onError={onError}
      resizeMode={isWhole ? 'contain' : 'cover'}
      style={[styles.wide, aspectRatio ? { aspectRatio } : styles.high]}
    />
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%' },
  high: { height: '100%' },
  strip: { position: 'absolute', start: 0, end: 0, overflow: 'hidden' },
});
