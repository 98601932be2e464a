import { User } from 'phosphor-react-native';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { Loaded } from '@/components/shared/Loaded';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { useGiftSystem } from '@/hooks/gifts/useGiftSystem';
import { useGiftWrapperUsageLimit } from '@/hooks/gifts/useGiftWrapperUsageLimit';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { announce } from '@/platform/announce';
import { showNoPoints } from '@/platform/dialog';
import { showError, showSuccess } from '@/platform/toast';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { getLocalizedGiftName } from '@/rules/gifts/names';
import { getObstacleKey, validateGiftWrapperSelection } from '@/rules/gifts/selection';
import type { GiftUsageLimitStatus } from '@/rules/gifts/usage';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { formatDate } from '@/services/shared/dates';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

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
  /** Of the chat with them. */
  verdict: Pick<ContentVerdict, 'romance'>;
  onGiftSent?: (result: GiftSendResult, wrapper: GiftWrapper) => void;
  /** For whoever shows the success in a way of their own; screen readers are told all the same. */
  suppressSuccessToast?: boolean;
}

/** Leads from a category to a gift, and sends it. */
export function GiftSelectionModal({
  visible,
  onClose,
  characterId,
  characterName,
  avatarUrl,
  verdict,
  onGiftSent,
  suppressSuccessToast = false,
}: GiftSelectionModalProps) {
  const { t, i18n } = useTranslation();
  const { height } = useFrameSize();
  const haptics = useHapticFeedback();
  const categoryName = useCategoryName();
  const [categoryId, setCategoryId] = useState<string | null>(null);
  const [selected, setSelected] = useState<GiftWrapper | null>(null);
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
    onGiftSent?.(result, wrapper);
    close();
  });
  const { categories, getWrappersByCategory, canAffordGift, isSending } = gifts;

  /** Whether it can be given; if not, the user is told why. */
  function check(wrapper: GiftWrapper, usage: GiftUsageLimitStatus | undefined): boolean {
    const { errorCode } = validateGiftWrapperSelection(wrapper, usage, canAffordGift);
    if (errorCode === 'NONE') return true;
    void haptics.errorFeedback();
    const nextAvailableTime = usage?.nextAvailableTime;
    if (errorCode === 'INSUFFICIENT_POINTS') showNoPoints(wrapper.fixedPoints);
    else if (errorCode === 'USAGE_LIMIT_EXCEEDED' && nextAvailableTime) {
      const time = formatDate(nextAvailableTime);
      showError(t('gift.error.title'), t('gift.error.usage_limit_exceeded_with_time', { time }));
    } else showError(t('gift.error.title'), t(getObstacleKey(errorCode)));
    return false;
  }

  function send() {
    if (!selected || !check(selected, usageStatus)) return;
    void haptics.heavyTap();
    void gifts.sendGift(selected);
  }

  const back = () => (selected ? setSelected(null) : setCategoryId(null));
  return (
    <AppModal visible={visible} onRequestClose={close}>
      <DialogBody
        title={categoryId && !selected ? categoryName(categoryId) : t('gift.send_gift')}
        onBack={categoryId ? back : undefined}
        onClose={close}
        busy={isSending}
        // Each step begins at its top.
        scrollKey={selected?.id ?? categoryId ?? undefined}
        bodyStyle={{ height: Math.min(height * 0.74, MOST_HEIGHT) }}
      >
        {selected ? null : <Receiver name={characterName} avatarUrl={avatarUrl} />}
        <Loaded from={gifts.catalogue} empty={t('common.noResults')}>
          {() =>
            selected ? (
              <GiftConfirmation
                selectedWrapper={selected}
                receiverId={characterId}
                sending={isSending}
                verdict={verdict}
                onSendGift={send}
              />
            ) : categoryId ? (
              <View style={styles.grid}>
                {getWrappersByCategory(categoryId).map((wrapper) => (
                  <GiftWrapperCard
                    key={wrapper.id}
                    wrapper={wrapper}
                    receiverId={characterId}
                    verdict={verdict}
                    onSelect={(usage) => check(wrapper, usage) && setSelected(wrapper)}
                  />
                ))}
              </View>
            ) : (
              <GiftCategorySelection
                availableCategories={categories.filter(({ id }) => getWrappersByCategory(id).length > 0)}
                onCategorySelect={setCategoryId}
              />
            )
          }
        </Loaded>
      </DialogBody>
    </AppModal>
  );
}

function Receiver({ name, avatarUrl }: { name: string; avatarUrl?: string | null }) {
  const points = useAppSelector((state) => state.points.points);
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
        <PointsAmount preset="captionBold" points={points} style={{ color: features.points.text }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  receiver: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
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
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACING.sm },
});
