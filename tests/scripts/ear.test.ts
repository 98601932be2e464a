import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';

import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { heardAs, loadEar } from '@/rules/hearing/ear';

const LANGUAGES = [...new Set(SUPPORTED_LANGUAGES.map(heardAs))];

const fingerprintsOf = (name: string, languages: readonly string[]): unknown => {
  const print = `
    import { ${name} } from './scripts/ear/examples.mjs';
    console.log(JSON.stringify(${JSON.stringify(languages)}.map(${name})));
  `;
  return JSON.parse(
    execFileSync(process.execPath, ['--input-type=module', '-e', print], { encoding: 'utf8' }),
  );
};

const learned = (folder: string, languages: readonly string[]) =>
  languages.map(
    (language) => JSON.parse(readFileSync(`src/${folder}/${language}.json`, 'utf8')).examples as string,
  );

test('what the ear has learned belongs to its examples: if not, run scripts/ear/train.mjs', () => {
  const examples = fingerprintsOf('fingerprintOf', LANGUAGES);
  expect(learned('rules/hearing/danger', LANGUAGES)).toEqual(examples);
  expect(learned('backend/ai/companion/kinds', LANGUAGES)).toEqual(examples);
});

test('what was learned of exchanges belongs to them: if not, run scripts/ear/exchanges.mjs', () => {
  const languages = readdirSync('scripts/ear/exchanges').map((name) => name.replace('.txt', ''));
  const examples = fingerprintsOf('fingerprintOfExchanges', languages);
  expect(learned('backend/ai/companion/exchanges', languages)).toEqual(examples);
});

test.each(LANGUAGES)('in %s it reads a message as it did when it learned', async (language) => {
  const { hearDanger } = await loadEar(language);
  const shareHeard = (file: string) => {
    const lines = readFileSync(`scripts/ear/examples/${language}/${file}.txt`, 'utf8').split('\n');
    const sentences = lines.filter((line, index) => line && !line.startsWith('==') && index % 10 === 0);
    const heard = sentences.filter((text) => ['surely', 'maybe'].includes(hearDanger(text).isDanger));
    return heard.length / sentences.length;
  };
  expect(shareHeard('danger')).toBeGreaterThan(0.75);
  expect(shareHeard('alike')).toBeLessThan(0.1);
  expect(shareHeard('talk')).toBeLessThan(0.03);
});
