import i18n from '@/i18n';
import { normalizeOpeningAudioStyleId } from '@/rules/characters/openingAudio';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker, SpeakerStyle } from '@/rules/characters/speaker';
import { targetModelOf } from '@/rules/voices/speakerIdentity';

const DEFAULT_MODEL = 'cosyvoice-v3-flash';

function stylesOf(settings: SessionSettings): SpeakerStyle[] {
  if (settings.voiceEngine === 'veltris') {
    return [{ id: 0, name: i18n.t('chat.veltris.defaultStyle'), type: 'veltris' }];
  }
  return [{ id: normalizeOpeningAudioStyleId(settings.speakerStyleId) || 3, name: 'ノーマル', type: 'talk' }];
}

/**
 * Lets a session's character be shown like a built-in speaker. It tells neither the character's age nor every engine:
 * whoever checks the one or speaks with the other takes the settings.
 */
export function convertSettingsToSpeaker(sessionId: string, settings: SessionSettings): Speaker {
  const { speakerId, avatarImage } = settings;
  const styles = stylesOf(settings);
  const shown = {
    id: sessionId,
    label: settings.speakerName || 'Unknown',
    description: settings.customPersonality || '',
    image: { uri: avatarImage || '' },
    avatarUrl: avatarImage || null,
    avatarThumbnailUrl: avatarImage || null,
    gender: settings.gender,
    styles,
  };
  return settings.voiceEngine === 'veltris' && speakerId
    ? {
        ...shown,
        engine: 'veltris',
        voiceId: speakerId,
        targetModel: targetModelOf(speakerId) ?? DEFAULT_MODEL,
      }
    : { ...shown, engine: 'voicevox', speakerUuid: settings.speakerUuid || '', value: styles[0]?.id };
}
