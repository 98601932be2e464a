import { act, waitFor } from '@testing-library/react-native';

import { getClaimSalvageFreePointsUseCase } from '@/domain/points/claimSalvageFreePoints';
import { emptyBalance, noteLowPointsHelp } from '@/domain/points/lowPointsHelp';
import { useLoginStreak } from '@/hooks/points/useLoginStreak';
import { useLowPointsMonitor } from '@/hooks/points/useLowPointsMonitor';
import { deviceStorage } from '@/platform/deviceStorage';
import type { AccountScope } from '@/services/account/accountScope';
import { clearModalQueue } from '@/state/slices/modalQueueSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { beOffline, onTheWayTo, settle, stored } from '../../helpers/backEnd';
import { moveApp } from '../../helpers/openApp';

const HOUR = 60 * 60 * 1000;

let account: AccountScope;
const shown = () => store.getState().modalQueue.currentModal;
const have = (points: number) =>
  act(async () => {
    store.dispatch(setPoints(points));
    await settle();
  });

beforeEach(async () => {
  await deviceStorage.clear();
  store.dispatch(clearModalQueue());
  account = await signInAnew({ points: 300 });
});
afterEach(() => jest.restoreAllMocks());

test('help comes up for a low balance once in two days, and goes when there is enough', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.2);
  renderHookInApp(useLowPointsMonitor);
  await have(100);
  expect(shown()).toBeNull();
  await have(99);
  await waitFor(() =>
    expect(shown()).toMatchObject({ type: 'low_points', data: { help: { hasGift: true } } }),
  );
  await noteLowPointsHelp(account);
  await have(399);
  expect(shown()).toBeNull();

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  // Once more after two days, and also when the clock had been ahead.
  for (const [later, isShown] of [
    [47, false],
    [48, true],
    [-24, true],
  ] as const) {
    clock.mockReturnValue(now + later * HOUR + 1000);
    await have(50);
    expect([later, shown()?.type === 'low_points']).toEqual([later, isShown]);
    await have(400);
  }
});

test('a gift that could not be claimed is still offered', async () => {
  renderHookInApp(useLowPointsMonitor);
  await have(50);
  await waitFor(() => expect(shown()).toMatchObject({ type: 'low_points' }));
  await noteLowPointsHelp(account);
  onTheWayTo('onCallAddPoints', beOffline);
  await act(async () => {
    await expect(getClaimSalvageFreePointsUseCase().execute(account)).rejects.toThrow('offline');
  });
  await act(settle);
  expect(shown()).toMatchObject({ type: 'low_points' });
});

test('an empty balance is told of once, until there have been points again', async () => {
  renderHookInApp(useLowPointsMonitor);
  await have(0);
  expect(shown()).toMatchObject({ type: 'no_points' });
  emptyBalance.leave(account);
  await have(50);
  await have(0);
  expect(shown()).toBeNull();
  // The next start knows it too.
  await jest.isolateModulesAsync(async () => {
    const anew: typeof import('@/domain/points/lowPointsHelp') = require('@/domain/points/lowPointsHelp');
    expect(await anew.emptyBalance.isLeft(account)).toBe(true);
  });
  await have(100);
  await have(0);
  expect(shown()).toMatchObject({ type: 'no_points' });
});

test('the streak counts the days of those who only come back to the app', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  renderHookInApp(useLoginStreak);
  for (const day of [0, 1, 2]) {
    clock.mockReturnValue(now + day * 24 * HOUR);
    await moveApp('background', 'active');
    await waitFor(() => expect(stored(`users/${account.userId}`)?.consecutiveLoginDays).toBe(day + 1));
  }
});
