import { AsyncReadCache } from '@/services/shared/asyncReadCache';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a value is loaded once until it expires, null too, and a load under way is shared', async () => {
  const cache = new AsyncReadCache<number | null>(1000);
  const load = jest.fn().mockResolvedValueOnce(null).mockResolvedValue(2);
  expect(await Promise.all([cache.get('a', load), cache.get('a', load)])).toEqual([null, null]);
  jest.advanceTimersByTime(999);
  expect(await cache.get('a', load)).toBeNull();
  expect(load).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  expect(cache.hasFresh('a')).toBe(false);
  expect(await cache.get('a', load)).toBe(2);
});

test('what was forgotten during its load reaches those who wait, but is not kept', async () => {
  const cache = new AsyncReadCache<string>(1000);
  const old = cache.get('a', async () => 'old');
  cache.invalidate('a');
  cache.seed('a', 'new');
  expect(await old).toBe('old');
  expect(await cache.get('a', async () => 'unread')).toBe('new');
});

test('a failed load is not kept, and a time to live of 0 only shares loads', async () => {
  const cache = new AsyncReadCache<string>(0);
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('a');
  await expect(cache.get('a', load)).rejects.toThrow('offline');
  expect(await Promise.all([cache.get('a', load), cache.get('a', load)])).toEqual(['a', 'a']);
  await cache.get('a', load);
  expect(load).toHaveBeenCalledTimes(3);
});
