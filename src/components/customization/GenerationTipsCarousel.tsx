import { Lightbulb } from 'phosphor-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const SHOWN_FOR_MS = 5000;

/** Something to read while a picture is painted. A tap leads to the next one. */
export function GenerationTipsCarousel() {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  const tips = t('imageGeneration.waitingTips.tips', { returnObjects: true });
  const [shown, show] = useState(0);
  const next = () => show((shown + 1) % tips.length);

  useEffect(() => {
    const timer = setTimeout(() => show((last) => (last + 1) % tips.length), SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [shown, tips.length]);

  const { category, title, body } = tips[shown] ?? tips[0]!;
  return (
    <PressableScale
      scaleTo={PRESS_SCALE.subtle}
      onPress={next}
      style={[styles.card, { backgroundColor: nuvel.lavender }]}
    >
      <View style={styles.heading}>
        <Lightbulb size={IconSizes.sm} color={palette.primary.text} />
        <AppText preset="captionBold" color="secondary">
          {`${t('imageGeneration.waitingTips.title')} · ${category}`}
        </AppText>
      </View>
      <AppText preset="bodyLargeBold">{title}</AppText>
      <AppText preset="bodySmall">{body}</AppText>
      <View aria-hidden style={styles.dots}>
        {tips.map((_, index) => (
          <View
            key={index}
            style={[
              styles.dot,
              index === shown
                ? { width: 16, backgroundColor: palette.primary.main }
                : { backgroundColor: ui.text.disabled },
            ]}
          />
        ))}
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  // High enough for the longest of them, so that nothing below it moves.
  card: { gap: SPACING.xs, minHeight: 190, padding: SPACING.md, borderRadius: BORDER_RADIUS.lg },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.xs, marginTop: 'auto' },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
