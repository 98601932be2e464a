import { parse, type Part, type Path } from './parse';
import { KANJI, type Mend } from './phrases';
import { read } from './read';

/* Tells whether a sentence is right, wrong or beyond the teacher. It is wrong only where nothing right can be read in it. */

export type MistakeId =
  | 'greeting'
  | 'topic'
  | 'object'
  | 'direction'
  | 'negative'
  | 'polite'
  | 'twice'
  | 'likes'
  | 'adjectivePast'
  | 'adjectiveNot'
  | 'adjectiveIs'
  | 'noAdjective'
  | 'beforeNoun'
  | 'withoutNo'
  | 'alive'
  | 'lifeless'
  | 'goal'
  | 'living'
  | 'place'
  | 'day'
  | 'past'
  | 'oneself'
  | 'honour'
  | 'also'
  | 'becomes'
  | 'counting'
  | 'does'
  | 'form'
  | 'future'
  | 'gives'
  | 'mark'
  | 'means'
  | 'meets'
  | 'never'
  | 'nominal'
  | 'noun'
  | 'order'
  | 'ownVerb'
  | 'pair'
  | 'spelling'
  | 'these'
  | 'verbBefore'
  | 'when'
  | 'withNo';

export interface Checked {
  /** Undefined in doubt. */
  isRight?: boolean;
  mended: string;
  found: MistakeId[];
  /** The words, as they are most likely meant. */
  parts: Part[];
  /** Something in it is never said, though the rest can't be told. */
  isBroken?: boolean;
  /** Words that sound or look the same, and would be right. */
  alike?: Part[];
  /** The words just as they stand, where all of them are known and none is misspelt: whatever is wrong is how they go together. */
  literal?: Part[];
}

/** What isn't known may make another word with what is beside it. */
const isUnclear = (parts: Part[], { part }: Mend) =>
  parts.some(
    ({ isForeign, text, start, end }) =>
      isForeign && KANJI.test(text) && start <= part.end && end >= part.start,
  );

/** In signs. Nobody who learns writes longer sentences, and reading them would take too long. */
const LONGEST = 80;

const GAPS = /[\s\u3000]/;

/** Whoever draws out the last sound, or laughs, means the same. */
const DRAWN =
  /(?<=[だねよなわいたうすれえまさかのあ])[ー〜~]+(?=$|[\s\p{P}])|(?<=[かだよ]な)[あぁ]+(?=$|[\s\p{P}])|(?<=[ぁ-んー])(?:[wｗ]+|笑)(?=[\s\p{P}]*$)|\((?:笑|泣|汗)\)/gu;

/** Puts what is meant where it was said otherwise, and leaves the learner's gaps alone. */
function write(text: string, places: number[], mends: Mend[]): string {
  let mended = text;
  for (const { part, mended: by } of [...mends].sort((one, other) => other.part.start - one.part.start)) {
    const to = places[part.end - 1]! + 1;
    const from = part.end > part.start ? places[part.start]! : to;
    mended = mended.slice(0, from) + by + mended.slice(to);
  }
  return mended;
}

