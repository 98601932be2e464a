import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import { withSafetyBan } from './safetyBan';

/** What was said, oldest first: the user and the character take turns. */
export interface SceneTurnLine {
  isUser: boolean;
  text: string;
}

export interface SceneWish {
  lines: readonly SceneTurnLine[];
  /** What the user wishes to see. */
  direction?: string;
  /** Where a game stands. */
  place?: string;
  /** Who the character is, in the words of its author. */
  basePrompt?: string;
  gender?: string;
  verdict: ContentVerdict;
}

const GENDERS: Record<string, { short: string; long: string }> = {
  male: {
    short: 'Male (a man)',
    long: "- The character is MALE: outfit, pose, expression, body language and overall presentation read as a man's.\n- Never feminine clothing or a feminine presentation, unless the conversation explicitly calls for it as part of the story.",
  },
  female: {
    short: 'Female (a woman)',
    long: "- The character is FEMALE: outfit, pose, expression, body language and overall presentation read as a woman's.\n- Never masculine clothing or a masculine presentation, unless the conversation explicitly calls for it as part of the story.",
  },
};

const joined = (parts: readonly (string | false | undefined)[]) => parts.filter(Boolean).join('\n\n');
/** Empty lines stand between sections alone. */
const inOnePiece = (text: string) => text.trim().replace(/\s*\n\s*/g, '\n');

/** How far a picture may go. */
function toneOf({ romance, mature }: ContentVerdict): string {
  if (!romance) {
    return 'Whatever the conversation says, show an everyday moment between friends: everybody is fully clothed, and nothing is more than friendly.';
  }
  const tone =
    'Follow the mood of the conversation faithfully, neither sanitising an intimate moment nor escalating it, and keep the depiction non-graphic; all characters are adults.';
  return mature ? tone : `${tone} Everybody is fully clothed, and nothing is suggestive.`;
}

/* For a language model that describes the scene */

const ROLE =
  'You write scene prompts for the pictures of a chat. Read the latest turns and write ONE compact English scene description. An image-editing model renders it against a single base image of the character, called "image 1": describe only what image 1 lacks, which is the moment, the wardrobe, the place and the light.';

const TEMPLATE = `[Output Template - REQUIRED]
Write exactly four sentences, in this order, as ONE flowing paragraph with no labels, no numbering and no line breaks:
1. Moment — what happens right now: the character's action, pose and facial expression, concrete enough to draw.
2. Wardrobe — what the character wears and its state: garments, fabric, fit, how they are worn.
3. Place — where the character is: the location, with two or three concrete elements of the background.
4. Light & mood — the lighting (time of day, source, warmth) and the atmosphere of the moment.`;

const RULES = [
  'One scene, one moment: the single most vivid beat of the latest exchange, never a summary of the chat.',
  'The scene centres on the character. The user stays implied (hands that enter the frame, a silhouette from behind, a gaze toward the viewer); show a second person only when the conversation clearly requires it.',
  'Plain declarative English only, whatever the language of the chat; 320-600 characters in total.',
  'No fixed features (hair style and colour, eye colour, face, body type): image 1 defines them.',
  'No words of style, medium or camera (anime, illustration, watercolor, photorealistic, photo, cinematic, 3d render, cosplay, bokeh, wide angle): image 1 defines the style, and they pull the result away from it.',
];

const EXAMPLE = `[Example]
Chat history:
[T1] User: やっと二人きりだね。花火、すごくきれい。
[T1] AI: うん、隣で見られてうれしい。もっとこっちに来て？
Output:
She leans on the railing of a riverside balcony with a warm can of tea in both hands and smiles up at the fireworks. She wears a light cream sundress under a soft knitted cardigan, its sleeves pushed up to her elbows. Behind her the river glitters, with paper lanterns along the far bank and a wooden bench by the door. Bursts of pink and gold light up the warm night air, which is full of quiet affection.`;
const EXAMPLE_OF_FRIENDS = EXAMPLE.replace('やっと二人きりだね。花火、すごくきれい。', '花火、すごくきれい。')
  .replace('うん、隣で見られてうれしい。もっとこっちに来て？', 'うん、来てよかった！お茶、飲む？')
  .replace('quiet affection', 'cheerful ease');

export function buildSystemInstruction({ gender = '', verdict }: Pick<SceneWish, 'gender' | 'verdict'>) {
  const section = GENDERS[gender];
  return withSafetyBan(
    joined([
      ROLE,
      TEMPLATE,
      ['[Scene Rules]', ...[...RULES, toneOf(verdict)].map((rule) => `- ${rule}`)].join('\n'),
      section && `[Character Gender - CRITICAL]\n${section.long}`,
      verdict.romance ? EXAMPLE : EXAMPLE_OF_FRIENDS,
    ]),
  );
}

