import { deviceStorage, storedAtHand } from '@/platform/deviceStorage';
import type { LaunchInfo } from '@/rules/shell/launchInfo';
import { logger } from '@/services/shared/logger';

const LAUNCH_KEY = 'hasLaunched';
const LAUNCH_COUNT_KEY = 'app_launch_count';
const ONBOARDING_COMPLETED_KEY = 'hasCompletedOnboarding';

const TRIAL_BEGUN_KEY = 'hasBegunTrial';

const KEYS = [LAUNCH_KEY, LAUNCH_COUNT_KEY, ONBOARDING_COMPLETED_KEY, TRIAL_BEGUN_KEY];

const readTrial = () => deviceStorage.getItem(TRIAL_BEGUN_KEY).catch(() => null);

const readCount = (stored: string | null | undefined) => parseInt(stored ?? '', 10) || 0;

/** Counts the app's launches on this device, whoever is signed in. */
export class FirstLaunchService {
  private static instance?: FirstLaunchService;

  static getInstance(): FirstLaunchService {
    return (this.instance ??= new FirstLaunchService());
  }

  /** Until the onboarding is completed, every launch is a first one. */
  async checkFirstLaunch(): Promise<LaunchInfo> {
    try {
      const stored = Object.fromEntries(await deviceStorage.multiGet(KEYS));
      if (stored[LAUNCH_KEY] !== null) {
        return {
          isFirstLaunch: false,
          launchCount: readCount(stored[LAUNCH_COUNT_KEY]),
          hasCompletedOnboarding: stored[ONBOARDING_COMPLETED_KEY] === 'true',
        };
      }
      await this.initializeFirstLaunch();
      return { isFirstLaunch: true, launchCount: 1, hasCompletedOnboarding: false };
    } catch (error) {
      logger.error('LAUNCH_INFO_READ_FAILED', error);
      return { isFirstLaunch: false, launchCount: 1, hasCompletedOnboarding: false };
    }
  }

  async initializeFirstLaunch(): Promise<void> {
    await deviceStorage.multiSet([
      [LAUNCH_COUNT_KEY, '1'],
      [ONBOARDING_COMPLETED_KEY, 'false'],
    ]);
  }

  async markOnboardingCompleted(): Promise<void> {
    try {
      await deviceStorage.multiSet([
        [LAUNCH_KEY, 'true'],
        [ONBOARDING_COMPLETED_KEY, 'true'],
      ]);
    } catch (error) {
      console.error('The end of the onboarding could not be stored:', error);
    }
  }

  /** Also true when the device can't tell: nobody is led through the onboarding twice by mistake. */
  async hasCompletedOnboarding(): Promise<boolean> {
    try {
      return (await deviceStorage.getItem(ONBOARDING_COMPLETED_KEY)) === 'true';
    } catch {
      return true;
    }
  }

  /** Whoever has got as far as the chat that ends the onboarding, at this address, isn't led through it again. */
  markTrialBegun(address: string): Promise<void> {
    return attempt(() => deviceStorage.setItem(TRIAL_BEGUN_KEY, address));
  }

  /** Where that chat is, until its user goes on from there; null without one. */
  async findTrial(): Promise<string | null> {
    if (await this.hasCompletedOnboarding()) return null;
    const address = await readTrial();
    // Older versions have only noted that there is one.
    return address?.startsWith('/') ? address : null;
  }

  /** The same as far as it can be told without waiting. */
  hasSurelyCompletedOnboarding = (): boolean => storedAtHand(ONBOARDING_COMPLETED_KEY) === 'true';

  async needsOnboarding(): Promise<boolean> {
    return !(await this.hasCompletedOnboarding()) && !(await readTrial());
  }

  async getLaunchCount(): Promise<number> {
    try {
      return readCount(await deviceStorage.getItem(LAUNCH_COUNT_KEY));
    } catch {
      return 0;
    }
  }

  async incrementLaunchCount(): Promise<number> {
    let launchCount = 1;
    await attempt(async () => {
      // A count that can't be read is not written over.
      launchCount += readCount(await deviceStorage.getItem(LAUNCH_COUNT_KEY));
      await deviceStorage.setItem(LAUNCH_COUNT_KEY, String(launchCount));
    });
    return launchCount;
  }

  setLaunchCount(launchCount: number): Promise<void> {
    return attempt(() => deviceStorage.setItem(LAUNCH_COUNT_KEY, String(launchCount)));
  }

  resetLaunchCount(): Promise<void> {
    return this.setLaunchCount(0);
  }

  resetToFirstLaunch(): Promise<void> {
    return attempt(() => deviceStorage.multiRemove(KEYS));
  }
}

async function attempt(change: () => Promise<void>): Promise<void> {
  try {
    await change();
  } catch (error) {
    logger.error('LAUNCH_COUNTERS_WRITE_FAILED', error);
  }
}
