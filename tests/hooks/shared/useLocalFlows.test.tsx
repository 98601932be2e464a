import { act, renderHook } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Provider } from 'react-redux';

import { getMeasureLocalFlowUseCase } from '@/domain/analytics/measureLocalFlow';
import { useLocalActionFlow } from '@/hooks/shared/useLocalActionFlow';
import { useLocalScreenFlow } from '@/hooks/shared/useLocalScreenFlow';
import { useLocalTabFlow } from '@/hooks/shared/useLocalTabFlow';
import { localFlowMeasurement } from '@/services/analytics/flowRecorder';
import { store } from '@/state/store';

const flows = getMeasureLocalFlowUseCase();
let known = 0;
const ended = () => {
  const { records } = localFlowMeasurement.report();
  const latest = records.slice(known);
  known = records.length;
  return latest.map(({ status, renderedMs }) => (renderedMs === null ? status : `${status}, rendered`));
};

beforeEach(() => {
  flows.enabled = true;
});
afterEach(() => {
  flows.enabled = false;
});

describe('a screen', () => {
  interface Props {
    active: boolean;
    ready: boolean;
    scope: string;
  }
  const show = (initialProps: Props) =>
    renderHook(({ active, ready, scope }: Props) => useLocalScreenFlow('chat', active, ready, scope), {
      initialProps,
    });

  test('is measured until it is ready, once for each time it comes to the front', () => {
    const { result, rerender, unmount } = show({ active: true, ready: false, scope: 'u1' });
    result.current();
    rerender({ active: true, ready: true, scope: 'u1' });
    rerender({ active: true, ready: false, scope: 'u1' });
    rerender({ active: true, ready: true, scope: 'u1' });
    expect(ended()).toEqual(['completed, rendered']);
    rerender({ active: false, ready: true, scope: 'u1' });
    rerender({ active: true, ready: true, scope: 'u1' });
    expect(ended()).toEqual(['completed']);
    unmount();
    expect(ended()).toEqual([]);
  });

  test('that is left or changes hands before it is ready counts as cancelled', () => {
    const { rerender, unmount } = show({ active: true, ready: false, scope: 'u1' });
    rerender({ active: true, ready: false, scope: 'u2' });
    expect(ended()).toEqual(['cancelled']);
    unmount();
    expect(ended()).toEqual(['cancelled']);
  });
});

test('a tab is measured anew whenever it comes to the front', () => {
  const Layout = () => (
    <Provider store={store}>
      <Stack />
    </Provider>
  );
  const Tab = () => {
    useLocalTabFlow(true);
    return null;
  };
  const { unmount } = renderRouter({ _layout: Layout, index: Tab, other: () => null });
  act(() => router.push('/other' as '/'));
  expect(ended()).toEqual(['cancelled']);
  act(() => router.back());
  unmount();
  expect(ended()).toEqual(['cancelled']);
});

test('an action ends once, as it went; what is under way ends with its scope', () => {
  const { result, rerender, unmount } = renderHook(
    ({ scope }: { scope: string }) => useLocalActionFlow('media_reuse', 'unknown', scope),
    { initialProps: { scope: 'clip1' } },
  );
  const good = result.current();
  good(true);
  good(false);
  result.current()(false);
  expect(ended()).toEqual(['completed', 'cancelled']);

  const late = result.current();
  rerender({ scope: 'clip2' });
  late(true);
  expect(ended()).toEqual(['cancelled']);
  const begin = result.current;
  unmount();
  begin()(true);
  expect(ended()).toEqual([]);
  expect(localFlowMeasurement.report().activeCount).toBe(0);
});

test('while measuring is off, nothing is recorded', () => {
  flows.enabled = false;
  renderHook(() => useLocalScreenFlow('chat', true, true, 'u1')).result.current();
  renderHook(() => useLocalActionFlow('media_reuse', 'unknown', 'u1')).result.current()(true);
  expect(ended()).toEqual([]);
});
