import { useEffect, useEffectEvent } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { normalizeStyleId, type MergedSessionSettings } from '@/rules/chat/sessionSettings';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import type { AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import type { useChatMessages } from './useChatMessages';

interface ChatEffects {
  /** Undefined until the chat's character is known. */
  sessionId: string | undefined;
  settings: MergedSessionSettings;
  chat: Pick<
    ReturnType<typeof useChatMessages>,
    'conversation' | 'messages' | 'isHistoryLoaded' | 'hasMoreMessages' | 'error'
  >;
  isSending: boolean;
  isVoiceGenerating: boolean;
  setShowLongWaitMessage: (isShown: boolean) => void;
  markAsRead: (account: AccountScope, sessionId: string) => Promise<unknown>;
  /** The messages that wait for a picture or a video of their scene. */
  sceneMedia?: {
    generatingMessageId: string | null;
    generatingVideoMessageId: string | null;
    clearImagePending: () => void;
    clearVideoPending: () => void;
  };
}

const LONG_WAIT_MS = 30_000;
/** Whoever only passes by has read nothing. */
const READ_AFTER_MS = 500;

/** What a chat does by itself: it can be felt, greets, and counts as read. */
export function useChatEffects({
  sessionId,
  settings,
  chat,
  isSending,
  isVoiceGenerating,
  setShowLongWaitMessage,
  markAsRead,
  sceneMedia,
}: ChatEffects): void {
  const account = useAccount();
  const haptics = useHapticFeedback();
  const feel = useEffectEvent((kind: 'lightTap' | 'errorFeedback') => haptics[kind]());
  const { conversation, messages, isHistoryLoaded, hasMoreMessages, error } = chat;

  useEffect(() => {
    if (error) feel('errorFeedback');
  }, [error]);

  // Not the number of messages: older ones are nothing new.
  const lastReply = messages.findLast(({ role }) => role === 'assistant');
  const arrived = !isSending && lastReply?.status === 'completed' ? lastReply.id : undefined;
  useEffect(() => {
    if (arrived) feel('lightTap');
  }, [arrived]);

  const metadataOf = (id: string | null | undefined) =>
    id ? messages.findLast((message) => message.id === id)?.metadata : undefined;
  const hasPicture = !!metadataOf(sceneMedia?.generatingMessageId)?.sceneImageUrl;
  const video = metadataOf(sceneMedia?.generatingVideoMessageId);
  const isVideoDone = !!video?.sceneVideoUrl || video?.sceneVideoStatus === 'failed';
  const clearPicture = useEffectEvent(() => sceneMedia?.clearImagePending());
  const clearVideo = useEffectEvent(() => sceneMedia?.clearVideoPending());
  useEffect(() => {
    if (hasPicture) clearPicture();
  }, [hasPicture, sceneMedia?.generatingMessageId]);
  useEffect(() => {
    if (isVideoDone) clearVideo();
  }, [isVideoDone, sceneMedia?.generatingVideoMessageId]);

  useEffect(() => {
    if (!isVoiceGenerating) return;
    const timer = setTimeout(() => setShowLongWaitMessage(true), LONG_WAIT_MS);
    return () => {
      clearTimeout(timer);
      setShowLongWaitMessage(false);
    };
  }, [isVoiceGenerating, setShowLongWaitMessage]);

  const { openingDialogue } = settings;
  const { romance } = contentPolicy(settings, useAppSelector(selectPolicyUser));
  const isNew = !!sessionId && isHistoryLoaded && !messages.length && !hasMoreMessages && !error;
  const greet = useEffectEvent(() => {
    if (!conversation || !openingDialogue || conversation.snapshot().messages.length) return;
    // Its author has written it for adults.
    if (!romance && speaksOfRomance(openingDialogue)) return;
    // It is said anew whenever the chat is empty, and never stored.
    conversation.add({
      id: `opening_${Date.now()}`,
      role: 'assistant',
      content: openingDialogue,
      timestamp: conversation.nextTime(),
      status: 'completed',
      metadata: {
        speakerId: settings.speakerId,
        speakerStyleId: normalizeStyleId(settings.speakerStyleId) ?? 0,
        pointsUsed: 0,
        audioStorageUrl: settings.openingDialogueAudioUrl,
        isOpeningDialogue: true,
      },
    });
  });
  useEffect(() => {
    if (isNew) greet();
  }, [isNew, conversation, openingDialogue, romance]);

  const read = useEffectEvent((reader: AccountScope, id: string) => {
    markAsRead(reader, id).catch((failure) => logger.warn('CHAT_NOT_MARKED_AS_READ', failure));
  });
  useEffect(() => {
    if (!account || !sessionId) return;
    const timer = setTimeout(() => read(account, sessionId), READ_AFTER_MS);
    return () => clearTimeout(timer);
  }, [account, sessionId]);
}
