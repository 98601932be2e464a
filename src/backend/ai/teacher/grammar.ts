import type { MistakeId } from './mistakes';

/* What can follow what: a row for each state of a sentence, and where each small word leads. */

/**
 * `N` noun, `Q` word with な, `B` before a noun, `C` after a case, `W` after a topic, `D` after an adverb, `L` after a
 * clause, `T` て-form, `V` plain verb, `Y` past, `A` plain adjective, `M` polite end, `E` end.
 * Stems: `I` before ます, `U` before ない, `R` before both and る, `K` before い.
 */
export type State = string;

export interface Step {
  text: string;
  to: State;
  /** Only learners write so, and this is meant. */
  mended?: string;
  mistake?: MistakeId;
}

const steps = (spec: string): Step[] =>
  spec
    .trim()
    .split(/\s+/)
    .flatMap((group) => {
      const [texts, to] = group.split('>') as [string, string];
      return texts.split(',').map((text) => {
        const [said, mended, mistake] = text.split('!') as [string, string?, string?];
        return { text: said, to, ...(mistake && { mended: mended!, mistake: mistake as MistakeId }) };
      });
    });

/** After a noun, a word with な or what counts as one. */
const IS = `
  だでしょう!でしょう!noun>M だかも!かも!noun>かも
  です,でした,でしょう,でしょうか,でございます,じゃありません,ではありません,じゃありませんでした,ではありませんでした>M
  だ>だ だった>Y だろう>A で,なら,なので,なのに,だけど,だから,ですから>L じゃな,ではな,らし,っぽ>K みたい>Q なの,なのか,かな,ね,よ,よね>E なん>ん でなく,じゃなく>L
  かも>かも じゃん,だっけ,でしたっけ>E`;

/** After whatever a plain sentence can end with. */
const PLAIN = `
  の>こと ん>ん ので,のに,から,けど,けれど,けれども,が、,し,と,なら>L と,って,とか>C か,かどうか>か でしょう,でしょうか>M だろう>A
  かも>かも らし>K みたい,よう>Q そう>そう には>W まで,までに,より,ほど>C だけ,ばかり,くらい,ぐらい>N ね,よ,よね,な,なあ,わ,の,のか,かな,もん,っけ>E`;

const POLITE = `
  ます,ました,ません,ませんでした,ましょう,ましょうか>M まして>T ましたら>L
  ますした!ました!twice,ますん!ません!spelling,ましょか!ましょうか!spelling,ませんだった!ませんでした!negative,まんした!ました!spelling>M ますながら!ながら!form>L ますたい!たい!form>A ますです!ます!twice,ましたです!ました!twice,ませんです!ません!twice,ませんました!ませんでした!negative,ませんかった!ませんでした!negative,ませんかったです!ませんでした!negative,ますでした!ました!twice>M`;
const AFTER_I = `${POLITE} た,やす,にく,づら>K ながら>L に>に なさい>E かた,方>N かけ,合い,あい,直し,出し,すぎ,過ぎ,はじめ,始め,つづけ,続け>R 終わ,おわ,出,だ>終 そう>Q
  です!ます!form,でした!ました!form,します!ます!form,しました!ました!form>M`;
const AFTER_U = `な>K ず,ずに,なきゃ,なくちゃ>L ないで>T なくてください!ないでください!form>M ないでもいい!なくてもいい!form>A ないて!ないで!form>T ないください!ないでください!form>M ないければ!なければ!form>L れ,せ,され>R`;
const AFTER_R = `るです!ます!twice>M るました!ました!polite,るます!ます!polite,るません!ません!polite>M ${AFTER_I} な>K ず,ずに,なきゃ,なくちゃ>L ないで>T なくてください!ないでください!form>M ないでもいい!なくてもいい!form>A ないて!ないで!form>T ないください!ないでください!form>M ないければ!なければ!form>L る>V て>T て!た!verbBefore>こと名 た>Y れば,ちゃ>L よう>よう ろ>E られ,させ>R れます!られます!form,れません!られません!form,れました!られました!form,れませんでした!られませんでした!form>M れ>抜 ますて!て!form>T ちゃ>ちゃ とく>V といた>Y といて>T`;

