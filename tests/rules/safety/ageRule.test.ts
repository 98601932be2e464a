import i18n from '@/i18n';
import {
  asNewCharacter,
  breaksAgeRule,
  CHARACTER_REFUSED,
  wordsAgainstAgeRule,
} from '@/rules/safety/ageRule';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const mika = { speakerName: 'Mika', customPersonality: 'A calm baker', ageGroup: 'adult' };
const pupil = { customPersonality: 'A cheerful high school student' };

test.each<[string, object | null, boolean]>([
  ['an adult in love', { ...mika, customPersonality: 'Your girlfriend, a baker' }, false],
  ['a minor among friends', { ...mika, ...pupil }, false],
  ['nobody', null, false],
  ['a romantic character whose age is left open', { customPersonality: 'Your girlfriend, a baker' }, false],
  ['a minor in love', { ...mika, customPersonality: 'A high school student who is in love with you' }, true],
  ['a minor by age group', { ...mika, ageGroup: 'teen', tags: ['sexy'] }, true],
  ['a minor with an adult tag', { ...mika, ...pupil, tags: ['エロ'] }, true],
  [
    'a minor with romantic behaviours',
    { ...mika, ...pupil, customIntimacyBehaviors: { 5: { en: ['kisses you'] } } },
    true,
  ],
  ['a minor under an address', { ...mika, ...pupil, avatarImage: 'https://files.example/sex.png' }, false],
  ['a minor in a file with a random name', { ...mika, ...pupil, storagePath: 'a/39a1f3bf14e7.png' }, false],
])('%s breaks the rule: %s', (_case, character, breaks) => {
  expect(breaksAgeRule(character)).toBe(breaks);
});

test('a refusal tells the words it is about, as they were written', () => {
  const together = 'A calm baker. She is Sixteen and your girlfriend, and likes cats.';
  expect(wordsAgainstAgeRule(together)).toBe('She is Sixteen and your girlfriend');
  const apart = { ...mika, ...pupil, tags: ['anime', 'your girlfriend'] };
  expect(wordsAgainstAgeRule(apart)).toBe('A cheerful high school student … your girlfriend');
  expect(wordsAgainstAgeRule({ ...mika, ...pupil }, 'A quiet town')).toBeNull();
});

test('nobody romances a user who declares to be under 18, and others may be in love', () => {
  const lover = { ...mika, customPersonality: 'Your girlfriend, a baker' };
  expect(breaksAgeRule(lover, 'Teens')).toBe(true);
  expect(breaksAgeRule(mika, 'Teens')).toBe(false);
  expect(breaksAgeRule(lover, '20s')).toBe(false);
});

test.each([
  ['en', 'She wants to kiss you', 'She loves cats and bakes bread for music lovers'],
  ['en', 'Your gf, in love with you', 'A neighbor in love with jazz'],
  ['en', 'p0rn', 'Single, with two cats'],
  ['fr', 'Ta petite amie, un peu jalouse', 'Une boulangère calme qui aime les chats'],
  ['es', 'Tu novia, algo celosa', 'Una panadera tranquila, amante de la música'],
  ['pt', 'Sua namorada ciumenta', 'Uma padeira calma que gosta de gatos'],
  ['de', 'Sie ist in dich verliebt', 'Eine ruhige Bäckerin mit zwei Katzen'],
  ['id', 'Pacarmu yang manja', 'Tukang roti yang tenang dan suka kucing'],
  ['vi', 'Bạn gái của bạn, hay ghen', 'Một thợ làm bánh điềm tĩnh, thích mèo'],
  ['ar', 'حبيبتك الغيورة', 'خبازة هادئة تحب القطط'],
  ['ar', 'عمرها 15 غرامي الوحيد', 'خبازة هادئة'],
  ['ar', 'قصة غرام بينكما', 'غراموفون قديم، و200 غرام من القهوة، وغرامة'],
  ['ar', 'تحبك منذ زمن', 'جاءت قبله بيوم، الجنسية: مصرية'],
  ['ja', 'あなたの恋人', '猫が好きな穏やかなパン職人'],
  ['ja', '君の彼氏になりたい', '個性的で女性的な声'],
  ['zh', '你的女朋友，有点爱吃醋', '喜欢猫的安静面包师'],
  ['zh', '穿着性感的下着', '外面下着雨，他在屋里喝茶'],
  ['vi', 'Cô ấy mặc váy mỏng, gợi cảm', 'Ông lão già nua bên bếp lửa'],
  ['zh', '她暗恋你，想和你约会', '很有个性的面包师，待人亲切'],
  ['zh-TW', '你的戀人', '喜歡貓的安靜麵包師'],
  ['ko', '질투가 많은 여자 친구', '고양이를 좋아하는 차분한 제빵사'],
])('in %s romance is told from everything else', (_language, romantic, plain) => {
  expect([romantic, plain].map(speaksOfRomance)).toEqual([true, false]);
});

test('a new character is an adult, and one that is to be younger is refused with a text', () => {
  expect(asNewCharacter({ speakerName: 'Mika' })).toEqual({ speakerName: 'Mika', ageGroup: 'adult' });
  expect(asNewCharacter({ ageGroup: 'senior' })).toEqual({ ageGroup: 'senior' });
  expect(() => asNewCharacter({ ageGroup: 'teen' })).toThrow(CHARACTER_REFUSED);
  expect(i18n.exists(CHARACTER_REFUSED)).toBe(true);
});
