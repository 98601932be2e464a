/** The tones of a chord above its root; a ninth or more needs the seventh below it. */
const CHORDS = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  6: [0, 4, 7, 9],
  7: [0, 4, 7, 10],
  9: [0, 4, 7, 10, 14],
  13: [0, 4, 10, 14, 21],
  maj7: [0, 4, 7, 11],
  maj9: [0, 4, 7, 11, 14],
  add9: [0, 4, 7, 14],
  m7: [0, 3, 7, 10],
  m9: [0, 3, 7, 10, 14],
  m7b5: [0, 3, 6, 10],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
};
const TONES = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

function toneOf(name) {
  const [letter, sign] = name;
  return TONES[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
}

/** "Am7/C" and the like, as tones from 0 to 11; the first is the root. */
function readChord(name) {
  const [, root, kind, bass] = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(name) ?? [];
  if (!CHORDS[kind]) throw new Error(`Nobody knows the chord ${name}`);
  const tones = CHORDS[kind].map((step) => (toneOf(root) + step + 12) % 12);
  return { name, tones, bass: (toneOf(bass ?? root) + 12) % 12 };
}

/** "Am7 D9 | G": bars, whose chords share the time. */
export function readChords(text, beats) {
  return text.split('|').flatMap((bar, index) => {
    const names = bar.trim().split(/\s+/);
    const length = beats / names.length;
    return names.map((name, at) => ({ ...readChord(name), at: index * beats + at * length, length }));
  });
}

/** "E5/1.5 -/.5 G5/2 | …": pitches with their beats, and rests. */
export function readMelody(text, beats) {
  const notes = [];
  text.split('|').forEach((bar, index) => {
    let at = index * beats;
    for (const note of bar.trim().split(/\s+/)) {
      const [pitch, length] = note.split('/');
      const [, name, octave] = /^([A-G][#b]?)(\d)$/.exec(pitch) ?? [];
      if (name) notes.push({ at, length: Number(length), pitch: toneOf(name) + 12 * (Number(octave) + 1) });
      at += Number(length);
    }
    if (Math.abs(at - (index + 1) * beats) > 0.01) throw new Error(`This bar has another length: ${bar}`);
  });
  return notes;
}

const sum = (values) => values.reduce((total, value) => total + value, 0);

/** Lays a chord close together near a pitch, with the shortest way from the one before it. */
export function layChord({ tones }, { around, voices, last }) {
  // The bass has the root.
  const kept = tones.length > voices ? tones.slice(tones.length - voices) : tones;
  const candidates = [];
  for (let bottom = around - 12; bottom <= around; bottom++) {
    if (!kept.includes(((bottom % 12) + 12) % 12)) continue;
    const pitches = kept.map((tone) => bottom + ((((tone - bottom) % 12) + 12) % 12)).sort((a, b) => a - b);
    const middle = sum(pitches) / pitches.length;
    const way = last ? sum(pitches.map((pitch, index) => Math.abs(pitch - (last[index] ?? pitch)))) : 0;
    const rubs = pitches.some((pitch, index) => pitches[index + 1] - pitch === 1) ? 6 : 0;
    candidates.push({ pitches, cost: way + Math.abs(middle - around) * 1.5 + rubs });
  }
  return candidates.sort((a, b) => a.cost - b.cost)[0].pitches;
}

const LOUDNESS = { x: 0.85, o: 0.6, '-': 0.4 };

/** The steps of a bar that sound, each until the next one. */
function stepsOf(pattern, beats) {
  const length = beats / pattern.length;
  const hits = [...pattern].flatMap((sign, index) => (sign === '.' ? [] : { sign, index }));
  return hits.map(({ sign, index }, order) => ({
    sign,
    at: index * length,
    length: ((hits[order + 1]?.index ?? pattern.length) - index) * length,
  }));
}

/** All notes of one part in one section: { at, length, pitch, velocity }, in beats from the section's start. */
function notesOf(part, section, chords, beats) {
  const letter = section.replace(/\d+$/, '');
  const bars = Math.round((chords.at(-1).at + chords.at(-1).length) / beats);
  const eachBar = (pattern) =>
    Array.from({ length: bars }, (_, bar) =>
      stepsOf(pattern, beats).map((step) => ({ ...step, at: step.at + bar * beats })),
    ).flat();
  const chordAt = (at) => chords.findLast((chord) => chord.at <= at + 0.01);

  if (part.melody) {
    const text = part.melody[section] ?? part.melody[letter];
    return text ? readMelody(text, beats).map((note) => ({ ...note, velocity: 0.7 })) : [];
  }
  if (part.beat)
    return eachBar(part.beat).map((step) => ({ ...step, pitch: 60, velocity: LOUDNESS[step.sign] }));
  if (part.bass) {
    // A number is the distance from the chord's lowest tone, "5" its fifth and "8" its octave.
    return eachBar(part.bass).map(({ sign, ...step }) => {
      const { bass, tones } = chordAt(step.at);
      const low = bass + (bass < 4 ? 36 : 24);
      const fifth = tones.includes((bass + 7) % 12) ? 7 : tones.includes((bass + 6) % 12) ? 6 : 12;
      return { ...step, pitch: low + { 1: 0, 5: fifth, 8: 12 }[sign], velocity: sign === '1' ? 0.8 : 0.6 };
    });
  }
  let last;
  const laid = new Map(
    chords.map((chord) => {
      last = layChord(chord, { around: part.around ?? 62, voices: part.voices ?? 4, last });
      return [chord, last];
    }),
  );
  if (part.arpeggio) {
    return eachBar(part.arpeggio).map(({ sign, ...step }) => {
      const pitches = laid.get(chordAt(step.at));
      const index = Number(sign);
      const pitch = pitches[index % pitches.length] + 12 * Math.floor(index / pitches.length);
      return { ...step, pitch, velocity: index ? 0.55 : 0.7 };
    });
  }
  const steps =
    part.chords === 'held' ? chords.map((chord) => ({ ...chord, sign: 'o' })) : eachBar(part.chords);
  return steps.flatMap(({ at, length, sign }) =>
    laid.get(chordAt(at)).map((pitch, index) => ({
      // Fingers and a strum don't come down all at once.
      at: at + index * (part.strum ?? 0.008),
      length: Math.min(length, part.longest ?? length),
      pitch,
      velocity: LOUDNESS[sign],
    })),
  );
}

/** Every note of a piece, in seconds from its start, and how long it lasts. */
export function readPiece(piece) {
  const { beats = 4, bpm, swing = 0, transpose = 0, chords, form, parts } = piece;
  const beat = 60 / bpm;
  // In swing the second half of each beat comes late.
  const timeOf = (at) => {
    const inBeat = at % 1;
    const late = inBeat < 0.5 ? inBeat * 2 * swing : (1 - inBeat) * 2 * swing;
    return (at + late) * beat;
  };
  let start = 0;
  const notes = [];
  for (const section of form) {
    const read = readChords(chords[section] ?? chords[section.replace(/\d+$/, '')], beats);
    for (const part of parts) {
      if (part.only && !part.only.split(' ').includes(section)) continue;
      for (const { at, length, pitch, velocity } of notesOf(part, section, read, beats)) {
        notes.push({
          part,
          start: timeOf(start + at),
          seconds: length * beat * (part.hold ?? 0.97),
          pitch: pitch + transpose + 12 * (part.octave ?? 0),
          velocity,
        });
      }
    }
    start += read.at(-1).at + read.at(-1).length;
  }
  return { notes, seconds: start * beat };
}
