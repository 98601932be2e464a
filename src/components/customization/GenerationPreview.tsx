import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useShowPart } from '@/components/shared/ScreenFrame';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { reportInappropriateImage } from '@/services/home/reports';
import { BORDER_RADIUS, SPACING } from '@/theme';

interface GenerationPreviewProps {
  generatedImageUrl: string;
  /** What it was painted from. */
  finalPrompt: string;
  onUseAsAvatar: () => void;
  /** It has just come: the screen scrolls to it. */
  isNew: boolean;
  disabled?: boolean;
}

/** A picture that was just made, before anybody has it for a face. */
export function GenerationPreview({
  generatedImageUrl: imageUrl,
  finalPrompt: prompt,
  onUseAsAvatar,
  isNew,
  disabled,
}: GenerationPreviewProps) {
  const { t } = useTranslation();
  const [aspectRatio, setAspectRatio] = useState(1);
  const part = useRef<View>(null);
  const show = useShowPart();
  useEffect(() => {
    if (isNew) show(part.current);
  }, [isNew, show]);
  const [report, isReporting] = useAction(
    (account) =>
      reportInappropriateImage(account, { imageUrl, prompt, imageTimestamp: new Date().toISOString() }),
    {
      failed: 'imageGeneration.report.errorMessage',
      succeeded: ['imageGeneration.report.successTitle', 'imageGeneration.report.successMessage'],
    },
  );

  async function ask() {
    const isAgreed = await askToConfirm({
      title: t('imageGeneration.report.confirmTitle'),
      message: t('imageGeneration.report.confirmMessage'),
      confirm: t('imageGeneration.report.reportButton'),
      isDestructive: true,
    });
    if (isAgreed) await report();
  }

  return (
    <View ref={part} style={styles.part}>
      <AppText heading preset="bodyMediumBold">
        {t('character.avatar.preview')}
      </AppText>
      <View style={styles.frame}>
        <Image
          accessibilityIgnoresInvertColors
          source={{ uri: imageUrl }}
          resizeMode="contain"
          onLoad={({ nativeEvent: { source } }) => {
            if (source?.width && source.height) setAspectRatio(source.width / source.height);
          }}
          style={[styles.picture, { aspectRatio }]}
        />
      </View>
      <IconTextButton
        fullWidth
        title={t('character.avatar.useAsAvatar')}
        disabled={disabled}
        onPress={onUseAsAvatar}
      />
      <IconTextButton
        variant="ghost"
        size="compact"
        title={t('imageGeneration.report.reportLink')}
        disabled={isReporting}
        onPress={ask}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: SPACING.sm },
  frame: { alignItems: 'center' },
  picture: { width: '100%', maxHeight: 420, borderRadius: BORDER_RADIUS.lg },
});
