import './app';

import type * as Sdk from 'firebase/functions';

const side: Pick<typeof Sdk, 'getFunctions'> & {
  httpsCallable<RequestData = unknown, ResponseData = unknown>(
    functions: Sdk.Functions,
    name: string,
    options?: Sdk.HttpsCallableOptions,
  ): (data?: RequestData | null) => Promise<Sdk.HttpsCallableResult<ResponseData>>;
} =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? require('./sdk/functions')
    : require('@/backend/engine/functions');

export const { getFunctions, httpsCallable } = side;
export type { Functions, HttpsCallableResult } from 'firebase/functions';
