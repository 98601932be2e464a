import type { OwnLine, RPGCheck, RPGGameState, RPGStory, RPGTurn } from '@/rules/rpg/gameState';

import type { Book } from '../companion/book';
import type { AdventureScene } from '../companion/scene';
import { findScene, toldOf } from './course';
import { advance, findItem, heal, isHurt, riskOf, scratch, spend, type Game } from './game';
import { isSceneId, SCENES, type Deed, type SceneId, type Way } from './plot';
import { toLocation } from './quests';
import { count, findBest, findStat, isStore } from './stats';
import { findNextStories, findWords, nameOfHome } from './stories';
import type { Teller } from './teller';
import type { GameMasterTexts, Memories, QuestGenre, Realm, WayTexts } from './texts';

/** What the player does best succeeds four times in five. */
const EASE = 5;
/** More makes nothing easier: a store of something adds the most, and is no skill. */
const BEST = 3;
const MORE_FOR_STORES = 4;

/** In percent of what the player can take. */
export const CURE = 30;
/** From here on the player is offered what does them good. */
const IS_WEAK = 60;

/** Of the places that a quest leads to. */
const LAST_PLACE = 2;

/** As a model's answer, with a line for the log. */
export type Answer = RPGTurn & {
  event?: { type: string; description: string };
  /** Nothing has come of what was done. */
  isVain?: boolean;
};

const EVENTS: Partial<Record<Deed, string>> = { fight: 'combat', talk: 'dialogue' };

