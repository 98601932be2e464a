import { setUserId, type Analytics } from 'firebase/analytics';

export { getAnalytics, logEvent, setUserId, setUserProperties } from 'firebase/analytics';

/** A browser keeps nothing but whom the events belong to. */
export const resetAnalyticsData = (analytics: Analytics) => setUserId(analytics, null);
