// Passes the app's questions on to a language model, its replies to a speech model and its orders for pictures to an
// image model, so that their key never reaches the app. Whoever serves the app calls `answerAi` for each request, and says by `describeAi` who speaks.
import { existsSync } from 'node:fs';
import http from 'node:http';
import https from 'node:https';
import { isIP } from 'node:net';
import { join } from 'node:path';
import { loadEnvFile } from 'node:process';
import { isDeepStrictEqual } from 'node:util';

import { describeWayToModel, findOwnModel, isOwnModelExpected } from './model.mjs';
import { isPublic, lookUpPublic } from './publicAddress.mjs';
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
/** With a photo to start from. */
const LARGEST_PICTURE = 16 * 1024 * 1024;
/** Of a model's server, which may be hostile: a picture as text is a third longer than its file. */
const LARGEST_ANSWER = 64 * 1024 * 1024;
const MOST_REDIRECTS = 5;
/** Servers know one or another of these sizes. */
const SIZES = {
  '1:1': ['1024x1024'],
  '9:16': ['1024x1792', '1024x1536'],
  '16:9': ['1792x1024', '1536x1024'],
};

/** For servers that don't read the settings by themselves. */
export function readSettings() {
  if (process.env.EXPO_NO_DOTENV) return;
  for (const name of ['.env.local', '.env']) {
    if (existsSync(join(root, name))) loadEnvFile(join(root, name));
  }
}

