import { generateUserProfileSection } from '@/rules/chat/userProfileSection';

test.each([
  ['en', 'Name:Tom, Gender:PREFER NOT TO SAY, Job:Cook: pastry', ['Name:Tom', 'Job:Cook: pastry']],
  ['ja', '名前:トム、性別:回答しない、猫が好き', ['名前:トム', '猫が好き']],
  ['es', 'Nombre:Ana, Género:Prefiero no decirlo', ['Nombre:Ana']],
  ['en', 'Gender:not specified', []],
  ['en', '  ', []],
])('in %s, %j tells %j', (language, profile, told) => {
  const [heading = '', ...lines] = generateUserProfileSection(profile, language).split('\n');
  expect(lines).toEqual(told.map((entry) => `・${entry}`));
  expect(heading.startsWith('# ')).toBe(told.length > 0);
});
