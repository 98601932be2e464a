import { AppState, type AppStateStatus } from 'react-native';

import { logger } from './logger';

interface Entry {
  observer: (state: AppStateStatus) => unknown;
}

const entries = new Set<Entry>();
let detach: (() => void) | null = null;

async function notify(entry: Entry, state: AppStateStatus) {
  try {
    await entry.observer(state);
  } catch (error) {
    logger.error('APP_STATE_OBSERVER_FAILED', error);
  }
}

function attach() {
  let attached = true; // the platform may deliver one more event after the removal
  const subscription = AppState.addEventListener('change', (state) => {
    if (!attached) return;
    for (const entry of [...entries]) {
      if (entries.has(entry)) void notify(entry, state);
    }
  });
  return () => {
    attached = false;
    subscription.remove();
  };
}

/** Tells of the app going to the foreground or background, through one platform listener for everybody. */
export function subscribeAppState(observer: Entry['observer']): { remove(): void } {
  const entry = { observer };
  entries.add(entry);
  try {
    detach ??= attach();
  } catch (error) {
    entries.delete(entry);
    throw error;
  }
  return {
    remove() {
      if (!entries.delete(entry) || entries.size > 0) return;
      detach?.();
      detach = null;
    },
  };
}
