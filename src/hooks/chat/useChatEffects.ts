import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { getSendMessageUseCase, isReplyAwaited } from '@/domain/chat/sendMessage';
import { getSpeakReplyUseCase } from '@/domain/chat/speakReply';
import { getReplaceLostVoiceUseCase } from '@/domain/voice-cloning/replaceLostVoice';
import { useAccount } from '@/hooks/account/useAccount';
import { chatCharacterKey } from '@/hooks/characters/useSessionCharacter';
import { useAccountToGoOn } from '@/hooks/launch/useConsentPrompt';
import { useRPGGameState } from '@/hooks/rpg/useRPGGameState';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { showInfo } from '@/platform/toast';
import type { ChatMessage } from '@/rules/chat/messages';
import { toMessageSegments } from '@/rules/chat/replySegments';
import { normalizeStyleId } from '@/rules/chat/sessionSettings';
import { toLatin } from '@/rules/learning/latin';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import { findFirstChoices } from '@/rules/rpg/turn';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import type { AccountScope } from '@/services/account/accountScope';
import { followNewcomer } from '@/services/characters/followNewcomer';
import { markChatAsRead } from '@/services/home/readStatus';
import { logger } from '@/services/shared/logger';
import { refreshQueries } from '@/state/queryClient';
import { useAppSelector } from '@/state/store';

import { useConversation, useOpenChat } from './openChat';

/** Whoever only passes by has read nothing. */
const READ_AFTER_MS = 500;

/** What a chat does by itself: it can be felt, greets, counts as read, and goes on with what was left unfinished. */
export function useChatEffects(): void {
  useFeeling();
  useNewcomer();
  useLostVoice();
  useGreeting();
  useReadMark();
  useUnfinished();
  useSuggestion();
  useBeginning();
}

function useFeeling(): void {
  const haptics = useHapticFeedback();
  const feel = useEffectEvent((kind: 'lightTap' | 'errorFeedback') => haptics[kind]());
  const error = useConversation((state) => state.error);
  useEffect(() => {
    if (error) feel('errorFeedback');
  }, [error]);

  // Not the number of messages: older ones are nothing new.
  const arrived = useConversation(({ messages }) => {
    const last = messages.findLast(({ role }) => role === 'assistant');
    return !isReplyAwaited(messages) && last?.status === 'completed' ? last.id : undefined;
  });
  useEffect(() => {
    if (arrived) feel('lightTap');
  }, [arrived]);
}

/** How long the back end may take to finish a character that was made or changed. */
const NEW_FOR_MS = 10 * 60_000;

function useNewcomer(): void {
  const { sessionId, character } = useOpenChat();
  const account = useAccount();
  const isOwn = character !== null && character.publicInfo.creatorUserId === account?.userId;
  const since = isOwn ? character.updatedAt : 0;
  const follow = useEffectEvent(() =>
    Date.now() - since < NEW_FOR_MS
      ? followNewcomer(character!, () => refreshQueries([chatCharacterKey(sessionId)]))
      : undefined,
  );
  useEffect(() => follow(), [sessionId, since]);
}

/** Whoever speaks with a voice that has ended gets another one, and the user is told. */
function useLostVoice(): void {
  const { t } = useTranslation();
  const { sessionId, character, settings, isFocused } = useOpenChat();
  const account = useAccount();
  const isOwn = character !== null && character.publicInfo.creatorUserId === account?.userId;
  const speakerId = isOwn && isFocused ? settings.speakerId : undefined;
  const replace = useEffectEvent(async () => {
    if (!account || !character) return;
    if (!(await getReplaceLostVoiceUseCase().execute(account, character))) return;
    refreshQueries([chatCharacterKey(sessionId)]);
    showInfo(t('voiceCloning.voiceReplaced', { name: settings.speakerName ?? '' }), undefined, {
      visibilityTime: 6000,
    });
  });
  useEffect(() => {
    if (speakerId) replace().catch((error) => logger.warn('LOST_VOICE_NOT_REPLACED', error));
  }, [sessionId, speakerId]);
}

