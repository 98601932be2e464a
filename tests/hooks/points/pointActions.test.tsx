import { act, waitFor } from '@testing-library/react-native';

import { usePointActions } from '@/hooks/points/usePointActions';
import { useClaimablePointsBadge } from '@/hooks/shell/useTabBadges';
import { deviceStorage } from '@/platform/deviceStorage';
import { toastState } from '@/platform/toast';
import type { AccountScope } from '@/services/account/accountScope';

import { givePoints, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { storedInTree } from '../../helpers/backEnd';

let account: AccountScope;
const balance = () => storedInTree(`users/${account.userId}/points`);

async function open() {
  const { result } = renderHookInApp(() => ({ ...usePointActions(), hasDot: useClaimablePointsBadge() }));
  await waitFor(() => expect(result.current).toMatchObject({ ads: { canWatch: true }, hasDot: true }));
  return result;
}

beforeEach(async () => {
  await deviceStorage.clear();
  account = await signInAnew({ points: 300 });
});
afterEach(() => jest.restoreAllMocks());

test('the dot goes with the last claim of the day, and a double tap claims once', async () => {
  const screen = await open();
  await act(async () => {
    screen.current.loginBonus.onClaim();
    screen.current.loginBonus.onClaim();
    screen.current.vipBonus.onClaim();
    screen.current.vipBonus.onClaim();
  });
  await waitFor(() =>
    expect(screen.current).toMatchObject({
      loginBonus: { canClaim: false, isCelebrated: true },
      vipBonus: { canClaim: false },
    }),
  );
  expect(balance()).toBe(300 + 50 + 800);
  expect(screen.current.hasDot).toBe(true);

  for (const draws of [1, 0]) {
    act(() => screen.current.gacha.open());
    await act(async () => {
      screen.current.gacha.spin(false);
      screen.current.gacha.spin(false);
    });
    await waitFor(() => expect(screen.current.rewards?.draws).toBe(draws));
    act(() => screen.current.gacha.close());
  }
  expect(screen.current.hasDot).toBe(false);
});

test('what the wheel turns to is granted already, and seen in the balance when it lands', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.25);
  const screen = await open();
  act(() => screen.current.gacha.open());
  await act(async () => screen.current.gacha.spin(false));
  await waitFor(() => expect(screen.current.gacha.result).toEqual({ type: 'megaJackpot', points: 3000 }));
  // By now the back end has told the new balance.
  await act(() => givePoints(balance()));
  expect(screen.current.gacha.balance).toBe(300);
  act(() => screen.current.gacha.land());
  await waitFor(() => expect(screen.current.gacha.balance).toBe(3300));
});

test('where nothing serves ads, what they would pay is given without one, and opens a spin', async () => {
  const screen = await open();
  await act(async () => screen.current.ads.show());
  await waitFor(() => expect(screen.current.rewards).toMatchObject({ ads: 6, draws: 2 }));
  expect(balance()).toBe(350);
  expect(toastState.current()?.text1).toBe('Extra credits received');

  await waitFor(() => expect(screen.current.ads.canWatch).toBe(true));
  act(() => screen.current.gacha.open());
  await act(async () => screen.current.gacha.spin(true));
  await waitFor(() => expect(screen.current.gacha.result).toBeDefined());
  await waitFor(() => expect(screen.current.rewards).toMatchObject({ ads: 5, draws: 2 }));
  expect(balance()).toBe(400 + screen.current.gacha.result!.points);
});
