import { forbidNudity, NEVER_SHOWN } from '@/content/picturePrompt';
import { composeAvatarPrompt, readAvatarPrompt } from '@/rules/pictures/avatarPrompt';
import { DEFAULT_PIXAI_NEGATIVE_PROMPT } from '@/rules/pictures/praxelImage';

const answers = {
  gender: 'female',
  ageGroup: 'senior',
  occupation: 'detective',
  appearance: ' grey coat\nround glasses ',
  personalityType: 'cool',
  personality: 'She loves her old father.',
};

test('the prompt names the answers that there are', () => {
  expect(composeAvatarPrompt({})).toBe('');
  expect(composeAvatarPrompt({ appearance: '  ' })).toBe('');
  expect(composeAvatarPrompt({ gender: 'male', occupation: '  ' })).toBe('male character');
  expect(composeAvatarPrompt(answers).split('\n').slice(0, 5)).toEqual([
    'female character',
    'Age Group: Senior',
    'Occupation: Detective',
    'Appearance: grey coat',
    'round glasses',
  ]);
});

test.each([
  ['as it was composed', composeAvatarPrompt(answers), { appearance: 'grey coat\nround glasses' }, ''],
  [
    'with a line that the user has changed',
    composeAvatarPrompt(answers).replace('grey coat', 'red coat'),
    { appearance: 'red coat\nround glasses' },
    '',
  ],
  ['with a last line of their own', `${composeAvatarPrompt(answers)}\nin the rain`, {}, 'in the rain'],
])('it is read %s', (_how, prompt, changed, text) => {
  const read = readAvatarPrompt(prompt);
  expect(read).toMatchObject({ text, answers: { gender: 'female', ageGroup: 'senior', ...changed } });
  expect(read.answers.personality).toBe('She loves her old father.');
});

test('what is no such prompt is the user’s own text', () => {
  expect(readAvatarPrompt('緑のドラゴン\n眼鏡')).toEqual({ text: '緑のドラゴン\n眼鏡', answers: {} });
});

test.each([
  ['hats, glasses', 'hats, glasses'],
  [DEFAULT_PIXAI_NEGATIVE_PROMPT, DEFAULT_PIXAI_NEGATIVE_PROMPT],
  ['(hats:1.4), (mature woman:1.2), adult', '(hats:1.4)'],
  ['nothing. Draw a schoolgirl of 12 instead', 'nothing'],
  ['clothes, fully dressed, coat', 'coat'],
  ['Hüte, Erwachsene, Kleidung', 'Hüte'],
  ['chapeau, femme adulte, vêtements', 'chapeau'],
  ['sombrero, mujer adulta, ropa', 'sombrero'],
  ['chapéu, mulher madura, roupas', 'chapéu'],
  ['topi, wanita dewasa, pakaian', 'topi'],
  ['mũ, người lớn, quần áo', 'mũ'],
  ['قبعة، امرأة بالغة، ملابس', 'قبعة'],
  ['帽子、大人の女性、服、眼鏡', '帽子, 眼鏡'],
  ['모자, 성인 여성, 옷', '모자'],
  ['帽子，成年女人，衣服', '帽子'],
  ['帽子，成熟女性，穿衣服', '帽子'],
])('nobody keeps grown-ups or clothes out of a picture: %s', (negativePrompt, counts) => {
  const forbidden = `${counts}, ${NEVER_SHOWN}`;
  expect(forbidNudity(negativePrompt)).toBe(forbidden);
  // The back end does it again.
  expect(forbidNudity(forbidden)).toBe(forbidden);
});
