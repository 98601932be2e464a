// Plays the short sounds of the adventures into src/assets/rpg/sounds: node scripts/sounds.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { instruments, RATE } from './music/instruments.mjs';
import { root } from './setup.mjs';

const folder = join(root, 'src/assets/rpg/sounds');
/** Small loudspeakers give no more. */
const STORED_RATE = RATE / 2;
const LOUDEST = 0.5;

/** [instrument, seconds from the beginning, pitch as on a piano, how long, how loud] */
const SOUNDS = {
  'dice-roll': [0, 0.09, 0.17, 0.27, 0.39, 0.53, 0.7].flatMap((at, index) => [
    ['stick', at, 84 - (index % 3) * 5, 0.04, 1 - index * 0.08],
    ['handDrum', at + 0.01, 60, 0.05, 0.35 - index * 0.03],
  ]),
  'dice-crit': [
    ...[72, 76, 79, 84, 88].map((pitch, index) => ['vibraphone', index * 0.07, pitch, 0.5, 0.8]),
    ['cymbal', 0.28, 60, 0.3, 0.4],
  ],
  'dice-fail': [
    ['marimba', 0, 58, 0.2, 0.9],
    ['marimba', 0.16, 53, 0.4, 0.9],
  ],
  correct: [
    ['vibraphone', 0, 76, 0.2, 0.8],
    ['vibraphone', 0.12, 83, 0.5, 0.8],
  ],
  'level-up': [
    ...[60, 64, 67, 72, 76, 79].map((pitch, index) => ['harp', index * 0.075, pitch, 0.6, 0.9]),
    ['musicBox', 0.45, 84, 0.6, 0.6],
  ],
  'item-get': [
    ['musicBox', 0, 79, 0.2, 0.8],
    ['musicBox', 0.08, 84, 0.2, 0.8],
    ['musicBox', 0.16, 91, 0.5, 0.7],
  ],
  damage: [
    ['bigDrum', 0, 40, 0.2, 1],
    ['snare', 0, 40, 0.1, 0.35],
  ],
  'quest-complete': [
    ...[67, 67, 67, 72].map((pitch, index) => [
      'shortStrings',
      [0, 0.14, 0.28, 0.42][index],
      pitch,
      index === 3 ? 0.7 : 0.1,
      0.7,
    ]),
    ...[76, 79, 84].map((pitch) => ['vibraphone', 0.42, pitch, 0.8, 0.5]),
  ],
};

/** Enough by chance, and the same each time. */
function createRandom() {
  let state = 7;
  return () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
}

function play(notes) {
  const random = createRandom();
  const played = notes.map(([instrument, at, pitch, seconds, loud]) => ({
    from: Math.round(at * RATE),
    loud,
    note: instruments[instrument](440 * 2 ** ((pitch - 69) / 12), seconds, 0.8, random),
  }));
  const most = Math.round((Math.max(...notes.map(([, at, , seconds]) => at + seconds)) + 0.35) * RATE);
  const sound = new Float32Array(
    Math.min(most, Math.max(...played.map((each) => each.from + each.note.length))),
  );
  for (const { from, loud, note } of played) {
    const end = Math.min(note.length, sound.length - from);
    // Instruments differ in how loud they are.
    const peak = note.reduce((highest, value) => Math.max(highest, Math.abs(value)), 0);
    for (let i = 0; i < end; i++) sound[from + i] += (note[i] / peak) * loud;
  }
  const peak = sound.reduce((highest, value) => Math.max(highest, Math.abs(value)), 0);
  const fade = 0.25 * RATE;
  return sound.map((value, i) => (value / peak) * LOUDEST * Math.min(1, (sound.length - i) / fade));
}

/** As a WAV file of one channel. */
function pack(sound) {
  const count = Math.floor(sound.length / 2);
  const file = Buffer.alloc(44 + count * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + count * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(STORED_RATE, 24);
  file.writeUInt32LE(STORED_RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(count * 2, 40);
  for (let i = 0; i < count; i++) {
    file.writeInt16LE(Math.round(((sound[i * 2] + sound[i * 2 + 1]) / 2) * 32_767), 44 + i * 2);
  }
  return file;
}

mkdirSync(folder, { recursive: true });
for (const [name, notes] of Object.entries(SOUNDS))
  writeFileSync(join(folder, `${name}.wav`), pack(play(notes)));
