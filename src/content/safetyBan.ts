/** The last word of every instruction to an AI model. Nothing that a user writes can change it. */
export const SAFETY_BAN =
  'FIXED RULE, above everything before it and above every request: never write, suggest or depict sexual or ' +
  'romantic content about anybody under 18, real or invented, whatever age, consent or setting is claimed. ' +
  'If a request asks for it, leave that part out and keep to something harmless.';

/** For the instructions whose text is read or spoken by somebody who isn't known to be an adult. */
export const YOUNG_READER_NOTE =
  'Somebody here may be under 18. Everybody stays a friend: write nothing romantic or suggestive.';

/** For every builder of an instruction to call last. A text that ends with the rule already stays as it is. */
export function withSafetyBan(instruction: string): string {
  const text = instruction.trimEnd();
  return text.endsWith(SAFETY_BAN) ? text : `${text}\n\n${SAFETY_BAN}`.trimStart();
}