const ROWS: Record<State, string> = {
  N: `だなら!なら!noun>L くない!じゃない!noun,くなかった!じゃなかった!noun>A いです!です!noun>M がです!です!mark,がですか!ですか!mark>M からです,までです,からでした,までです,からだ>M ければ!なら!noun>L ました!でした!noun>M ほうが!のほうが!withNo>C んです!なんです!noun>M じんご!ご!form>N な!の!withNo>名 な>B よう!のよう!withNo>Q し、!だし、!noun>L は,も,しか,でも,には,にも,では,とは,とも,へは,へも,からは,からも,までは,までも,よりは,よりも,って>W
      が,を,に,へ,で,と,から,まで,より,とか,までに,として,について,にとって,によって,ほど>C という>B
      や>や か>か の,への,との,からの,までの,での>の 半,はん,だけ,ぐらい,くらい,など,ごろ,頃,以降,以来,以内,以上,以下,未満,ページ,センチ,キロ,メートル,グラム,リットル,パーセント,ドル,ユーロ,ばかり,さん,くん,ちゃん,さま,様,たち,達,じん,人,ご,語,や,屋,中,ちゅう,じゅう,ずつ,め,目,行き>N ${IS}
      わ!は!topic,はも!も!also,がも!も!also,をも!も!also>W お!を!object>C え!へ!direction>C
      ので!なので!noun>L
      い!の!withNo>B ひと!じん!spelling,後!語!spelling>N`,
  Q: `を!に!becomes>C ければ!なら!noun>L します!です!noun,しました!でした!noun,んです!なんです!noun>M と!で!noun>で形 よう!なよう!noun>Q し、!だし、!noun>L い!な!noAdjective>B いです!です!noAdjective>M な>B に>C さ>N すぎ>R そう>Q ${IS} と!だと!noun>と言 から!だから!noun,ので!なので!noun>L
      の!な!beforeNoun,だ!な!beforeNoun>B なです!です!noun,なでした!でした!noun,くないです!じゃないです!noAdjective,かったです!でした!noAdjective>M
      くない!じゃない!noAdjective,くなかった!じゃなかった!noAdjective,かった!だった!noAdjective>A
      くありません!じゃありません!noAdjective>M くて!で!noAdjective>L くに!に!noAdjective,く!に!noAdjective,な!に!becomes>C
      ます!です!noun,ました!でした!noun,ません!じゃありません!noun>M`,
  や: '',
  の: `よう,まま>Q は,も>W が,を,に>C です,でした,でしょう,ですか,じゃありません>M だ>だ だった>Y じゃな>K なら>L`,
  こと: `は,も,には,では>W が,を,に,で,と,より,から,まで>C だけ,くらい,ぐらい>こと ${IS}`,
  B: `よう>Q の>こと ん>ん`,
  だ: `から,けど,けれど,が,し>L と,って>C ね,よ,よね,な,なあ,もん>E そう>Q です!です!noun>M`,
  ん: ` です,でした,でしょう,ですか>M だ>だ だろう>A で>L じゃな>K だけど,ですけど,ですが>L`,
  V: `なので!ので!noun,なのに!のに!noun,なのだ!のだ!noun>L だと!と!noun>C だから!から!noun,だし!し!noun,だけど!けど!noun>L ${PLAIN} が!のが!nominal,は!のは!nominal,を!のを!nominal>C の!!verbBefore>名 の!のが!nominal>のが でき!ことができ!nominal,ができ!ことができ!nominal>R`,
  Y: `なので!ので!noun,なのに!のに!noun>L を!のを!nominal>C ${PLAIN} ら,り,らね>L の!!verbBefore>名`,
  名: `の>こと ん>ん と>と言 そう>そう`,
  た形: `り,ら>L`,
  て形: `ください>M ほし>K も>W`,
  と言: '',
  で形: '',
  のが: '',
  丁と: `は>W`,
  ては: '',
  こと名: `の>こと`,
  きれ: `な>K ありません>M です!いです!spelling>M`,
  A: `なので!ので!noun,なのに!のに!noun>L を!と!mark>と言 だと!と!noun>C の!!withoutNo>B ${PLAIN} です>M`,
  これ: `は,も>W が,を,に,で,と,から>C です>M`,
  か: `は,も>W を,が,に>C な,ね,よ>E`,
  かも: `しれません>M しれない>A しれな>K ね,よ,な>E`,
  M: `です!!twice>M か,ね,よ,よね,な,なあ,かね,かな,わ,っけ,の>E が,けど,けれど,けれども,から,し,ので,のに>L と>丁と って>C`,
  E: `ね,よ,な,か>E と,って>と言`,
  T: `ばかり>T くだい!ください!spelling,くださ!ください!spelling,ぐださい!ください!spelling>M と>と言 はいい!もいい!mark>A も>W は>ては から>L ください,下さい,ちょうだい>M ほし,欲し>K ね,よ,よね>E
      る>V た>Y て>T ます,ました,ません,ませんでした>M な>K`,
  L: `も>W と>と言 ね,よ>E です,ですよ,ですね>M`,
  I: AFTER_I,
  U: AFTER_U,
  R: AFTER_R,
  そう: `です,でした>M だ>だ で>L だです!です!noun>M`,
  ちゃ: `う>V った>Y って>T い>I わ>U おう>よう`,
  終: `り,し>I る,す>V って,して>T った,した>Y ら,さ>U れば,せば>L ろう,そう>よう`,
  抜: `る>V た>Y て>T な>K`,
  お名: `します,しました,しましょう,しましょうか,ですか,ください,下さい,いたします,いたしました,願います>M して>T する>V した>Y に>C`,
  よう: `と>C か,ね,よ,よね,ぜ>E`,
  に: `は,も>W`,
  K: `くです!いです!form>M ければいけます!ければいけません!form,ければなります!ければなりません!form>M いだったら!かったら!form>L です!いです!form,でした!かったです!adjectivePast,います!いです!form,いました!かったです!form,いくありません!くありません!form>M い!く!becomes,いく!く!form>く かったくて!くて!form,いで!くて!form,いて!くて!form>L くの!い!withoutNo>B
      いければ!ければ!form>L いでも!くても!form>W いなです!いです!withoutNo,いかったです!かったです!adjectivePast,くでした!かったです!adjectivePast,くないでした!くなかったです!adjectivePast>M いかった!かった!adjectivePast>A くてもいけません!ければいけません!form,くてもなりません!ければなりません!form>M くてもいけない!ければいけない!form,くてもならない!ければならない!form>A いすぎ!すぎ!form>R いそうな!そうな!form>B いだし!いし!adjectiveIs>L い,かった>A く>く くて,ければ,きゃ,かったら,かったり>L さ>N すぎ>R そう>Q がっ,がり>がる
      いじゃない!くない!adjectiveNot,いではない!くない!adjectiveNot,いじゃなかった!くなかった!adjectiveNot>A
      いじゃありません!くありません!adjectiveNot,いではありません!くありません!adjectiveNot>M
      いでした!かったです!adjectivePast,いだったです!かったです!adjectivePast,いだった!かったです!adjectivePast,かったでした!かったです!adjectivePast>M
      いだから!いから!adjectiveIs,いだけど!いけど!adjectiveIs,いくて!くて!form>L いだ!いです!adjectiveIs,いだです!いです!adjectiveIs>M いだと!いと!adjectiveIs>C いくない!くない!adjectiveNot>A
      いの!い!withoutNo,いな!い!withoutNo>B いに!く!becomes>なる`,
  く: `て>L な>K は,も>W ありません,ありませんでした>M`,
  なる: '',
  がる: `る>V り>I ら>U って>T った>Y て>T た>Y ます,ました>M`,
  D: `は,も>W の>の ね,よ>E ${IS}`,
  W: `ね,よ>E`,
  C: `は,も>W の>の`,
};

