import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { VoiceDramaDetailScreen } from '@/components/dramas/VoiceDramaDetailScreen';
import { dialogQueue } from '@/platform/dialog';
import type { AccountScope } from '@/services/account/accountScope';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { putInTree, stored } from '../helpers/backEnd';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({
  Stack: { Screen: () => null },
  useLocalSearchParams: () => ({ id: 'lastFerry-en' }),
  useRouter: () => ({ push: mockPush }),
}));

let account: AccountScope;
beforeEach(async () => {
  account = await signInAnew({ points: 30 });
  mockPush.mockClear();
  renderInApp(<VoiceDramaDetailScreen />);
  fireEvent.press(await screen.findByRole('button', { name: /^Somebody Buys Stamps/ }));
});

const unlock = () => screen.getByRole('button', { name: 'Unlock for 30pt' });

test('a scene is unlocked once, however often the button is tapped, and played', async () => {
  const button = unlock();
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(mockPush).toHaveBeenCalledTimes(1));
  expect(mockPush.mock.calls[0][0].params).toEqual({ id: 'lastFerry-en', sceneKey: '2' });
  expect(stored(`users/${account.userId}/voiceDramaProgress/lastFerry-en`).totalSpentPoints).toBe(30);
  await screen.findByRole('button', { name: /^Somebody Buys Stamps, Unlocked/ });
});

test('points that turn out to be too few close the question before they are spoken of', async () => {
  await putInTree(`users/${account.userId}/points`, 29);
  act(() => void store.dispatch(setPoints(30)));
  fireEvent.press(unlock());
  await waitFor(() => expect(dialogQueue.current()?.noPoints).toEqual({ price: 30 }));
  expect(screen.queryByText('Unlock Scene')).toBeNull();
  act(() => dialogQueue.settle(dialogQueue.current()!));
  expect(mockPush).not.toHaveBeenCalled();
});

test('what is missing is said before anything is asked for', () => {
  act(() => void store.dispatch(setPoints(29)));
  screen.getByText('1pt more needed');
  expect(screen.queryByRole('button', { name: 'Unlock for 30pt' })).toBeNull();
});
