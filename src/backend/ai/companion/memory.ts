import { isHarmless } from './lines';
import type { Phrasebook } from './phrasebook';

export const sentencesOf = (text: string) =>
  text
    .split(/(?<=[.!?。！？؟])\s*|\n+/)
    .map((sentence) => sentence.trim())
    .filter(Boolean);

export const asksSomething = (text: string) => /[?？؟]/.test(text);

/** Signs of which nearly every Chinese sentence is full. */
const FILLING = /[我你的了是在吗嗎呢什么麼叫有个個这這那哪还還记記得]/;

/** What two sentences about the same thing have in common: longer words, pairs of words, pairs of signs. */
function traitsOf(text: string): Set<string> {
  const words = text.toLowerCase().match(/[\p{L}\p{M}\d]+/gu) ?? [];
  const signs = (text.match(/[\p{Script=Han}]{2,}|[\p{Script=Katakana}ー]{2,}/gu) ?? []).flatMap((run) =>
    [...run].slice(1).map((sign, index) => run[index]! + sign),
  );
  return new Set([
    ...words.filter((word) => word.length > 3).map((word) => word.replace(/^ال/, '').slice(0, 5)),
    ...words.slice(1).map((word, index) => `${words[index]} ${word}`),
    ...signs.filter((pair) => !FILLING.test(pair)),
  ]);
}

/** The sentence with which the user has told what they ask for now. */
export function recall(
  { recall: { asks, links }, subjects }: Phrasebook,
  question: string,
  told: string[],
  least = 1,
): string | undefined {
  const about = traitsOf(question.replace(asks, ' '));
  const subject = subjects.find(({ says }) => says.test(question));
  let best: string | undefined;
  let most = least;
  for (const sentence of told.flatMap(sentencesOf)) {
    if (asksSomething(sentence) || sentence.length > 200 || !isHarmless(sentence)) continue;
    const isLinked = links.some(([asked, answer]) => asked.test(question) && answer.test(sentence));
    const shared = [...traitsOf(sentence)].filter((trait) => about.has(trait)).length;
    const points = (isLinked ? 4 : 0) + (subject?.says.test(sentence) ? 2 : 0) + shared;
    // What was told last holds.
    if (points < most) continue;
    most = points;
    best = sentence;
  }
  return best;
}
