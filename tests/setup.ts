import 'react-native-gesture-handler/jestSetup';

import { configure } from '@testing-library/react-native/pure';
import { setUpTests } from 'react-native-reanimated';

import { stopTimers } from './helpers/timers';

const { setImmediate: rest } = globalThis;

setUpTests();
// Whatever is waited for may load its modules first, on a busy machine.
configure({ asyncUtilTimeout: 60_000 });
jest.mock('@react-native-async-storage/async-storage', () => {
  const storage = require('@react-native-async-storage/async-storage/jest/async-storage-mock');
  const { multiSet } = storage;
  storage.multiSet = async (pairs: [string, string][]) => {
    if (!pairs.length) throw new Error('Phones refuse an empty list');
    return multiSet(pairs);
  };
  return storage;
});
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// Its player is the phone's own.
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: () => ({}) }));
jest.mock('expo-sqlite', () => require('./sqlite'));
// Nobody here waits for somebody who writes.
jest.mock('@/domain/chat/typing', () => ({ finishTyping: async () => {} }));

// What still waits when the tests are over would find no modules any more. What the back end has begun comes to its end.
afterAll(() => {
  stopTimers();
  return new Promise(rest);
});
