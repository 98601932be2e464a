import { renderHook } from '@testing-library/react-native';

import { useOverTheAirUpdates } from '@/hooks/shell/useOverTheAirUpdates';

let mockState = { isUpdateAvailable: false, isUpdatePending: false, isDownloading: false };
const mockFetch = jest.fn(async () => {});
const mockReload = jest.fn(async () => {});
jest.mock('expo-updates', () => ({
  useUpdates: () => mockState,
  fetchUpdateAsync: () => mockFetch(),
  reloadAsync: () => mockReload(),
}));

test('an update is fetched once, also when that fails, and started as soon as it is there', async () => {
  const failure = jest.spyOn(console, 'error').mockImplementation(() => {});
  mockFetch.mockRejectedValueOnce(new Error('offline'));
  const { rerender } = renderHook(useOverTheAirUpdates);
  const become = async (changes: Partial<typeof mockState>) => {
    mockState = { ...mockState, ...changes };
    rerender({});
    await Promise.resolve();
  };
  await become({ isUpdateAvailable: true });
  await become({ isDownloading: true });
  await become({ isDownloading: false });
  expect(mockFetch).toHaveBeenCalledTimes(1);
  expect(failure).toHaveBeenCalledTimes(1);
  expect(mockReload).not.toHaveBeenCalled();
  await become({ isUpdatePending: true });
  expect(mockReload).toHaveBeenCalledTimes(1);
});
