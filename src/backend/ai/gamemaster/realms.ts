import type { LanguageCode } from '@/constants/languages';
import type { RPGGameState } from '@/rules/rpg/gameState';

import { packItems } from '../../seed/characters/quest';
import { describePlace } from '../author';
import { loadAuthor } from '../author/load';
import type { World } from '../author/texts';
import { loadGameMaster } from './quests';
import type { Realm } from './texts';

/** The most particular first: a school on a spaceship lies between the stars. */
const ORDER = ['stars', 'ship', 'night', 'academy', 'desert', 'castle', 'wild', 'city'] as const;
/** The author has no beginning for them, and takes a wider one. */
const NARROW = ['academy', 'desert'] as const;
const WIDE: (Realm | undefined)[] = ['castle', 'wild', 'city'];

/** Where an adventure takes place that begins elsewhere than the quests do. */
export interface Setting extends Required<Pick<RPGGameState, 'location'>>, Pick<RPGGameState, 'items'> {
  /** None where the quest of the genre leads on as well as any. */
  realm?: Realm;
}

/** What the words of a new adventure tell of the place; undefined where nobody has written any. */
export async function findSetting(
  language: LanguageCode,
  { location, rpgCustomDirection: told }: RPGGameState,
): Promise<Setting | undefined> {
  const { quests, realms } = await loadGameMaster(language);
  const isOfQuest = Object.values(quests).some(({ places }) => places[0][0] === location?.name);
  if (isOfQuest || !(location || told)) return undefined;
  const author = await loadAuthor(language);
  const { worlds, anywhere } = author;
  const story = [told, location?.name, location?.description].filter(Boolean).join('\n').normalize('NFC');
  const worldOf = (id: Realm) => (Object.hasOwn(worlds, id) ? worlds[id as World] : undefined);
  const says = (id: (typeof ORDER)[number], text: string) =>
    (realms[id].says ?? worldOf(id)!.says).test(text);
  const begun = ORDER.find((id) => location && worldOf(id)?.place[0] === location.name);
  const narrower = WIDE.includes(begun) ? NARROW.find((id) => told && says(id, told)) : undefined;
  const realm = narrower ?? begun ?? ORDER.find((id) => says(id, story));
  const world = realm && worldOf(realm);
  const [name, description] = world?.place ?? [];
  return {
    realm: realm ?? (told ? 'anywhere' : undefined),
    location: name && description ? { name, description } : describePlace(author, told ?? ''),
    ...((world || told) && { items: packItems((world ?? anywhere).items) }),
  };
}
