import { ArrowLeft, User } from 'phosphor-react-native';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { CloseButton } from '@/components/shared/CloseButton';
import { RTLFlip } from '@/components/shared/direction';
import { Loaded } from '@/components/shared/Loaded';
import { NoPointsModal } from '@/components/shared/NoPointsModal';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { PressableScale } from '@/components/shared/PressableScale';
import { useGiftSystem } from '@/hooks/gifts/useGiftSystem';
import { useGiftWrapperUsageLimit } from '@/hooks/gifts/useGiftWrapperUsageLimit';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { announce } from '@/platform/announce';
import { showError, showSuccess } from '@/platform/toast';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { getLocalizedGiftName } from '@/rules/gifts/names';
import { getObstacleKey, validateGiftWrapperSelection } from '@/rules/gifts/selection';
import type { GiftUsageLimitStatus } from '@/rules/gifts/usage';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { GiftCategorySelection, useCategoryName } from './GiftCategorySelection';
import { GiftConfirmation } from './GiftConfirmation';
import { GiftWrapperCard } from './GiftWrapperCard';

const MOST_HEIGHT = 720;

interface GiftSelectionModalProps {
  visible: boolean;
  onClose: () => void;
  /** Who gets the gift; see `receiverOf`. */
  characterId: string;
  characterName: string;
  avatarUrl?: string | null;
  onGiftSent?: (result: GiftSendResult) => void;
  /** For whoever shows the success in a way of their own; screen readers are told all the same. */
  suppressSuccessToast?: boolean;
  onNavigateToPoints: () => void;
}

