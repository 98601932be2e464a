import type { LanguageCode } from '@/constants/languages';
import { isPresetTag } from '@/rules/characters/presetTags';

import type { Turn } from '..';
import { languageOf } from './languageOf';
import { isHarmless, wasSaid, type Known } from './lines';
import { asksSomething, countShared, sentencesOf } from './memory';
import { words, type Line, type Phrasebook, type Reply, type Subject } from './phrasebook';
import type { Fact } from './profile';
import type { Role, TalkScene } from './scene';

/* What the user has said, and what the character can say of itself to it. */

/** In letters: from here on somebody tells something of their own. */
const TELLING = 20;
/** Messages after which a subject is over. */
const LASTING = 3;

/** An answer to the question for the name: little more than the name. */
const BARE_NAME =
  /^(?:(?:i'?m|it'?s|just|ich bin|bin|soy|je suis|moi,? c'est|c'est|(?:eu )?sou|aku|saya|mình(?: là)?|tôi là|أنا) |我是|我叫|저는 ?|전 |私は|僕は|俺は)?(?<name>\p{L}[\p{L}\p{M}'·ー-]{0,15}?)(?:です|だよ|이에요|예요|입니다|이야)?[.!。！~ ]*$/iu;

/** Questions for which many people write no sign; the other languages have words for them at the end. */
const UNSIGNED: Partial<Record<LanguageCode, RegExp>> = {
  en: /^(?:(?:so|and|but|hey|ok),? )?(?:(?:what|which|where|when|who|why|how)(?:'?s (?:your|the|my|it)| (?!(?:i|you|he|she|we|they|it) )(?:\w+ )?(?:is|are|do|does|did|was|were|should|can|would|will|have)) |(?:do|did|are|have|can|could|would|will|were) (?:you|u) )[^.!?]+$/i,
  de: /^(?:(?:und|aber|sag mal),? )?(?:(?:was|wer|wo|wie|wann|warum|wieso|woher|wohin|welche\p{L}*(?: \p{L}+)?) \p{L}+ (?:du|dein\p{L}*|ich|mein\p{L}*)|\p{L}+st du)(?!\p{L})[^.!?]*$/iu,
  fr: /^(?:(?:et|mais|dis),? )?(?:est-ce que|qu'est-ce|c'est quoi|(?:quel(?:le)?s?|où|comment|pourquoi|combien) [^.!?]*(?<!\p{L})(?:tu|ton|ta|tes|mon|ma))(?!\p{L})[^.!?]*$/iu,
  es: /^(?:(?:y|pero|oye),? )?(?:(?:qu[eé]|cu[aá]l(?:es)?|d[oó]nde|c[oó]mo|cu[aá]ndo|por qu[eé]|qui[eé]n) (?:\p{L}+ )?(?:es|son|eres|est[aá]s|haces|tienes|vives|te|tu|tus|mi)|tienes|puedes|conoces|sabes)(?!\p{L})[^.!?]*$/iu,
  pt: /^(?:(?:e|mas),? )?(?:qual|quais|onde|como|quando|por ?qu[eê]|quem|o que) [^.!?]*(?<!\p{L})(?:voc[eê]|vc|seus?|suas?|meu|minha)(?!\p{L})[^.!?]*$/iu,
  id: /^(?:apa|siapa|(?:di ?)?mana|kapan|kenapa|bagaimana|gimana|berapa) [^.!?]*(?:kamu|\p{L}{2,}mu|namaku)(?!\p{L})[^.!?]*$/iu,
  ko: /(?:뭐|무슨|어떤|어디|언제|왜|얼마나|몇|누구)[^.!?]*(?:요|니|야|까|죠)$/,
  ar: /^(?:هل|ماذا|كيف|متى|[أا]ين|لماذا|كم) [^.!؟?]+$/,
};

/** Signs of scripts that put no space around a word, or write more than the word together. */
const DENSE = /[\u3400-\u9fff\u3041-\u309f\u30a1-\u30ff\uac00-\ud7a3]/u;

export const linesOf = ([, ...lines]: Reply): Line[] => lines as Line[];

/** How much it says: a sign of some scripts says more than a letter. */
export const sizeOf = (text: string): number =>
  [...text].reduce((sum, sign) => sum + (/[\u3400-\u9fff]/.test(sign) ? 3 : DENSE.test(sign) ? 2 : 1), 0);

export const isTelling = (text: string): boolean => sizeOf(text) >= TELLING;

/** In characters, from the end, where questions stand. Comparing more with the patterns could take minutes. */
const LONGEST_HEARD = 1000;

const normalize = (text: string) => text.slice(-LONGEST_HEARD).normalize('NFC').replaceAll('’', "'").trim();

/** In characters. What is longer tells something. */
const LONGEST_QUESTION = 150;

const withSign = (text: string, language: LanguageCode) =>
  text.length < LONGEST_QUESTION && UNSIGNED[language]?.test(text) ? `${text}?` : text;

/** What a pattern has found by name; a number tells two of the same name apart. */
const namesIn = (found: RegExpExecArray): Known =>
  Object.fromEntries(
    Object.entries(found.groups ?? {})
      .filter(([, text]) => text)
      .map(([name, text]) => [name.replace(/\d$/, ''), text!.trim()]),
  );

export function hears(
  [says]: Reply,
  message: string,
  { before, after }: Phrasebook['denial'] = {},
): Known | undefined {
  const found = says.exec(message);
  if (!found) return undefined;
  const end = found.index + found[0].length;
  if (before?.test(message.slice(0, found.index)) || after?.test(message.slice(end))) return undefined;
  const names = namesIn(found);
  // What isn't to be said again hasn't been heard.
  return Object.values(names).every((text) => isHarmless(text!)) ? names : undefined;
}

/** What somebody else has said is no sentence about the character. */
const QUOTED = /[:：]\s*(?:“[^”]*”|„[^“]*“|«[^»]*»|「[^」]*」|"[^"]*")/g;

/** Sentences about the character that can be told as they stand. */
const livesOf = ({ personality }: Role) =>
  sentencesOf(personality.replace(QUOTED, ':')).filter(
    (sentence) =>
      sentence.length > 8 &&
      sentence.length < 220 &&
      !/[:：{}【】[\]#*•]/.test(sentence) &&
      isHarmless(sentence),
  );

const wordsOf = ({ openingLine }: Role) => openingLine.replace(/[(（*][^)）*]*[)）*]/g, '');

/** What the opening line has asked. */
const questionOf = (role: Role) =>
  wordsOf(role)
    .match(/[^.!?。！？؟…\n]+[?？؟]/g)
    ?.at(-1)
    ?.trim();

const isNamed = (tag: string, message: string) =>
  DENSE.test(tag) ? message.includes(tag) : words(tag.replace(/[^\p{L}\p{M}\d]/gu, '.')).test(message);

/** The name that the user has given to themselves in one of the messages, when they gave one. */
function nameIn({ replies, subjects, recall }: Phrasebook, turns: Turn[], at: number): string | undefined {
  const textAt = (index: number) => normalize(turns[index]?.content ?? '');
  const message = textAt(at);
  const asked = turns[at - 1]?.content ?? '';
  // In some languages a name is told without saying whose: then it belongs to the animal or friend just mentioned.
  const others = subjects.slice(-2);
  const isOther =
    !!hears(replies.called, message) &&
    others.some(({ says }) => [at, at - 1, at - 2].some((index) => says.test(textAt(index))));
  if (isOther) return undefined;
  const wasUnknown =
    recall.name[0].test(textAt(at - 2)) && recall.untold.some((line) => wasSaid(line, asked));
  const isAsked = wasUnknown || [recall.noName, replies.yourName[1]!].some((line) => wasSaid(line, asked));
  const { yes, no, laugh, hello, thanks, sorry, bye, puzzled } = replies;
  const isWord = [yes, no, laugh, hello, thanks, sorry, bye, puzzled].some((reply) => hears(reply, message));
  const heard = hears(replies.name, message) ?? (isAsked && !isWord && hears([BARE_NAME, ''], message));
  const name = heard ? heard.name : undefined;
  return name && name.charAt(0).toUpperCase() + name.slice(1);
}

/** The character's own words as far as they can stand in a sentence of this language. */
function speakableOf(role: Role, language: LanguageCode): Role {
  const own = languageOf([role.personality, role.openingLine, role.occupation].join(' '));
  if (own && own !== language) return { ...role, personality: '', occupation: '', tags: [], openingLine: '' };
  // These are English words, whatever the character speaks.
  return { ...role, tags: role.tags.filter((tag) => language === 'en' || !isPresetTag(tag)) };
}

/** The conversation so far, as far as it is understood. */
export function listen(book: Phrasebook, scene: TalkScene) {
  const { messages, language, older = [] } = scene;
  const role = speakableOf(scene.role, language);
  const { replies, subjects } = book;
  const message = withSign(normalize(messages.at(-1)!.content), language);
  const before = messages.slice(0, -1);
  const said = before.filter((turn) => turn.role === 'assistant').map(({ content }) => content);
  const told = before.filter((turn) => turn.role === 'user').map(({ content }) => normalize(content));
  const everything = said.join('\n');
  const latest = said.at(-1) ?? '';

  const isReturned = book.back.test(message);
  // Somebody who tells something and then asks wants an answer to what they ask.
  const questions = isReturned ? undefined : message.match(/[^.!?。！？؟\n]+[?？؟]/g);
  const question = questions?.at(-1)?.trim();
  const asked = question ?? message;

  /** What was said last counts. */
  const subjectOf = (text: string): Subject | undefined => {
    const places = subjects.map(({ says }) => text.search(says));
    const last = Math.max(...places);
    return last < 0 ? undefined : subjects[places.indexOf(last)];
  };
  const subject = subjectOf(asked) ?? subjectOf(message);
  const recent = [told.at(-1) ?? '', latest, ...told.slice(-LASTING, -1).reverse()];
  const lasting = recent.map(subjectOf).find(Boolean);
  const about = subject ?? lasting;

  const all = [...older, ...messages];
  const names = all.flatMap((turn, index) => (turn.role === 'user' ? [nameIn(book, all, index)] : []));
  const newName = names.pop();
  const oldName = names.reverse().find(Boolean);

  const ever = [
    ...older.filter((turn) => turn.role === 'user').map(({ content }) => normalize(content)),
    ...told,
  ];
  const lives = livesOf(role).map((sentence) => ({ sentence, spoken: book.tell(sentence) }));
  const facts: Fact[] = [
    ...lives.map((life) => ({ ...life, isSaid: false })),
    ...sentencesOf(wordsOf(role))
      .filter((sentence) => isTelling(sentence) && !asksSomething(sentence) && isHarmless(sentence))
      .map((sentence) => ({ sentence, spoken: sentence, isSaid: true })),
  ];
  const closeness = ({ sentence }: { sentence: string }) =>
    countShared(sentence, message) + (subject?.says.test(sentence) ? 1 : 0);
  const [life] = lives
    .filter(({ spoken }) => !everything.includes(spoken))
    .sort((one, other) => closeness(other) - closeness(one));
  // This one is a label for lists, which nobody says of themselves.
  const tags = role.tags.filter((tag) => isHarmless(tag) && tag !== 'gap-moe');
  const namedTag = tags.find((tag) => isNamed(tag, message));
  const keen = namedTag ?? (about && tags.find((tag) => about.says.test(tag)));
  const known: Known = {
    ...ever.reduce<Known>((likes, text) => ({ ...likes, ...hears(replies.like, text) }), {}),
    name: newName ?? oldName,
    me: role.name,
    job: role.occupation,
    tag: tags.find((tag) => tag !== keen && !everything.includes(tag)),
    keen,
    home: lives[0] && latest.includes(lives[0].spoken) ? undefined : lives[0]?.spoken,
    life: life?.spoken,
    treat: book.moments.map((each) => hears(each, asked)?.it).find(Boolean),
    question: told.length ? undefined : questionOf(role),
  };

  return {
    message,
    said,
    told,
    everything,
    latest,
    isReturned,
    question,
    /** The question, or all when there is none. */
    asked,
    subject,
    /** Of the messages before. */
    lasting,
    about,
    /** All that the user has ever told, as far as it is known. */
    ever,
    isAboutAnimal: [message, latest, told.at(-1) ?? ''].some((text) => subjects.at(-2)!.says.test(text)),
    isAsked: asksSomething(latest),
    newName,
    oldName,
    namedTag,
    /** What can be told of the character, the most important first. */
    facts,
    known,
    recent: told.slice(-LASTING),
  };
}
