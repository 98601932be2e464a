import type { RPGItem } from '@/rules/rpg/gameState';
import type { RpgGenre } from '@/rules/rpg/genres';

import type { Realm } from './texts';

/** What a player may be about to do. */
export const DEEDS = ['fight', 'rest', 'use', 'talk', 'look', 'go'] as const;

export type Deed = (typeof DEEDS)[number];

/** What one way out of a scene is, and what it changes beside the story. */
export interface Way {
  deed: Deed;
  /** The player finds something, or somebody who comes along; the texts name them. */
  finds?: RPGItem['type'] | 'ally';
  hurts?: number;
  heals?: number;
  /** Uses up something to eat, to drink or to burn. */
  spends?: true;
  /** Leads further than others. */
  isBold?: true;
  /** What it leads to, unless that was told already. */
  to?: string;
}

interface Scene {
  /** The genres that it belongs to, the first one above all; without any it suits every place. */
  genres?: RpgGenre[];
  /** Only stories that take place there know it. */
  realm?: Realm;
  /** It takes up something of the story that the player has set up. */
  recalls?: 'words' | 'home';
  /** It needs a sky, or earth. */
  isOutside?: true;
  /** Where it is most at home; elsewhere it comes when nothing else is left. */
  suits?: 'people' | 'wilderness';
  /** The player comes out of it with a scratch. */
  hurts?: number;
  /** The dice decide about this. */
  check?: Deed;
  /** What the player can choose between, when there is no check. */
  ways?: [Way, Way];
}

