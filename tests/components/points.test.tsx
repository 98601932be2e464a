import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { NoPointsModal } from '@/components/shared/NoPointsModal';
import { ScreenSeenContext } from '@/hooks/ui/screenSeen';
import { useCountUp } from '@/hooks/ui/useCountUp';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { App, renderInApp } from '../helpers/app';

test.each([
  [120, 1030, ['Credits Balance', '1,030']],
  [1030, 1030, ['Credits Balance', '1,030']],
  [undefined, 0, ['Credits Balance', '0']],
  [1200, 30, ['Needed', '1,200', 'Balance', '30', '1,170 pt short']],
])('for a cost of %p and a balance of %i', (requiredPoints, balance, texts) => {
  store.dispatch(setPoints(balance));
  const calls: string[] = [];
  renderInApp(
    <NoPointsModal
      visible
      requiredPoints={requiredPoints}
      onClose={() => calls.push('close')}
      onNavigateToPoints={() => calls.push('points')}
    />,
  );
  const shown = screen
    .getAllByText(/^[\d,]+$|pt|Balance|Needed/)
    .map((text) => [text.props.children].flat().join(''));
  expect(shown).toEqual(texts);
  fireEvent.press(screen.getByRole('button', { name: 'Get More Credits' }));
  expect(calls).toEqual(['close', 'points']);
});

test('an amount counts up to a higher value, and goes on from the last target', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook((value: number) => useCountUp(value), {
    wrapper: App,
    initialProps: 100,
  });
  const after = (ms: number) => {
    act(() => void jest.advanceTimersByTime(ms));
    return result.current;
  };
  rerender(400);
  expect(result.current).toBe(100);
  const half = after(350);
  expect(half).toBeGreaterThan(250);
  expect(half).toBeLessThan(400);

  rerender(500);
  expect(after(20)).toBeGreaterThanOrEqual(400);
  expect(after(700)).toBe(500);
  rerender(40);
  expect(result.current).toBe(40);
  jest.useRealTimers();
});

test('a modal rests while another screen covers its own', async () => {
  const content = (isSeen: boolean) => (
    <ScreenSeenContext value={isSeen}>
      <AppModal visible onRequestClose={() => {}}>
        {null}
      </AppModal>
    </ScreenSeenContext>
  );
  const { rerender } = renderInApp(content(true));
  const isShown = () => screen.UNSAFE_getByType(Modal).props.visible;
  expect(isShown()).toBe(true);
  rerender(content(false));
  await waitFor(() => expect(isShown()).toBe(false));
});
