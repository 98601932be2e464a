// What a text says of somebody and of where they are, in twelve languages.
import { rest } from './pen.mjs';
import { KINDS } from './stock.mjs';
import * as ar from './words/ar.mjs';
import * as de from './words/de.mjs';
import * as en from './words/en.mjs';
import * as es from './words/es.mjs';
import * as fr from './words/fr.mjs';
import * as id from './words/id.mjs';
import * as ja from './words/ja.mjs';
import * as ko from './words/ko.mjs';
import * as pt from './words/pt.mjs';
import * as vi from './words/vi.mjs';
import * as zh from './words/zh.mjs';

export const TABLES = { ar, de, en, es, fr, id, ja, ko, pt, vi, zh, 'zh-TW': zh };

/* What the colours of the tables are: on cloth, on a head, in an eye, and on lips. */
export const CLOTH = {
  silver: '#C2C8D2',
  grey: '#8E939E',
  white: '#F6F3EE',
  black: '#2A2630',
  red: '#B8272F',
  wine: '#7A2238',
  orange: '#E07B2E',
  yellow: '#E8BC3E',
  gold: '#D9A53A',
  green: '#3E8558',
  teal: '#2C8A8E',
  blue: '#3C78B8',
  navy: '#26386B',
  purple: '#7650A0',
  pink: '#E58FA8',
  brown: '#7A4E34',
  beige: '#D8C3A0',
};
export const HAIR = {
  ...CLOTH,
  silver: '#C9CCD6',
  white: '#EFEBEA',
  black: '#1E181D',
  red: '#B23A2A',
  orange: '#D0703A',
  yellow: '#E3BE7C',
  gold: '#DDB366',
  brown: '#6B4028',
  blond: '#E0BC7A',
  ginger: '#B4522B',
  dark: '#2A2026',
  grey: '#A4A2AA',
  beige: '#CDB08A',
};
export const EYES = {
  ...CLOTH,
  brown: '#5A3A26',
  black: '#2E2024',
  amber: '#B98324',
  gold: '#C9982E',
  yellow: '#C9A02E',
  green: '#4E8A5E',
  blue: '#3F7FB8',
  grey: '#7E8A98',
  silver: '#9CAABA',
  red: '#B8322E',
};
const SKIN = {
  white: 'fair',
  black: 'dark',
  brown: 'brown',
  dark: 'dark',
  light: 'fair',
  beige: 'light',
  green: 'green',
  blue: 'blue',
  red: 'red',
  pink: 'fair',
  gold: 'tan',
};

const withoutAccents = (text) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .replace(/ß/g, 'ss')
    .replace(/œ/g, 'oe');
