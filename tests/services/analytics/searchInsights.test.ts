import './settings';

import { createInsightsClient } from 'search-insights';

import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { currentAccount, OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { algoliaInsightsService as insights } from '@/services/analytics/searchInsights';

jest.mock('search-insights', () => {
  const client = jest.fn(async () => true);
  return { createInsightsClient: () => client, getRequesterForBrowser: () => {} };
});

const client = createInsightsClient(async () => true) as unknown as jest.Mock;
const calls = (name: string) =>
  client.mock.calls.flatMap(([called, event]) => (called === name ? [event] : []));
let account: AccountScope;
let uid: string;
async function signInAnew() {
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  account = currentAccount()!;
  uid = account.userId;
}

beforeEach(async () => {
  await signInAnew();
  client.mockClear();
});

test('begins once for an account, and anew for the next one', async () => {
  await insights.logConversion('Chat Started', 'c1');
  expect(client).not.toHaveBeenCalled();
  await insights.initialize(account);
  await insights.initialize(account);
  expect(calls('init')).toEqual([{ appId: 'APPLICATION', apiKey: 'search-key' }]);
  expect(calls('setUserToken')).toEqual([uid]);
  const last = account;
  await signInAnew();
  await insights.logConversion('Chat Started', 'c1');
  await insights.initialize(account);
  expect(calls('init')).toHaveLength(2);
  expect(calls('convertedObjectIDs')).toEqual([]);
  await expect(insights.initialize(last)).rejects.toThrow(OWNER_CHANGED);
});

test('tells of a view and a conversion once, and of every click on a result', async () => {
  await insights.initialize(account);
  const event = { index: 'sessionCharacters', objectIDs: ['c1'], userToken: uid };
  await Promise.all([insights.logCharacterDetailViewed('c1'), insights.logCharacterDetailViewed('c1')]);
  expect(calls('viewedObjectIDs')).toEqual([{ ...event, eventName: 'Character Detail Viewed' }]);

  await insights.logConversion('Chat Started', 'c1');
  await insights.logConversion('Gift Sent', 'c1');
  await insights.logConversion('Gift Sent', 'c1');
  expect(calls('convertedObjectIDs').map(({ eventName }) => eventName)).toEqual([
    'Chat Started',
    'Gift Sent',
  ]);

  await insights.logSearchResultClicked('c1', 'q1', 3);
  await insights.logSearchResultClicked('c1', 'q1', 3);
  await insights.logSearchResultClicked('c1', undefined, 3);
  const click = { ...event, eventName: 'Search Result Clicked', queryID: 'q1', positions: [3] };
  expect(calls('clickedObjectIDsAfterSearch')).toEqual([click, click]);
});

test.each([
  ['fails', () => Promise.reject(new Error('offline'))],
  ['is refused', () => Promise.resolve(false)],
])('a report that %s warns, and can be made again', async (_case, outcome) => {
  const warning = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await insights.initialize(account);
  client.mockImplementationOnce(outcome);
  await insights.logCharacterDetailViewed('c1');
  expect(warning.mock.calls).toEqual([['INSIGHTS_VIEW_FAILED']]);
  await insights.logCharacterDetailViewed('c1');
  expect(calls('viewedObjectIDs')).toHaveLength(2);
  warning.mockRestore();
});
