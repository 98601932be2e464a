import type { LanguageCode } from '@/constants/languages';
import { isPresetTag } from '@/rules/characters/presetTags';
import { languageOf } from '@/rules/shared/languageOf';

import type { Turn } from '..';
import { shareOf } from './acts';
import type { Book } from './book';
import type { Mood } from './kinds';
import type { Life } from './life';
import { isHarmless, saidAt, type Known } from './lines';
import { asksSomething, questionIn, sentencesOf } from './memory';
import { words } from './phrasebook';
import type { Fact } from './profile';
import type { Role, TalkScene } from './scene';

/* What the user has said, and what the character can say of itself to it. */

/** In letters: from here on somebody tells something of their own. */
const TELLING = 20;
/** So much is asked by whoever only takes up a word. */
const TAKEN_UP = 25;
/** From this chance on it is a question all the same: "Any tips? I feel like …". */
const SURELY_ASKED = 0.96;
/** What somebody likes is said again only where it is a name for it. */
const LONGEST_LIKING = 20;

/** An answer to the question for the name: little more than the name. */
const BARE_NAME =
  /^(?:(?:i'?m|it'?s|just|ich bin|bin|soy|je suis|moi,? c'est|c'est|(?:eu )?sou|aku|saya|mình(?: là)?|tôi là|أنا) |我是|我叫|저는 ?|전 |私は|僕は|俺は)?(?<name>\p{L}[\p{L}\p{M}'·ー-]{0,15}?)(?:です|だよ|이에요|예요|입니다|이야)?[.!。！~ ]*$/iu;

/** Questions for which many people write no sign; the other languages have words for them at the end. */
const UNSIGNED: Partial<Record<LanguageCode, RegExp>> = {
  en: /^(?:(?:so|and|but|hey|ok),? )?(?:(?:what|which|where|when|who|why|how)(?:'?s (?:your|the|my|it|an?)| (?!(?:i|you|he|she|we|they|it|a|an) )(?:\w+ ){0,4}?(?:is|are|r|do|does|did|was|were|should|can|could|would|will|have)) |(?:do|did|are|have|can|could|would|will|were) (?:you|u) )[^.!?]+$/i,
  de: /^(?:(?:und|aber|sag mal),? )?(?:(?:was|wer|wo|wie|wann|warum|wieso|woher|wohin|welche\p{L}*(?: \p{L}+)?) \p{L}+ (?:du|dein\p{L}*|ich|mein\p{L}*)|\p{L}+st du)(?!\p{L})[^.!?]*$/iu,
  fr: /^(?:(?:et|mais|dis),? )?(?:est-ce que|qu'est-ce|c'est quoi|(?:quel(?:le)?s?|où|comment|pourquoi|combien) [^.!?]*(?<!\p{L})(?:tu|ton|ta|tes|mon|ma))(?!\p{L})[^.!?]*$/iu,
  es: /^(?:(?:y|pero|oye),? )?(?:(?:qu[eé]|cu[aá]l(?:es)?|d[oó]nde|c[oó]mo|cu[aá]ndo|por qu[eé]|qui[eé]n) (?:\p{L}+ )?(?:es|son|eres|est[aá]s|haces|tienes|vives|te|tu|tus|mi)|tienes|puedes|conoces|sabes)(?!\p{L})[^.!?]*$/iu,
  pt: /^(?:(?:e|mas),? )?(?:qual|quais|onde|como|quando|por ?qu[eê]|quem|o que) [^.!?]*(?<!\p{L})(?:voc[eê]|vc|seus?|suas?|meu|minha)(?!\p{L})[^.!?]*$/iu,
  id: /^(?:apa|siapa|(?:di ?)?mana|kapan|kenapa|bagaimana|gimana|berapa) [^.!?]*(?:kamu|\p{L}{2,}mu|namaku)(?!\p{L})[^.!?]*$/iu,
  ko: /(?:뭐|무슨|어떤|어디|언제|왜|얼마나|몇|누구)[^.!?]*(?:요|니|야|까|죠)$/,
  ar: /^(?:هل|ماذا|كيف|متى|[أا]ين|لماذا|كم|وش|شو|إيه|ليش|ليه|مين|بكم|شنو|كيفاش) [^.!؟?]+$/,
  ja: /(?:です|ます|ません|でし[たょう]+|ました|ない|[るたい]の|んの)か(?:ね|な)?$|(?:何|なに|なん|どこ|いつ|誰|だれ|どう|なぜ|どれ|どの|どんな|いくら|いくつ)[^。！!]*(?:の|か|かな|っけ|でしょう|だろう)$|教えて(?:よ|ね|ください|くれる|ほしい)?$/,
  zh: /(?:吗|呢)$|(?:什么|怎么|多少|哪里|哪儿|为什么|几[点岁个年]|谁)[^。！]{0,8}$/,
  'zh-TW': /(?:嗎|呢)$|(?:什麼|怎麼|多少|哪裡|為什麼|幾[點歲個年]|誰)[^。！]{0,8}$/,
  vi: /(?<!\p{L})(?:không|chưa|gì|nào|đâu|sao|mấy|bao nhiêu|bao giờ|bao lâu|thế nào|nhỉ|hả|ai)(?: vậy| thế| ạ)?$/iu,
};

/** Signs of scripts that put no space around a word, or write more than the word together. */
const DENSE = /[\u3400-\u9fff\u3041-\u309f\u30a1-\u30ff\uac00-\ud7a3]/u;

/** How much it says: a sign of some scripts says more than a letter. */
export const sizeOf = (text: string): number =>
  [...text].reduce((sum, sign) => sum + (/[\u3400-\u9fff]/.test(sign) ? 3 : DENSE.test(sign) ? 2 : 1), 0);

const isTelling = (text: string): boolean => sizeOf(text) >= TELLING;

/** In characters, from the end, where questions stand. Comparing more with the patterns could take minutes. */
const LONGEST_HEARD = 1000;

const normalize = (text: string) => text.slice(-LONGEST_HEARD).normalize('NFC').replaceAll('’', "'").trim();

/** In characters. What is longer tells something. */
const LONGEST_QUESTION = 150;

/** What is asked without a sign stands last. */
function withSign(text: string, language: LanguageCode): string {
  // In Japanese, a formal question ends with a full stop.
  const open = language === 'ja' ? text.replace(/。$/, '') : text;
  const last = /[^.!?。！？؟\n]*$/u.exec(open)![0].trim();
  const asks = [last, last.split(/[,;،，、] ?/).at(-1)!].some((part) => UNSIGNED[language]?.test(part));
  return last.length < LONGEST_QUESTION && asks ? `${open}?` : text;
}

/** Speaks to somebody. In languages that aren't here, questions that name nobody do so. */
const ADDRESSES: Partial<Record<LanguageCode, RegExp>> = {
  en: words('you|u|ya|yours?|ur|yourself'),
  de: words('du|dich|dir|dein\\p{L}*|sie|ihnen'),
  fr: words("tu|te|toi|t'\\p{L}+|ton|ta|tes|vous|votre|vos"),
  es: words(
    't[uú]s?|te|ti|usted|eres|est[aá]s|tienes|haces|puedes|sabes|quieres|vives|crees|piensas|has|vas|(?<=¿(?:y |no |qu[eé] |c[oó]mo |d[oó]nde |cu[aá]ndo )*)\\p{L}+(?:[aeá]s|[ai]ste)',
  ),
  pt: words('voc[eê]|vc|c[eê]|tu|te|seus?|suas?'),
  id: words('kamu|kau|l[ou]|anda|\\p{L}{3,}mu'),
  vi: words('bạn|cậu|anh|chị|em'),
  // What is asked about by name is something else.
  ja: /^(?!.*(?:って|とは).*(?:何|なん|なに|どう|どの|どれ|いつ|誰|本当|なの|です))/s,
  zh: /[你您]/,
  'zh-TW': /[你您妳]/,
};

/** What a pattern has found by name; a number tells two of the same name apart. */
export function findNames(pattern: RegExp, message: string): Known | undefined {
  const found = pattern.exec(message);
  if (!found) return undefined;
  const names = Object.fromEntries(
    Object.entries(found.groups ?? {})
      .filter(([, text]) => text)
      .map(([name, text]) => [name.replace(/\d$/, ''), text!.trim()]),
  );
  // What isn't to be said again hasn't been heard.
  return Object.values(names).every((text) => isHarmless(text)) ? names : undefined;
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
    .match(/[^.!?。！？؟…\n:：」”»]+[?？؟]/g)
    ?.at(-1)
    ?.trim();

/** In a few words these say what they mean, and are no name. */
export const WORDS: Mood[] = ['short', 'manners'];

/** Asks whether something has a name, in words that tell one. */
const ASKED_NAME = /名前[はが]?[^。！、]*か[?？]?$/u;

/** The name that the user has given to themselves in one of the messages, when they gave one. */
function nameIn({ name, called, others, sayings, hear }: Book, turns: Turn[], at: number) {
  const textAt = (index: number) => normalize(turns[index]?.content ?? '');
  const message = textAt(at);
  const asked = turns[at - 1]?.content ?? '';
  // In some languages a name is told without saying whose: then it belongs to the animal or friend just mentioned.
  const isNear = others.some((other) => [at, at - 1, at - 2].some((index) => other.test(textAt(index))));
  const other = isNear ? findNames(called, message) : undefined;
  const isAsked = [sayings.noName, ...sayings.untold].some((line) => saidAt(line, asked) >= 0);
  const isWord = () => {
    const { mood, moodChance } = hear(message);
    return WORDS.includes(mood) && moodChance > 0.5;
  };
  const heard =
    findNames(name, message.replace(ASKED_NAME, '')) ??
    (isAsked && !isWord() ? findNames(BARE_NAME, message) : undefined);
  const found = heard?.name;
  if (!found || (other && Object.values(other).includes(found))) return undefined;
  return found.charAt(0).toUpperCase() + found.slice(1);
}

const HAN_ONLY = /^[\u3400-\u9fff]{1,8}$/;

/** The character's own words as far as they can stand in a sentence of this language. */
function speakableOf(role: Role, language: LanguageCode): Role {
  const text = [role.personality, role.openingLine, role.occupation].join(' ').trim();
  const own = languageOf(text);
  // A few Chinese signs may be of any language that writes them.
  const isShared = HAN_ONLY.test(text) && /^(?:ja|zh)/.test(language);
  if (own && own !== language && !isShared)
    return { ...role, personality: '', occupation: '', tags: [], openingLine: '' };
  // These are English words, whatever the character speaks.
  return { ...role, tags: role.tags.filter((tag) => language === 'en' || !isPresetTag(tag)) };
}

/** A list of what somebody is like, as many write it of their character. */
function traitsIn({ personality }: Role): string | undefined {
  const traits = personality.trim().replace(/[.。]$/, '');
  return /^[^.!?:。！？：\n{}]{3,100}$/.test(traits) && /[,、،，]/.test(traits) && isHarmless(traits)
    ? traits
    : undefined;
}

/** What somebody does beside what they say. */
const DEEDS = /\*[^*\n]+\*|[(（][^)）\n]+[)）]/gu;

/** Somebody of whom nothing is known. */
const NOBODY: Life = {
  ...{ family: '', love: '', able: '', dream: '', place: '' },
  ...{ taste: [], days: [], tales: [], knows: [], views: [] },
};

function likingIn({ like }: Book, text: string) {
  const found = findNames(like, text);
  return found && sizeOf(found.like!) < LONGEST_LIKING ? found : undefined;
}

/** The conversation so far, as far as it is understood. */
export function listen(book: Book, scene: TalkScene) {
  const { messages, language, older = [] } = scene;
  const role = speakableOf(scene.role, language);
  const whole = normalize(messages.at(-1)!.content);
  const spoken = whole.replace(DEEDS, ' ').trim();
  const isDeed = !/\p{L}/u.test(spoken) && /\p{L}/u.test(whole);
  const message = withSign(isDeed ? whole : spoken || whole, language);
  const before = messages.slice(0, -1);
  const said = before.filter((turn) => turn.role === 'assistant').map(({ content }) => content);
  const told = before.filter((turn) => turn.role === 'user').map(({ content }) => normalize(content));
  const everything = said.join('\n');

  const back = book.back.exec(message);
  // "And you? What do you do?" is the question at its end.
  const isReturned =
    !!back && !/\p{L}.*[?？؟]/u.test(withSign(message.slice(back.index + back[0].length).trim(), language));
  // Somebody who tells something and then asks wants an answer to what they ask.
  const asked = isReturned ? undefined : questionIn(message);
  const after = asked && message.slice(message.lastIndexOf(asked) + asked.length);
  // "Tacos? We had some on Sunday, and …" only takes up what was said.
  const isTakenUp =
    !!asked &&
    sizeOf(asked) < TAKEN_UP &&
    sizeOf(after!) > 2 * sizeOf(asked) &&
    shareOf(book.hearActs(asked), 'asks') < SURELY_ASKED;
  const question = isTakenUp ? undefined : asked;

  const all = [...older, ...messages];
  const names = all.flatMap((turn, index) => (turn.role === 'user' ? [nameIn(book, all, index)] : []));
  const newName = names.pop();
  const oldName = names.reverse().find(Boolean);

  const ever = [
    ...older.filter((turn) => turn.role === 'user').map(({ content }) => normalize(content)),
    ...told,
  ];
  const own = book.people[scene.role.name];
  const life: Life = scene.life ?? own ?? NOBODY;
  const opening = sentencesOf(wordsOf(role)).filter(
    (sentence) => isTelling(sentence) && !asksSomething(sentence) && isHarmless(sentence),
  );
  const lives = livesOf(role).flatMap((sentence) => {
    const spoken = book.tell(sentence);
    return spoken ? [{ sentence, spoken }] : [];
  });
  const facts: Fact[] = [
    ...(own ? [] : lives),
    ...(own ? [] : opening).map((sentence) => ({ sentence, spoken: sentence })),
  ].filter(({ spoken }) => !everything.includes(spoken));
  // This one is a label for lists, which nobody says of themselves.
  const tags = role.tags.filter((tag) => isHarmless(tag) && tag !== 'gap-moe');
  const known: Known = {
    ...ever.reduce<Known>((likes, text) => ({ ...likes, ...likingIn(book, text) }), {}),
    name: newName ?? oldName,
    me: role.name,
    job: role.occupation,
    traits: traitsIn(role),
    tag: tags.find((tag) => !everything.includes(tag)),
    treat: book.treats.map((treat) => findNames(treat, message)?.it).find(Boolean),
    question: told.length ? undefined : questionOf(role),
  };

  return {
    message,
    said,
    told,
    everything,
    latest: said.at(-1) ?? '',
    isReturned,
    /** They tell what they do, and say nothing. */
    isDeed,
    question,
    /** The question is put to the character. */
    isPutToIt: !!question && (ADDRESSES[language]?.test(question) ?? true),
    /** What the user has just said that they like. */
    liking: question ? undefined : likingIn(book, message),
    /** The question, or all when there is none. */
    asked: question ?? message,
    /** What was told beside a question. */
    news: question ? message.replace(question, '').trim() : message,
    /** All that the user has ever told, as far as it is known. */
    ever,
    newName,
    oldName,
    life,
    /** What can be told of the character and wasn't yet, the most important first. */
    facts,
    known,
  };
}
