/**
 * The music behind the chats. A section's number only tells its repetitions apart. Patterns hold a bar: "x", "o" and "-"
 * are loud, middling and soft; in an arpeggio the numbers are the chord's tones from below; in a bass "1" is the lowest.
 */
export const pieces = [
  {
    id: 'cafe_afternoon',
    bpm: 98,
    swing: 0.08,
    room: 0.35,
    chords: {
      intro: 'Gm9 | C13',
      A: 'Fmaj9 | Dm9 | Gm9 | C13 | Am7 | Dm9 | Gm9 C13 | Fmaj9',
      B: 'Bbmaj9 | Am7 | Gm9 | Fmaj9 | Bbmaj9 | Am7 D9 | Gm9 | C7sus4',
      end: 'Gm9 C13 | Fmaj9',
    },
    form: ['intro', 'A', 'B', 'A2', 'end'],
    parts: [
      {
        instrument: 'guitar',
        gain: 0.5,
        pan: 0.2,
        only: 'A A2',
        melody: {
          A: `-/.5 C5/.5 A4/.5 C5/.5 E5/1.5 D5/.5 | C5/1.5 A4/.5 F4/2 | -/.5 Bb4/.5 G4/.5 Bb4/.5 D5/1.5 C5/.5 |
            A4/3 -/1 | -/.5 C5/.5 E5/.5 G5/.5 E5/1.5 C5/.5 | F5/1 E5/.5 D5/.5 A4/2 |
            Bb4/.5 C5/.5 D5/1 E5/1 D5/.5 Bb4/.5 | C5/2.5 -/1.5`,
        },
      },
      {
        instrument: 'vibraphone',
        gain: 0.3,
        pan: -0.25,
        melody: {
          B: `D5/1 F5/1 A5/1.5 G5/.5 | E5/3 -/1 | Bb4/1 D5/1 F5/1.5 D5/.5 | C5/3 -/1 | D5/1 F5/1 A5/1 C6/1 |
            A5/1 G5/1 F#5/1 E5/1 | D5/2 F5/1 D5/1 | C5/2 D5/1 G4/1`,
          end: 'D5/1 F5/1 E5/1 D5/1 | C5/4',
        },
      },
      { instrument: 'electricPiano', gain: 0.15, pan: -0.2, around: 60, chords: 'o..-..o.', longest: 1.3 },
      { instrument: 'doubleBass', gain: 0.42, bass: '1..55..1' },
      { instrument: 'brush', gain: 0.11, pan: 0.1, beat: '-.x-.-x-', only: 'A B A2' },
      { instrument: 'shaker', gain: 0.05, pan: -0.4, beat: 'o-o-o-o-', only: 'B A2' },
    ],
  },
  {
    id: 'night_quiet',
    bpm: 60,
    room: 0.7,
    transpose: -2,
    chords: {
      A: 'Cmaj9 | Am9 | Fmaj9 | G7sus4 | Em7 | Am9 | Dm9 | G7sus4',
      B: 'Fmaj9 | Em7 | Dm9 | Cmaj9 | Fmaj9 | Em7 Am9 | Dm9 | G7sus4',
      end: 'Fmaj9 | Cmaj9',
    },
    form: ['A', 'B', 'end'],
    parts: [
      {
        instrument: 'piano',
        gain: 0.42,
        pan: 0.1,
        melody: {
          A: `G4/1 E5/1 D5/2 | C5/1.5 B4/.5 E4/2 | A4/1 C5/1 G5/2 | F5/1.5 D5/.5 C5/2 | B4/1 D5/1 G5/2 |
            E5/1.5 C5/.5 B4/2 | F4/1 A4/1 E5/2 | D5/4`,
          B: `A5/2 G5/1 E5/1 | G5/3 -/1 | F5/2 E5/1 C5/1 | E5/3 -/1 | A5/2 G5/1 C5/1 | D5/2 E5/2 |
            F5/1 E5/1 D5/1 A4/1 | G4/3 -/1`,
          end: 'A4/1 C5/1 E5/2 | D5/1 E5/3',
        },
      },
      { instrument: 'piano', gain: 0.2, pan: -0.15, around: 54, arpeggio: '0.1.2.3.', hold: 1.8 },
      { instrument: 'pad', gain: 0.2, around: 58, chords: 'held' },
      { instrument: 'doubleBass', gain: 0.24, bass: '1', hold: 0.7 },
    ],
  },
  {
    id: 'adventure_road',
    bpm: 112,
    room: 0.45,
    transpose: 2,
    chords: {
      intro: 'C | F',
      A: 'C | G/B | Am7 | Fmaj7 | C | G | F | G',
      B: 'Am | F | C | G | Am | F | Dm7 | Gsus4',
      end: 'F G | C',
    },
    form: ['intro', 'A', 'A2', 'B', 'A3', 'end'],
    parts: [
      {
        instrument: 'flute',
        gain: 0.24,
        pan: 0.15,
        melody: {
          A: `G4/.5 C5/.5 E5/1 D5/.5 C5/.5 G5/1 | D5/1.5 E5/.5 D5/2 | C5/.5 D5/.5 E5/1 G5/.5 E5/.5 A5/1 |
            G5/1 F5/.5 E5/.5 C5/2 | G4/.5 C5/.5 E5/1 D5/.5 C5/.5 G5/1 | B5/1 A5/.5 G5/.5 D5/2 |
            A5/1 G5/.5 F5/.5 C5/1 A5/1 | G5/3 -/1`,
          end: 'A5/1 F5/1 G5/1 D5/1 | E5/4',
        },
      },
      {
        instrument: 'horn',
        gain: 0.17,
        pan: -0.2,
        melody: {
          B: `A4/2 E5/2 | F5/1 E5/1 C5/2 | E5/2 G5/2 | D5/3 -/1 | A4/1 C5/1 E5/2 | A5/1 G5/1 F5/2 |
            F5/1 E5/1 D5/2 | C5/2 D5/2`,
        },
      },
      { instrument: 'guitar', gain: 0.2, pan: -0.35, around: 58, voices: 3, chords: 'x.o-.-o-', strum: 0.02 },
      {
        instrument: 'guitar',
        gain: 0.16,
        pan: 0.4,
        around: 66,
        voices: 3,
        arpeggio: '02132132',
        only: 'A2 B A3',
      },
      { instrument: 'strings', gain: 0.1, around: 64, voices: 3, chords: 'held', only: 'A2 B A3 end' },
      { instrument: 'doubleBass', gain: 0.36, bass: '1..55.1.' },
      { instrument: 'handDrum', gain: 0.2, pan: 0.1, beat: 'x..-o.-.', only: 'A A2 B A3' },
      { instrument: 'shaker', gain: 0.06, pan: -0.3, beat: '-o-o-o-o', only: 'A2 B A3' },
    ],
  },
  {
    id: 'study_focus',
    bpm: 76,
    swing: 0.1,
    room: 0.4,
    transpose: -2,
    chords: {
      A: 'Fmaj9 | Em7 | Dm9 | Cmaj9 | Fmaj9 | Em7 | Dm9 | G13',
      B: 'Am9 | Dm9 | G13 | Cmaj9 | Fmaj9 | Em7 A7 | Dm9 | G7sus4',
      end: 'Dm9 G13 | Cmaj9',
    },
    form: ['A', 'B', 'A2', 'end'],
    parts: [
      {
        instrument: 'vibraphone',
        gain: 0.22,
        pan: 0.25,
        melody: {
          A: `-/1 E5/1 G5/2 | D5/1.5 B4/.5 -/2 | -/1 C5/1 E5/2 | D5/1 B4/1 G4/2 | -/1 A5/1 G5/2 |
            E5/1.5 D5/.5 -/2 | -/1 F5/1 E5/2 | D5/1 B4/1 E5/2`,
          end: 'F5/1 E5/1 B4/2 | D5/4',
        },
      },
      {
        instrument: 'guitar',
        gain: 0.28,
        pan: -0.25,
        melody: {
          B: `E4/1 B4/1 C5/2 | A4/1.5 F4/.5 -/2 | B4/1 A4/1 F4/2 | E4/3 -/1 | A4/1 C5/1 E5/2 |
            D5/2 C#5/2 | A4/1 F4/1 E4/2 | D4/3 -/1`,
        },
      },
      { instrument: 'electricPiano', gain: 0.24, pan: -0.1, around: 59, chords: 'x....-..', hold: 1 },
      { instrument: 'pad', gain: 0.1, around: 64, chords: 'held' },
      { instrument: 'doubleBass', gain: 0.4, bass: '1....1.5' },
      { instrument: 'kick', gain: 0.32, beat: 'x....o..', only: 'A B A2' },
      { instrument: 'stick', gain: 0.1, octave: 3, pan: 0.1, beat: '..o...o.', only: 'A B A2' },
      { instrument: 'brush', gain: 0.06, beat: '..x...x.', only: 'B A2' },
      { instrument: 'cymbal', gain: 0.035, pan: 0.35, beat: 'o-o-o-o-', only: 'B A2' },
    ],
  },
  {
    id: 'rainy_window',
    beats: 3,
    bpm: 74,
    room: 0.6,
    rain: 0.018,
    chords: {
      intro: 'Am9 | Fmaj7 | Am9 | Fmaj7',
      A: 'Am9 | Fmaj7 | Cmaj7 | G | Dm9 | Am7 | Fmaj7 | E7',
      B: 'Fmaj7 | G | Em7 | Am9 | Dm9 | G | Cmaj7 | E7',
      end: 'Fmaj7 | Am9',
    },
    form: ['intro', 'A', 'B', 'A2', 'end'],
    parts: [
      {
        instrument: 'piano',
        gain: 0.4,
        pan: 0.1,
        melody: {
          A: 'E5/2 D5/1 | C5/2 A4/1 | B4/1 C5/1 G5/1 | D5/3 | F5/2 E5/1 | C5/2 A4/1 | A4/1 C5/1 E5/1 | B4/2 G#4/1',
          B: `A5/2 G5/1 | D5/2 B4/1 | G5/2 E5/1 | C5/2 B4/1 | F5/2 E5/1 | D5/1 G5/1 B5/1 | E5/3 |
            E5/1.5 D5/1.5`,
          end: 'A4/1 C5/1 E5/1 | E5/3',
        },
      },
      { instrument: 'piano', gain: 0.2, pan: -0.15, around: 55, arpeggio: '012321', hold: 1.6 },
      { instrument: 'strings', gain: 0.07, around: 57, voices: 3, chords: 'held', only: 'B A2 end' },
      { instrument: 'doubleBass', gain: 0.26, bass: '1', hold: 0.8 },
    ],
  },
  {
    id: 'sweet_moment',
    bpm: 78,
    room: 0.5,
    transpose: -4,
    chords: {
      intro: 'Fmaj7 | G7sus4',
      A: 'Cadd9 | Em7 | Fmaj7 | G | Am7 | Em7 | Fmaj7 | G7sus4',
      B: 'Fmaj7 | G | Em7 | Am7 | Dm7 | G7sus4 | Cmaj9 | G7sus4',
      end: 'Fmaj7 G | Cadd9',
    },
    form: ['intro', 'A', 'B', 'A2', 'end'],
    parts: [
      {
        instrument: 'musicBox',
        gain: 0.25,
        pan: 0.15,
        octave: 1,
        melody: {
          A: `E5/1.5 D5/.5 E5/1 G5/1 | B4/2 -/1 D5/1 | C5/1.5 A4/.5 C5/1 E5/1 | D5/3 -/1 |
            E5/1.5 G5/.5 C6/1 A5/1 | G5/2 -/1 E5/1 | F5/1 E5/1 A4/1 C5/1 | D5/3 -/1`,
          end: 'A5/1 E5/1 D5/1 B4/1 | G4/4',
        },
      },
      {
        instrument: 'flute',
        gain: 0.16,
        pan: -0.15,
        melody: {
          B: `A5/2 G5/1 E5/1 | D5/3 -/1 | G5/2 E5/1 B4/1 | C5/3 -/1 | F5/1 E5/1 D5/1 A4/1 | C5/2 D5/2 |
            E5/4 | D5/3 -/1`,
        },
      },
      { instrument: 'electricPiano', gain: 0.2, pan: -0.2, around: 60, arpeggio: '02130213', hold: 1.5 },
      { instrument: 'strings', gain: 0.07, around: 62, voices: 3, chords: 'held', only: 'B A2 end' },
      { instrument: 'doubleBass', gain: 0.32, bass: '1...5...' },
      { instrument: 'shaker', gain: 0.04, pan: 0.3, beat: '..o...o.', only: 'B A2' },
    ],
  },
  {
    id: 'town_festival',
    bpm: 122,
    room: 0.35,
    transpose: -5,
    chords: {
      intro: 'C | G',
      A: 'C | C | F | C | Am | Dm | G7 | C',
      B: 'F | C | G7 | Am | F | C | D7 | G',
      end: 'F G | C',
    },
    form: ['intro', 'A', 'A2', 'B', 'A3', 'end'],
    parts: [
      {
        instrument: 'flute',
        gain: 0.2,
        pan: 0.15,
        octave: 1,
        only: 'A A3 end',
        hold: 0.85,
        melody: {
          A: `G4/.5 E4/.5 C4/.5 E4/.5 G4/1 A4/.5 G4/.5 | E4/.5 D4/.5 C4/.5 D4/.5 E4/1 G4/1 |
            A4/.5 F4/.5 C4/.5 F4/.5 A4/1 C5/1 | G4/1 E4/1 C4/1 -/1 | A4/.5 G4/.5 E4/.5 C4/.5 E4/1 A4/1 |
            F4/.5 E4/.5 D4/.5 F4/.5 A4/1 F4/1 | G4/.5 F4/.5 D4/.5 B3/.5 D4/.5 G4/.5 F4/.5 D4/.5 |
            E4/1 D4/.5 B3/.5 C4/1 -/1`,
          end: 'A4/.5 G4/.5 F4/1 G4/.5 F4/.5 D4/1 | C4/4',
        },
      },
      {
        instrument: 'accordion',
        gain: 0.13,
        pan: -0.2,
        hold: 0.85,
        only: 'A2 B',
        melody: {
          A: `G5/.5 E5/.5 C5/.5 E5/.5 G5/1 A5/.5 G5/.5 | E5/.5 D5/.5 C5/.5 D5/.5 E5/1 G5/1 |
            A5/.5 F5/.5 C5/.5 F5/.5 A5/1 C6/1 | G5/1 E5/1 C5/1 -/1 | A5/.5 G5/.5 E5/.5 C5/.5 E5/1 A5/1 |
            F5/.5 E5/.5 D5/.5 F5/.5 A5/1 F5/1 | G5/.5 F5/.5 D5/.5 B4/.5 D5/.5 G5/.5 F5/.5 D5/.5 |
            E5/1 D5/.5 B4/.5 C5/1 -/1`,
          B: `A5/1 C6/1 A5/.5 G5/.5 F5/1 | G5/1 E5/1 C5/2 | D5/.5 E5/.5 F5/.5 G5/.5 B4/1 D5/1 |
            C5/1 E5/1 A4/2 | A5/1 C6/1 A5/.5 G5/.5 F5/1 | E5/.5 G5/.5 C6/.5 G5/.5 E5/2 |
            F#5/.5 A5/.5 D5/.5 F#5/.5 A5/1 C6/1 | B5/1 G5/1 D5/1 -/1`,
        },
      },
      {
        instrument: 'mandolin',
        gain: 0.17,
        pan: 0.35,
        around: 66,
        voices: 3,
        chords: '..o...o-',
        longest: 0.4,
      },
      {
        instrument: 'guitar',
        gain: 0.16,
        pan: -0.35,
        around: 58,
        voices: 3,
        chords: '..x...x.',
        longest: 0.6,
      },
      { instrument: 'doubleBass', gain: 0.4, bass: '1...5...', hold: 0.6 },
      { instrument: 'handDrum', gain: 0.22, beat: 'x..-x-o-', only: 'A A2 B A3' },
      { instrument: 'shaker', gain: 0.06, pan: 0.25, beat: '-.x--.x-', only: 'A2 B A3' },
    ],
  },
  {
    id: 'battle_clash',
    bpm: 132,
    room: 0.5,
    transpose: 5,
    chords: {
      intro: 'Am | Am | F | E7',
      A: 'Am | Am | F | G | Am | Am | F | E7',
      B: 'Dm | Am | F | C | Dm | Am | Bm7b5 | E7',
      end: 'F G | Am',
    },
    form: ['intro', 'A', 'A2', 'B', 'A3', 'end'],
    parts: [
      {
        instrument: 'horn',
        gain: 0.2,
        pan: -0.15,
        octave: -1,
        only: 'A A2 A3 end',
        melody: {
          A: `A4/1.5 C5/.5 E5/2 | D5/1 C5/1 E5/1 C5/1 | A4/1.5 C5/.5 F5/2 | D5/1 E5/.5 D5/.5 B4/2 |
            A4/1.5 C5/.5 E5/2 | A5/1 G5/1 E5/2 | F5/1.5 E5/.5 C5/2 | B4/2 G#4/2`,
          end: 'C5/1 A4/1 B4/1 D5/1 | A4/4',
        },
      },
      {
        instrument: 'strings',
        gain: 0.4,
        pan: 0.15,
        melody: {
          B: `F5/2 A5/2 | E5/3 C5/1 | C5/1 F5/1 A5/2 | G5/3 E5/1 | F5/2 D5/2 | E5/2 A5/2 | D5/1 F5/1 A5/1 F5/1 |
            G#5/2 B5/2`,
        },
      },
      {
        instrument: 'shortStrings',
        gain: 0.28,
        pan: 0.3,
        around: 57,
        voices: 3,
        arpeggio: '0012001200210012',
      },
      {
        instrument: 'shortStrings',
        gain: 0.13,
        pan: -0.35,
        around: 66,
        voices: 3,
        chords: 'x..x..x.',
        only: 'A2 B A3',
      },
      { instrument: 'strings', gain: 0.07, around: 60, voices: 3, chords: 'held', only: 'A2 B A3 end' },
      { instrument: 'doubleBass', gain: 0.36, bass: '1.1.1.15', hold: 0.8 },
      { instrument: 'bigDrum', gain: 0.4, beat: 'x.....o.x..o....' },
      { instrument: 'snare', gain: 0.09, pan: 0.1, beat: '....x..-....x.--', only: 'A2 B A3' },
      { instrument: 'cymbal', gain: 0.03, pan: -0.3, beat: 'o-o-o-o-', only: 'A2 B A3' },
    ],
  },
  {
    id: 'dungeon_mystery',
    bpm: 72,
    room: 0.85,
    transpose: -3,
    chords: {
      intro: 'Am9 | Fmaj7 | Am9 | Fmaj7',
      A: 'Am9 | Fmaj7 | Dm9 | E7sus4 | Am9 | Bbmaj7 | Dm9 | E7sus4',
      B: 'Fmaj7 | Em7 | Dm9 | Am9 | Bbmaj7 | Am9 | Dm9 | E7sus4',
      end: 'Fmaj7 | Am9',
    },
    form: ['intro', 'A', 'B', 'end'],
    parts: [
      {
        instrument: 'musicBox',
        gain: 0.2,
        pan: 0.3,
        echo: 0.75,
        melody: {
          A: `E5/1 -/1 B4/1 C5/1 | A4/3 -/1 | F5/1 -/1 E5/1 C5/1 | B4/3 -/1 | E5/1 -/1 C5/1 E5/1 |
            D5/2 F5/1 D5/1 | E5/1 -/1 A4/1 F5/1 | E5/3 -/1`,
          end: 'A4/1 -/1 E5/1 C5/1 | B4/4',
        },
      },
      {
        instrument: 'flute',
        gain: 0.2,
        pan: -0.2,
        octave: -1,
        melody: {
          B: `A5/2 C6/2 | B5/3 G5/1 | A5/1 F5/1 E5/2 | C5/3 -/1 | D5/2 F5/2 | E5/3 C5/1 | F5/1 E5/1 A5/2 |
            B5/3 -/1`,
        },
      },
      { instrument: 'marimba', gain: 0.26, pan: -0.3, around: 52, arpeggio: '0..2.1..' },
      { instrument: 'harp', gain: 0.16, pan: 0.35, around: 62, arpeggio: '....0123', only: 'A B' },
      { instrument: 'pad', gain: 0.24, around: 54, chords: 'held' },
      { instrument: 'doubleBass', gain: 0.3, bass: '1', hold: 0.8 },
      { instrument: 'bigDrum', gain: 0.2, beat: 'o.....-.', only: 'A B' },
    ],
  },
  {
    id: 'starry_sky',
    bpm: 70,
    room: 0.7,
    transpose: 2,
    chords: {
      intro: 'Fmaj7 | G',
      A: 'Fmaj7 | G | Em7 | Am7 | Dm7 | G7sus4 | Cadd9 | Cadd9',
      B: 'Am7 | Em7 | Fmaj7 | Cadd9 | Am7 | Em7 | Fmaj7 | G7sus4',
      end: 'Fmaj7 G | Cadd9',
    },
    form: ['intro', 'A', 'B', 'end'],
    parts: [
      {
        instrument: 'piano',
        gain: 0.4,
        pan: 0.1,
        melody: {
          A: `C5/1 E5/1 A5/2 | G5/1.5 B4/.5 D5/2 | B4/1 D5/1 G5/2 | E5/1.5 D5/.5 C5/2 | A4/1 C5/1 F5/2 |
            D5/1.5 C5/.5 G5/2 | E5/4 | -/2 G4/1 D5/1`,
          B: `A5/2 G5/1 E5/1 | G5/3 B4/1 | C5/1 E5/1 A5/1 G5/1 | E5/3 -/1 | C6/2 G5/1 A5/1 | G5/2 E5/1 D5/1 |
            A5/1 G5/1 E5/1 C5/1 | D5/4`,
          end: 'A4/1 C5/1 D5/1 B4/1 | G4/1 E5/3',
        },
      },
      { instrument: 'harp', gain: 0.22, pan: -0.3, around: 60, arpeggio: '01234321', hold: 2 },
      {
        instrument: 'musicBox',
        gain: 0.08,
        pan: 0.4,
        around: 84,
        arpeggio: '...2...1',
        echo: 0.75,
        only: 'A B',
      },
      { instrument: 'strings', gain: 0.1, around: 62, voices: 3, chords: 'held' },
      { instrument: 'doubleBass', gain: 0.3, bass: '1', hold: 0.85 },
    ],
  },
];
