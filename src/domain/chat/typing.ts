const MOST_MS = 2000;

/** Waits until a person could have written this, begun at that moment of `performance`. */
export async function finishTyping(text: string, begun: number): Promise<void> {
  const left = Math.min(600 + 40 * text.length, MOST_MS) - (performance.now() - begun);
  if (left > 0) await new Promise((resolve) => setTimeout(resolve, left));
}
