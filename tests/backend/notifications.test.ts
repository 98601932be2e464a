import { describeMessage } from '@/backend/functions/notifications';

const grown = { ageGroup: 'adult', isAdult: true };
const open = { profileAge: '20s', safeFilterEnabled: false, ageConfirmed: true };

test.each([
  ['an adult who has switched the filter off', grown, open, true],
  ['the filter on', grown, { ...open, safeFilterEnabled: true }, false],
  ['an age that nobody has confirmed', grown, { ...open, ageConfirmed: undefined }, false],
  ['a minor', grown, { ...open, profileAge: 'Teens' }, false],
  ['a character that nobody has judged', { ageGroup: 'adult' }, open, false],
  ['a character without an age', { isAdult: true }, open, false],
])('with %s a lock screen keeps to the policy', (_case, character, user, isShown) => {
  const message = describeMessage({ sender: 'Yuki', text: 'Good night' }, character, user);
  expect(message).toEqual({ title: 'Yuki', body: isShown ? 'Good night' : '💬' });
});
