/**
 * What the companion says, in one language. After an arrow stands what it says to whatever the user answers. Names in
 * braces are filled in, and a line is left out while one of them isn't known: `name` and `like` are what the user has
 * told of themselves, `me`, `job`, `tag` and `question` come from the character (the last from its opening line), `home`
 * and `life` are whole sentences about it, the first one and another, `keen` is a tag of the character that belongs to
 * what is being talked about, and `it` is what the pattern beside the line has found.
 */
export type Line = string;

/** What the user may be saying, and the lines to choose from. */
export type Reply = [says: RegExp, ...lines: Line[]];

/** What people talk about, and what the character has to say on it. */
export interface Subject {
  says: RegExp;
  /** Its own habits and tastes; they fit a question about them and what the user tells. */
  own: Line[];
  /** Recommendations. */
  tips: Line[];
  asks: Line[];
}

/** What the user has told earlier and asks for. */
export interface Recall {
  asks: RegExp;
  /** To the question for the user's own name. */
  name: Reply;
  noName: Line;
  /** Questions, and how their answers are told, where they share no words. */
  links: [asked: RegExp, told: RegExp][];
  /** `told` is the user's own sentence. */
  told: Line[];
  untold: Line[];
}

export interface Phrasebook {
  /** Between two sentences. */
  space: '' | ' ';
  /** What turns a word into its opposite, before it or after it. */
  denial: { before?: RegExp; after?: RegExp };
  /** The user returns the question. */
  back: RegExp;
  /** A sentence about the character in its own words; where it can't be turned, it is quoted. */
  tell: (sentence: string) => string;
  recall: Recall;
  /** These are answered whatever was asked before. The first that fits counts. */
  replies: {
    /** The user may be in danger. */
    danger: Reply;
    /** Whether a real person is speaking. */
    real: Reply;
    /** Finds `name`. */
    name: Reply;
    night: Reply;
    bye: Reply;
    sad: Reply;
    lonely: Reply;
    tired: Reply;
    tense: Reply;
    angry: Reply;
    ill: Reply;
    happy: Reply;
    bored: Reply;
    fond: Reply;
    /** The character has missed the point. */
    puzzled: Reply;
    /** The last two are for when the character has asked nothing. */
    why: Reply;
    /** These follow what is recommended on the subject. */
    recommend: Reply;
    opinion: Reply;
    howAreYou: Reply;
    yourName: Reply;
    yourWork: Reply;
    aboutYou: Reply;
    yourPlace: Reply;
    yourAge: Reply;
    /** What the character is doing just now. */
    doing: Reply;
    /** Finds `it`. */
    know: Reply;
    /** Finds `it`. */
    doYouLike: Reply;
    joke: Reply;
    advice: Reply;
    /** What somebody or something else is called. Finds `it`. */
    called: Reply;
    /** Finds `like`. */
    like: Reply;
    plan: Reply;
    thanks: Reply;
    sorry: Reply;
    praise: Reply;
    hello: Reply;
    /** These three are the whole message. */
    yes: Reply;
    no: Reply;
    laugh: Reply;
    /** A question about the character that nothing above fits. */
    yours: Reply;
  };
  /** Taken up when nothing more particular was said. */
  subjects: Subject[];
  /** Said on a subject that one of the character's tags names. */
  keen: Line[];
  /** Gives back the question of the character's opening line. */
  reask: Line;
  /** Before the answer to a question that was asked before. */
  again: Line[];
  /** Before the answer to a question beside which something sad was told. */
  sympathy: Line[];
  /** While somebody goes on about what weighs on them. */
  gentle: Line[];
  /** Follows a greeting: at night, in the morning, by day, in the evening. */
  hours: [Line, Line, Line, Line];
  /** To a question that nothing above fits. */
  wondering: Line[];
  /** To anything else. */
  listening: Line[];
  /** Questions that keep a talk going. */
  threads: Line[];
  /** What the character tells unasked. */
  asides: Line[];
  picture: Line;
  /** Told between the words, without saying whose they are. */
  gestures: string[];
  /** In place of what may not be said. */
  otherwise: string;
  adventure: Adventure;
}

type Told = [narration: string, dialogue: string];

/** `place`, `goal` and `action` are filled in; the last is what the player has said. */
export interface Adventure {
  beats: [...Told, choice: string, choice: string][];
  check: [...Told, label: string];
  passed: Told;
  missed: Told;
  /** A part of the way is done. */
  reached: Told;
  won: Told;
}

/** Finds whole words, in whatever alphabet. */
export const words = (alternatives: string) =>
  new RegExp(`(?<![\\p{L}\\p{M}])(?:${alternatives})(?![\\p{L}\\p{M}])`, 'iu');
