import { useDeferredValue } from 'react';

import { useSessionCharacter } from '@/hooks/characters/useSessionCharacter';
import { useDraftValue } from '@/hooks/shared/useDraft';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { wordsOnMinor } from '@/rules/safety/ageRule';
import { contentPolicy, type ContentVerdict } from '@/rules/safety/contentPolicy';
import type { Draft } from '@/services/shared/draft';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

/** The word check takes its time, and a key press doesn't wait for it. */
export function useSpeaksOfMinor(draft: Draft<any>): boolean {
  const written = useDeferredValue(useDraftValue(draft, () => draft.read()));
  return wordsOnMinor(written) !== null;
}

/** That of the stored character, as long as what is being written says nothing against it. */
export function useEditVerdict(draft: Draft<SessionSettings>, isAdult: boolean): ContentVerdict {
  const user = useAppSelector(selectPolicyUser);
  const ageGroup = useDraftValue(draft, () => draft.read().ageGroup);
  const speaksOfMinor = useSpeaksOfMinor(draft);
  return contentPolicy({ ageGroup, isAdult: isAdult && !speaksOfMinor }, user);
}

/** That of the chat with a speaker. Before the first one, what the speaker states stands in for the judgement. */
export function useSpeakerVerdict(
  draft: Draft<any>,
  speaker: Speaker,
  sessionId: string | undefined,
): ContentVerdict {
  const user = useAppSelector(selectPolicyUser);
  const { data: chat } = useSessionCharacter(sessionId);
  const speaksOfMinor = useSpeaksOfMinor(draft);
  const { ageGroup, isAdult } = sessionId
    ? { ageGroup: chat?.settings.ageGroup, isAdult: chat?.isAdult === true }
    : { ageGroup: speaker.ageGroup, isAdult: true };
  return contentPolicy({ ageGroup, isAdult: isAdult && !speaksOfMinor }, user);
}
