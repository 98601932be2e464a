import 'react-native-gesture-handler/jestSetup';

import { setUpTests } from 'react-native-reanimated';

setUpTests();
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// Its player is the phone's own.
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: () => ({}) }));
jest.mock('expo-sqlite', () => require('./sqlite'));
// Nobody here waits for somebody who writes.
jest.mock('@/domain/chat/typing', () => ({ finishTyping: async () => {} }));

// As with a page that closes, what still waits is gone with the tests: it would find no modules any more.
const timers: ReturnType<typeof setTimeout>[] = [];
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name] as (...given: unknown[]) => ReturnType<typeof setTimeout>;
  const kept = (...given: unknown[]) => {
    const timer = start(...given);
    timers.push(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: Object.assign(kept, start) });
}
afterAll(() => timers.forEach((timer) => clearTimeout(timer)));
