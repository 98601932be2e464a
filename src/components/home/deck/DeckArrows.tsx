import { ArrowDown, ArrowUp, type Icon } from 'phosphor-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { DECK_CARD_PADDING, DECK_PAGER_SLOT_HEIGHT, DECK_PAGER_SLOT_WIDTH } from './CharacterDeckItem';

interface DeckArrowsProps {
  canGoBack: boolean;
  canGoOn: boolean;
  /** The next card is still to come. */
  isWaiting: boolean;
  isLocked: boolean;
  onBack: () => void;
  onNext: () => void;
}

/** Turn the deck without a swipe. */
export function DeckArrows({ canGoBack, canGoOn, isWaiting, isLocked, onBack, onNext }: DeckArrowsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Arrow
        label={t('common.back')}
        Icon={ArrowUp}
        isEnabled={canGoBack}
        isLocked={isLocked}
        onPress={onBack}
      />
      <Arrow
        label={t('common.next')}
        Icon={ArrowDown}
        isEnabled={canGoOn}
        isLocked={isLocked}
        isWaiting={isWaiting}
        onPress={onNext}
      />
    </View>
  );
}

interface ArrowProps {
  label: string;
  Icon: Icon;
  isEnabled: boolean;
  isLocked: boolean;
  isWaiting?: boolean;
  onPress: () => void;
}

function Arrow({ label, Icon, isEnabled, isLocked, isWaiting = false, onPress }: ArrowProps) {
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={label}
      accessibilityState={{ disabled: !isEnabled, busy: isWaiting }}
      disabled={!isEnabled || isLocked}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.arrow, { backgroundColor: ui.background.default }]}
    >
      {isWaiting ? (
        <ActivityIndicator size="small" color={palette.primary.main} />
      ) : (
        <Icon size={18} color={isEnabled ? ui.text.primary : ui.background.disabled} />
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: DECK_CARD_PADDING.top,
    end: DECK_CARD_PADDING.horizontal,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: SPACING.sm,
    width: DECK_PAGER_SLOT_WIDTH,
    pointerEvents: 'box-none',
  },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DECK_PAGER_SLOT_HEIGHT,
    height: DECK_PAGER_SLOT_HEIGHT,
    borderRadius: DECK_PAGER_SLOT_HEIGHT / 2,
  },
});
