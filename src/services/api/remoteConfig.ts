import { Platform } from 'react-native';

import {
  calculateSceneVideoCost,
  DEFAULT_SCENE_VIDEO_PRICING,
  SCENE_IMAGE_COST_DEFAULT,
  USER_VOICE_CLONE_COST_DEFAULT,
} from '@/constants/economy';
import {
  activate,
  fetchAndActivate,
  fetchConfig,
  getBoolean,
  getNumber,
  getRemoteConfig,
  getString,
} from '@/platform/firebase/remoteConfig';

const FETCH_INTERVAL = 60 * 60 * 1000;

/** The two surcharges are for "720p" and 8 seconds; their keys still say what was offered once. */
const DEFAULTS = {
  min_supported_version_ios: '1.0.0',
  min_supported_version_android: '1.0.0',
  voice_synthesis_points_cost: 100,
  image_generation_points_cost: 25,
  scene_image_generation_points_cost: SCENE_IMAGE_COST_DEFAULT,
  scene_image_min_interactions: 5,
  expression_mode_min_interactions: 3,
  voice_clone_points_cost: USER_VOICE_CLONE_COST_DEFAULT,
  chat_scene_video_base_cost: DEFAULT_SCENE_VIDEO_PRICING.baseCost,
  chat_scene_video_1080p_surcharge: DEFAULT_SCENE_VIDEO_PRICING.hdSurcharge,
  chat_scene_video_10s_surcharge: DEFAULT_SCENE_VIDEO_PRICING.longSurcharge,
  privacy_policy_update_enabled: true,
  privacy_policy_update_version: '2026-09-consent',
};

type Key = keyof typeof DEFAULTS;

export interface PrivacyPolicyUpdateInfo {
  enabled: boolean;
  version: string;
}

/** Values that change without a new release. Every getter gives the active value of the moment. */
export class RemoteConfigService {
  private static instance: RemoteConfigService | undefined;
  private readonly config = getRemoteConfig();
  private lastFetchTime = 0;

  static getInstance(): RemoteConfigService {
    return (this.instance ??= new RemoteConfigService());
  }

  private constructor() {
    // Shorter than the pause between two refreshes: the client would answer them from its cache.
    this.config.settings.minimumFetchIntervalMillis = FETCH_INTERVAL / 2;
    this.config.defaultConfig = DEFAULTS;
  }

  /** Fails when the configuration can't be fetched; the defaults are in force all the same. */
  async initialize(): Promise<void> {
    try {
      await fetchAndActivate(this.config);
    } catch (error) {
      console.warn('The remote configuration could not be fetched:', error);
      throw error;
    }
    this.lastFetchTime = Date.now();
  }

  async refreshOnForeground(): Promise<void> {
    const now = Date.now();
    if (now - this.lastFetchTime < FETCH_INTERVAL) return;
    try {
      await fetchConfig(this.config);
      await activate(this.config);
      this.lastFetchTime = now;
    } catch (error) {
      console.warn('The remote configuration could not be refreshed:', error);
    }
  }

  getMinSupportedVersionIOS = () => this.text('min_supported_version_ios');
  getMinSupportedVersionAndroid = () => this.text('min_supported_version_android');
  getMinSupportedVersion = () =>
    Platform.OS === 'ios' ? this.getMinSupportedVersionIOS() : this.getMinSupportedVersionAndroid();
  getVoiceSynthesisPointsCost = () => this.number('voice_synthesis_points_cost');
  getImageGenerationPointsCost = () => this.number('image_generation_points_cost');
  getSceneImageGenerationPointsCost = () => this.number('scene_image_generation_points_cost');
  getSceneImageMinInteractions = () => this.number('scene_image_min_interactions');
  getExpressionModeMinInteractions = () => this.number('expression_mode_min_interactions');
  getVoiceClonePointsCost = () => this.number('voice_clone_points_cost');
  getPrivacyPolicyUpdateVersion = () => this.text('privacy_policy_update_version');
  isPrivacyPolicyUpdateEnabled = () => getBoolean(this.config, 'privacy_policy_update_enabled');

  getPrivacyPolicyUpdateInfo(): PrivacyPolicyUpdateInfo {
    return { enabled: this.isPrivacyPolicyUpdateEnabled(), version: this.getPrivacyPolicyUpdateVersion() };
  }

  /** A video is never free: a price of 0 counts as not set. */
  getSceneVideoCost = (resolution: string, duration: number) =>
    calculateSceneVideoCost(
      {
        baseCost: this.number('chat_scene_video_base_cost') || DEFAULT_SCENE_VIDEO_PRICING.baseCost,
        hdSurcharge:
          this.number('chat_scene_video_1080p_surcharge') || DEFAULT_SCENE_VIDEO_PRICING.hdSurcharge,
        longSurcharge:
          this.number('chat_scene_video_10s_surcharge') || DEFAULT_SCENE_VIDEO_PRICING.longSurcharge,
      },
      resolution,
      duration,
    );

  private text(key: Key): string {
    return getString(this.config, key);
  }

  private number(key: Key): number {
    return getNumber(this.config, key);
  }
}
