// Lets a language model of this computer answer with the common chat-completions interface:
// node scripts/modelServer.mjs ENGINE-FOLDER MODEL-FILE NAME
// It tells whoever has started it its port, at once, and answers when it has loaded.
import { createServer } from 'node:http';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

const [engine, file, name] = process.argv.slice(2);

process.on('disconnect', () => process.exit());
// Whoever has started it ends it.
process.on('SIGINT', () => {});
function fail({ message }) {
  console.error(`${name} can't run: ${message}`);
  process.exit(1);
}
process.on('uncaughtException', fail);

/** In tokens, for what is read and answered together. Of a longer talk the oldest is left out. */
const LONGEST = 8192;
/** A talk keeps what was read of it while something else is asked. */
const PLACES = 2;

async function load() {
  const library = pathToFileURL(join(engine, 'node_modules/node-llama-cpp/dist/index.js'));
  const { getLlama, LlamaChat, resolveChatWrapper } = await import(library);
  const llama = await getLlama({
    build: 'never',
    progressLogs: false,
    logLevel: 'error',
    // Tests share their computer: threads that wait for each other there take many times as long.
    maxThreads: Number(process.env.AI_THREADS) || undefined,
  });
  const model = await llama.loadModel({ modelPath: file });
  // Only its whole cache lets a model with a sliding window go on from wherever a prompt begins to differ.
  const context = await model.createContext({ contextSize: LONGEST, sequences: PLACES, swaFullCache: true });
  // Nobody waits for a model that thinks first.
  const chatWrapper = resolveChatWrapper(model, { customWrapperSettings: { gemma4: { reasoning: false } } });
  return {
    json: await llama.getGrammarFor('json'),
    /** The one that has rested longest comes first. */
    places: Array.from({ length: PLACES }, () => ({
      chat: new LlamaChat({ contextSequence: context.getSequence(), chatWrapper }),
      read: '',
      last: Promise.resolve(),
    })),
  };
}
const loading = load();
loading.catch(fail);

function countSame(one, other) {
  let at = 0;
  while (at < one.length && one[at] === other[at]) at++;
  return at;
}

/** Where most of it has been read already; what is new goes where nobody has asked for longest. */
function findPlace(places, asked) {
  const shared = ({ read }) => countSame(read, asked);
  const [nearest] = places.toSorted((one, other) => shared(other) - shared(one));
  const place = shared(nearest) > asked.length / 4 ? nearest : places[0];
  places.push(...places.splice(places.indexOf(place), 1));
  place.read = asked;
  return place;
}

const toTurn = ({ role, content }) =>
  role === 'assistant' ? { type: 'model', response: [content] } : { type: role, text: content };

async function complete({ chat }, { messages, max_tokens, temperature = 1 }, grammar, signal) {
  signal.throwIfAborted();
  const before = chat.sequence.tokenMeter.getState();
  const { response, metadata } = await chat.generateResponse(
    [...messages.map(toTurn), { type: 'model', response: [] }],
    {
      maxTokens: max_tokens,
      temperature,
      // Otherwise the same question has the same answer within a second.
      seed: Math.floor(Math.random() * 2 ** 32),
      grammar,
      signal,
    },
  );
  // What was read before isn't counted.
  const { usedInputTokens, usedOutputTokens } = chat.sequence.tokenMeter.diff(before);
  return {
    choices: [
      {
        message: { role: 'assistant', content: response },
        finish_reason: metadata.stopReason === 'maxTokens' ? 'length' : 'stop',
      },
    ],
    usage: { prompt_tokens: usedInputTokens, completion_tokens: usedOutputTokens },
  };
}

const server = createServer(async (request, response) => {
  const closed = new AbortController();
  response.on('close', () => closed.abort());
  const send = (status, content) =>
    response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(content));
  // Pages say where they come from, and none is to use the model past the app's server.
  if (request.headers.origin) return send(403, {});
  if (request.method === 'GET') return send(200, { data: [{ id: name }] });
  try {
    let body = '';
    for await (const part of request.setEncoding('utf8')) body += part;
    const question = JSON.parse(body);
    const { json, places } = await loading;
    const place = findPlace(places, JSON.stringify(question.messages));
    const grammar = question.response_format?.type === 'json_object' ? json : undefined;
    const answer = place.last.then(() => complete(place, question, grammar, closed.signal));
    place.last = answer.catch(() => {});
    send(200, await answer);
  } catch (error) {
    send(500, { error: { message: error.message } });
  }
}).listen(0, '127.0.0.1', () => process.send(server.address().port));
