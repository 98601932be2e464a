import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { stories } from '@/backend/seed/dramas';
import { DRAMAS } from '@/backend/seed/dramas/dramas';
import { stageAll } from '@/backend/seed/dramas/stage';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

describe.each(SUPPORTED_LANGUAGES)('the stories in %s', (language) => {
  const staged = async () => stageAll((await stories[language]()).stories, language);

  test('can be heard: everybody speaks, in lines of a breath or two, for some minutes', async () => {
    for (const { drama, scenes } of await staged()) {
      const { title, estimatedDurationMinutes } = drama;
      const lines = scenes.flatMap((scene) => scene.lines);
      expect(estimatedDurationMinutes).toBeGreaterThanOrEqual(5);
      expect(estimatedDurationMinutes).toBeLessThanOrEqual(9);
      for (const scene of scenes) {
        expect([title, scene.title, scene.lines.length >= 14 && scene.lines.length <= 18]).toEqual([
          title,
          scene.title,
          true,
        ]);
      }
      expect(lines.filter(({ text }) => text.length >= 200)).toEqual([]);
      expect(new Set(lines.map(({ type }) => type)).size).toBe(3);
      expect(new Set(lines.map(({ speakerId }) => speakerId)).size).toBe(drama.characters.length);
    }
  });

  test('are for everybody: nobody in them is a minor, and nothing is romantic', async () => {
    for (const { drama, scenes } of await staged()) {
      const { title, subtitle, description, characters } = drama;
      const texts = [
        ...[title, subtitle!, description],
        ...characters.map((character) => character.description),
        ...scenes.flatMap((scene) => [scene.title, scene.location, ...scene.lines.map(({ text }) => text)]),
        // What one line leaves open, the next may tell.
        ...scenes.map((scene) => scene.lines.map(({ text }) => text).join('\n')),
      ];
      expect(texts.filter(speaksOfMinor)).toEqual([]);
      expect(texts.filter(speaksOfRomance)).toEqual([]);
    }
  });
});

test('all pictures together are light enough for a phone', () => {
  const folder = join(__dirname, '../../src/assets/dramas');
  const pictures = readdirSync(folder).filter((name) => name.endsWith('.webp'));
  expect(pictures).toHaveLength(5 * Object.keys(DRAMAS).length);
  expect(pictures.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0)).toBeLessThan(500_000);
});