/** Tells where a game leads and what can be done there, from the state of before the turn. */
export function createTelling(
  texts: GameMasterTexts,
  book: Book,
  { language, romance, isPlain, setUp }: AdventureScene,
  given: RPGGameState,
  { fill, choose, speak, mention, isHeard }: Teller,
) {
  const ownWords = findWords(given, language);
  const words = isPlain ? [] : ownWords;
  /** Whoever has made up a story stays in it. */
  const isOwn = ownWords.length > 0;
  /** What the story can take up again. */
  const knownOf = (story: RPGStory) => ({
    // Most of what takes them up calls them the beginning.
    words: words[0],
    home: isPlain ? undefined : nameOfHome(story, words),
  });
  /** Those who were there before this turn, who has joined first at the front. */
  const allies = (given.party ?? []).map(({ name }) => name);
  /** The places that came with the character are those of its first story. */
  const aheadOf = ({ sequel }: RPGStory) => (sequel ? undefined : setUp?.ahead);

  /** What the character says in words of its own, where it has some. */
  function sayOwn(kind: OwnLine, usual: string[]): string {
    const own = setUp?.lines?.[kind];
    const lines = Array.isArray(own) ? own : [];
    // Whoever dares the player often doesn't always do it with the same words.
    const fresh = kind === 'dares' ? lines.filter((line) => !isHeard(line)) : lines;
    return speak(choose(fresh.length ? fresh : usual));
  }

  const join = (...parts: string[]) => parts.filter(Boolean).join(book.space);

  function checkOf(id: SceneId, game: Game): RPGCheck | undefined {
    const { check } = SCENES[id];
    if (!check) return undefined;
    const { customStats } = game.player;
    const stat = findStat(check, customStats);
    const best = Math.min(BEST, Math.max(0, findBest(game.player)));
    const { isLast, cost } = riskOf(game);
    return {
      stat,
      label: fill(texts.scenes[id][2][0]),
      difficulty: EASE + best + (isStore(customStats[stat]) ? MORE_FOR_STORES : 0),
      stake: isLast ? texts.lastStake : fill(texts.stake, { hp: cost }),
    };
  }

  const waysOf = (id: SceneId) => texts.scenes[id].slice(2) as WayTexts[];

  /** What can be done now. What has no place among the ways of the scene does the player good. */
  function findWays(game: Game): { label: string; index?: number }[] {
    const id = game.story.scene as SceneId;
    const food = findItem(game, 'consumable');
    const ways = waysOf(id).flatMap(([label], index) =>
      SCENES[id].ways![index]!.spends && !food ? [] : { label: fill(label), index },
    );
    const isOffered = food && !isPlain && isHurt(game, IS_WEAK);
    return isOffered ? [...ways, { label: fill(texts.take, { item: food.name }) }] : ways;
  }

  const findNext = (game: Game) => findNextStories(game, texts, { isOwn, romance });

  function offer(game: Game): Pick<RPGTurn, 'choices' | 'pendingCheck'> {
    const { scene: id } = game.story;
    if (!isSceneId(id)) return { choices: findNext(game).map(({ label }) => label) };
    const pendingCheck = checkOf(id, game);
    return pendingCheck ? { pendingCheck } : { choices: findWays(game).map(({ label }) => label) };
  }

  const tell = (game: Game, paragraphs: string[], line: string, more: Partial<Answer> = {}): Answer => ({
    narration: paragraphs.filter(Boolean).join('\n\n'),
    characterDialogue: line,
    gameState: game,
    status: 'playing',
    ...offer(game),
    ...more,
  });

  /** Tells what the player faces. */
  function face(game: Game, paragraphs: string[], more?: Partial<Answer>): Answer {
    const { scene: faced, step } = game.story;
    const id = faced as SceneId;
    const [narration, line] = texts.scenes[id];
    const isDared = SCENES[id].check && step % 2 === 0;
    const said = isDared ? sayOwn('dares', [line]) : speak(line);
    // Nobody doubts the place where it began, but what happened there.
    const known = { ...knownOf(game.story), ...(id === 'doubter' && { words: words.at(-1) }) };
    return tell(game, [...paragraphs, fill(narration, known)], said, more);
  }

  /** Goes on to what comes next. */
  function lead(
    game: Game,
    paragraphs: string[],
    { to, event, isQuoted }: { to?: string; event?: Answer['event']; isQuoted?: boolean } = {},
  ): Answer {
    const { story } = game;
    const isSetUp = !!aheadOf(story)?.length;
    // The player's own words don't come twice in one breath.
    const known = { ...knownOf(story), ...(isQuoted && { words: undefined }) };
    const id = findScene(game, { to, isSetUp, known });
    const told = [...toldOf(story).filter((other) => other !== id), id].join(' ');
    const next = count({ ...game, story: { ...story, scene: id, told, step: story.step + 1 } }, 'turn');
    const { hurts } = SCENES[id];
    return face(hurts && !isHurt(next, IS_WEAK) ? scratch(next, hurts) : next, paragraphs, { event });
  }

  /** Another place, where a part of the way is done; `opened` tells of the key to it. */
  function travel(game: Game): { game: Game; opened: string; told: string } {
    const { story } = game;
    if (story.places >= LAST_PLACE) return { game, opened: '', told: '' };
    const places = story.places + 1;
    const isLast = places === LAST_PLACE;
    const { realm = '', sequel = 0 } = story;
    const [, ...ahead] = texts.quests[story.genre as QuestGenre].places;
    const own = Object.hasOwn(texts.realms, realm) ? texts.realms[realm as Realm].places : undefined;
    const way = own && sequel % 2 ? texts.elsewhere : (own ?? ahead);
    const location = aheadOf(story)?.[story.places] ?? toLocation(way[story.places]!);
    const moved = count({ ...game, location, story: { ...story, places } }, 'arrived');
    const key = isLast && findItem(game, 'key');
    const used = key || (isHurt(game) && findItem(game, 'consumable'));
    const opened = key ? mention(texts.opens, { item: key.name }) : '';
    const told = join(
      used && !key ? mention(texts.shares, { item: used.name }) : '',
      fill(choose(texts.arrives), { place: location.name, about: location.description }),
      isLast
        ? mention(texts.recalls.home, { home: knownOf(story).home })
        : mention(texts.recalls.ally, { ally: sequel && allies.length ? choose(allies) : allies[0] }),
    );
    if (!used) return { game: moved, opened, told };
    return { game: spend(key ? moved : count(heal(moved, CURE), 'fed'), used), opened, told };
  }

  const endingOf = (goal: string) => (Object.hasOwn(texts.ends, goal) ? fill(texts.ends[goal]!) : '');

  function tellReached(goal: string): string {
    const ending = endingOf(goal);
    return ending ? `${ending}\n${fill(texts.done, { goal })}` : mention(texts.reached, { goal });
  }

  function end(game: Game, paragraphs: string[], line: string, more: Partial<Answer>): Answer {
    const { scene: _scene, ...story } = game.story;
    return tell({ ...game, story }, paragraphs, line, more);
  }

  function win(game: Game, happened: string, goal: string, event: Answer['event']): Answer {
    const known = knownOf(game.story);
    const tool = game.items?.findLast(({ type }) => type === 'equipment')?.name;
    const keep = (kind: keyof Memories, name: string | undefined) =>
      mention(texts.keeps[kind], { [kind]: name });
    const ally = keep('ally', allies[0]);
    const home = keep('home', known.home);
    const kept = known.words
      ? join(keep('words', known.words), home, ally || keep('item', tool))
      : join(keep('item', tool), ally || home);
    const [usual, lines] = [0, 1].map((part) => texts.won.map((told) => told[part]!)) as [string[], string[]];
    const ending = endingOf(goal) || mention(usual, { goal });
    const more = { status: 'cleared', event };
    return end(count(game, 'won'), [happened, ending, kept], sayOwn('won', lines), more);
  }

  function lose(game: Game, happened: string, event: Answer['event']): Answer {
    const { mainGoal } = game.goals!;
    const goals = { ...game.goals!, mainGoal: { ...mainGoal, status: 'failed' as const } };
    const [told, lines] = [0, 1].map((part) => texts.lost.map((each) => each[part]!)) as [string[], string[]];
    const more = { status: 'gameover', event };
    return end({ ...game, goals }, [happened, fill(choose(told))], sayOwn('lost', lines), more);
  }

  /** What comes of a deed: with luck a step towards the goal, or its end. */
  function goOn(
    game: Game,
    outcome: string,
    { before, way, deed, isLost }: { before?: string; way?: Way; deed: Deed; isLost?: boolean },
  ): Answer {
    const event = { type: EVENTS[deed] ?? 'exploration', description: outcome };
    const happened = [before, outcome].filter(Boolean).join('\n');
    if (game.player.hp === 0) return lose(game, happened, event);
    if (isLost) return lead(game, [happened], { event });
    const { game: onTheWay, reached } = advance(game, way?.isBold);
    if (reached?.type === 'main') return win(onTheWay, happened, reached.title, event);
    const isDue = reached || (!game.goals!.subGoals.length && game.story.step % 3 === 0);
    if (!isDue) return lead(onTheWay, [happened], { to: way?.to, event });
    const { game: there, opened, told } = travel(onTheWay);
    if (!reached) return lead(there, [happened, join(opened, told)], { event });
    const recalled = mention(texts.recalls.words, { words: words.findLast((each) => !isHeard(each)) });
    // What was locked up to now is told to be open after the key was used.
    const done = [opened, tellReached(reached.title), recalled].filter(Boolean).join('\n');
    return lead(there, [happened, done, told], { event, isQuoted: !!recalled });
  }

  return { isOwn, checkOf, waysOf, findWays, findNext, tell, face, lead, goOn };
}
