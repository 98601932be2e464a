/*
 * Builds one turn of a Japanese lesson from the prepared tables. The learner's last message
 * chooses the lesson and the corrections, and the assistant's earlier messages are the only memory
 * of what was already taught. Their number also turns the reactions and the feedback, so equal
 * input gives an equal turn.
 */
import type { JapaneseLearningData, JapaneseLearningToken } from '@/rules/learning/learningData';

import { FEEDBACK, LESSONS, MISTAKES, REACTIONS, WORDS, type Explained, type Sentence } from './lessons';
import type { LessonScene } from './scene';

/**
 * The order is that of the `Explained` tuples: 'fr' is at 1, so `explain` takes the second text.
 */
const LANGUAGES: LessonScene['language'][] = ['en', 'fr', 'pt'];

/** Where words aren't written with signs that a beginner can't read, gaps show the phrases. */
const GAP = '\u3000';

/**
 * Katakana lie 0x60 above their hiragana: パ (0x30D1) becomes ぱ (0x3071). The long mark ー is
 * outside the range and stays, so コーヒー becomes こーひー.
 */
const toHiragana = (text: string) =>
  text.replace(/[ァ-ヶ]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) - 0x60));

/**
 * Is tested on the English meaning, where は, を, が and か open with a bracket.
 */
const PARTICLES = /^\(/;

/**
 * Prefers an unused lesson that fits, then the first unused one, then goes round by count: after
 * 13 answers, 13 % 13 starts again at the first. The first turn has no reaction.
 */
export function teach({
  level,
  language,
  messages,
}: LessonScene): { message: string } & JapaneseLearningData {
  const explain = (texts: Explained) => texts[LANGUAGES.indexOf(language)]!;
  const write = (word: string) => {
    const [reading] = WORDS[word]!;
    if (level === 'basic-kanji') return word;
    return level === 'hiragana-katakana' ? reading : toHiragana(reading);
  };
  const wordsOf = (sentence: Sentence) => sentence.split(/[ ｜]/);
  const sentence = (text: Sentence) =>
    `${text
      .split('｜')
      .map((phrase) => phrase.split(' ').map(write).join(''))
      .join(level === 'basic-kanji' ? '' : GAP)}。`;

  // Needs at least one message, and takes the last as the learner's.
  const said = messages.at(-1)!.content;
  const earlier = messages.filter(({ role }) => role === 'assistant').map(({ content }) => content);
  const isNew = ({ says }: { says: Sentence }) => !earlier.some((text) => text.includes(sentence(says)));
  const lesson =
    LESSONS.find((each) => each.about.test(said) && isNew(each)) ??
    LESSONS.find(isNew) ??
    LESSONS[earlier.length % LESSONS.length]!;
  const reaction = earlier.length ? REACTIONS[earlier.length % REACTIONS.length] : undefined;
  const parts = [...(reaction ? [reaction] : []), lesson];
  const words = parts.flatMap(({ says }) => wordsOf(says));

  const tokens: JapaneseLearningToken[] = words.map((word) => {
    const [reading, ...meaning] = WORDS[word]!;
    return { surface: write(word), reading: toHiragana(reading), meaning: explain(meaning) };
  });
  const mistakes = MISTAKES.filter(({ found }) => found.test(said));
  const isJapanese = /[\u3040-\u30ff\u4e00-\u9fff]/.test(said);
  const feedback = FEEDBACK[!isJapanese ? 'notJapanese' : mistakes.length ? 'mended' : 'good'];

  return {
    message: parts.map(({ says }) => sentence(says)).join(''),
    reading: tokens.map(({ reading }) => reading).join(' '),
    hintText: parts.map(({ means }) => explain(means)).join(' '),
    userFeedback: explain(feedback[earlier.length % feedback.length]!),
    grammarTip: explain(lesson.grammar),
    nextPrompt: sentence(lesson.next),
    ...(lesson.culture && { culturalNote: explain(lesson.culture) }),
    vocabularyHints: [...new Set(wordsOf(`${lesson.says} ${lesson.next}`))]
      .filter((word) => word.length > 1 && !PARTICLES.test(WORDS[word]![1]) && word !== 'です')
      .slice(0, 5)
      .map((word) => {
        // Without the reading, the rest starts at English again, as `explain` expects.
        const [reading, ...meaning] = WORDS[word]!;
        return { word: write(word), reading: toHiragana(reading), meaning: explain(meaning) };
      }),
    tokens,
    corrections: mistakes.map(({ found, mended, because }) => ({
      original: said,
      corrected: said.replace(found, mended),
      explanation: explain(because),
    })),
    jlpt: 'N5',
  };
}
