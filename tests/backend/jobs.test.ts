import { FunctionError, type AnyFunctionArea, type Job } from '@/backend/functions/types';

import { stopTimers } from '../helpers/timers';
import { restart, restartEmpty } from './restart';

const MINUTE = 60_000;
let now: number;
let page: ReturnType<typeof openPage>;

const mockOthers = { work: new Set<string>(), isAtIt: false };
jest.mock('@/platform/sharedWork', () => ({
  beginWork(name: string) {
    mockOthers.work.add(name);
    return () => mockOthers.work.delete(name);
  },
  listWork: async () => (mockOthers.isAtIt ? mockOthers.work : new Set()),
}));

/** The app comes up, on what the last page has left. */
function openPage(work: Job['work']) {
  stopTimers();
  restart();
  const failed = jest.fn();
  const { functionAreas } = require('@/backend/functions') as { functionAreas: AnyFunctionArea[] };
  functionAreas.push({ jobs: { draw: { work, failed } } });
  return {
    failed,
    ...(require('@/backend/engine/server') as typeof import('@/backend/engine/server')),
    ...(require('@/backend/engine/jobs') as typeof import('@/backend/engine/jobs')),
    ...(require('@/backend/functions/jobs') as typeof import('@/backend/functions/jobs')),
    ...(require('@/backend/functions/points') as typeof import('@/backend/functions/points')),
  };
}

/** What is due by then is done. */
async function wait(milliseconds: number): Promise<void> {
  now += milliseconds;
  page.followJobs();
  for (let step = 0; step < 5; step++) {
    await new Promise(setImmediate);
    await page.server.change(() => {});
  }
}

const jobs = () => page.look(({ documents }) => documents.list('jobs'));
const pictures = () => page.look(({ documents }) => documents.get('pictures/p')?.count);
const balance = () => page.look(({ tree }) => tree.get('users/ann/points'));

/** As the page does it by itself. */
async function afterNextPicture(): Promise<unknown> {
  const before = pictures();
  while (pictures() === before) await new Promise((resolve) => setTimeout(resolve, 20));
  return pictures();
}

/** Counts the pictures, as a second effect would show. */
const draw: Job['work'] = async ({ step }) => {
  return ({ documents }) => {
    const count = Number(documents.get('pictures/p')?.count ?? 0);
    documents.set('pictures/p', { count: count + Number(step) });
  };
};

/** Ann pays for a picture that is to be drawn. */
const order = (plan: object = {}) =>
  page.server.change((change) => {
    page.changeBalance(change, 'ann', 100);
    const { paymentId } = page.charge(change, 'ann', 60, 'spend');
    page.schedule(change, 'draw', { step: 1 }, { userId: 'ann', paymentId, ...plan });
  });

beforeEach(async () => {
  now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await restartEmpty();
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['at once after its page has closed', false],
  ['once its time is up in another tab, should that hang', true],
])('work goes on %s, and its effect happens once', async (_when, isAtIt) => {
  const begun = jest.fn(() => new Promise<void>(() => {}));
  page = openPage(begun);
  await page.ready();
  await order();
  await wait(0);
  expect(begun).toHaveBeenCalledTimes(1);

  mockOthers.isAtIt = isAtIt;
  page = openPage(draw);
  await page.ready();
  await wait(0);
  await wait(0);
  expect(pictures()).toBe(isAtIt ? undefined : 1);
  await wait(MINUTE);
  expect([pictures(), jobs(), balance()]).toEqual([1, [], 40]);
  await wait(MINUTE);
  expect(pictures()).toBe(1);
});

test('the start takes up by itself what was left, and new work too', async () => {
  page = openPage(draw);
  await page.ready();
  await order({ after: MINUTE });
  now += MINUTE;
  page = openPage(draw);
  await page.ready();
  expect(await afterNextPicture()).toBe(1);
  await order();
  expect(await afterNextPicture()).toBe(2);
});

test('what was left goes to a new model once the user has agreed to that one', async () => {
  page = openPage(() => new Promise(() => {}));
  await page.ready();
  await order();
  await wait(0);

  const known = { isThere: true, listeners: { pictures: { model: 'new-painter' } } };
  const headers = new Headers({ 'content-type': 'application/json' });
  const phone = { location: globalThis.location, fetch: globalThis.fetch };
  const fetch = async () => ({ ok: true, headers, json: async () => known });
  page = openPage(draw);
  Object.assign(globalThis, { location: { origin: 'http://app' }, fetch });
  try {
    const { getDueConsent, markAsAgreedTo } =
      require('@/services/launch/aiConsent') as typeof import('@/services/launch/aiConsent');
    await page.ready();
    const due = await getDueConsent();
    expect(due?.listeners).toMatchObject(known.listeners);
    await wait(MINUTE);
    expect(pictures()).toBeUndefined();

    await markAsAgreedTo(due!.version);
    expect(await getDueConsent()).toBeNull();
    await wait(0);
    expect(pictures()).toBe(1);
  } finally {
    Object.assign(globalThis, phone);
  }
});

test('of two tabs that ask one gets the job, and whoever has lost it changes nothing', async () => {
  page = openPage(draw);
  const { server, take, succeed } = page;
  await page.ready();
  await order({ id: 'p' });
  let asked = 0;
  const ask = () => server.change((change) => take(change, 'p', String(++asked)));
  const [first, second] = [await ask(), await ask()];
  expect([first?.tries, second]).toEqual([1, undefined]);
  now += MINUTE;
  const third = await ask();
  const effect = (await draw({ step: 1 }, { server }))!;
  for (const job of [first!, third!, third!]) {
    await server.change((change) => succeed(change, 'p', job, effect));
  }
  expect(pictures()).toBe(1);
});

test.each([
  ['a refusal', new FunctionError('failed-precondition', 'AGE_RULE'), 1],
  ['a fault', new Error('no answer'), 5],
])('%s is for good after its tries, and gives the points back once', async (_case, error, tries) => {
  const { code, message } = error as FunctionError;
  const work = jest.fn(async () => {
    const { FunctionError: Refusal } = require('@/backend/functions/types') as {
      FunctionError: typeof FunctionError;
    };
    throw code ? new Refusal(code, message) : error;
  });
  page = openPage(work);
  await page.ready();
  await order();
  for (let time = 0; time < tries; time++) {
    expect(balance()).toBe(40);
    await wait(5 * MINUTE);
  }
  await wait(5 * MINUTE);
  expect(work).toHaveBeenCalledTimes(tries);
  expect(page.failed.mock.calls).toEqual([[expect.anything(), { step: 1 }]]);
  expect([balance(), jobs()]).toEqual([100, []]);
});

test('repeated work is there once, does not catch up, and survives a clock that is set back', async () => {
  page = openPage(draw);
  await page.ready();
  const begin = () =>
    page.server.change((change) => page.schedule(change, 'draw', { step: 1 }, { every: MINUTE }));
  await begin();
  await begin();
  await wait(0);
  await wait(MINUTE / 2);
  expect(pictures()).toBe(1);
  await wait(10 * MINUTE);
  expect(pictures()).toBe(2);
  await wait(-24 * 60 * MINUTE);
  expect([pictures(), jobs().length]).toEqual([3, 1]);
});