/** They are never said so, whatever else stands around them. */
const NEVER = (
  [
    [/(?<=同じ)の(?=[ァ-ヶ\u3400-\u9fff])(?![一二三四五六七八九十何])/g, '', 'withNo'],
    [/(?<=子供|子ども|[学高]生)(?=時[、にはも])/g, 'の', 'withNo'],
    [/(?<=こども|がくせい)(?=とき[、にはも])/g, 'の', 'withNo'],
    [/(?<=時)半分(?=です|でした|[にはか])/g, '半', 'counting'],
    [/(?<=[いにんよごくちう]じ)はんぶん(?=です|でした|[にはか])/g, 'はん', 'counting'],
    [
      /(?<=[一二三四五六七八九十\d])月(?=間|勉強し|練習し|住んで|働いて|習って|待ち|待って)/g,
      'か月',
      'counting',
    ],
    [/(?<=[一二三四五六七八九十何\d])時(?=待ち|待って|待った|泳|歩|走|かか)/g, '時間', 'counting'],
    [/(?<=[いにんよごくちう]じ)(?=まちま|まって|あるきま|およぎま|かかり)/g, 'かん', 'counting'],
    [/(?<=(?:私|僕|俺|わたし|ぼく)の(?:息子|娘|妹|弟|むすこ|むすめ|いもうと|おとうと))さん/g, '', 'oneself'],
    [/(?<=(?:私|僕|わたし|ぼく)の)ご(?=両親|家族|主人|りょうしん|かぞく)/g, '', 'oneself'],
    [
      /(?<=^[^はがを]+と[^はがを]+と、?)(?:何|なに|どれ|だれ|どこ|いつ|どの)(?=が|のほう|の方)/g,
      'どちら',
      'mark',
    ],
    [
      /(?<=(?:家族|クラス|兄弟|かぞく)の(?:中|なか)で)(?:どちら|どっち|何|どれ)(?=が(?:一番|いちばん))/g,
      'だれ',
      'mark',
    ],
    [/(?<=の(?:中|なか)で)(?:どちら|どっち)(?=が(?:一番|いちばん))/g, '何', 'mark'],
    [/(?:いくつ|何個)(?=います)/g, '何人', 'counting'],
    [/何人(?=あります)/g, 'いくつ', 'counting'],
    [
      /とても(?=(?:食べ|飲み|歩き|働き|話し|勉強し|買い|撮り|作り|泳ぎ|走り|遊び|読み)ま[すし])/g,
      'たくさん',
      'ownVerb',
    ],
    [
      /とても(?=(?:たべ|のみ|あるき|はたらき|はなし|べんきょうし|かい|とり|よみ)ま[すし])/g,
      'たくさん',
      'ownVerb',
    ],
    [/たくさん(?=(?![欲多])[\u3400-\u9fff]{1,2}し?(?:い|かった)です)/g, 'とても', 'ownVerb'],
    [
      /たくさん(?=(?:あつ|さむ|たのし|むずかし|おいし|おもしろ|いそがし|とお|たか|うれし)(?:い|かった)です)/g,
      'とても',
      'ownVerb',
    ],
    [
      /たくさん(?=(?:静か|きれい|好き|便利|元気|有名|しずか|すき|べんり|げんき)(?:です|でした))/g,
      'とても',
      'ownVerb',
    ],
    [/(?<=(?:ます|です|ました|でした)が、.{2,30}[^んそう])だ$/g, 'です', 'polite'],
    [
      /(?<=^(?:子供|子ども|こども|学生|がくせい|高校生|小さい|ちいさい|若い|わかい)の?(?:時|とき|頃|ころ)[、は](?:(?!今|いま|から|けど|が、|て、).)*)ます$/g,
      'ました',
      'past',
    ],
    [
      /(?<=^(?:子供|子ども|こども|学生|がくせい|高校生|小さい|ちいさい|若い|わかい)の?(?:時|とき|頃|ころ)[、は](?:(?!今|いま|から|けど|が、|て、).)*(?:ません|[好嫌]い?き?|すき|きらい))(?:です)?$/g,
      'でした',
      'past',
    ],
    [/(?<=に興味|にきょうみ)です/g, 'があります', 'ownVerb'],
    [/(?<=[うくすつぬぶむる](?:前|まえ))[でを](?!す)/g, 'に', 'mark'],
    [/(?<!っ)て(?=(?:前|まえ)に(?![出進並行で]))/g, 'る', 'verbBefore'],
    [/(?<=同じ|おなじ)な(?![のんら])/g, '', 'beforeNoun'],
    [/が(?=(?:興味|きょうみ)が)|の(?=(?:興味|きょうみ)があり)/g, 'に', 'mark'],
    [/(?<=に興味|にきょうみ)します/g, 'があります', 'ownVerb'],
    [/(?<=月[一二三四五六七八九十])つ/g, '日', 'counting'],
    [/(?<![時じ][^はがを、]{0,8})(?<=分|ふん|ぷん)(?:ごろ|頃)(?=かか|待|まち|まって|歩)/g, 'ぐらい', 'mark'],
    [/(?<=(?:ます|です|ました|でした)が、.{2,30}[しなよ多高安暑寒]い)$/g, 'です', 'polite'],
    [/いちつ(?![うくきけ])/g, 'ひとつ', 'counting'],
    [/さんつ(?![うくきけ])/g, 'みっつ', 'counting'],
    [/はちつ(?![うくきけ])/g, 'やっつ', 'counting'],
    [/じゅうつ(?![うくきけ])/g, 'とお', 'counting'],
    [/(?:半)([一二三四五六七八九十\d]+時)(?!間)/g, '$1半', 'order'],
    [
      /(?<!ご)はん((?:いち|に|さん|よ|ご|ろく|しち|はち|く|じゅう|じゅういち|じゅうに)じ)(?![かゃゅょ])/g,
      '$1はん',
      'order',
    ],
    [/(?<=^|[はが、])前([一二三四五六七八九十\d]+(?:年|か月|週間|日|時間))(?=に)/g, '$1前', 'order'],
    [/([一二三四五六七八九十\d]+日)([一二三四五六七八九十\d]+月)(?!間)/g, '$2$1', 'order'],
    [/([一二三四五六七八九十\d]+時半?)(午[前後])/g, '$2$1', 'order'],
    [/^から([^、]+です)(?=、)/g, '$1から', 'order'],
    [/(?<=いち|に|さん|し|ご|ろく|しち|はち|く|じゅう)げつ(?!よう|かん|まつ)/g, 'がつ', 'counting'],
    [/(?<=^|[はもで、])ずと(?=[いうえおはべねま\u3400-\u9fff])/g, 'ずっと', 'spelling'],
    [
      /(?<=^(?!私|わたし|僕|ぼく)[^、はが]{1,10}[がは](?:私|わたし|僕|ぼく)[のを][^に]*[てで])あげ(?=ま[しす]|た)/g,
      'くれ',
      'gives',
    ],
    [/(?<=^(?:私|わたし|僕|ぼく)は(?:(?![がはに、]).)*[てで])くれ(?=ま[しす]|た)/g, 'あげ', 'gives'],
    [/好きます/g, '好きです', 'noun'],
    [/好きません/g, '好きじゃありません', 'noun'],
    [/(?<=が)(?<!(?:なか|みち|しゃ|せき|て)が)すきます/g, 'すきです', 'noun'],
    [/(?<=が)(?<!(?:なか|みち|しゃ|せき|て)が)すきません/g, 'すきじゃありません', 'noun'],
    [/(?<=となり|隣|横|そば|近く|ちかく)のです$/g, 'です', 'noun'],
    [/時間(?=から(?:です|始ま|はじま))/g, '時', 'counting'],
    [/じかん(?=から(?:です|はじま))/g, 'じ', 'counting'],
    [/(?<!そし)て(?=(?:とき|時)[、にはも])/g, 'た', 'verbBefore'],
    [
      /(?<=[時じ])まで(?=[一二三四五六七八九十\d]+時まで|[いさよごろしはくじ][^、]{0,4}じまで)/g,
      'から',
      'mark',
    ],
    [/をも(?=[、\u3400-\u9fffァ-ヶ])/g, 'も', 'also'],
    [/(?<=ありがとう|ごめんなさい|おはよう|こんにちは)を(?=[言いゆ])/g, 'と', 'mark'],
    [/(?<=だれ|誰)を(?=(?:一緒|いっしょ)に(?!連|つれ))/g, 'と', 'mark'],
    [/(?<=[\u3400-\u9fffァ-ヶ])にに(?=なり|なっ)/g, 'に', 'mark'],
    [/をを/g, 'を', 'mark'],
    [/(?<=[がを])ごつ(?=[あくかた])/g, 'いつつ', 'counting'],
    [/(?<=[っい])て(?=と(?:思|おも)[いう])/g, 'た', 'verbBefore'],
    [/くて(?=と(?:思|おも)[いう])/g, 'い', 'form'],
    [/たくさんの(?=です)/g, 'たくさん', 'withNo'],
    [/全部に(?=[食飲読見使覚])/g, '全部', 'mark'],
    [/(?<=[\u3400-\u9fff][うくぐすつぬぶむる])の(?=こと[がはを])/g, '', 'withNo'],
    [/少し(?=ので|から、)/g, '少ない', 'form'],
    [/(?<=^|[はがをだ、])ろくつ(?![うくし])/g, 'むっつ', 'counting'],
    [/速く(?=起き|寝|帰)/g, '早く', 'spelling'],
    [/初め(?=ます|ました|ません|る|よう|たい|なければ)/g, '始め', 'spelling'],
    [/(?<=を)帰し(?=に|ま|て)/g, '返し', 'spelling'],
    [/(?<=の)分化/g, '文化', 'spelling'],
    [/(?<=が)居た(?=い|く|か)/g, '痛', 'spelling'],
    [/(?<=^|、)来の(?=[月火水木金土日]曜)/g, '来週の', 'spelling'],
    [/(?<=毎)の(?=[朝晩日週月年])/g, '', 'withNo'],
    [/(?<=じゃ|では)ありない/g, 'ない', 'form'],
    [/(?<=なければ(?:いけ|なり))ます/g, 'ません', 'form'],
    [/(?<=い)です(?=のに)/g, '', 'adjectiveIs'],
    [/(?<=か月|ヶ月|カ月|週間|時間|日間|年間|かげつ|しゅうかん|じかん)(?:ごろ|頃)/g, 'ぐらい', 'mark'],
    [/(?<=たくさん)(?:で(?!き)|に|を)(?![すも])/g, '', 'mark'],
    [/(?<=^[^と]+と[^と]+と、?)どれ(?=が)/g, 'どちら', 'mark'],
    [/(?<=[ただ]ばかり)(?=時|とき)/g, 'の', 'withNo'],
    [/時半間/g, '時間半', 'counting'],
    [/(?<=[早速遅長短高安多暑寒悪強弱重軽広狭新古])くです/g, 'いです', 'form'],
    [/ないで(?=もいい)/g, 'なくて', 'form'],
    [/なくて(?=ください|下さい)/g, 'ないで', 'form'],
    [/(?<=でした|ました|ません)です(?!か)/g, '', 'twice'],
    [/(?<=^|[はへにで])始めて(?=[\u3400-\u9fff])/g, '初めて', 'spelling'],
    [/一所に/g, '一緒に', 'spelling'],
    [/(?<=った|んだ)(?=あり(?:ます|ません))/g, 'ことが', 'nominal'],
    [/(?<=[ただ])ところ(?=があり(?:ます|ません))/g, 'こと', 'nominal'],
    [/しって(?=いません)/g, 'しり', 'form'],
  ] as const
).map(([said, mended, mistake]) => ({ said, mended, mistake }));