const scenes = {
  light: {
    ways: [
      { deed: 'go', finds: 'equipment', to: 'camp' },
      { deed: 'look', to: 'stranger' },
    ],
  },
  stranger: {
    ways: [
      { deed: 'talk', finds: 'ally', to: 'fork' },
      { deed: 'use', finds: 'key', to: 'lock' },
    ],
  },
  fork: {
    ways: [
      { deed: 'go', isBold: true, hurts: 10, to: 'gap' },
      { deed: 'go', finds: 'consumable', to: 'song' },
    ],
  },
  letter: {
    ways: [
      { deed: 'look', to: 'map' },
      { deed: 'rest', finds: 'key', to: 'toll' },
    ],
  },
  gap: { suits: 'wilderness', check: 'go' },
  lock: { check: 'use' },
  guard: { suits: 'people', check: 'talk' },
  rival: { check: 'fight' },
  cups: { suits: 'people', check: 'look' },
  tray: { suits: 'people', check: 'rest' },
  storm: {
    isOutside: true,
    ways: [
      { deed: 'rest', heals: 15, to: 'song' },
      { deed: 'go', isBold: true, hurts: 10, to: 'camp' },
    ],
  },
  fox: {
    isOutside: true,
    ways: [
      { deed: 'use', spends: true, finds: 'equipment' },
      { deed: 'go', to: 'map' },
    ],
  },
  song: {
    ways: [
      { deed: 'talk', finds: 'ally' },
      { deed: 'look', finds: 'equipment', to: 'echo' },
    ],
  },
  echo: {
    ways: [
      { deed: 'talk', to: 'guard' },
      { deed: 'look', finds: 'key', to: 'lock' },
    ],
  },
  map: {
    ways: [
      { deed: 'go', isBold: true, to: 'rival' },
      { deed: 'look', finds: 'equipment', to: 'fork' },
    ],
  },
  toll: {
    suits: 'people',
    ways: [
      { deed: 'talk', heals: 10, to: 'echo' },
      { deed: 'use', spends: true, finds: 'key' },
    ],
  },
  trap: {
    isOutside: true,
    hurts: 15,
    ways: [
      { deed: 'look', to: 'letter' },
      { deed: 'rest', heals: 15, to: 'fox' },
    ],
  },
  camp: {
    isOutside: true,
    ways: [
      { deed: 'rest', heals: 20, to: 'stranger' },
      { deed: 'look', finds: 'consumable' },
    ],
  },

  ambush: { genres: ['combat'], check: 'fight' },
  duel: {
    genres: ['combat'],
    ways: [
      { deed: 'fight', isBold: true, hurts: 15, finds: 'equipment' },
      { deed: 'talk', finds: 'ally' },
    ],
  },
  banner: {
    genres: ['combat'],
    ways: [
      { deed: 'go', isBold: true, to: 'guard' },
      { deed: 'fight', hurts: 10, finds: 'equipment', to: 'rival' },
    ],
  },

  umbrella: {
    isOutside: true,
    genres: ['romance'],
    ways: [
      { deed: 'go', heals: 10 },
      { deed: 'talk', isBold: true },
    ],
  },
  dance: { genres: ['romance'], check: 'talk' },
  table: {
    suits: 'people',
    genres: ['romance'],
    ways: [
      { deed: 'rest', heals: 15, finds: 'consumable' },
      { deed: 'look', finds: 'key' },
    ],
  },

  stairs: { isOutside: true, genres: ['exploration', 'survival', 'combat'], check: 'go' },
  lens: {
    genres: ['exploration', 'mystery'],
    ways: [
      { deed: 'look', isBold: true },
      { deed: 'use', finds: 'equipment' },
    ],
  },
  flowers: {
    isOutside: true,
    genres: ['exploration', 'romance', 'survival'],
    ways: [
      { deed: 'look', finds: 'consumable' },
      { deed: 'go', isBold: true, to: 'stairs' },
    ],
  },

  spark: { isOutside: true, genres: ['survival'], check: 'use' },
  water: {
    isOutside: true,
    genres: ['survival', 'exploration'],
    ways: [
      { deed: 'look', isBold: true },
      { deed: 'use', heals: 15, finds: 'consumable' },
    ],
  },
  night: {
    isOutside: true,
    genres: ['survival', 'combat'],
    ways: [
      { deed: 'rest', heals: 10 },
      { deed: 'fight', hurts: 10, isBold: true },
    ],
  },

  haggle: { suits: 'people', genres: ['business'], check: 'talk' },
  ledger: {
    suits: 'people',
    genres: ['business', 'mystery'],
    ways: [
      { deed: 'look', finds: 'key' },
      { deed: 'talk', isBold: true },
    ],
  },
  queue: {
    suits: 'people',
    genres: ['business', 'romance'],
    ways: [
      { deed: 'use', spends: true, isBold: true },
      { deed: 'talk', finds: 'ally' },
    ],
  },

  footprints: { genres: ['mystery'], check: 'look' },
  clock: {
    suits: 'people',
    genres: ['mystery', 'business'],
    ways: [
      { deed: 'look', finds: 'key' },
      { deed: 'talk', isBold: true },
    ],
  },
  portrait: {
    suits: 'people',
    genres: ['mystery', 'business'],
    ways: [
      { deed: 'talk', isBold: true },
      { deed: 'look', finds: 'key', to: 'footprints' },
    ],
  },

  rumor: {
    suits: 'people',
    recalls: 'words',
    ways: [
      { deed: 'talk', isBold: true },
      { deed: 'look', to: 'fork' },
    ],
  },
  page: {
    recalls: 'words',
    ways: [
      { deed: 'use', isBold: true, to: 'lock' },
      { deed: 'look', finds: 'key' },
    ],
  },
  doubter: { recalls: 'words', check: 'talk' },
  parcel: {
    recalls: 'home',
    ways: [
      { deed: 'use', finds: 'consumable' },
      { deed: 'talk', finds: 'equipment', to: 'letter' },
    ],
  },

  door: {
    suits: 'people',
    hurts: 15,
    ways: [
      { deed: 'look', to: 'echo' },
      { deed: 'rest', heals: 15, to: 'stranger' },
    ],
  },
  drift: { realm: 'stars', check: 'go' },
  knock: {
    realm: 'stars',
    ways: [
      { deed: 'talk', finds: 'ally' },
      { deed: 'use', finds: 'key', to: 'drift' },
    ],
  },
  bottle: {
    realm: 'ship',
    ways: [
      { deed: 'look', isBold: true },
      { deed: 'use', finds: 'consumable', to: 'song' },
    ],
  },
  mirror: {
    realm: 'night',
    ways: [
      { deed: 'talk', isBold: true, to: 'echo' },
      { deed: 'look', finds: 'key', to: 'portrait' },
    ],
  },
  armor: {
    realm: 'castle',
    ways: [
      { deed: 'talk', finds: 'ally', to: 'guard' },
      { deed: 'use', finds: 'equipment', to: 'rival' },
    ],
  },
  phone: {
    realm: 'city',
    ways: [
      { deed: 'talk', isBold: true, to: 'letter' },
      { deed: 'look', finds: 'ally', to: 'clock' },
    ],
  },
  mirage: {
    realm: 'desert',
    ways: [
      { deed: 'go', heals: 15, to: 'song' },
      { deed: 'look', finds: 'consumable', to: 'map' },
    ],
  },
  exam: {
    realm: 'academy',
    ways: [
      { deed: 'use', isBold: true, to: 'lock' },
      { deed: 'look', finds: 'key', to: 'clock' },
    ],
  },
} satisfies Record<string, Scene>;

export type SceneId = keyof typeof scenes;

export const SCENES: Record<SceneId, Scene> = scenes;

export const SCENE_IDS = Object.keys(scenes) as SceneId[];

export const isSceneId = (id: string | undefined): id is SceneId => !!id && Object.hasOwn(scenes, id);
