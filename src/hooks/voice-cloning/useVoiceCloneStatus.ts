import { useState } from 'react';

import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { getUserVoiceClone } from '@/services/voice-cloning/userVoiceClones';

import { BUILDING_PAUSE_MS, VOICE_CLONES_KEY } from './useUserVoiceClones';

export const MAX_VOICE_CLONE_POLLS = 12;

/** One of the user's voices. While it is being made, it is asked for again and again, but not for ever. */
export function useVoiceCloneStatus(id: string | undefined) {
  const [openedAt] = useState(() => performance.now());
  const countPauses = () =>
    Math.min(Math.round((performance.now() - openedAt) / BUILDING_PAUSE_MS), MAX_VOICE_CLONE_POLLS);
  return useAccountQuery(
    [...VOICE_CLONES_KEY, 'one', id],
    async (account) => {
      if (!id) throw new Error('voiceCloning.status.voiceIdMissing');
      const voice = await getUserVoiceClone(account, id);
      if (!voice) throw new Error('voiceCloning.status.voiceNotFound');
      return { voice, checks: countPauses() };
    },
    {
      staleTime: 0,
      retry: false,
      refetchInterval: ({ state }) =>
        state.data?.voice.status === 'DEPLOYING' && countPauses() < MAX_VOICE_CLONE_POLLS
          ? BUILDING_PAUSE_MS
          : false,
    },
  );
}
