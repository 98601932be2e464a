import { doc, getFirestore } from '@/platform/firebase/firestore';
import type { SessionCharacter, SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import { needsOpeningAudio } from '@/rules/characters/openingAudio';
import { textToJudge, isJudgedAdult } from '@/rules/safety/chatPolicy';
import { fingerprintOf } from '@/rules/shared/fingerprint';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

const at = audited('services/character/session/SessionCharacterFirestoreService:followNewcomer');

const isJudged = (character: SessionCharacterDocument) =>
  character.judgedText === fingerprintOf(textToJudge(character, null));

/**
 * Tells when the back end has added something to a character that was just made or changed: the sound of its opening
 * line, or the judgement of its age. It ends by itself when both are there.
 */
export function followNewcomer(
  { sessionId, settings, isAdult }: SessionCharacter,
  tell: () => void,
): () => void {
  let known = { isAdult, sound: settings.openingDialogueAudioUrl };
  const stop = at.onSnapshot(
    doc(getFirestore(), 'sessionCharacters', sessionId),
    (snapshot) => {
      const character = snapshot.data() as SessionCharacterDocument | undefined;
      if (!character?.settings) return;
      const now = {
        isAdult: isJudgedAdult(character, null),
        sound: character.settings.openingDialogueAudioUrl,
      };
      if (now.isAdult !== known.isAdult || now.sound !== known.sound) tell();
      known = now;
      // Not before it is known how to stop.
      if (isJudged(character) && !needsOpeningAudio(character.settings))
        void Promise.resolve().then(() => stop());
    },
    (error) => logger.warn('CHARACTER_NOT_FOLLOWED', error),
  );
  return stop;
}
