import { deviceStorage } from '@/platform/deviceStorage';
import { askForReview, canAskForReview } from '@/platform/storeReview';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { hasSupport } from '@/services/inquiry/supportHub';
import { logger } from '@/services/shared/logger';

const OFFERS = 'reviewRequestCount';
const LAST_LAUNCH = 'lastReviewLaunchCount';

/** The survey comes first at this launch, then after so many more, and only so often. */
const FIRST_LAUNCH = 5;
const LAUNCHES_BETWEEN = 10;
const MAX_OFFERS = 8;

const decisions = new TaskQueue();

const readCount = (stored: string | null | undefined) => parseInt(stored ?? '', 10) || 0;

/** Praise goes to the store, and what is amiss to the support; without either, an answer would lead nowhere. */
const leadsSomewhere = async () => hasSupport() || (await canAskForReview());

/** Whether it is time to ask how the user likes the app. With a yes it counts as asked; it never fails. */
export const shouldShowReviewModal = (launchCount: number): Promise<boolean> =>
  decisions.run(OFFERS, async () => {
    try {
      const stored = Object.fromEntries(await deviceStorage.multiGet([OFFERS, LAST_LAUNCH]));
      const offers = readCount(stored[OFFERS]);
      const isDue = offers
        ? launchCount - readCount(stored[LAST_LAUNCH]) >= LAUNCHES_BETWEEN
        : launchCount >= FIRST_LAUNCH;
      if (!isDue || offers >= MAX_OFFERS || !(await leadsSomewhere())) return false;
      await deviceStorage.multiSet([
        [OFFERS, String(offers + 1)],
        [LAST_LAUNCH, String(launchCount)],
      ]);
      return true;
    } catch (error) {
      // What can't be counted would come at every launch.
      logger.error('REVIEW_COUNTERS_FAILED', error);
      return false;
    }
  });

/** Leads to the store's own question, where there is one. */
export async function requestReview(): Promise<void> {
  try {
    if (await canAskForReview()) await askForReview();
  } catch (error) {
    logger.error('REVIEW_REQUEST_FAILED', error);
  }
}
