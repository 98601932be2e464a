import { readFileSync, writeFileSync } from 'node:fs';

/** What the file says. `npm test -- unit WORDS --write` first puts into it what was found. */
export function readWritten(file: string, found: Record<string, string>): Record<string, string> {
  if (process.env.WRITE_FOUND) writeFileSync(file, `${JSON.stringify(found, null, 2)}\n`);
  return JSON.parse(readFileSync(file, 'utf8')) as Record<string, string>;
}
