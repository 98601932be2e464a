import { unpackSound, type Sound } from '@/platform/unpackSound';
import { SAMPLE_TYPES } from '@/rules/voices/voiceClone';

type Kind = keyof typeof SAMPLE_TYPES;

const textAt = (bytes: Uint8Array, start: number, length: number) =>
  String.fromCharCode(...bytes.subarray(start, start + length));

/** What a file is by its first bytes, whatever its name says. */
export function kindOfSample(bytes: Uint8Array): Kind | undefined {
  if (textAt(bytes, 0, 4) === 'RIFF' && textAt(bytes, 8, 4) === 'WAVE') return 'wav';
  if (textAt(bytes, 4, 4) === 'ftyp') return 'm4a';
  const isFrame = bytes[0] === 0xff && (bytes[1]! & 0xe6) === 0xe2;
  return isFrame || textAt(bytes, 0, 3) === 'ID3' ? 'mp3' : undefined;
}

/** Samples a second: enough for a voice, and light for long recordings. */
const ENOUGH = 16_000;

function readWav(bytes: Uint8Array): Sound | undefined {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  let [format, channels, rate, bits] = [0, 0, 0, 0];
  for (let at = 12; at + 8 <= bytes.length;) {
    const [name, size] = [textAt(bytes, at, 4), view.getUint32(at + 4, true)];
    const start = at + 8;
    if (name === 'fmt ' && start + 16 <= bytes.length) {
      [format, channels] = [view.getUint16(start, true), view.getUint16(start + 2, true)];
      [rate, bits] = [view.getUint32(start + 4, true), view.getUint16(start + 14, true)];
    }
    if (name === 'data') {
      if (format !== 1 || bits !== 16 || !channels || rate < 8000) return undefined;
      const every = Math.max(1, Math.floor(rate / ENOUGH));
      const step = 2 * channels * every;
      const samples = Float32Array.from(
        { length: Math.floor(Math.min(size, bytes.length - start) / step) },
        (_none, index) => view.getInt16(start + index * step, true) / 32768,
      );
      return { rate: rate / every, samples };
    }
    at = start + size + (size % 2);
  }
  return undefined;
}

/** Where human voices lie. */
const [LOWEST, HIGHEST] = [70, 350];
const FRAMES = 60;
/** A frame that repeats itself less than this is no vowel. */
const CLEAR = 0.6;

/** How high one moment of a voice is, in hertz. */
function heightOf(frame: Float32Array, rate: number): number | undefined {
  const [shortest, longest] = [Math.floor(rate / HIGHEST), Math.ceil(rate / LOWEST)];
  const half = frame.length - longest;
  const energy = (start: number) => {
    let sum = 0;
    for (let index = start; index < start + half; index++) sum += frame[index]! ** 2;
    return sum;
  };
  const own = energy(0);
  if (own / half < 1e-4) return undefined;
  const likeness: number[] = [];
  for (let lag = shortest; lag <= longest; lag++) {
    let sum = 0;
    for (let index = 0; index < half; index++) sum += frame[index]! * frame[index + lag]!;
    likeness.push(sum / Math.sqrt(own * energy(lag) || 1));
  }
  const best = Math.max(...likeness);
  // Two periods are as alike as one: the first that is nearly the best is the voice.
  const first = likeness.findIndex(
    (value, index) => value > best * 0.95 && value >= (likeness[index + 1] ?? 0),
  );
  return best > CLEAR ? rate / (shortest + first) : undefined;
}

/** In seconds: of less nobody knows how the voice is. */
const SHORTEST_SPEECH = 2;
/** Whoever speaks goes up and down by more than this; a tone doesn't. */
const LEAST_MELODY = 1.03;

/** How high the voice in a recording is, in hertz; 0 when nobody speaks long enough, undefined when the device can't unpack it. */
export async function measureVoice(bytes: Uint8Array): Promise<number | undefined> {
  const sound = (kindOfSample(bytes) === 'wav' && readWav(bytes)) || (await unpackSound(bytes));
  if (!sound) return undefined;
  const { rate, samples } = sound;
  const length = Math.ceil((rate / LOWEST) * 2.5);
  const step = Math.max(length, Math.floor(samples.length / FRAMES));
  const heights: number[] = [];
  for (let start = 0; start + length <= samples.length; start += step) {
    heights.push(heightOf(samples.subarray(start, start + length), rate) ?? 0);
  }
  const clear = heights.filter(Boolean).sort((a, b) => a - b);
  const at = (share: number) => clear[Math.floor(clear.length * share)]!;
  const isSpeech = (clear.length * step) / rate >= SHORTEST_SPEECH && at(0.9) / at(0.1) > LEAST_MELODY;
  return isSpeech ? at(0.5) : 0;
}
