import { useState } from 'react';

import { useAction } from '@/hooks/shared/useAction';
import { changeStyle, needsOpeningAudio } from '@/rules/characters/openingAudio';
import { resolveCharacterStyleId } from '@/rules/characters/characterPage';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { requestOpeningAudio } from '@/services/characters/openingAudio';

import { chatCharacterKey } from './useSessionCharacter';

interface Styled {
  /** Null before the first chat with the speaker: then there is nothing to save a style in. */
  character: SessionCharacter | null;
  speaker: Speaker | null;
}

export async function saveStyle(account: AccountScope, sessionId: string, styleId: number): Promise<void> {
  const settings = await characterRepository.patch(account, sessionId, (stored) =>
    changeStyle(styleId, stored),
  );
  // The opening line is written already, and its sound follows when it can.
  if (needsOpeningAudio(settings)) requestOpeningAudio(account, { sessionId });
}

/** The style in which a speaker talks: the stored one, until the user has picked another. */
export function useCharacterStyle({ character, speaker }: Styled) {
  const [picked, pick] = useState<number>();
  const stored = resolveCharacterStyleId(speaker, character?.settings);
  const selected = speaker?.styles.some(({ id }) => id === picked) ? picked : stored;
  const sessionId = character?.sessionId ?? '';
  const [save, isSaving] = useAction((account, styleId: number) => saveStyle(account, sessionId, styleId), {
    refresh: [chatCharacterKey(sessionId)],
    succeeded: 'settings.saveSuccess',
  });
  return {
    selected,
    pick,
    /** Otherwise the choice goes along with the start of a chat. */
    hasChanges: character !== null && selected !== stored,
    isSaving,
    save: () => (selected === undefined ? undefined : save(selected)),
    cancel: () => pick(undefined),
  };
}
