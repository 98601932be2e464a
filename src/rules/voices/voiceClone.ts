export type VoiceCloneStatus = 'OK' | 'DEPLOYING' | 'UNDEPLOYED' | 'EXPIRED';

export const MOST_VOICE_CLONES = 30;
export const LONGEST_VOICE_NAME = 30;

export const isVoiceName = (name: unknown): name is string =>
  typeof name === 'string' && !!name.trim() && name.length <= LONGEST_VOICE_NAME;

export const LARGEST_SAMPLE = 10 * 1024 * 1024;

/** The kinds of sound files that a sample may be, by their ending. */
export const SAMPLE_TYPES = { wav: 'audio/wav', mp3: 'audio/mpeg', m4a: 'audio/mp4' } as const;

/** The model that clones are made with. */
export const VOICE_CLONE_MODEL = 'cosyvoice-v3.5-flash';

/** `userVoiceClones/{id}`. The owner changes the name and whether it is public; the rest is the back end's. */
export interface VoiceCloneDocument {
  userId: string;
  /** The voice as characters have it: a VELTRIS speaker's id. */
  cosyVoiceId: string;
  name: string;
  status: VoiceCloneStatus;
  isPublic: boolean;
  gender: string;
  /** Missing in older records, which are Japanese. */
  language?: string;
  creatorName: string;
  previewAudioUrl?: string;
  /** What the device's own voices take from the sample, where they stand in for the clone. */
  pitch?: number;
  pace?: number;
  soundsLike?: 'female' | 'male';
  createdAt: unknown;
  expiresAt: unknown;
  updatedAt: unknown;
}

/** A clone as its owner is told of it. */
export interface UserVoiceClone {
  id: string;
  cosyVoiceId: string;
  name: string;
  status: VoiceCloneStatus;
  previewAudioUrl?: string;
  isPublic: boolean;
  gender: string;
  /** As ISO 8601. */
  createdAt: string;
  expiresAt: string;
}

/** Another user's voice that everybody may use. */
export interface PublicVoiceClone {
  id: string;
  cosyVoiceId: string;
  name: string;
  gender?: string;
  previewAudioUrl?: string;
  creatorName: string;
  language: string;
}
