export interface LaunchInfo {
  isFirstLaunch: boolean;
  launchCount: number;
  hasCompletedOnboarding: boolean;
}
