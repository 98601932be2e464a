import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { VoiceEngine } from '@/constants/voiceEngines';
import { getLoadSpeakerUseCase } from '@/domain/characters/loadCharacter';
import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useSpeakerInfo } from '@/hooks/voices/useSpeakerInfo';
import { resolveCharacterDisplay, type CharacterDisplay } from '@/rules/characters/avatars';
import { isSessionId } from '@/rules/characters/characterIdentity';
import { getCharacterPageParts, type CharacterPageParts } from '@/rules/characters/characterPage';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { filterNsfwTaggedItems, filterRomanticItems, isFitForLists } from '@/rules/home/adultTags';
import { contentPolicy, type ContentVerdict } from '@/rules/safety/contentPolicy';
import { readAdminStatus } from '@/services/account/adminStatus';
import { selectMayBeMinor, selectPolicyUser } from '@/state/policyUser';
import { selectSafeFilterEnabled } from '@/state/slices/safeFilterSlice';
import { useAppSelector } from '@/state/store';

import { useSessionCharacter } from './useSessionCharacter';

/** Under it a built-in speaker is read for their page. */
export const speakerPageKey = (speakerId: string) => ['speakerPage', speakerId];

export interface CharacterPage {
  /** That of the address: a chat session, or a built-in speaker. */
  id: string;
  isSpeakerPage: boolean;
  /** On a speaker's page that of the chat with them; null before the first one. */
  character: SessionCharacter | null;
  /** Who lends the voice; null until they are known, or when nobody does. */
  speaker: Speaker | null;
  engine: VoiceEngine;
  display: CharacterDisplay;
  verdict: ContentVerdict;
  parts: CharacterPageParts;
  /** The lists keep them from this user, and so does the page: it shows the name alone. */
  isKeptAway: boolean;
}

/** Whether the lists would leave the character out for the signed-in user. */
function useIsKeptAway(character: SessionCharacter | null): boolean {
  const userId = useAccount()?.userId;
  const isFiltered = useAppSelector(selectSafeFilterEnabled);
  const mayBeMinor = useAppSelector(selectMayBeMinor);
  if (!character?.publicInfo.isPublicCharacter) return false;
  const listed = [{ userId: character.publicInfo.creatorUserId, settings: character.settings }];
  return (
    !isFitForLists(character) ||
    (mayBeMinor && !filterRomanticItems(listed, userId).length) ||
    (isFiltered && !filterNsfwTaggedItems(listed, userId).length)
  );
}

function useIsAdmin(isAsked: boolean): boolean {
  const { data } = useAccountQuery(isAsked ? ['adminStatus'] : null, readAdminStatus);
  return data === true;
}

/** What is known is shown at once, and read again: another tab may have changed or deleted the character. */
const READ_AGAIN = { staleTime: 0 };

/** What the page of a character shows; `data` is null when there is nobody under this id. */
export function useCharacterPage(id: string) {
  const userId = useAccount()?.userId;
  const user = useAppSelector(selectPolicyUser);
  const isSpeakerPage = !isSessionId(id);
  const found = useAccountQuery(
    isSpeakerPage && id ? speakerPageKey(id) : null,
    (account) => getLoadSpeakerUseCase().execute(account, { speakerId: id }),
    READ_AGAIN,
  );
  const sessionId = isSpeakerPage ? found.data?.chatId : id;
  const session = useSessionCharacter(sessionId, READ_AGAIN);
  const character = session.data ?? null;
  const { speaker: voice } = useSpeakerInfo(isSpeakerPage ? undefined : character?.settings.speakerId);
  const isKeptAway = useIsKeptAway(character);
  const isAdmin = useIsAdmin(!isSpeakerPage && !!character && character.publicInfo.creatorUserId !== userId);

  function describe(): CharacterPage {
    const speaker = isSpeakerPage ? found.data!.speaker : voice;
    const settings = character?.settings;
    return {
      id,
      isSpeakerPage,
      character,
      speaker,
      engine: settings?.voiceEngine ?? speaker?.engine ?? 'voicevox',
      display: resolveCharacterDisplay({
        baseSpeaker: speaker,
        customCharacter: character ? character.customCharacter : found.data?.customCharacter,
        sessionSettings: settings,
      }),
      verdict: contentPolicy(character && { ageGroup: settings!.ageGroup, isAdult: character.isAdult }, user),
      parts: getCharacterPageParts({ character: isSpeakerPage ? null : character, userId, isAdmin }),
      isKeptAway,
    };
  }

  const isAwaited = isSpeakerPage && !found.data ? found : sessionId ? session : found;
  const isNobody = !id || (isSpeakerPage ? found.data === null : session.data === null);
  const isThere = isSpeakerPage ? !!found.data && (!sessionId || session.data !== undefined) : !!session.data;
  const refetch = async () => {
    await Promise.all([isSpeakerPage && id && found.refetch(), sessionId && session.refetch()]);
  };

  // It may have been changed on another screen.
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => void refetch());
  useEffect(() => {
    if (isFocused && wasLeft.current) comeBack();
    wasLeft.current = !isFocused;
  }, [isFocused]);

  return {
    data: isNobody ? null : isThere ? describe() : undefined,
    error: isAwaited.error,
    fetchStatus: isAwaited.fetchStatus,
    refetch,
  };
}
