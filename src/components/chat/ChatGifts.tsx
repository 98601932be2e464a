import { Gift } from 'phosphor-react-native';
import { useState } from 'react';

import { useGiftButtonMotion } from '@/components/gifts/giftButtonMotion';
import { GiftSelectionModal } from '@/components/gifts/GiftSelectionModal';
import { GiftSentCelebration } from '@/components/gifts/GiftSentCelebration';
import { getGiftAxisTarget } from '@/constants/intimacyAxes';
import { useIsSending, useOpenChat } from '@/hooks/chat/openChat';
import { useGiftHandler } from '@/hooks/gifts/useGiftHandler';
import { useShouldShowGiftAnimation } from '@/hooks/gifts/useGiftWrapperUsageLimit';
import { useTranslation } from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import { receiverOf } from '@/rules/gifts/receiver';
import { getAxisTargetLabelKey } from '@/rules/relationship/axisLabels';
import { IconSizes, useTheme } from '@/theme';

import { RoundButton } from './RoundButton';

/** The gifts of the open chat: chosen, celebrated, and answered by the character. */
export function ChatGifts() {
  const { t } = useTranslation();
  const { character, settings, avatarUrl, verdict, setOverlay } = useOpenChat();
  const [isOpen, setOpen] = useState(false);
  const { handleGiftSent } = useGiftHandler();
  return character ? (
    <>
      <GiftButton onPress={() => setOpen(true)} />
      <GiftSelectionModal
        suppressSuccessToast
        visible={isOpen}
        onClose={() => setOpen(false)}
        characterId={receiverOf(character)}
        characterName={settings.speakerName || t('freechat.bottomsheet.title')}
        avatarUrl={avatarUrl}
        verdict={verdict}
        onGiftSent={(gift, wrapper) => {
          setOverlay(
            <GiftSentCelebration
              key={gift.transactionId}
              intimacyBonus={gift.intimacyBonus}
              axis={t(getAxisTargetLabelKey(getGiftAxisTarget(wrapper), verdict))}
              onFinish={() => setOverlay(null)}
            />,
          );
          void handleGiftSent(gift);
        }}
      />
    </>
  ) : null;
}

/** Apart from the dialog, which needn't know of each message. */
function GiftButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { text } = useTheme().colors.ui;
  const isSending = useIsSending();
  const [wasPressed, setPressed] = useState(false);
  const motion = useGiftButtonMotion(useShouldShowGiftAnimation() && !wasPressed);
  return (
    <AnimatedView style={motion}>
      <RoundButton
        accessibilityLabel={t('chat.nuvelGift')}
        disabled={isSending}
        onPress={() => {
          setPressed(true);
          onPress();
        }}
      >
        <Gift size={IconSizes.lg} color={text[isSending ? 'disabled' : 'secondary']} />
      </RoundButton>
    </AnimatedView>
  );
}
