import { Platform } from 'react-native';

import { calculateSceneVideoCost, DEFAULT_SCENE_VIDEO_PRICING } from '@/constants/economy';
import { REMOTE_DEFAULTS, type RemoteValues } from '@/constants/remoteDefaults';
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

/** By the kind of a value's default. */
const READERS = { string: getString, number: getNumber, boolean: getBoolean };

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
    this.config.defaultConfig = REMOTE_DEFAULTS;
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

  getMinSupportedVersionIOS = () => this.read('min_supported_version_ios');
  getMinSupportedVersionAndroid = () => this.read('min_supported_version_android');
  getMinSupportedVersion = () =>
    Platform.OS === 'ios' ? this.getMinSupportedVersionIOS() : this.getMinSupportedVersionAndroid();
  getVoiceSynthesisPointsCost = () => this.read('voice_synthesis_points_cost');
  getImageGenerationPointsCost = () => this.read('image_generation_points_cost');
  getSceneImageGenerationPointsCost = () => this.read('scene_image_generation_points_cost');
  getSceneImageMinInteractions = () => this.read('scene_image_min_interactions');
  getExpressionModeMinInteractions = () => this.read('expression_mode_min_interactions');
  getVoiceClonePointsCost = () => this.read('voice_clone_points_cost');
  getPrivacyPolicyUpdateVersion = () => this.read('privacy_policy_update_version');
  isPrivacyPolicyUpdateEnabled = () => this.read('privacy_policy_update_enabled');

  /** Each as JSON, the most urgent first; empty where there is none. */
  getAnnouncements = () =>
    [1, 2, 3, 4].map((place) => getString(this.config, `speaker_list_announcement_${place}`));

  getPrivacyPolicyUpdateInfo(): PrivacyPolicyUpdateInfo {
    return { enabled: this.isPrivacyPolicyUpdateEnabled(), version: this.getPrivacyPolicyUpdateVersion() };
  }

  /** A video is never free: a price of 0 counts as not set. */
  getSceneVideoCost = (resolution: string, duration: number) =>
    calculateSceneVideoCost(
      {
        baseCost: this.read('chat_scene_video_base_cost') || DEFAULT_SCENE_VIDEO_PRICING.baseCost,
        hdSurcharge: this.read('chat_scene_video_1080p_surcharge') || DEFAULT_SCENE_VIDEO_PRICING.hdSurcharge,
        longSurcharge:
          this.read('chat_scene_video_10s_surcharge') || DEFAULT_SCENE_VIDEO_PRICING.longSurcharge,
      },
      resolution,
      duration,
    );

  private read<Name extends keyof RemoteValues>(name: Name): RemoteValues[Name] {
    const kind = typeof REMOTE_DEFAULTS[name] as keyof typeof READERS;
    return READERS[kind](this.config, name) as RemoteValues[Name];
  }
}
