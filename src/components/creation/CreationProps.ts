import type { CharacterMaking } from '@/hooks/creation/useCharacterMaking';
import type { useCharacterSpeakers } from '@/hooks/voices/useCharacterSpeakers';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import type { Draft } from '@/services/shared/draft';

/** What every view of a character's making is given. */
export interface CreationProps {
  draft: Draft<NewCharacter>;
  making: CharacterMaking;
  voices: ReturnType<typeof useCharacterSpeakers>;
  /** Whether the character may become more than a friend to this user. */
  romance: boolean;
}
