// Answers the addresses of the files that the embedded back end keeps in this browser, and keeps the app's own page and
// scripts, so that it opens without a connection. What is stored during an installation is stored compiled, which saves
// a start a quarter of its time.
const HOME = self.registration.scope;
const FOLDER = new URL('kept-files/', HOME).href;
const CACHE = 'scripts';
const scripts = new URL(self.location).searchParams.getAll('script');

// Opened as a page, a picture with a script in it would be a part of the app.
const headers = { 'Content-Security-Policy': 'sandbox' };

self.addEventListener('install', (event) => {
  self.skipWaiting();
  if (scripts.length) event.waitUntil(keepApp(event).catch(console.warn));
});
self.addEventListener('message', () => self.clients.claim());
self.addEventListener('fetch', (event) => {
  const { request } = event;
  if (request.url.startsWith(FOLDER)) event.respondWith(answer(request));
  else if (scripts.includes(request.url)) event.respondWith(openScript(request));
  else if (scripts.length && request.mode === 'navigate') event.respondWith(openPage(request));
});

async function keepApp(event) {
  // Where a browser knows them, nothing that the routes answer waits for this worker to wake.
  await event.addRoutes?.([
    ...scripts.map((urlPattern) => ({ condition: { urlPattern }, source: { cacheName: CACHE } })),
    { condition: { urlPattern: `${FOLDER}*` }, source: 'fetch-event' },
    { condition: { requestMode: 'navigate' }, source: 'race-network-and-fetch-handler' },
    { condition: { urlPattern: new URLPattern({}) }, source: 'network' },
  ]);
  const cache = await caches.open(CACHE);
  for (const { url } of await cache.keys()) if (!scripts.includes(url)) await cache.delete(url);
  await cache.addAll(scripts);
  await keepPage(cache);
}

/** Every address of the app has the same page. One that asks for other scripts is that of a newer version. */
async function keepPage(cache) {
  const page = await fetch(HOME, { cache: 'no-cache' });
  const text = await page.text();
  const asked = [...text.matchAll(/<script [^>]*src="([^"]+)"/g)].map(
    ([, source]) => new URL(source, HOME).href,
  );
  if (!page.ok || !asked.every((script) => scripts.includes(script))) return;
  // Made anew: a browser opens no answer that came from another address.
  await cache.put(HOME, new Response(text, { headers: page.headers }));
}

const findKept = async (url) => (await caches.open(CACHE)).match(url);

const openScript = async (request) => (await findKept(request.url)) ?? fetch(request);

async function openPage(request) {
  try {
    return await fetch(request);
  } catch (error) {
    const kept = await findKept(HOME);
    if (kept) return kept;
    throw error;
  }
}

async function answer(request) {
  const file = await read(decodeURIComponent(request.url.slice(FOLDER.length)));
  if (!file) return new Response('No such file', { status: 404 });
  // Players ask for parts of a file, and some play nothing when they get the whole.
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.get('range') ?? '');
  if (!range) return new Response(file, { headers: { ...headers, 'Accept-Ranges': 'bytes' } });
  const start = Number(range[1]);
  const end = Math.min(range[2] ? Number(range[2]) : Infinity, file.size - 1);
  return new Response(file.slice(start, end + 1, file.type), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${start}-${end}/${file.size}` },
  });
}

function read(name) {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('kovani-files', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore('files');
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => {
      const database = opening.result;
      const finding = database.transaction('files').objectStore('files').get(name);
      // Older versions of the app kept files as they are.
      finding.onsuccess = ({ target: { result } }) =>
        resolve(!result || result instanceof Blob ? result : new Blob([result.bytes], { type: result.type }));
      finding.onerror = () => reject(finding.error);
      database.close();
    };
  });
}
