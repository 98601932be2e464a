import type { LanguageCode } from '@/constants/languages';
import { loadLanguage } from '@/i18n';
import { nameOccupation } from '@/rules/characters/occupations';
import { loadCharacterTexts } from '@/content/characterInstructions';
import { JAPANESE_GREETINGS } from '@/content/characterInstructions/builder';
import type { CharacterTexts } from '@/content/characterInstructions/texts';
import { loadWishWords } from '@/content/wishes';
import { findTold } from '@/content/wishes/findName';
import { readWish } from '@/content/wishes/readWish';
import type { WishWords } from '@/content/wishes/words';
import type { CharacterAnswers } from '@/rules/characters/functions';
import type { RPGElements, RPGGoals } from '@/rules/rpg/setUp';
import { speaksOfMinor } from '@/rules/safety/minorSigns';

import { packItems } from '../../seed/characters/quest';
import { loadGoals, loadQuest } from '../gamemaster/quests';
import { LONGEST, shorten } from './lengths';
import { loadAuthor } from './load';
import type { AuthorTexts, PersonalityType, Tone, Trade, World, WorldTexts } from './texts';

/** What somebody has asked for, and whether it may be a love story. */
export interface Wish {
  answers: CharacterAnswers;
  language: LanguageCode;
  romance: boolean;
}

const pick = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)]!;

/** Their owners change little about anybody, so they suit whoever has wished for nothing else. */
const MILD: PersonalityType[] = ['cool', 'gentle', 'intellectual', 'mature'];
/** Nobody like that begins with a hearty hello. */
const RESERVED: PersonalityType[] = ['tsundere', 'kuudere', 'shy'];
/** Where those are at home of whom nothing else is known. */
const HOMES: Partial<Record<Trade, World>> = {
  astronaut: 'stars',
  pirate: 'ship',
  vampire: 'night',
  knight: 'castle',
  wizard: 'castle',
  detective: 'city',
};

/** Their names may come from other worlds. */
const FANTASTIC: Trade[] = ['knight', 'wizard', 'vampire', 'pirate', 'astronaut'];

/** Nothing in them can make a character a minor. */
const sentencesOf = (text = '') =>
  text
    .split(/(?<=[.!?؟…])\s+|(?<=[。！？])|\n+/)
    .map((sentence) => sentence.trim())
    .filter((sentence) => sentence && !speaksOfMinor(sentence));

/** The one of a table that the text speaks of first. */
function findSaid<Id extends string>(
  table: Record<Id, readonly [RegExp, ...unknown[]]>,
  text: string,
): Id | undefined {
  const places = (Object.keys(table) as Id[])
    .map((id) => ({ id, at: text.search(table[id][0]) }))
    .filter(({ at }) => at >= 0);
  return places.sort((one, other) => one.at - other.at)[0]?.id;
}

const isIn = <Id extends string>(table: Record<Id, unknown>, id: string | undefined): id is Id =>
  id !== undefined && Object.hasOwn(table, id);

