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

const answer = (value: unknown) =>
  typeof value === 'string' && !DECLINED.includes(value.trim().toLowerCase()) ? value : '';

/** A declined answer is no answer. */
export function normalizeProfileData(profile: UserProfile): UserProfile {
  return { ...profile, gender: answer(profile.gender), age: answer(profile.age) };
}
