import { render, screen } from '@testing-library/react-native';

import { Start } from '@/components/shell/Start';

jest.mock('expo-router/build/qualified-entry', () => ({ App: () => null }));
jest.mock('@/platform/firebase/auth', () => ({
  getAuth() {
    throw new Error('The settings name no sign-in service');
  },
}));

test('a failure of the very first step is told, with a way to try again', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  render(<Start />);
  expect(await screen.findByText('Retry')).toBeTruthy();
  error.mockRestore();
});
