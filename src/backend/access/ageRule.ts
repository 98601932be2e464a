import { breaksAgeRule } from '@/rules/safety/ageRule';
import { countedAge } from '@/rules/safety/policyUser';

import type { Fields } from '../engine/types';

interface Documents {
  get: (path: string) => Fields | undefined;
}

/** What the user has made of the speaker that a chat's character has. */
export function readCustomization(documents: Documents, uid: string, character: Fields): Fields | undefined {
  const { speakerId } = (character.settings ?? {}) as Fields;
  const isName = typeof speakerId === 'string' && /^[^/]+$/.test(speakerId);
  return isName ? documents.get(`users/${uid}/customCharacters/${speakerId}`) : undefined;
}

/** Whether these texts together put a minor into a romance, be it the user who writes them. */
export const breaksRuleFor = (documents: Documents, uid: string, ...described: unknown[]): boolean =>
  breaksAgeRule(described, countedAge(documents.get(`users/${uid}`)));
