import { once } from './once';

/** The folder of the site that the app is in. */
export const HOME = `${process.env.EXPO_BASE_URL ?? ''}/`;

/**
 * The address names the scripts that the worker is to keep. A browser installs it anew when that changes: after a new
 * version of the app, or when this start took scripts that the worker lacks.
 */
function workerAddress(installed: string | undefined): string {
  if (process.env.NODE_ENV !== 'production') return `${HOME}worker.js`;
  const loaded = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
    // Of one that was on its way before it might run, Firefox knows only the link.
    .filter(({ initiatorType, name }) => /^(script|link)$/.test(initiatorType) && name.endsWith('.js'))
    .filter(({ name }) => name.startsWith(location.origin))
    .map(({ name }) => name);
  const kept = installed ? new URL(installed).searchParams.getAll('script') : [];
  if (installed && loaded.every((script) => kept.includes(script))) return installed;
  return `${HOME}worker.js?${new URLSearchParams([...new Set(loaded)].map((script) => ['script', script]))}`;
}

/** Whether `public/worker.js` is at work for this page. */
export const browserWorker = once(async (): Promise<boolean> => {
  const workers = navigator.serviceWorker as ServiceWorkerContainer | undefined;
  if (!workers) return false;
  try {
    const installed = await workers.getRegistration(HOME);
    await workers.register(workerAddress(installed?.active?.scriptURL));
  } catch {
    return false;
  }
  const { active } = await workers.ready;
  if (!workers.controller) {
    await new Promise((resolve) => {
      workers.addEventListener('controllerchange', resolve, { once: true });
      active!.postMessage('take over');
    });
  }
  return true;
});