const neverSaid = (text: string): Mend[] =>
  NEVER.flatMap(({ said, mended, mistake }) =>
    [...text.matchAll(said)].map(({ index, 0: found, ...groups }) => ({
      part: { start: index, end: index + found.length, text: found, to: '' },
      mended: mended.replace(/\$(\d)/g, (_sign, at: string) => groups[Number(at) - 1]!),
      mistake,
    })),
  );

interface Candidate {
  path: Path;
  mends: Mend[];
  isDoubtful: boolean;
  cost: number;
}

const mistakesIn = ({ mends }: Candidate) => [...new Set(mends.map(({ mistake }) => mistake))];

const QUOTED = /「[^「」]*」|『[^『』]*』|“[^“”]*”|"[^"]*"/g;

/** The words of a sentence without what stands between them, and where each sign of them is. */
interface Stripped {
  plain: string;
  places: number[];
  /** Where there is room. */
  gaps: Set<number>;
  /** Where each begins that somebody has said, and where it ends. */
  quotes: Map<number, number>;
}

export function strip(sentence: string): Stripped {
  const places: number[] = [];
  const gaps = new Set([0]);
  const drawn = [...sentence.matchAll(DRAWN)].map(
    ({ 0: signs, index }) => [index, index + signs.length] as const,
  );
  let plain = '';
  for (const { 0: sign, index } of sentence.matchAll(/./gsu)) {
    if (drawn.some(([start, end]) => index >= start && index < end)) continue;
    const isPoint = sign === '.' && /\d/.test(sentence[index + 1] ?? '');
    if (isPoint || /[\p{L}\p{N}々、,%]/u.test(sign)) {
      plain += sign === ',' ? '、' : sign;
      places.push(index);
    } else if (GAPS.test(sign)) gaps.add(plain.length);
  }
  const quotes = [...sentence.matchAll(QUOTED)]
    .map(({ 0: quote, index }): [number, number] => [
      places.filter((place) => place < index).length,
      places.filter((place) => place < index + quote.length).length,
    ])
    // A whole sentence in quotes is the learner's own.
    .filter(([start, end]) => start < end && end - start < plain.length);
  return { plain, places, gaps, quotes: new Map(quotes) };
}

