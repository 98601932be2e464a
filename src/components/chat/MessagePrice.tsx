import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { PressableScale } from '@/components/shared/PressableScale';
import { Row, Rows } from '@/components/shared/Row';
import { VIP_DAILY_BONUS } from '@/constants/economy';
import { isInDanger } from '@/domain/chat/inDanger';
import { useConversation, useOpenChat } from '@/hooks/chat/openChat';
import { useTodaysRewards } from '@/hooks/points/useTodaysRewards';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { getTrialUserMessageCount, MAX_TRIAL_MESSAGES } from '@/rules/chat/trial';
import { useAppSelector } from '@/state/store';
import { IconSizes, SPACING, useTheme } from '@/theme';

/** What a message of the open chat costs, and what the user has; nothing before that is known. */
function useMessagePrice(): string | null {
  const { t } = useTranslation();
  const { isOn, textCost, voiceCost } = useOpenChat().voice;
  const { points, initialized } = useAppSelector((state) => state.points);
  const cost = isOn ? textCost + voiceCost : textCost;
  return initialized ? t('chat.price', { cost, points: formatNumber(points) }) : null;
}

/** Where the first message is written that will be paid for. In a trial it says that there is nothing to pay. */
export function MessagePriceNote() {
  const { t } = useTranslation();
  const { isTrial, conversation, settings } = useOpenChat();
  const price = useMessagePrice();
  const said = useConversation(({ messages }) => getTrialUserMessageCount(messages));
  const [saidBefore] = useState(said);
  const isPaidFor = useConversation(({ messages }) =>
    messages.some(({ metadata }) => (metadata?.pointsUsed ?? 0) > 0),
  );
  const isNew = isTrial ? !said : !isPaidFor && said === saidBefore;

  // Whoever needs help pays nothing, and reads of no price.
  const [isFit, setFit] = useState(!saidBefore);
  const look = useEffectEvent(() => isInDanger(conversation.snapshot().messages, settings.conversationMode));
  useEffect(() => {
    if (isNew && saidBefore)
      look().then(
        (isAtRisk) => setFit(!isAtRisk),
        () => {},
      );
  }, [isNew, saidBefore]);

  const note = isTrial ? t('onboarding.trial.free', { count: MAX_TRIAL_MESSAGES }) : price;
  if (!isNew || !isFit || !note) return null;
  return (
    <View style={styles.note}>
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {note}
      </AppText>
      {isTrial ? null : <MorePoints />}
    </View>
  );
}

/** Whoever counts what is left reads that there is more. */
function MorePoints() {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  const router = useRouter();
  const { data: rewards } = useTodaysRewards();
  return (
    <PressableScale accessibilityRole="link" onPress={() => router.push('/points')} style={styles.more}>
      <AppText preset="bodySmallBold" style={[styles.centred, { color: primary.text }]}>
        {rewards?.hasVipBonus
          ? t('chat.pointsWaiting', { points: formatNumber(VIP_DAILY_BONUS) })
          : t('points.getMore')}
      </AppText>
    </PressableScale>
  );
}

/** Where it can be looked up later, with the way to more. */
export function MessagePriceRow({ onPress }: { onPress: () => void }) {
  const price = useMessagePrice();
  return price ? (
    <Rows>
      <Row picture={<PointsIcon size={IconSizes.md} />} title={price} onPress={onPress} />
    </Rows>
  ) : null;
}

const styles = StyleSheet.create({
  note: { alignItems: 'center', paddingHorizontal: SPACING.md, paddingTop: SPACING.sm },
  centred: { textAlign: 'center' },
  more: { justifyContent: 'center', minHeight: 32, paddingHorizontal: SPACING.sm },
});
