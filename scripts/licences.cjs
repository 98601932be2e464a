// The licences of what is shipped, for which most of them ask. The app shows them from `src/assets/licences.ts`, into
// which each build writes those of the libraries, fonts and pictures that it holds.
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { basename, dirname, join } = require('node:path');

const PLACE = /(['"])LICENCES\1/;
const PACKAGE = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+(?=[\\/])/;
const isLicence = (name) => /^(un)?(licen[cs]e|copying|notice|ofl)\b(?!.*\.[cm]?[jt]s$)/i.test(name);

const textsIn = (folder) =>
  readdirSync(folder)
    .filter(isLicence)
    .map((name) => readFileSync(join(folder, name), 'utf8').trim());

/** Some libraries only name their licence. These are its words. */
const WORDS = {
  MIT: () => `Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.`,
  // The compiler's own copy.
  'Apache-2.0': () => readFileSync(join(__dirname, '../node_modules/typescript/LICENSE'), 'utf8').trim(),
  'OFL-1.1': () =>
    readFileSync(join(__dirname, '../src/assets/fonts/OFL.txt'), 'utf8')
      .replace(/^Copyright.*\s+/, '')
      .trim(),
};

function wordsFor({ name, license, author, repository }) {
  const words = WORDS[license];
  if (!words) throw new Error(`${name} comes without a licence's words: see scripts/licences.cjs`);
  const place = (repository?.url ?? repository ?? name).replace(/^git\+|\.git$/g, '');
  const holder = author?.name ?? author ?? `the authors of ${place}`;
  return `Copyright (c) ${holder}\n\n${words()}`;
}

/** The name and the licence of what this module belongs to; nothing for the app's own. */
function licenceOf(path) {
  const [folder] = PACKAGE.exec(path) ?? [];
  if (folder) {
    const about = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
    return [about.name, textsIn(folder).join('\n\n') || wordsFor(about)];
  }
  // A file that somebody else has made has its licence beside it.
  const texts = existsSync(path) ? textsIn(dirname(path)) : [];
  return texts.length && !/\.[jt]sx?$/.test(path) ? [basename(path), texts.join('\n\n')] : [];
}

/** Each licence once, below the names of all that have it. */
function listLicences(paths) {
  const names = new Map();
  for (const path of paths) {
    const [name, text] = licenceOf(path);
    if (name) names.set(text, (names.get(text) ?? new Set()).add(name));
  }
  const bare = (name) => name.replace('@', '');
  const sort = (list) => list.sort((one, other) => (bare(one) < bare(other) ? -1 : 1));
  const byNames = new Map([...names].map(([text, those]) => [sort([...those]).join(', '), text]));
  return sort([...byNames.keys()]).map((names) => ({ names, text: byNames.get(names) }));
}

/** Goes before the bundler's own serializer, which alone is told of all modules. */
exports.withLicences = (serialize) => (entry, before, graph, options) => {
  const place = [...graph.dependencies.values()].find(({ path }) =>
    /[\\/]assets[\\/]licences\.ts$/.test(path),
  );
  if (place) {
    const { data } = place.output[0];
    const list = () =>
      JSON.stringify(listLicences([...before.map(({ path }) => path), ...graph.dependencies.keys()]));
    data.code = data.code.replace(PLACE, list);
  }
  return serialize(entry, before, graph, options);
};
