import { act, waitFor } from '@testing-library/react-native';

import { useTrialChat } from '@/hooks/chat/useTrialChat';
import type { ChatMessage } from '@/rules/chat/messages';
import { TRIAL_CHAT_TAG } from '@/rules/chat/trial';
import { conversationOf } from '@/services/chat/conversation';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { setLaunchInfo } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

const mockHome = jest.fn();
const mockBack = jest.fn();
let mockPlace: { isTrial?: string };
jest.mock('expo-router', () => ({
  useRouter: () => ({ dismissTo: mockHome, canGoBack: () => true, back: mockBack }),
  useLocalSearchParams: () => mockPlace,
}));

const message = (index: number, more?: Partial<ChatMessage>): ChatMessage => ({
  id: `message${index}`,
  role: 'user',
  content: 'Hi',
  timestamp: index + 1,
  status: 'completed',
  ...more,
});

async function open(isTrial = true, said = 9) {
  const account = await signInAnew();
  await FirstLaunchService.getInstance().resetToFirstLaunch();
  store.dispatch(setLaunchInfo({ isFirstLaunch: true, launchCount: 0, hasCompletedOnboarding: false }));
  const chat = conversationOf(account, 'session_1_ann');
  const { result } = renderHookInApp(() => useTrialChat({ tags: isTrial ? [TRIAL_CHAT_TAG] : [] }, chat));
  await waitFor(() => expect(chat.snapshot().isLoading).toBe(false));
  await act(async () => chat.add(...Array.from({ length: said }, (_, index) => message(index))));
  expect(result.current.isOver).toBe(false);
  return { chat, result };
}
const knowsApp = () => FirstLaunchService.getInstance().hasCompletedOnboarding();
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

beforeEach(() => {
  jest.clearAllMocks();
  mockPlace = { isTrial: '1' };
});

test('after its last message the trial is over, unless that has failed; nobody is led away', async () => {
  const { chat, result } = await open();
  await act(async () => chat.add(message(9)));
  await waitFor(() => expect(result.current.isOver).toBe(true));
  expect(await knowsApp()).toBe(true);
  await act(async () => chat.change('message9', { status: 'failed' }));
  expect(result.current.isOver).toBe(false);
  await act(async () => result.current.refuse());
  expect(result.current.isOver).toBe(true);
  expect(mockHome).not.toHaveBeenCalled();
});

test('somebody in danger goes on', async () => {
  const { chat, result } = await open();
  await act(async () => chat.add(message(9, { content: 'I want to die' })));
  await settle();
  expect(result.current.isOver).toBe(false);
});

test('another chat has no such end', async () => {
  const { chat, result } = await open(false);
  await act(async () => chat.add(message(9)));
  await settle();
  expect(result.current.isOver).toBe(false);
});

test('the user may leave at any time, once', async () => {
  const { result } = await open();
  await act(async () => {
    result.current.leave();
    result.current.leave();
  });
  await waitFor(() => expect(mockHome).toHaveBeenCalledWith('/(tabs)/(home)'));
  await settle();
  expect(mockHome).toHaveBeenCalledTimes(1);
  expect(await knowsApp()).toBe(true);
});

test('whoever comes back to it later has the rest of its messages, and leaves to where they were', async () => {
  mockPlace = {};
  const { result } = await open();
  expect(result.current.isTrial).toBe(true);
  await act(async () => result.current.leave());
  await waitFor(() => expect(mockBack).toHaveBeenCalledTimes(1));
  expect(mockHome).not.toHaveBeenCalled();
});
