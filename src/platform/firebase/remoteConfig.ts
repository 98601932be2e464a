import './app';

import type * as Sdk from 'firebase/remote-config';

const side: Pick<
  typeof Sdk,
  | 'activate'
  | 'fetchAndActivate'
  | 'fetchConfig'
  | 'getBoolean'
  | 'getNumber'
  | 'getRemoteConfig'
  | 'getString'
  | 'getValue'
> =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? require('./sdk/remoteConfig')
    : require('@/backend/engine/remoteConfig');

export const {
  activate,
  fetchAndActivate,
  fetchConfig,
  getBoolean,
  getNumber,
  getRemoteConfig,
  getString,
  getValue,
} = side;
export type { RemoteConfig, Value } from 'firebase/remote-config';