function useGreeting(): void {
  const { t } = useTranslation();
  const { conversation, settings, verdict } = useOpenChat();
  const { openingDialogue, openingLesson } = settings;
  const isAdventure = settings.conversationMode === 'rpg';
  // Whoever has written another line has none for it.
  const isLesson =
    settings.conversationMode === 'japanese-learning' &&
    openingLesson?.reading === toLatin(openingDialogue ?? '');
  const { romance } = verdict;
  const isNew = useConversation(
    ({ messages, hasOlder, isLoading, error }) => !messages.length && !hasOlder && !isLoading && !error,
  );
  const greeting = useRef<string>(undefined);
  const firstChoices = () => {
    const setUp = settings.rpgInitialState as RPGInitialState | undefined;
    const usual = [t('rpg.choices.look'), t('rpg.choices.go')];
    return findFirstChoices(setUp && (romance ? setUp : withoutRomance(setUp)), openingDialogue ?? '', usual);
  };
  const greet = useEffectEvent(() => {
    if (!openingDialogue || conversation.snapshot().messages.length) return;
    // Its author has written it for adults.
    if (!romance && speaksOfRomance(openingDialogue)) return;
    greeting.current = `opening_${Date.now()}`;
    // It is stored with the first thing that the user says.
    conversation.add({
      id: greeting.current,
      role: 'assistant',
      content: openingDialogue,
      messageSegments: toMessageSegments(openingDialogue),
      timestamp: conversation.nextTime(),
      status: 'completed',
      metadata: {
        speakerId: settings.speakerId,
        speakerStyleId: normalizeStyleId(settings.speakerStyleId) ?? 0,
        pointsUsed: 0,
        audioStorageUrl: settings.openingDialogueAudioUrl,
        isOpeningDialogue: true,
        ...(isAdventure && { rpgChoices: firstChoices() }),
        ...(isLesson && { japaneseLearningData: openingLesson }),
      },
    });
  });
  useEffect(() => {
    if (isNew) greet();
  }, [isNew, conversation, openingDialogue, romance]);

  // Whoever rewrites it before anything was said, or begins an adventure, is greeted anew.
  const greetAnew = useEffectEvent(() => {
    const [first, ...others] = conversation.snapshot().messages;
    const isOwn = first !== undefined && first.id === greeting.current && !first.interactionKey;
    if (!isOwn || others.length) return;
    const hasChoices = first.metadata?.rpgChoices !== undefined;
    if (first.content !== openingDialogue || hasChoices !== isAdventure) void conversation.remove(first.id);
  });
  useEffect(() => greetAnew(), [openingDialogue, isAdventure]);

  const { openingDialogueAudioUrl: sound } = settings;
  const speak = useEffectEvent((address: string) => {
    const own = conversation.snapshot().messages.find(({ id }) => id === greeting.current);
    if (own && own.metadata?.audioStorageUrl !== address) {
      void conversation.addToReply(own.id, { audioStorageUrl: address });
    }
  });
  useEffect(() => {
    if (sound) speak(sound);
  }, [sound]);

  const spare = useConversation(({ messages }) => findSpareGreeting(messages));
  useEffect(() => {
    if (spare) conversation.remove(spare).catch((failure) => logger.warn('GREETING_NOT_REMOVED', failure));
  }, [spare, conversation]);
}

/** Two tabs greet twice: what isn't stored goes, else the later one. Until a first message is stored nobody knows. */
function findSpareGreeting(messages: readonly ChatMessage[]): string | undefined {
  const greetings = messages.filter(({ metadata }) => metadata?.isOpeningDialogue);
  const isStoring = messages.some(({ role, interactionKey }) => role === 'user' && !interactionKey);
  if (greetings.length < 2 || isStoring) return undefined;
  return (greetings.find(({ interactionKey }) => !interactionKey) ?? greetings[1]!).id;
}

function useReadMark(): void {
  const { sessionId, isFocused } = useOpenChat();
  const account = useAccount();
  const lastCall = useConversation(
    ({ messages }) => messages.findLast(({ metadata }) => metadata?.isNotification)?.id,
  );
  const read = useEffectEvent((reader: AccountScope, id: string) => {
    markChatAsRead(reader, id).catch((failure) => logger.warn('CHAT_NOT_MARKED_AS_READ', failure));
  });
  useEffect(() => {
    if (!account || !isFocused) return;
    const timer = setTimeout(() => read(account, sessionId), READ_AFTER_MS);
    return () => clearTimeout(timer);
    // Also for what comes unasked while one looks.
  }, [account, sessionId, isFocused, lastCall]);
}

function useUnfinished(): void {
  const { place } = useOpenChat();
  const account = useAccountToGoOn();
  const messages = useConversation((state) => state.messages);
  // What is paid for in advance needs a balance.
  const isBalanceKnown = useAppSelector((state) => state.points.initialized);
  const canFinish = account !== null && place !== null && isBalanceKnown;
  const hasVoices = useRef(false);
  const finish = useEffectEvent(async () => {
    if (!account || !place) return;
    const isAnswered = await getSendMessageUseCase().finish(account, place);
    // Those of a message that is sent again come with its answer.
    if (!isAnswered || hasVoices.current) return;
    hasVoices.current = true;
    await getSpeakReplyUseCase().finish(account, place);
  });
  useEffect(() => {
    if (canFinish) finish().catch((error) => logger.warn('CHAT_NOT_FINISHED', error));
  }, [canFinish, messages]);
}

/** An adventure begins when its chat is opened. */
function useBeginning(): void {
  const { sessionId, settings } = useOpenChat();
  useRPGGameState({
    sessionId: settings.conversationMode === 'rpg' ? sessionId : undefined,
    autoInitialize: true,
  });
}

/** An address may come from anybody: the user decides whether to say what it holds. */
function useSuggestion(): void {
  const { draft } = useOpenChat();
  const router = useRouter();
  const { initialMessage } = useLocalSearchParams();
  const suggested = typeof initialMessage === 'string' ? initialMessage.trim() : '';
  const forget = useEffectEvent(() => router.setParams({ initialMessage: undefined }));
  useEffect(() => {
    if (!suggested) return;
    draft.suggest(suggested);
    forget();
  }, [draft, suggested]);
}
