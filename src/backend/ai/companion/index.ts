/*
 * Chooses one of three ways to answer by the kind of the scene. A lesson goes straight to the
 * teacher, while a talk and an adventure first share the choice of register, the book and the
 * named occupation. A talk then gathers the character's life and hands it to `talk`; an adventure
 * gathers its texts and setting for `playAdventure`. Lessons and adventures come back as JSON, and
 * a refused answer makes both of them plain.
 */
import { loadLanguage } from '@/i18n';
import { nameOccupation } from '@/rules/characters/occupations';
import { findFirstChoices } from '@/rules/rpg/turn';

import { loadBook, type Book } from './book';
import { amongFriends, findLife, retell } from './life';
import type { Line } from './phrasebook';
import { isAddressedPolitely, isPolite, withoutFamiliar } from './register';
import type { Scene } from './scene';
import { talk } from './talk';

export { loadBook };

/** Its own questions and those that anybody asks, by turns. */
function wondersOf({ wonders: { people, anybody } }: Book, name: string): Line[] {
  // Pairs go by position in `anybody`: own [a] with shared [x, y] gives a, x, y. Own questions
  // beyond the length of `anybody` are dropped.
  const own = people[name] ?? [];
  return anybody.flatMap((line, index) => [own[index] ?? [], line].flat());
}

/** Speaks for a character where there is no language model: from prepared lines, and from what was said before. */
export async function answerAs(asked: Scene, refused?: string): Promise<string> {
  if (asked.kind === 'lesson') {
    const { teach } = await import('../teacher');
    return JSON.stringify(await teach({ ...asked, isPlain: !!refused }));
  }
  const { role, language } = asked;
  const isFriendly = !isPolite(role, language);
  const polite = !isFriendly || (asked.kind === 'talk' && isAddressedPolitely(asked.messages, language));
  const book = await loadBook(language, polite);
  const spoken = await loadLanguage(language);
  const occupation = nameOccupation(role.occupation, role.gender, spoken);
  const scene = { ...asked, role: { ...role, occupation } };
  // What was refused counts as said, so that it doesn't come again.
  const said = refused ? [{ role: 'assistant' as const, content: refused }] : [];
  // The refused text goes in front of the history, so the newest message stays the last one.
  const messages = [...said, ...scene.messages];
  if (scene.kind === 'talk') {
    const own = book.people[role.name];
    const life = own ?? (await findLife(role, language, polite));
    const tell = (line: Line): Line => {
      const told = refused ? amongFriends(line) : line;
      return polite && isFriendly ? withoutFamiliar(told, language) : told;
    };
    const asked = book.asks.people[role.name] ?? book.asks.anybody;
    const wonders = wondersOf(book, role.name);
    const told = retell({ ...life, asked, wonders }, tell);
    const then = own && (told.then || book.sayings.noted[0]);
    return talk(book, { ...scene, messages, life: { ...told, then } });
  }
  const [{ loadGameMaster }, { playAdventure }] = await Promise.all([
    import('../gamemaster/quests'),
    import('../gamemaster/play'),
  ]);
  const texts = await loadGameMaster(scene.language);
  const isNew = scene.state && !scene.state.story;
  const setting = isNew
    ? await (await import('../gamemaster/realms')).findSetting(language, scene.state!)
    : undefined;
  // Both keys need a translation in each language, since `!` only quiets the type check.
  const usual = ['rpg.choices.look', 'rpg.choices.go'].map((key) => spoken.translate(key)!);
  const firstChoices = findFirstChoices(scene.setUp, role.openingLine, usual);
  const told = { ...scene, setting, firstChoices, messages, isPlain: !!refused };
  return JSON.stringify(playAdventure(texts, book, told));
}
