import { useState } from 'react';

import { resolveVoiceOffSuggestion, type VoiceCosts } from '@/rules/chat/voiceOffSuggestion';
import { useAppSelector } from '@/state/store';

interface Suggestion extends Omit<VoiceCosts, 'points'> {
  /** A message was refused that would do without voice. */
  isBlocked: boolean;
  isSending: boolean;
}

/** Offers to go on without voice: once by itself, and whenever a message was refused for it. */
export function useVoiceOffSuggestion({ isBlocked, isSending, ...costs }: Suggestion) {
  const { points, initialized } = useAppSelector((state) => state.points);
  const [isDismissed, setDismissed] = useState(false);
  const isLow = initialized && !isSending && !isDismissed;
  const isSuggested = isLow && resolveVoiceOffSuggestion({ ...costs, points }) === 'low';
  return {
    points,
    kind: isBlocked ? ('blocked' as const) : isSuggested ? ('low' as const) : null,
    dismiss: () => setDismissed(true),
  };
}
