/** As the app's own message has it, in every language. */
const AFTER_COLON = /[:：]\s*\b([A-Z0-9]{8})\b/;
const WORD = /\b([A-Z0-9]{8})\b/;

export const isInviteCode = (value: unknown): value is string =>
  typeof value === 'string' && /^[A-Z0-9]{8}$/.test(value);

/** The code in what somebody has typed, or pasted with the message around it; else all of it. */
export function findInviteCode(typed: string): string {
  const text = typed.trim().toUpperCase();
  return (AFTER_COLON.exec(text) ?? WORD.exec(text))?.[1] ?? text;
}
