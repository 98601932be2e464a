import { generateUserProfileSection } from '@/rules/chat/userProfileSection';

test.each([
  ['en', 'Name:Tom, Gender:PREFER NOT TO SAY, Job:Cook: pastry', ['Name:Tom', 'Job:Cook: pastry']],
  ['en', 'Name:Tom, Hobbies:tea, cats: two, Job:Cook', ['Name:Tom', 'Hobbies:tea, cats: two', 'Job:Cook']],
  ['ja', '名前:トム、性別:回答しない、趣味:猫、お茶', ['名前:トム', '趣味:猫、お茶']],
  ['es', 'Nombre:Ana, Género:Prefiero no decirlo', ['Nombre:Ana']],
  ['en', 'Gender:not specified', []],
  ['en', '  ', []],
])('in %s, %j tells %j', (language, profile, told) => {
  const [heading = '', ...lines] = generateUserProfileSection(profile, language).split('\n');
  expect(lines).toEqual(told.map((entry) => `・${entry}`));
  expect(heading.startsWith('# ')).toBe(told.length > 0);
});
