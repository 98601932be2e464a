import { Clock, X } from 'phosphor-react-native';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { useIsSending, useOpenChat } from '@/hooks/chat/openChat';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation, type TextKey } from '@/i18n';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { goOnWithoutModel } from '@/services/chat/chatFunctions';
import type { Conversation } from '@/services/chat/conversation';
import { isModelOnThisComputer } from '@/services/launch/aiListeners';
import { IconSizes, SPACING, useTheme } from '@/theme';

const LONG_MS = 30_000;
/** A model on this computer needs so long for many replies. */
const SLOW_MS = 10_000;
const TOO_SLOW_MS = 40_000;

/** Whether something takes longer than this, what is said of it holds, and the user hasn't hidden that. */
function useLongWait(
  isWaiting: boolean,
  after: number,
  holds: () => boolean = () => true,
): [isLong: boolean, hide: () => void] {
  const [isLong, setLong] = useState(false);
  const tell = useEffectEvent(() => setLong(holds()));
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => tell(), after);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting, after]);
  return [isLong, () => setLong(false)];
}

/** Says that the voice of a reply takes unusually long, until it is there or the user has read that. */
export function LongWaitNotification({ isWaiting, after = LONG_MS }: { isWaiting: boolean; after?: number }) {
  const { t } = useTranslation();
  const [isShown, hide] = useLongWait(isWaiting, after);
  return isShown ? <Strip message={t('chat.voice.longWaitMessage')} onClose={hide} /> : null;
}

/** By mode, who is built in beside the model. */
const OTHERS: Partial<Record<ConversationMode, TextKey>> = {
  rpg: 'chat.slowModel.gameMaster',
  'japanese-learning': 'chat.slowModel.teacher',
};

/** The reply is awaited by this tab, and not by another one. */
function isAskedHere({ snapshot, keptTurn }: Conversation): boolean {
  const asked = snapshot().messages.findLast(({ role }) => role === 'user');
  return !!asked && !!keptTurn(asked.id);
}

/** Says that a model on this computer is at work on the reply. Whoever has waited long may do without it. */
export function SlowModelNotification() {
  const { t } = useTranslation();
  const { sessionId, settings, conversation } = useOpenChat();
  const other = OTHERS[settings.conversationMode];
  const isWaiting = useIsSending();
  const [isSlow, hideSlow] = useLongWait(isWaiting, SLOW_MS, isModelOnThisComputer);
  const canGoOn = () => isModelOnThisComputer() && !!other && isAskedHere(conversation);
  const [isTooSlow, hideTooSlow] = useLongWait(isWaiting, TOO_SLOW_MS, canGoOn);
  const [goOn, isGoingOn] = useAction((account) => goOnWithoutModel(account, sessionId));
  if (!isSlow && !isTooSlow) return null;
  const hide = () => {
    hideSlow();
    hideTooSlow();
  };
  return (
    <Strip message={t('chat.slowModel.atWork')} onClose={hide}>
      {other && isTooSlow ? (
        <IconTextButton
          size="compact"
          variant="outline"
          title={t(other)}
          loading={isGoingOn}
          onPress={goOn}
        />
      ) : null}
    </Strip>
  );
}

interface StripProps {
  message: string;
  onClose: () => void;
  /** Below the message. */
  children?: ReactNode;
}

function Strip({ message, onClose, children }: StripProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  return (
    <View role="status" style={[styles.strip, { backgroundColor: palette.primary.light }]}>
      <Clock size={IconSizes.xs} color={palette.primary.text} />
      <View style={styles.message}>
        <AppText preset="bodySmall">{message}</AppText>
        {children}
      </View>
      <PressableScale accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
        <X size={IconSizes.sm} color={palette.primary.text} />
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  message: { flex: 1, gap: SPACING.sm },
  close: { padding: SPACING.xs },
});
