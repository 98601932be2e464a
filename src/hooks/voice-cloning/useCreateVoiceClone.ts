import { useRouter } from 'expo-router';

import { getCreateVoiceCloneUseCase } from '@/domain/voice-cloning/createVoiceClone';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { useAction } from '@/hooks/shared/useAction';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { useIsScreenSeen } from '@/hooks/ui/screenSeen';
import { useTranslation } from '@/i18n';
import type { SoundFile } from '@/platform/soundPicker';
import { showSuccess } from '@/platform/toast';
import { MOST_VOICE_CLONES } from '@/rules/voices/voiceClone';
import { followVoiceCloneCount } from '@/services/voice-cloning/userVoiceClones';

import { VOICE_CLONES_KEY } from './useUserVoiceClones';

interface NewVoice {
  sound: SoundFile;
  name: string;
  gender: string;
  isPublic: boolean;
  creatorName: string;
  isOwnAdultVoice: boolean;
}

/** Has a voice made, and leads to the screen that follows it. */
export function useCreateVoiceClone() {
  const router = useRouter();
  const { t } = useTranslation();
  const isSeen = useIsScreenSeen();
  const { points, canUsePoints } = usePointSystem();
  const { voiceClonePointsCost: cost } = useRemoteConfig();
  const { data: count, error } = useRealtimeSubscription(['voiceCloneCount'], followVoiceCloneCount);
  const [create, isCreating] = useAction(
    (account, voice: NewVoice) =>
      getCreateVoiceCloneUseCase().execute(account, { ...voice, name: voice.name.trim(), pointsCost: cost }),
    {
      name: ['createVoiceClone'],
      refresh: [VOICE_CLONES_KEY],
      failed: 'voiceCloning.create.error',
      done({ id, name }) {
        if (isSeen) router.push({ pathname: '/voice-clone/status', params: { voiceId: id } });
        // Whoever has gone on to something else stays there.
        else showSuccess(name, t('voiceCloning.status.processingMessage'));
      },
    },
  );
  return {
    create,
    isCreating,
    cost,
    points,
    canPay: canUsePoints(cost),
    /** Undefined until it is known. */
    count,
    isCountUnavailable: !!error,
    isFull: (count ?? 0) >= MOST_VOICE_CLONES,
  };
}
