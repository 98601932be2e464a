export type PersonalityType =
  | 'tsundere'
  | 'kuudere'
  | 'cheerful'
  | 'cool'
  | 'gentle'
  | 'spoiled'
  | 'intellectual'
  | 'mature'
  | 'shy'
  | 'energetic';

export type Tone = 'polite' | 'casual' | 'dialect' | 'mature' | 'rough';

/** The occupations that are offered, and what else people like to make somebody of. */
export type Trade =
  | 'student'
  | 'idol'
  | 'teacher'
  | 'maid'
  | 'knight'
  | 'wizard'
  | 'doctor'
  | 'artist'
  | 'nurse'
  | 'chef'
  | 'singer'
  | 'officeWorker'
  | 'shrineMaiden'
  | 'detective'
  | 'pirate'
  | 'vampire'
  | 'baker'
  | 'bookseller'
  | 'barista'
  | 'gardener'
  | 'writer'
  | 'astronaut'
  | 'vet'
  | 'programmer';

/** Where stories take place, the most particular first. */
export type World = 'stars' | 'ship' | 'night' | 'castle' | 'wild' | 'city';

/** `{me}` is the character, who leaves a choice to the player. */
type Ask = string;

export interface WorldTexts {
  says: RegExp;
  place: [name: string, description: string];
  /** Something to carry, something that does one good, and a key. */
  items: [string, string, string];
  story: string;
  ask: Ask;
  /** What it leaves to the player, as things to do. */
  choices: [string, string];
}

/**
 * What the built-in author writes in one language. Nothing tells whether the character or the user is a man or a woman.
 * What is spoken may differ by the way of speaking: `[to a friend|politely|in dialect]`; one that is missing is the first.
 */
export interface AuthorTexts {
  /** Between two sentences. */
  space: '' | ' ';
  stop: string;
  /** How a description of a picture begins. */
  adult: Record<'female' | 'male' | 'other', string>;
  /** Where those that a model is offered belong to other countries. */
  names?: Partial<Record<'female' | 'male' | 'other', string>>;
  /** Before and after spoken words, and others within them. */
  quotes: [string, string];
  /** Finds the `name` that the user has given to the character; `name2` where it stands elsewhere. */
  named: RegExp;
  /** Finds the `name` that begins a description: "Vera, a detective". */
  introduced?: RegExp;
  /** The user speaks of themselves. */
  own: RegExp;
  /** Tells what the user has written of the two, as `{words}`. */
  between: string;
  /** Those who are polite while nothing else was wished for. */
  polite: PersonalityType[];
  /** Begins a line in dialect, where the lines themselves are in none. */
  hello: string;
  types: Record<PersonalityType, [says: RegExp, manner: string, ...greetings: [string, string]]>;
  ages: Record<'college' | 'senior', string>;
  tones: Record<Tone, [says: RegExp, manner: string]>;
  /** `news` is what happens there just now, said before the greeting. */
  trades: Record<Trade, [says: RegExp, life: string, news: string]>;
  /** What happens beside an opening line. */
  scenes: string[];
  worlds: Record<World, WorldTexts>;
  /** For a story that begins where none of them lies. */
  anywhere: { name: string; story: string; ask: Ask; items: WorldTexts['items'] };
}

const WORD = "\\p{L}[\\p{L}\\p{M}'’-]*";

/**
 * Finds a name behind `says` ("her name is"), or behind `called` ("a baker called") where no `other` word ("with a cat
 * called") stands before it. Where it has more than one word, each begins as names do.
 */
export const namedAfter = ({ says, called, other }: Record<'says' | 'called' | 'other', string>) =>
  new RegExp(
    `(?:(?<![\\p{L}\\p{M}])(?:${says})|^(?:(?!(?:${other})(?!\\p{L}))[\\p{L}\\p{M}'’-]+,? ){0,8}(?:${called}))[ :]+["“«„]?(?<name>${WORD}(?: ${WORD}){0,2})`,
    'iu',
  );

/** "Vera is a detective", "Vera, a detective". */
export const beginsWithName = (verb: string, article: string) =>
  new RegExp(`^(?<name>\\p{Lu}\\p{Ll}+(?: \\p{Lu}\\p{Ll}+){0,2})(?:,| ${verb}) (?:${article}) `, 'u');
