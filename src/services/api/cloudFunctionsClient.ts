import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import type { AnswerOf, Asked } from '@/rules/shared/declaredFunctions';

import { ApiError } from './ApiError';

export interface CallOptions {
  /** Milliseconds; 0 sets no limit. */
  timeout?: number;
  /** Throws when the account that started the call is no longer the current one. */
  assertCurrent?: () => void;
}

export interface CloudFunctionsClient<Functions> {
  call<Name extends keyof Functions & string>(
    name: Name,
    ...asked: Asked<Functions[Name], CallOptions>
  ): Promise<AnswerOf<Functions[Name]>>;
}

function toApiError(error: unknown): ApiError {
  if (error instanceof ApiError) return error;
  const { message, code, details } = (error ?? {}) as {
    message?: string;
    code?: string;
    details?: { code?: string; about?: string } | null;
  };
  return message
    ? new ApiError(message, code || 500, details?.code || 'CLOUD_FUNCTION_ERROR', details?.about)
    : new ApiError('Cloud Function call failed', 500, 'CLOUD_FUNCTION_ERROR');
}

/** `createCloudFunctionsClient<PointFunctions>()` calls what `rules/points/functions.ts` declares. */
export function createCloudFunctionsClient<Functions = object>(
  settings: { defaultTimeout?: number; region?: string } = {},
): CloudFunctionsClient<Functions> {
  return {
    async call<Name extends keyof Functions & string>(
      name: Name,
      ...asked: Asked<Functions[Name], CallOptions>
    ) {
      const [data, options = {}] = asked as [object?, CallOptions?];
      const { timeout: limit = settings.defaultTimeout, assertCurrent = () => {} } = options;
      let timer: ReturnType<typeof setTimeout> | undefined;
      try {
        assertCurrent();
        // The SDK gives up by itself after 70 s, sooner than some of our limits.
        const sdkOptions = limit ? { timeout: limit + 1000 } : undefined;
        const functions = getFunctions(undefined, settings.region);
        const callable = httpsCallable<object, AnswerOf<Functions[Name]>>(functions, name, sdkOptions);
        const calls = [callable(data ?? {})];
        if (limit) {
          calls.push(
            new Promise((_, reject) => {
              const timedOut = new ApiError(`Cloud Function timeout: ${name}`, 408, 'TIMEOUT');
              timer = setTimeout(() => reject(timedOut), limit);
            }),
          );
        }
        const result = await Promise.race(calls);
        assertCurrent();
        return result.data;
      } catch (error) {
        throw toApiError(error);
      } finally {
        clearTimeout(timer);
      }
    },
  };
}
