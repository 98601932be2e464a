import type { SessionCharacter } from '@/rules/characters/sessionCharacter';

/** Whom a gift in a chat strengthens the bond with. */
export const receiverOf = ({ sessionId, settings }: Pick<SessionCharacter, 'sessionId' | 'settings'>) =>
  settings.characterId || sessionId;
