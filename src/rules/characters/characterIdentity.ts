export type CharacterOrigin = 'session-character' | 'preset-speaker';
export type CharacterType = 'session' | 'customized-speaker' | 'speaker';
export type CharacterModifier = 'customized' | 'voice-clone' | 'speaker-default' | 'public' | 'copied';

/** One id names any character: that of a chat session, or else a built-in speaker. */
export const isSessionId = (id: string): boolean => /^(?:session|migrated)_/.test(id);

export const resolveCharacterOrigin = (id: string): CharacterOrigin =>
  isSessionId(id) ? 'session-character' : 'preset-speaker';

export function resolveCharacterModifiers(character: {
  hasCustomCharacter?: boolean;
  speakerId?: string;
  isSpeakerDefault?: boolean;
  isPublic?: boolean;
  originalCreatorId?: string;
}): CharacterModifier[] {
  const applies: Record<CharacterModifier, boolean | undefined> = {
    customized: character.hasCustomCharacter,
    'voice-clone': character.speakerId?.startsWith('cosyvoice-v3'),
    'speaker-default': character.isSpeakerDefault,
    public: character.isPublic,
    copied: !!character.originalCreatorId,
  };
  return (Object.keys(applies) as CharacterModifier[]).filter((modifier) => applies[modifier]);
}

export function resolveCharacterType(character: {
  characterId: string;
  hasCustomCharacter?: boolean;
}): CharacterType {
  if (isSessionId(character.characterId)) return 'session';
  return character.hasCustomCharacter ? 'customized-speaker' : 'speaker';
}

/** Likes of a customised speaker count for the speaker. */
export const toLikeType = ({ characterType }: { characterType: CharacterType }): 'session' | 'speaker' =>
  characterType === 'session' ? 'session' : 'speaker';
