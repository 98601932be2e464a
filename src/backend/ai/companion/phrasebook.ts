/**
 * What the companion says, in one language. After an arrow stands what it says to whatever the user answers. Names in
 * braces are filled in, and a line is left out while one of them isn't known: `name` and `like` are what the user has
 * told of themselves, `me`, `job`, `tag` and `question` come from the character (the last from its opening line), `home`
 * and `life` are whole sentences about it, the first one and another, `keen` is a tag of the character that belongs to
 * what is being talked about, `treat` is something to eat or drink that the message names, and `it` is what the pattern
 * beside the line has found.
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

/** What is asked about the character's own life, which nothing else answers. */
export interface Profile {
  /** Asks what it makes, sells or works on. */
  trade: RegExp;
  /** `fact` is a sentence about the character. */
  told: Line[];
  /** `fact` is what it has said itself with its opening line. */
  said: Line[];
  /** Asks what something of its own is called, which is written nowhere. */
  naming: Reply;
}

/** What people tell, and what a good listener says to it. */
export interface News {
  /** Bad news, and good ones. The first that fits is heard before anything else. */
  sorrows: Reply[];
  joys: Reply[];
  /** While somebody goes on about what weighs on them, or about what makes them glad. */
  gentle: Line[];
  bright: Line[];
  /** Before the answer to a question beside which something good was told. */
  cheers: Line[];
  /** What else people tell. The lines take up what it is about and ask on; they fit whatever is said of it. */
  moments: Reply[];
  /** To anything else that is told. */
  deepen: Line[];
  /** Begins something else. */
  aside: RegExp;
}

export interface Phrasebook extends News {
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
    /** Wants to be told something. */
    story: Reply;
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
    /** Would like to be given something. */
    wish: Reply;
    /** Wants help with a task. Finds `it`. */
    homework: Reply;
    /** Wants the character to do something for them. */
    favor: Reply;
    advice: Reply;
    /** What somebody or something else is called. Finds `it`. */
    called: Reply;
    /** Finds `like`. */
    like: Reply;
    plan: Reply;
    thanks: Reply;
    sorry: Reply;
    praise: Reply;
    /** To a stranger, a friend and a close one. */
    hello: [says: RegExp, stranger: Line, friend: Line, close: Line];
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
  profile: Profile;
  /** Gives back the question of the character's opening line. */
  reask: Line;
  /** Before the answer to a question that was asked before. */
  again: Line[];
  /** Before the answer to a question beside which something sad was told. */
  sympathy: Line[];
  /** Follows a greeting: at night, in the morning, by day, in the evening. */
  hours: [Line, Line, Line, Line];
  /** To a question that nothing above fits. */
  wondering: Line[];
  /** To what is too short for that. */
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
}

/** Finds whole words, in whatever alphabet. */
export const words = (alternatives: string) =>
  new RegExp(`(?<![\\p{L}\\p{M}])(?:${alternatives})(?![\\p{L}\\p{M}])`, 'iu');
