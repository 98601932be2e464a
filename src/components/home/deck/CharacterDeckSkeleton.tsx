import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/shared/Skeleton';
import { useAwaitedCards } from '@/hooks/shell/firstCards';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { DECK_CARD_PADDING, DECK_PAGER_SLOT_HEIGHT } from './CharacterDeckItem';
import { DECK_GAP, DeckFrame, useDeckCardWidth } from './DeckFrame';

const { pill } = BORDER_RADIUS;
const TAGS = [72, 48, 80, 56];

/** Stands where the first card will be. */
export function CharacterDeckSkeleton() {
  useAwaitedCards();
  const width = useDeckCardWidth();
  const { card } = useTheme().colors.ui.background;
  return (
    <DeckFrame>
      <View aria-hidden style={[styles.card, { width, backgroundColor: card }]}>
        <View style={styles.header}>
          <Skeleton width={56} height={24} radius={pill} />
          <Skeleton width={72} height={12} />
          <View style={styles.gap} />
          <Skeleton width={36} height={36} radius={pill} />
          <Skeleton width={36} height={36} radius={pill} />
        </View>
        <View style={styles.visual}>
          <View style={styles.portrait}>
            <Skeleton width="100%" height="100%" radius={pill} animation="wave" />
          </View>
          <View style={styles.actions}>
            {['like', 'chat', 'more'].map((action) => (
              <View key={action} style={styles.action}>
                <Skeleton width={MIN_TOUCH_SIZE} height={MIN_TOUCH_SIZE} radius={pill} />
                <Skeleton width={28} height={8} />
              </View>
            ))}
          </View>
        </View>
        <View style={styles.identity}>
          <Skeleton width={168} height={26} />
          <Skeleton width="100%" height={14} />
          <Skeleton width="72%" height={14} />
          <Skeleton width={64} height={12} />
          <View style={styles.tags}>
            {TAGS.map((tag) => (
              <Skeleton key={tag} width={tag} height={30} radius={pill} />
            ))}
          </View>
        </View>
        <Skeleton width="100%" height={52} radius={pill} style={styles.button} />
      </View>
    </DeckFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignSelf: 'center',
    marginBottom: DECK_GAP,
    overflow: 'hidden',
    borderRadius: BORDER_RADIUS.xxxl,
    paddingHorizontal: DECK_CARD_PADDING.horizontal,
    paddingTop: DECK_CARD_PADDING.top,
    paddingBottom: DECK_CARD_PADDING.bottom,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, height: DECK_PAGER_SLOT_HEIGHT },
  gap: { flex: 1 },
  visual: { flex: 1, flexDirection: 'row', gap: SPACING.md, minHeight: 140, marginTop: SPACING.sm },
  portrait: { flex: 1, paddingHorizontal: 7, paddingTop: 5 },
  actions: { justifyContent: 'center', width: 48, gap: 12 },
  action: { alignItems: 'center', gap: SPACING.xs, minHeight: 62 },
  identity: { gap: SPACING.sm, marginTop: SPACING.md },
  tags: { flexDirection: 'row', gap: SPACING.sm, height: 30, overflow: 'hidden' },
  button: { marginTop: SPACING.md },
});
