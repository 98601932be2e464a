import { act, fireEvent, screen } from '@testing-library/react-native';

import { JapaneseLearningHintBox } from '@/components/learning/JapaneseLearningHintBox';
import { VocabularyScreen } from '@/components/vocabulary/VocabularyScreen';
import { readLearningData } from '@/rules/learning/learningData';
import { resetVocabulary, saveWord } from '@/state/slices/vocabularySlice';
import { store } from '@/state/store';

import { renderInApp } from '../helpers/app';
import { SheetRoot } from '../helpers/sheets';

jest.mock('@gorhom/bottom-sheet', () => require('../helpers/sheets').phoneSheets);
// They would come after the test.
jest.mock('expo-font', () => ({ loadAsync: () => new Promise(() => {}) }));
jest.mock('expo-router', () => ({ Stack: { Screen: () => null }, useRouter: () => ({}) }));

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

beforeEach(() => void store.dispatch(resetVocabulary()));

const DATA = readLearningData({
  jlpt: 'N5',
  hintText: 'I like cats.',
  tokens: [
    { surface: '猫', meaning: 'cat' },
    { surface: 'が', reading: 'が' },
  ],
  vocabularyHints: [{ word: '猫', reading: 'ねこ', meaning: 'cat', example: '猫がいます。' }],
  corrections: [{ original: 'ねこ ', corrected: 'ねこ' }],
  nextPrompt: '犬も好きです。',
});

const onInsert = jest.fn();
const hints = (isNewest: boolean) => (
  <>
    <JapaneseLearningHintBox data={DATA} defaultExpanded={isNewest} onInsert={onInsert} />
    <SheetRoot />
  </>
);

test('a word of the reply is looked up with what the hints know of it, and saved once', () => {
  renderInApp(hints(true));
  screen.getByText('JLPT N5');
  expect(screen.queryByText('Correction')).toBeNull();
  // Without a meaning there is nothing to look up.
  expect(screen.queryByRole('button', { name: 'が (が)' })).toBeNull();
  press('猫');
  screen.getByText('猫がいます。');
  press('Save to vocabulary');
  expect(button('Saved')).toBeDisabled();
  press('Saved');
  expect(store.getState().vocabulary.entries).toMatchObject([
    { word: '猫', reading: 'ねこ', meaning: 'cat', example: '猫がいます。' },
  ]);
  press(/^Use in input/);
  expect(onInsert.mock.calls).toEqual([['犬も好きです。']]);
});

test('the hints of the newest reply are open; the next reply closes them, and nobody’s own choice before', () => {
  const { rerender } = renderInApp(hints(true));
  const isOpen = () => !!screen.queryByText('I like cats.');
  const shown = [isOpen()];
  for (const isNewest of [true, false, false]) {
    if (shown.length !== 2) press('Learning Hints');
    shown.push(isOpen());
    rerender(hints(isNewest));
    shown.push(isOpen());
  }
  expect(shown).toEqual([true, false, false, true, false, true, true]);
});

describe('the vocabulary', () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
  afterEach(() => jest.useRealTimers());
  const rest = () => act(() => jest.advanceTimersByTime(1000));

  test('what is due is reviewed word by word; past midnight the new day counts', () => {
    jest.setSystemTime(new Date(2026, 4, 10, 23, 59));
    for (const word of ['猫', '犬']) {
      store.dispatch(saveWord({ word: { word, reading: 'よみ', meaning: 'animal' }, now: Date.now() }));
    }
    rest();
    renderInApp(<VocabularyScreen />);
    screen.getByText('1-day streak');
    press('Start review · 2 due for review');
    screen.getByText('1 / 2');
    expect(screen.queryByText('animal')).toBeNull();
    // The second tap on it is none on "Again" or "Got it".
    press('Show answer');
    press('Got it');
    screen.getByText('animal');
    jest.setSystemTime(new Date(2026, 4, 11, 0, 1));
    rest();
    press('Got it');
    screen.getByText('2 / 2');
    rest();
    press('Show answer');
    rest();
    press('Again');
    screen.getByText('You reviewed 2 words');
    press('Back to vocabulary');
    screen.getByText('No words to review right now');
    screen.getByText('2-day streak');
    rest();
    press('Delete: 猫');
    // The second tap meets the word that has moved up.
    press('Delete: 犬');
    rest();
    press('Delete: 犬');
    screen.getByText('No words yet');
  });
});
