import { useRouter } from 'expo-router';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import type { VoiceDrama } from '@/rules/dramas/drama';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { DramaCover, DramaFacts, Genre } from './dramaParts';

/** A drama in the list; it leads to its page. */
export const DramaCard = memo(function DramaCard({ item }: { item: VoiceDrama }) {
  const router = useRouter();
  const { card } = useTheme().colors.ui.background;
  const { dramaId, title, subtitle } = item;
  return (
    <PressableScale
      accessibilityRole="button"
      accessibilityLabel={title}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => router.push({ pathname: '/voice-drama/[id]', params: { id: dramaId } })}
      style={[styles.card, { backgroundColor: card }]}
    >
      <DramaCover drama={item} />
      <View style={styles.texts}>
        <Genre of={item} />
        <AppText preset="headingSmall" numberOfLines={2}>
          {title}
        </AppText>
        {subtitle ? (
          <AppText preset="bodySmall" color="secondary" numberOfLines={1}>
            {subtitle}
          </AppText>
        ) : null}
        <DramaFacts of={item} />
      </View>
    </PressableScale>
  );
});

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: BORDER_RADIUS.xxl, overflow: 'hidden' },
  texts: { gap: SPACING.xs, padding: SPACING.md },
});
