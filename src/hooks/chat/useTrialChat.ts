import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isReplyAwaited } from '@/domain/chat/sendMessage';
import { completeOnboarding } from '@/domain/shell/completeOnboarding';
import { useBackButton } from '@/platform/backButton';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { ChatMessage } from '@/rules/chat/messages';
import { getTrialRemainingCount, hasTrialExpired, isTrialMode } from '@/rules/chat/trial';

interface TrialChat {
  character: SessionCharacter | null;
  messages: readonly ChatMessage[];
  /** While a reply is being given its voice, or is being spoken. */
  isSpeaking?: boolean;
}

const END_AFTER_MS = 1500;
const MS_PER_LETTER = 40;
const LONGEST_READING_MS = 10_000;

/** Whether this is the chat that ends a new user's welcome, and its way to the home tab. */
export function useTrialChat({ character, messages, isSpeaking = false }: TrialChat) {
  const router = useRouter();
  const isTrial = isTrialMode(useLocalSearchParams(), character?.settings);
  const isTrialExpired = hasTrialExpired(messages);
  const [isEnding, setEnding] = useState(false);
  // The state is a drawing behind the second of two requests.
  const isRequested = useRef(false);

  async function end(): Promise<void> {
    if (isRequested.current) return;
    isRequested.current = true;
    setEnding(true);
    await completeOnboarding();
    router.dismissTo('/(tabs)/(home)');
  }

  const isAwaited = isReplyAwaited(messages);
  const isOver = isTrial && isTrialExpired && !isEnding && !isSpeaking && !isAwaited;
  const endByItself = useEffectEvent(() => void end());
  const lastLength = messages.at(-1)?.content.length ?? 0;
  useEffect(() => {
    if (!isOver) return;
    // Nobody is led away from a reply that they are still reading.
    const reading = Math.min(lastLength * MS_PER_LETTER, LONGEST_READING_MS);
    const timer = setTimeout(endByItself, Math.max(END_AFTER_MS, reading));
    return () => clearTimeout(timer);
  }, [isOver, lastLength]);

  useBackButton(isTrial, () => void end());

  return {
    isTrial,
    remainingCount: getTrialRemainingCount(messages),
    isTrialExpired,
    /** For the arrow in the header. */
    handleTrialBack: () => void end(),
    /** For a message that comes after the last one. With a reply on its way the end comes by itself. */
    handleTrialExpired: () => {
      if (!isAwaited) void end();
    },
  };
}
