import type { LanguageCode } from '@/constants/languages';

import { FunctionError } from '../functions/types';
import type { Scene } from './companion/scene';
import {
  agreeToListeners,
  askModel,
  findListeners,
  isModelExpected,
  isModelThere,
  isVoiceThere,
  speakByModel,
  timeFor,
} from './model';

export {
  agreeToListeners,
  findListeners,
  isModelExpected,
  isModelThere,
  isVoiceThere,
  speakByModel,
  timeFor,
};

export interface Turn {
  role: 'user' | 'assistant';
  content: string;
}

/** What is wrong with an answer, in words that tell a model how to mend it. */
export class UnfitAnswer extends FunctionError {
  constructor(readonly fault: string) {
    super('internal', 'AI_ANSWER_UNFIT');
  }
}

export interface Question {
  /** Whoever writes it ends it with the fixed ban. */
  system: string;
  /** The last one is the one to answer. */
  messages: Turn[];
  /** What the built-in companion needs to know, who reads no instructions. Without it only a model answers. */
  scene?: Scene;
  /** Milliseconds for everything together; a model on this computer has several times as many. */
  limit?: number;
  /** In place of it: what is left of a clock that runs already. */
  left?: () => number;
  signal?: AbortSignal;
  /** The built-in companion answers, whoever else is there. */
  isBuiltIn?: boolean;
}

/** `left` tells the milliseconds that are left of the limit. */
type Read<Given, Answer> = (answer: Given, left: () => number) => Answer | Promise<Answer>;

/** One clock for all that has to end together. */
export function countDown(limit: number): () => number {
  const end = performance.now() + limit;
  return () => Math.max(0, end - performance.now());
}

const LIMIT = 50_000;
const AGAIN = 'Answer my last message again without this fault, and with the answer alone.';

/**
 * The one way to an answer that is thought up, whoever thinks: a language model where there is one, else the built-in
 * companion. `read` takes the text, `json` the object that is asked for; each gives what the caller uses, or throws an
 * `UnfitAnswer`. Then the question is asked once more with the fault named.
 */
export function ask(question: Question): Promise<string>;
export function ask<Answer>(question: Question & { read: Read<string, Answer> }): Promise<Answer>;
export function ask<Answer>(
  question: Question & { json: Read<Record<string, unknown>, Answer> },
): Promise<Answer>;
export async function ask<Answer>({
  read,
  json,
  limit = LIMIT,
  left: given,
  signal,
  ...question
}: Question & { read?: Read<string, Answer>; json?: Read<Record<string, unknown>, Answer> }) {
  const over = new AbortController();
  const left = given ?? countDown(await timeFor(limit));
  const tooSlow = new Promise<never>((_resolve, reject) => {
    over.signal.addEventListener('abort', () =>
      reject(new FunctionError('deadline-exceeded', 'AI_TOO_SLOW')),
    );
  });
  const stop = () => over.abort();
  const timer = setTimeout(stop, left());
  signal?.addEventListener('abort', stop);
  if (signal?.aborted) stop();
  const understand = (answer: string) =>
    json ? json(parseObject(answer), left) : read ? read(answer, left) : (answer as Answer);

  const converse = async () => {
    const speak = await chooseSpeaker(question, !!json, over.signal);
    const first = await speak(question);
    try {
      return await understand(first);
    } catch (error) {
      if (!(error instanceof UnfitAnswer)) throw error;
      const messages: Turn[] = [
        ...question.messages,
        { role: 'assistant', content: first },
        { role: 'user', content: `${error.fault}\n${AGAIN}` },
      ];
      return understand(await speak({ ...question, messages }, first));
    }
  };
  try {
    return await Promise.race([converse(), tooSlow]);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
}

const loadCompanion = () => import('./companion');

/** A friendly line in place of one that may not be said. */
export const changeSubject = async (language: LanguageCode): Promise<string> =>
  (await (await loadCompanion()).loadBook(language)).sayings.otherwise;

/** Has there who speaks in this language, before somebody is asked. */
export async function prepareSpeaker(language: LanguageCode): Promise<void> {
  if (!(await isModelThere())) await (await loadCompanion()).loadBook(language);
}

type Speaker = (question: Pick<Question, 'system' | 'messages'>, refused?: string) => Promise<string>;

async function chooseSpeaker(
  { scene, isBuiltIn }: Pick<Question, 'scene' | 'isBuiltIn'>,
  isJson: boolean,
  signal: AbortSignal,
): Promise<Speaker> {
  if (!isBuiltIn && (await isModelThere())) return (question) => askModel(question, isJson, signal);
  if (!scene) throw new FunctionError('unavailable', 'NO_LANGUAGE_MODEL');
  const { answerAs } = await loadCompanion();
  return (_question, refused) => answerAs(scene, refused);
}

/** Models like to put a fence or a few words around what they were asked for. */
function parseObject(answer: string): Record<string, unknown> {
  try {
    const value = JSON.parse(answer.slice(answer.indexOf('{'), answer.lastIndexOf('}') + 1));
    return value as Record<string, unknown>;
  } catch {
    throw new UnfitAnswer('This is not the one JSON object that was asked for.');
  }
}
