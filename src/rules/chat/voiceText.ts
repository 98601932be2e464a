/** What a voice may be asked to say at once. */
const TTS_MAX_TEXT_LENGTH = 1000;

const MARKS: [marks: RegExp, instead: string][] = [
  [/```[\s\S]*?```/g, ''],
  [/`[^`]+`/g, ''],
  [/https?:\/\/[^\s)）]+/g, ''],
  // Headings, bold and struck out words are spoken, without their marks.
  [/(?<!\w)#{1,6}\s+/g, ''],
  [/[*_]+/g, ''],
  [/(?<!\w)~~/g, ''],
  [/\[[^\]\n]*\]/g, ''],
  [/[ \t]{2,}/g, ' '],
  [/\n{3,}/g, '\n\n'],
];

/** Makes of a text what can be read aloud. */
export function cleanVoiceText(text: string | null | undefined, maxLength = TTS_MAX_TEXT_LENGTH): string {
  if (!text) return '';
  return MARKS.reduce((cleaned, [marks, instead]) => cleaned.replace(marks, instead), text)
    .trim()
    .slice(0, maxLength);
}
