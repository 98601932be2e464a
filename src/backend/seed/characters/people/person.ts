import type { OwnLine } from '@/rules/rpg/gameState';
import type { RPGLocationType } from '@/rules/rpg/places';

export interface Person {
  name: string;
  gender: 'female' | 'male' | 'other';
  ageGroup: 'college' | 'adult' | 'senior';
  /** The speaker's id. No two people of a language share a voice: lists of voices show one character for each. */
  voice: string;
  occupation: string;
  /** What somebody does and how it came about. */
  life: string;
  /** How somebody is with people. */
  manner: string;
  opening: string;
  /** Words by which users name their hobbies. */
  tags: string[];
  /** What the picture shows, without gender. */
  look: string;
  mode?: 'novel-style';
  /** In Japanese: where the way of speaking is not the usual one. */
  speech?: Record<string, string>;
}

interface Place {
  name: string;
  description: string;
  type?: RPGLocationType;
}

export interface Quest {
  /** Something to carry, something that does one good, and a key. */
  items: string[];
  place: Place;
  /** Where a reached goal leads, one after the other. */
  ahead: [Place, Place];
  /** The main one first. */
  goals: { title: string; description: string }[];
}

/** Somebody who leads an adventure or teaches Japanese. Their lives suit nobody else. */
export type Guide = Omit<Person, 'mode'> &
  (
    | {
        mode: 'japanese-learning';
        /** In the learner's language. */
        openingMeans: string;
        /** What a beginner can say to it. */
        answer: string;
      }
    | {
        mode: 'rpg';
        genre: 'combat' | 'exploration' | 'survival' | 'business' | 'mystery';
        /** What the dice ask of the player. */
        stats: string[];
        /** What the opening line asks, as things to do. */
        choices: [string, string];
        /** What nobody else would say. */
        lines: Record<OwnLine, string[]>;
        quest: Quest;
      }
  );

export interface Townsfolk {
  people: Person[];
  guides: Guide[];
}
