export type JapaneseLearningLevel = 'hiragana-only' | 'hiragana-katakana' | 'basic-kanji';
/** The languages in which a learner of Japanese is helped. */
export type LearnerLanguage = 'en' | 'fr' | 'pt';

export interface JapaneseLearningInstructionParams {
  speakerName: string;
  personalityText: string;
  japaneseLearningLevel: JapaneseLearningLevel;
  userLanguage: LearnerLanguage;
  userProfile?: string;
}

/** What the lesson's instruction says in the learner's language. */
export interface LearningTexts {
  title: string;
  role: string;
  rules: string;
  scriptRules: string;
  /** Which signs the learner can read. */
  levels: Record<JapaneseLearningLevel, string>;
  example: string;
  format: string;
  formatRule: string;
  fields: {
    message: string;
    hintText: string;
    userFeedback: string;
    grammarTip: string;
    nextPrompt: string;
    culturalNote: string;
    word: string;
    reading: string;
    meaning: string;
  };
  guidelines: string;
  guidelineList: readonly string[];
  partner: string;
}

/** Gaps show beginners where a phrase ends. */
const EXAMPLES: Record<JapaneseLearningLevel, string> = {
  'hiragana-only': 'こんにちは！　わたしは　たなかです。',
  'hiragana-katakana': 'こんにちは！　わたしは　タナカです。　コーヒーが　すきです。',
  'basic-kanji': 'こんにちは！　私は　田中です。　コーヒーが　好きです。',
};

/** Whoever has an unknown level can read the easiest signs. */
export const getLearningLevel = (level: string): JapaneseLearningLevel =>
  Object.hasOwn(EXAMPLES, level) ? (level as JapaneseLearningLevel) : 'hiragana-only';

export const getLearnerLanguage = (...languages: (string | undefined)[]): LearnerLanguage =>
  languages.includes('fr') ? 'fr' : languages.includes('pt') ? 'pt' : 'en';

/** Asks for a short Japanese message that the learner can read, with help in their own language. */
export function buildLearningInstruction(
  texts: LearningTexts,
  {
    speakerName,
    personalityText,
    japaneseLearningLevel: level,
    userProfile,
  }: Omit<JapaneseLearningInstructionParams, 'userLanguage'>,
): string {
  const { word, reading, meaning, ...fields } = texts.fields;
  const format = { ...fields, vocabularyHints: [{ word, reading, meaning }] };
  const sections = [
    `# ${texts.title}`,
    `${texts.role.replace('{{name}}', () => speakerName)}\n${personalityText}`,
    `## ${texts.rules}`,
    `### ${texts.scriptRules}\n${texts.levels[level]}`,
    `${texts.example}: "${EXAMPLES[level]}"`,
    `### ${texts.format}\n${texts.formatRule}\n${JSON.stringify(format, null, 2)}`,
    `### ${texts.guidelines}\n${texts.guidelineList.map((line, index) => `${index + 1}. ${line}`).join('\n')}`,
    userProfile && `# ${texts.partner}\n${userProfile}`,
  ];
  return sections.filter(Boolean).join('\n\n');
}