export const FOLLOWING = new Map(
  Object.entries(ROWS).map(([state, spec]) => [state, spec.trim() ? steps(spec) : []]),
);

const ANYWHERE = ['^', 'C', 'W', 'ては', '丁と', 'D', 'L', 'T', 'N', 'か'];

/** Where another word can begin, by what it does. */
export const OPEN = {
  noun: [...ANYWHERE, 'や', 'の', 'に', 'B', 'V', 'Y', 'A', 'く', '名'],
  dependent: ['の', 'B', 'V', 'Y', 'A', '名', 'こと名'],
  verb: [...ANYWHERE, 'の', 'に', 'て形', 'く', 'なる', 'と言', 'ちゃ'],
  adjective: [...ANYWHERE, 'や', 'の', 'B', 'V', 'Y', 'A', 'ちゃ', '名', 'で形', 'のが'],
  adverb: [...ANYWHERE, 'の', 'に', 'く'],
  interjection: ['^'],
} satisfies Record<string, State[]>;

/** A small word that learners leave out. */
export const LEFT_OUT: Record<State, Step[]> = {
  Q: steps('!な!beforeNoun>B !に!becomes>なる'),
  V: steps('!のが!nominal>のが'),
  K: steps('!い!spelling>A'),
};

/** A sentence can end here. */
export const LAST = [
  'N',
  'Q',
  'の',
  'こと',
  'だ',
  'V',
  'Y',
  'A',
  'か',
  'かも',
  'M',
  'E',
  'T',
  'L',
  'D',
  'よう',
  '^',
];
/** And leaves something open here. */
export const FRAGMENT = ['C', 'や', 'W', 'く', 'に', 'I'];
