import { act, waitFor } from '@testing-library/react-native';

import { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatMessages } from '@/hooks/chat/useChatMessages';
import { useChatSending } from '@/hooks/chat/useChatSending';
import { toastState } from '@/platform/toast';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { handOverFirstWords } from '@/services/chat/firstWords';
import { speakerCatalogue } from '@/services/speakers/speakerCatalogue';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

let mockSession = '';
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ id: mockSession }),
  useRouter: () => ({ replace() {}, setParams() {} }),
}));

let account: AccountScope;

beforeEach(async () => {
  mockSession = `session_${Date.now()}_kim`;
  account = await signInAnew({ points: 100 });
  await characterRepository.create(account, mockSession, {
    speakerId: 'zundamon',
    enableVoiceSynthesis: false,
  });
});

async function open() {
  const { result, unmount } = await renderHookInApp(() => {
    const core = useChatCore(speakerCatalogue);
    const chat = useChatMessages(core.addressedSessionId);
    const sending = useChatSending({
      core,
      chat,
      isTrial: false,
      modes: {} as never,
      speak: async () => false,
      onTrialExpired() {},
    });
    const own = chat.messages.filter(({ role }) => role === 'user');
    return { ...sending, own, canSend: core.canSend && chat.isHistoryLoaded };
  });
  await waitFor(() => expect(result.current.canSend).toBe(true));
  return { result, unmount };
}

test('what a screen has handed over is said once', async () => {
  handOverFirstWords(account, mockSession, ' Hello Kim! ');
  const first = await open();
  await waitFor(() => expect(first.result.current.own).toMatchObject([{ content: 'Hello Kim!' }]));
  // Several replies come one after another.
  await waitFor(() => expect(first.result.current.isSending).toBe(false), { timeout: 10_000 });
  await first.unmount();
  const { result } = await open();
  await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 50))));
  expect(result.current.own).toHaveLength(1);
});

test('the words go without a picture that cannot be stored, and the user is told', async () => {
  const { result } = await open();
  const listed = jest.fn();
  await act(async () => {
    const sending = result.current.send('Look!', 'data:nothing', listed);
    expect(listed).toHaveBeenCalled();
    expect(await sending).toBe(true);
  });
  expect(result.current.own).toMatchObject([{ content: 'Look!', status: 'completed' }]);
  expect(result.current.own[0]!.metadata?.attachedImageUrl).toBeUndefined();
  expect(toastState.current()?.text1).toBe('Failed to upload image. Please try again.');
});

test('without points for the voice, two taps turn it off and send the refused words once', async () => {
  await characterRepository.patch(account, mockSession, { enableVoiceSynthesis: true });
  store.dispatch(setPoints(10));
  const { result } = await open();
  await act(async () => {
    result.current.draft!.write(' Hello Kim! ');
    expect(await result.current.send('Hello Kim!', null, () => {})).toBe(false);
  });
  expect([result.current.suggestion.kind, result.current.own]).toEqual(['blocked', []]);
  await act(async () => {
    const { turnVoiceOff } = result.current.suggestion;
    await Promise.all([turnVoiceOff(), turnVoiceOff()]);
  });
  await waitFor(() => expect(result.current.own).toMatchObject([{ content: 'Hello Kim!' }]));
  expect([result.current.isVoiceOn, result.current.draft!.snapshot().text]).toEqual([false, '']);
});
