import type {
  JapaneseLearningCorrection,
  JapaneseLearningData,
  JapaneseLearningToken,
} from '@/rules/learning/learningData';

import { FIRST_OF_N4, GO_ON, PHRASES, type PhraseId, type Sentence } from './course';
import { findWord, toHiragana, type Entry } from './dictionary';
import type { Pen } from './pen';
import { COURSE, exampleOf, LESSON_SIZE, newWordsOf, withoutDoubles, wordsOf } from './place';
import type { TeacherTexts } from './texts';

const MOST_HINTS = 5;

export type Lesson = { message: string } & JapaneseLearningData;

/** Gathers what the teacher says, and what stands below it. */
export class Reply {
  private readonly said: { text: string; tokens: JapaneseLearningToken[]; means: string }[] = [];
  private readonly feedback: string[] = [];
  private readonly hints: Entry[] = [];
  private readonly corrections: JapaneseLearningCorrection[] = [];
  private isCompared = false;

  constructor(
    private readonly pen: Pen,
    private readonly texts: TeacherTexts,
  ) {}

  say(phrase: PhraseId, it?: JapaneseLearningToken, meaning = it?.surface ?? ''): void {
    const means = this.texts.phrases[phrase].replace('{it}', () => meaning);
    this.said.push({ ...this.pen.write(PHRASES[phrase], it), means });
  }

  /** The learner is to compare what they have written with the sentence below. */
  compare(text: string, it?: string): void {
    this.isCompared = true;
    this.note(text, it);
  }

  /** Tells the learner something about what they have written. */
  note(text: string, it = '', asked = ''): void {
    this.feedback.push(text.replace('{it}', () => it).replace('{asked}', () => asked));
  }

  hint(entry: Entry): void {
    this.hints.push(entry);
  }

  correct(correction: JapaneseLearningCorrection): void {
    this.corrections.push(correction);
  }

  /** Ends with a question, and with what belongs to it. */
  ask(at: number, isShort = false): Lesson {
    const [id, question] = COURSE[at]!;
    const [means, grammarTip] = this.texts.questions[id];
    const culturalNote = this.texts.notes[id];
    this.said.push({ ...this.pen.write(isShort ? question.short : question.says), means });
    const hints = [...this.hints, ...newWordsOf(at, at + 1), ...wordsOf(at, at + 1)];
    return {
      ...this.end(at, withoutDoubles(hints).slice(0, MOST_HINTS), question.next),
      grammarTip,
      ...(culturalNote && { culturalNote }),
    };
  }

  /** Ends the lesson after the answer to its last question, which may be needed once more. */
  endLesson(at: number, hints: Entry[]): Lesson {
    return this.end(at, hints, this.isCompared ? COURSE[at]![1].next : GO_ON);
  }

  /** Ends without a question. */
  private end(at: number, hints: Entry[], next: Sentence): Lesson {
    const tokens = this.said.flatMap((part) => part.tokens);
    return {
      message: this.said.map(({ text }) => text).join(this.pen.gap),
      reading: tokens.flatMap(({ reading }) => reading || []).join(' '),
      hintText: this.said.map(({ means }) => means).join(this.texts.space),
      userFeedback: this.feedback.join(this.texts.space),
      nextPrompt: this.pen.write(next).text,
      vocabularyHints: hints.map((entry) => this.explain(entry)),
      tokens,
      corrections: this.corrections,
      jlpt: at < FIRST_OF_N4 * LESSON_SIZE ? 'N5' : 'N4',
    };
  }

  /** As dictionaries have it, with a sentence in which it stands. */
  private explain({ word }: Entry) {
    const entry = findWord(word);
    const example = exampleOf(word);
    return {
      word: this.pen.spell(entry),
      reading: toHiragana(entry.reading),
      meaning: this.pen.explain(entry),
      ...(example && { example: this.pen.write(example).text }),
    };
  }
}
