import type { VoiceEngine } from './voiceEngines';

/** Prices and rewards in points. */
export const CHAT_MESSAGE_COST = 6;

/** What a message costs more in these conversation modes. */
export const RPG_CHAT_COST = 0;
export const JAPANESE_LEARNING_CHAT_COST = 0;

/** The voice of one reply. */
export const VOICE_ENGINE_COSTS: Readonly<Record<VoiceEngine, number>> = {
  voicevox: 8,
  veltris: 8,
  elevenlabs: 4,
};

/** One generated image. */
const IMAGE_GENERATION_MODEL_COSTS = {
  'nano-banana': 40,
  'wan2.7-image': 60,
  'wan2.6-image': 40,
  'praxel-image': 150,
} as const;

export const AI_CHARACTER_GENERATION_COST = 20;

/** Everybody can claim it once a day. */
export const VIP_DAILY_BONUS = 800;

/** One rewarded ad, before the login streak multiplies it. */
export const REWARD_AMOUNT = 50;
const MAX_WEEKLY_AD_VIEWS = 7;
export const DAILY_GACHA_LIMIT = 2;
export const INVITE_REWARD_AMOUNT = 1000;
export const MAX_INVITE_COUNT = 5;
export const SIGN_IN_BONUS_POINTS = 300;
export const INITIAL_POINTS = 300;

/** Until the remote configuration says otherwise. */
export const SCENE_IMAGE_COST_DEFAULT = 200;
export const USER_VOICE_CLONE_COST_DEFAULT = 50;

export interface SceneVideoPricing {
  baseCost: number;
  /** For "720p". */
  hdSurcharge: number;
  /** For 8 seconds. */
  longSurcharge: number;
}

export const DEFAULT_SCENE_VIDEO_PRICING: Readonly<SceneVideoPricing> = {
  baseCost: 800,
  hdSurcharge: 400,
  longSurcharge: 800,
};

export function calculateSceneVideoCost(
  pricing: SceneVideoPricing,
  resolution: string,
  duration: number,
): number {
  return (
    pricing.baseCost +
    (resolution === '720p' ? pricing.hdSurcharge : 0) +
    (duration === 8 ? pricing.longSurcharge : 0)
  );
}

export function getVoiceEngineCost(engine?: VoiceEngine | ''): number {
  return VOICE_ENGINE_COSTS[engine || 'voicevox'];
}

export function getImageGenerationModelCost(model: string): number {
  return Object.hasOwn(IMAGE_GENERATION_MODEL_COSTS, model)
    ? IMAGE_GENERATION_MODEL_COSTS[model as keyof typeof IMAGE_GENERATION_MODEL_COSTS]
    : IMAGE_GENERATION_MODEL_COSTS['wan2.7-image'];
}

/** Rewarded ads that earn points in one Japan week. */
export function getMaxWeeklyAdViews(): number {
  return MAX_WEEKLY_AD_VIEWS;
}