/** Where all models are; null when there is to be none. */
function findServer({ AI_URL, AI_KEY }) {
  if (AI_URL === 'off') return null;
  if (AI_URL && !(/^https?:\/\//.test(AI_URL) && URL.canParse(AI_URL))) {
    return {
      fault: `AI_URL has to begin with "https://" or "http://" and name a server, and is "${AI_URL}"`,
    };
  }
  return {
    url: (AI_URL || RUNNER).replace(/\/+$/, '').replace(/\/chat\/completions$/, ''),
    headers: {
      'Content-Type': 'application/json',
      ...(AI_KEY && { Authorization: `Bearer ${AI_KEY}` }),
    },
  };
}

let found;

/** The model that the settings name, or else that of a runner on this computer, or the app's own; null without any. */
async function findModel() {
  const looking = (found ??= look(process.env));
  const model = await looking;
  // A server that was named may still be starting: the next question finds what it has.
  if (model && !model.model && found === looking) found = undefined;
  return model ?? findOwnModel();
}

async function look({ AI_URL, AI_MODEL, AI_IMAGE_MODEL, AI_VISION_MODEL, AI_VOICE_MODEL, ...rest }) {
  const server = findServer({ AI_URL, ...rest });
  if (!server || server.fault) return server;
  if (AI_URL && AI_MODEL) return { ...server, model: AI_MODEL };
  const others = [AI_IMAGE_MODEL, AI_VISION_MODEL, AI_VOICE_MODEL];
  try {
    const answer = await fetch(`${server.url}/models`, {
      headers: server.headers,
      signal: AbortSignal.timeout(AI_URL ? 5000 : 1000),
    });
    // Whoever only paints has no list, and speaks for nobody.
    if (!answer.ok && AI_IMAGE_MODEL) return null;
    const names = (await readJson(answer)).data.map(({ id }) => id);
    const model = AI_MODEL || names.find((name) => !/embed/i.test(name) && !others.includes(name));
    return model ? { ...server, model } : null;
  } catch {
    // A server that was named and doesn't answer is a failure to be seen, not a reason for somebody else to speak.
    return AI_URL ? server : null;
  }
}

/** A model that is there only when the settings name it. */
const findNamed = (setting) => () => {
  const server = process.env[setting] ? findServer(process.env) : null;
  return server && { ...server, model: process.env[setting] };
};
const findPainter = findNamed('AI_IMAGE_MODEL');
const findEyes = findNamed('AI_VISION_MODEL');
const findVoice = () => (process.env.AI_URL ? findNamed('AI_VOICE_MODEL')() : null);

async function describeSpeaker() {
  const model = await findModel();
  if (model?.fault) return `The characters can't speak: ${model.fault}`;
  return model
    ? `The characters speak through ${model.model ?? 'the model'} at ${new URL(model.url).origin}`
    : `No language model: the built-in companion speaks for the characters (${describeWayToModel()})`;
}

export async function describeAi() {
  const painter = findPainter();
  const paints = painter && !painter.fault ? `\n${painter.model} paints the pictures` : '';
  return `${await describeSpeaker()}${paints}`;
}

const isHere = (hostname) => /^(localhost|127(\.\d+){3}|0\.0\.0\.0|\[::1\])$/.test(hostname);

/** Models with the computers that they run on, but for this one. */
function nameAll(...models) {
  const known = models.filter((one) => one && !one.fault);
  const join = (names) => [...new Set(names)].join(', ') || undefined;
  const places = known.map(({ url }) => new URL(url)).filter(({ hostname }) => !isHere(hostname));
  return known.length
    ? { model: join(known.map(({ model }) => model)), host: join(places.map(({ host }) => host)) }
    : undefined;
}

/** Who gets what the user writes and shows, and what is to be said aloud: the app's consent names them. */
const findListeners = (model) => ({
  chat: nameAll(model),
  speech: nameAll(findVoice()),
  pictures: nameAll(findPainter(), findEyes()),
});

/** A page of another address, or another computer, is not to use the model, and least of all its key. */
function isOwnPage({ headers, socket }) {
  const isThisComputer = /^(::1|(::ffff:)?127(\.\d+){3})$/.test(socket.remoteAddress ?? '');
  const isThisName = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(headers.host ?? '');
  const isSameOrigin = !headers.origin || headers.origin === `http://${headers.host}`;
  return isThisComputer && isThisName && isSameOrigin;
}

/** Undefined when it is larger. */
async function readUpTo(stream, largest) {
  const parts = [];
  let size = 0;
  for await (const part of stream) {
    size += part.length;
    if (size > largest) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts);
}

async function readAnswer(stream) {
  const bytes = await readUpTo(stream, LARGEST_ANSWER);
  if (!bytes) throw new Error('it answers without an end');
  return bytes;
}

const readJson = async ({ body }) => JSON.parse(await readAnswer(body));

async function complete({ url, headers, model }, { messages, json, longest }, signal) {
  const conversation = messages.map(({ role, content }) => ({ role: `${role}`, content: `${content}` }));
  const send = (format) =>
    fetch(`${url}/chat/completions`, {
      method: 'POST',
      headers,
      signal,
      body: JSON.stringify({ model, messages: conversation, stream: false, ...format }),
    });
  let answer = await send({
    ...(longest && { max_tokens: Number(longest) }),
    ...(json && { response_format: { type: 'json_object' } }),
  });
  // Not every server knows these wishes, and the question itself asks for JSON too.
  if ((json || longest) && answer.status === 400) answer = await send();
  if (!answer.ok) throw new Error(`it answered ${answer.status}`);
  const { message, finish_reason: end } = (await readJson(answer)).choices?.[0] ?? {};
  if (typeof message?.content !== 'string') throw new Error('its answer holds no text');
  return { text: message.content, ...(end === 'length' && { isBrokenOff: true }) };
}

/** The text as sound, in the voice that fits. */
async function speak({ url, headers, model }, { text, gender, turn, pace }, signal) {
  const voices = Object.hasOwn(VOICES, gender) ? VOICES[gender] : VOICES.other;
  const answer = await fetch(`${url}/audio/speech`, {
    method: 'POST',
    headers,
    signal,
    body: JSON.stringify({
      model,
      input: `${text}`,
      voice: voices[Math.abs(Math.trunc(turn) || 0) % voices.length],
      speed: Number(pace) || 1,
      response_format: 'mp3',
    }),
  });
  if (!answer.ok) throw new Error(`it answered ${answer.status}`);
  return readAnswer(answer.body);
}

const isPng = (bytes) => bytes[0] === 0x89;

/** What the server is asked for, in the form that it wants with a photo or without one. */
function orderOf({ model, headers }, { prompt, photo }, wishes) {
  const order = { model, prompt: `${prompt}`, n: 1, ...wishes };
  if (!photo) return { headers, body: JSON.stringify(order) };
  const form = new FormData();
  for (const [name, value] of Object.entries(order)) form.append(name, `${value}`);
  const bytes = Buffer.from(`${photo}`, 'base64');
  const type = isPng(bytes) ? 'png' : 'jpeg';
  form.append('image', new Blob([bytes], { type: `image/${type}` }), `photo.${type}`);
  const { 'Content-Type': _type, ...others } = headers;
  return { headers: others, body: form };
}

/** A picture of the words, or of the photo and the words. */
async function paint(painter, question, signal) {
  const { photo, shape } = question;
  const sizes = Object.hasOwn(SIZES, shape) ? SIZES[shape] : SIZES['1:1'];
  // Not every server knows these wishes; the app cuts what comes.
  const tries = [
    { response_format: 'b64_json', size: sizes[0] },
    ...sizes.map((size) => ({ size })),
    { response_format: 'b64_json' },
    {},
  ];
  let answer;
  for (const wishes of tries) {
    answer = await fetch(`${painter.url}/images/${photo ? 'edits' : 'generations'}`, {
      method: 'POST',
      signal,
      ...orderOf(painter, question, wishes),
    });
    if (answer.status !== 400 && answer.status !== 422) break;
    // What its own rules forbid isn't asked for again: some services count that.
    if (/content_policy|moderation|safety/i.test(await readAnswer(answer.body))) break;
  }
  // The app paints over the photo by itself then.
  if (photo && [404, 405, 501].includes(answer.status)) return null;
  if (!answer.ok) throw new Error(`it answered ${answer.status}`);
  const { b64_json: text, url } = (await readJson(answer)).data?.[0] ?? {};
  if (text) return Buffer.from(text, 'base64');
  if (!/^https?:/.test(url)) throw new Error('its answer holds no picture');
  return fetchPicture(url, painter.url, signal);
}

const placeOf = ({ protocol, hostname, port }) =>
  [protocol, isHere(hostname) ? 'localhost' : hostname, port].join();

/** From the painter's own server, or from one that everybody can reach: what else is on this network is none of its business. */
async function fetchPicture(address, server, signal, redirects = 0) {
  const url = new URL(address);
  const isItsOwn = placeOf(url) === placeOf(new URL(server));
  const host = url.hostname.replace(/^\[|\]$/g, '');
  if (!isItsOwn && isIP(host) && !isPublic(host)) throw new Error(`its picture lies at ${url.host}`);
  const answer = await new Promise((done, failed) => {
    const { get } = url.protocol === 'https:' ? https : http;
    get(url, { signal, ...(!isItsOwn && { lookup: lookUpPublic }) }, done).on('error', failed);
  });
  const { statusCode: status, headers } = answer;
  if (status >= 300 && status < 400 && headers.location && redirects < MOST_REDIRECTS) {
    answer.destroy();
    return fetchPicture(new URL(headers.location, url), server, signal, redirects + 1);
  }
  if (status !== 200) {
    answer.destroy();
    throw new Error(`its picture is gone: ${status}`);
  }
  return readAnswer(answer);
}

/** What a model that sees says of a picture. */
async function see({ url, headers, model }, { picture, question }, signal) {
  const bytes = Buffer.from(`${picture}`, 'base64');
  const address = `data:image/${isPng(bytes) ? 'png' : 'jpeg'};base64,${picture}`;
  const content = [
    { type: 'text', text: `${question}` },
    { type: 'image_url', image_url: { url: address } },
  ];
  const answer = await fetch(`${url}/chat/completions`, {
    method: 'POST',
    headers,
    signal,
    body: JSON.stringify({ model, messages: [{ role: 'user', content }], stream: false }),
  });
  if (!answer.ok) throw new Error(`it answered ${answer.status}`);
  const text = (await readJson(answer)).choices?.[0]?.message?.content;
  if (typeof text !== 'string') throw new Error('its answer holds no text');
  return { text };
}

const findSpeaker = (model) => model;

/** By address: who is asked, and the field that makes a question. */
const MODELS = {
  '/ai': { name: 'language model', needs: 'messages', find: findSpeaker, ask: complete },
  '/ai/speech': { name: 'speech model', needs: 'text', find: findVoice, ask: speak },
  '/ai/picture': {
    name: 'image model',
    needs: 'prompt',
    find: findPainter,
    ask: paint,
    largest: LARGEST_PICTURE,
  },
  '/ai/sight': {
    name: 'model that sees',
    needs: 'picture',
    find: findEyes,
    ask: see,
    largest: LARGEST_PICTURE,
  },
};

const parse = (body) => {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
};

async function describe() {
  const model = await findModel();
  const listeners = findListeners(model);
  return {
    isThere: !!model,
    hasVoice: !!listeners.speech,
    hasPainter: !!findPainter(),
    hasEyes: !!findEyes(),
    speaks: await describeAi(),
    isModelExpected: isOwnModelExpected(),
    listeners,
  };
}

/** Each question names those whom its user has agreed to: this server may have come back with others meanwhile. */
const isForOthers = ({ listeners }, speaker) =>
  !isDeepStrictEqual(listeners, parse(JSON.stringify(findListeners(speaker))));

async function answer(request, response, { name, needs, find, ask, largest = LARGEST }) {
  if (!isOwnPage(request)) return [403, { error: 'for this computer only' }];
  if (request.method === 'GET') return [200, await describe()];
  if (request.method !== 'POST') return [405, {}];
  const speaker = await findModel();
  const model = find(speaker);
  if (!model) return [503, {}];
  // Nobody hears the answer to an upload that has broken off.
  const body = await readUpTo(request, largest).catch(() => '');
  if (body === undefined) return [413, {}];
  const question = parse(body);
  if (!question?.[needs]) return [400, {}];
  if (isForOthers(question, speaker)) return [409, {}];
  const closed = new AbortController();
  response.on('close', () => closed.abort());
  try {
    if (model.fault) throw new Error(model.fault);
    const given = await ask(model, question, closed.signal);
    return given ? [200, given] : [501, {}];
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
  const isFile = Buffer.isBuffer(content);
  const type = path === '/ai/speech' ? 'audio/mpeg' : 'application/octet-stream';
  response.writeHead(status, {
    'Content-Type': isFile ? type : 'application/json',
    'Cache-Control': 'no-store',
  });
  response.end(isFile ? content : JSON.stringify(content));
  return true;
}
