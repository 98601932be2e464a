import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { getUserVoiceClones } from '@/services/voice-cloning/userVoiceClones';

/** Whatever changes one of them reads them all again. */
export const VOICE_CLONES_KEY = ['userVoiceClones'];

/** The user's own voices, the newest first. */
export const useUserVoiceClones = () =>
  useAccountQuery([...VOICE_CLONES_KEY, 'all'], (account) => getUserVoiceClones(account));
