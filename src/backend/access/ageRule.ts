import { loadPart } from '@/platform/loadPart';
import { countedAge } from '@/rules/safety/policyUser';

import type { Fields } from '../engine/types';

type Signs = Pick<typeof import('@/rules/safety/ageRule'), 'breaksAgeRule' | 'wordsAgainstAgeRule'> &
  Pick<typeof import('@/rules/safety/minorSigns'), 'namesMinor'>;

/** The words of twelve languages weigh more than all else that a first visit loads. */
let signs: Signs;
/** Awaited before anything is written. */
export async function loadSigns(): Promise<void> {
  const [{ breaksAgeRule, wordsAgainstAgeRule }, { namesMinor }] = await Promise.all([
    loadPart(() => import('@/rules/safety/ageRule')),
    loadPart(() => import('@/rules/safety/minorSigns')),
  ]);
  signs = { breaksAgeRule, wordsAgainstAgeRule, namesMinor };
}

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
  signs.breaksAgeRule(described, countedAge(documents.get(`users/${uid}`)));

/** The same for what the user says, which describes nobody. */
export const breaksRuleInTalk = (documents: Documents, uid: string, message: string): boolean =>
  signs.breaksAgeRule([message], countedAge(documents.get(`users/${uid}`)), signs.wordsAgainstAgeRule);

/** Whether somebody who is called so is a minor. */
export const isNameOfMinor = (name: string): boolean => signs.namesMinor(name);
