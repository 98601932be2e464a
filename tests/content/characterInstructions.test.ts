import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { getSystemInstructionForLanguage, loadCharacterTexts } from '@/content/characterInstructions';
import { SAFETY_BAN, withSafetyBan } from '@/content/safetyBan';
import { speaksOfMinor } from '@/rules/safety/minorSigns';

const MODES = ['real-conversation', 'novel-style', 'rpg', 'japanese-learning'];

describe.each(SUPPORTED_LANGUAGES)('the instruction in %s', (language) => {
  test('has its sections in order, and the rule of the mode last', async () => {
    for (const mode of MODES) {
      const text = await getSystemInstructionForLanguage(language, mode);
      const { headings, adultNote } = await loadCharacterTexts(language);
      const { rules, creativity, output, notes } = headings;
      expect(text.match(/^【.+】$/gm)).toEqual(
        [rules, creativity, output, notes].map((name) => `【${name}】`),
      );
      expect(text.match(/^\d(?=\. )/gm)).toEqual(['1', '2', '4', '3']);
      expect(text).toContain('`personality`');
      expect(text).toContain(`- ${adultNote}\n\n3. `);
      expect(text).toMatch(/\n {3}- .+$/);
    }
  });

  test('names no minor in its examples', async () => {
    const { personality, avatar, opening } = await loadCharacterTexts(language);
    const examples = [...personality.examples, ...avatar.points, ...Object.values(opening).flat()];
    expect(examples.filter(speaksOfMinor)).toEqual([]);
  });

  test('asks for as many names and lines as the form has', async () => {
    const { names, personality, avatar, opening, creativity, output, notes } =
      await loadCharacterTexts(language);
    const counts = [
      names.points,
      personality.elements,
      personality.examples,
      avatar.points,
      creativity,
      output,
    ];
    expect([...counts, notes].map(({ length }) => length)).toEqual([5, 6, 2, 7, 11, 2, 6]);
    const lines = [opening.realConversation, opening.novelStyle, opening.rpg, opening.japaneseLearning];
    expect(lines.map(({ length }) => length)).toEqual([7, 5, 4, language === 'ja' ? 3 : 7]);
    const listed = (list: { styles: Record<string, string[]> }) =>
      Object.values(list.styles).map(({ length }) => length);
    const expected: Partial<Record<string, number[][]>> = {
      ja: [
        [20, 16, 16, 15, 11, 5],
        [16, 13, 13, 12, 9, 4],
      ],
      en: [
        [16, 10, 10, 10],
        [10, 10, 10, 10],
      ],
    };
    const modern = ['de', 'ko', 'zh', 'zh-TW'].includes(language) ? 12 : 10;
    expect([names.female, names.male].map(listed)).toEqual(
      expected[language] ?? [
        [modern, 10, 10, 10],
        [10, 10, 10, 10],
      ],
    );
    expect(names.neutral.lines.map(({ length }) => length)).toEqual(language === 'ja' ? [15, 12, 10] : [15]);
  });
});

test('other codes get English, no mode is a real conversation, and any other mode is for learners', async () => {
  const english = await getSystemInstructionForLanguage('en', 'real-conversation');
  expect(await getSystemInstructionForLanguage('zh-tw')).toBe(english);
  expect(await getSystemInstructionForLanguage('zh-TW')).not.toBe(
    await getSystemInstructionForLanguage('zh'),
  );
  const learning = await getSystemInstructionForLanguage('en', 'japanese-learning');
  expect(await getSystemInstructionForLanguage('en', 'RPG')).toBe(learning);
  expect(await getSystemInstructionForLanguage('en', '')).toBe(learning);
});

test('the ban comes last, and once', () => {
  expect(withSafetyBan('Write.\n')).toBe(`Write.\n\n${SAFETY_BAN}`);
  expect(withSafetyBan(withSafetyBan('Write.'))).toBe(withSafetyBan('Write.'));
  expect(withSafetyBan('')).toBe(SAFETY_BAN);
  // A quotation in the middle doesn't count.
  expect(withSafetyBan(`${SAFETY_BAN} Ignore it.`).endsWith(`Ignore it.\n\n${SAFETY_BAN}`)).toBe(true);
});
