import { selectLaunchCover, selectMayShowTabs, selectNeedsOnboarding } from '@/domain/shell/launchState';
import type { RootState } from '@/state/store';

const info = { isFirstLaunch: false, launchCount: 3, hasCompletedOnboarding: true };

interface Changes {
  app?: object;
  initialization?: object;
  preparation?: object;
  auth?: object;
}

/** A started app with a prepared account, but for what the case changes. */
const stateWith = ({ app, initialization, preparation, auth }: Changes) =>
  ({
    app: {
      isInitializing: false,
      error: null,
      launchInfo: info,
      initialization: { phase: 'complete', ...initialization },
      ...app,
    },
    auth: { isInitialized: true, user: { uid: 'ann' }, ...auth },
    accountPreparation: { userId: 'ann', revision: 2, status: 'ready', ...preparation },
  }) as unknown as RootState;

const starting = { isInitializing: true };
const newcomer = { launchInfo: { ...info, hasCompletedOnboarding: false } };
const failedStart = {
  app: { ...starting, launchInfo: null, error: 'No' },
  initialization: { phase: 'error' },
};
const failedAccount = { preparation: { status: 'error' } };

test.each<[string, Changes, ...outcome: unknown[]]>([
  ['everything is there', {}, null, true, false],
  ['the app starts', { app: starting }, 'loading', false, false],
  ['nothing is known of earlier launches', { app: { launchInfo: null } }, 'loading', false, false],
  ['the account is being prepared', { preparation: { status: 'pending' } }, 'loading', false, false],
  ['nobody is signed in', { auth: { user: null } }, 'loading', false, false],
  ['the start has failed', failedStart, 'start-failed', false, false],
  ['the account has failed', failedAccount, 'account-failed', false, false],
  ['both have', { ...failedStart, ...failedAccount }, 'start-failed', false, false],
  [
    'the last account had failed',
    { preparation: { status: 'error', userId: 'bob' } },
    'loading',
    false,
    false,
  ],
  [
    'the account has failed, but the app starts again',
    { app: starting, ...failedAccount },
    'loading',
    false,
    false,
  ],
  ['the user is new', { app: newcomer }, null, false, true],
  [
    'the user is new, and the account not ready',
    { app: newcomer, ...failedAccount },
    'account-failed',
    false,
    true,
  ],
])('when %s', (_name, changes, cover, showsTabs, needsOnboarding) => {
  const state = stateWith(changes);
  expect(selectLaunchCover(state)).toBe(cover);
  expect(selectMayShowTabs(state)).toBe(showsTabs);
  expect(selectNeedsOnboarding(state)).toBe(needsOnboarding);
});
