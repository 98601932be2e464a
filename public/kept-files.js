// Answers the addresses of the files that the embedded back end keeps in this browser.
const FOLDER = new URL('kept-files/', self.registration.scope).href;

// Opened as a page, a picture with a script in it would be a part of the app.
const headers = { 'Content-Security-Policy': 'sandbox' };

self.addEventListener('install', () => self.skipWaiting());
self.addEventListener('message', () => self.clients.claim());
self.addEventListener('fetch', (event) => {
  if (event.request.url.startsWith(FOLDER)) event.respondWith(answer(event.request));
});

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
