import { deviceStorage } from '@/platform/deviceStorage';
import { requestReview, shouldShowReviewModal } from '@/services/launch/review';

const mockStore = { isAvailableAsync: jest.fn(async () => true), requestReview: jest.fn(async () => {}) };
jest.mock('expo-store-review', () => mockStore);

test('the survey comes at the fifth launch and after every tenth, eight times in all', async () => {
  const asked: number[] = [];
  for (let launch = 1; launch <= 100; launch++) if (await shouldShowReviewModal(launch)) asked.push(launch);
  expect(asked).toEqual([5, 15, 25, 35, 45, 55, 65, 75]);
});

test('a launch is asked about once, also by two at a time', async () => {
  await deviceStorage.clear();
  expect(await Promise.all([shouldShowReviewModal(7), shouldShowReviewModal(7)])).toEqual([true, false]);
});

test('only a store that can ask is asked', async () => {
  await requestReview();
  mockStore.isAvailableAsync.mockResolvedValue(false);
  await requestReview();
  expect(mockStore.requestReview).toHaveBeenCalledTimes(1);
  mockStore.isAvailableAsync.mockRejectedValue(new Error('no store'));
  await expect(requestReview()).resolves.toBeUndefined();
});
