import { act } from '@testing-library/react-native';

import { useExpressionMode } from '@/hooks/chat/useExpressionMode';
import { useExpressionModeCountdown } from '@/hooks/chat/useExpressionModeCountdown';
import { activate, deactivate } from '@/state/slices/expressionModeSlice';
import { store } from '@/state/store';

import { renderHookInApp } from '../../helpers/app';

const ADULTS = { romance: true, mature: true };
const FRIENDS = { romance: false, mature: false };
const isOn = () => store.getState().expressionMode.current.isActive;

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 });
  store.dispatch(deactivate());
});
afterEach(() => jest.useRealTimers());

const open = async (verdict = ADULTS) =>
  (
    await renderHookInApp(() => {
      const mode = useExpressionMode(verdict);
      return { ...mode, ...useExpressionModeCountdown(mode.state) };
    })
  ).result;
const pass = (seconds: number) => act(async () => void jest.advanceTimersByTime(seconds * 1000));

test('it runs down, keeps its end when its level changes, and ends by itself', async () => {
  const mode = await open();
  await act(async () => void expect(mode.current.changeLevel(2)).toBe(true));
  expect(mode.current).toMatchObject({ clock: '10:00', progress: 1, isEndingSoon: false });
  await pass(539);
  expect(mode.current).toMatchObject({ clock: '1:01', isEndingSoon: false });
  await act(async () => void expect(mode.current.changeLevel(3)).toBe(true));
  await pass(1);
  expect(mode.current).toMatchObject({ clock: '1:00', isEndingSoon: true, state: { level: 3 } });
  expect(mode.current.changeLevel(4)).toBe(false);
  await pass(60);
  expect([isOn(), mode.current.clock]).toEqual([false, '0:00']);
});

test('what ran out while no chat was open is over when one opens', async () => {
  store.dispatch(activate({ level: 1, timestamp: Date.now() - 1_200_000 }));
  await open();
  expect(isOn()).toBe(false);
});

test('among friends it is hidden and cannot begin, but goes on elsewhere', async () => {
  const friends = await open(FRIENDS);
  expect(friends.current.changeLevel(1)).toBe(false);
  expect(isOn()).toBe(false);
  await act(async () => void store.dispatch(activate({ level: 1, timestamp: Date.now() })));
  expect([friends.current.state.isActive, isOn()]).toEqual([false, true]);
});
