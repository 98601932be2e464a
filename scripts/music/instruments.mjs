// Each instrument gives one note as samples: (frequency, seconds, velocity from 0 to 1, random) => Float32Array
export const RATE = 44100;

const TURN = 2 * Math.PI;
/** Nothing above it reaches a small loudspeaker pleasantly. */
const HIGHEST = 9000;

const samples = (seconds) => new Float32Array(Math.ceil(seconds * RATE));

/** Rises, stays, and falls off after the note's end. */
function shape(note, attack, end, release) {
  const from = end * RATE;
  for (let i = 0; i < note.length; i++) {
    const start = Math.min(1, i / (attack * RATE));
    note[i] *= start * start * (3 - 2 * start) * (i < from ? 1 : Math.exp((from - i) / (release * RATE)));
  }
  // What is left at the end would click.
  const last = Math.min(note.length, 0.02 * RATE);
  for (let i = 0; i < last; i++) note[note.length - 1 - i] *= i / last;
  return note;
}

/** Struck things: every partial (ratio, level, seconds to fade) rings by itself. */
function ring(note, frequency, partials) {
  for (const [ratio, level, fade] of partials) {
    const pitch = frequency * ratio;
    if (pitch > HIGHEST) continue;
    const loss = Math.exp(-1 / (fade * RATE));
    const cos = loss * Math.cos((TURN * pitch) / RATE);
    const sin = loss * Math.sin((TURN * pitch) / RATE);
    let x = level;
    let y = 0;
    for (let i = 0; i < note.length; i++) {
      note[i] += y;
      const turned = x * cos - y * sin;
      y = x * sin + y * cos;
      x = turned;
    }
  }
  return note;
}

const struck = (partials, attack, release) => (frequency, seconds, velocity) =>
  shape(
    ring(samples(seconds + release * 5), frequency, partials(velocity, frequency)),
    attack,
    seconds,
    release,
  );

const TABLE = 2048;
const tables = new Map();

function tableOf(levels, frequency) {
  const count = Math.min(levels.length, Math.floor(HIGHEST / frequency));
  const key = `${levels.join()}/${count}`;
  if (!tables.has(key)) {
    const table = new Float32Array(TABLE + 1);
    for (let n = 1; n <= count; n++) {
      for (let i = 0; i <= TABLE; i++) table[i] += levels[n - 1] * Math.sin((TURN * n * i) / TABLE);
    }
    tables.set(key, table);
  }
  return tables.get(key);
}

/** Blown and bowed things: a steady wave, by several players who are never quite together. */
const steady =
  ({ levels, players = [0], attack, release, vibrato = 0, breath = 0, fade = Infinity }) =>
  (frequency, seconds, velocity, random) => {
    const note = samples(seconds + release * 5);
    const table = tableOf(levels, frequency);
    for (const cents of players) {
      const step = (frequency * 2 ** (cents / 1200) * TABLE) / RATE;
      const speed = (TURN * (4.8 + random() * 0.7)) / RATE;
      const swing = random() * TURN;
      let phase = random() * TABLE;
      for (let i = 0; i < note.length; i++) {
        const depth = vibrato * Math.min(1, i / (0.6 * RATE));
        phase = (phase + step * (1 + depth * Math.sin(swing + speed * i))) % TABLE;
        const at = Math.floor(phase);
        note[i] += (table[at] + (table[at + 1] - table[at]) * (phase - at)) / Math.sqrt(players.length);
      }
    }
    let soft = 0;
    for (let i = 0; i < note.length; i++) {
      if (breath) note[i] += breath * (soft += 0.25 * (random() * 2 - 1 - soft));
      if (fade < Infinity) note[i] *= Math.exp(-i / (fade * RATE));
      note[i] *= 0.5 + velocity * 0.5;
    }
    return shape(note, attack, seconds, release);
  };

/** A string that is plucked: noise goes round in it and wears off. */
const plucked =
  ({ brightness, sustain, release }) =>
  (frequency, seconds, velocity, random) => {
    const note = samples(seconds + release * 5);
    const length = RATE / frequency - 0.5;
    const whole = Math.floor(length - 0.1);
    const rest = length - whole;
    const tuning = (1 - rest) / (1 + rest);
    const loss = 10 ** (-3 / (frequency * sustain));
    const string = new Float32Array(whole);
    let soft = 0;
    for (let i = 0; i < whole; i++) {
      soft += brightness * (0.6 + velocity * 0.4) * (random() * 2 - 1 - soft);
      string[i] = soft;
    }
    const middle = string.reduce((sum, value) => sum + value, 0) / whole;
    const loudest = string.reduce((most, value) => Math.max(most, Math.abs(value - middle)), 0);
    for (let i = 0; i < whole; i++) string[i] = (string[i] - middle) / loudest;
    let last = 0;
    let input = 0;
    let output = 0;
    for (let i = 0; i < note.length; i++) {
      const value = string[i % whole];
      const average = loss * 0.5 * (value + last);
      last = value;
      output = tuning * average + input - tuning * output;
      input = average;
      string[i % whole] = output;
      // A pluck is short, and would drown among sounds that last.
      note[i] = value * 2;
    }
    return shape(note, 0.002, seconds, release);
  };

/** Low drums fall in pitch while they fade. */
const drum =
  ({ high, low, fall, fade, skin = 0 }) =>
  (_frequency, _seconds, velocity, random) => {
    const note = samples(fade * 5);
    let phase = 0;
    let soft = 0;
    for (let i = 0; i < note.length; i++) {
      const time = i / RATE;
      phase += (TURN * (low + (high - low) * Math.exp(-time / fall))) / RATE;
      soft += 0.12 * (random() * 2 - 1 - soft);
      note[i] = Math.sin(phase) * Math.exp(-time / fade) + skin * velocity * soft * Math.exp(-time / 0.03);
    }
    return shape(note, 0.002, fade * 5, 1);
  };

