import type { BrowserContext } from '@playwright/test';

import { bodyOf } from './firefox';

const RATE = 8000;

/** Silence. */
function makeSound(seconds: number): Buffer {
  const length = RATE * seconds;
  const sound = Buffer.alloc(44 + length, 128);
  sound.write('RIFF', 0);
  sound.writeUInt32LE(36 + length, 4);
  sound.write('WAVEfmt ', 8);
  sound.writeUInt32LE(16, 16);
  sound.writeUInt16LE(1, 20);
  sound.writeUInt16LE(1, 22);
  sound.writeUInt32LE(RATE, 24);
  sound.writeUInt32LE(RATE, 28);
  sound.writeUInt16LE(1, 32);
  sound.writeUInt16LE(8, 34);
  sound.write('data', 36);
  sound.writeUInt32LE(length, 40);
  return sound;
}

/** The user has agreed that these models hear them. */
export const agreeTo = (context: BrowserContext, listeners: object): Promise<unknown> =>
  context.addInitScript((text) => {
    // Firefox runs this on its empty first page too, which has no storage.
    if (!location.host) return;
    const name = 'privacy_policy_shown_version';
    localStorage[name] = localStorage[name].replace(/ .*/, ` ${text}`);
  }, JSON.stringify(listeners));

export interface Speech {
  /** How long it takes to say anything. */
  seconds?: number;
  /** What the characters answer; without it they think of something themselves. */
  answer?: string;
}

/** A speech model for the characters, which tells what it was asked to say. */
export async function serveSpeech(
  context: BrowserContext,
  { seconds = 1, answer }: Speech = {},
): Promise<string[]> {
  const said: string[] = [];
  const listeners = { ...(answer && { chat: {} }), speech: {} };
  const model = { isThere: !!answer, hasVoice: true, text: answer, listeners };
  await agreeTo(context, listeners);
  await context.route('**/ai', (route) => route.fulfill({ json: model }));
  await context.route('**/ai/speech', (route) => {
    said.push(JSON.parse(bodyOf(route.request())).text);
    return route.fulfill({ contentType: 'audio/wav', body: makeSound(seconds) });
  });
  return said;
}
