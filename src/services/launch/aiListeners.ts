import { isStorageFailure } from '@/platform/storageFailure';
import type { AiListeners } from '@/rules/launch/functions';
import { isModelHere, patienceWith } from '@/rules/launch/listeners';
import { ApiError, callFunction } from '@/services/api';

const anybody = { isCurrent: () => true };

let latest: AiListeners = { isHosted: true };

/** Who gets what the user gives to the AI features. */
export async function readAiListeners(): Promise<AiListeners> {
  try {
    return (latest = await callFunction(anybody, 'onCallReadAiListeners'));
  } catch (error) {
    // A full device is no hosted back end. One without this function fails in one way or another: its services are those
    // that the consent names by itself.
    if (!isStorageFailure(error) && !(error instanceof ApiError && error.status === 'functions/unavailable'))
      return { isHosted: true };
    throw error;
  }
}

export async function agreeToAiListeners(listeners: AiListeners): Promise<void> {
  await callFunction(anybody, 'onCallAgreeToAiListeners', listeners);
}

/** Whether a language model on the user's own computer speaks, where that may take long. */
export const isModelOnThisComputer = (): boolean => !latest.isHosted && isModelHere(latest);

/** The time to wait for an answer of the AI features, which usually is `limit`. */
export const timeForAnswer = (limit: number): number =>
  latest.isHosted ? limit : limit * patienceWith(latest);
