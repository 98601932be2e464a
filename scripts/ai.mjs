// Passes the app's questions on to a language model, and its replies to a speech model, so that their key never
// reaches the app. Whoever serves the app calls `answerAi` for each request, and says by `describeAi` who speaks.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { loadEnvFile } from 'node:process';

import { root } from './setup.mjs';

/** The names that speech servers commonly know. */
const VOICES = {
  female: ['nova', 'shimmer', 'coral', 'sage'],
  male: ['onyx', 'echo', 'ash', 'ballad'],
  other: ['alloy', 'fable'],
};
/** Where model runners usually answer. */
const RUNNER = 'http://localhost:11434/v1';
const LARGEST = 1024 * 1024;

/** For servers that don't read the settings by themselves. */
export function readSettings() {
  if (process.env.EXPO_NO_DOTENV) return;
  for (const name of ['.env.local', '.env']) {
    if (existsSync(join(root, name))) loadEnvFile(join(root, name));
  }
}

let found;

/** The model that the settings name, or else that of a runner on this computer; null when there is none. */
function findModel() {
  return (found ??= look(process.env));
}

async function look({ AI_URL, AI_MODEL, AI_KEY }) {
  if (AI_URL === 'off') return null;
  const url = (AI_URL || RUNNER).replace(/\/+$/, '').replace(/\/chat\/completions$/, '');
  const headers = {
    'Content-Type': 'application/json',
    ...(AI_KEY && { Authorization: `Bearer ${AI_KEY}` }),
  };
  if (AI_URL && AI_MODEL) return { url, headers, model: AI_MODEL };
  try {
    const answer = await fetch(`${url}/models`, {
      headers,
      signal: AbortSignal.timeout(AI_URL ? 5000 : 1000),
    });
    const names = (await answer.json()).data.map(({ id }) => id);
    const model = AI_MODEL || names.find((name) => !/embed/i.test(name));
    return model ? { url, headers, model } : null;
  } catch {
    // A server that was named and doesn't answer is a failure to be seen, not a reason for somebody else to speak.
    return AI_URL ? { url, headers } : null;
  }
}

export async function describeAi() {
  const model = await findModel();
  return model
    ? `The characters speak through ${model.model ?? 'the model'} at ${new URL(model.url).origin}`
    : 'No language model: the built-in companion speaks for the characters (see "Characters that think" in README.md)';
}

/** A page of another address, or another computer, is not to use the model, and least of all its key. */
function isOwnPage({ headers, socket }) {
  const isThisComputer = /^(::1|(::ffff:)?127(\.\d+){3})$/.test(socket.remoteAddress ?? '');
  const isThisName = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(headers.host ?? '');
  const isSameOrigin = !headers.origin || headers.origin === `http://${headers.host}`;
  return isThisComputer && isThisName && isSameOrigin;
}

async function readBody(request) {
  const parts = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size > LARGEST) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

async function complete({ url, headers, model }, { messages, json }, signal) {
  const conversation = messages.map(({ role, content }) => ({ role: `${role}`, content: `${content}` }));
  const send = (format) =>
    fetch(`${url}/chat/completions`, {
      method: 'POST',
      headers,
      signal,
      body: JSON.stringify({ model, messages: conversation, stream: false, ...format }),
    });
  let answer = await send(json && { response_format: { type: 'json_object' } });
  // Not every server knows this wish, and the question itself asks for JSON too.
  if (json && answer.status === 400) answer = await send();
  if (!answer.ok) throw new Error(`it answered ${answer.status}`);
  const text = (await answer.json()).choices?.[0]?.message?.content;
  if (typeof text !== 'string') throw new Error('its answer holds no text');
  return { text };
}

const hasVoice = () => !!(process.env.AI_URL && process.env.AI_VOICE_MODEL);

/** The text as sound, in the voice that fits. */
async function speak({ url, headers }, { text, gender, turn, pace }, signal) {
  if (!hasVoice()) throw new Error('AI_VOICE_MODEL names none');
  const voices = Object.hasOwn(VOICES, gender) ? VOICES[gender] : VOICES.other;
  const answer = await fetch(`${url}/audio/speech`, {
    method: 'POST',
    headers,
    signal,
    body: JSON.stringify({
      model: process.env.AI_VOICE_MODEL,
      input: `${text}`,
      voice: voices[Math.abs(Math.trunc(turn) || 0) % voices.length],
      speed: Number(pace) || 1,
      response_format: 'mp3',
    }),
  });
  if (!answer.ok) throw new Error(`it answered ${answer.status}`);
  return Buffer.from(await answer.arrayBuffer());
}

/** By address: who is asked, and the field that makes a question. */
const MODELS = {
  '/ai': { name: 'language model', needs: 'messages', ask: complete },
  '/ai/speech': { name: 'speech model', needs: 'text', ask: speak },
};

const parse = (body) => {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
};

async function answer(request, response, { name, needs, ask }) {
  if (!isOwnPage(request)) return [403, { error: 'for this computer only' }];
  const model = await findModel();
  if (request.method === 'GET') {
    return [200, { isThere: !!model, hasVoice: !!model && hasVoice(), speaks: await describeAi() }];
  }
  if (request.method !== 'POST') return [405, {}];
  if (!model) return [503, {}];
  const body = await readBody(request);
  if (body === undefined) return [413, {}];
  const question = parse(body);
  if (!question?.[needs]) return [400, {}];
  const closed = new AbortController();
  response.on('close', () => closed.abort());
  try {
    return [200, await ask(model, question, closed.signal)];
  } catch (error) {
    if (!closed.signal.aborted) console.warn(`The ${name} failed: ${error.cause?.message ?? error.message}`);
    return [502, {}];
  }
}

/** Answers a request that is for a model, and says whether it was. */
export async function answerAi(request, response) {
  const path = request.url?.split('?')[0] ?? '';
  if (!Object.hasOwn(MODELS, path)) return false;
  const [status, content] = await answer(request, response, MODELS[path]);
  const isSound = Buffer.isBuffer(content);
  response.writeHead(status, {
    'Content-Type': isSound ? 'audio/mpeg' : 'application/json',
    'Cache-Control': 'no-store',
  });
  response.end(isSound ? content : JSON.stringify(content));
  return true;
}
