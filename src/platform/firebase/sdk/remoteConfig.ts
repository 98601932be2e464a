import * as native from '@react-native-firebase/remote-config';
import type { FirebaseApp } from 'firebase/app';
import type { RemoteConfig, Value } from 'firebase/remote-config';

import { defaultValue } from '../../configValue';
import { getApp } from './app';

const configs = new Map<string, RemoteConfig>();

/**
 * On phones the settings and defaults are handed over by calls that take a while and empty the values meanwhile.
 * So they stay here, where they hold at once, and the native side keeps the fetched values alone.
 */
export function getRemoteConfig(app: Pick<FirebaseApp, 'name'> = getApp()): RemoteConfig {
  const config = configs.get(app.name) ?? {
    app: app as FirebaseApp,
    settings: { minimumFetchIntervalMillis: 43_200_000, fetchTimeoutMillis: 60_000 },
    defaultConfig: {},
    fetchTimeMillis: -1,
    lastFetchStatus: 'no-fetch-yet',
  };
  configs.set(app.name, config);
  return config;
}

const nativeOf = ({ app }: RemoteConfig) => native.getRemoteConfig(getApp(app.name));

export async function fetchConfig(config: RemoteConfig): Promise<void> {
  const { minimumFetchIntervalMillis, fetchTimeoutMillis: fetchTimeMillis } = config.settings;
  await native.setConfigSettings(nativeOf(config), { minimumFetchIntervalMillis, fetchTimeMillis });
  await native.fetchConfig(nativeOf(config));
}

export const activate = (config: RemoteConfig): Promise<boolean> => native.activate(nativeOf(config));

export async function fetchAndActivate(config: RemoteConfig): Promise<boolean> {
  await fetchConfig(config);
  return activate(config);
}

export function getValue(config: RemoteConfig, key: string): Value {
  const value = native.getValue(nativeOf(config), key);
  return value.getSource() === 'remote' ? value : defaultValue(config.defaultConfig[key]);
}

export const getString = (config: RemoteConfig, key: string) => getValue(config, key).asString();
export const getNumber = (config: RemoteConfig, key: string) => getValue(config, key).asNumber();
export const getBoolean = (config: RemoteConfig, key: string) => getValue(config, key).asBoolean();
