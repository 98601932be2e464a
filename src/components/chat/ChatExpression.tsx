import { useState } from 'react';

import { useConversation, useIsSending, useOpenChat } from '@/hooks/chat/openChat';
import { useExpressionMode } from '@/hooks/chat/useExpressionMode';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { buildInteractionPairs } from '@/rules/chat/pairs';
import { markInitialModalShown } from '@/state/slices/expressionModeSlice';
import { useAppDispatch } from '@/state/store';

import { ChatControl } from './ChatControl';
import { ExpressionModeBottomSheet } from './ExpressionModeBottomSheet';

export function useIsExpressionOffered(): boolean {
  const { isTrial, capabilities, verdict, speaker } = useOpenChat();
  const { expressionModeMinInteractions } = useRemoteConfig();
  const isKnown = useConversation(
    ({ messages }) => buildInteractionPairs(messages).length >= expressionModeMinInteractions,
  );
  // The voice of a real person has never agreed to that.
  return (
    isKnown && !isTrial && capabilities.canUseExpressionMode && verdict.mature && !speaker?.isPublicVoice
  );
}

/** The expression mode of the open chat. */
export function ChatExpression() {
  const { verdict } = useOpenChat();
  const dispatch = useAppDispatch();
  const isSending = useIsSending();
  const [isOpen, setOpen] = useState(false);
  const { state, durationMinutes, changeLevel, deactivateMode } = useExpressionMode(verdict);
  return useIsExpressionOffered() ? (
    <>
      <ChatControl
        expressionModeState={state}
        isLoading={isSending}
        onActivateExpressionMode={() => setOpen(true)}
      />
      <ExpressionModeBottomSheet
        isVisible={isOpen}
        onClose={() => {
          setOpen(false);
          dispatch(markInitialModalShown());
        }}
        state={state}
        durationMinutes={durationMinutes}
        onChangeLevel={changeLevel}
        onDeactivateMode={deactivateMode}
      />
    </>
  ) : null;
}
