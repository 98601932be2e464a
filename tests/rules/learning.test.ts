import { diffCorrection, hasCorrectionChanges } from '@/rules/learning/correctionDiff';
import { findLearningData, readLearningData } from '@/rules/learning/learningData';
import { toLatin } from '@/rules/learning/latin';
import { isLookupToken, needsRuby } from '@/rules/learning/tokens';

const token = (surface: string, reading = '', meaning = '') => ({ surface, reading, meaning });

/** "-" and "+" stand before what goes and comes. */
const written = (original: string, corrected: string) =>
  diffCorrection(original, corrected).map(
    ({ type, text }) => ({ same: '', removed: '-', added: '+' })[type] + text,
  );

test.each([
  ['私は会社員だ', '私は会社員です', ['私は会社員', '-だ', '+です']],
  ['りんごをたべる', 'りんごがたべたい', ['りんご', '-を', '+が', 'たべ', '-る', '+たい']],
  ['ab', 'ba', ['-a', 'b', '+a']],
  ['ab', 'xab', ['+x', 'ab']],
  ['', 'abc', ['+abc']],
  ['', '', []],
  // Outside the basic plane: their halves differ in one alone.
  ['𠮟る😀', '𠮷る😀', ['-𠮟', '+𠮷', 'る😀']],
])('of "%s" becomes "%s" with as little change as can be', (original, corrected, expected) => {
  expect(written(original, corrected)).toEqual(expected);
});

test('texts of more than 400 characters are shown whole', () => {
  const long = 'a'.repeat(400);
  expect(written(long, long.slice(1))).toEqual([long.slice(1), '-a']);
  expect(written(`${long}b`, long)).toEqual([`-${long}b`, `+${long}`]);
  expect(written(`${long}b`, '')).toEqual([`-${long}b`]);
  expect(written(`${long}b`, `${long}b`)).toEqual([`${long}b`]);
});

test('space around a sentence is no mistake', () => {
  expect(hasCorrectionChanges('\u3000はい ', 'はい')).toBe(false);
  expect(hasCorrectionChanges('は い', 'はい')).toBe(true);
});

test.each([
  ['こんにちは', 'konnichiwa'],
  ['がっこうへ', 'gakkou e'],
  ['きょう', 'kyou'],
  ['は', 'wa'],
  ['はは', 'haha'],
  ['すきな たべものは なんですか？', 'sukina tabemono wa nan desuka?'],
  ['ほんや', "hon'ya"],
  ['まっちゃ', 'matcha'],
  ['コーヒー', 'koohii'],
  ['りんごを', 'ringo o'],
])('%s is read as %s', (kana, latin) => {
  expect(toLatin(kana)).toBe(latin);
});

test('readings stand above kanji, and above kana in Latin letters; words with a meaning can be looked up', () => {
  const shown = [
    token('日本', 'にほん'),
    token('時々', 'ときどき'),
    token('です', 'です'),
    token('東京', '東京'),
    token('コーヒー', 'こーひー'),
    token('東京'),
    token('です', 'desu'),
    token('。'),
  ].map(needsRuby);
  expect(shown).toEqual([true, true, false, false, false, false, true, false]);
  expect([token('猫', '', ' '), token('ね', '', 'right?')].map(isLookupToken)).toEqual([false, true]);
});

test('what a model has left out, or filled with something else, is empty', () => {
  const stored = {
    reading: 5,
    hintText: null,
    tokens: [token('猫', 'ねこ', 'cat'), { surface: 7 }, null, 'は'],
    vocabularyHints: { word: '猫' },
    corrections: [{ original: 'ねこを' }],
  };
  expect(readLearningData(stored)).toMatchObject({
    reading: '',
    hintText: '',
    nextPrompt: '',
    tokens: [token('猫', 'ねこ', 'cat'), token('')],
    vocabularyHints: [],
    corrections: [{ original: 'ねこを', corrected: '', explanation: '' }],
  });
  expect(readLearningData('text')).toEqual(readLearningData(undefined));
});

test('there are hints as soon as an answered exchange teaches something', () => {
  const tip = { grammarTip: '「は」' };
  const reply = (status: string, japaneseLearningData?: unknown) => ({
    status,
    metadata: { japaneseLearningData },
  });
  expect(findLearningData([reply('completed'), reply('completed', tip)])).toBe(tip);
  for (const replies of [
    [],
    [reply('pending', tip)],
    [reply('completed', { jlpt: 'N5', tokens: [] })],
    [reply('completed', 'text')],
  ]) {
    expect(findLearningData(replies)).toBeUndefined();
  }
});
