/**
 * What the companion says, in one language. After an arrow stands what it says to whatever the user answers. In braces
 * stand two ways to say something, among friends and politely, or a name that is filled in; a line is left out while one
 * of its names isn't known.
 */
export type Line = string;

/** What the user has told earlier and asks for. */
export interface Recall {
  asks: RegExp;
  /** Asks for the user's own name. */
  name: RegExp;
  /** Questions, and how their answers are told, where they share no words. */
  links: [asked: RegExp, told: RegExp][];
}

/** What is found by its form, and taken out of the message. */
export interface Patterns {
  /** Whether a real person is speaking. */
  real: RegExp;
  /** Tells the user's `name`. */
  name: RegExp;
  /** Tells what somebody or something else is called: `it`. */
  called: RegExp;
  /** Tells what the user likes: `like`. */
  like: RegExp;
  /** Would like to be given something. */
  wish: RegExp;
  /** Wants the character to do something for them. */
  favor: RegExp;
  /** Begins with a greeting. */
  greets: RegExp;
  /** Is nothing but thanks. */
  thanks: RegExp;
  /** Ends with a goodbye. */
  leaves: RegExp;
  /** Neither yes nor no is an answer to it. */
  open: RegExp;
  /** Words by which advice is asked for, whatever it is about. */
  tip: RegExp;
  /** Asks whether it has ever done something: that is a question for yes or no. */
  ever: RegExp;
  /** Wants something else than what it was just given, or more of it. */
  more: RegExp;
  /** What makes animals ill, or shows that they are. */
  ailing: RegExp;
  /** What one can eat or drink: `it`. */
  treats: RegExp[];
  /** Somebody has died. */
  lost: RegExp;
  /** Asks what something of the character's own is called, which is written nowhere. */
  naming: RegExp;
  /** Speaks of an animal, or of a friend: what is called something then isn't the user. */
  others: RegExp[];
  /** The user returns the question. */
  back: RegExp;
  recall: Recall;
}

/** What is said whatever kind of message it is, or when that isn't known. */
export interface Sayings {
  /** To somebody who has just told their name. */
  met: Line[];
  /** Its own name. */
  me: Line[];
  job: Line[];
  /** What it is like, as a user has written it: `traits`. */
  traits: Line[];
  /** What it likes. */
  tag: Line[];
  /** The user's name, asked for. */
  known: Line[];
  noName: Line;
  /** The user's own sentence, asked for: `told`. */
  told: Line[];
  untold: Line[];
  /** Serves what the message names: `treat`. */
  wish: Line[];
  /** Asked for what only hands can do. */
  favor: Line[];
  naming: Line[];
  picture: Line;
  /** Before the answer to a question that was asked before. */
  again: Line[];
  /** Before the answer to a question beside which something sad was told, or something good. */
  sympathy: Line[];
  cheers: Line[];
  /** Gives a piece of what was told back: `piece`. */
  taken: Record<'news' | 'glad' | 'trouble' | 'funny', Line[]>;
  /** To what wasn't understood: it asks on, without praise or cheer. */
  neutral: Line[];
  /** To a question about itself for which it has no line, whatever that wants to know. */
  unknown: Line[];
  /** To a question that wasn't understood. */
  wondering: Line[];
  /** Asked to choose between `one` and `other`. */
  either: Line[];
  /** The same, asked about the character. */
  myself: Line[];
  /** Before a story of its own, asked for one that isn't written. */
  aside: Line[];
  /** Gives a question back that it has answered. */
  andyou: Line[];
  /** To what somebody does, beside words. */
  deeds: Line[];
  /** To an answer for which nothing was prepared. */
  noted: Line[];
  /** To somebody who has just told what they like: `like`. */
  liking: Line[];
  /** Gives back the question of the character's opening line. */
  reask: Line;
  /** For whoever asks for advice, by what it is about. */
  tips: Partial<Record<string, Line[]>>;
  /** Who knows what the character doesn't, by what it is about. */
  ask: Partial<Record<string, Line[]>>;
  /** In place of what may not be said. */
  otherwise: Line;
}

export interface Phrasebook extends Patterns {
  /** Between two sentences. */
  space: '' | ' ';
  /** A sentence of its profile in the character's own words; undefined where it can't be turned. */
  tell: (sentence: string) => string | undefined;
  sayings: Sayings;
  /** Told between the words, without saying whose they are. */
  gestures: string[];
}

/** Finds whole words, in whatever alphabet. */
export const words = (alternatives: string) =>
  new RegExp(`(?<![\\p{L}\\p{M}])(?:${alternatives})(?![\\p{L}\\p{M}])`, 'iu');

/** The same also at the end of a longer word, as German builds them. */
export const endings = (alternatives: string) =>
  new RegExp(`(?:(?<!\\p{L})|(?<=\\p{L}{3}))(?:${alternatives})(?!\\p{L})`, 'iu');
