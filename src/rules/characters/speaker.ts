import type { VoiceEngine } from '@/constants/voiceEngines';

export interface SpeakerStyle {
  id: number;
  name: string;
  type: string;
}

/** One selectable voice. */
export interface Speaker {
  engine: VoiceEngine;
  /** The key in the catalogue; a cloned voice's own id. */
  id: string;
  label: string;
  description: string;
  image: { uri: string };
  avatarUrl: string | null;
  avatarThumbnailUrl: string | null;
  gender?: string;
  /** Without one the speaker counts as no adult. */
  ageGroup?: string;
  previewAudioUrls?: Record<string, string>;
  previewAudioUrl?: string;
  priority?: number;
  primaryLanguage?: string;
  styles: SpeakerStyle[];
  speakerUuid?: string;
  value?: number;
  voiceId?: string;
  targetModel?: string;
  isPublicVoice?: boolean;
  creatorName?: string;
}
