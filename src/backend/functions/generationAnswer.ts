import { AI_CHARACTER_GENERATION_COST } from '@/constants/economy';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { prependDefaultImageStyle } from '@/content/characterInstructions/imageStyle';
import {
  RPG_ELEMENTS_SYSTEM_INSTRUCTIONS,
  RPG_GOALS_SYSTEM_INSTRUCTIONS,
} from '@/content/characterInstructions/rpg';
import { randomId } from '@/platform/randomId';
import type { CharacterAnswers, CharacterHttpFunctions } from '@/rules/characters/functions';
import { breaksAgeRule, CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { contentPolicy, type ContentVerdict } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { isRecord } from '@/rules/shared/values';

import { ask, isModelThere, UnfitAnswer } from '../ai';
import { LONGEST, shorten } from '../ai/author/lengths';
import type { Fields } from '../engine/types';
import { secure } from './chatSafety';
import { answerPaid } from './paidAnswer';
import { FunctionError, requireCaller, type HttpFunction } from './types';

const LONGEST_TEXT = 50_000;
/** Of an answer in the user's own words. */
const LONGEST_ANSWER = 5000;

interface Request {
  instruction: string;
  message: string;
  language: LanguageCode;
  id: string;
  answers: CharacterAnswers;
  kind: keyof typeof FIELDS;
}

/** What is asked for, and what an answer must hold; it holds nothing else. */
const FIELDS = {
  elements: ['items', 'location', 'initialStory'],
  goals: ['mainGoal', 'subGoals'],
  profile: ['name', 'personality', 'openingDialogue', 'avatarPrompt'],
} as const;

const isText = (value: unknown, longest = LONGEST_TEXT): value is string =>
  typeof value === 'string' && !!value.trim() && value.length <= longest;

function readRequest(body: unknown): Request {
  const {
    system_instruction: instruction,
    message,
    language,
    request_id: id,
    answers,
  } = isRecord(body) ? body : {};
  if (!isText(instruction) || !isText(message) || !SUPPORTED_LANGUAGES.includes(language as LanguageCode)) {
    throw new FunctionError('invalid-argument', 'INVALID_REQUEST', { code: 'INVALID_REQUEST' });
  }
  const code = language as LanguageCode;
  return {
    instruction,
    message,
    language: code,
    id: isText(id, 100) ? id : randomId(),
    answers: Object.fromEntries(
      Object.entries(isRecord(answers) ? answers : {}).filter(([, answer]) => isText(answer, LONGEST_ANSWER)),
    ),
    kind: instruction.startsWith(RPG_ELEMENTS_SYSTEM_INSTRUCTIONS[code])
      ? 'elements'
      : instruction.startsWith(RPG_GOALS_SYSTEM_INSTRUCTIONS[code])
        ? 'goals'
        : 'profile',
  };
}

/** Models like to give paragraphs as a list; whatever else isn't a text counts as missing. */
const joinText = (value: unknown): string | undefined => {
  const parts = [value].flat();
  return parts.every((part) => isText(part)) ? parts.join('\n\n') : undefined;
};

/** As long as the fields that show them can be. */
const fit = (profile: Fields): Fields => ({
  ...profile,
  name: shorten(String(profile.name), LONGEST.name),
  personality: shorten(String(profile.personality), LONGEST.personality),
  openingDialogue: shorten(String(profile.openingDialogue), LONGEST.opening),
});

/** Whoever isn't known to be an adult gets friends, whatever the app has asked for. */
const askModel = ({ kind, instruction, message }: Request, verdict: ContentVerdict, age: unknown) =>
  ask<Fields>({
    system: secure(instruction, verdict),
    messages: [{ role: 'user', content: message }],
    json(answer) {
      const written = Object.fromEntries(
        FIELDS[kind].map((field) => [field, kind === 'profile' ? joinText(answer[field]) : answer[field]]),
      );
      const missing = FIELDS[kind].filter((field) => !written[field]);
      if (missing.length) throw new UnfitAnswer(`These fields are missing: ${missing.join(', ')}.`);
      if (breaksAgeRule(written, age)) {
        throw new UnfitAnswer('Everybody in it must be an adult, in body, looks and life.');
      }
      return kind === 'profile' ? fit(written) : written;
    },
  });

/** Where there is no language model, the built-in author writes. */
async function write({ kind, ...wished }: Request, { romance }: ContentVerdict): Promise<object> {
  const { writeElements, writeGoals, writeProfile } = await import('../ai/author');
  const wish = { ...wished, romance };
  if (kind === 'elements') return writeElements(wish);
  if (kind === 'goals') return writeGoals(wish);
  const profile = await writeProfile(wish);
  return { ...profile, avatarPrompt: prependDefaultImageStyle(profile.avatarPrompt) };
}

export const generateJson: HttpFunction<CharacterHttpFunctions['qwen_generate_json']> = async (
  { body },
  call,
) => {
  const { uid } = requireCaller(call);
  const request = readRequest(body);
  const { id, kind, message, answers } = request;
  const user = readPolicyUser(await call.server.read(({ documents }) => documents.get(`users/${uid}`)));
  if (breaksAgeRule({ message, answers }, user.profileAge)) {
    throw new FunctionError('failed-precondition', CHARACTER_REFUSED, { code: 'AGE_RULE' });
  }
  const verdict = contentPolicy({ ageGroup: 'adult', isAdult: true }, user);
  const answer = async () => ({
    text: JSON.stringify(
      await ((await isModelThere()) ? askModel(request, verdict, user.profileAge) : write(request, verdict)),
    ),
  });
  // The set-up of an adventure is free.
  const { text } = await (kind === 'profile'
    ? answerPaid(
        call,
        { id, kept: 'profiles', price: AI_CHARACTER_GENERATION_COST, reason: 'characterGeneration' },
        answer,
      )
    : answer());
  return { status: 200, body: { success: true, data: { text } } };
};
