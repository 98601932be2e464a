import type { OpeningAudioFunctions } from '@/rules/characters/functions';
import { parseMessageWithPsychologicalDescriptions } from '@/rules/chat/replySegments';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { isRecord } from '@/rules/shared/values';
import { LONGEST_SPOKEN_TEXT } from '@/rules/voices/functions';

import type { Change, Fields } from '../engine/types';
import { textOf } from './chatRequest';
import { changeWithoutJudgement, judgeNow } from './judgement';
import { speakIn } from './speaking';
import { FunctionError, requireCaller, type Callable } from './types';

/** Of the caller's own character. */
function findSettings({ documents }: Change, uid: string, sessionId: string): Fields {
  const character = documents.get(`sessionCharacters/${sessionId}`);
  if (character?.userId !== uid || character.isDeleted || !isRecord(character.settings)) {
    throw new FunctionError('permission-denied', 'NOT_YOUR_CHARACTER');
  }
  return character.settings;
}

/** Another version is another line, or another voice. */
const versionOf = ({ openingDialogue, openingDialogueAudioVersion = 0 }: Fields) =>
  JSON.stringify([openingDialogue, openingDialogueAudioVersion]);

/** Has the character say its opening line, for everybody who will meet it. */
export const speakOpening: Callable<OpeningAudioFunctions['onCallGenerateOpeningDialogueAudio']> = async (
  { sessionId: id, force },
  call,
) => {
  const { uid } = requireCaller(call);
  const { server } = call;
  const sessionId = textOf(id);
  if (!isDatabaseKey(sessionId)) throw new FunctionError('invalid-argument', 'BAD_SESSION');
  const settings = await server.read((change) => findSettings(change, uid, sessionId));
  const line = parseMessageWithPsychologicalDescriptions(textOf(settings.openingDialogue)).voiceText.trim();
  if (!line || line.length > LONGEST_SPOKEN_TEXT || (settings.openingDialogueAudioUrl && force !== true)) {
    return null;
  }
  // Only adults say such a thing, and a new character may not have been judged yet.
  if (speaksOfRomance(line)) await judgeNow(sessionId, server);
  const { speakerId, speakerStyleId, gender, aiResponseLanguage } = settings;
  const address = await speakIn(call, sessionId, {
    text: line,
    speakerId: textOf(speakerId),
    speakerStyleId,
    gender,
    language: settings.conversationMode === 'japanese-learning' ? 'ja' : aiResponseLanguage,
  });

  await server.change((change) => {
    const now = findSettings(change, uid, sessionId);
    if (versionOf(now) !== versionOf(settings)) return;
    changeWithoutJudgement(change, sessionId, () =>
      change.documents.merge(`sessionCharacters/${sessionId}`, {
        settings: { openingDialogueAudioUrl: address },
      }),
    );
    for (const list of ['chatSessions', 'chatSessionMeta']) {
      const copy = `users/${uid}/${list}/${sessionId}/metadata/settings`;
      if (change.tree.get(copy)) change.tree.set(`${copy}/openingDialogueAudioUrl`, address);
    }
  });
  return null;
};
