import { DEFAULT_RPG_GAME_STATE } from '@/constants/rpg';
import { resolveCheck } from '@/rules/rpg/dice';
import { mergeRPGInitialState } from '@/rules/rpg/savedGame';

import type { Book } from '../companion/book';
import { retell } from '../companion/life';
import { asksOn } from '../companion/lines';
import type { Line } from '../companion/phrasebook';
import type { AdventureScene } from '../companion/scene';
import { talk } from '../companion/talk';
import { hashOf, toldOf } from './course';
import { find, findItem, heal, hurt, isHurt, learn, riskOf, scratch, spend, type Game } from './game';
import { findChoice, findNamed, isSaid, readDeed, readRoll } from './hear';
import { isSceneId, SCENES, type SceneId, type Way } from './plot';
import { beginNext, complete } from './stories';
import { count } from './stats';
import { createTeller } from './teller';
import { createTelling, CURE, type Answer } from './telling';
import type { GameMasterTexts, QuestGenre, WayTexts } from './texts';

const LEARNED = { way: 20, passed: 35, missed: 10 };

/** Leads an adventure where there is no language model. Where it stands is in the game that it gives back. */
export function playAdventure(texts: GameMasterTexts, book: Book, scene: AdventureScene): Answer {
  const { role, language, messages, now, isPlain, setUp, firstChoices = [] } = scene;
  const message = messages.at(-1)!.content.normalize('NFC').trim();
  const given = scene.state ?? mergeRPGInitialState({ player: DEFAULT_RPG_GAME_STATE.player });
  const { seed = hashOf(`${role.name}${now}`), sequel = 0 } = given.story ?? {};
  const teller = createTeller(scene, seed + sequel);
  const { fill, choose, speak, mention, isHeard } = teller;
  const telling = createTelling(texts, book, scene, given, teller);
  const { isOwn, checkOf, waysOf, findWays, findNext, tell, face, lead, goOn } = telling;

  /** Whoever has said something else, which was answered with `instead`, reads which way it goes. */
  function take(game: Game, index: number, instead?: string): Answer {
    const id = game.story.scene as SceneId;
    const way: Way = SCENES[id].ways![index]!;
    const [label, outcome, found] = waysOf(id)[index]!;
    const before = instead === undefined ? '' : [instead, `• ${fill(label)}`].filter(Boolean).join('\n');
    let after = way.hurts ? scratch(game, way.hurts) : way.heals ? heal(game, way.heals) : game;
    if (way.spends) after = spend(after, findItem(after, 'consumable'));
    if (way.finds) after = find(after, way.finds, fill(found!));
    return goOn(learn(after, LEARNED.way), fill(outcome), { before, way, deed: way.deed });
  }

  function decide(game: Game, roll: number): Answer {
    const id = game.story.scene as SceneId;
    const [[, passed, missed]] = waysOf(id) as [WayTexts];
    const { success, critical } = resolveCheck(checkOf(id, game)!, game.player, roll);
    const deed = SCENES[id].check!;
    if (success) {
      const tool = game.items?.find(({ type, name }) => type === 'equipment' && !isHeard(name));
      const told = [fill(passed), mention(texts.recalls.item, { item: tool?.name })];
      const after = learn(critical ? heal(game, CURE) : game, LEARNED.passed);
      return goOn(after, told.filter(Boolean).join('\n'), { deed });
    }
    const story = { ...game.story, misses: (game.story.misses ?? 0) + 1 };
    const after = count(hurt({ ...game, story }, riskOf(game).cost), 'missed');
    return goOn(learn(after, LEARNED.missed), fill(missed!), { deed, isLost: true });
  }

  function cure(game: Game, isAsked: boolean): Answer | undefined {
    const item = findItem(game, 'consumable');
    if (!item || !isHurt(game)) return undefined;
    // Whatever else is in the bag stays there.
    if (!isAsked && findChoice([item.name], message) === undefined) return undefined;
    const [narration, line] = choose(texts.taken);
    const told = fill(narration, { item: isPlain ? '…' : item.name });
    return tell(count(spend(heal(game, CURE), item), 'fed'), [told], speak(line), {
      event: { type: 'exploration', description: told },
    });
  }

  const isSpoken = isSaid(texts, book, message);
  /** Under way the character speaks of nothing else, and afterwards it was there, too. */
  function answerTalk(): string {
    const isOver = !!given.story && !given.story.scene;
    const after = (given.player.hp ? texts.lingers : texts.lost).map(([, line]) => speak(line));
    const unsaid = texts.wonders.map((line) => speak(line)).filter((line) => !isHeard(line));
    const { sayings } = book;
    const withoutQuestions = (line: Line): Line => (asksOn(line) ? '' : line);
    const answers = isOver ? book.answers : retell(book.answers, withoutQuestions);
    const wondering = unsaid.length && !isOver ? unsaid : sayings.wondering;
    const underWay = !isOver && {
      suited: { ...retell(book.suited, withoutQuestions), askview: wondering, askworld: wondering },
    };
    const ownBook: Book = {
      ...book,
      ...underWay,
      answers: {
        ...answers,
        ...(isOver
          ? { happy: after, proud: after }
          : { opinion: wondering, explain: wondering, yourday: wondering, canyou: wondering }),
      },
      sayings: { ...sayings, wondering, tips: {}, ...(!isOver && { myself: wondering }) },
    };
    // The opening line tells the story; the character hasn't said it.
    const speaker = { ...role, openingLine: '' };
    return talk(ownBook, { kind: 'talk', language, role: speaker, messages, isTold: false, now });
  }
  const converse = (game: Game, more?: Partial<Answer>) =>
    tell(game, [fill(choose(texts.talks))], answerTalk(), more);

  const open = (game: Game, opening: string) =>
    lead(game, [opening], { event: { type: 'exploration', description: opening } });

  function begin(game: Game): Answer {
    if (isSpoken && !firstChoices.includes(message)) {
      return converse(game, { gameState: given, choices: firstChoices });
    }
    const chosen = firstChoices[findChoice(firstChoices, message) ?? -1] ?? message;
    // Whoever has set nothing hears what it is all about.
    const isSet = given.goals || scene.setting;
    const usual = isSet ? choose(texts.sets) : texts.quests[game.story.genre as QuestGenre].story;
    return open(game, fill(Object.hasOwn(texts.starts, chosen) ? texts.starts[chosen]! : usual));
  }

  /** The next story begins when it is chosen. Until then nothing has to be done any more. */
  function linger(game: Game): Answer {
    const stories = findNext(game);
    const labels = stories.map(({ label }) => label);
    const chosen = stories[findNamed(labels, message) ?? -1];
    if (chosen) {
      const next = beginNext(game, chosen, texts, teller, { isOwn, companions: setUp?.party });
      return open(next.game, next.opening);
    }
    if (!game.player.hp) return converse(game);
    const [narration, line] = choose(texts.lingers);
    const isDone = !isSpoken && readDeed(texts, message) !== undefined;
    return tell(game, [fill(narration)], isDone ? speak(line) : answerTalk());
  }

  const game = complete(given, texts, scene, seed);
  const { scene: id, told, step } = game.story;
  if (!isSceneId(id)) {
    const isOver = !game.player.hp || ['completed', 'failed'].includes(game.goals!.mainGoal.status);
    return isOver ? linger(game) : begin(game);
  }

  const isCheck = !!SCENES[id].check;
  const ways = isCheck ? [] : findWays(game);
  const choices = ways.map(({ label }) => label);
  const roll = readRoll(message);
  if (isCheck && roll) return decide(game, roll);
  if (!choices.includes(message)) {
    const last = toldOf({ told }).at(-2);
    const past = step > 1 && isSceneId(last) ? waysOf(last).map(([label]) => fill(label)) : firstChoices;
    // Another tab has chosen, or thrown the dice, in the same moment. The story has gone on from there.
    if (past.includes(message)) return face(game, []);
    if (roll || isSpoken) return converse(game);
  }
  const way = ways[findChoice(choices, message) ?? -1];
  if (way?.index !== undefined) return take(game, way.index);
  const cured = cure(game, !!way);
  if (cured) return cured;
  if (isCheck) {
    const [narration, line] = choose(texts.waits);
    return tell(game, [fill(narration)], speak(line), { isVain: true });
  }
  const deed = readDeed(texts, message);
  const findWay = (fits: (way: Way) => boolean) =>
    ways.find(({ index }) => index !== undefined && fits(SCENES[id].ways![index]!));
  // Nobody loses anything by what they haven't chosen, nor is hurt where another way would do.
  const isMild = ({ hurts, spends }: Way) => !hurts && !spends;
  const fitting =
    findWay((each) => each.deed === deed && isMild(each)) ??
    findWay((each) => each.deed === deed && !each.spends);
  if (fitting) return take(game, fitting.index!, '');
  const mild = findWay(isMild) ?? ways[0]!;
  return take(game, mild.index!, fill(choose(deed ? texts.tries[deed] : texts.shrugs)));
}
