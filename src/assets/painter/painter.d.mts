import type { LanguageCode } from '@/constants/languages';
import type { CharacterAnswers } from '@/rules/characters/functions';

/** Who is in the picture, as plain JSON: kept, it gives the same person in every later one. */
export interface Person {
  /** "dragon", "fox" …; people have none. */
  kind?: string;
  man?: boolean;
  [trait: string]: unknown;
}

/** A whole picture, as plain JSON. The same recipe gives the same picture. */
export interface Recipe {
  person: Person;
  /** Whoever stands beside them. */
  partner?: Person;
  place: {
    name: string;
    time: string;
    weather: string;
    seed: number;
    isShared?: boolean;
    /** What is all around: "bees", "poppies" … */
    fills?: string[];
    /** Through which the weather is seen. */
    isAtWindow?: boolean;
    /** A car, a boat …, and its colour. */
    beside?: string;
    color?: string;
  };
  /** How strongly each manner of drawing shows. */
  manner: Record<string, number>;
}

export type Shape = '1:1' | '9:16' | '16:9';

/** What a face does just now. Animals and robots have eyes only. */
export interface Moment {
  eyes?: 'closed' | 'wink' | 'happy' | 'aside';
  mouth?: 'open' | 'half' | 'calm' | 'soft';
}

/** Width and height of each shape, in points. */
export const PIXELS: Record<Shape, readonly [number, number]>;

/** The values of each field by which something can be said of a picture. */
export const VOCABULARY: Record<string, readonly (string | boolean)[]>;

export type Said = Record<string, unknown>;

/** Something that was said, and tells of a scene. */
export interface Line {
  text: string;
  language?: LanguageCode;
  /** Said by whom the picture shows, or of them. */
  isTheirs: boolean;
  /** An answer to other lines, which count more. */
  isReply?: boolean;
  /** One of `VOCABULARY.place`, in place of a text. */
  place?: string;
}

/** What a language model answers with, a field a line. */
export const FIELDS: string;

/** Of what was said in the words of `VOCABULARY`, or in English ones, all that makes sense. */
export function takeSaid(said: Said): Promise<Said>;

interface Order {
  text?: string;
  language: LanguageCode;
  /** That of the text, where it can be told. */
  textLanguage?: LanguageCode;
  /** For a scene: what counts most comes first. */
  talk?: readonly Line[];
  answers?: CharacterAnswers;
  preset?: string;
  model?: string;
  loras?: { id: string; weight: number }[];
  negativePrompt?: string;
  known?: { person: Person; manner?: Recipe['manner'] };
  /** For `drawOver`. */
  isPhoto?: boolean;
  /** What `takeSaid` gave goes before what is read in the texts. */
  said?: Said;
}

/** What was named is in the recipe; the rest is another one for each seed. */
export function read(order: Order, seed: number): Promise<Recipe>;

/** The picture as SVG. */
export function draw(recipe: Recipe, look?: { shape?: Shape; moment?: Moment }): Promise<string>;

/** A photo, by an address that holds it, in the recipe's light, weather and manner. */
export function drawOver(photo: string, recipe: Recipe, look?: { shape?: Shape }): string;
