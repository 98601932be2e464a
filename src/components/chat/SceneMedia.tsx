import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { Video } from '@/platform/video';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { ImagePreviewModal } from './ImagePreviewModal';

export const CHAT_SCENE_IMAGE_ASPECT_RATIO = 16 / 9;

interface SceneMediaProps {
  imageUrl: string;
  videoUrl?: string;
}

/** The picture of a scene, or the video made of it. Others may look on: it is blurred until it is tapped. */
export function SceneMedia({ imageUrl, videoUrl }: SceneMediaProps) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const [isRevealed, setRevealed] = useState(false);
  const [isOpen, setOpen] = useState(false);
  if (isRevealed && videoUrl) {
    return (
      <Video
        address={videoUrl}
        aspectRatio={CHAT_SCENE_IMAGE_ASPECT_RATIO}
        label={t('common.mediaPreview.title')}
      />
    );
  }
  return (
    <>
      <PressableScale
        accessibilityLabel={t(isRevealed ? 'chat.sceneComposer.expand' : 'chat.sceneComposer.reveal')}
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => (isRevealed ? setOpen(true) : setRevealed(true))}
        style={[styles.scene, { backgroundColor: ui.background.subtle }]}
      >
        <Image source={{ uri: imageUrl }} blurRadius={isRevealed ? 0 : 24} style={styles.picture} />
        {isRevealed ? null : (
          <AppText preset="bodySmallBold" style={[styles.hint, { backgroundColor: ui.background.paper }]}>
            {t('chat.sceneComposer.reveal')}
          </AppText>
        )}
      </PressableScale>
      <ImagePreviewModal isVisible={isOpen} imageUrl={imageUrl} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  scene: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: CHAT_SCENE_IMAGE_ASPECT_RATIO,
    borderRadius: BORDER_RADIUS.xxl,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', inset: 0 },
  hint: {
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
});
