import { FunctionError } from '../functions/types';
import { send } from './model';

/* Those who paint pictures and look at them, behind the app's server as the other models are. */

/** Painting takes its time. */
const LONGEST_PAINTING = 240_000;
const LONGEST_LOOK = 60_000;

/** For the app's server, which takes text alone. */
function toBase64(bytes: Uint8Array): string {
  let text = '';
  // More at once would be too many arguments.
  for (let at = 0; at < bytes.length; at += 0x8000) {
    text += String.fromCharCode(...bytes.subarray(at, at + 0x8000));
  }
  return btoa(text);
}

async function ask(path: string, question: object, limit: number): Promise<Response> {
  const over = new AbortController();
  const timer = setTimeout(() => over.abort(), limit);
  try {
    return await send(path, question, over.signal);
  } finally {
    clearTimeout(timer);
  }
}

const failed = () => new FunctionError('internal', 'PICTURE_NOT_PAINTED');

export interface PaintingByModel {
  prompt: string;
  shape: '1:1' | '9:16' | '16:9';
  /** What to start from. */
  photo?: Uint8Array;
}

/** The picture in whatever size it comes; undefined from a model that can't start from a photo. */
export async function paintByModel({
  prompt,
  shape,
  photo,
}: PaintingByModel): Promise<Uint8Array | undefined> {
  const question = { prompt, shape, ...(photo && { photo: toBase64(photo) }) };
  // Somebody waits: a fault is told at once instead of trying on.
  const answer = await ask('/picture', question, LONGEST_PAINTING).catch(() => null);
  if (answer?.status === 501) return undefined;
  if (!answer?.ok) throw failed();
  return new Uint8Array(await answer.arrayBuffer());
}

/** What a model that sees answers to the question. */
export async function lookAt(picture: Uint8Array, question: string): Promise<string> {
  const answer = await ask('/sight', { picture: toBase64(picture), question }, LONGEST_LOOK);
  if (!answer.ok) throw new FunctionError('unavailable', 'NOBODY_LOOKED');
  const { text } = await answer.json();
  return String(text);
}
