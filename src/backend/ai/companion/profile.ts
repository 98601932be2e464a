import { ASKS_NAME } from './memory';
import { words } from './phrasebook';

/* What the character's own texts say to a question about its life. */

export interface Fact {
  sentence: string;
  /** As the character tells it. */
  spoken: string;
}

/** What questions are full of, whatever they are about. */
const ASKING = words(
  [
    'wh(?:at|en|ere|ich|om?|ose|y)|how|the|and|for|not|can|are|was|has|had|any|its?|get|got|you|kinds?|favou?rite|doing|going|come|tonight|tomorrow|called|names?|have|does|did|your?s?|with|from|that|this|there|they|them|about|like|want|much|many|long|been|were|will|would|could|should|today|ever|also|then|than|more|most|some|really|still|other|good|best',
    'sie|ihnen|ihre?\\p{L}?|haben|wie|was|wer|w[ei]rd(?:en|et)?|wirst|wenn|hei(?:ß|ss)t|nam\\p{L}*|abends?|der|die|das|de[mn]|und|ist|mit|auf|für|von|bei|zum?|zur|aus|sich|kommen?|geh(?:t|en)|gibt|lieblings\\p{L}*|welche\\p{L}*|deine?\\p{L}?|dich|dir|ha(?:be|st|ttest)|bist|sind|gibt|eine?\\p{L}?|nicht|auch|noch|schon|heute|gern\\p{L}?|mach(?:e|st|t|en)|gerade|kann(?:st)?|magst|viele?|wann|warum|immer|jede\\p{L}?|denn|dann|eigentlich|lange|alle\\p{L}?',
    "les?|des|une?|est|que|qui|sur|quel(?:le)?s?|avec|pour|dans|depuis|combien|comment|pourquoi|votre|fai(?:s|t|re)|aimes?|aujourd'hui|cette|est-ce|appelle|nom|soir|sont|plus",
    'los|las|hay|llaman?|nombre|noche|del|una?|con|por|qu[eé]|m[aá]s|muy|cu[aá](?:l(?:es)?|ndo|nt[oa]s?)|d[oó]nde|c[oó]mo|para|tienes?|eres|est[aá]s?|est[ea]|haces?|gusta\\p{L}*|mucho|desde|porque|hace|algo',
    'uma?|com|chamam?|nome|noite|por|n[ao]s?|d[ao]s?|qua(?:l|is|ndo|nt[oa]s?)|onde|voc[eê]|t[eê]m|faz|gosta|muito|hoje|isso|seus?|suas?|mais|como',
    'dan|ini|itu|ada|apa|kamu|yang|siapa|(?:di)?mana|kapan|kenapa|dengan|untuk|dari|suka|sudah|sekarang|hari|punya|bisa|berapa|lama',
    'bạn|cậu|mình|làm|của|không|chưa|những|được|một|các|như|thế|nào|đâu|sao|hôm|nay|với|cho|người|thích|trong|đang|này|bao|lâu|nhiêu|tên|có|là',
    'ماذا|متى|[أا]ين|كيف|لماذا|هذ[اه]|الت?ذ?ي|عندك|لديك|[أا]نت|تحب|على|إلى|كم|هل|مع|منذ|ليلة|يوم|اسم',
    '뭐\\p{L}*|무[엇슨]\\p{L}*|어[떤디느]\\p{L}*|언제\\p{L}*|어떻게|누구\\p{L}*|얼마나|그쪽\\p{L}*|좋아\\p{L}*|있\\p{L}*|이름\\p{L}*|오늘\\p{L}*|지금\\p{L}*|제일|하\\p{L}*|해\\p{L}*',
  ].join('|'),
);

/** The same of scripts without spaces. */
const ASKING_SIGNS =
  /[我你您他她它的了是在吗嗎呢什么麼叫有个個这這那哪还還记記得今天日年月大小上下中人一二三不也都很会會能要去来來做说說看想多少几幾时時候名字何誰私可以事最好行出入分方当前食物开開始]/;

/** The beginning of a word without its ending, which a question and a statement don't share. */
const stemOf = (word: string) =>
  word.length > 4
    ? word.replace(/(?:ing|ed|est|st|en|es|[tens])$/u, '')
    : word.replace(/(?<=\p{L}{3})s$/u, '');

const HANGUL = /^[가-힣]/;
const HAN = /^[\u3400-\u9fff]/;
const KANA = /[\u3041-\u30ff]/;

/** What it speaks of. In Chinese, where nothing parts the words, each sign counts. */
function contentOf(text: string): string[] {
  const found = text.toLowerCase().match(/\p{Script=Latin}+|\p{Script=Arabic}+|[가-힣]+/gu) ?? [];
  const signs =
    text.match(KANA.test(text) ? /[\u30a1-\u30ffー]{2,}|[\u3400-\u9fff]+/g : /[\u3400-\u9fff]/g) ?? [];
  return [
    ...found
      .map((word) => word.replace(/^ال/, ''))
      .filter((word) => word.length > (HANGUL.test(word) ? 1 : 2) && !ASKING.test(word))
      .map((word) => (HANGUL.test(word) ? word.slice(0, 2) : stemOf(word))),
    ...signs.filter((run) => [...run].some((sign) => !ASKING_SIGNS.test(sign))),
  ];
}

/** A longer word may end with the one that is asked for, as "Segelboote" does with "Boot". */
function isSame(asked: string, told: string): boolean {
  if (asked === told) return true;
  if (HAN.test(asked))
    return told.startsWith(asked) || (told.length > 1 && asked.startsWith(told.slice(0, 2)));
  const at = told.lastIndexOf(asked);
  return asked.length > 3 && (at === 0 || (at > 2 && told.length - at < asked.length + 3));
}

function countCommon(asked: string[], text: string): number {
  const told = contentOf(text);
  return new Set(asked.filter((word) => told.some((other) => isSame(word, other)))).size;
}

/** What says most about what is asked, at least half of it; undefined when nothing does. Of a name only a sentence about names tells. */
export function findFact(question: string, facts: Fact[], isName = false): Fact | undefined {
  const asked = contentOf(question);
  let most = Math.max(0, Math.floor((asked.length - 1) / 2));
  let best: Fact | undefined;
  for (const fact of facts) {
    const count = isName && !ASKS_NAME.test(fact.sentence) ? 0 : countCommon(asked, fact.sentence);
    if (count <= most) continue;
    most = count;
    best = fact;
  }
  return best;
}
