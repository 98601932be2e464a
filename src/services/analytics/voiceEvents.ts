import { posthog } from '@/platform/productAnalytics';
import type { AccountScope } from '@/services/account/accountScope';

import { UserEngagementService } from './userEngagement';

/** Who has made the voice: the chat's own function with its reply, or one that the app has asked for it. */
export type VoicePath = 'server' | 'client';

export interface VoiceEvent {
  speakerId?: string;
  speakerStyleId?: number | string;
  conversationMode?: string;
  isTrial?: boolean;
}

const describe = (path: VoicePath, event: VoiceEvent) => ({
  speaker_id: event.speakerId,
  speaker_style_id: event.speakerStyleId,
  conversation_mode: event.conversationMode,
  is_trial: event.isTrial,
  path,
});

export function trackVoiceGenerated(account: AccountScope, path: VoicePath, event: VoiceEvent): void {
  void posthog.capture('voice_generated', describe(path, event));
  void UserEngagementService.getInstance().incrementFeatureUsage(account, 'voice_generation');
}

export function trackVoiceGenerationFailed(path: VoicePath, event: VoiceEvent & { error?: unknown }): void {
  const { error } = event;
  const message = error instanceof Error ? error.message : (error ?? undefined) && String(error);
  void posthog.capture('voice_generation_failed', { ...describe(path, event), error_message: message });
}
