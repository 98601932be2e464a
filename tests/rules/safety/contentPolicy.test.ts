import { AGE_ANSWERS } from '@/constants/ageAnswers';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { Texts } from '@/i18n/texts';
import {
  contentPolicy,
  isAdultCharacter,
  isAdultUser,
  isDeclaredMinor,
  type PolicyUser,
} from '@/rules/safety/contentPolicy';
import { isDescribed } from '@/rules/safety/description';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { readPolicyUser } from '@/rules/safety/policyUser';

const adultUser: PolicyUser = { profileAge: '30s', safeFilterEnabled: false, ageConfirmed: true };
const mika = { ageGroup: 'adult', isAdult: true };

test.each([
  ['college', true],
  ['adult', true],
  ['senior', true],
  ['teen', false],
  ['child', false],
  ['Adult', false],
  ['', false],
  [null, false],
  [undefined, false],
])('the age group %s makes an adult: %s', (ageGroup, adult) => {
  expect(isAdultCharacter({ ...mika, ageGroup })).toBe(adult);
});

const NOTHING = { romance: false, mature: false };
const ALL = { romance: true, mature: true };
const ROMANCE = { romance: true, mature: false };

test.each<[string, Parameters<typeof contentPolicy>[0], object]>([
  ['an adult who was judged', mika, ALL],
  ['somebody who was not judged yet', { ageGroup: 'adult' }, NOTHING],
  ['somebody who was judged to be none', { ...mika, isAdult: false }, NOTHING],
  ['somebody without a stated age', { isAdult: true }, NOTHING],
  ['a character that could not be read', null, NOTHING],
])('of %s comes the verdict', (_case, character, verdict) => {
  expect(contentPolicy(character, adultUser)).toEqual(verdict);
});

test.each<[string, Partial<PolicyUser>, object]>([
  ['declares to be a minor', { profileAge: 'Teens' }, NOTHING],
  ['has a profile that is not read yet', { profileAge: null }, NOTHING],
  ['has told a number', { profileAge: '35' }, NOTHING],
  ['has told anything else', { profileAge: 'old enough' }, NOTHING],
  ['tells no age, and has confirmed it', { profileAge: '' }, ALL],
  ['tells no age, and has not confirmed it', { profileAge: '', ageConfirmed: false }, NOTHING],
  ['has the filter on', { safeFilterEnabled: true }, ROMANCE],
  ['has a filter that is not read yet', { safeFilterEnabled: null }, ROMANCE],
  ['has not confirmed the age', { ageConfirmed: false }, ROMANCE],
])('a user who %s', (_case, user, verdict) => {
  expect(contentPolicy(mika, { ...adultUser, ...user })).toEqual(verdict);
});

test.each(SUPPORTED_LANGUAGES)('the answers of the profile in %s are known for what they say', (language) => {
  const { ageOptions }: Texts['profile'] = require(`../../../src/i18n/${language}/profile`).profile;
  const { under10, teens, under18, notSpecified, ...adult } = ageOptions;
  const isAdult = (profileAge: string) => isAdultUser({ ...adultUser, profileAge, ageConfirmed: false });
  const minors = [under10, teens, under18];
  expect(minors.filter((answer) => !isDeclaredMinor(answer) || isAdult(answer))).toEqual([]);
  expect(Object.values(adult).filter((answer) => !isAdult(answer) || isDeclaredMinor(answer))).toEqual([]);
  expect(AGE_ANSWERS[language].adult).toEqual(expect.arrayContaining(Object.values(adult)));
  expect(readPolicyUser({ age: notSpecified }).profileAge).toBe('');
});

test('of a stored user nothing is taken for an adult that does not say so', () => {
  const unknown = { profileAge: '', safeFilterEnabled: true, ageConfirmed: false };
  expect(readPolicyUser(undefined)).toEqual(unknown);
  expect(readPolicyUser({ preferences: { safeFilterEnabled: 0, ageConfirmed: 'true' } })).toEqual(unknown);
  expect(readPolicyUser({ age: 17 }).profileAge).toBe('17');
  expect([17, '17', ' Teens '].every(isDeclaredMinor)).toBe(true);
  expect(['', undefined, 35, '20s'].some(isDeclaredMinor)).toBe(false);
});

test.each<[string, object, boolean]>([
  ['a childlike tone', { tone: 'childish' }, true],
  ['a childlike voice style', { styleName: 'ロリ' }, true],
  ['a tag', { tags: ['anime', 'schoolgirl'] }, true],
  ['a number in a field of its own', { age: 16 }, true],
  ['a setting far down in the record', { rpgInitialState: { scenes: [{ text: '放課後の教室' }] } }, true],
  ['a sentence under the name of an address', { avatarUrl: 'A girl of 15' }, true],
  ['an id', { characterId: 'session_1712_a16yo9sma' }, false],
  ['an address', { avatarImage: 'https://files.example/school/child.png' }, false],
  ['what the user says of themselves', { userProfile: 'I have two children and teach at a school' }, false],
  ['the name of who made it', { creatorNickname: 'Schoolgirl' }, false],
  ['a number that is no age', { speakerStyleId: 16, price: 12 }, false],
])('%s describes a character: %s', (_case, character, describes) => {
  expect(isDescribed(character, speaksOfMinor)).toBe(describes);
});
