export type CharacterOrigin = 'session-character' | 'preset-speaker';
export type CharacterModifier = 'customized' | 'voice-clone' | 'speaker-default' | 'public' | 'copied';

/** One id names any character: that of a chat session, or else a built-in speaker. */
export const isSessionId = (id: string): boolean => /^(?:session|migrated)_/.test(id);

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