function readingsOf(sentence: string) {
  const { plain, places, gaps, quotes } = strip(sentence);
  // A topic can be asked about by itself.
  const isAsked = /[はも]\s*[?？]/.test(sentence);
  const paths = plain.length > LONGEST ? [] : parse(plain, gaps, quotes);
  const found = paths.flatMap((path) => {
    const reading = read(path, gaps, /[?？]/.test(sentence));
    if (!reading) return [];
    const own = path.parts.flatMap((part) =>
      part.mistake ? [{ part, mended: part.mended!, mistake: part.mistake }] : [],
    );
    const mends = [...own, ...reading.mends];
    return {
      path,
      mends,
      isDoubtful:
        reading.isDoubtful ||
        (path.isFragment && !isAsked) ||
        // What isn't known in Chinese signs is mostly right, and nothing beside it can be mended.
        path.parts.some(
          ({ isUnknown, piece, text }) => isUnknown && (mends.length > 0 || !!piece || !KANJI.test(text)),
        ) ||
        mends.some((each) => isUnclear(path.parts, each)),
      cost: path.cost,
    };
  });
  const literal = paths
    .filter(({ parts, isFragment }) => !isFragment && parts.every(({ mistake }) => !mistake))
    .sort((one, other) => one.cost - other.cost)[0];
  return {
    ...{ places, literal },
    // What somebody has said stands as it was.
    never: neverSaid(plain).filter(({ part }) =>
      [...quotes].every(([start, end]) => part.end <= start || part.start >= end),
    ),
    found: found.sort(
      (one, other) => mistakesIn(one).length - mistakesIn(other).length || one.cost - other.cost,
    ),
  };
}

