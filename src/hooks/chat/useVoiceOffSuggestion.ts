import { useState } from 'react';

import { resolveVoiceOffSuggestion, type VoiceCosts } from '@/rules/chat/voiceOffSuggestion';
import { useAppSelector } from '@/state/store';

/** Offers to go on without voice: once by itself, and whenever a message was refused that would do without. */
export function useVoiceOffSuggestion({ isSending, ...costs }: VoiceCosts & { isSending: boolean }) {
  const isBalanceKnown = useAppSelector((state) => state.points.initialized);
  const [isBlocked, setBlocked] = useState(false);
  const [isDismissed, setDismissed] = useState(false);
  const suggestion = resolveVoiceOffSuggestion(costs);
  const isLow = suggestion === 'low' && isBalanceKnown && !isSending && !isDismissed;
  return {
    kind: isBlocked ? ('blocked' as const) : isLow ? ('low' as const) : null,
    /** For a message that was refused for lack of points. Tells whether voice is the reason, which is shown then. */
    showIfBlocked(): boolean {
      if (suggestion === 'blocked') setBlocked(true);
      return suggestion === 'blocked';
    },
    dismiss() {
      setBlocked(false);
      setDismissed(true);
    },
  };
}
