import type { VoiceEngine } from '@/constants/voiceEngines';

/** `speakers/{id}` and `elevenlabsSpeakers/{id}`: a speaker as the back end has it in the catalogue. */
export interface SpeakerNode {
  /** Missing for VOICEVOX. */
  engine?: VoiceEngine;
  name?: string;
  localizedNames?: Record<string, string>;
  traits?: string[];
  /** How old the speaker is known to be. Without it the speaker counts as no adult. */
  ageGroup?: string;
  avatarUrl?: string;
  avatarThumbnailUrl?: string;
  previewAudioUrls?: Record<string, string>;
  priority?: number;
  /** Of the voice; "multi" for one that is at home in many. */
  primaryLanguage?: string;
  gender?: string;
  speaker_uuid?: string;
  /** The name is the Japanese one. */
  styles?: { id: number; name: string; type: string }[];
  voice_id?: string;
  target_model?: string;
  /** How the device's own voices speak for this one; 1 is as they are. */
  pitch?: number;
  pace?: number;
}