const MOST_MENDS = 4;
/** Nobody reads a sentence so where another way is this much shorter. */
const FARFETCHED = 0.35;
/** A word that sounds the same is hardly less likely. */
const ALIKE = 0.45;
/** And a mistake isn't found in a reading that is longer by this than others. */
const UNLIKELY = 0.6;
/** Words are taken as they stand unless that is longer by this. */
const LITERAL = 1;

/** By the rules alone. What is mended is checked in its turn, and is right in the end or isn't offered. */
export function checkByRules(sentence: string, rounds = 3): Checked {
  const { places, found, never, literal } = readingsOf(sentence);
  const sure = found.filter(({ isDoubtful }) => !isDoubtful);
  const least = Math.min(...found.map(({ cost }) => cost));
  const best = sure.find(({ mends, cost }) => mends.length && cost <= least + UNLIKELY);
  const isLikely = (each: Candidate) =>
    !each.mends.length && each.cost <= (best?.cost ?? Infinity) + FARFETCHED;
  const right = sure.find(isLikely);
  const as = ({ path }: Candidate): Checked => ({ mended: sentence, found: [], parts: path.parts });
  if (never.length) {
    const after = rounds ? checkByRules(write(sentence, places, never), rounds - 1) : undefined;
    const parts = found[0]?.path.parts ?? [];
    if (after?.isRight === undefined) return { mended: sentence, found: [], parts, isBroken: true };
    const mistakes = [...never.map(({ mistake }) => mistake), ...after.found];
    return { isRight: false, mended: after.mended, found: [...new Set(mistakes)], parts };
  }
  if (right) return { ...as(right), isRight: true };
  // Whoever says it twice means it.
  const once = /^\s*([^\s\p{P}]{2,8})[、！!]?\1[\p{P}\s]*$/u.exec(sentence)?.[1];
  if (once) {
    const { isRight, parts } = checkByRules(once);
    return { isRight: isRight || undefined, mended: sentence, found: [], parts };
  }
  // What may be right isn't corrected.
  const doubtful = found.find(isLikely) ?? found[0];
  const unsure = doubtful ? as(doubtful) : { mended: sentence, found: [], parts: [] };
  if (!best || best.mends.length > MOST_MENDS || found.some(isLikely)) return unsure;
  const mended = write(sentence, places, best.mends);
  const after = rounds ? checkByRules(mended, rounds - 1) : unsure;
  if (after.isRight === undefined) return unsure;
  const mistakes = [...new Set([...mistakesIn(best), ...after.found])];
  const alike = sure.find(({ mends: own, cost }) => !own.length && cost <= best.cost + ALIKE)?.path.parts;
  return {
    ...{ ...as(best), isRight: false, mended: after.mended, found: mistakes },
    ...(alike && { alike }),
    ...(literal && literal.cost <= best.cost + LITERAL && { literal: literal.parts }),
  };
}