/** Letters that are written for one another. */
const unified = (text) =>
  text
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .replace(/[\u064b-\u0652\u0640]/g, '')
    .replace(/[’`]/g, "'");

/** Words of a table in one pattern. */
function patternOf({ grammar }, words) {
  // Of two that begin alike the longer one is tried first.
  const all = unified(grammar.accents ? words : withoutAccents(words))
    .toLowerCase()
    .split('|')
    .sort((one, other) => other.length - one.length);
  if (!grammar.spaced) return new RegExp(all.join('|').replaceAll('.', '\\.'), 'g');
  const letter = grammar.joined ? '[\\u0621-\\u064a]' : grammar.accents ? '[a-zß-ỹđ\\d]' : '[a-z\\d]';
  const inside = (word) => word.replaceAll('*', `${letter}*`).replaceAll('.', '\\.');
  const kindOf = (word) => (word.startsWith('*') ? 'end' : word.endsWith('*') ? 'begin' : 'whole');
  const [whole, begin, end] = ['whole', 'begin', 'end'].map((kind) =>
    all
      .filter((word) => kindOf(word) === kind)
      .map((word) => inside(word.replace(/^\*|\*$/g, '')))
      .join('|'),
  );
  const [left, right] = [
    `(?<!${letter})${unified(grammar.joined ?? '')}`,
    `${grammar.after ?? ''}(?!${letter})`,
  ];
  const each = [
    whole && `${left}(?:${whole})${right}`,
    begin && `${left}(?:${begin})${letter}*`,
    end && `(?:${end})${letter}*`,
  ];
  return new RegExp(each.filter(Boolean).join('|'), 'g');
}

const ALONE = ['others', 'old', 'freckles', 'not', 'breaks', 'yours', 'within'];
const GROUPS =
  'persons colors hairColors eyeColors lengths things hairStyles skins glasses beards clothes hats more has kinds jobs moods places times weathers'.split(
    ' ',
  );
/** By table; each is made when it is first needed. */
const patterns = new Map();
function wordsOf(table) {
  if (!patterns.has(table)) patterns.set(table, new Map());
  const grouped = GROUPS.flatMap((type) =>
    Object.entries(table[type]).map(([name, words]) => ({ type, name, words })),
  );
  return [...grouped, ...ALONE.map((type) => ({ type, name: type, words: table[type] }))];
}

function plain(text, { grammar }) {
  const low = unified(text.normalize('NFKC').toLowerCase());
  if (grammar.letters) {
    return low.replace(/[一-鿿]/g, (letter) => {
      const at = grammar.letters.indexOf(letter);
      // Each pair begins with the long one.
      return at >= 0 && at % 3 === 0 ? grammar.letters[at + 1] : letter;
    });
  }
  return grammar.accents ? low : withoutAccents(low);
}

/** In milliseconds, without a rest. */
const LONGEST_WORK = 8;

/** Everything that a text names, in its order. */
async function mentionsOf(text, table) {
  const named = [];
  let began = Date.now();
  for (const { type, name, words } of wordsOf(table)) {
    const key = `${type}.${name}`;
    const says = patterns.get(table).get(key) ?? patternOf(table, words);
    patterns.get(table).set(key, says);
    for (const { index, 0: word } of text.matchAll(says))
      named.push({ type, name, at: index, end: index + word.length, word });
    if (Date.now() - began < LONGEST_WORK) continue;
    await rest();
    began = Date.now();
  }
  const found = named.filter(({ word }) => word);
  // Of two at one place the longer one counts, and a thing more than a word that joins.
  const kept = found.filter(
    (one) =>
      !found.some((other) => {
        if (other.at >= one.end || one.at >= other.end) return false;
        const longer = other.end - other.at - (one.end - one.at);
        // "An old woman" in one word is both.
        return (
          (longer > 0 && other.type !== 'old') ||
          (longer === 0 && one.type === 'breaks' && other.type !== 'breaks')
        );
      }),
  );
  kept.sort((one, other) => one.at - other.at);
  const stops = [
    ...Array.from(text.matchAll(/[,;:.!?、。，；：！？،؛\n()]/g), ({ index }) => index),
    ...kept.flatMap(({ type, at }) => (type === 'breaks' ? [at] : [])),
  ];
  const sentences = Array.from(text.matchAll(/[.!?。！？؟\n]/g), ({ index }) => index);
  const after = (places, at) => places.filter((place) => place < at).length;
  return kept
    .filter(({ type }) => type !== 'breaks')
    .map((one) => ({ ...one, clause: after(stops, one.at), sentence: after(sentences, one.at) }));
}

/** What a colour, a length or an age can belong to. */
const NOUNS = [
  'persons',
  'kinds',
  'jobs',
  'others',
  'things',
  'hairStyles',
  'hairColors',
  'glasses',
  'beards',
  'clothes',
  'hats',
  'more',
  'has',
  'places',
];
const PEOPLE = ['persons', 'kinds', 'jobs'];

/** The thing that a describing word stands with: on the side where the language has it, else on the other. */
function nounOf(word, mentions, { grammar }, fits = () => true) {
  const nouns = mentions.filter((one) => NOUNS.includes(one.type) && fits(one));
  const find = (near) => {
    const after = near.find(({ at }) => at >= word.end);
    const before = near.findLast(({ end }) => end <= word.at);
    return grammar.before ? (after ?? before) : (before ?? after);
  };
  // "Short and black", "blue and green eyes": the thing is named in the next thought.
  return (
    find(nouns.filter(({ clause }) => clause === word.clause)) ??
    find(
      nouns.filter(
        ({ clause, sentence }) => sentence === word.sentence && Math.abs(clause - word.clause) === 1,
      ),
    )
  );
}

/** Whether it is said not to be there. */
function isDenied(one, mentions, { grammar }) {
  return mentions.some(({ type, at, end, clause }) => {
    if (type !== 'not') return false;
    const isBefore = end <= one.at && clause === one.clause && one.at - end < 12;
    const isAfter = grammar.notAfter && at >= one.end && at - one.end < 7;
    const [from, to] = isBefore ? [end, one.at] : [one.end, at];
    const isNext = !mentions.some(
      (other) => NOUNS.includes(other.type) && other.at >= from && other.end <= to && other !== one,
    );
    return isNext && (grammar.notAfter ? isAfter : isBefore);
  });
}

/** Who the text is about: the first person named, or in some languages the last one of the first thought. */
function headOf(mentions, { grammar }) {
  const people = mentions.filter(({ type }) => PEOPLE.includes(type));
  if (!people.length) return [];
  const first = people[0];
  const same = people.filter(({ clause }) => clause === first.clause);
  const head = grammar.headLast ? same.at(-1) : first;
  // "A female fox", "a vampire detective".
  return people.filter(
    (one) =>
      one.sentence === head.sentence &&
      Math.min(Math.abs(one.at - head.end), Math.abs(head.at - one.end), Math.abs(one.at - head.at)) <= 3,
  );
}

/** Some languages tell it by the word itself, or by the small one before it. */
function genderOf(text, head, mentions, { grammar: { articles, endings } }) {
  const named =
    head.find(({ type }) => type === 'persons') ?? mentions.find(({ type }) => type === 'persons');
  const [first] = head;
  if (named || !first) return named?.name;
  const genderBy = (words, place, isWhole) => {
    const [woman, man] = ['woman', 'man'].map((gender) => {
      const says = isWhole ? `(?<![a-z])(?:${words[gender]})(?![a-z])` : words[gender];
      return words[gender]
        ? Math.max(-1, ...Array.from(place.matchAll(new RegExp(says, 'g')), ({ index }) => index))
        : -1;
    });
    return woman === man ? undefined : woman > man ? 'woman' : 'man';
  };
  return (
    (articles && genderBy(articles, text.slice(0, first.at), true)) ??
    (endings && genderBy(endings, first.word, false))
  );
}

/** Fifty and more. */
const YEARS =
  /(?<![\d.])[5-9]\d[ -]?(?:years?|yo\b|jahr|ans\b|años|anos\b|tahun|tuổi|سنه|عاما|歳|才|세|살|岁|代)/;
const UNDER = ['tee', 'shirt', 'blouse', 'sweater', 'turtleneck'];
const PATTERNS = ['check', 'stripes'];
/** What is named beside a place that tells more. */
export const EVERYWHERE = ['street', 'city', 'room', 'park', 'meadow', 'field', 'sea'];

/** What a text says of somebody and of where they are. */
export async function understand(text, language) {
  const table = TABLES[language] ?? en;
  const low = plain(text, table);
  const all = await mentionsOf(low, table);
  const denied = all.filter((one) => isDenied(one, all, table)).map(({ type, name }) => `${type}.${name}`);
  const mentions = all.filter((one) => one.type !== 'not' && !isDenied(one, all, table));
  const named = (type) => mentions.find((one) => one.type === type);
  const head = headOf(mentions, table);
  const isHead = (one) => !!one && head.includes(one);

  const said = { denied, gender: genderOf(low, head, mentions, table) };
  const colors = mentions
    .filter(({ type }) => type === 'colors')
    .map((one) => ({ color: one.name, noun: nounOf(one, mentions, table) }));
  const colorOf = (fits) => colors.find(({ noun }) => noun && fits(noun))?.color;
  const isHair = (noun) =>
    noun.type === 'hairStyles' ||
    noun.type === 'hairColors' ||
    (noun.type === 'things' && noun.name === 'hair');

  const kind =
    head.find(({ type }) => type === 'kinds') ??
    mentions.find(({ type, name, sentence }) => type === 'kinds' && !KINDS[name].own && sentence < 2);
  said.kind = kind?.name;
  const isFree = (one) =>
    !mentions.some(({ type, clause, at }) => type === 'others' && clause === one.clause && at < one.at);
  said.job = (
    head.find(({ type }) => type === 'jobs') ??
    mentions.find((one) => one.type === 'jobs' && one.sentence < 2 && isFree(one))
  )?.name;

  const hairColor = named('hairColors')?.name ?? colorOf(isHair);
  said.hair = hairColor && HAIR[hairColor];
  const fur = colorOf((noun) => noun.type === 'kinds' || (noun.type === 'things' && noun.name === 'fur'));
  said.fur = fur && CLOTH[fur];
  const iris = named('eyeColors')?.name ?? colorOf((noun) => noun.type === 'things' && noun.name === 'eyes');
  said.iris = iris && EYES[iris];
  const lips = colorOf((noun) => noun.type === 'things' && noun.name === 'lips');
  said.lips = lips && CLOTH[lips];
  const shades = mentions
    .filter(({ type }) => type === 'lengths')
    .map((one) => ({
      name: one.name,
      noun: nounOf(one, mentions, table, ({ type }) => type !== 'persons' || one.name === 'dark'),
    }));
  const skinTone =
    colorOf((noun) => (noun.type === 'things' && noun.name === 'skin') || noun.type === 'persons') ??
    shades.find(({ noun }) => noun?.name === 'skin')?.name;
  said.skin = named('skins')?.name ?? SKIN[skinTone];
  if (!said.hair && shades.some(({ name, noun }) => name === 'dark' && noun && isHair(noun)))
    said.hair = HAIR.dark;
  said.length = shades.find(
    ({ name, noun }) => (name === 'long' || name === 'short') && noun && isHair(noun),
  )?.name;
  said.style = named('hairStyles')?.name;

  said.old =
    YEARS.test(low) ||
    mentions.some((one) => {
      if (one.type !== 'old') return false;
      const noun = nounOf(one, mentions, table);
      // "Old" can stand with a bookshop, or with somebody else's father.
      return (
        !noun ||
        isHead(noun) ||
        ['persons', 'things', 'hairStyles', 'hairColors', 'beards'].includes(noun.type)
      );
    });
  said.glasses = named('glasses')?.name;
  said.beard = named('beards')?.name;
  if (said.beard === 'full' && shades.some(({ name, noun }) => name === 'long' && noun?.type === 'beards'))
    said.beard = 'long';
  const beardColor = colorOf((noun) => noun.type === 'beards');
  said.beardColor = beardColor && HAIR[beardColor];
  said.freckles = !!named('freckles');
  said.smile = named('moods')?.name;

  // What lies over the rest is seen most; a pattern tells more than a shirt.
  const clothes = mentions.filter(({ type }) => type === 'clothes');
  const worn =
    clothes.find(({ name }) => PATTERNS.includes(name)) ??
    clothes.find(({ name }) => !UNDER.includes(name)) ??
    clothes[0];
  said.wear = worn?.name;
  const clothOf = (one) => one && CLOTH[colorOf((noun) => noun === one)];
  said.color =
    clothOf(worn) ??
    (PATTERNS.includes(worn?.name) ? clothOf(clothes.find((one) => one !== worn)) : undefined);
  said.second = PATTERNS.includes(worn?.name) ? undefined : clothOf(clothes.find((one) => one !== worn));
  const hat = named('hats');
  said.hat = hat?.name;
  const hatColor = colorOf((noun) => noun.type === 'hats');
  said.hatColor = hatColor && CLOTH[hatColor];
  const has = (name) => mentions.some((one) => one.type === 'more' && one.name === name);
  const scarf = has('scarf') && (colorOf((noun) => noun.name === 'scarf') ?? 'any');
  said.scarf = scarf && (CLOTH[scarf] ?? 'any');
  said.earrings = has('earrings');
  said.pointed = has('pointed');
  said.has = has('pearls')
    ? 'pearls'
    : mentions.find((one) => one.type === 'has' && !isHead(one) && one.at !== kind?.at)?.name;

  const places = mentions.filter(({ type }) => type === 'places');
  // "A picnic under cherry blossoms" is about these.
  said.place = (places.find(({ name }) => !EVERYWHERE.includes(name)) ?? places[0])?.name;
  said.within = !!named('within');
  said.yours = !!named('yours');
  said.time = named('times')?.name;
  said.weather = named('weathers')?.name;
  return Object.fromEntries(Object.entries(said).filter(([, value]) => value));
}

/** What a text names, in any way: nothing of it is to be in the picture. */
export async function findUnwanted(text, language) {
  const table = TABLES[language] ?? en;
  return (await mentionsOf(plain(text, table), table)).map(({ type, name }) => `${type}.${name}`);
}
