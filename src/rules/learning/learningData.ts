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
