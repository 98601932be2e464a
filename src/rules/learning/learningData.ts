import { isRecord } from '@/rules/shared/values';

export interface JapaneseLearningToken {
  surface: string;
  reading: string;
  meaning: string;
}

export interface JapaneseLearningCorrection {
  original: string;
  corrected: string;
  explanation: string;
}

export interface VocabularyHint {
  word: string;
  reading: string;
  meaning: string;
  example?: string;
}

/** What a reply of the Japanese lesson teaches beside its words. */
export interface JapaneseLearningData {
  reading?: string;
  /** The reply in the learner's language. */
  hintText?: string;
  userFeedback?: string;
  grammarTip?: string;
  /** What the learner could say next. */
  nextPrompt?: string;
  culturalNote?: string;
  vocabularyHints?: VocabularyHint[];
  /** The reply's words, in their order. */
  tokens?: JapaneseLearningToken[];
  corrections?: JapaneseLearningCorrection[];
  /** The level alone: "N3". */
  jlpt?: string;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The records of a list; what isn't a text in one of these fields is an empty one. */
const recordsOf = <Field extends string>(value: unknown, fields: readonly Field[]) =>
  (Array.isArray(value) ? value : [])
    .filter(isRecord)
    .map(
      (record) =>
        Object.fromEntries(fields.map((field) => [field, textOf(record[field])])) as Record<Field, string>,
    );

/** A list asks for the same replies at each drawing. */
const known = new WeakMap<object, Required<JapaneseLearningData>>();

/** The data as it is stored, where a model may have left out anything or filled it with something else. */
export function readLearningData(stored: unknown): Required<JapaneseLearningData> {
  if (!isRecord(stored)) return read({});
  const data = known.get(stored) ?? read(stored);
  known.set(stored, data);
  return data;
}

const read = (data: Record<string, unknown>): Required<JapaneseLearningData> => ({
  reading: textOf(data.reading),
  hintText: textOf(data.hintText),
  userFeedback: textOf(data.userFeedback),
  grammarTip: textOf(data.grammarTip),
  nextPrompt: textOf(data.nextPrompt),
  culturalNote: textOf(data.culturalNote),
  vocabularyHints: recordsOf(data.vocabularyHints, ['word', 'reading', 'meaning', 'example']),
  tokens: recordsOf(data.tokens, ['surface', 'reading', 'meaning']),
  corrections: recordsOf(data.corrections, ['original', 'corrected', 'explanation']),
  jlpt: textOf(data.jlpt),
});

interface Reply {
  status: string;
  metadata?: { japaneseLearningData?: unknown };
}

/** What is stored with the replies of an exchange, if there is anything to learn from it; the level alone is nothing. */
export function findLearningData(replies: readonly Reply[]): unknown {
  const stored = replies.find(({ metadata }) => metadata?.japaneseLearningData)?.metadata
    ?.japaneseLearningData;
  if (!stored || !replies.some(({ status }) => status === 'completed')) return undefined;
  const { jlpt: _level, ...data } = readLearningData(stored);
  return Object.values(data).some(({ length }) => length > 0) ? stored : undefined;
}
