import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { loadCharacterTexts } from '@/content/characterInstructions';
import { JAPANESE_GREETINGS } from '@/content/characterInstructions/builder';
import { prependDefaultImageStyle } from '@/content/characterInstructions/imageStyle';
import {
  RPG_ELEMENTS_SYSTEM_INSTRUCTIONS,
  RPG_GOALS_SYSTEM_INSTRUCTIONS,
} from '@/content/characterInstructions/rpg';
import type { CharacterTexts } from '@/content/characterInstructions/texts';
import type { CharacterHttpFunctions } from '@/rules/characters/functions';
import { breaksAgeRule, CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { readPolicyUser } from '@/rules/safety/policyUser';

import { ask, isModelThere, UnfitAnswer } from '../ai';
import type { Fields } from '../engine/types';
import type { Townsfolk } from '../seed/characters/people/person';
import { packItems, setGoals } from '../seed/characters/quest';
import { secure } from './chatSafety';
import { FunctionError, requireCaller, type HttpFunction } from './types';

const LONGEST_TEXT = 50_000;

interface Request {
  instruction: string;
  message: string;
  language: LanguageCode;
}

function readRequest(body: unknown): Request {
  const { system_instruction: instruction, message, language } = (body ?? {}) as Record<string, unknown>;
  const isText = (value: unknown): value is string =>
    typeof value === 'string' && !!value.trim() && value.length <= LONGEST_TEXT;
  if (!isText(instruction) || !isText(message) || !SUPPORTED_LANGUAGES.includes(language as LanguageCode)) {
    throw new FunctionError('invalid-argument', 'INVALID_REQUEST', { code: 'INVALID_REQUEST' });
  }
  return { instruction, message, language: language as LanguageCode };
}

/** Takes an element of a list; each call another one. */
type Pick = <T>(list: readonly T[]) => T;

/** The same text and seed always give the same choices. */
function choose(text: string, seed: number): Pick {
  let state = seed | 0;
  for (const character of text) state = Math.imul(state ^ character.codePointAt(0)!, 16_777_619);
  return (list) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return list[((mixed ^ (mixed >>> 14)) >>> 0) % list.length]!;
  };
}

/** The message by its headings. */
const sectionsOf = (message: string) =>
  new Map(
    message
      .split(/^(?=【)/m)
      .map((part) => /^【(.+?)】\n?([\s\S]*)$/.exec(part))
      .flatMap((found) => (found ? [[found[1]!, found[2]!] as const] : [])),
  );

/** What the user has asked for, in their own words. Nothing in it can make a character a minor. */
function readWish(message: string, { request }: CharacterTexts) {
  const { vision } = request;
  const sections = sectionsOf(message);
  const notes = [request.wishFirst, vision.supplement, vision.greetingFormat];
  const wordsUnder = (heading: string) =>
    notes
      .reduce((text, note) => text.replace(note, ''), sections.get(heading) ?? '')
      .split('\n')
      .map((line) => line.trim())
      .filter((line) => line && !speaksOfMinor(line))
      .join('\n');
  const picked = [...sections.keys()].find((heading) =>
    /ユーザー指定|User-Specified|Especificada/.test(heading),
  );
  const options = [
    ...wordsUnder(vision.profile).split('\n'),
    // The last line only says that the others matter.
    ...(picked ? wordsUnder(picked).split('\n').slice(0, -1) : []),
  ];
  return {
    appearance: wordsUnder(vision.appearance),
    words: [
      wordsUnder(request.wish),
      wordsUnder(vision.personality),
      wordsUnder(vision.relationship),
      options
        .filter(Boolean)
        .map((option) => option.replace(/^.*?: /, ''))
        .join(' · '),
    ].filter(Boolean),
  };
}

