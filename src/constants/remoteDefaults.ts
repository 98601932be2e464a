import {
  DEFAULT_SCENE_VIDEO_PRICING,
  SCENE_IMAGE_COST_DEFAULT,
  USER_VOICE_CLONE_COST_DEFAULT,
} from './economy';

/**
 * What may change without a new release, by its name in the remote configuration, and what holds until it does. The
 * embedded back end charges by these values. The last two surcharges are for "720p" and 8 seconds; their names still
 * say what was offered once.
 */
export const REMOTE_DEFAULTS = {
  min_supported_version_ios: '1.0.0',
  min_supported_version_android: '1.0.0',
  voice_synthesis_points_cost: 100,
  image_generation_points_cost: 25,
  scene_image_generation_points_cost: SCENE_IMAGE_COST_DEFAULT,
  scene_image_min_interactions: 5,
  expression_mode_min_interactions: 3,
  voice_clone_points_cost: USER_VOICE_CLONE_COST_DEFAULT,
  privacy_policy_update_enabled: true,
  privacy_policy_update_version: '2026-09-consent',
  chat_scene_video_base_cost: DEFAULT_SCENE_VIDEO_PRICING.baseCost,
  chat_scene_video_1080p_surcharge: DEFAULT_SCENE_VIDEO_PRICING.hdSurcharge,
  chat_scene_video_10s_surcharge: DEFAULT_SCENE_VIDEO_PRICING.longSurcharge,
};

export type RemoteValues = typeof REMOTE_DEFAULTS;
