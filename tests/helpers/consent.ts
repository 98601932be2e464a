import { getDueConsent, markAsAgreedTo } from '@/services/launch/aiConsent';

/** The user has agreed to whoever hears them here. */
export async function agreeToListeners(): Promise<void> {
  const due = await getDueConsent();
  if (due) await markAsAgreedTo(due.version);
}
