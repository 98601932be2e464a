import type { LanguageCode } from '@/constants/languages';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { createKeeper } from '@/services/shared/keeper';
import { logger } from '@/services/shared/logger';

/* Keeps on the device which voices are paid for until they have come. */

/** What is to be said of a reply, and by whom. */
export interface SpokenReply {
  messageId: string;
  text: string;
  speakerId: string;
  speakerStyleId: number;
  /** The reply's own, where that isn't the user's. */
  language?: LanguageCode;
}

/** The voices of one turn. */
export interface KeptVoices {
  replies: SpokenReply[];
  voices: { amount: number; paymentId: string };
}

type Owner = Pick<AccountScope, 'userId'>;

const keeper = createKeeper<KeptVoices>(
  'chat-voices',
  (value) => isRecord(value) && Array.isArray(value.replies) && isRecord(value.voices),
);

const noteFailure = (error: unknown) => logger.warn('CHAT_VOICES_NOT_KEPT_ON_DEVICE', error);

export const readKeptVoices = (owner: Owner, sessionId: string): Promise<KeptVoices[]> =>
  keeper.list(owner, sessionId);

/** Never fails: what isn't kept is given back by itself, when the page closes. */
export const keepVoices = (owner: Owner, sessionId: string, kept: KeptVoices): Promise<void> =>
  keeper.keep(owner, [sessionId, kept.voices.paymentId], kept).catch(noteFailure);

export const forgetVoices = (owner: Owner, sessionId: string, paymentId: string): Promise<void> =>
  keeper.forget(owner, sessionId, paymentId).catch(noteFailure);

/** For a chat that is emptied or deleted: the texts go with it. */
export const forgetAllVoices = (owner: Owner, sessionId: string): Promise<void> =>
  keeper.forgetAll(owner, sessionId).catch(noteFailure);
