import i18n, { changeLanguage } from '@/i18n';

afterEach(() => changeLanguage('en'));

test('a language is loaded when it is shown, and ids with dots and colons stay one key', async () => {
  expect(i18n.hasResourceBundle('de', 'translation')).toBe(false);
  await changeLanguage('de');
  expect(i18n.t('common.back')).toBe('Zurück');
  expect(i18n.t('imageGeneration.aspectRatios.1:1.label')).not.toContain('aspectRatios');
  expect(i18n.t('character.avatar.models.wan2.7-image.name')).not.toContain('models');
});

test('of two changes of the language the later one holds, also when it is there first', async () => {
  await Promise.all([changeLanguage('fr'), changeLanguage('en')]);
  expect(i18n.language).toBe('en');
});

test('values are filled in as they are, whatever they count', () => {
  expect(i18n.t('common.daysAgo', { days: '<1 & 2>' })).toBe('<1 & 2> days ago');
  expect(i18n.t('common.relativeTime.minutesAgo', { count: 1 })).toBe('1m ago');
});

test("an empty text stays empty, and a caller's default serves only a key that English lacks too", async () => {
  await changeLanguage('ko');
  expect(i18n.t('points.streak.dayUnit')).toBe('');
  expect(i18n.t('common.back', 'default')).toBe('뒤로');
  expect(i18n.t('character.rpg.defaultStatNames.My own stat', 'My own stat')).toBe('My own stat');
});

test('a text that does not exist fails the type check', () => {
  // @ts-expect-error: the check of the types fails here as soon as any key will do.
  expect(i18n.t('common.nothingOfTheKind')).toBe('common.nothingOfTheKind');
});
