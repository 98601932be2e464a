/** Some phones tell of the reward only after the ad has closed. */
const REWARD_DELAY = 300;

type Happening = 'earned' | 'closed' | 'failed';

/** Whether an ad was seen to its reward, told when it is off the screen. One that can't be shown is a failure. */
export const followAd = (on: (happening: Happening, listener: () => void) => void): Promise<boolean> =>
  new Promise((resolve, reject) => {
    let isEarned = false;
    let isClosed = false;
    on('earned', () => {
      isEarned = true;
      if (isClosed) resolve(true);
    });
    on('closed', () => {
      isClosed = true;
      if (isEarned) resolve(true);
      else setTimeout(() => resolve(false), REWARD_DELAY);
    });
    on('failed', () => (isEarned ? resolve(true) : reject(new Error('common.error.ad.showFailed'))));
  });
