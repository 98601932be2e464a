import type { RPGInitialState } from '@/rules/rpg/gameState';
import { pickGenre, type RPGElements } from '@/rules/rpg/setUp';
import { isSame } from '@/rules/shared/changes';

type Written = Partial<RPGElements>;

const BREAK = '\n\n';

/** The story setting as the user has written it, without the opening story that an AI has put behind it. */
export function ownStoryOf(
  { rpgCustomDirection = '' }: RPGInitialState = {},
  { initialStory }: Written = {},
): string {
  const isBehind = initialStory && rpgCustomDirection.endsWith(initialStory);
  return isBehind ? rpgCustomDirection.slice(0, -initialStory.length).trimEnd() : rpgCustomDirection;
}

/**
 * The set-up with what an AI has written for it. What the user has set up by hand stays; `before` is what was written the
 * last time, which gives way to the new.
 */
export function fillSetUp(
  rpgGenre: string,
  setUp: RPGInitialState = {},
  written: Written,
  before: Written = {},
): RPGInitialState {
  const { items, location, rpgCustomDirection = '' } = setUp;
  const own = ownStoryOf(setUp, before);
  // A story that the user has rewritten is theirs.
  const isRewritten = !!before.initialStory && own === rpgCustomDirection;
  const hasOwnItems = !!items?.length && !isSame(items, before.items);
  const hasOwnPlace = !!location?.name && !isSame(location, before.location);
  return {
    ...pickGenre(undefined, rpgGenre),
    ...setUp,
    rpgGenre,
    rpgCustomDirection: isRewritten ? own : [own, written.initialStory].filter(Boolean).join(BREAK),
    items: hasOwnItems ? items : (written.items ?? []),
    location: hasOwnPlace ? location : written.location,
    choices: written.choices,
  };
}
