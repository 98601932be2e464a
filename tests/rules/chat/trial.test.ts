import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import i18n, { changeLanguage } from '@/i18n';
import type { ChatMessage } from '@/rules/chat/messages';
import {
  getTrialRemainingCount,
  hasTrialExpired,
  isTrialChat,
  resolveProfileGenderCategory,
  resolveTrialAudienceFromSessionTags,
  withoutTrialTags,
} from '@/rules/chat/trial';
import { rankTrialCandidates, selectTrialCharacter, tokenizeHobbies } from '@/rules/chat/trialCandidates';

test.each(SUPPORTED_LANGUAGES)('every answer of the profile in %s is understood', async (language) => {
  await changeLanguage(language);
  const categories = ['male', 'female', 'other', 'notSpecified'] as const;
  const understood = categories.map((answer) =>
    resolveProfileGenderCategory(` ${i18n.t(`profile.genderOptions.${answer}`).toUpperCase()} `),
  );
  expect(understood).toEqual(['male', 'female', 'other', 'unspecified']);
});

test('the trial ends after ten messages that have arrived', () => {
  const said = (count: number, status: ChatMessage['status'], role: ChatMessage['role'] = 'user') =>
    Array.from({ length: count }, (): ChatMessage => ({ id: '', role, content: '', timestamp: 0, status }));
  const nine = [...said(9, 'completed'), ...said(1, 'pending'), ...said(1, 'failed')];
  const replies = said(20, 'completed', 'assistant');
  expect([getTrialRemainingCount(nine), hasTrialExpired([...nine, ...replies])]).toEqual([1, false]);
  const twelve = said(12, 'completed');
  expect([getTrialRemainingCount(twelve), hasTrialExpired(twelve)]).toEqual([0, true]);
});

test('only a trial session is a trial, whatever the address says', () => {
  const tags = ['trial_onboarding', 'trial_audience:for-women', 'cat'];
  expect(isTrialChat({ tags })).toBe(true);
  expect(isTrialChat({ tags: ['cat'] })).toBe(false);
  expect(resolveTrialAudienceFromSessionTags(tags)).toBe('for-women');
  expect(withoutTrialTags(tags)).toEqual(['cat']);
});

const candidate = (sessionId: string, changes: object = {}) => ({
  sessionId,
  gender: 'female',
  speakerName: sessionId,
  avatarImage: 'picture',
  ...changes,
});
const candidates = [
  candidate('a'),
  candidate('b', { customPersonality: 'Loves Hiking' }),
  candidate('c', { tags: ['Anime-fan'] }),
  candidate('man', { gender: 'male', tags: ['anime'] }),
  candidate('faceless', { avatarImage: null, tags: ['anime'] }),
];
const ask = (hobbies: string, userId = 'u') => ({
  candidates,
  audience: 'for-men' as const,
  hobbies,
  userId,
});

test('who shares a hobby comes first, and without one each user has an order of their own', () => {
  expect(tokenizeHobbies('Anime、読書, (anime) / x')).toEqual(['anime', '読書']);
  expect(
    rankTrialCandidates(ask('anime, hiking')).map(({ candidate: { sessionId }, score }) => [
      sessionId,
      score,
    ]),
  ).toEqual([
    ['c', 3],
    ['b', 1],
    ['a', 0],
  ]);
  const orderOf = (userId: string) =>
    rankTrialCandidates(ask('', userId)).map(({ candidate: { sessionId } }) => sessionId);
  expect(orderOf('one')).toEqual(orderOf('one'));
  const orders = new Set(Array.from({ length: 20 }, (_, user) => orderOf(`user${user}`).join()));
  expect(orders.size).toBeGreaterThan(2);
  expect(selectTrialCharacter(ask('chess'))!.selectionMethod).toBe('stable-random');
  expect(selectTrialCharacter({ ...ask(''), candidates: [] })).toBeUndefined();
});
