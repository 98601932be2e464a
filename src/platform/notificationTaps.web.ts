import type * as Phone from './notificationTaps';

// Nobody sends notifications to a browser.
export const onNotificationTap: typeof Phone.onNotificationTap = () => () => {};
export const lastNotificationTap: typeof Phone.lastNotificationTap = () => null;
export const clearNotificationTap: typeof Phone.clearNotificationTap = () => {};
