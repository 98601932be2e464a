import type { RPGStory } from '@/rules/rpg/gameState';
import { resolveLocationType, type RPGLocationType } from '@/rules/rpg/places';

import { findItem, type Game } from './game';
import { isSceneId, SCENE_IDS, SCENES, type SceneId } from './plot';
import type { QuestGenre, Realm } from './texts';

/** The scenes that were told, the latest last. */
export const toldOf = ({ told }: Pick<RPGStory, 'told'>) => told.split(' ').filter(Boolean);

/** Tells characters apart, so that no two lead the same way. */
export const hashOf = (text: string) =>
  [...text].reduce((sum, sign) => (sum * 31 + sign.codePointAt(0)!) % 9973, 7);

/** Which of the places ahead lie under the sky, on ground where something can grow. */
const OPEN: Record<QuestGenre | Realm, number[]> = {
  combat: [1, 2],
  romance: [2],
  exploration: [1, 2],
  survival: [1, 2],
  business: [1],
  mystery: [],
  stars: [],
  ship: [1, 2],
  night: [],
  castle: [1],
  wild: [1, 2],
  city: [],
  desert: [1, 2],
  academy: [],
  // Nobody knows what it is like there.
  anywhere: [],
};

/** The same of places that came with the character. */
const OPEN_TYPES: (string | undefined)[] = [
  'forest',
  'town',
  'harbor',
  'ruins',
  'mountain',
  'desert',
  'snowfield',
  'swamp',
  'meadow',
  'river',
  'waterfall',
  'battlefield',
  'graveyard',
  'garden',
  'market',
  'road',
  'beach',
] satisfies RPGLocationType[];

function isOpen({ story: { realm, genre, places }, location }: Game, isSetUp: boolean): boolean {
  const open = OPEN[(realm ?? genre) as QuestGenre | Realm] ?? [];
  if (places && !isSetUp) return open.includes(places);
  return open.length > 0 && OPEN_TYPES.includes(resolveLocationType(location));
}

/** No doorman stands on the ice, and no road breaks off in a library. */
const STRANGE: Record<'people' | 'wilderness', (string | undefined)[]> = {
  people: [
    'forest',
    'cave',
    'ruins',
    'mountain',
    'desert',
    'snowfield',
    'swamp',
    'meadow',
    'waterfall',
    'volcano',
    'graveyard',
    'sky',
    'underwater',
    'beach',
    'battlefield',
  ] satisfies RPGLocationType[],
  wilderness: [
    'town',
    'tavern',
    'market',
    'cafe',
    'library',
    'academy',
    'garden',
  ] satisfies RPGLocationType[],
};

interface Course {
  /** Where the way leads that was chosen. */
  to?: string;
  /** The place came with the character. */
  isSetUp: boolean;
  /** What there is to take up of the player's own. */
  known: Partial<Record<'words' | 'home', string>>;
}

/** What the player faces next: something new that suits the story, as the way leads there or as it is due. */
export function findScene(game: Game, { to, isSetUp, known }: Course): SceneId {
  const { player, story } = game;
  const { step, seed = 0, sequel = 0 } = story;
  const told = toldOf(story);
  const isUnderSky = isOpen(game, isSetUp);
  const hasFood = !!findItem(game, 'consumable');
  const here = SCENE_IDS.filter((id) => {
    const { realm = story.realm, isOutside, recalls, ways } = SCENES[id];
    return (
      realm === story.realm &&
      (!isOutside || isUnderSky) &&
      (!recalls || !!known[recalls]) &&
      (hasFood || !ways?.some(({ spends }) => spends))
    );
  });
  const isOwn = (id: SceneId) => SCENES[id].genres?.[0] === story.genre || SCENES[id].recalls === 'words';
  const suits = (id: SceneId) => SCENES[id].genres?.includes(story.genre as QuestGenre) ?? true;
  const ground = resolveLocationType(game.location);
  const isStrange = (id: SceneId) => {
    const { suits: home } = SCENES[id];
    return !!home && STRANGE[home].includes(ground);
  };
  const isNew = (id: SceneId) => !told.includes(id);
  const isPeaceful = (id: SceneId) => SCENES[id].genres?.[0] !== 'romance';
  const candidates = [
    here.filter((id) => isNew(id) && suits(id)),
    here.filter((id) => isNew(id) && isPeaceful(id)),
    // Whoever has seen everything meets first what they saw long ago.
    told.filter((id): id is SceneId => here.includes(id as SceneId)).slice(0, 5),
  ].find(({ length }) => length)!;
  const isChecked = isSceneId(told.at(-1)) && !!SCENES[told.at(-1) as SceneId].check;
  const isRecalled = told.slice(-3).some((id) => isSceneId(id) && SCENES[id].recalls);
  const traps = candidates.filter((id) => SCENES[id].hurts);
  const trap = traps.find((id) => !isStrange(id)) ?? traps[0];
  if (step === 2 + (seed % 3) && player.hp === player.maxHp && trap) return trap;
  const worthOf = (id: SceneId) => {
    const { check, realm, recalls, hurts } = SCENES[id];
    return (
      (isStrange(id) ? -3 : id === to ? 3 : 0) -
      (check && !step ? 9 : 0) +
      (realm ? 5 : 0) +
      (isOwn(id) && step % 3 === 0 ? 4 : 0) +
      (check && step % 3 === 1 ? 4 : 0) -
      (check && isChecked ? 9 : 0) -
      (recalls && isRecalled ? 9 : 0) -
      (hurts ? 2 : 0) +
      hashOf(`${seed + sequel}${id}`) / 9973
    );
  };
  return candidates.reduce((best, id) => (worthOf(id) > worthOf(best) ? id : best));
}
