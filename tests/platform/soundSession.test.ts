import { createSoundPlayer } from '@/platform/audio';
import { listen } from '@/platform/speechRecognition';

import { PhonePlayer } from '../components/soundPlayers';

const mockLetGo = jest.fn(async (_isActive: boolean) => {});
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../components/soundPlayers').PhonePlayer)(source),
  setIsAudioActiveAsync: (isActive: boolean) => mockLetGo(isActive),
}));
const mockHeard: Record<string, () => void> = {};
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: {
    addListener: (name: string, listener: () => void) => {
      mockHeard[name] = listener;
      return { remove() {} };
    },
    start() {},
  },
}));

test('music that ends while an iPhone listens leaves it the microphone', async () => {
  jest.useFakeTimers();
  const player = createSoundPlayer();
  player.setSource('https://example.com/music.mp3');
  await player.play();
  expect(PhonePlayer.all).toHaveLength(1);
  listen('en-US', { onStart() {}, onText() {}, onEnd() {}, onError() {} });
  player.pause();
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockLetGo).not.toHaveBeenCalled();
  mockHeard.end!();
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockLetGo.mock.calls).toEqual([[false]]);
});
