import { isAdultCharacter, isDeclaredMinor, isDescribed } from './contentPolicy';
import { speaksOfMinor } from './minorSigns';
import { speaksOfRomance } from './romanceSigns';

/** The failure of a character that may not be stored as it is: the text that tells why. */
export const CHARACTER_REFUSED = 'common.error.sessionCharacter.ageRule';

/**
 * Whether the texts put somebody under 18 into a romantic or sexual setting: whom they describe, or the user who
 * declares to be one. An age that is left open makes no adult, but it is no sign of a minor either.
 */
export const breaksAgeRule = (character: object | null | undefined, profileAge?: unknown): boolean =>
  isDescribed(character, speaksOfRomance) &&
  (isDeclaredMinor(String(profileAge)) || isDescribed(character, speaksOfMinor));

export function assertAgeRule(character: object, profileAge?: unknown): void {
  if (breaksAgeRule(character, profileAge)) throw new Error(CHARACTER_REFUSED);
}

/** The settings with which somebody's new character is stored: it is an adult. */
export function asNewCharacter<T extends object>(settings: T & { ageGroup?: unknown }): T {
  const character = { ...settings, ageGroup: settings.ageGroup || 'adult' };
  if (!isAdultCharacter({ ageGroup: character.ageGroup })) throw new Error(CHARACTER_REFUSED);
  return character;
}
