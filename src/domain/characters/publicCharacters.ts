import type { LanguageCode } from '@/constants/languages';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import type { PublicCharacterRepository } from '@/services/characters/publicCharacterRepository';

export class GetOfficialCharactersUseCase {
  constructor(private readonly characters: PublicCharacterRepository) {}

  execute(aiResponseLanguage: LanguageCode): Promise<PublicCharacter[]> {
    return this.characters.fetchOfficialCharacters(aiResponseLanguage);
  }
}

export class GetPublicCharactersByIdsUseCase {
  constructor(private readonly characters: PublicCharacterRepository) {}

  async execute(sessionIds: string[]): Promise<PublicCharacter[]> {
    return sessionIds.length ? this.characters.fetchByIds(sessionIds) : [];
  }
}
