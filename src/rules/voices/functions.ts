import type { VoiceEngine } from '@/constants/voiceEngines';

import type { LikeStatus, LikeTarget, LikeToggleResult } from './likes';
import type { UserVoiceClone } from './voiceClone';

export const LONGEST_SPOKEN_TEXT = 1000;

export interface GenerateVoiceRequest {
  text: string;
  /** "default" or nothing: the engine's own choice. */
  speakerId: string;
  speakerStyleId: number;
  voiceEngine: VoiceEngine;
  aiResponseLanguage?: string;
  gender?: string;
  /** The chat whose reply it is. Without it nothing romantic is said. */
  sessionId?: string;
  /** What the reply's voices were paid with. Only those of a trial have none. */
  paymentId?: string;
}

export interface GeneratedVoice {
  /** An address that the app's players can play. */
  audioContent: string;
  /** The same sound where it is kept, which is the better one when there is one. */
  audioStorageUrl?: string;
}

export interface VoiceFunctions {
  onCallChatGenerateVoiceUnified(request: GenerateVoiceRequest): GeneratedVoice;
}

interface FromOwner {
  expectedOwnerUid: string;
}

/** The first two are asked in the region `LIKE_REGION`. */
export interface LikeFunctions {
  onCallGetLikeStatus(request: LikeTarget & FromOwner): LikeStatus;
  onCallGetSpeakerLikeCounts(request: { ids: string[] } & FromOwner): { id: string; likeCount: number }[];
  /** `liked` is what the user saw the button lead to: another device may have been first. */
  onCallToggleLike(request: LikeTarget & FromOwner & { liked?: boolean }): LikeToggleResult;
}

export const LIKE_REGION = 'asia-northeast1';

interface Envelope<Data> {
  success: boolean;
  data?: Data;
  error?: string;
}

interface OfClone {
  voice_id: string;
}

export interface NewVoiceClone {
  name: string;
  /** What `user_voice_clone_upload` gave. */
  audio_url: string;
  target_model: string;
  /** The price that the user was shown. The back end charges its own. */
  voice_clone_points_cost: number;
  gender: string;
  is_public: boolean;
  language: string;
  creator_name: string;
  /** The user's word that the sample is their own voice, and that they are an adult. */
  is_own_adult_voice: boolean;
}

/** Asked over HTTP. */
export interface VoiceCloneHttpFunctions {
  /** A form with one field, `file`. */
  user_voice_clone_upload(request: { file: unknown }): Envelope<{ audio_url: string }>;
  user_voice_clone_create(request: NewVoiceClone): Envelope<Pick<UserVoiceClone, 'id' | 'name' | 'status'>>;
  user_voice_clone_list(request: { include_expired: boolean }): Envelope<{ voices: UserVoiceClone[] }>;
  user_voice_clone_get(request: OfClone): Envelope<UserVoiceClone>;
  user_voice_clone_generate_preview(
    request: OfClone & { language: string },
  ): Envelope<{ preview_audio_url: string }>;
  user_voice_clone_delete(request: OfClone): Envelope<null>;
}
