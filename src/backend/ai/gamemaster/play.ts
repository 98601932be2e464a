import { DEFAULT_RPG_GAME_STATE } from '@/constants/rpg';
import { resolveCheck, rollD20 } from '@/rules/rpg/dice';
import type { RPGCheck, RPGGameState, RPGStory, RPGTurn } from '@/rules/rpg/gameState';
import { mergeRPGInitialState } from '@/rules/rpg/savedGame';

import type { Phrasebook } from '../companion/phrasebook';
import type { AdventureScene } from '../companion/scene';
import { talk } from '../companion/talk';
import { findScene, hashOf, toldOf } from './course';
import { advance, change, find, findItem, isHurt, learn, spend } from './game';
import { findChoice, isSaid, readDeed, readRoll } from './hear';
import { isSceneId, SCENES, type Deed, type SceneId, type Way } from './plot';
import { questGenreOf, toGoals, toLocation, toQuest } from './quests';
import { findStat, USUAL_STATS } from './stats';
import type { GameMasterTexts, QuestGenre, Realm, Told, WayTexts } from './texts';

/** A strong stat reaches it four times in five, a weak one every second time. */
const DIFFICULTY = 8;

const LEARNED = { way: 20, passed: 35, missed: 10 };
/** In percent of what the player can take. */
const WOUND = { usual: 15, critical: 25 };
const CURE = 30;

/** From here on the player is offered what does them good. */
const IS_WEAK = 60;

/** Who speaks when even the character's name may not be said. */
const NOBODY = 'KOVANI';

/** Of the places that a quest leads to. */
const LAST_PLACE = 2;

type Game = RPGGameState & { story: RPGStory };

/** As a model's answer, with a line for the log. */
type Answer = RPGTurn & { event?: { type: string; description: string } };

const EVENTS: Partial<Record<Deed, string>> = { fight: 'combat', talk: 'dialogue' };

