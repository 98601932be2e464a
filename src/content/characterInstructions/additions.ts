import { DEFAULT_IMAGE_STYLE_INSTRUCTION } from './imageStyle';

/** Comes behind the instruction of every language. */
export const CHARACTER_OUTPUT_FORMAT_INSTRUCTION = `

【Output Format (critical)】
Respond with ONLY one JSON object: no code fences, no explanations, no text before or after it.
{"name": "text", "personality": "text", "openingDialogue": "text", "avatarPrompt": "text", "gender": "female | male | other"}
Write all text values in the language of the instructions above.

【Avatar Prompt (critical)】
Begin \`avatarPrompt\` with this exact sentence on a line of its own: ${DEFAULT_IMAGE_STYLE_INSTRUCTION}
Then describe the character's visible appearance: hair, eyes, clothing, expression, pose and a simple supporting background.
Keep the user's explicit visual details and art style. Make it a solo portrait by default.
Use the personality for expression and mood only: turn no relationship or backstory into further people or story scenes.
No photographic realism unless it is asked for explicitly.`;

const GENDER_RULES: Record<'female' | 'male' | 'other', string[]> = {
  female: [
    'The character is a woman, and every field agrees with that.',
    'The personality presents her as a woman (backstory, self-image, mannerisms, how others see her) with she/her.',
    'A cool, blunt, strong-willed, rough or tomboyish type, also kuudere or tsundere, stays a woman.',
    'Her speech in the personality and the opening dialogue is natural for a woman. In Japanese she uses no masculine first-person pronouns (俺, 僕, わし) and no rough masculine endings (だぜ, だぞ); feminine or neutral ones are preferred (私, あたし, 〜わ, 〜ね).',
    "These rules yield only when the user's own text explicitly asks for it; otherwise she stays female.",
  ],
  male: [
    'The character is a man, and every field agrees with that.',
    'The personality presents him as a man (backstory, self-image, mannerisms, how others see him) with he/him.',
    'A gentle, shy or cute type stays a man.',
    'His speech in the personality and the opening dialogue is natural for a man. In Japanese he uses no feminine first-person pronouns (あたし, うち) and no feminine endings (〜わ, 〜かしら); masculine or neutral ones are preferred (俺, 僕, 私, 〜だ, 〜な).',
    "These rules yield only when the user's own text explicitly asks for it; otherwise he stays male.",
  ],
  other: [
    'The gender of the character is neither male nor female, or unspecified.',
    "Give no male or female gender in the personality or the opening dialogue unless the user's text states one.",
    'Use gender-neutral wording. In Japanese use neutral pronouns (私, 自分) and no strongly gendered endings.',
  ],
};

/** Binds every field to the wanted gender, whatever the type of the character. */
export function buildGenderConsistencyDirective(gender: string): string {
  const known = gender === 'female' || gender === 'male' ? gender : 'other';
  const rules = [...GENDER_RULES[known], `The "gender" field must be "${known}".`];
  return `\n\n【Gender Consistency (critical)】\n${rules.map((rule) => `- ${rule}`).join('\n')}`;
}

/** One more item of the request when the character is to teach Japanese. */
export function getJapaneseLearningAddition(language: string, mode: string): string {
  if (mode !== 'japanese-learning') return '';
  return language === 'ja'
    ? '\n- 日本語の学習を手伝う優しい先生のような人物にし、開始セリフは学習者がすぐに分かる、ひらがな中心のやさしい日本語にする'
    : '\n- Make the character like a kind teacher who helps with learning Japanese, and write the opening dialogue in simple, hiragana-centered Japanese that learners understand easily, such as "こんにちは！ [name] です。 いっしょに にほんごを はなしましょう！"';
}
