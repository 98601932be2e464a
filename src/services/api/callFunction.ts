import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import type { AccountFunctions } from '@/rules/account/functions';
import type { ModerationFunctions, OpeningAudioFunctions } from '@/rules/characters/functions';
import type { ChatFunctions } from '@/rules/chat/functions';
import type { DramaFunctions } from '@/rules/dramas/functions';
import type { GiftFunctions } from '@/rules/gifts/functions';
import type { LaunchFunctions } from '@/rules/launch/functions';
import type { NotificationFunctions } from '@/rules/notifications/functions';
import type { PictureFunctions } from '@/rules/pictures/functions';
import type { InviteFunctions, PointFunctions } from '@/rules/points/functions';
import type { SceneFunctions } from '@/rules/scenes/functions';
import type { AnswerOf, Asked } from '@/rules/shared/declaredFunctions';
import type { LikeFunctions, VoiceFunctions } from '@/rules/voices/functions';
import { whileCurrent, type Turn } from '@/services/account/accountScope';

import { ApiError } from './ApiError';

/** All that the back end does for the app when it is called by name; an area adds its own here. */
export interface CallableFunctions
  extends
    AccountFunctions,
    ChatFunctions,
    DramaFunctions,
    GiftFunctions,
    InviteFunctions,
    LaunchFunctions,
    LikeFunctions,
    ModerationFunctions,
    NotificationFunctions,
    OpeningAudioFunctions,
    PictureFunctions,
    PointFunctions,
    SceneFunctions,
    VoiceFunctions {}

interface CallOptions {
  /** Milliseconds. */
  timeout?: number;
  /** Where the function runs, if not where most do. */
  region?: string;
}

interface Refusal {
  message?: string;
  code?: string;
  details?: { code?: string; about?: string; price?: number } | null;
}

function toApiError(error: unknown): ApiError {
  const { message, code, details } = (error ?? {}) as Refusal;
  const { code: reason = 'CLOUD_FUNCTION_ERROR', about, price } = details ?? {};
  const failure = message
    ? new ApiError(message, code || 500, reason, about, price)
    : new ApiError('Cloud Function call failed', 500, reason);
  // Only its name may tell that the device is full.
  failure.cause = error;
  return failure;
}

/** Asks the back end for the account. When that changes meanwhile, neither answer nor refusal comes through. */
export function callFunction<Name extends keyof CallableFunctions>(
  account: Turn,
  name: Name,
  ...asked: Asked<CallableFunctions[Name], CallOptions>
): Promise<AnswerOf<CallableFunctions[Name]>> {
  const [request, { timeout, region } = {}] = asked as [object?, CallOptions?];
  return whileCurrent(account, async () => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      // The SDK gives up by itself after 70 s, sooner than some of our limits.
      const sdkOptions = timeout ? { timeout: timeout + 1000 } : undefined;
      const call = httpsCallable<object, AnswerOf<CallableFunctions[Name]>>(
        getFunctions(undefined, region),
        name,
        sdkOptions,
      );
      const tooLate = new Promise<never>((_, reject) => {
        const end = () => reject(new ApiError(`Cloud Function timeout: ${name}`, 408, 'TIMEOUT'));
        if (timeout) timer = setTimeout(end, timeout);
      });
      return (await Promise.race([call(request ?? {}), tooLate])).data;
    } catch (error) {
      if (error instanceof ApiError) throw error;
      // A page that is closed or reloaded has its requests cut off. They haven't failed: it comes no further than this.
      await new Promise((stillOpen) => setTimeout(stillOpen));
      throw toApiError(error);
    } finally {
      clearTimeout(timer);
    }
  });
}
