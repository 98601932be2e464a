import { composeAvatarPrompt, readAvatarPrompt } from '@/rules/pictures/avatarPrompt';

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
