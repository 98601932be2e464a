import { stopTimers } from '../helpers/timers';

const kept = ['@react-native-async-storage/async-storage', 'expo-file-system', 'expo-sqlite'];
const device = kept.map((name) => [name, require(name) as object] as const);

/** The app's modules come up anew; what the device keeps stays. */
export function restart(): void {
  jest.resetModules();
  device.forEach(([name, module]) => jest.doMock(name, () => module));
}

/** The same on a device that has nothing yet. */
export async function restartEmpty(): Promise<void> {
  stopTimers();
  restart();
  await (require('@/backend/engine/start') as typeof import('@/backend/engine/start')).resetBackend();
  restart();
}
