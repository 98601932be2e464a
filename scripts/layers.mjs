// node scripts/layers.mjs     writes .oxlintrc.json anew, after a change of this table
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { format, resolveConfig } from 'prettier';

import { root } from './setup.mjs';

const SETTINGS = join(root, '.oxlintrc.json');

const REACT = ['react', 'react-native'];
const SCREEN = [...REACT, 'expo-router', 'react-redux', '@tanstack/react-query'];
const DRAWING = [
  '@gorhom/bottom-sheet',
  'phosphor-react-native',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-svg',
];

/** One module there for each facility. */
const ANY = 'any';

const SIGN_IN = ['platform/firebase/auth'];

/**
 * The folders of `src`, from top to bottom. Each may import those below it and these libraries. `door` names the
 * modules of `platform/firebase` that a folder may use, which are all to the services; nobody but that folder reaches
 * the embedded back end.
 */
const LAYERS = {
  routes: { libraries: SCREEN },
  components: { libraries: [...SCREEN, ...DRAWING, 'redux-persist'] },
  hooks: { libraries: [...SCREEN, ...DRAWING], door: SIGN_IN },
  domain: { libraries: ['@reduxjs/toolkit'], door: SIGN_IN },
  state: { libraries: ['@reduxjs/toolkit', '@tanstack/react-query', 'react-redux', 'redux-persist'] },
  services: { libraries: ['react-native'], door: ['platform/firebase'] },
  'platform/firebase': { libraries: ['firebase', '@react-native-firebase'] },
  backend: { libraries: ['firebase', 'minisearch'] },
  theme: { libraries: [...REACT, 'expo-router'] },
  i18n: { libraries: ['react', 'i18next'] },
  platform: { libraries: ANY },
  assets: { libraries: ['react', 'react-native-svg', 'pretendard', 'pretendard-jp'] },
  content: { libraries: [] },
  rules: { libraries: [] },
  constants: { libraries: [] },
};

/** Asked through `audited`, so that they count. */
const AUDITED = {
  firestore: [
    'addDoc',
    'deleteDoc',
    'getCountFromServer',
    'getDoc',
    'getDocFromServer',
    'getDocs',
    'getDocsFromServer',
    'onSnapshot',
    'runTransaction',
    'setDoc',
    'updateDoc',
    'writeBatch',
  ],
  database: [
    'get',
    'onChildAdded',
    'onChildChanged',
    'onChildMoved',
    'onChildRemoved',
    'onValue',
    'push',
    'remove',
    'runTransaction',
    'set',
    'update',
  ],
  storage: ['getDownloadURL', 'uploadString'],
};

const names = Object.keys(LAYERS);
const folders = [...new Set(names.map((name) => name.split('/')[0]))].join('|');

const allow = (modules) => modules.flatMap((name) => [`!${name}`, `!${name}/**`]);

/** The folders that this one may use, itself included. */
function reachedFrom(layer) {
  const below = names.slice(names.indexOf(layer)).filter((name) => name !== 'platform/firebase');
  return below.filter((name) => name !== 'backend' || layer === 'backend' || layer === 'platform/firebase');
}

function rulesOf(layer) {
  const { libraries, door = [] } = LAYERS[layer];
  const reached = reachedFrom(layer);
  const anyLibrary = libraries === ANY;
  const refused = [
    anyLibrary ? '@/**' : '*',
    // What comes later holds over what came before.
    ...allow(['.', '..', ...reached.map((name) => `@/${name}`), ...(anyLibrary ? [] : libraries)]),
    ...(reached.includes('platform') && layer !== 'platform/firebase' ? ['@/platform/firebase/**'] : []),
    ...allow(door.map((name) => `@/${name}`)),
  ];
  const patterns = [
    { regex: `^(\\./)?(\\.\\./)+(${folders})(/|$)`, message: 'Another folder of src is named by @/' },
    { group: refused, message: `Not from ${layer}: see the table in scripts/layers.mjs` },
  ];
  const paths = Object.entries(AUDITED).map(([module, importNames]) => ({
    name: `@/platform/firebase/${module}`,
    importNames,
    message: "It is counted when asked through audited('the calling place')",
  }));
  const required = [
    '^\\./',
    `^@/(${reached.join('|')})/`,
    ...(anyLibrary ? ['^@?[a-z]'] : libraries.map((name) => `^${name}/`)),
  ];
  return {
    'no-restricted-imports': ['error', layer === 'services' ? { paths, patterns } : { patterns }],
    'typescript/no-require-imports': ['error', { allow: required }],
  };
}

const settings = {
  plugins: ['typescript', 'react', 'import', 'jest'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': 'error',
    'react-hooks/exhaustive-deps': 'error',
    'react-hooks/rules-of-hooks': 'error',
  },
  ignorePatterns: ['node_modules', 'dist*', '.expo', 'android', 'ios'],
  // The last one that fits a file decides, so `platform/firebase` comes behind `platform`.
  overrides: names
    .toReversed()
    .map((layer) => ({ files: [`src/${layer}/**/*.{ts,tsx}`], rules: rulesOf(layer) })),
};

const written = async () =>
  format(JSON.stringify(settings), { ...(await resolveConfig(SETTINGS)), parser: 'json' });

/** Fails when the lint settings don't say what the table says. */
export async function checkLintSettings() {
  if (readFileSync(SETTINGS, 'utf8') !== (await written())) {
    throw new Error('.oxlintrc.json is written by `node scripts/layers.mjs`, and no longer fits its table.');
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) writeFileSync(SETTINGS, await written());
