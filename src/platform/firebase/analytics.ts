import './app';

import type { FirebaseApp } from 'firebase/app';
import type { Analytics } from 'firebase/analytics';

const side: {
  getAnalytics(app?: FirebaseApp): Analytics;
  logEvent(analytics: Analytics, name: string, parameters?: Record<string, unknown>): void | Promise<void>;
  setUserId(analytics: Analytics, id: string | null): void | Promise<void>;
  setUserProperties(analytics: Analytics, properties: Record<string, string | null>): void | Promise<void>;
  /** Forgets what the SDK keeps about this device. */
  resetAnalyticsData(analytics: Analytics): void | Promise<void>;
} =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? require('./sdk/analytics')
    : require('@/backend/engine/analytics');

export const { getAnalytics, logEvent, resetAnalyticsData, setUserId, setUserProperties } = side;
export type { Analytics } from 'firebase/analytics';
