import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { getPresetTagTitleKey } from '@/rules/characters/presetTags';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const TAG_HEIGHT = 30;

interface DeckTagsProps {
  tags: readonly string[];
  /** Stands before them. */
  first?: ReactNode;
  /** What doesn't fit is cut off; otherwise there are as many lines as it takes. */
  isOneLine?: boolean;
}

export function DeckTags({ tags, first, isOneLine = false }: DeckTagsProps) {
  const { t } = useTranslation();
  const { colors, typography } = useTheme();
  /** Of one line. */
  const height = Math.max(TAG_HEIGHT, typography.preset.badge.lineHeight * useWindowDimensions().fontScale);
  return (
    <View style={[styles.tags, isOneLine && [styles.oneLine, { height }]]}>
      {first ? <View style={[styles.first, { height }]}>{first}</View> : null}
      {[...new Set(tags)].map((tag) => {
        const title = getPresetTagTitleKey(tag);
        return (
          <View key={tag} style={[styles.tag, { backgroundColor: colors.nuvel.lavender }]}>
            <AppText preset="badge" color="secondary" numberOfLines={isOneLine ? 1 : undefined}>
              {title ? t(title) : tag}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  first: { justifyContent: 'center' },
  // Whole tags only: the next line begins where the view ends.
  oneLine: { overflow: 'hidden' },
  tag: {
    justifyContent: 'center',
    minHeight: TAG_HEIGHT,
    maxWidth: '100%',
    paddingHorizontal: 12,
    borderRadius: BORDER_RADIUS.pill,
  },
});
