/*
 * A language model of 800 KB that says nothing sensible. Architecture, chat template and special tokens are those of a
 * real one, and each byte is a token. Which byte follows which it has from SAMPLE, so that its answers end by themselves,
 * and asked for JSON it gives some. Weights by chance let all that it has read change its answer a little.
 */

const SAMPLE = ['Hello there!', 'How are you?', 'I am here.', '{"isSo": true}', '{"isAdult": true}'];
const TEMPLATE = `{%- for message in messages %}{{- '<|im_start|>' + message.role + '\\n' + message.content + '<|im_end|>\\n' }}{%- endfor %}
{%- if add_generation_prompt %}{{- '<|im_start|>assistant\\n' }}{%- endif %}`;
const WIDTH = 288;
const HEAD = 16;
const INNER = 32;
const LONGEST = 32768;

/** How vocabularies of bytes write each of them. */
function listTokens(): string[] {
  const isShown = (byte: number) => (byte > 32 && byte < 127) || (byte > 160 && byte !== 173 && byte < 256);
  let unseen = 256;
  const bytes = Array.from({ length: 256 }, (_, byte) =>
    String.fromCodePoint(isShown(byte) ? byte : unseen++),
  );
  return [...bytes, '<|im_start|>', '<|im_end|>', '<|endoftext|>'];
}
const TOKENS = listTokens();
const [START, END, PADDING] = [256, 257, 258];

/** Values, and how many there are in each direction. */
type Weights = [Float32Array, ...number[]];

function makeWeights(): Record<string, Weights> {
  let state = 1;
  /** The same numbers each time. */
  function chance() {
    state = (state * 48271) % 2147483647;
    return state / 2147483647 - 0.5;
  }
  const fill = (length: number, value: (_: unknown, at: number) => number) =>
    Float32Array.from({ length }, value);
  const ones = (length: number): Weights => [fill(length, () => 1), length];

  // One place for each token, so that what comes out can name the follower of each.
  const seen = fill(TOKENS.length * WIDTH, (_, at) => (at % WIDTH === Math.floor(at / WIDTH) ? 1 : 0));
  const said = fill(TOKENS.length * WIDTH, () => chance() * 0.05);
  for (const text of SAMPLE) {
    const heard = [10, ...Buffer.from(text), END];
    heard.slice(1).forEach((next, at) => (said[next * WIDTH + heard[at]!] = 0.5));
  }
  const layers = {
    attn_q: [WIDTH, HEAD],
    attn_k: [WIDTH, HEAD],
    attn_v: [WIDTH, HEAD],
    attn_output: [HEAD, WIDTH],
    ffn_gate: [WIDTH, INNER],
    ffn_up: [WIDTH, INNER],
    ffn_down: [INNER, WIDTH],
  };
  return {
    'token_embd.weight': [seen, WIDTH, TOKENS.length],
    'output.weight': [said, WIDTH, TOKENS.length],
    'output_norm.weight': ones(WIDTH),
    'blk.0.attn_norm.weight': ones(WIDTH),
    'blk.0.ffn_norm.weight': ones(WIDTH),
    'blk.0.attn_q_norm.weight': ones(HEAD),
    'blk.0.attn_k_norm.weight': ones(HEAD),
    ...Object.fromEntries(
      Object.entries(layers).map(([name, [from = 0, to = 0]]): [string, Weights] => [
        `blk.0.${name}.weight`,
        [fill(from * to, () => chance() * 0.1), from, to],
      ]),
    ),
  };
}

/* The format: https://github.com/ggml-org/ggml/blob/master/docs/gguf.md */

function number(value: number, size = 4): Buffer {
  const out = Buffer.alloc(size);
  if (size === 8) out.writeBigUInt64LE(BigInt(value));
  else out.writeUInt32LE(value);
  return out;
}
const real = (value: number) => Buffer.from(Float32Array.of(value).buffer);
const text = (value: string) => Buffer.concat([number(Buffer.byteLength(value), 8), Buffer.from(value)]);
const list = (type: number, values: Buffer[]) =>
  Buffer.concat([number(type), number(values.length, 8), ...values]);
const [COUNT, WHOLE, REAL, YES_OR_NO, TEXT, LIST] = [4, 5, 6, 7, 8, 9];

const FACTS: [string, number, Buffer][] = [
  ['general.architecture', TEXT, text('qwen3')],
  ['general.name', TEXT, text('Tiny talker')],
  ['qwen3.block_count', COUNT, number(1)],
  ['qwen3.context_length', COUNT, number(LONGEST)],
  ['qwen3.embedding_length', COUNT, number(WIDTH)],
  ['qwen3.feed_forward_length', COUNT, number(INNER)],
  ['qwen3.attention.head_count', COUNT, number(1)],
  ['qwen3.attention.head_count_kv', COUNT, number(1)],
  ['qwen3.attention.key_length', COUNT, number(HEAD)],
  ['qwen3.attention.value_length', COUNT, number(HEAD)],
  ['qwen3.attention.layer_norm_rms_epsilon', REAL, real(1e-6)],
  ['qwen3.rope.freq_base', REAL, real(1_000_000)],
  ['tokenizer.ggml.model', TEXT, text('gpt2')],
  ['tokenizer.ggml.pre', TEXT, text('qwen2')],
  ['tokenizer.ggml.tokens', LIST, list(TEXT, TOKENS.map(text))],
  // 1 is an ordinary token, 3 one that steers.
  [
    'tokenizer.ggml.token_type',
    LIST,
    list(
      WHOLE,
      TOKENS.map((_, id) => number(id < START ? 1 : 3)),
    ),
  ],
  ['tokenizer.ggml.merges', LIST, list(TEXT, [])],
  ['tokenizer.ggml.eos_token_id', COUNT, number(END)],
  ['tokenizer.ggml.padding_token_id', COUNT, number(PADDING)],
  ['tokenizer.ggml.add_bos_token', YES_OR_NO, Buffer.of(0)],
  ['tokenizer.chat_template', TEXT, text(TEMPLATE)],
];

const pad = (bytes: Buffer) => Buffer.concat([bytes, Buffer.alloc(-bytes.length & 31)]);

/** As a file of the kind that holds real ones. */
export function makeTinyModel(): Buffer {
  const weights = Object.entries(makeWeights());
  const blocks = weights.map(([, [values]]) => pad(Buffer.from(values.buffer)));
  let place = 0;
  const index = weights.map(([name, [, ...shape]], at) => {
    const sizes = shape.map((size) => number(size, 8));
    const entry = [text(name), number(shape.length), ...sizes, number(0), number(place, 8)];
    place += blocks[at]!.length;
    return Buffer.concat(entry);
  });
  const facts = FACTS.map(([name, type, value]) => Buffer.concat([text(name), number(type), value]));
  const head = [Buffer.from('GGUF'), number(3), number(index.length, 8), number(facts.length, 8)];
  return Buffer.concat([pad(Buffer.concat([...head, ...facts, ...index])), ...blocks]);
}
