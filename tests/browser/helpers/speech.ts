import type { BrowserContext } from '@playwright/test';

const RATE = 8000;

/** A second of silence. */
function makeSound(): Buffer {
  const sound = Buffer.alloc(44 + RATE, 128);
  sound.write('RIFF', 0);
  sound.writeUInt32LE(36 + RATE, 4);
  sound.write('WAVEfmt ', 8);
  sound.writeUInt32LE(16, 16);
  sound.writeUInt16LE(1, 20);
  sound.writeUInt16LE(1, 22);
  sound.writeUInt32LE(RATE, 24);
  sound.writeUInt32LE(RATE, 28);
  sound.writeUInt16LE(1, 32);
  sound.writeUInt16LE(8, 34);
  sound.write('data', 36);
  sound.writeUInt32LE(RATE, 40);
  return sound;
}

/** A speech model for the characters, which tells what it was asked to say. */
export async function serveSpeech(context: BrowserContext): Promise<string[]> {
  const said: string[] = [];
  await context.route('**/ai', (route) => route.fulfill({ json: { isThere: false, hasVoice: true } }));
  await context.route('**/ai/speech', (route) => {
    said.push(route.request().postDataJSON().text);
    return route.fulfill({ contentType: 'audio/wav', body: makeSound() });
  });
  return said;
}
