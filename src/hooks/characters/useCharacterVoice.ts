import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import type { TextKey } from '@/i18n';
import { showSuccess } from '@/platform/toast';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { characterRepository } from '@/services/characters/characterRepository';
import { readSessionVoiceSetting, saveSessionVoiceSetting } from '@/services/voices/sessionVoiceSetting';

interface CharacterVoice {
  /** Null until it is known. */
  character: SessionCharacter | null;
  /** Reads the character again. */
  refresh: () => Promise<unknown>;
  isEnabled?: boolean;
  /** What the user is told, after a failure and after a change. */
  failed?: TextKey;
  tell: (isOn: boolean) => string;
}

const sessionVoiceKey = (sessionId: string) => ['sessionVoiceSetting', sessionId];

/** Whether a character's replies are spoken. For the user's own it is their setting, else one of the user's. */
export function useCharacterVoice({ character, refresh, isEnabled = true, failed, tell }: CharacterVoice) {
  const account = useAccount();
  const { lightTap } = useHapticFeedback();
  const sessionId = character?.sessionId ?? '';
  const isOwn = !!account && character?.publicInfo.creatorUserId === account.userId;
  const personal = useAccountQuery(character && !isOwn ? sessionVoiceKey(sessionId) : null, (scope) =>
    readSessionVoiceSetting(scope, sessionId),
  );
  const stored = character?.settings.enableVoiceSynthesis ?? true;
  // What nobody can find out is not paid for.
  const isOn = isOwn ? stored : !personal.isError && (personal.data ?? stored);

  const [change, isSaving] = useAction(
    async (scope, isWanted: boolean, tellSaved: () => void) => {
      if (isOwn) await characterRepository.patch(scope, sessionId, { enableVoiceSynthesis: isWanted });
      else await saveSessionVoiceSetting(scope, sessionId, isWanted);
      // The next message is already sent as the user now wants it.
      await (isOwn ? refresh() : personal.refetch());
      tellSaved();
      return isWanted;
    },
    { failed, done: (isNowOn) => showSuccess(tell(isNowOn)) },
  );

  return {
    isOn,
    /** Until then nobody knows whether a reply is to be spoken, and paid for. */
    isKnown: isOwn || personal.isFetched,
    isSaving,
    /** Tells whether the switch has moved. */
    async toggle(): Promise<boolean> {
      let isSaved = false;
      if (!isEnabled || !character || isSaving) return false;
      lightTap();
      await change(!isOn, () => (isSaved = true));
      return isSaved;
    },
  };
}
