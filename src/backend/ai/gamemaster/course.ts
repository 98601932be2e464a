import type { RPGGameState, RPGStory } from '@/rules/rpg/gameState';
import { resolveLocationType, type RPGLocationType } from '@/rules/rpg/places';

import { isSceneId, SCENE_IDS, SCENES, type SceneId } from './plot';
import type { QuestGenre, Realm } from './texts';

/** The scenes that were told, the latest last. */
export const toldOf = ({ told }: RPGStory) => told.split(' ').filter(Boolean);

/** Tells characters apart, so that no two lead the same way. */
export const hashOf = (text: string) =>
  [...text].reduce((sum, sign) => (sum * 31 + sign.codePointAt(0)!) % 9973, 7);

type Game = RPGGameState & { story: RPGStory };

const INSIDE: (string | undefined)[] = ['stars', 'academy'] satisfies Realm[];
const ROOFED: (string | undefined)[] = [
  'library',
  'laboratory',
  'academy',
  'cafe',
  'tavern',
] satisfies RPGLocationType[];

function isInside({ story: { realm, places }, location }: Game): boolean {
  // Whoever sails lands at the first place ahead.
  const isAtSea = realm === 'ship' && !places;
  return isAtSea || INSIDE.includes(realm) || ROOFED.includes(resolveLocationType(location));
}

/** What the player faces next: something new that suits the story, as the way leads there or as it is due. */
export function findScene(game: Game, to: string | undefined, seed: number): SceneId {
  const { player, story } = game;
  const told = toldOf(story);
  const isRoofed = isInside(game);
  const here = SCENE_IDS.filter((id) => {
    const { realm = story.realm, isOutside } = SCENES[id];
    return realm === story.realm && !(isOutside && isRoofed);
  });
  const isOwn = (id: SceneId) => SCENES[id].genres?.[0] === story.genre;
  const suits = (id: SceneId) => SCENES[id].genres?.includes(story.genre as QuestGenre) ?? true;
  const isNew = (id: SceneId) => !told.includes(id);
  const isPeaceful = (id: SceneId) => SCENES[id].genres?.[0] !== 'romance';
  const candidates = [
    here.filter((id) => isNew(id) && suits(id)),
    here.filter((id) => isNew(id) && isPeaceful(id)),
    // Whoever has seen everything meets first what they saw long ago.
    told.filter((id): id is SceneId => here.includes(id as SceneId)).slice(0, 5),
  ].find(({ length }) => length)!;
  const isChecked = isSceneId(told.at(-1)) && !!SCENES[told.at(-1) as SceneId].check;
  const { step } = story;
  const trap = candidates.find((id) => SCENES[id].hurts);
  if (step === 2 && player.hp === player.maxHp && trap) return trap;
  const worthOf = (id: SceneId) => {
    const { check, realm } = SCENES[id];
    return (
      (id === to ? 3 : 0) -
      (check && !step ? 9 : 0) +
      (realm ? 5 : 0) +
      (isOwn(id) && step % 3 === 0 ? 4 : 0) +
      (check && step % 3 === 1 ? 4 : 0) -
      (check && isChecked ? 9 : 0) +
      ((SCENE_IDS.indexOf(id) * 37 + seed) % 97) / 97
    );
  };
  return candidates.reduce((best, id) => (worthOf(id) > worthOf(best) ? id : best));
}
