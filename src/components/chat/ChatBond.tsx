import { useRouter } from 'expo-router';
import { useState } from 'react';

import { ChatHeaderInfoBottomSheet } from '@/components/relationship/ChatHeaderInfoBottomSheet';
import { updateChatSettings } from '@/domain/chat/chatSettings';
import { useBond, useOpenChat } from '@/hooks/chat/openChat';
import { useAction } from '@/hooks/shared/useAction';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { resolveChatModel, type ChatModel } from '@/rules/chat/models';
import { getIntimacyLevelName, getShownLevel } from '@/rules/relationship/levelTexts';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { ChatTitle } from './ImmersiveChatHeader';
import { MessagePriceRow } from './MessagePrice';

/** Whom the user talks to, how close the two are, and the style in which the character chats. */
export function ChatBond() {
  const { t } = useTranslation();
  const router = useRouter();
  const dispatch = useAppDispatch();
  const { successFeedback } = useHapticFeedback();
  const { settings, verdict, capabilities, lockedModel } = useOpenChat();
  const { relationship } = useBond();
  const [isOpen, setOpen] = useState(false);
  const streakDays = useAppSelector((state) => state.auth.consecutiveLoginDays);
  const { aiModel } = useAppSelector((state) => state.chatSettings.settings);
  const model = lockedModel ?? resolveChatModel(aiModel, verdict);
  const [selectModel] = useAction(
    async (_account, wanted: ChatModel) => {
      await dispatch(updateChatSettings({ aiModel: wanted })).unwrap();
    },
    { failed: 'settings.saveError.message', done: () => void successFeedback() },
  );

  const name = settings.speakerName ?? '';
  const modelName = t(`chat.modelSelection.models.${model}.title`);
  return (
    <>
      <ChatTitle
        name={name}
        details={[getIntimacyLevelName(getShownLevel(relationship?.level ?? 0, verdict), t), modelName]}
        hasChoice={!lockedModel}
        accessibilityLabel={[name, t('chat.intimacy.title'), modelName].join(', ')}
        onPress={() => setOpen(true)}
      />
      <ChatHeaderInfoBottomSheet
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        characterName={name}
        price={
          <MessagePriceRow
            onPress={() => {
              setOpen(false);
              router.push('/points');
            }}
          />
        }
        intimacy={relationship?.intimacy}
        level={relationship?.level}
        streakDays={streakDays}
        axisValues={relationship?.axisValues}
        customIntimacyAxes={settings.intimacyAxes}
        verdict={verdict}
        currentModel={model}
        onSelectModel={capabilities.canSelectModel ? (wanted) => void selectModel(wanted) : undefined}
      />
    </>
  );
}