function inventCharacter(
  { instruction, message }: Request,
  texts: CharacterTexts,
  town: Townsfolk,
  pick: Pick,
): object {
  const asked = /"gender" field must be "(female|male)"/.exec(instruction)?.[1];
  const gender = asked === 'female' || asked === 'male' ? asked : 'other';
  const { names, request } = texts;
  const name = pick(
    gender === 'other' ? names.neutral.lines.flat() : Object.values(names[gender].styles).flat(),
  );

  const { appearance, words } = readWish(message, texts);
  const somebody = pick(town.people.filter((person) => gender === 'other' || person.gender === gender));
  const personality = [...(words.length ? words : [somebody.life]), pick(town.people).manner].join('\n\n');

  const line = words.length ? pick(town.greetings) : somebody.opening;
  const isTold =
    message.includes(request.modes.novelStyle) || message.includes(request.vision.greetingFormat);
  const spoken = isTold && !/^[(（]/.test(line) ? `${town.quotes.join(line)} ${pick(town.scenes)}` : line;
  const openings = {
    [request.modes.rpg]: town.adventure.replace('{{name}}', name),
    [request.modes.japaneseLearning]: pick(JAPANESE_GREETINGS).slice(1, -1).replace('[name]', name),
  };
  const mode = Object.keys(openings).find((label) => message.includes(label));

  return {
    name,
    personality,
    openingDialogue: mode ? openings[mode] : spoken,
    avatarPrompt: prependDefaultImageStyle(
      [town.adult[gender], appearance || somebody.look].join(texts.separator),
    ),
    gender,
  };
}

const startAdventure = ({ quest }: Townsfolk) => ({
  items: packItems(quest.items),
  location: quest.place,
  initialStory: quest.story,
});

const isElements = ({ instruction, language }: Request) =>
  instruction.startsWith(RPG_ELEMENTS_SYSTEM_INSTRUCTIONS[language]);
const isGoals = ({ instruction, language }: Request) =>
  instruction.startsWith(RPG_GOALS_SYSTEM_INSTRUCTIONS[language]);

/** Whoever isn't known to be an adult gets friends, whatever the app has asked for. */
function askModel(request: Request, user: Fields | undefined): Promise<Fields> {
  const somebody = { ageGroup: 'adult', isAdult: true };
  const needed = isElements(request)
    ? ['items', 'location', 'initialStory']
    : isGoals(request)
      ? ['mainGoal', 'subGoals']
      : ['name', 'personality', 'openingDialogue', 'avatarPrompt'];
  return ask<Fields>({
    system: secure(request.instruction, contentPolicy(somebody, readPolicyUser(user))),
    messages: [{ role: 'user', content: request.message }],
    json(answer) {
      const missing = needed.filter((field) => !answer[field]);
      if (missing.length) throw new UnfitAnswer(`These fields are missing: ${missing.join(', ')}.`);
      if (breaksAgeRule(answer, user?.age)) {
        throw new UnfitAnswer('Everybody in it must be an adult, in body, looks and life.');
      }
      return answer;
    },
  });
}

/** Writes people from the user's words and from those that the town has. */
async function invent(request: Request): Promise<object> {
  const [texts, { towns }] = await Promise.all([
    loadCharacterTexts(request.language),
    import('../seed/characters/people'),
  ]);
  const town = towns[request.language];
  if (isElements(request)) return startAdventure(town);
  if (isGoals(request)) return setGoals(town.quest.goals);
  return inventCharacter(request, texts, town, choose(request.message, Math.random() * 2 ** 32));
}

/** Where there is no language model, what the town knows stands in for it. */
export const generateJson: HttpFunction<CharacterHttpFunctions['qwen_generate_json']> = async (
  { body },
  call,
) => {
  const { uid } = requireCaller(call);
  const request = readRequest(body);
  const user = await call.server.read(({ documents }) => documents.get(`users/${uid}`));
  if (breaksAgeRule({ message: request.message }, user?.age)) {
    throw new FunctionError('failed-precondition', CHARACTER_REFUSED, { code: 'AGE_RULE' });
  }
  const answer = await ((await isModelThere()) ? askModel(request, user) : invent(request));
  return { status: 200, body: { success: true, data: { text: JSON.stringify(answer) } } };
};
