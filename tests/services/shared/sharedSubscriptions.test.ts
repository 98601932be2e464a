import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { SharedSubscriptions } from '@/services/shared/sharedSubscriptions';

type Source = { emit: (value: number) => void; fail: (error: Error) => void; stop: jest.Mock };

let shared: SharedSubscriptions<number>;
let sources: Source[];
const follow = (heard: unknown[]) =>
  shared.subscribe(
    'a',
    (emit, fail) => {
      const stop = jest.fn();
      sources.push({ emit, fail, stop });
      return stop;
    },
    (value) => heard.push(value),
    (error) => heard.push(error.message),
  );

beforeEach(() => {
  jest.useFakeTimers();
  shared = new SharedSubscriptions();
  sources = [];
});
afterEach(() => jest.useRealTimers());

test('everybody shares one source, and who comes later has the last value at once', () => {
  const [early, late]: number[][] = [[], []];
  follow(early!);
  follow(late!);
  expect(late).toEqual([]);
  sources[0]!.emit(1);
  const last: number[] = [];
  follow(last);
  expect([early, late, last]).toEqual([[1], [1], [1]]);
  expect(sources).toHaveLength(1);
});

test('the source outlasts its last listener by ten seconds', () => {
  const leave = [follow([]), follow([])];
  leave[0]!();
  jest.advanceTimersByTime(10_000);
  leave[1]!();
  leave[1]!();
  jest.advanceTimersByTime(9_999);
  const leaveAgain = follow([]);
  jest.advanceTimersByTime(10_000);
  expect(sources[0]!.stop).not.toHaveBeenCalled();
  leaveAgain();
  jest.advanceTimersByTime(10_000);
  expect(sources[0]!.stop).toHaveBeenCalledTimes(1);
  follow([]);
  expect(sources).toHaveLength(2);
});

test('a failure reaches everybody and ends the source; what comes from it later does not count', () => {
  const heard: unknown[] = [];
  const leave = follow(heard);
  sources[0]!.fail(new Error('offline'));
  const next: unknown[] = [];
  follow(next);
  leave();
  sources[0]!.emit(1);
  jest.advanceTimersByTime(10_000);
  sources[1]!.emit(2);
  expect([heard, next]).toEqual([['offline'], [2]]);
  expect(sources.map(({ stop }) => stop.mock.calls.length)).toEqual([1, 0]);
});

test('a source that fails while it is being opened is closed, and one that throws leaves nothing', () => {
  const stop = jest.fn();
  const heard: string[] = [];
  shared.subscribe(
    'a',
    (_emit, fail) => {
      fail(new Error('refused'));
      return stop;
    },
    () => {},
    (error) => heard.push(error.message),
  );
  expect(heard).toEqual(['refused']);
  expect(stop).toHaveBeenCalledTimes(1);
  const broken = () => {
    throw new Error('broken');
  };
  expect(() => shared.subscribe('a', broken, () => {})).toThrow('broken');
  follow([]);
  expect(sources).toHaveLength(1);
});

test('every source ends with the account, and nobody is told', async () => {
  jest.useRealTimers();
  await signInAnonymously(getAuth());
  const heard: unknown[] = [];
  follow(heard);
  await signOut(getAuth());
  sources[0]!.emit(1);
  expect(heard).toEqual([]);
  expect(sources[0]!.stop).toHaveBeenCalledTimes(1);
});
