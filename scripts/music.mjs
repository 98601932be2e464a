// Plays the music of the chats into src/assets/chat/music, which takes a few minutes: node scripts/music.mjs [ID …]
// It needs ffmpeg.
import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { instruments, RATE } from './music/instruments.mjs';
import { pieces } from './music/pieces.mjs';
import { readPiece } from './music/score.mjs';
import { root } from './setup.mjs';

const folder = join(root, 'src/assets/chat/music');
/** Music that lies behind a talk is about as loud in every track. */
const LOUDNESS = 0.09;

/** The same numbers each time, so that a track only changes with its piece. */
function createRandom(seed) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** A room: eight echoes that go round in it and lose their brightness, blurred by four more. */
function addRoom([left, right], sent, size) {
  [left, right].forEach((side, index) => {
    const input = sent[index];
    const spread = index * 23;
    const echoes = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617].map((length) => ({
      line: new Float32Array(length + spread),
      at: 0,
      soft: 0,
    }));
    const blurs = [556, 441, 341, 225].map((length) => ({ line: new Float32Array(length + spread), at: 0 }));
    const back = 0.72 + size * 0.24;
    const wait = Math.round(0.018 * RATE);
    for (let i = wait; i < side.length; i++) {
      let sound = 0;
      for (const echo of echoes) {
        const heard = echo.line[echo.at];
        echo.soft = heard * 0.62 + echo.soft * 0.38;
        echo.line[echo.at] = input[i - wait] + echo.soft * back;
        echo.at = (echo.at + 1) % echo.line.length;
        sound += heard / 8;
      }
      for (const blur of blurs) {
        const heard = blur.line[blur.at];
        blur.line[blur.at] = sound + heard * 0.5;
        blur.at = (blur.at + 1) % blur.line.length;
        sound = heard - sound;
      }
      side[i] += sound;
    }
  });
}

/** Rain on a window: a soft rush, and single drops. */
function addRain(sides, level, random) {
  for (const side of sides) {
    let soft = 0;
    let low = 0;
    for (let i = 0; i < side.length; i++) {
      const noise = random() * 2 - 1;
      soft += 0.3 * (noise - soft);
      low += 0.03 * (soft - low);
      side[i] += (soft - low) * level;
    }
    for (let drop = 0; drop < (side.length / RATE) * 14; drop++) {
      const start = Math.floor(random() * (side.length - 2000));
      const pitch = (2 * Math.PI * (900 + random() * 2200)) / RATE;
      const loud = level * (0.3 + random() * 1.2);
      for (let i = 0; i < 2000; i++) side[start + i] += loud * Math.sin(pitch * i) * Math.exp(-i / 160);
    }
  }
}

function play(piece) {
  const random = createRandom([...piece.id].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) | 0);
  const { notes, seconds } = readPiece(piece);
  // The last notes die away before the track begins again.
  const length = Math.round((seconds + 1.2) * RATE);
  const create = () => [new Float32Array(length), new Float32Array(length)];
  const sides = create();
  const sent = create();
  const played = new Map();

  function add({ part, start, seconds: lasts, pitch, velocity }) {
    const { instrument, gain, pan = 0 } = part;
    const key = [instrument, pitch, lasts.toFixed(2), velocity, Math.floor(random() * 3)].join();
    if (!played.has(key)) {
      const frequency = 440 * 2 ** ((pitch - 69) / 12);
      played.set(key, instruments[instrument](frequency, lasts, velocity, random));
    }
    const note = played.get(key);
    const from = Math.max(0, Math.round((start + (random() - 0.5) * 0.012) * RATE));
    const loud = gain * velocity * (0.92 + random() * 0.16);
    [-1, 1].forEach((side, index) => {
      const level = loud * Math.cos(((1 - side * pan) * Math.PI) / 4);
      const room = level * (0.12 + piece.room * 0.3);
      const end = Math.min(note.length, length - from);
      for (let i = 0; i < end; i++) {
        sides[index][from + i] += note[i] * level;
        sent[index][from + i] += note[i] * room;
      }
    });
  }

  for (const note of notes) {
    add(note);
    const beat = 60 / piece.bpm;
    if (!note.part.echo) continue;
    for (const [time, level] of [
      [1, 0.4],
      [2, 0.16],
    ]) {
      const start = note.start + time * note.part.echo * beat;
      add({ ...note, start, velocity: note.velocity * level });
    }
  }
  addRoom(sides, sent, piece.room);
  if (piece.rain) addRain(sides, piece.rain, random);
  return master(sides);
}

function master(sides) {
  const [{ length }] = sides;
  for (const side of sides) {
    // What is too low for any loudspeaker only takes room from the rest.
    let low = 0;
    for (let i = 0; i < length; i++) {
      low += 0.004 * (side[i] - low);
      side[i] -= low;
    }
  }
  const power = sides.flatMap((side) => side.reduce((sum, value) => sum + value * value, 0));
  const gain = LOUDNESS / Math.sqrt((power[0] + power[1]) / (2 * length));
  const samples = new Float32Array(length * 2);
  const [fadeIn, fadeOut] = [0.01 * RATE, 1.6 * RATE];
  for (let i = 0; i < length; i++) {
    const fade = Math.min(1, i / fadeIn, (length - 1 - i) / fadeOut);
    // Peaks are rounded off, never cut.
    sides.forEach((side, index) => (samples[i * 2 + index] = Math.tanh(side[i] * gain) * fade));
  }
  return samples;
}

mkdirSync(folder, { recursive: true });
const wanted = process.argv.slice(2);
for (const piece of pieces.filter(({ id }) => !wanted.length || wanted.includes(id))) {
  const samples = play(piece);
  const { status, stderr } = spawnSync(
    'ffmpeg',
    [
      ...['-v', 'error', '-y', '-f', 'f32le', '-ar', String(RATE), '-ac', '2', '-i', '-'],
      ...['-ar', '32000', '-b:a', '56k', '-compression_level', '0', '-map_metadata', '-1'],
      join(folder, `${piece.id}.mp3`),
    ],
    { input: Buffer.from(samples.buffer), maxBuffer: 2 ** 28 },
  );
  if (status !== 0) throw new Error(`ffmpeg: ${stderr}`);
  console.log(`${piece.id}: ${Math.round((samples.length / 2 / RATE) * 1000)} ms`);
}
