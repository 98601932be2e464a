import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { getCreateChatSessionUseCase } from '@/domain/chat/createChatSession';
import { useAccount } from '@/hooks/account/useAccount';
import { useSessionCharacter } from '@/hooks/characters/useSessionCharacter';
import { failureText } from '@/hooks/shared/tellFailure';
import { isSessionId } from '@/rules/characters/characterIdentity';
import { normalizeStyleId } from '@/rules/chat/sessionSettings';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';

const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Leads an address that names a built-in speaker to the account's chat with them; tells why it can't. */
function useSpeakerChat(speakerId: string | undefined): string | null {
  const account = useAccount();
  const router = useRouter();
  const params = useLocalSearchParams();
  const [failure, setFailure] = useState<{ account: AccountScope; speakerId: string; text: string } | null>(
    null,
  );
  const lead = useEffectEvent((id: string) =>
    router.replace({ pathname: '/chat/[id]', params: { ...params, sessionId: undefined, id } }),
  );

  useEffect(() => {
    if (!account || !speakerId) return;
    let isShown = true;
    // It belongs to the account, not to the screen: half a session helps nobody.
    const opening = getCreateChatSessionUseCase().executeForSpeaker(account, { speakerId });
    const meet = opening.then((sessionId) => isShown && lead(sessionId));
    // It may come all the same.
    withTimeout(meet, undefined, 'speakerId session resolve').catch((error) => {
      if (!isShown || isOwnerChanged(error)) return;
      logger.error('SPEAKER_CHAT_NOT_OPENED', error);
      setFailure({ account, speakerId, text: failureText(error, 'chat.errors.loadSession') });
    });
    return () => {
      isShown = false;
    };
  }, [account, speakerId]);

  return failure?.account === account && failure?.speakerId === speakerId ? failure!.text : null;
}

/** The chat that the address names, and the character in it. */
export function useChatCore() {
  const params = useLocalSearchParams();
  const account = useAccount();
  const chatId = text(params.sessionId) ?? text(params.id);
  const sessionId = chatId && isSessionId(chatId) ? chatId : undefined;
  const error = useSpeakerChat(sessionId ? undefined : chatId);

  const reading = useSessionCharacter(sessionId);
  const character = reading.data ?? null;
  const mergedSettings = useMemo(() => getMergedSettings(character), [character]);
  const isLoading = !account || (chatId !== undefined && reading.isPending);

  return {
    status: error ? ('error' as const) : isLoading ? ('loading' as const) : ('ready' as const),
    error,
    sessionId: isLoading ? undefined : sessionId,
    /** Before anything is known of its character: its messages can be read meanwhile. */
    addressedSessionId: sessionId,
    urlSpeakerStyleId: normalizeStyleId(text(params.speakerStyleId)),
    /** As it is stored; null when it can't be read, or is gone. */
    character,
    mergedSettings,
    voiceEngine: mergedSettings.voiceEngine,
    /** Without its character a chat can be read, but a stranger would answer in it. */
    canSend: character !== null,
    /** What to say of a character that isn't there: it can't be read just now, or is gone. */
    absence: failureText(reading.error ?? 'chat.errors.gone', 'common.errors.fetchFailed'),
    isGone: character === null && !reading.error,
    refreshSessionSettings: async () => {
      if (sessionId && account) await reading.refetch();
    },
  };
}
