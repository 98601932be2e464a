import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { getUserVoiceClones } from '@/services/voice-cloning/userVoiceClones';

/** Whatever changes one of them reads them all again. */
export const VOICE_CLONES_KEY = ['userVoiceClones'];

/** So often a voice that is being made is looked at. */
export const BUILDING_PAUSE_MS = 10_000;

/** The user's own voices, the newest first. */
export const useUserVoiceClones = () =>
  useAccountQuery([...VOICE_CLONES_KEY, 'all'], (account) => getUserVoiceClones(account), {
    refetchInterval: ({ state }) =>
      state.data?.some(({ status }) => status === 'DEPLOYING') ? BUILDING_PAUSE_MS : false,
  });
