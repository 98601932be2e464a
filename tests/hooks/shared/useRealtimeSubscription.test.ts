import { act } from '@testing-library/react-native';

import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import type { AccountScope } from '@/services/account/accountScope';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

interface Stream {
  account: AccountScope;
  tell: (data: string) => void;
  fail: (error: Error) => void;
  stopped: boolean;
}

function setUp() {
  const streams: Stream[] = [];
  let key: string[] | null = ['messages', 'a'];
  // Another function each time it is drawn: the key alone decides.
  const view = renderHookInApp(() =>
    useRealtimeSubscription<string>(key, (account, tell, fail) => {
      const stream = { account, tell, fail, stopped: false };
      streams.push(stream);
      return () => {
        stream.stopped = true;
      };
    }),
  );
  const follow = (next: typeof key) => {
    key = next;
    view.rerender({});
  };
  return { streams, view, follow };
}

beforeEach(async () => void (await signInAnew()));

test('shows the data of its key and nothing of the one before', () => {
  const { streams, view, follow } = setUp();
  expect(view.result.current).toEqual({ data: undefined, isLoading: true, error: null });
  act(() => streams[0]!.tell('one'));
  expect(view.result.current).toEqual({ data: 'one', isLoading: false, error: null });
  follow(['messages', 'a']);
  expect(streams).toHaveLength(1);

  follow(['messages', 'b']);
  expect(view.result.current).toEqual({ data: undefined, isLoading: true, error: null });
  act(() => streams[0]!.tell('late'));
  expect(view.result.current.data).toBeUndefined();
  expect(streams.map(({ stopped }) => stopped)).toEqual([true, false]);
  expect(streams[0]!.account.isCurrent()).toBe(false);

  follow(null);
  expect(view.result.current).toEqual({ data: undefined, isLoading: false, error: null });
  expect(streams[1]!.stopped).toBe(true);
});

test('an error keeps the last data, and the next delivery clears it', () => {
  const { streams, view } = setUp();
  const error = new Error('lost');
  act(() => streams[0]!.tell('one'));
  act(() => streams[0]!.fail(error));
  expect(view.result.current).toEqual({ data: 'one', isLoading: false, error });
  act(() => streams[0]!.tell('two'));
  expect(view.result.current).toEqual({ data: 'two', isLoading: false, error: null });
});

test('waits for the account, and follows it no longer than it is there', async () => {
  const { streams, view } = setUp();
  act(() => streams[0]!.tell('one'));
  act(() => showPreparation('pending'));
  expect(streams[0]!.stopped).toBe(true);
  act(() => showPreparation('ready'));
  expect([streams.length, view.result.current.data]).toEqual([2, 'one']);

  await act(async () => void (await signInAnew()));
  expect(view.result.current).toEqual({ data: undefined, isLoading: true, error: null });
  expect(streams.map(({ stopped }) => stopped)).toEqual([true, true, false]);
});

test('a subscription that cannot start is an error', () => {
  const refuse = () => {
    throw new Error('no');
  };
  const { result } = renderHookInApp(() => useRealtimeSubscription(['a'], refuse));
  expect(result.current).toEqual({ data: undefined, isLoading: false, error: new Error('no') });
});
