import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';

import { GiftSelectionModal } from '@/components/gifts/GiftSelectionModal';
import type { AccountScope } from '@/services/account/accountScope';
import { store } from '@/state/store';

import { givePoints, signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { put, storedInTree } from '../helpers/backEnd';

let account: AccountScope;
const onGiftSent = jest.fn();
const onClose = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  account = await signInAnew({ points: 300 });
});

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
const balance = () => storedInTree(`users/${account.userId}/points`);

async function openCategory(name: string) {
  renderInApp(
    <GiftSelectionModal
      visible
      characterId="session_1_ann"
      characterName="Ann"
      verdict={{ romance: true }}
      {...{ onClose, onGiftSent }}
    />,
  );
  await waitFor(() => button(name));
  press(name);
}

test('a gift is chosen, confirmed and sent once, however often the button is tapped', async () => {
  await openCategory('Flowers & Plants');
  press(/^Red roses, 200/);
  screen.getByText('Balance after sending: 100 pt');
  const send = button('Send Gift');
  await act(async () => {
    fireEvent.press(send);
    fireEvent.press(send);
  });
  await waitFor(() => expect(onGiftSent).toHaveBeenCalledTimes(1));
  expect(onGiftSent.mock.calls[0][0]).toMatchObject({ intimacyBonus: 140 });
  expect([balance(), onClose.mock.calls.length]).toEqual([100, 1]);
  // The next opening begins at the beginning.
  button('Sweets & Desserts');
});

test('with too few points the user is shown the way to more', async () => {
  await openCategory('Premium');
  press(/^Diamond ring/);
  await screen.findByText('700 pt short');
  const navigate = jest.spyOn(router, 'navigate').mockImplementation(() => {});
  press('Get More Credits');
  expect(navigate.mock.calls).toEqual([['/points']]);
  expect([balance(), store.getState().points.points]).toEqual([300, 300]);
});

test('what can be given only once is closed afterwards', async () => {
  await givePoints(2000);
  await put(`users/${account.userId}/giftUsageTracker/special_intimacy_boost_1000_permanent`, { count: 1 });
  await openCategory('Limited Items');
  await waitFor(() => screen.getByText('Used Up'));
  expect(button(/^Heart of Friendship/)).toBeDisabled();
  await waitFor(() => expect(button(/^Jar of paper stars/)).toBeEnabled());
});
