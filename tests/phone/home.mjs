import { mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { runInThisContext } from 'node:vm';

import { root } from '../../scripts/setup.mjs';

/** SQLite itself, which Expo ships for browsers. */
async function loadSqlite() {
  const folder = join(root, 'node_modules/expo-sqlite/web/wa-sqlite');
  const { Factory } = await import(pathToFileURL(join(folder, 'sqlite-api.js')));
  const load = runInThisContext(
    `(() => { ${readFileSync(join(folder, 'wa-sqlite.js'))}; return Module; })()`,
  );
  return Factory(await load({ wasmBinary: readFileSync(join(folder, 'wa-sqlite.wasm')) }));
}

/** What outlasts the app: its files, its database and its settings. */
export async function createHome() {
  const sqlite = await loadSqlite();
  const folder = mkdtempSync(join(tmpdir(), 'kovani-phone-'));
  for (const name of ['documents', 'cache']) mkdirSync(join(folder, name));
  const address = (name) => `${pathToFileURL(join(folder, name))}/`;
  return {
    sqlite,
    database: await sqlite.open_v2(':memory:'),
    documents: address('documents'),
    cache: address('cache'),
    settings: new Map(),
    secrets: new Map(),
    remove: () => rmSync(folder, { recursive: true, force: true }),
  };
}
