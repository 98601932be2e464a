import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { heardAs, loadEar } from '@/rules/hearing/ear';

const LANGUAGES = [...new Set(SUPPORTED_LANGUAGES.map(heardAs))];

const PRINT = `
  import { fingerprintOf } from './scripts/ear/examples.mjs';
  console.log(JSON.stringify(${JSON.stringify(LANGUAGES)}.map(fingerprintOf)));
`;

test('what the ear has learned belongs to its examples: if not, run scripts/ear/train.mjs', () => {
  const print = execFileSync(process.execPath, ['--input-type=module', '-e', PRINT], { encoding: 'utf8' });
  const learned = (folder: string) =>
    LANGUAGES.map(
      (language) => JSON.parse(readFileSync(`src/${folder}/${language}.json`, 'utf8')).examples as string,
    );
  expect(learned('rules/hearing/danger')).toEqual(JSON.parse(print));
  expect(learned('backend/ai/companion/kinds')).toEqual(JSON.parse(print));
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
