import type { CharacterTexts } from './texts';

/** The two greetings that every language but Japanese shows as examples of its learning mode. */
export const JAPANESE_GREETINGS = [
  '"こんにちは！ わたしは [name] です。 いっしょに にほんごを れんしゅう しましょう！"',
  '"はじめまして、 [name] です。 ゆっくり はなしましょう。 きょうは なにを しましたか？"',
] as const;

const MODES = {
  'real-conversation': 'realConversation',
  'novel-style': 'novelStyle',
  rpg: 'rpg',
} as const;

/** Every mode that is not one of the three is Japanese learning. */
const openingOf = (mode: string) =>
  Object.hasOwn(MODES, mode) ? MODES[mode as keyof typeof MODES] : 'japaneseLearning';

const bullets = (points: string[], indent = '') => points.map((point) => `${indent}- ${point}`);

const section = (heading: string, lines: string[]) => [`【${heading}】`, ...lines].join('\n');

const rule = (number: number, title: string, lines: string[]) => [`${number}. ${title}:`, ...lines];

/** How the AI invents a character. The rule for the opening line, the only one that depends on the mode, comes last. */
export function buildSystemInstruction(texts: CharacterTexts, mode = 'real-conversation'): string {
  const { names, personality, avatar, opening, headings, separator } = texts;
  const inside = (points: string[]) => bullets(points, '   ');
  const bold = (title: string) => `   **${title}**`;
  const listed = ({ title, styles }: CharacterTexts['names']['female']) => [
    bold(title),
    ...inside(Object.entries(styles).map(([style, list]) => `${style}: ${list.join(separator)}`)),
  ];
  return [
    texts.role,
    section(headings.rules, [
      ...rule(1, names.title, [
        ...inside(names.points),
        ...listed(names.female),
        ...listed(names.male),
        bold(names.neutral.title),
        ...inside(names.neutral.lines.map((line) => line.join(separator))),
      ]),
      ...rule(2, personality.title, [
        ...inside(personality.points),
        ...personality.elements.flatMap(([heading, ...points]) => [bold(heading), ...inside(points)]),
        bold(personality.examplesTitle),
        ...inside(personality.examples),
      ]),
      ...rule(4, avatar.title, inside(avatar.points)),
    ]),
    section(headings.creativity, bullets(texts.creativity)),
    section(headings.output, bullets(texts.output)),
    section(headings.notes, bullets([...texts.notes, texts.adultNote])),
    rule(3, opening.title, inside(opening[openingOf(mode)])).join('\n'),
  ].join('\n\n');
}

interface Wanted {
  gender: string;
  mode: string;
  /** An item for Japanese learning, or nothing. */
  addition: string;
}

const fill = (text: string, { gender, mode }: Pick<Wanted, 'gender' | 'mode'>) =>
  text.replaceAll('{{gender}}', gender).replaceAll('{{mode}}', mode);

const itemsOf = (texts: CharacterTexts, wanted: Wanted, personality: string) => {
  const { request } = texts;
  return [
    `- ${request.name}`,
    `- ${personality}`,
    ...request.elements.map((element) => `  • ${element}`),
    `- ${fill(request.opening, wanted)}`,
    `- ${request.avatar}${wanted.addition}`,
  ];
};

/** Asks for a whole character, in the direction that the user has picked. */
export function buildUserPrompt(texts: CharacterTexts, wanted: Wanted, direction: string): string {
  const { request } = texts;
  const items = [`- ${fill(request.gender, wanted)}`, ...itemsOf(texts, wanted, request.personality)];
  return `${fill(request.ask, wanted)}\n\n${section(request.requirements, items)}\n${direction}`;
}

/** Asks for the character that the user has described. */
export function buildReferencePrompt(texts: CharacterTexts, wanted: Wanted, wish: string): string {
  const { request } = texts;
  return [
    fill(request.ask, wanted),
    section(request.wish, [wish]),
    request.wishFirst,
    section(request.requirements, itemsOf(texts, wanted, request.personalityFromWish)),
  ].join('\n\n');
}
