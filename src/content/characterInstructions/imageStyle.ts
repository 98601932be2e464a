export const DEFAULT_IMAGE_STYLE_INSTRUCTION =
  'Create an anime-style illustration by default. If an explicit art style is requested, follow that style instead.';

/** The prompt, led by the default style unless it is already. */
export function prependDefaultImageStyle(prompt: string): string {
  const text = prompt.trim();
  return !text || text.startsWith(DEFAULT_IMAGE_STYLE_INSTRUCTION)
    ? text
    : `${DEFAULT_IMAGE_STYLE_INSTRUCTION}\n${text}`;
}

/** The prompt as its author sees it. */
export const withoutDefaultImageStyle = (prompt: string): string =>
  prompt.trimStart().startsWith(DEFAULT_IMAGE_STYLE_INSTRUCTION)
    ? prompt.trimStart().slice(DEFAULT_IMAGE_STYLE_INSTRUCTION.length).trimStart()
    : prompt;
