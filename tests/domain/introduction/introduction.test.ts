import { enterTrialChat } from '@/domain/introduction/enterTrialChat';
import { selectVoicePreviewCharacters } from '@/domain/introduction/voicePreview';
import { takeChosenAddress } from '@/platform/firstAddress';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { selectAppLaunchInfo } from '@/state/selectors';
import { setLaunchInfo } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';

const person = (sessionId: string, gender?: string, speakerId = sessionId) => ({
  sessionId,
  gender,
  speakerId,
  speakerName: 'Ann',
  avatarImage: 'ann.png',
});
const women = ['c', 'a', 'b'].map((id) => person(id, 'female'));
const men = ['y', 'x', 'z'].map((id) => person(id, 'male'));

test.each([
  ['women and men in turn', [...men, ...women], undefined, 'a x b'],
  ['men where there are too few others', [...men, person('a')], undefined, 'a x y'],
  ['men alone', men, 5, 'x y z'],
  ['at least one', women, 0, 'a'],
  ['one for each voice, the first', [person('b', 'male', 'v'), person('a', 'female', 'v')], 3, 'b'],
  [
    'nobody without name, picture or voice',
    [
      { ...person('a'), speakerName: ' ' },
      { ...person('b'), avatarImage: null },
      { ...person('c'), speakerId: '' },
      { ...person('') },
    ],
    3,
    '',
  ],
])('voices to listen to: %s', (_case, candidates, count, ids) => {
  const chosen = selectVoicePreviewCharacters({ candidates, count });
  expect(chosen.map(({ sessionId }) => sessionId).join(' ')).toBe(ids);
});

test('the app begins with the first chat, to which one comes back; with Home when there can be none', async () => {
  const account = await signInAnew();
  const launches = FirstLaunchService.getInstance();
  await launches.resetToFirstLaunch();
  store.dispatch(setLaunchInfo({ isFirstLaunch: true, launchCount: 1, hasCompletedOnboarding: false }));
  expect([await launches.needsOnboarding(), await launches.findTrial()]).toEqual([true, null]);

  await enterTrialChat(account);
  const address = takeChosenAddress()!;
  expect(address).toMatch(/^\/chat\/session_\w+\?isTrial=1$/);
  expect([await launches.needsOnboarding(), await launches.findTrial()]).toEqual([false, address]);

  const complaint = jest.spyOn(console, 'error').mockImplementation();
  await enterTrialChat(account, 'session_nobody');
  expect(takeChosenAddress()).toBe('/');
  expect(selectAppLaunchInfo(store.getState())?.hasCompletedOnboarding).toBe(true);
  expect([await launches.needsOnboarding(), await launches.findTrial()]).toEqual([false, null]);
  complaint.mockRestore();
});
