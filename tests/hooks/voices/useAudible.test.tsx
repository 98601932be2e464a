import { act, waitFor } from '@testing-library/react-native';

import { functionAreas } from '@/backend/functions';
import { useCanPlay, useCanSpeak } from '@/hooks/voices/useAudible';
import { spokenAddress } from '@/rules/voices/spokenAddress';
import { canPlay, canSpeak } from '@/services/voices/audible';

import { renderHookInApp } from '../../helpers/app';
import { beOffline, onTheWayTo } from '../../helpers/backEnd';

jest.mock('@/platform/speech', () => require('@/platform/speech.web'));

const listeners = new Set<() => void>();
let voices = [{ lang: 'en-US' }];
Object.assign(globalThis, {
  speechSynthesis: {
    getVoices: () => voices,
    addEventListener: (_name: string, listener: () => void) => listeners.add(listener),
  },
});

const spoken = (language: string) => spokenAddress({ text: 'Hallo', language, pitch: 1, pace: 1 });

test('a language is heard once the browser knows a voice for it, or where a speech model speaks', async () => {
  onTheWayTo('onCallReadAiListeners', beOffline);
  const { result } = renderHookInApp(() => [
    useCanSpeak('de'),
    useCanPlay(spoken('de')),
    useCanPlay('https://example.com/hello.mp3'),
    useCanPlay(null),
  ]);
  expect(result.current).toEqual([undefined, undefined, true, false]);
  // A speech model may still turn out to speak the replies.
  await waitFor(() => expect(result.current).toEqual([undefined, false, true, false]));
  expect([await canSpeak('en'), await canSpeak('de')]).toEqual([true, false]);

  voices = [...voices, { lang: 'de-DE' }];
  await act(async () => listeners.forEach((tell) => tell()));
  expect(result.current).toEqual([true, true, true, false]);

  functionAreas.unshift({
    callable: { onCallReadAiListeners: () => ({ isHosted: false, speech: { model: 'tts' } }) },
  });
  // Opening lines are spoken by the device all the same.
  expect([await canSpeak('vi'), await canPlay(spoken('vi'))]).toEqual([true, false]);
});
