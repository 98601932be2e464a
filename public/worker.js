// Answers the addresses of the files that the embedded back end keeps in this browser, and keeps the app's own scripts:
// what is stored during an installation is stored compiled, which saves a start a quarter of its time.
const FOLDER = new URL('kept-files/', self.registration.scope).href;

// Opened as a page, a picture with a script in it would be a part of the app.
const headers = { 'Content-Security-Policy': 'sandbox' };

self.addEventListener('install', (event) => {
  self.skipWaiting();
  // Where a browser knows no routes, each request would wait for the worker to wake.
  if (event.addRoutes) event.waitUntil(keepScripts(event).catch(console.warn));
});
self.addEventListener('message', () => self.clients.claim());
self.addEventListener('fetch', (event) => {
  if (event.request.url.startsWith(FOLDER)) event.respondWith(answer(event.request));
});

async function keepScripts(event) {
  const scripts = new URL(self.location).searchParams.getAll('script');
  const cacheName = 'scripts';
  await event.addRoutes([
    ...scripts.map((urlPattern) => ({ condition: { urlPattern }, source: { cacheName } })),
    { condition: { urlPattern: `${FOLDER}*` }, source: 'fetch-event' },
    { condition: { urlPattern: new URLPattern({}) }, source: 'network' },
  ]);
  const cache = await caches.open(cacheName);
  for (const { url } of await cache.keys()) if (!scripts.includes(url)) await cache.delete(url);
  await cache.addAll(scripts);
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
      finding.onsuccess = () => resolve(finding.result);
      finding.onerror = () => reject(finding.error);
      database.close();
    };
  });
}
