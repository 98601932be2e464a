import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { SCENE_IMAGE_ASPECT_RATIO } from '@/rules/scenes/task';

interface SceneCoverProps {
  /** Where in it the character is, from 0 at the left to 1. */
  focus: number;
  /** Of the app's height: how much of it this has. */
  share?: number;
  /** A picture or film that fills what it is in. */
  children: ReactNode;
}

/** Fills what it stands in, which is as wide as the app, with a wide picture, around whom it shows. */
export function SceneCover({ focus, share = 1, children }: SceneCoverProps) {
  const frame = useFrameSize();
  const width = Math.max(frame.width, share * frame.height * SCENE_IMAGE_ASPECT_RATIO);
  const most = (width - frame.width) / 2;
  const translateX = Math.min(most, Math.max(-most, (0.5 - focus) * width));
  return (
    <View style={styles.frame}>
      <View style={{ width, height: '100%', transform: [{ translateX }] }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0, alignItems: 'center', overflow: 'hidden' },
});
