import type { OpeningAudioFunctions } from '@/rules/characters/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api/callFunction';
import { logger } from '@/services/shared/logger';

type Request = Parameters<OpeningAudioFunctions['onCallGenerateOpeningDialogueAudio']>[0];

/** Nobody waits for it: the opening line can be read, and its sound follows when it is there. */
export function requestOpeningAudio(account: AccountScope, request: Request): void {
  callFunction(account, 'onCallGenerateOpeningDialogueAudio', request, { timeout: 120_000 }).catch((error) =>
    logger.warn('OPENING_AUDIO_NOT_MADE', error),
  );
}