/** Brushes, shakers and cymbals are noise between two pitches. */
const noise =
  ({ from, to, attack, fade, tone = 0 }) =>
  (_frequency, _seconds, _velocity, random) => {
    const note = samples(attack + fade * 5);
    const [high, low] = [from, to].map((pitch) => 1 - Math.exp((-TURN * pitch) / RATE));
    let a = 0;
    let b = 0;
    for (let i = 0; i < note.length; i++) {
      const time = i / RATE;
      b += low * (random() * 2 - 1 - b);
      a += high * (b - a);
      const body = tone && Math.sin(TURN * tone * time) * Math.exp(-time / 0.05) * 0.5;
      note[i] = (b - a + body) * Math.exp(-Math.max(0, time - attack) / fade);
    }
    return shape(note, attack, attack + fade * 5, 1);
  };

const harmonics = (count, level) => Array.from({ length: count }, (_, index) => level(index + 1));

/** Its strings are stiff, so that the upper partials lie a little high; a soft stroke hardly wakes them. */
function pianoPartials(velocity, frequency) {
  const fade = Math.min(4.5, Math.max(0.7, 2.6 * Math.sqrt(262 / frequency)));
  return harmonics(12, (n) => n).flatMap((n) => {
    const ratio = n * Math.sqrt(1 + 0.0004 * n * n);
    const level = n ** -0.9 * Math.exp(-(n - 1) * (0.62 - 0.3 * velocity));
    const lasts = fade / (1 + 0.35 * (n - 1));
    return [
      [ratio * 0.9998, level * 0.55, lasts * 0.35],
      [ratio * 1.0002, level * 0.45, lasts],
    ];
  });
}

export const instruments = {
  piano: struck(pianoPartials, 0.005, 0.16),
  electricPiano: struck(
    (velocity) => [
      [1, 0.8, 1.9],
      [1.001, 0.2, 2.6],
      [2, 0.22 * velocity, 0.9],
      [3, 0.16 * velocity, 0.5],
      [4, 0.05 * velocity, 0.3],
      [7.02, 0.07 * velocity, 0.09],
    ],
    0.004,
    0.12,
  ),
  vibraphone: struck(
    (velocity) => [
      [1, 0.9, 1.8],
      [4, 0.16 * velocity, 0.5],
      [9.9, 0.03 * velocity, 0.08],
    ],
    0.003,
    0.4,
  ),
  musicBox: struck(
    (velocity) => [
      [1, 0.8, 1.1],
      [2.003, 0.12, 0.7],
      [3.01, 0.1 * velocity, 0.3],
      [5.4, 0.07 * velocity, 0.1],
    ],
    0.002,
    0.5,
  ),
  marimba: struck(
    (velocity) => [
      [1, 0.95, 0.38],
      [3.93, 0.16 * velocity, 0.1],
      [9.2, 0.04 * velocity, 0.03],
    ],
    0.003,
    0.2,
  ),
  guitar: plucked({ brightness: 0.34, sustain: 3.2, release: 0.09 }),
  harp: plucked({ brightness: 0.26, sustain: 4.5, release: 0.5 }),
  mandolin: plucked({ brightness: 0.6, sustain: 1.6, release: 0.06 }),
  doubleBass: steady({
    levels: [1, 0.42, 0.2, 0.09, 0.04],
    attack: 0.012,
    release: 0.06,
    fade: 1.1,
  }),
  pad: steady({
    levels: harmonics(8, (n) => n ** -1.9),
    players: [-6, 0, 5],
    attack: 0.9,
    release: 0.55,
  }),
  strings: steady({
    levels: harmonics(14, (n) => Math.exp(-n / 5) / n),
    players: [-8, -3, 2, 7],
    attack: 0.28,
    release: 0.22,
    vibrato: 0.0022,
  }),
  shortStrings: steady({
    levels: harmonics(14, (n) => Math.exp(-n / 6) / n),
    players: [-7, 0, 6],
    attack: 0.018,
    release: 0.07,
    fade: 0.45,
  }),
  flute: steady({ levels: [1, 0.26, 0.1, 0.03], attack: 0.06, release: 0.08, vibrato: 0.004, breath: 0.05 }),
  horn: steady({
    levels: harmonics(9, (n) => Math.exp(-(n - 1) / 2.6)),
    players: [-4, 3],
    attack: 0.08,
    release: 0.12,
    vibrato: 0.0015,
  }),
  accordion: steady({
    levels: [0.8, 0.45, 0.3, 0.22, 0.12, 0.08, 0.05],
    players: [-5, 6],
    attack: 0.03,
    release: 0.05,
  }),
  kick: drum({ high: 130, low: 48, fall: 0.03, fade: 0.13 }),
  handDrum: drum({ high: 210, low: 120, fall: 0.02, fade: 0.09, skin: 0.8 }),
  bigDrum: drum({ high: 125, low: 62, fall: 0.05, fade: 0.28, skin: 1.4 }),
  brush: noise({ from: 1400, to: 5200, attack: 0.018, fade: 0.07 }),
  shaker: noise({ from: 3500, to: 8000, attack: 0.012, fade: 0.028 }),
  cymbal: noise({ from: 4200, to: 9000, attack: 0.002, fade: 0.035 }),
  snare: noise({ from: 900, to: 4800, attack: 0.002, fade: 0.06, tone: 185 }),
  stick: struck(
    () => [
      [1, 0.7, 0.02],
      [1.52, 0.5, 0.014],
    ],
    0.001,
    0.05,
  ),
};
