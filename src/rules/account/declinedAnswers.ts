import type { UserProfile } from './user';

/** How users decline to tell their gender or age: the texts of the choice in every language, now and earlier. */
const DECLINED = [
  '回答しない',
  '未指定',
  'prefer not to say',
  'not specified',
  'notspecified',
  'je préfère ne pas le dire',
  'préfère ne pas le dire',
  'non spécifié',
  'non spécifiée',
  'prefiro não informar',
  'بدون إجابة',
  'no responder',
  'tidak dijawab',
  'không trả lời',
  'keine angabe',
  '말하고 싶지 않음',
  '不愿透露',
  '不願透露',
];

/** Whatever isn't a text was no answer of ours, but it is one. */
export function normalizeAnswer(stored: unknown): string {
  const answer = String(stored ?? '');
  return DECLINED.includes(answer.trim().toLowerCase()) ? '' : answer;
}

/** A declined answer is no answer. What the profile leaves out stays out. */
export function normalizeProfileData<T extends Partial<UserProfile>>(profile: T): T {
  const answers = { ...profile };
  if ('gender' in answers) answers.gender = normalizeAnswer(answers.gender);
  if ('age' in answers) answers.age = normalizeAnswer(answers.age);
  return answers;
}
