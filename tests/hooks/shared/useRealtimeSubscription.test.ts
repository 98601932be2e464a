import { act, renderHook } from '@testing-library/react-native';

import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';

function setUp() {
  const streams: { tell: (data: string) => void; fail: (error: Error) => void; stopped: boolean }[] = [];
  const subscribe = (tell: (data: string) => void, fail: (error: Error) => void) => {
    const stream = { tell, fail, stopped: false };
    streams.push(stream);
    return () => {
      stream.stopped = true;
    };
  };
  const view = renderHook(
    ({ scope, enabled }: { scope: string; enabled: boolean }) =>
      useRealtimeSubscription(scope, enabled, subscribe),
    { initialProps: { scope: 'a', enabled: true } },
  );
  return { streams, view };
}

test('shows the data of its scope and nothing of the one before', () => {
  const { streams, view } = setUp();
  expect(view.result.current).toEqual({ data: undefined, isLoading: true, error: null });
  act(() => streams[0]!.tell('one'));
  expect(view.result.current).toEqual({ data: 'one', isLoading: false, error: null });

  view.rerender({ scope: 'b', enabled: true });
  expect(view.result.current).toEqual({ data: undefined, isLoading: true, error: null });
  act(() => streams[0]!.tell('late'));
  expect(view.result.current.data).toBeUndefined();
  expect(streams.map(({ stopped }) => stopped)).toEqual([true, false]);
});

test('an error keeps the last data, the next delivery clears it, and switched off it stays in sight', () => {
  const { streams, view } = setUp();
  const error = new Error('lost');
  act(() => streams[0]!.tell('one'));
  act(() => streams[0]!.fail(error));
  expect(view.result.current).toEqual({ data: 'one', isLoading: false, error });
  act(() => streams[0]!.tell('two'));
  expect(view.result.current).toEqual({ data: 'two', isLoading: false, error: null });
  view.rerender({ scope: 'a', enabled: false });
  expect(view.result.current).toEqual({ data: 'two', isLoading: false, error: null });
  expect(streams[0]!.stopped).toBe(true);
});

test('a subscription that cannot start is an error', () => {
  const refuse = () => {
    throw new Error('no');
  };
  const { result } = renderHook(() => useRealtimeSubscription('a', true, refuse));
  expect(result.current).toEqual({ data: undefined, isLoading: false, error: new Error('no') });
});
