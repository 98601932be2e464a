import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

import { audited } from '@/services/api/audited';

const SETTINGS = '.oxlintrc.json';
const linter = resolve('node_modules/oxlint/bin/oxlint');

/** Each stands in a file of its own under src. */
const refused: [folder: string, line: string][] = [
  // Upwards, by name, relatively, later, as a type, and handed on.
  ['constants', "import '@/rules/points/salvage';"],
  ['rules/points', "import '@/services/api';"],
  ['rules/points', "import '../../content/safetyBan';"],
  ['content', "import '@/i18n';"],
  ['i18n', "import '@/theme';"],
  ['theme', "import '@/state/store';"],
  ['backend/functions', "import '@/services/api';"],
  ['platform', "import '@/services/api';"],
  ['platform', "import { getAuth } from '@/platform/firebase/auth'; getAuth();"],
  ['services/points', "import '@/domain/safety/safeFilter';"],
  ['services/points', "import '../../state/store';"],
  ['services/points', "void import('@/state/store');"],
  ['services/points', "void import('../../state/store');"],
  ['services/points', "require('@/state/store');"],
  ['services/points', "require('../../state/store');"],
  ['services/points', "import type { RootState } from '@/state/store'; export type A = RootState;"],
  ['services/points', "export * from '@/state/store';"],
  ['state', "import '@/domain/points';"],
  ['domain/points', "import '@/hooks/points';"],
  ['hooks/points', "import '@/components/shared/AppModal';"],
  ['components/points', "import '@/routes/points';"],
  // Past the door of the back end, or through it from above the services.
  ['services/points', "import '@/backend/engine/server';"],
  ['components/points', "import '@/backend/seed';"],
  ['components/points', "import { doc } from '@/platform/firebase/firestore'; doc;"],
  ['domain/points', "import { ref } from '@/platform/firebase/database'; ref;"],
  ['services/points', "import { getDoc } from '@/platform/firebase/firestore'; getDoc;"],
  ['services/points', "import { onValue as follow } from '@/platform/firebase/database'; follow;"],
  ['services/points', "import * as all from '@/platform/firebase/firestore'; all;"],
  // Libraries.
  ['domain/points', "import 'react';"],
  ['services/points', "import 'react';"],
  ['rules/points', "import 'firebase/firestore';"],
  ['services/points', "import 'expo-haptics';"],
  ['components/points', "import 'expo-audio';"],
  ['components/points', "require('expo-audio');"],
];

const allowed: typeof refused = [
  ['routes', "import '@/components/home/SpeakerListScreen';"],
  [
    'components/points',
    "import 'react'; import 'expo-router/unstable-native-tabs'; import '@/platform/haptics';",
  ],
  ['domain/points', "import '@/state/store'; import { getAuth } from '@/platform/firebase/auth'; getAuth;"],
  [
    'services/points',
    "import { doc } from '@/platform/firebase/firestore'; doc; import '@/rules/points/salvage';",
  ],
  ['services/points', "import '../api'; import './pointRepository';"],
  ['platform', "import 'expo-audio'; require('expo-haptics'); import '@/assets/fonts/latin';"],
  ['platform/firebase', "require('@/backend/engine/app'); import 'firebase/app'; import '../once';"],
  ['backend/functions', "import '@/platform/once'; import '../engine/types'; import '@/content/safetyBan';"],
];

const folder = mkdtempSync(join(tmpdir(), 'layers-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** What the linter says of each file. */
let complaints: Record<string, string[]>;

function plant(path: string, text: string) {
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), text);
}

beforeAll(async () => {
  cpSync(SETTINGS, join(folder, SETTINGS));
  refused.forEach(([place, line], index) => plant(`src/${place}/refused${index}.ts`, line));
  allowed.forEach(([place, line], index) => plant(`src/${place}/allowed${index}.ts`, line));
  plant('src/rules/a.ts', "import { b } from './b'; export const a = () => b;");
  plant('src/rules/b.ts', "import { a } from './a'; export const b = () => a;");
  const said = await new Promise<string>((done) => {
    execFile(process.execPath, [linter, '--format=json'], { cwd: folder }, (_failure, output) =>
      done(output),
    );
  });
  complaints = {};
  for (const { filename, code } of JSON.parse(said).diagnostics) (complaints[filename] ??= []).push(code);
});

const LAYERS = /no-restricted-imports|no-require-imports/;
const complained = (path: string, rule: RegExp) => !!complaints[path]?.some((code) => rule.test(code));

test.each(refused.map(([place, line], index) => [place, line, index] as const))(
  '%s may not: %s',
  (place, _line, index) => {
    expect(complained(`src/${place}/refused${index}.ts`, LAYERS)).toBe(true);
  },
);

test('what lies below may be used', () => {
  const wrong = allowed.filter(([place], index) => complained(`src/${place}/allowed${index}.ts`, LAYERS));
  expect(wrong).toEqual([]);
});

test('two modules may not need each other', () => {
  expect(complained('src/rules/a.ts', /no-cycle/)).toBe(true);
});

test('what is refused because it has to be counted can be asked for', () => {
  const { overrides } = JSON.parse(readFileSync(SETTINGS, 'utf8'));
  const services = overrides.find(({ files }: { files: string[] }) => files[0]!.startsWith('src/services/'));
  const { paths } = services.rules['no-restricted-imports'][1];
  const names = paths.flatMap(({ importNames }: { importNames: string[] }) => importNames);
  expect(Object.keys(audited('here')).sort()).toEqual([...new Set(names)].sort());
});
