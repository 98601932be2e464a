import type * as Sdk from 'firebase/remote-config';

import { defaultValue } from '@/platform/configValue';

import { getApp } from './app';

const configs = new Map<string, Sdk.RemoteConfig>();

export const getRemoteConfig: typeof Sdk.getRemoteConfig = (app = getApp()) => {
  const config = configs.get(app.name) ?? {
    app,
    settings: { minimumFetchIntervalMillis: 43_200_000, fetchTimeoutMillis: 60_000 },
    defaultConfig: {},
    fetchTimeMillis: -1,
    lastFetchStatus: 'no-fetch-yet',
  };
  configs.set(app.name, config);
  return config;
};

// Nobody changes a value from outside, so the defaults of the app are the configuration.
export const fetchConfig: typeof Sdk.fetchConfig = async () => {};
export const activate: typeof Sdk.activate = async () => false;
export const fetchAndActivate: typeof Sdk.fetchAndActivate = async () => false;

export const getValue: typeof Sdk.getValue = (config, key) => defaultValue(config.defaultConfig[key]);
export const getString: typeof Sdk.getString = (config, key) => getValue(config, key).asString();
export const getNumber: typeof Sdk.getNumber = (config, key) => getValue(config, key).asNumber();
export const getBoolean: typeof Sdk.getBoolean = (config, key) => getValue(config, key).asBoolean();
