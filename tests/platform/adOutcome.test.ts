import { followAd } from '@/platform/adOutcome';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [
    'before it closes',
    [
      ['earned', 0],
      ['closed', 5000],
    ],
    true,
  ],
  [
    'just after',
    [
      ['closed', 0],
      ['earned', 200],
    ],
    true,
  ],
  ['never', [['closed', 0]], false],
  ['never, as the ad failed', [['failed', 0]], 'common.error.ad.showFailed'],
] as const)('a reward that is earned %s', async (_case, happenings, expected) => {
  const listeners: Record<string, () => void> = {};
  const outcome = jest.fn();
  void followAd((happening, listener) => {
    listeners[happening] = listener;
  }).then(outcome, ({ message }) => outcome(message));
  for (const [happening, after] of happenings) {
    await jest.advanceTimersByTimeAsync(after);
    // Nothing is granted while the ad lies over the app.
    expect(outcome).not.toHaveBeenCalled();
    listeners[happening]!();
  }
  await jest.advanceTimersByTimeAsync(1000);
  expect(outcome.mock.calls).toEqual([[expected]]);
});

test('a reward that comes long after the ad has closed changes nothing', async () => {
  const listeners: Record<string, () => void> = {};
  const outcome = followAd((happening, listener) => {
    listeners[happening] = listener;
  });
  listeners.closed!();
  await jest.advanceTimersByTimeAsync(400);
  listeners.earned!();
  expect(await outcome).toBe(false);
});
