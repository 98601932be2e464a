import type { RPGGameState, RPGStory } from '@/rules/rpg/gameState';

import { isSceneId, SCENE_IDS, SCENES, type SceneId } from './plot';
import type { QuestGenre } from './texts';

/** The scenes that were told, the latest last. */
export const toldOf = ({ told }: RPGStory) => told.split(' ').filter(Boolean);

/** Tells characters apart, so that no two lead the same way. */
export const hashOf = (text: string) =>
  [...text].reduce((sum, sign) => (sum * 31 + sign.codePointAt(0)!) % 9973, 7);

/** What the player faces next: something new that suits the story, as the way leads there or as it is due. */
export function findScene(
  { player, story }: RPGGameState & { story: RPGStory },
  to: string | undefined,
  seed: number,
): SceneId {
  const told = toldOf(story);
  const isOwn = (id: SceneId) => SCENES[id].genres?.[0] === story.genre;
  const suits = (id: SceneId) => SCENES[id].genres?.includes(story.genre as QuestGenre) ?? true;
  const isNew = (id: SceneId) => !told.includes(id);
  const isPeaceful = (id: SceneId) => SCENES[id].genres?.[0] !== 'romance';
  const candidates = [
    SCENE_IDS.filter((id) => isNew(id) && suits(id)),
    SCENE_IDS.filter((id) => isNew(id) && isPeaceful(id)),
    // Whoever has seen everything meets first what they saw long ago.
    told.slice(0, 5).filter(isSceneId),
  ].find(({ length }) => length)!;
  const isChecked = isSceneId(told.at(-1)) && !!SCENES[told.at(-1) as SceneId].check;
  const { step } = story;
  if (step === 2 && player.hp === player.maxHp && candidates.includes('trap')) return 'trap';
  const worthOf = (id: SceneId) => {
    const { check } = SCENES[id];
    return (
      (id === to ? 3 : 0) -
      (check && !step ? 9 : 0) +
      (isOwn(id) && step % 3 === 0 ? 4 : 0) +
      (check && step % 3 === 1 ? 4 : 0) -
      (check && isChecked ? 9 : 0) +
      ((SCENE_IDS.indexOf(id) * 37 + seed) % 97) / 97
    );
  };
  return candidates.reduce((best, id) => (worthOf(id) > worthOf(best) ? id : best));
}
