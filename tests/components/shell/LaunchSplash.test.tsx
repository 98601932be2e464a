import { act } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { HomeSkeleton } from '@/components/home/HomeSkeleton';
import { LoadingDotsAnimation } from '@/components/shared/LoadingDotsAnimation';
import { LaunchSplash } from '@/components/shell/LaunchSplash';

import { renderInApp } from '../../helpers/app';

const finished = jest.fn();
const splash = (ready: boolean) => <LaunchSplash ready={ready} onLayout={() => {}} onFinished={finished} />;
/** One step for each change that is due, since what follows from it begins only then. */
const pass = (...steps: number[]) => steps.forEach((ms) => act(() => jest.advanceTimersByTime(ms)));

beforeEach(() => {
  jest.useFakeTimers();
  finished.mockClear();
});
afterEach(() => jest.useRealTimers());

test('plays to its end, also when the app is ready at once', () => {
  renderInApp(splash(true));
  pass(1530, 449);
  expect(finished).not.toHaveBeenCalled();
  pass(1);
  expect(finished).toHaveBeenCalledTimes(1);
});

test('waits for a slow start, shows after a while that it does, and leaves once', () => {
  const { rerender, UNSAFE_queryByType } = renderInApp(splash(false));
  const isWaiting = () => UNSAFE_queryByType(LoadingDotsAnimation) !== null;
  pass(1530, 1199);
  expect(isWaiting()).toBe(false);
  pass(1);
  expect(isWaiting()).toBe(true);
  pass(10_000);
  rerender(splash(true));
  expect(isWaiting()).toBe(false);
  rerender(splash(false));
  pass(450);
  expect(finished).toHaveBeenCalledTimes(1);
});

test('stays over Home until that has cards, and for a while at most', () => {
  const launch = (isFilled: boolean) => (
    <>
      {isFilled ? null : <HomeSkeleton />}
      {splash(true)}
    </>
  );
  const { rerender, unmount } = renderInApp(launch(false));
  pass(1530, 900);
  rerender(launch(true));
  pass(0, 449);
  expect(finished).not.toHaveBeenCalled();
  pass(1);
  expect(finished).toHaveBeenCalledTimes(1);

  unmount();
  renderInApp(launch(false));
  pass(1530, 999);
  pass(1, 449);
  expect(finished).toHaveBeenCalledTimes(1);
  pass(1);
  expect(finished).toHaveBeenCalledTimes(2);
});

test('only fades for users who want no motion', () => {
  renderInApp(splash(false));
  const listeners = jest.mocked(AccessibilityInfo.addEventListener).mock.calls as unknown[][];
  const [, setReduced] = listeners.find(([event]) => event === 'reduceMotionChanged')!;
  act(() => (setReduced as (reduced: boolean) => void)(true));
  renderInApp(splash(true));
  pass(450);
  expect(finished).toHaveBeenCalledTimes(1);
});
