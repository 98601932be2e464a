import type { Analytics } from 'firebase/analytics';

import { getApp } from './app';

/** Nobody reads statistics of a device of its own, so every report is taken and dropped. */
const drop = async () => {};

export const getAnalytics = (app = getApp()): Analytics => ({ app });
export const logEvent = drop;
export const setUserId = drop;
export const setUserProperties = drop;
export const resetAnalyticsData = drop;
