import type { AiListeners } from '@/rules/launch/functions';
import { ApiError, callFunction } from '@/services/api';

const anybody = { isCurrent: () => true };

/** Who gets what the user gives to the AI features. */
export async function readAiListeners(): Promise<AiListeners> {
  try {
    return await callFunction(anybody, 'onCallReadAiListeners');
  } catch (error) {
    // One without this function fails in one way or another: its services are those that the consent names by itself.
    if (!(error instanceof ApiError && error.status === 'functions/unavailable')) return { isHosted: true };
    throw error;
  }
}

export async function agreeToAiListeners(listeners: AiListeners): Promise<void> {
  await callFunction(anybody, 'onCallAgreeToAiListeners', listeners);
}
