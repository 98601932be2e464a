import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { isInDanger } from '@/domain/chat/inDanger';
import { isReplyAwaited } from '@/domain/chat/sendMessage';
import { completeOnboarding } from '@/domain/shell/completeOnboarding';
import { useSteady } from '@/hooks/ui/useSteady';
import { useBackButton } from '@/platform/backButton';
import type { ChatMessage } from '@/rules/chat/messages';
import { getTrialRemainingCount, hasTrialExpired } from '@/rules/chat/trial';

const END_AFTER_MS = 1500;
const MS_PER_LETTER = 40;
const LONGEST_READING_MS = 10_000;

/** The way from the chat that ends a new user's welcome to the home tab. It is gone once. */
export function useTrialEnd(): () => void {
  const router = useRouter();
  const isRequested = useRef(false);
  return useSteady({
    async end() {
      if (isRequested.current) return;
      isRequested.current = true;
      await completeOnboarding();
      router.dismissTo('/(tabs)/(home)');
    },
  }).end;
}

interface Trial {
  messages: readonly ChatMessage[];
  /** A reply is being given its voice, or is being spoken. */
  isSpeaking: boolean;
  /** What `useTrialEnd` gives. */
  end: () => void;
}

/** Tells how many messages are left of the trial. After the last one it ends by itself. */
export function useTrialChat({ messages, isSpeaking, end }: Trial): number {
  const isOver = hasTrialExpired(messages) && !isSpeaking && !isReplyAwaited(messages);
  const lastLength = messages.at(-1)?.content.length ?? 0;
  // Somebody in danger stays as long as they want to.
  const leave = useEffectEvent(() =>
    isInDanger(messages, 'real-conversation').then((needsHelp) => needsHelp || end(), end),
  );
  useEffect(() => {
    if (!isOver) return;
    // Nobody is led away from a reply that they are still reading.
    const reading = Math.min(lastLength * MS_PER_LETTER, LONGEST_READING_MS);
    const timer = setTimeout(() => void leave(), Math.max(END_AFTER_MS, reading));
    return () => clearTimeout(timer);
  }, [isOver, lastLength]);

  useBackButton(true, end);

  return getTrialRemainingCount(messages);
}
