import { TimeoutError, withTimeout } from '@/services/shared/withTimeout';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('work that takes too long fails, and work that is done in time leaves no timer', async () => {
  const failure = new TimeoutError('operation timed out after 10000ms');
  await Promise.all([
    expect(withTimeout(new Promise(() => {}))).rejects.toThrow(failure),
    jest.advanceTimersByTimeAsync(10_000),
  ]);
  expect(await withTimeout(Promise.resolve('done'), 20)).toBe('done');
  await expect(withTimeout(Promise.reject(new Error('broken')), 20)).rejects.toThrow('broken');
  expect(jest.getTimerCount()).toBe(0);
});
