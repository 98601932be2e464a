import { isCount } from '@/rules/shared/values';

/** How one user uses the app, as the device keeps it. Days are the device's own, as YYYY-MM-DD. */
export interface UserEngagementData {
  firstOpenDate: string | null;
  totalSessions: number;
  activeDays: string[];
  lastActiveDate: string | null;
  totalChatMessages: number;
  totalVoiceGenerations: number;
  totalImageGenerations: number;
  totalGiftsSent: number;
  lastFeatureUsed: string | null;
  lastUninstallStateRecordedDate: string | null;
}

const DAY = 24 * 60 * 60 * 1000;

const text = (value: unknown) => (typeof value === 'string' ? value : null);
const count = (value: unknown) => (isCount(value) ? Math.floor(value) : 0);

/** Takes what is sound of a stored record. */
export function readEngagement(stored: unknown): UserEngagementData {
  const data = (stored ?? {}) as Record<string, unknown>;
  const days = Array.isArray(data.activeDays) ? data.activeDays : [];
  return {
    firstOpenDate: text(data.firstOpenDate),
    totalSessions: count(data.totalSessions),
    activeDays: [...new Set(days.filter((day) => typeof day === 'string'))],
    lastActiveDate: text(data.lastActiveDate),
    totalChatMessages: count(data.totalChatMessages),
    totalVoiceGenerations: count(data.totalVoiceGenerations),
    totalImageGenerations: count(data.totalImageGenerations),
    totalGiftsSent: count(data.totalGiftsSent),
    lastFeatureUsed: text(data.lastFeatureUsed),
    lastUninstallStateRecordedDate: text(data.lastUninstallStateRecordedDate),
  };
}

/** Whole days; a day without a time counts from its midnight in UTC. */
function daysSince(date: string | null): number {
  const passed = Math.floor((Date.now() - Date.parse(date ?? '')) / DAY);
  return passed > 0 ? passed : 0;
}

export type EngagementSummary = ReturnType<typeof summarizeEngagement>;

export const summarizeEngagement = (data: UserEngagementData) => ({
  daysSinceFirstOpen: daysSince(data.firstOpenDate),
  totalSessions: data.totalSessions,
  daysActive: data.activeDays.length,
  daysSinceLastActive: daysSince(data.lastActiveDate),
  totalChatMessages: data.totalChatMessages,
  totalVoiceGenerations: data.totalVoiceGenerations,
  totalImageGenerations: data.totalImageGenerations,
  totalGiftsSent: data.totalGiftsSent,
  lastFeatureUsed: data.lastFeatureUsed,
});

export interface EngagementRisk {
  riskFactors: ('inactive_7days' | 'low_engagement' | 'no_chat_activity')[];
  riskLevel: 'low' | 'medium' | 'high';
}

/** How likely it is that the user gives up the app. */
export function evaluateEngagementRisk({
  daysSinceFirstOpen,
  daysSinceLastActive,
  totalSessions,
  totalChatMessages,
}: Pick<
  EngagementSummary,
  'daysSinceFirstOpen' | 'daysSinceLastActive' | 'totalSessions' | 'totalChatMessages'
>): EngagementRisk {
  const riskFactors: EngagementRisk['riskFactors'] = [];
  if (daysSinceLastActive >= 7) riskFactors.push('inactive_7days');
  if (daysSinceFirstOpen <= 3 && totalSessions <= 1) riskFactors.push('low_engagement');
  if (totalChatMessages === 0 && daysSinceFirstOpen >= 1) riskFactors.push('no_chat_activity');
  if (riskFactors.length > 1 || daysSinceLastActive >= 14) return { riskFactors, riskLevel: 'high' };
  return { riskFactors, riskLevel: riskFactors.length ? 'medium' : 'low' };
}
