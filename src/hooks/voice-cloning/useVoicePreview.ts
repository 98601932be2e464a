import { useEffect, useEffectEvent } from 'react';

import { useAction } from '@/hooks/shared/useAction';
import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import { isOwnerChanged } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { inWords } from '@/services/voice-cloning/refusals';
import { generatePreviewAudio } from '@/services/voice-cloning/userVoiceClones';

import { VOICE_CLONES_KEY } from './useUserVoiceClones';

/** Has a finished voice say something. That is tried once by itself; only who asks for it hears that it failed. */
export function useVoicePreview({ id, status, previewAudioUrl }: UserVoiceClone) {
  const [make, isMaking] = useAction(
    async (account, isWished: boolean) => {
      try {
        await generatePreviewAudio(account, id);
      } catch (error) {
        if (isWished || isOwnerChanged(error)) throw inWords(error);
        logger.warn('VOICE_PREVIEW_NOT_MADE', error);
      }
    },
    {
      name: ['voicePreview', id],
      refresh: [VOICE_CLONES_KEY],
      failed: 'common.error.voice.previewFailed',
    },
  );
  const isMissing = status === 'OK' && !previewAudioUrl;
  const begin = useEffectEvent(() => void make(false));
  useEffect(() => {
    if (isMissing) begin();
  }, [isMissing, id]);
  return { make: () => make(true), isMaking, isMissing };
}
