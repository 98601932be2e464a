import { readAnswer } from '@/rules/chat/replyText';
import { patienceWith, type NamedListeners } from '@/rules/launch/listeners';
import { isSame } from '@/rules/shared/changes';

import { FunctionError } from '../functions/types';
import type { Question } from './index';

/**
 * Whoever serves the app passes questions on to the language model, so that its key stays there (scripts/ai.mjs). An
 * installed phone app has no such server.
 */
const address = () => (globalThis.location?.origin ? `${globalThis.location.origin}/ai` : undefined);

/** What the server has. */
interface Models {
  isThere?: unknown;
  hasVoice?: unknown;
  hasPainter?: unknown;
  hasEyes?: unknown;
  listeners?: NamedListeners;
  /** A language model is on its way to the server. */
  isModelExpected?: unknown;
  /** There is no connection to ask by. */
  isLost?: boolean;
}

let known: Promise<Models> | undefined;

async function look(): Promise<Models> {
  const place = address();
  if (!place) return {};
  try {
    const answer = await fetch(place);
    // Other hosts answer every address with the app's page.
    const isServer = answer.ok && /json/.test(answer.headers.get('content-type') ?? '');
    return isServer ? await answer.json() : {};
  } catch {
    return { isLost: true };
  }
}

async function models(): Promise<Models> {
  const asked = (known ??= look());
  const found = await asked;
  if (found.isLost && known === asked) known = undefined;
  return found;
}

/** Whether a language model speaks. */
export const isModelThere = async (): Promise<boolean> => (await models()).isThere === true;

/** The time that an answer may take, which usually is `limit`. */
export const timeFor = async (limit: number): Promise<number> =>
  limit * patienceWith((await models()).listeners ?? {});

export const isModelExpected = async (): Promise<boolean> => (await models()).isModelExpected === true;

/** Whether a model can say a text aloud. */
export const isVoiceThere = async (): Promise<boolean> => (await models()).hasVoice === true;

/** Whether an image model paints. */
export const isPainterThere = async (): Promise<boolean> => (await models()).hasPainter === true;

/** Whether a model can tell what a picture shows. */
export const hasEyes = async (): Promise<boolean> => (await models()).hasEyes === true;

const unavailable = () => new FunctionError('unavailable', 'LANGUAGE_MODEL_UNAVAILABLE');

/** Who gets what the user gives to these models. The server may have come back with others: it is asked each time. */
export async function findListeners(): Promise<NamedListeners> {
  const found = await look();
  if (found.isLost) throw unavailable();
  known = Promise.resolve(found);
  return found.listeners ?? {};
}

let agreedTo: NamedListeners = {};
const waiting = new Set<() => void>();

/** The user has agreed to them, or needn't. */
export function agreeToListeners(listeners: NamedListeners): void {
  agreedTo = listeners;
  waiting.forEach((goOn) => goOn());
  waiting.clear();
}

/**
 * Those to whom the user has agreed, once that holds for all who listen now: nobody gets anything of whom the user
 * hasn't been told, whatever it is and whenever it was begun.
 */
export async function untilAgreedTo(signal?: AbortSignal): Promise<NamedListeners> {
  for (;;) {
    const { listeners = {} } = await models();
    if (!Object.keys(listeners).length || isSame(listeners, agreedTo)) return listeners;
    if (signal?.aborted) throw unavailable();
    await new Promise<void>((goOn) => {
      waiting.add(goOn);
      signal?.addEventListener('abort', () => goOn());
    });
  }
}

/** The server's answer when others listen there than the question is for. */
const OTHERS_LISTEN = 409;

/** The one way to all models. */
export async function send(path: string, question: object, signal: AbortSignal): Promise<Response> {
  for (;;) {
    const listeners = await untilAgreedTo(signal);
    const headers = { 'Content-Type': 'application/json' };
    const body = JSON.stringify({ ...question, listeners });
    const answer = await fetch(`${address()!}${path}`, { method: 'POST', headers, body, signal });
    if (answer.status !== OTHERS_LISTEN) return answer;
    known = undefined;
  }
}

/** In tokens, with room for a model that thinks first. Nobody reads a reply that never ends. */
const LONGEST = { text: 2000, json: 6000 };

export async function askModel(
  { system, messages }: Pick<Question, 'system' | 'messages'>,
  isJson: boolean,
  signal: AbortSignal,
): Promise<string> {
  const question = {
    messages: [{ role: 'system', content: system }, ...messages],
    json: isJson,
    longest: isJson ? LONGEST.json : LONGEST.text,
  };
  let given: { text?: unknown; isBrokenOff?: boolean };
  try {
    const answer = await send('', question, signal);
    if (!answer.ok) throw unavailable();
    given = await answer.json();
  } catch {
    throw unavailable();
  }
  const said = typeof given.text === 'string' && readAnswer(given.text, given.isBrokenOff && !isJson);
  if (!said) throw unavailable();
  return said;
}

export interface SpokenRequest {
  text: string;
  gender: string;
  /** Tells speakers of one gender apart. */
  turn: number;
  pace: number;
}

/** The text as a sound file. */
export async function speakByModel(
  request: SpokenRequest,
  signal: AbortSignal,
): Promise<{ bytes: Uint8Array; contentType: string }> {
  try {
    const answer = await send('/speech', request, signal);
    const contentType = answer.headers.get('Content-Type') ?? '';
    if (!answer.ok || !contentType.startsWith('audio/')) throw unavailable();
    const bytes = new Uint8Array(await answer.arrayBuffer());
    if (!bytes.length) throw unavailable();
    return { bytes, contentType };
  } catch {
    throw unavailable();
  }
}
