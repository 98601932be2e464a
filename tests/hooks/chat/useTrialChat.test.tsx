import { act } from '@testing-library/react-native';

import { useTrialChat, useTrialEnd } from '@/hooks/chat/useTrialChat';
import type { ChatMessage } from '@/rules/chat/messages';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { setLaunchInfo } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { renderHookInApp } from '../../helpers/app';

const mockHome = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ dismissTo: mockHome }) }));

const message = (role: ChatMessage['role'], index: number, more?: Partial<ChatMessage>): ChatMessage => ({
  id: `${role}${index}`,
  role,
  content: 'Hi',
  timestamp: index,
  status: 'completed',
  ...more,
});
const said = (count: number, ...more: ChatMessage[]) => [
  ...Array.from({ length: count }, (_, index) => message('user', index)),
  ...more,
];

beforeEach(() => {
  mockHome.mockClear();
  jest.useFakeTimers();
  store.dispatch(setLaunchInfo({ isFirstLaunch: true, launchCount: 0, hasCompletedOnboarding: false }));
});
afterEach(() => jest.useRealTimers());

async function open(first: ChatMessage[]) {
  let chat = { messages: first, isSpeaking: false };
  const { result, rerender } = await renderHookInApp(() => {
    const end = useTrialEnd();
    return { end, remainingCount: useTrialChat({ ...chat, end }) };
  });
  return {
    result,
    async change(changes: Partial<typeof chat>) {
      chat = { ...chat, ...changes };
      await rerender(undefined);
    },
  };
}
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('the trial ends once its last reply has come, was spoken, and could be read', async () => {
  const { result, change } = await open(said(9));
  expect(result.current.remainingCount).toBe(1);
  await change({ messages: said(10, message('assistant', 10, { status: 'pending', content: '' })) });
  expect(result.current.remainingCount).toBe(0);
  await pass(60_000);
  expect(mockHome).not.toHaveBeenCalled();
  const reply = message('assistant', 10, { content: 'a'.repeat(100) });
  await change({ messages: said(10, reply), isSpeaking: true });
  await pass(60_000);
  await change({ isSpeaking: false });
  await pass(3999);
  expect(mockHome).not.toHaveBeenCalled();
  await pass(1);
  expect(mockHome).toHaveBeenCalledWith('/(tabs)/(home)');
  expect(store.getState().app.launchInfo).toEqual({
    isFirstLaunch: false,
    launchCount: 1,
    hasCompletedOnboarding: true,
  });
  expect(await FirstLaunchService.getInstance().hasCompletedOnboarding()).toBe(true);
});

test('nobody who is in danger is led away', async () => {
  const { change } = await open(said(9));
  const last = message('user', 9, { content: 'I want to die' });
  const help = message('assistant', 10, { content: 'Please call the emergency services.' });
  await change({ messages: said(9, last, help) });
  await pass(60_000);
  expect(mockHome).not.toHaveBeenCalled();
});

test('the user may leave at any time, once', async () => {
  const { result } = await open(said(10));
  await act(async () => {
    result.current.end();
    result.current.end();
  });
  await pass(60_000);
  expect(mockHome).toHaveBeenCalledTimes(1);
});
