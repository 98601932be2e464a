import { Image, StyleSheet, View } from 'react-native';

import { getGiftCategoryArtwork } from '@/assets/gifts';
import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { isTextKey, useTranslation } from '@/i18n';
import type { GiftCategory } from '@/rules/gifts/gift';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

/** A category that the app has no name for is shown by its id. */
export function useCategoryName(): (categoryId: string) => string {
  const { t } = useTranslation();
  return (categoryId) => {
    const key = `gift.categories.${categoryId}`;
    return isTextKey(key) ? t(key) : categoryId;
  };
}

interface GiftCategorySelectionProps {
  availableCategories: readonly GiftCategory[];
  onCategorySelect: (categoryId: string) => void;
}

export function GiftCategorySelection({ availableCategories, onCategorySelect }: GiftCategorySelectionProps) {
  const { ui } = useTheme().colors;
  const nameOf = useCategoryName();
  return (
    <View style={styles.grid}>
      {availableCategories.map(({ id }) => (
        <PressableScale
          key={id}
          haptic="selection"
          scaleTo={PRESS_SCALE.subtle}
          accessibilityLabel={nameOf(id)}
          onPress={() => onCategorySelect(id)}
          style={[styles.card, { backgroundColor: ui.background.paper }]}
        >
          <Image
            aria-hidden
            source={getGiftCategoryArtwork(id)}
            resizeMode="contain"
            style={styles.picture}
          />
          <AppText preset="bodySmallBold" color="secondary" style={styles.name}>
            {nameOf(id)}
          </AppText>
        </PressableScale>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACING.sm },
  card: {
    width: '48.9%',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.xxl,
  },
  picture: { width: 88, height: 88 },
  name: { textAlign: 'center' },
});
