import { act, fireEvent, screen } from '@testing-library/react-native';

import { createProviderAccount } from '@/backend/engine/providerAccounts';
import { ProviderAccountChooser } from '@/components/account/ProviderAccountChooser';
import { providerSignIn } from '@/platform/firebase/providerSignIn';

import { renderInApp } from '../helpers/app';

const button = (name: string | RegExp) => screen.getAllByRole('button', { name }).at(-1)!;

/** Opens the chooser, and gives what it will answer. */
async function ask(provider: 'google' | 'apple') {
  const answer = providerSignIn[provider].pick();
  await act(() => new Promise<void>((resolve) => setTimeout(resolve)));
  return () => answer;
}

test('the device offers its accounts of the provider, and makes new ones', async () => {
  await createProviderAccount('apple.com', { name: 'Somebody else' });
  renderInApp(<ProviderAccountChooser />);

  const made = await ask('google');
  expect(screen.getByText('Accounts on this device')).toBeTruthy();
  expect(screen.queryByText('Somebody else')).toBeNull();
  expect(button('Create')).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Nickname'), ' Ann ');
  fireEvent.press(button('Create'));
  const ann = await made();
  expect(JSON.parse(ann!.idToken)).toMatchObject({ name: 'Ann', email: null });
  expect(screen.queryByRole('header')).toBeNull();

  const picked = await ask('google');
  fireEvent.press(button(/Ann/));
  expect(await picked()).toEqual(ann);
});

test('closing the chooser, or asking for another account, ends it without one', async () => {
  renderInApp(<ProviderAccountChooser />);
  const first = await ask('google');
  const second = await ask('apple');
  expect(await first()).toBeNull();
  fireEvent.press(button('Close'));
  expect(await second()).toBeNull();
});
