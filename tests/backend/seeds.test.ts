import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Server } from '@/backend/functions/types';
import type { Seed } from '@/backend/seed';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { applyDebugLanguageOverride } from '@/i18n/deviceLanguage';

import { readWritten } from '../helpers/written';

const src = join(__dirname, '../../src');

function picturesOf(area: string): Buffer[] {
  const folder = join(src, 'assets', area);
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const pictures = names.filter((name) => name.endsWith('.webp')).sort();
  return pictures.map((name) => readFileSync(join(folder, name)));
}

/** Four bytes of everything that the seed writes, on a device that has nothing yet. */
async function versionOf(area: string, pictures: Buffer[] = []) {
  const digest = createHash('sha256');
  const set = (...written: unknown[]) => void digest.update(JSON.stringify(written));
  const change = { documents: { set, list: () => [] }, tree: { set } };
  const server = { now: () => 0, change: async (work: (given: typeof change) => void) => work(change) };
  const { seed } = require(join(src, 'backend/seed', area)) as { seed: Seed };
  await seed(server as unknown as Server);
  pictures.forEach((picture) => digest.update(picture));
  return digest.digest('hex').slice(0, 8);
}

test('devices get what has changed in the first data, after `npm test -- unit seeds --write`', async () => {
  // The addresses of pictures change with them, and tests bundle none.
  const [portraits, scenes] = [picturesOf('characters'), picturesOf('dramas')];
  const versions: Record<string, string> = {
    characters: await versionOf('characters', portraits),
    gifts: await versionOf('gifts'),
    speakers: await versionOf('speakers'),
  };
  for (const language of SUPPORTED_LANGUAGES) {
    applyDebugLanguageOverride(language);
    versions[`dramas ${language}`] = await versionOf('dramas', scenes);
  }
  applyDebugLanguageOverride(null);
  expect(readWritten(join(src, 'backend/seed/versions.json'), versions)).toEqual(versions);
});
