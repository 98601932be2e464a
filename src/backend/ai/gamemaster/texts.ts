import type { RpgGenre } from '@/rules/rpg/genres';
import type { RPGLocationType } from '@/rules/rpg/places';

import type { World } from '../author/texts';
import type { Deed, SceneId } from './plot';

export type QuestGenre = Exclude<RpgGenre, 'other'>;

/** What the game master tells, and what the character says to it. */
export type Told = [narration: string, line: string];

/**
 * What can be chosen, and what comes of it. The last is what is found there, or who comes along; for the dice it is what
 * comes of a failure, which leads another way.
 */
export type WayTexts = [choice: string, outcome: string, more?: string];

/** Two ways, or the one that the dice decide about. */
export type SceneTexts = [...Told, ...ways: [WayTexts] | [WayTexts, WayTexts]];

export type Place = [name: string, description: string, type?: RPGLocationType];

/** Where a story of the user's own takes place: the author's worlds, two more, and any other place. */
export type Realm = World | 'desert' | 'academy' | 'anywhere';

export interface QuestTexts {
  /** How it begins. */
  story: string;
  /** Something to carry, something that does one good, and a key. */
  items: [string, string, string];
  /** Where it begins, where it leads, and where it ends. */
  places: [Place, Place, Place];
  /** The main one first. */
  goals: [title: string, description: string][];
}

/** What a story remembers: the player's own `words`, an `ally`, an `item` in the bag, and `home`, where it began. */
export type Memories = Record<'words' | 'ally' | 'item' | 'home', string[]>;

/**
 * All that the game master says in one language. In braces stand `me`, the character's name, and, where a line is for it,
 * `place`, `about`, `goal`, `hp` or one of the `Memories`. Nothing tells whether the player or the character is a man or a
 * woman. What the character says may differ by its way of speaking: `[to a friend|politely]`, in Korean
 * `[as in old tales|politely|to a friend]`. Korean particles stand with their name, as after a vowel: `{me가}`.
 */
export interface GameMasterTexts {
  /** How players write what they do. */
  deeds: Record<Deed, RegExp>;
  /** To a deed that nothing here asks for; the character leads on then. */
  tries: Record<Deed, string[]>;
  /** To what can't be understood. */
  shrugs: string[];
  /** The first step. */
  sets: string[];
  /** What comes of the choices beside an opening line: the makers' and the built-in author's. */
  starts: Record<string, string>;
  /** While the two talk, nothing happens. */
  talks: string[];
  /** To a question in the middle of a story which nothing else answers. */
  wonders: string[];
  /** The dice are to decide first. */
  waits: Told[];
  /** What a failed roll costs, in points of health (`hp`), and where it would be the end. */
  stake: string;
  lastStake: string;
  /** A goal is reached of which `ends` knows nothing, and what follows where it does. */
  reached: string[];
  done: string;
  /** `about` is what the place is like. */
  arrives: string[];
  /** On the way to the next place the two share something. */
  shares: string[];
  /** What a key was good for. */
  opens: string[];
  /** Offers something that does one good, and tells of it. */
  take: string;
  taken: Told[];
  won: Told[];
  lost: Told[];
  /** What comes back on the way, and what stays when all is over. */
  recalls: Memories;
  keeps: Memories;
  /** Nothing has to be done any more; the line answers a deed. */
  lingers: Told[];
  /** A story of the player's own goes on where it began, with another `goal`. */
  returns: string[];
  /** Offers the same goal once more, and another story. */
  again: string;
  next: string;
  quests: Record<QuestGenre, QuestTexts>;
  /** Where stories of the user's own lead, which know nothing of the places in the quests. */
  realms: Record<Realm, { says?: RegExp; places: [Place, Place] }>;
  /** Where every second one leads, wherever it takes place. */
  elsewhere: [Place, Place];
  /** For such stories; the main one first. */
  goals: Record<QuestGenre, [title: string, description: string][]>;
  /** How a goal is reached, by its title. */
  ends: Record<string, string>;
  scenes: Record<SceneId, SceneTexts>;
}
