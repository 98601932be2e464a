import { characterRepository } from '@/services/characters/characterRepository';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

import { signInAnew } from '../../helpers/account';
import { put, removeAll, settle } from '../../helpers/backEnd';

const { fetchByIds, fetchBySection, fetchOfficialCharacters } = publicCharacterReader;

const putCharacter = (sessionId: string, fields: object = {}, settings: object = {}) =>
  put(`sessionCharacters/${sessionId}`, {
    sessionId,
    userId: 'bob',
    isPublic: true,
    createdAt: 1,
    updatedAt: 1,
    settings: { speakerName: sessionId, aiResponseLanguage: 'ja', ageGroup: 'adult', ...settings },
    ...fields,
  });
const idsOf = (found: { sessionId: string }[]) => found.map(({ sessionId }) => sessionId);

beforeEach(async () => {
  await signInAnew();
  await removeAll('sessionCharacters');
  await settle();
});

test('the official characters of a language come newest first, those hidden from home too', async () => {
  await putCharacter('old', { isOfficial: true, hiddenFromHome: true });
  await putCharacter('new', { isOfficial: true, createdAt: 2 });
  await putCharacter('english', { isOfficial: true }, { aiResponseLanguage: 'en' });
  await putCharacter('made');
  await settle();
  expect(idsOf(await fetchOfficialCharacters('ja'))).toEqual(['new', 'old']);
});

test('characters come in the order of any number of ids, without those who cannot be shown', async () => {
  const ids = Array.from({ length: 40 }, (_, index) => `session_${index}`);
  await Promise.all(ids.map((id) => putCharacter(id)));
  await putCharacter('session_1', { hiddenFromHome: true });
  await putCharacter('session_2', { isPublic: false });
  await putCharacter('session_3', { isDeleted: true });
  await putCharacter('session_4', {}, { ageGroup: 'teen', tags: ['R-18'] });
  await putCharacter('session_5', {}, { speakerId: 7 });
  await settle();
  const wanted = [...ids.toReversed(), 'unknown', 'session_0'];
  const shown = wanted.filter((id) => !/^(?:unknown|session_[1-5])$/.test(id));
  const found = await fetchByIds(wanted);
  expect(idsOf(found)).toEqual(shown);
  expect(found[0]).toMatchObject({ creatorNickname: 'Anonymous User', isOfficial: false, likeCount: 0 });
  expect(idsOf(await fetchByIds(['session_1'], 'onboarding'))).toEqual(['session_1']);
  expect(await fetchByIds([])).toEqual([]);
});

test('the maker of a character does not learn who looks at it', async () => {
  const account = await signInAnew();
  const files = (site: string) => ({ avatarImage: `${site}a.png`, openingDialogueAudioUrl: `${site}a.mp3` });
  const [foreign, own] = [files('http://bob.example/'), files('kept/')];
  await putCharacter('session_1', {}, foreign);
  await putCharacter('session_2', {}, own);
  await putCharacter('session_3', { isOfficial: true }, foreign);
  await settle();
  const shown = [{ avatarImage: undefined, openingDialogueAudioUrl: undefined }, own, foreign];
  const ids = ['session_1', 'session_2', 'session_3'];
  expect(await fetchByIds(ids)).toMatchObject(shown.map((settings) => ({ settings })));
  const read = await Promise.all(ids.map((id) => characterRepository.read(account, id)));
  expect(read).toMatchObject(shown.map((settings) => ({ settings })));
});

test('users see all of their own, also what others are not shown', async () => {
  const { userId } = await signInAnew();
  const adult = { tags: ['R-18'], ageGroup: 'teen' };
  await putCharacter('tagged', { userId, createdAt: 2 }, adult);
  await putCharacter('private', { userId, isPublic: false, hiddenFromHome: true });
  await putCharacter('french', { userId }, { aiResponseLanguage: 'fr' });
  await putCharacter('deleted', { userId, isDeleted: true });
  await putCharacter('of somebody else');
  await settle();
  const mine = { section: 'my-characters', userId, aiResponseLanguage: 'ja' } as const;
  expect(idsOf((await fetchBySection(mine)).items)).toEqual(['tagged', 'private']);
  const everybody = await fetchBySection({ section: 'latest-public-characters', aiResponseLanguage: 'ja' });
  expect(idsOf(everybody.items)).toEqual(['of somebody else']);
});
