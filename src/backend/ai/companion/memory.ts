import { isHarmless } from './lines';
import type { Phrasebook } from './phrasebook';

export const sentencesOf = (text: string) =>
  text
    .split(/(?<=[.!?。！？؟])\s*|\n+/)
    .map((sentence) => sentence.trim())
    .filter(Boolean);

export const asksSomething = (text: string) => /[?？؟]/.test(text);

/** The last question in it. */
export const questionIn = (text: string) =>
  text
    .match(/[^.!?。！？؟\n]+[?？؟]/g)
    ?.at(-1)
    ?.trim();

/** Signs of which nearly every Chinese sentence is full. */
const FILLING = /[我你的了是在吗嗎呢什么麼叫有个個这這那哪还還记記得]/;

/** What two sentences about the same thing have in common: longer words, pairs of words, pairs of signs. */
function traitsOf(text: string): Set<string> {
  const words = text.toLowerCase().match(/[\p{L}\p{M}\d]+/gu) ?? [];
  const signs = (text.match(/[\u3400-\u9fff]{2,}|[\u30a1-\u30ffー]{2,}/gu) ?? []).flatMap((run) =>
    [...run].slice(1).map((sign, index) => run[index]! + sign),
  );
  // In Japanese, a sign before an ending is a word.
  const stems = text.match(/(?<![\u3400-\u9fff])[\u3400-\u9fff](?=[\u3041-\u309f])/gu) ?? [];
  return new Set([
    ...stems.filter((sign) => !FILLING.test(sign)),
    ...words.filter((word) => word.length > 3).map((word) => word.replace(/^ال/, '').slice(0, 5)),
    ...words.slice(1).map((word, index) => `${words[index]} ${word}`),
    ...signs.filter((pair) => !FILLING.test(pair)),
  ]);
}

export const countShared = (text: string, other: string): number => {
  const traits = traitsOf(other);
  return [...traitsOf(text)].filter((trait) => traits.has(trait)).length;
};

/** Messages between somebody and their name. */
const NEAR = 3;

export const ASKS_NAME =
  /name|called|heißt|heisst|llama|appelle|nombre|prénom|chama|nome|nama|tên|اسم|名前|名は|叫|名字|이름/iu;

/** What the animal or the person is called that the question is about. */
export function recallName(
  { called, others }: Phrasebook,
  question: string,
  told: string[],
): string | undefined {
  if (!ASKS_NAME.test(question)) return undefined;
  const other = others.find((each) => each.test(question));
  const isAbout = (index: number) =>
    told.slice(Math.max(0, index - NEAR), index + 1).some((text) => other?.test(text));
  const names = told.map((text, index) => {
    const { it, it2, it3 } = called.exec(text)?.groups ?? {};
    return isAbout(index) ? (it ?? it2 ?? it3) : undefined;
  });
  return names.findLast((name) => name && isHarmless(name));
}

/** The sentence with which the user has told what they ask for now. */
export function recall(
  { recall: { asks, links } }: Phrasebook,
  question: string,
  told: string[],
  least = 1,
): string | undefined {
  const about = question.replace(asks, ' ');
  let best: string | undefined;
  let most = least;
  for (const sentence of told.flatMap(sentencesOf)) {
    if (asksSomething(sentence) || sentence.length > 200 || !isHarmless(sentence)) continue;
    const isLinked = links.some(([asked, answer]) => asked.test(question) && answer.test(sentence));
    const points = (isLinked ? 4 : 0) + countShared(sentence, about);
    // What was told last holds.
    if (points < most) continue;
    most = points;
    best = sentence;
  }
  return best;
}
