import { getFunctions, httpsCallable } from '@/platform/firebase/functions';

import { ApiError } from './ApiError';

export interface CallOptions {
  /** Milliseconds; 0 sets no limit. */
  timeout?: number;
  /** Throws when the account that started the call is no longer the current one. */
  assertCurrent?: () => void;
}

export interface CloudFunctionsClient {
  call<T = unknown>(name: string, data?: object | null, options?: CallOptions): Promise<T>;
}

function toApiError(error: unknown): ApiError {
  if (error instanceof ApiError) return error;
  const { message, code, details } = (error ?? {}) as {
    message?: string;
    code?: string;
    details?: { code?: string } | null;
  };
  return message
    ? new ApiError(message, code || 500, details?.code || 'CLOUD_FUNCTION_ERROR')
    : new ApiError('Cloud Function call failed', 500, 'CLOUD_FUNCTION_ERROR');
}

export function createCloudFunctionsClient(
  settings: { defaultTimeout?: number; region?: string } = {},
): CloudFunctionsClient {
  return {
    async call<T>(name: string, data?: object | null, options: CallOptions = {}) {
      const { timeout: limit = settings.defaultTimeout, assertCurrent = () => {} } = options;
      let timer: ReturnType<typeof setTimeout> | undefined;
      try {
        assertCurrent();
        // The SDK gives up by itself after 70 s, sooner than some of our limits.
        const sdkOptions = limit ? { timeout: limit + 1000 } : undefined;
        const callable = httpsCallable<object, T>(getFunctions(undefined, settings.region), name, sdkOptions);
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
