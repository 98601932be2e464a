import { changeStyle } from '@/rules/characters/openingAudio';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { normalizeStyleId } from '@/rules/chat/sessionSettings';
import { asNewCharacter } from '@/rules/safety/ageRule';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { storeNewSession } from '@/services/chat/newChatSession';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

const openings = new TaskQueue();

const settingsOfSpeaker = (speakerId: string, speaker: Speaker, styleId?: number): SessionSettings => ({
  speakerId,
  speakerStyleId: styleId ?? speaker.styles[0]?.id ?? 0,
  speakerName: speaker.label || speakerId,
  voiceEngine: speaker.engine ?? 'voicevox',
  avatarImage: speaker.avatarThumbnailUrl || speaker.avatarUrl || null,
  gender: speaker.gender,
  ageGroup: speaker.ageGroup,
  enableVoiceSynthesis: true,
  isPublic: false,
});

/** Gives the id of the session in which the user talks with somebody. */
export class CreateChatSessionUseCase {
  /** A session with a new character. */
  async execute(account: AccountScope, { settings }: { settings: SessionSettings }): Promise<string> {
    return storeNewSession(account, asNewCharacter(settings));
  }

  /** The one session with a built-in speaker, also when it is asked for twice at the same time. */
  executeForSpeaker(
    account: AccountScope,
    { speakerId, styleId }: { speakerId: string; styleId?: number },
  ): Promise<string> {
    return openings.run(`${account.userId} ${speakerId}`, async () => {
      const speaker = await whileCurrent(account, () => getSpeakerById(speakerId));
      const known = await characterRepository.findSpeakerDefault(account, speakerId);
      const engineOf = (engine = 'voicevox') => engine;
      // With another engine the speaker has another voice, and its styles have other numbers.
      const isTheirs =
        known && (!speaker || engineOf(known.settings.voiceEngine) === engineOf(speaker.engine));
      if (!isTheirs) {
        // An address can name anybody.
        if (!speaker) throw new Error('chat.errors.gone');
        return storeNewSession(account, settingsOfSpeaker(speakerId, speaker, styleId), {
          isSpeakerDefault: true,
        });
      }
      const { sessionId, settings } = known;
      if (styleId !== undefined && normalizeStyleId(settings.speakerStyleId) !== styleId) {
        await characterRepository.patch(account, sessionId, (stored) => changeStyle(styleId, stored));
      }
      return sessionId;
    });
  }
}

let createSession: CreateChatSessionUseCase | undefined;

export const getCreateChatSessionUseCase = () => (createSession ??= new CreateChatSessionUseCase());
