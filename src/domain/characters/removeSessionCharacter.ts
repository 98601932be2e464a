import { SessionCharacterService } from '@/services/characters/sessionCharacterService';

interface SessionOfUser {
  userId: string;
  sessionId: string;
}

export type Outcome = { success: true } | { success: false; error: string };

async function outcomeOf(work: Promise<void>, failure: string): Promise<Outcome> {
  try {
    await work;
    return { success: true };
  } catch (error) {
    return { success: false, error: error instanceof Error ? error.message : failure };
  }
}

/** Deletes a character with its chat. */
export class DeleteSessionCharacterUseCase {
  private readonly characters = SessionCharacterService.getInstance();

  execute({ userId, sessionId }: SessionOfUser): Promise<Outcome> {
    const deletion = this.characters.deleteSessionCharacter(userId, sessionId);
    return outcomeOf(deletion, 'Failed to delete session character');
  }
}

/** Takes a character out of the public lists; its owner keeps it. */
export class UnpublishSessionCharacterUseCase {
  private readonly characters = SessionCharacterService.getInstance();

  execute({ userId, sessionId }: SessionOfUser): Promise<Outcome> {
    const change = this.characters.unpublishSessionCharacter(userId, sessionId);
    return outcomeOf(change, 'Failed to unpublish session character');
  }
}