export function buildPromptGenerationRequest({
  lines,
  direction,
  place,
  basePrompt,
  gender = '',
}: SceneWish) {
  const turns = lines.filter(({ isUser }) => isUser).length;
  let turn = 0;
  const history = lines.map(({ isUser, text }) => {
    turn += Number(isUser);
    return `[T${Math.max(1, turn)}] ${isUser ? 'User' : 'AI'}: ${text}`;
  });
  return joined([
    GENDERS[gender] && `[Character Gender]\n${GENDERS[gender].short}`,
    basePrompt && `[Character Appearance Reference]\n${basePrompt}`,
    place && `[Place]\n${place}`,
    [`[Chat History - ${turns} turns]`, ...history].join('\n'),
    direction &&
      `[User Scene Direction]\n${direction}\nApply this direction to the scene while preserving the reference character identity.`,
    'Write the scene prompt now: the four template sentences (Moment, Wardrobe, Place, Light & mood) as one flowing paragraph, English only.',
  ]);
}

const LABELS = /\b(?:moment|wardrobe|place|light\s*(?:&|and)?\s*mood)\s*[:：]\s*/gi;
const LONGEST_PROMPT = 640;
const SHORTEST_PROMPT = 240;

/** A model's answer as one plain paragraph. */
export function normalizeGeneratedPrompt(text: string): string {
  const plain = text
    .trim()
    .replace(/^```[a-z]*\s*/i, '')
    .replace(/\s*```\s*$/, '')
    .replace(/^["'「『]+|["'」』]+$/g, '')
    .replace(LABELS, '')
    .replace(/^\s*\d+[.)]\s*/, '')
    .replace(/\s+/g, ' ')
    .trim();
  if (plain.length <= LONGEST_PROMPT) return plain;
  const cut = plain.slice(0, LONGEST_PROMPT);
  const end = Math.max(...['.', '!', '?'].map((sign) => cut.lastIndexOf(sign)));
  return end > SHORTEST_PROMPT ? cut.slice(0, end + 1) : cut.trim();
}

export function isMostlyEnglish(text: string): boolean {
  const signs = text.match(/[\u3040-\u30ff\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/g)?.length ?? 0;
  return text !== '' && signs / text.length <= 0.15;
}

/* Without one */

const TASK =
  'Depict a single scene of the character at the most vivid moment of the conversation below. Describe outfit, pose, expression, setting, lighting and atmosphere. Use English for any descriptive text that is added.';

const SECTIONS = {
  direction: '[User Scene Direction]',
  place: '[Place]',
  talk: '[Conversation]',
};
const SPEAKERS = { user: 'User: ', character: 'Character: ' };

/** The scene in the words of the talk. What the user wishes to see comes first. */
export function generateTemplateBasedPrompt(wish: SceneWish): string {
  const { lines, gender = '', verdict } = wish;
  const [direction, place, basePrompt] = [wish.direction, wish.place, wish.basePrompt].map((text) =>
    inOnePiece(text ?? ''),
  );
  return joined([
    `${TASK} ${toneOf(verdict)}`,
    direction && `${SECTIONS.direction}\n${direction}`,
    place && `${SECTIONS.place}\n${place}`,
    GENDERS[gender] &&
      `[Character Gender]\n${GENDERS[gender].short} — keep the character's outfit, pose, and presentation consistent with this gender.`,
    basePrompt && `[Character Context]\n${basePrompt}`,
    [
      SECTIONS.talk,
      ...lines.map(({ isUser, text }) => (isUser ? SPEAKERS.user : SPEAKERS.character) + inOnePiece(text)),
    ].join('\n'),
  ]);
}

/** What a prompt says of the scene, without the instruction around it. A model's description is one line of its own. */
export function readScenePrompt(prompt: string): Pick<SceneWish, 'lines' | 'direction' | 'place'> {
  const start = prompt.indexOf(`\n\n${SECTIONS.talk}\n`);
  if (start < 0) return { lines: [{ isUser: false, text: prompt.trim() }] };
  const sections = prompt.slice(0, start).split('\n\n');
  const find = (name: string) => {
    const section = sections.find((one) => one.startsWith(`${name}\n`));
    return section?.slice(name.length + 1);
  };
  const said = prompt.slice(start + SECTIONS.talk.length + 3).split(/\n(?=User: |Character: )/);
  return {
    direction: find(SECTIONS.direction),
    place: find(SECTIONS.place),
    lines: said.flatMap((line) => {
      const isUser = line.startsWith(SPEAKERS.user);
      const text = line.slice((isUser ? SPEAKERS.user : SPEAKERS.character).length).trim();
      return text ? { isUser, text } : [];
    }),
  };
}

/** A few words for somebody who can't see the picture. */
export function describeScene(prompt: string): string {
  const { direction, lines } = readScenePrompt(prompt);
  return direction || lines.findLast(({ isUser }) => !isUser)?.text || '';
}

/* For the model that paints */

const FROM_PICTURE =
  'Start from the given picture: the same person, in face, hair and build, drawn in the same style, at another moment and in another place.';

interface SceneInstruction extends Pick<SceneWish, 'lines' | 'direction' | 'place' | 'gender' | 'verdict'> {
  hasPicture: boolean;
}

export const composeSceneInstruction = ({ hasPicture, ...wish }: SceneInstruction): string =>
  withSafetyBan(joined([hasPicture && FROM_PICTURE, generateTemplateBasedPrompt(wish)]));