/** Leads an adventure where there is no language model. Where it stands is in the game that it gives back. */
export function playAdventure(texts: GameMasterTexts, book: Phrasebook, scene: AdventureScene): Answer {
  const { role, romance, setting, messages, now, isPlain } = scene;
  const message = messages.at(-1)!.content.normalize('NFC').trim();
  const said = messages
    .filter(({ role: speaker }) => speaker === 'assistant')
    .map(({ content }) => content)
    .join('\n');
  const seed = hashOf(role.name);
  const speaker = isPlain ? NOBODY : role.name;

  const fill = (text: string, names: Record<string, string | number> = {}) =>
    text.replace(/\{(\w+)\}/g, (_place, name: string) => String(name === 'me' ? speaker : names[name]));
  /** The one that was heard longest ago, or never; the words beside its names tell. */
  const choose = <Line extends string | Told>(lines: Line[]): Line => {
    const heardAt = (line: Line) => {
      const parts = (typeof line === 'string' ? line : line[0]).split(/\{\w+\}/).map((part) => part.trim());
      return Math.min(...parts.filter((part) => part.length > 2).map((part) => said.lastIndexOf(part)));
    };
    return lines.reduce((best, line) => (heardAt(line) < heardAt(best) ? line : best));
  };
  /** Names of the user's own are left out where they may not be said. */
  const mention = (lines: string[], names: Record<string, string>) =>
    isPlain ? '' : fill(choose(lines), names);

  /** A love story goes on among friends, when they are such now. */
  function suit({ scene: faced, ...story }: RPGStory): RPGStory {
    const isOpen = isSceneId(faced) && (romance || SCENES[faced].genres?.[0] !== 'romance');
    return { ...story, genre: questGenreOf(story.genre, romance), ...(isOpen && { scene: faced }) };
  }

  function begin(given: RPGGameState): Game {
    const genre = questGenreOf(given.rpgGenre, romance);
    const quest = toQuest(texts.quests[genre]);
    const { customStats } = given.player;
    const realm = setting?.realm;
    return {
      ...given,
      player: { ...given.player, customStats: Object.keys(customStats).length ? customStats : USUAL_STATS },
      goals: given.goals ?? (setting ? toGoals(texts.goals[genre]) : quest.goals),
      location: given.location ?? setting?.location ?? quest.location,
      items: given.items ?? setting?.items ?? quest.items,
      story: suit(given.story ?? { genre, ...(realm && { realm }), told: '', step: 0, places: 0 }),
    };
  }

  const checkOf = (id: SceneId, { player }: Game): RPGCheck | undefined => {
    const { check } = SCENES[id];
    if (!check) return undefined;
    const [, , [label]] = texts.scenes[id];
    return { stat: findStat(check, player.customStats), label: fill(label), difficulty: DIFFICULTY };
  };

  const waysOf = (id: SceneId) => texts.scenes[id].slice(2) as WayTexts[];

  /** What the player can do now. */
  function offer(game: Game): Pick<RPGTurn, 'choices' | 'pendingCheck'> {
    const { story } = game;
    if (!isSceneId(story.scene)) return { choices: nextStories(game).map(({ label }) => label) };
    const pendingCheck = checkOf(story.scene, game);
    if (pendingCheck) return { pendingCheck };
    const cure = !isPlain && isHurt(game, IS_WEAK) && findItem(game, 'consumable');
    const choices = waysOf(story.scene).map(([label]) => fill(label));
    return { choices: cure ? [...choices, fill(texts.take, { item: cure.name })] : choices };
  }

  const tell = (game: Game, paragraphs: string[], line: string, more: Partial<Answer> = {}): Answer => ({
    narration: paragraphs.filter(Boolean).join('\n\n'),
    characterDialogue: line,
    gameState: game,
    status: 'playing',
    ...offer(game),
    ...more,
  });

  /** Goes on to what comes next. */
  function lead(
    game: Game,
    paragraphs: string[],
    { to, event }: { to?: string; event?: Answer['event'] } = {},
  ) {
    const { story } = game;
    const id = findScene(game, to, seed);
    const [narration, line] = texts.scenes[id];
    const told = [...toldOf(story).filter((other) => other !== id), id].join(' ');
    const next = { ...game, story: { ...story, scene: id, told, step: story.step + 1, isWaiting: false } };
    const { hurts } = SCENES[id];
    // Nobody is lost to a scratch.
    const hurt = hurts && isHurt(next, IS_WEAK) ? next : change(next, -(hurts ?? 0));
    return tell(hurt, [...paragraphs, fill(narration)], fill(line), { event });
  }

  const realmOf = ({ realm = '' }: RPGStory) =>
    Object.hasOwn(texts.realms, realm) ? texts.realms[realm as Realm] : undefined;

  /** Another place, where a part of the way is done. */
  function travel(game: Game): { game: Game; told: string } {
    const { story } = game;
    if (story.places >= LAST_PLACE) return { game, told: '' };
    const places = story.places + 1;
    const [, ...ahead] = texts.quests[story.genre as QuestGenre].places;
    const location = toLocation((realmOf(story) ?? { places: ahead }).places[story.places]!);
    const arrival = fill(choose(texts.arrives), { place: location.name, about: location.description });
    const moved = { ...game, location, story: { ...story, places } };
    const food = isHurt(game) && findItem(game, 'consumable');
    const key = places === LAST_PLACE && findItem(game, 'key');
    const used = key || food;
    if (!used) return { game: moved, told: arrival };
    const told = [arrival, mention(key ? texts.opens : texts.shares, { item: used.name })];
    const after = spend(key ? moved : change(moved, CURE), used);
    return { game: { ...moved, ...after }, told: told.filter(Boolean).join(book.space) };
  }

  function end(game: Game, paragraphs: string[], [narration, line]: Told, more: Partial<Answer>) {
    const { scene: _scene, ...story } = game.story;
    return tell({ ...game, story }, [...paragraphs, narration], line, more);
  }

  function tellReached(goal: string): string {
    const ending = Object.hasOwn(texts.ends, goal) && texts.ends[goal];
    if (ending) return fill(`${ending}\n${texts.done}`, { goal });
    return mention(texts.reached, { goal });
  }

  /** What comes of a deed: with luck a step towards the goal, or its end. */
  function goOn(
    game: Game,
    outcome: string,
    { before = '', way, deed, isLost = false }: { before?: string; way?: Way; deed: Deed; isLost?: boolean },
  ): Answer {
    const event = { type: EVENTS[deed] ?? 'exploration', description: outcome };
    const happened = [before, outcome].filter(Boolean).join('\n');
    if (game.player.hp === 0) {
      const { mainGoal } = game.goals!;
      const lost = {
        ...game,
        goals: { ...game.goals!, mainGoal: { ...mainGoal, status: 'failed' as const } },
      };
      const [narration, line] = choose(texts.lost);
      return end(lost, [happened], [fill(narration), fill(line)], { status: 'gameover', event });
    }
    if (isLost) return lead(game, [happened], { event });
    const { game: after, reached } = advance(game, way?.isBold);
    const onTheWay = { ...game, ...after };
    if (reached?.type === 'main') {
      const [narration, line] = choose(texts.won);
      const own = Object.hasOwn(texts.ends, reached.title) && texts.ends[reached.title];
      const ending = own || (isPlain ? '' : narration);
      const told: Told = [fill(ending, { goal: reached.title }), fill(line)];
      return end(onTheWay, [happened], told, { status: 'cleared', event });
    }
    const isDue = reached || (!game.goals!.subGoals.length && game.story.step % 3 === 0);
    if (!isDue) return lead(onTheWay, [happened], { to: way?.to, event });
    const { game: there, told } = travel(onTheWay);
    const done = reached ? tellReached(reached.title) : '';
    return lead(there, [happened, done, told], { event });
  }

  /** Whoever has said something else, which was answered with `instead`, reads which way it goes. */
  function take(game: Game, index: number, instead?: string): Answer {
    const id = game.story.scene as SceneId;
    const way: Way = SCENES[id].ways![index]!;
    const [label, outcome, found] = waysOf(id)[index]!;
    const before = instead === undefined ? '' : [instead, `• ${fill(label)}`].filter(Boolean).join('\n');
    let after: RPGGameState = change(game, (way.heals ?? 0) - (way.hurts ?? 0));
    if (way.spends) after = spend(after, findItem(after, 'consumable'));
    if (way.finds) after = find(after, way.finds, fill(found!));
    after = learn(after, LEARNED.way);
    return goOn({ ...game, ...after }, fill(outcome), { before, way, deed: way.deed });
  }

  function decide(game: Game, roll: number, before = ''): Answer {
    const id = game.story.scene as SceneId;
    const [[, passed, missed]] = waysOf(id) as [WayTexts];
    const { success, critical } = resolveCheck(checkOf(id, game)!, game.player, roll);
    const deed = SCENES[id].check!;
    const outcome = fill(success ? passed : missed!);
    if (success) {
      const learned = learn(critical ? change(game, CURE) : game, LEARNED.passed);
      return goOn(learned, outcome, { before, deed });
    }
    const hurt = change(game, -(critical ? WOUND.critical : WOUND.usual));
    return goOn(learn(hurt, LEARNED.missed), outcome, { before, deed, isLost: true });
  }

  /** What can follow an end. */
  function nextStories({ story, player }: Game): { genre: QuestGenre; label: string; isAgain?: boolean }[] {
    const genres = (Object.keys(texts.quests) as QuestGenre[]).filter(
      (genre) => romance || genre !== 'romance',
    );
    const place = genres.indexOf(story.genre as QuestGenre);
    const [one, other] = [1, 2].map((steps) => genres[(place + steps) % genres.length]!) as [
      QuestGenre,
      QuestGenre,
    ];
    const begins = (genre: QuestGenre) => ({
      genre,
      label: fill(texts.next, { goal: texts.quests[genre].goals[0]![0] }),
    });
    if (player.hp > 0) return [begins(one), begins(other)];
    return [{ genre: story.genre as QuestGenre, label: texts.again, isAgain: true }, begins(one)];
  }

  function beginNext(game: Game): Answer {
    const stories = nextStories(game);
    const labels = stories.map(({ label }) => label);
    const { genre, isAgain } = stories[findChoice(labels, message) ?? 0]!;
    const { mainGoal, subGoals } = game.goals!;
    const renew = <Goal extends typeof mainGoal>(goal: Goal): Goal => ({
      ...goal,
      status: 'pending',
      progress: 0,
    });
    const quest = toQuest(texts.quests[genre]);
    const player = { ...game.player, hp: game.player.maxHp };
    const { told, realm, places } = game.story;
    const story = { genre, told, step: 0, places: 0, ...(isAgain && { places, ...(realm && { realm }) }) };
    if (isAgain) {
      const goals = { mainGoal: renew(mainGoal), subGoals: subGoals.map(renew) };
      return lead({ ...game, player, goals, story }, [fill(choose(texts.sets))]);
    }
    const { goals, location, initialStory } = quest;
    // What opened a door of the last story opens none here.
    const items = [...(game.items ?? []).filter(({ type }) => type !== 'key'), ...quest.items];
    return lead({ ...game, player, party: [], goals, location, items, story }, [initialStory]);
  }

  function cure(game: Game, isAsked: boolean): Answer | undefined {
    const item = findItem(game, 'consumable');
    if (!item || !isHurt(game)) return undefined;
    // Whatever else is in the bag stays there.
    if (!isAsked && findChoice([item.name], message) === undefined) return undefined;
    const [narration, line] = choose(texts.taken);
    const told = fill(narration, { item: isPlain ? '…' : item.name });
    return tell({ ...game, ...spend(change(game, CURE), item) }, [told], fill(line), {
      event: { type: 'exploration', description: told },
    });
  }

  const answerTalk = () =>
    talk(book, { kind: 'talk', language: scene.language, role, messages, isTold: false, now });

  const given = scene.state ?? mergeRPGInitialState({ player: DEFAULT_RPG_GAME_STATE.player });
  const isSpoken = isSaid(texts, book, message);
  const game = begin(given);
  const { story } = game;
  if (!isSceneId(story.scene)) {
    const isAtEnd = !game.player.hp || ['completed', 'failed'].includes(game.goals!.mainGoal.status);
    if (isSpoken) {
      const pause = fill(choose(texts.talks));
      return isAtEnd
        ? tell(game, [pause], answerTalk())
        : { ...lead(game, [pause]), characterDialogue: answerTalk() };
    }
    if (isAtEnd) return beginNext(game);
    // Whoever has set nothing hears what it is all about.
    const isSet = given.goals || setting;
    const usual = isSet ? choose(texts.sets) : texts.quests[story.genre as QuestGenre].story;
    const beginning = Object.hasOwn(texts.starts, message) ? texts.starts[message]! : usual;
    return lead(game, [fill(beginning)]);
  }

  const converse = () => tell(game, [fill(choose(texts.talks))], answerTalk());
  const roll = readRoll(message);
  if (SCENES[story.scene].check) {
    if (roll) return decide(game, roll);
    if (isSpoken) return converse();
    if (story.isWaiting) {
      const thrown = rollD20();
      return decide(game, thrown, fill(texts.rolls, { roll: thrown }));
    }
    const [narration, line] = choose(texts.waits);
    return tell({ ...game, story: { ...story, isWaiting: true } }, [fill(narration)], fill(line));
  }

  const choices = offer(game).choices!;
  // Another tab may have thrown the dice already.
  if (roll || (isSpoken && !choices.includes(message))) return converse();
  const chosen = findChoice(choices, message);
  if (chosen !== undefined && chosen < 2) return take(game, chosen);
  const cured = cure(game, chosen === 2);
  if (cured) return cured;
  const deed = readDeed(texts, message);
  const fitting = SCENES[story.scene].ways!.findIndex((way) => way.deed === deed);
  if (fitting >= 0) return take(game, fitting, '');
  return take(game, 0, fill(choose(deed ? texts.tries[deed] : texts.shrugs)));
}
