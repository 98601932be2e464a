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
