import { Headphones } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import type { VoiceDrama } from '@/rules/dramas/drama';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const COVER_RATIO = 408 / 193;

export function DramaCover({ drama: { coverImageUrl } }: { drama: VoiceDrama }) {
  const { nuvel, ui } = useTheme().colors;
  return (
    <View style={[styles.cover, { backgroundColor: nuvel.lavender }]}>
      {coverImageUrl ? (
        <Picture address={coverImageUrl} />
      ) : (
        <Headphones size={64} color={ui.text.secondary} />
      )}
    </View>
  );
}

export function Badge({ text }: { text: string }) {
  const { nuvel, palette } = useTheme().colors;
  return (
    <AppText
      preset="badge"
      numberOfLines={1}
      style={[styles.badge, { backgroundColor: nuvel.lavender, color: palette.accent.text }]}
    >
      {text}
    </AppText>
  );
}

export const Genre = ({ of: { genre } }: { of: VoiceDrama }) => (genre ? <Badge text={genre} /> : null);

/** How long it is, in how many scenes, and what all of them cost. */
export function DramaFacts({ of: { estimatedDurationMinutes, totalScenes, totalCost } }: { of: VoiceDrama }) {
  const { t } = useTranslation();
  return (
    <AppText preset="bodySmall" color="secondary">
      {[
        t('voiceDrama.durationMinutes', { minutes: estimatedDurationMinutes }),
        t('voiceDrama.totalScenes', { count: totalScenes }),
        t('voiceDrama.costPoints', { points: totalCost }),
      ].join(' · ')}
    </AppText>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: COVER_RATIO, alignItems: 'center', justifyContent: 'center' },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
});