/** A sentence by itself, as it would stand in a book. */
const finish = (sentence: string, { stop }: AuthorTexts) =>
  sentence.charAt(0).toUpperCase() +
  sentence.slice(1) +
  (/[.!?。！？؟…”"»」）)]$/.test(sentence) ? '' : stop);

/** Says nothing but the name. */
const isNaming = (words: WishWords, sentence: string) =>
  !!findTold(words, sentence) && sentence.replace(words.named, '').replace(/[^\p{L}]/gu, '').length < 4;

/** Parts what describes the character from what the users tell of their own part. */
function readAnswers(texts: AuthorTexts, words: WishWords, answers: CharacterAnswers) {
  const [looks, nature] = [sentencesOf(answers.appearance), sentencesOf(answers.personality)];
  const about = [...nature, ...looks].filter((sentence) => !texts.own.test(sentence));
  const own = [...nature, ...looks].filter((sentence) => texts.own.test(sentence));
  // All of it may be told as "my …".
  const who = about.length ? about : own;
  const join = (sentences: string[]) =>
    sentences.map((sentence) => finish(sentence, texts)).join(texts.space);
  const isNoName = (word: string) => !!findSaid(texts.types, word) || !!findSaid(texts.trades, word);
  const { name, isSenior } = readWish(words, [...nature, ...looks].join('\n'), isNoName);
  return {
    name: answers.name?.trim() || (name && !speaksOfMinor(name) ? name : undefined),
    looks: looks.join('\n'),
    /** Their own words say it better. */
    isAgeTold: isSenior,
    /** They have told how the character is, and need nobody to add to it. */
    isDrawn: nature.join('').length > (texts.space ? 80 : 30),
    life: join(about.filter((sentence) => !isNaming(words, sentence))),
    between: join([...own, ...sentencesOf(answers.relationship)]),
    words: [answers.occupation, ...who].join(' '),
  };
}

function inventName(
  texts: AuthorTexts,
  { names }: CharacterTexts,
  { gender, ageGroup }: CharacterAnswers,
  trade: Trade | undefined,
): string {
  const kind = gender === 'female' || gender === 'male' ? gender : 'other';
  const own = texts.names?.[kind]?.split(' ');
  if (kind === 'other') return pick(own ?? names.neutral.lines.flat());
  const [modern, classic, fantastic] = Object.values(names[kind].styles);
  if (trade && FANTASTIC.includes(trade)) return pick(fantastic!);
  return pick(own ?? (ageGroup === 'senior' ? classic : modern)!);
}

/** Takes what fits, the more important first, and gives it in the order of the parts. */
function fitParts(parts: { text: string; rank: number }[]): string {
  let left = LONGEST.personality;
  const fitting = new Set(
    [...parts]
      .sort((one, other) => one.rank - other.rank)
      .filter(({ text }) => {
        const isFitting = !!text && text.length + 2 <= left;
        if (isFitting) left -= text.length + 2;
        return isFitting;
      }),
  );
  return parts
    .filter((part) => fitting.has(part))
    .map(({ text }) => text)
    .join('\n\n');
}

/** The line as somebody of this tone says it. */
function speak(line: string, isPolite: boolean, isDialect: boolean): string {
  return line.replace(/\[([^\]]*)\]/g, (_all, ways: string) => {
    const [plain = '', polite, dialect] = ways.split('|');
    return (isDialect ? dialect : isPolite ? polite : plain) ?? plain;
  });
}

/** A place that only the user's words describe. They are its name, too, where they can be one. */
export function describePlace({ anywhere, own, space }: AuthorTexts, told: string): RPGElements['location'] {
  const title = (sentencesOf(told)[0] ?? '').replace(/[.。…]+$/, '');
  const isName = title.length > 0 && title.length <= (space ? 45 : 20) && !own.test(title);
  return { name: isName ? title : anywhere.name, description: shorten(told, LONGEST.place) };
}

interface Stage extends Omit<RPGElements, 'choices'>, Partial<Pick<WorldTexts, 'choices'>> {
  /** What the first line begins with, and what it asks. */
  begins: string;
  ask: string;
}

/** Where an adventure begins: where the user wants it to, where the character is at home, or where the quest does. */
async function setStage(
  texts: AuthorTexts,
  { answers: { storySetting, rpgGenre, occupation }, language, romance }: Wish,
  personality: string,
): Promise<Stage> {
  const setting = sentencesOf(storySetting).join(texts.space);
  const { worlds, trades, anywhere } = texts;
  const findWorld = (text: string) =>
    (Object.keys(worlds) as World[]).find((id) => worlds[id].says.test(text));
  const home = isIn(trades, occupation) ? HOMES[occupation] : undefined;
  const world = findWorld(setting) ?? findWorld(personality) ?? home;
  if (world) {
    const { place, items, story, ask, choices } = worlds[world];
    const [name, description] = place;
    const location = { name, description };
    return {
      begins: setting || description,
      location,
      items: packItems(items),
      initialStory: story,
      ask,
      choices,
    };
  }
  const { ask, name: nowhere, story } = anywhere;
  if (!storySetting?.trim()) {
    const { location, items, initialStory } = await loadQuest(language, rpgGenre, romance);
    const { name, description } = location;
    const begins = [name + texts.stop, description].join(texts.space);
    return { begins, location: { name, description }, items, initialStory, ask };
  }
  const begins = setting || sentencesOf(story)[0]!;
  const location = setting
    ? describePlace(texts, setting)
    : { name: nowhere, description: shorten(begins, LONGEST.place) };
  return { begins, location, items: packItems(anywhere.items), initialStory: story, ask };
}

export interface Profile {
  name: string;
  personality: string;
  openingDialogue: string;
  /** What the picture shows, without a style. */
  avatarPrompt: string;
}

/** Writes whom the user has wished for. Their words lead; what is added belongs to the picked options. */
export async function writeProfile(wish: Wish): Promise<Profile> {
  const { answers, language } = wish;
  const [texts, characterTexts, wishWords] = await Promise.all([
    loadAuthor(language),
    loadCharacterTexts(language),
    loadWishWords(language),
  ]);
  const { types, tones, trades, quotes } = texts;
  const { gender, conversationMode: mode } = answers;
  const {
    name: given,
    looks,
    life,
    between,
    words,
    isDrawn,
    isAgeTold,
  } = readAnswers(texts, wishWords, answers);

  const saidTrade = findSaid(trades, words);
  const isNobody = !life && !between && !answers.occupation;
  const usual = answers.ageGroup === 'college' ? 'student' : pick(Object.keys(trades) as Trade[]);
  const trade = isIn(trades, answers.occupation)
    ? answers.occupation
    : (saidTrade ?? (isNobody ? usual : undefined));
  const wishedType = isIn(types, answers.personalityType) ? answers.personalityType : findSaid(types, words);
  const type = wishedType ?? pick(MILD);
  const tone: Tone | undefined = isIn(tones, answers.tone) ? answers.tone : findSaid(tones, words);

  const name = shorten(given ?? inventName(texts, characterTexts, answers, trade), LONGEST.name);
  // Where all that is told is about the two, it may be as long as a life.
  const told = shorten(between, Math.max(LONGEST.between, 700 - life.length)).replaceAll('\n', ' ');
  const quoted = quotes.reduce((text, sign) => text.replaceAll(sign.trim(), "'"), told);
  const isTold = !!trade && life !== '' && findSaid(trades, life) !== undefined;
  const both = { text: quoted && texts.between.replace('{words}', () => quoted), rank: 1 };
  const personality = fitParts([
    ...(life ? [] : [both]),
    { text: shorten(life, LONGEST.personality - 2), rank: 0 },
    { text: trade && !isTold ? trades[trade][1] : '', rank: 4 },
    { text: wishedType || !isDrawn ? types[type][1] : '', rank: 2 },
    { text: tone ? tones[tone][1] : '', rank: 3 },
    { text: !isAgeTold && isIn(texts.ages, answers.ageGroup) ? texts.ages[answers.ageGroup] : '', rank: 5 },
    ...(life ? [both] : []),
  ]);

  async function open(): Promise<string> {
    if (mode === 'japanese-learning') {
      return pick(JAPANESE_GREETINGS)
        .slice(1, -1)
        .replace('[name]', () => name);
    }
    if (mode === 'rpg') {
      const { begins, ask } = await setStage(texts, wish, personality);
      const question = ask.replaceAll('{me}', () => name);
      const room = LONGEST.opening - question.length - 1;
      return [finish(shorten(begins, room - 1), texts), question].join(texts.space);
    }
    const isDialect = tone === 'dialect';
    // Which one was meant in the user's own words, nobody knows.
    const hello = isDialect && answers.tone === tone && !RESERVED.includes(type) && texts.hello;
    const isPolite = tone ? tone === 'polite' : texts.polite.includes(type);
    const [, , ...greetings] = types[type];
    const greeting = pick(greetings);
    const tell = (...parts: (string | false | undefined)[]) => {
      const line = parts
        .filter((part) => !!part)
        .map((part) => speak(part as string, isPolite, isDialect))
        .join(texts.space);
      return mode === 'novel-style' ? `${quotes.join(line)}${texts.space}${pick(texts.scenes)}` : line;
    };
    const whole = tell(hello, trade && trades[trade][2], greeting);
    return whole.length > LONGEST.opening ? tell(greeting) : whole;
  }

  const { adult } = texts;
  const shown =
    looks ||
    life ||
    (answers.occupation && nameOccupation(answers.occupation, gender, await loadLanguage(language)));
  return {
    name,
    personality,
    openingDialogue: await open(),
    avatarPrompt: [gender === 'female' || gender === 'male' ? adult[gender] : adult.other, shown]
      .filter(Boolean)
      .join(characterTexts.separator),
  };
}

/** What an adventure begins with, where its first line has begun it. */
export async function writeElements(wish: Wish): Promise<RPGElements> {
  const { occupation, personality } = wish.answers;
  const about = sentencesOf([occupation, personality].filter(Boolean).join('\n')).join(' ');
  const {
    begins: _begins,
    ask: _ask,
    ...elements
  } = await setStage(await loadAuthor(wish.language), wish, about);
  return elements;
}

export async function writeGoals({ answers, language, romance }: Wish): Promise<RPGGoals> {
  const { rpgGenre, storySetting } = answers;
  const { goals, initialStory } = await loadQuest(language, rpgGenre, romance);
  const isOwnStory = !!storySetting?.trim() && !storySetting.includes(initialStory);
  return isOwnStory ? loadGoals(language, rpgGenre, romance) : goals;
}
