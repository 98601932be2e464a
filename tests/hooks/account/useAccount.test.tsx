import { act } from '@testing-library/react-native';

import { useAccount } from '@/hooks/account/useAccount';
import { getAuth, signOut } from '@/platform/firebase/auth';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { clearUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

test('is there while its data may be shown, the same from sign-in to sign-out', async () => {
  const account = await signInAnew();
  const { result } = renderHookInApp(useAccount);
  expect(result.current).toBe(account);
  act(() => void store.dispatch(invalidateAccountPreparation()));
  expect(result.current).toBeNull();
  act(() => showPreparation('ready'));
  expect(result.current).toBe(account);

  await act(async () => {
    await signOut(getAuth());
    store.dispatch(clearUser());
  });
  expect([result.current, account.isCurrent()]).toEqual([null, false]);
});
