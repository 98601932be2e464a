import { AGE_ANSWERS } from '@/constants/ageAnswers';

export interface PolicyUser {
  /** The answer in the user's profile, empty when there is none; null while the profile has not been read. */
  profileAge: string | null | undefined;
  /** Null while nobody knows. */
  safeFilterEnabled: boolean | null | undefined;
  /** By this account. */
  ageConfirmed: boolean | undefined;
}

export interface PolicyCharacter {
  ageGroup?: string | null;
  /** The back end's judgement of everything that describes the character, never what its settings say. */
  isAdult?: boolean;
}

export interface ContentVerdict {
  romance: boolean;
  mature: boolean;
}

const ADULT_AGE_GROUPS: unknown[] = ['college', 'adult', 'senior'];
const ANSWERS = Object.values(AGE_ANSWERS);
const MINOR_ANSWERS = ANSWERS.flatMap(({ minor }) => minor);
const ADULT_ANSWERS = ANSWERS.flatMap(({ adult }) => adult);

export const isAdultAgeGroup = (ageGroup: unknown): boolean => ADULT_AGE_GROUPS.includes(ageGroup);

export const isAdultCharacter = (character: PolicyCharacter | null | undefined): boolean =>
  character?.isAdult === true && isAdultAgeGroup(character.ageGroup);

/** Older profiles may hold a number. */
export function isDeclaredMinor(profileAge: unknown): boolean {
  const answer = String(profileAge).trim();
  return MINOR_ANSWERS.includes(answer) || (/^\d+$/.test(answer) && Number(answer) < 18);
}

export const isAdultAnswer = (profileAge: string | null | undefined): boolean =>
  ADULT_ANSWERS.includes(profileAge?.trim() ?? '');

/** Whoever gives no answer is as old as they have confirmed with their account. */
export function isAdultUser({ profileAge, ageConfirmed }: PolicyUser): boolean {
  if (typeof profileAge !== 'string') return false;
  return profileAge.trim() ? isAdultAnswer(profileAge) : ageConfirmed === true;
}

/** Whether the user's own word on their age would count: the profile holds an adult's answer, or none. */
export const mayConfirmAge = (user: PolicyUser): boolean => isAdultUser({ ...user, ageConfirmed: true });

/** Whether a character may be more than a friend, and whether it may speak of it openly. */
export function contentPolicy(
  character: PolicyCharacter | null | undefined,
  user: PolicyUser,
): ContentVerdict {
  const romance = isAdultUser(user) && isAdultCharacter(character);
  const mature = romance && user.safeFilterEnabled === false && user.ageConfirmed === true;
  return { romance, mature };
}
