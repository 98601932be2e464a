import { MINOR_AGE_ANSWERS } from '@/constants/minorAgeAnswers';

import { speaksOfMinor } from './minorSigns';

export interface PolicyUser {
  /** The answer in the user's profile, empty when there is none; null while the profile has not been read. */
  profileAge: string | null | undefined;
  /** Null while nobody knows. */
  safeFilterEnabled: boolean | null | undefined;
  /** By this account. */
  ageConfirmed: boolean | undefined;
}

export interface ContentVerdict {
  romance: boolean;
  mature: boolean;
}

const ADULT_AGE_GROUPS: unknown[] = ['college', 'adult', 'senior'];
const MINOR_ANSWERS = Object.values(MINOR_AGE_ANSWERS).flat();

/** Random ids and addresses say nothing, and the user's own profile is not about the character. */
const NOT_A_DESCRIPTION = /(?:^id|Id|Uuid|Url|Image)$|^userProfile$/;

/** Whether any text that describes the character says so. */
export function isDescribed(character: unknown, says: (text: string) => boolean): boolean {
  if (typeof character === 'string') return says(character);
  if (typeof character !== 'object' || character === null) return false;
  return Object.entries(character).some(
    ([key, part]) => !NOT_A_DESCRIPTION.test(key) && isDescribed(part, says),
  );
}

/**
 * Takes the whole stored record of a character, and everything else that is known to describe it: tone, voice
 * style, appearance, setting. One sign of a minor anywhere outweighs the age group.
 */
export function isAdultCharacter(character: object | null | undefined): boolean {
  if (!character) return false;
  return (
    ADULT_AGE_GROUPS.includes((character as { ageGroup?: unknown }).ageGroup) &&
    !isDescribed(character, speaksOfMinor)
  );
}

export function isDeclaredMinor(profileAge: string): boolean {
  return MINOR_ANSWERS.includes(profileAge.trim());
}

/** Whether a character may be more than a friend, and whether it may speak of it openly. */
export function contentPolicy(character: object | null | undefined, user: PolicyUser): ContentVerdict {
  const romance =
    typeof user.profileAge === 'string' && !isDeclaredMinor(user.profileAge) && isAdultCharacter(character);
  const mature = romance && user.safeFilterEnabled === false && user.ageConfirmed === true;
  return { romance, mature };
}
