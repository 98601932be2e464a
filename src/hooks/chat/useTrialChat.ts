import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { isInDanger } from '@/domain/chat/inDanger';
import { completeOnboarding } from '@/domain/shell/completeOnboarding';
import { useSteady } from '@/hooks/ui/useSteady';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { hasTrialExpired, isTrialChat } from '@/rules/chat/trial';
import type { Conversation } from '@/services/chat/conversation';

interface TrialChat {
  /** Null until it is known whether messages are left. */
  isTrial: boolean | null;
  /** Nothing more can be said in it, which its user is told where they would write. */
  isOver: boolean;
  /** To the home tab, once, or back to where one came from. */
  leave: () => void;
  /** The back end takes no more messages, however many are seen here. */
  refuse: () => void;
}

/** The chat that ends a new user's welcome. It ends with a word, and nobody is led away from it. */
export function useTrialChat(
  settings: Pick<SessionSettings, 'tags'> | undefined,
  conversation: Conversation,
): TrialChat {
  const router = useRouter();
  const isFirst = useLocalSearchParams().isTrial === '1';
  const isLoading = useSyncExternalStore(conversation.subscribe, () => conversation.snapshot().isLoading);
  /** What is left of the free messages is the user's, whichever way they come back. */
  const [wasLeft, setLeft] = useState<boolean | null>(null);
  if (wasLeft === null && !isLoading) setLeft(!hasTrialExpired(conversation.snapshot().messages));
  const isTrial = isTrialChat(settings) && (isFirst || wasLeft);
  const isUsedUp = useSyncExternalStore(
    conversation.subscribe,
    () => !!isTrial && hasTrialExpired(conversation.snapshot().messages),
  );
  const [isEnding, setEnding] = useState(false);
  useEffect(() => {
    if (!isUsedUp) return;
    let isAsked = true;
    // Somebody in danger goes on for as long as they want to.
    isInDanger(conversation.snapshot().messages, 'real-conversation').then(
      (needsHelp) => isAsked && setEnding(!needsHelp),
      () => isAsked && setEnding(true),
    );
    return () => {
      isAsked = false;
      // The last message has failed, and can be said again.
      setEnding(false);
    };
  }, [isUsedUp, conversation]);

  const isOver = !!isTrial && isEnding;
  // Whoever has read that word begins with Home the next time.
  useEffect(() => {
    if (isOver) void completeOnboarding();
  }, [isOver]);

  const isLeaving = useRef(false);
  const actions = useSteady({
    async leave() {
      if (isLeaving.current) return;
      isLeaving.current = true;
      await completeOnboarding();
      if (isFirst || !router.canGoBack()) router.dismissTo('/(tabs)/(home)');
      else router.back();
    },
    refuse: () => setEnding(true),
  });
  return { isTrial, isOver, ...actions };
}
