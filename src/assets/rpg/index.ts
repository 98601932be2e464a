import type { RPGLocationType } from '@/rules/rpg/places';

/** The places of the adventures; `drawing/make.mjs` draws them. */
export const RPG_LOCATION_ART: Record<RPGLocationType, number> = {
  forest: require('./locations/forest.webp'),
  town: require('./locations/town.webp'),
  dungeon: require('./locations/dungeon.webp'),
  castle: require('./locations/castle.webp'),
  cave: require('./locations/cave.webp'),
  harbor: require('./locations/harbor.webp'),
  ruins: require('./locations/ruins.webp'),
  mountain: require('./locations/mountain.webp'),
  tavern: require('./locations/tavern.webp'),
  night: require('./locations/night.webp'),
  desert: require('./locations/desert.webp'),
  snowfield: require('./locations/snowfield.webp'),
  swamp: require('./locations/swamp.webp'),
  meadow: require('./locations/meadow.webp'),
  river: require('./locations/river.webp'),
  waterfall: require('./locations/waterfall.webp'),
  volcano: require('./locations/volcano.webp'),
  temple: require('./locations/temple.webp'),
  library: require('./locations/library.webp'),
  market: require('./locations/market.webp'),
  academy: require('./locations/academy.webp'),
  laboratory: require('./locations/laboratory.webp'),
  battlefield: require('./locations/battlefield.webp'),
  graveyard: require('./locations/graveyard.webp'),
  sky: require('./locations/sky.webp'),
  underwater: require('./locations/underwater.webp'),
  garden: require('./locations/garden.webp'),
  cafe: require('./locations/cafe.webp'),
  road: require('./locations/road.webp'),
  beach: require('./locations/beach.webp'),
  starship: require('./locations/starship.webp'),
};

export const RPG_SCENE_ART: Record<'victory' | 'gameover', number> = {
  victory: require('./scenes/victory.webp'),
  gameover: require('./scenes/gameover.webp'),
};

/** `scripts/sounds.mjs` plays them. */
export const GAME_SFX = {
  'dice-roll': require('./sounds/dice-roll.wav') as number,
  'dice-crit': require('./sounds/dice-crit.wav') as number,
  'dice-fail': require('./sounds/dice-fail.wav') as number,
  'level-up': require('./sounds/level-up.wav') as number,
  'item-get': require('./sounds/item-get.wav') as number,
  damage: require('./sounds/damage.wav') as number,
  'quest-complete': require('./sounds/quest-complete.wav') as number,
  correct: require('./sounds/correct.wav') as number,
};

export type GameSound = keyof typeof GAME_SFX;
