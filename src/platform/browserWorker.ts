import { once } from './once';

/** The folder of the site that the app is in. */
export const HOME = `${process.env.EXPO_BASE_URL ?? ''}/`;

/** A new version of the app has other scripts, and so another address that the browser installs anew. */
function workerAddress(): string {
  const isBuilt = process.env.NODE_ENV === 'production';
  const scripts = isBuilt ? [...document.querySelectorAll<HTMLScriptElement>('script[defer]')] : [];
  return `${HOME}worker.js?${new URLSearchParams(scripts.map(({ src }) => ['script', src]))}`;
}

/** Whether `public/worker.js` is at work for this page. */
export const browserWorker = once(async (): Promise<boolean> => {
  const workers = navigator.serviceWorker as ServiceWorkerContainer | undefined;
  if (!workers) return false;
  try {
    await workers.register(workerAddress());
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
