import type { VoiceEngine } from '@/constants/voiceEngines';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';
import { DEFAULT_SPEECH, type ChatSettings } from '@/rules/chat/chatSettings';

interface SelectableSpeaker {
  id: string;
  engine: string;
  gender?: string;
  styles?: { id: unknown }[];
}

export function resolveDefaultVoiceEngine(): VoiceEngine {
  return resolveDeviceLanguage() === 'ja' ? 'voicevox' : 'veltris';
}

export function resolveNewCharacterVoiceEngine(): VoiceEngine {
  return 'elevenlabs';
}

/** The first speaker of the wanted gender ("other" when a speaker names none), else the first of all. */
export function getDefaultSpeakerIdForEngine(
  engine: VoiceEngine,
  speakers: SelectableSpeaker[] = [],
  gender?: string,
): string {
  const speaker = speakers.find((each) => gender && (each.gender ?? 'other') === gender) ?? speakers[0];
  return speaker?.id || (engine === 'voicevox' ? 'zundamon' : '');
}

function getDefaultStyleIdForSpeaker(speaker: SelectableSpeaker): number {
  const style = speaker.engine === 'voicevox' ? speaker.styles?.[0]?.id : 0;
  return typeof style === 'number' ? style : 0;
}

export function getDefaultChatSettings(
  voiceEngine: VoiceEngine,
  speakers: SelectableSpeaker[] = [],
  gender?: string,
): ChatSettings {
  const speakerId = getDefaultSpeakerIdForEngine(voiceEngine, speakers, gender);
  const speaker = speakers.find((each) => each.id === speakerId) ?? speakers[0];
  return {
    speakerId,
    speakerStyleId: speaker ? getDefaultStyleIdForSpeaker(speaker) : 0,
    customPersonality: '',
    avatarImage: null,
    isPublic: false,
    interests: [],
    speakerName: '',
    speechCharacteristics: { ...DEFAULT_SPEECH },
    enableVoiceSynthesis: true,
    aiModel: 'qwen',
    aiResponseLanguage: resolveDeviceLanguage(),
    userProfile: '',
    voiceEngine,
    autoPlayAudio: true,
  };
}