/** Leads from a category to a gift, and sends it. */
export function GiftSelectionModal({
  visible,
  onClose,
  characterId,
  characterName,
  avatarUrl,
  onGiftSent,
  suppressSuccessToast = false,
  onNavigateToPoints,
}: GiftSelectionModalProps) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { height } = useFrameSize();
  const { bottom } = useSafeAreaInsets();
  const haptics = useHapticFeedback();
  const categoryName = useCategoryName();
  const [categoryId, setCategoryId] = useState<string | null>(null);
  const [selected, setSelected] = useState<GiftWrapper | null>(null);
  const [missing, setMissing] = useState<number | null>(null);
  const { usageStatus } = useGiftWrapperUsageLimit(selected);

  function close() {
    setCategoryId(null);
    setSelected(null);
    onClose();
  }

  const gifts = useGiftSystem(characterId, (result, wrapper) => {
    void haptics.successFeedback();
    const { intimacyBonus } = result;
    const giftName = getLocalizedGiftName(wrapper, i18n.language);
    const text = t('gift.success.message', { giftName, characterName, intimacyBonus });
    if (suppressSuccessToast) announce(text);
    else showSuccess(t('gift.success.title'), text);
    onGiftSent?.(result);
    close();
  });
  const { categories, getWrappersByCategory, canAffordGift, isSending } = gifts;

  /** Whether it can be given; if not, the user is told why. */
  function check(wrapper: GiftWrapper, usage: GiftUsageLimitStatus | undefined): boolean {
    const { errorCode } = validateGiftWrapperSelection(wrapper, usage, canAffordGift);
    if (errorCode === 'NONE') return true;
    void haptics.errorFeedback();
    const nextAvailableTime = usage?.nextAvailableTime;
    if (errorCode === 'INSUFFICIENT_POINTS') setMissing(wrapper.fixedPoints);
    else if (errorCode === 'USAGE_LIMIT_EXCEEDED' && nextAvailableTime) {
      const time = new Date(nextAvailableTime).toLocaleString();
      showError(t('gift.error.title'), t('gift.error.usage_limit_exceeded_with_time', { time }));
    } else showError(t('gift.error.title'), t(getObstacleKey(errorCode)));
    return false;
  }

  function send() {
    if (!selected || !check(selected, usageStatus)) return;
    void haptics.heavyTap();
    void gifts.sendGift(selected);
  }

  const title = categoryId && !selected ? categoryName(categoryId) : t('gift.send_gift');
  return (
    <AppModal visible={visible} onRequestClose={close}>
      <View style={[styles.backdrop, { backgroundColor: `${colors.ui.background.dark}4D` }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          // The keyboard has the close button.
          tabIndex={-1}
          onPress={close}
          style={styles.beside}
        />
        <View
          style={[
            styles.sheet,
            { height: Math.min(height * 0.74, MOST_HEIGHT), backgroundColor: colors.ui.background.default },
          ]}
        >
          <View style={styles.header}>
            {categoryId ? (
              <PressableScale
                accessibilityLabel={t('common.back')}
                accessibilityState={{ disabled: isSending }}
                disabled={isSending}
                onPress={() => (selected ? setSelected(null) : setCategoryId(null))}
                style={[styles.round, { backgroundColor: colors.nuvel.softPrimary }]}
              >
                <RTLFlip>
                  <ArrowLeft size={IconSizes.md} weight="bold" color={colors.ui.text.primary} />
                </RTLFlip>
              </PressableScale>
            ) : (
              <View style={styles.round} />
            )}
            <AppText heading preset="headingSmall" numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            <CloseButton onPress={close} color={colors.nuvel.softPrimary} />
          </View>
          {selected ? null : <Receiver name={characterName} avatarUrl={avatarUrl} points={gifts.points} />}
          <Loaded from={gifts.catalogue} empty={t('common.noResults')}>
            {() => (
              <ScrollView
                // Each step begins at its top.
                key={selected?.id ?? categoryId}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={[styles.content, { paddingBottom: SPACING.md + bottom }]}
              >
                {selected ? (
                  <GiftConfirmation
                    selectedWrapper={selected}
                    points={gifts.points}
                    sending={isSending}
                    onSendGift={send}
                  />
                ) : categoryId ? (
                  <View style={styles.grid}>
                    {getWrappersByCategory(categoryId).map((wrapper) => (
                      <GiftWrapperCard
                        key={wrapper.id}
                        wrapper={wrapper}
                        onSelect={(usage) => check(wrapper, usage) && setSelected(wrapper)}
                      />
                    ))}
                  </View>
                ) : (
                  <GiftCategorySelection
                    availableCategories={categories.filter(({ id }) => getWrappersByCategory(id).length > 0)}
                    onCategorySelect={setCategoryId}
                  />
                )}
              </ScrollView>
            )}
          </Loaded>
        </View>
      </View>
      <NoPointsModal
        visible={missing !== null}
        requiredPoints={missing ?? 0}
        onClose={() => setMissing(null)}
        onNavigateToPoints={() => {
          close();
          onNavigateToPoints();
        }}
      />
    </AppModal>
  );
}

function Receiver({ name, avatarUrl, points }: { name: string; avatarUrl?: string | null; points: number }) {
  const { features, nuvel, ui } = useTheme().colors;
  return (
    <View style={styles.receiver}>
      <View style={[styles.avatar, { backgroundColor: nuvel.lavender }]}>
        {avatarUrl ? (
          <Image aria-hidden source={{ uri: avatarUrl }} style={styles.avatar} />
        ) : (
          <User size={IconSizes.md} color={ui.text.secondary} />
        )}
      </View>
      <AppText preset="bodyMediumBold" numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      <View style={[styles.balance, { backgroundColor: features.points.background }]}>
        <PointsIcon size={IconSizes.xs} />
        <AppText preset="captionBold" style={{ color: features.points.text }}>
          {points.toLocaleString()} pt
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end' },
  beside: { position: 'absolute', inset: 0, outlineWidth: 0 },
  sheet: {
    borderTopStartRadius: BORDER_RADIUS.xxxl,
    borderTopEndRadius: BORDER_RADIUS.xxxl,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, padding: SPACING.md },
  round: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderRadius: MIN_TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1, textAlign: 'center' },
  receiver: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingBottom: SPACING.md,
  },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { flex: 1 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  content: { paddingHorizontal: SPACING.md },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SPACING.sm },
});
