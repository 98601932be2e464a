// Serves a built web app as a host would: packed text, and the app's one page for each of its addresses.
// node scripts/serve.mjs FOLDER PORT
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';

import { answerAi, describeAi, readSettings } from './ai.mjs';
import { endWithTests } from './setup.mjs';

const [folder = 'dist', port = '4173'] = process.argv.slice(2);
const base = resolve(folder);
const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
};
const packed = new Map();

/** Packs a text, and one that no other build changes only once. The level is the one that hosts use meanwhile. */
function pack(file, bytes, isLasting) {
  const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };
  const packing = packed.get(file) ?? promisify(brotliCompress)(bytes, options);
  if (isLasting) packed.set(file, packing);
  return packing;
}

endWithTests();
readSettings();
const server = createServer(async (request, response) => {
  try {
    if (await answerAi(request, response)) return;
    const path = decodeURIComponent(new URL(request.url, 'http://localhost').pathname);
    const isPage = extname(path) === '';
    const file = isPage ? join(base, 'index.html') : join(base, path);
    if (!file.startsWith(base + sep)) throw new Error('outside the folder');
    const bytes = await readFile(file);
    const isLasting = /^\/(_expo\/static|assets)\//.test(path);
    const type = types[extname(file)] ?? 'application/octet-stream';
    const isText = /text|json|svg/.test(type) && /\bbr\b/.test(request.headers['accept-encoding'] ?? '');
    const body = isText ? await pack(file, bytes, isLasting) : bytes;
    response.writeHead(200, {
      'Content-Type': type,
      'Cache-Control': isLasting ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(isText && { 'Content-Encoding': 'br' }),
    });
    response.end(body);
  } catch {
    response.writeHead(404).end('Not found');
  }
}).listen(Number(port), '127.0.0.1', async () => {
  console.log(`Serving ${base} at http://127.0.0.1:${server.address().port}`);
  console.log(await describeAi());
});
