import { HOME } from './browserWorker';

/** Names the scripts of the version for which this tab was last loaded anew. */
const FOLLOWED = 'kovani:followed-version';

declare global {
  /** How the bundler's `import()` loads what a part consists of. */
  var __loadBundleAsync: (scripts: string | string[]) => Promise<void>;
}

/** Nobody waits yet for what is being asked for in this very step. */
let isAhead = false;
let isLeaving = false;

function askAhead(load: () => Promise<unknown>): Promise<unknown> {
  isAhead = true;
  try {
    return load();
  } finally {
    isAhead = false;
  }
}

export async function loadAhead(load: () => Promise<unknown>): Promise<void> {
  try {
    await askAhead(load);
  } catch {
    // Whoever needs it asks again.
  }
}

/** Has a script on its way before it may run. */
function fetchScript(script: string): void {
  const link = document.createElement('link');
  document.head.append(Object.assign(link, { rel: 'preload', as: 'script', href: script }));
}

/**
 * Call it before the first part is asked for. A part can consist of several scripts, and a new version of the app takes
 * away those of the last one: a page that still needs them gives way to it.
 */
export function followVersions(): void {
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = async (scripts) => {
    const isAwaited = !isAhead;
    const [own, ...shared] = [scripts].flat() as [string, ...string[]];
    try {
      if (shared.length) fetchScript(own);
      // Asked for again while something that it needs is still missing, a part would fail for good.
      await Promise.all(shared.map((script) => load(script)));
      // Browsers take what they couldn't fetch in advance for the answer, once.
      await load(own).catch(() => load(own));
    } catch (error) {
      if (!isAwaited || !(await isOutdated())) throw error;
      location.reload();
      // Until then whoever waits goes on waiting.
      await new Promise(() => {});
    }
  };
}

/** Whether the app's page names other scripts by now. Not again after a reload for them, which then hasn't helped. */
async function isOutdated(): Promise<boolean> {
  try {
    const page = await (await fetch(HOME, { cache: 'no-store' })).text();
    const named = [...page.matchAll(/<script src="([^"]*\/_expo\/static\/[^"]+)"/g)].map(
      ([, script]) => script!,
    );
    const own = [...document.scripts].flatMap((script) => script.getAttribute('src') ?? []);
    const version = named.join();
    if (!version || named.every((script) => own.includes(script))) return false;
    isLeaving ||= sessionStorage.getItem(FOLLOWED) !== version;
    sessionStorage.setItem(FOLLOWED, version);
    return isLeaving;
  } catch {
    // Without a connection, nobody knows.
    return false;
  }
}
