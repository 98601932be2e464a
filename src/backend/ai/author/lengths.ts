/** In the units of the fields that show them; the last two are parts of others. */
export const LONGEST = { name: 30, personality: 1000, opening: 200, between: 300, place: 100 };

/** The text as far as it fits: up to the end of a sentence, else of a word. */
export function shorten(text: string, most: number): string {
  const whole = text.trim();
  if (whole.length <= most) return whole;
  // Half a sign of two units would be shown as a mark of damage.
  const start = whole.slice(0, most + 1).replace(/[\ud800-\udbff]$/, '');
  const sentences = /^[^]*(?:[.!?؟…]["”»]?(?=\s)|[。！？][」』）]?)/.exec(start)?.[0].trimEnd() ?? '';
  if (sentences.length > most / 3 && sentences.length <= most) return sentences;
  const words = /^[^]*\S(?=\s)/.exec(start)?.[0] ?? '';
  if (words.length > most / 2) return words.replace(/[,;:،、]$/, '');
  return whole.slice(0, most).replace(/[\ud800-\udbff]$/, '');
}
