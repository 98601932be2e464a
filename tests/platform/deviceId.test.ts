import * as Application from 'expo-application';
import * as SecureStore from 'expo-secure-store';

import { getDeviceId } from '@/platform/deviceId';

import { restart } from '../backend/restart';

jest.mock('expo-application');
jest.mock('expo-secure-store');

test.each([true, false])(
  'an iPhone keeps its first id, though each installation is given another one (keychain: %p)',
  async (hasKeychain) => {
    const keychain = new Map<string, string>();
    const reach = () => {
      if (!hasKeychain) throw new Error('No entitlement');
      return keychain;
    };
    jest.mocked(SecureStore.getItemAsync).mockImplementation(async (key) => reach().get(key) ?? null);
    jest
      .mocked(SecureStore.setItemAsync)
      .mockImplementation(async (key, text) => void reach().set(key, text));
    const give = jest.mocked(Application.getIosIdForVendorAsync);
    // Right after the phone has started it can't tell yet.
    give.mockResolvedValueOnce(null).mockResolvedValueOnce('A').mockResolvedValueOnce('B');
    expect(await getDeviceId()).toBeNull();
    expect(await getDeviceId()).toBe('A');
    expect(await getDeviceId()).toBe(hasKeychain ? 'A' : 'B');
    give.mockReset();
  },
);

/** The app in a browser that is opened anew. */
function start() {
  restart();
  return require('@/platform/deviceId.web') as typeof import('@/platform/deviceId.web');
}

test('a browser is given one id, which it keeps', async () => {
  const { getDeviceId } = start();
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);
  expect(first).toMatch(/^\w{20,}$/);
  expect(second).toBe(first);
  expect(await start().getDeviceId()).toBe(first);
});
