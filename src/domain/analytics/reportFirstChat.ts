import { deviceStorage } from '@/platform/deviceStorage';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { logger } from '@/services/shared/logger';

const SENT = 'af_first_chat_event_sent';

let isReported = false;

/** Tells where installations come from that this one has led to a talk: once, for all its users. Never fails. */
export async function notifyFirstChatDelivered(): Promise<void> {
  if (isReported) return;
  // At once: the next reply may come before the device has answered.
  isReported = true;
  try {
    if (await deviceStorage.getItem(SENT)) return;
    await deviceStorage.setItem(SENT, 'true');
    await AppsFlyerService.getInstance().logEvent('first_chat', { platform: 'android' });
  } catch (error) {
    logger.warn('FIRST_CHAT_NOT_REPORTED', error);
  }
}
