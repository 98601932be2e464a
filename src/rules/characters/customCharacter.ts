import { timestampToMillis } from '@/rules/shared/timestamps';

import { convertCustomIntimacyBehaviors } from './intimacyBehaviors';
import type { SessionSettings } from './sessionCharacter';

/** `users/{uid}/customCharacters/{speakerId}`: what the user has made of a built-in speaker. */
export interface CustomCharacter extends Pick<
  SessionSettings,
  'speechCharacteristics' | 'customIntimacyBehaviors' | 'intimacyAxes'
> {
  speakerId: string;
  customName?: string;
  customPersonality?: string;
  customAvatarUrl?: string;
  customAvatarThumbnailUrl?: string;
  createdAt: number;
  updatedAt: number;
}

/** What can be changed of it. */
export type CustomCharacterInput = Partial<Omit<CustomCharacter, 'createdAt' | 'updatedAt'>>;

const toMillis = (stored: unknown) => {
  const time = timestampToMillis(stored, 0);
  return Number.isFinite(time) ? time : 0;
};

export const mapCustomCharacterDocument = (
  speakerId: string,
  stored: Record<string, unknown>,
): CustomCharacter => ({
  ...stored,
  speakerId,
  customIntimacyBehaviors: convertCustomIntimacyBehaviors(stored.customIntimacyBehaviors),
  createdAt: toMillis(stored.createdAt),
  updatedAt: toMillis(stored.updatedAt),
});
