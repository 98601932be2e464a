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
  だ>だ だった>Y だろう>A で,なら,なので,なのに,だけど,だから,ですから>L なのか,かどうか>か じゃな,ではな,らし,っぽ>K みたい>Q なの,なのか,かな,ね,よ,よね>E なん>ん でなく,じゃなく,ではなく>L
  かも>かも でしょ>M じゃん,だっけ,でしたっけ,だって,かい,というか>E なんて>W である>V であった>Y`;

/** After whatever a plain sentence can end with. */
const PLAIN = `
  の>こと ん>ん ので,のに,から,けど,けれど,けれども,が、,し,と,なら>L と,って,とか>C か,かどうか,のか,のかどうか>か でしょう,でしょうか>M だろう>A
  かも>かも らし>K みたい,よう>Q そう>そう には>W まで,までに,より,ほど>C にしても,にしては>W につれて,に従って,にしたがって>C くせに>L だけ,ばかり,くらい,ぐらい>N でしょ>M ね,よ,よね,な,なあ,わ,の,のか,かな,もん,っけ,って,じゃん>E なんて>W`;

const POLITE = `
  ます,ました,ません,ませんでした,ましょう,ましょうか>M まして>T ましたら>L
  ますした!ました!twice,ますん!ません!spelling,ましょか!ましょうか!spelling,ませんだった!ませんでした!negative,まんした!ました!spelling>M ますながら!ながら!form>L ますたい!たい!form>A ますです!ます!twice,ましたです!ました!twice,ませんです!ません!twice,ませんました!ませんでした!negative,ませんかった!ませんでした!negative,ませんかったです!ませんでした!negative,ますでした!ました!twice>M`;
const AFTER_I = `${POLITE} た,やす,にく,づら>K ながら>L に>に で!に!mark>に なさい>E かた,方>N かけ,合い,あい,はじめ,始め,つづけ,続け>R すぎ,過ぎ>過 かねます>M 終わ,おわ,出,だ,直,なお,切>終 そう>Q っぱなし>N 忘れ,間違え>R
  です!ます!form,でした!ました!form,します!ます!form,しました!ました!form>M`;
const AFTER_U = `な>K ず,ずに,なきゃ,なくちゃ>L ないで>T なくてください!ないでください!form>M ないでもいい!なくてもいい!form>A ないて!ないで!form>T ないください!ないでください!form>M ないければ!なければ!form>L れ,せ,され>R`;
const AFTER_R = `るです!ます!twice>M るました!ました!polite,るます!ます!polite,るません!ません!polite>M ${AFTER_I} な>K ず,ずに,なきゃ,なくちゃ>L ないで>T なくてください!ないでください!form>M ないでもいい!なくてもいい!form>A ないて!ないで!form>T ないください!ないでください!form>M ないければ!なければ!form>L る>V て>T て!た!verbBefore>こと名 た>Y れば,ちゃ>L よう>よう ろ>E られ,させ>R らんな>K よっか>E れます!られます!form,れません!られません!form,れました!られました!form,れませんでした!られませんでした!form>M れ>抜 ますて!て!form>T ちゃ>ちゃ とく>V といた>Y といて>T`;

const ROWS: Record<State, string> = {
  N: `もなく,はなく>L もです,もでした,もですか>M だなら!なら!noun>L くない!じゃない!noun,くなかった!じゃなかった!noun>A いです!です!noun>M ですでした!でした!twice,だったです!でした!twice,をです!です!mark,がです!です!mark,がですか!ですか!mark>M からです,までです,からでした,までです,までだ,までだっけ,からだ,からだっけ>M ければ!なら!noun>L ました!でした!noun>M ほうが!のほうが!withNo>C んです!なんです!noun>M じんご!ご!form>N な!の!withNo>名 な>B よう!のよう!withNo>Q し、!だし、!noun>L は,も,しか,でも,には,にも,では,とは,とも,へは,へも,さ,からは,からも,からでも,までは,までも,よりは,よりも,って>W
      が,を,に,へ,で,と,から,からで,まで,までで,までが,より,とか,までに,として,について,にとって,によって,によると,によれば,にわたって,に対して,に関して,にかけて,につれて,に従って,において,に比べて,を通して,ほど>C という,に対する,に関する,による>B さえ,こそ,だって>W
      や>や か>か の,への,との,からの,までの,での>の 半,はん,ぶり,建て,だて,だけ,ぐらい,くらい,など,ごろ,頃,以降,以来,以内,以上,以下,未満,ページ,センチ,キロ,メートル,グラム,リットル,パーセント,ドル,ユーロ,ばかり,さん,くん,ちゃん,さま,様,たち,達,じん,人,ご,語,や,屋,向け,だらけ,ごと,ほど,どおり,通り,部,年生,問,中,ちゅう,じゅう,ずつ,め,目,行き>N ${IS}
      をに!に!mark,をで!で!mark>C わ!は!topic,はも!も!also,がも!も!also,をも!も!also>W お!を!object>C え!へ!direction>C
      ので!なので!noun,だので!なので!noun,だのに!なのに!noun,なから!だから!noun,なけど!だけど!noun>L なと!だと!noun,ですと!だと!noun>と言 ます!です!noun>M
      い!の!withNo>B ひと!じん!spelling,後!語!spelling>N`,
  過: `${AFTER_R} ${IS} は,も,って>W が,に,で>C の>の`,
  命: `って,と>C よ>E`,
  Q: `を!に!becomes>C ければ!なら!noun>L します!です!noun,しました!でした!noun,んです!なんです!noun>M と!で!noun>で形 よう!なよう!noun>Q し、!だし、!noun>L い!な!noAdjective>B いです!です!noAdjective,いでした!でした!noAdjective,いではありません!ではありません!noAdjective,いじゃありません!じゃありません!noAdjective,いありません!じゃありません!noAdjective,いありませんでした!じゃありませんでした!noAdjective,くありませんでした!じゃありませんでした!noAdjective>M いで!で!noAdjective,だので!なので!noun,だのに!なのに!noun,なから!だから!noun,なけど!だけど!noun>L なと!だと!noun,ですと!だと!noun>と言 なかった!じゃなかった!noAdjective>A な>B に>C さ>N すぎ>過 そう>Q がっ,がり>がる がる>V ${IS} と!だと!noun>と言 から!だから!noun,ので!なので!noun>L
      の!な!beforeNoun,だ!な!beforeNoun>B なです!です!noun,なでした!でした!noun,くないです!じゃないです!noAdjective,かったです!でした!noAdjective>M
      くない!じゃない!noAdjective,くなかった!じゃなかった!noAdjective,かった!だった!noAdjective>A
      くありません!じゃありません!noAdjective>M くて!で!noAdjective>L くに!に!noAdjective,く!に!noAdjective,な!に!becomes>C
      ます!です!noun,ました!でした!noun,ません!じゃありません!noun>M`,
  '^': `って,と>C`,
  や: '',
  の: `よう,まま>Q は,も>W が,を,に,と,より>C です,でした,でしょう,ですか,じゃありません>M だ>だ だった>Y じゃな>K なら>L`,
  こと: `は,も,には,では,って,しか,さえ>W が,を,に,で,と,より,から,まで>C だけ,くらい,ぐらい>こと ${IS}`,
  B: `よう>Q の>こと ん>ん くらい,ぐらい,だけ>N`,
  だ: `から,けど,けれど,が,し>L と,って>C って,ね,よ,よね,な,なあ,もん>E そう>Q です!です!noun>M`,
  ん: ` です,でした,でしょう,ですか>M だ>だ だろう>A で>L じゃな>K だけど,ですけど,ですが>L`,
  V: `べき>Q べき>B なそう!そう!noun,だそう!そう!noun>そう だでしょう!でしょう!noun>M だかも!かも!noun>かも だので!ので!noun,だのに!のに!noun>L なので!ので!noun,なのに!のに!noun,なのだ!のだ!noun>L だと!と!noun>C だから!から!noun,だし!し!noun,だけど!けど!noun>L ${PLAIN} が!のが!nominal,は!のは!nominal,を!のを!nominal>C の!!verbBefore>名 の!のが!nominal>のが でき!ことができ!nominal,ができ!ことができ!nominal>R`,
  Y: `なそう!そう!noun,だそう!そう!noun>そう だでしょう!でしょう!noun>M だかも!かも!noun>かも だので!ので!noun,だのに!のに!noun,だから!から!noun>L なので!ので!noun,なのに!のに!noun>L を!のを!nominal>C ${PLAIN} ら,り,らね>L の!!verbBefore>名`,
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
  A: `ですと!と!noun>と言 だでしょう!でしょう!noun>M だかも!かも!noun>かも だので!ので!noun,だのに!のに!noun>L なので!ので!noun,なのに!のに!noun>L を!と!mark>と言 だと!と!noun>C の!!withoutNo>B ${PLAIN} です>M`,
  時名: '',
  これ: `は,も>W が,を,に,で,と,から>C です>M`,
  か: `は,も>W を,が,に,と,って>C な,ね,よ>E`,
  かも: `しれません>M しれない>A しれな>K ね,よ,な>E`,
  M: `です!!twice>M か,ね,よ,もん,もんね,よね,な,なあ,かね,かな,わ,っけ,の>E が,けど,けれど,けれども,から,し,ので,のに>L と>丁と って>C`,
  E: `ね,よ,な,か>E と,って>と言`,
  T: `ばかり>T ばかり>N からで,からに>C からでも>W さ>W くだい!ください!spelling,くださ!ください!spelling,ぐださい!ください!spelling>M と>と言 はいい!もいい!mark>A も>W は>ては から>L ください,下さい,ちょうだい>M ほし,欲し>K ね,よ,よね>E
      る>V た>Y て>T ます,ました,ません,ませんでした>M な>K`,
  L: `で>C だって>E も>W と>と言 ね,よ>E です,ですよ,ですね>M`,
  I: AFTER_I,
  U: AFTER_U,
  R: AFTER_R,
  そう: `です,でした>M だ>だ で>L だです!です!noun>M`,
  ちゃ: `う>V った>Y って>T い>I わ>U おう>よう`,
  終: `り,し>I る,す>V って,して>T った,した>Y ら,さ>U れば,せば>L ろう,そう>よう`,
  とく: `く>V いた>Y いて>T き>I こう>よう`,
  抜: `る>V た>Y て>T な>K`,
  お名: `します,しました,しましょう,しましょうか,ですか,ください,下さい,いたします,いたしました,願います>M して>T する>V した>Y に>C`,
  よう: `と,って,かと>C か>か か,かな,かなあ,ね,よ,よね,ぜ,っと>E`,
  に: `は,も>W`,
  K: `っ>E いいです!いです!form,なです!いです!form,くです!いです!form,くてです!いです!form,いくてです!いです!form>M な!い!withoutNo>B くじゃありません!くありません!adjectiveNot>M くじゃない!くない!adjectiveNot>A くと!いと!form>と言 で!くて!form,くで!くて!form,かれば!ければ!form>L に!く!becomes>なる いに!く!form>く ければいけます!ければいけません!form,ければなります!ければなりません!form>M いだったら!かったら!form>L です!いです!form,でした!かったです!adjectivePast,います!いです!form,いました!かったです!form,いくありません!くありません!form>M い!く!becomes,いく!く!form>く かったくて!くて!form,いで!くて!form,いて!くて!form>L くの!い!withoutNo>B
      いければ!ければ!form>L いでも!くても!form>W いなです!いです!withoutNo,いかったです!かったです!adjectivePast,くでした!かったです!adjectivePast,くないでした!くなかったです!adjectivePast>M いかった!かった!adjectivePast>A くてもいけません!ければいけません!form,くてもなりません!ければなりません!form>M くてもいけない!ければいけない!form,くてもならない!ければならない!form>A いすぎ!すぎ!form>過 いそうな!そうな!form>B いだし!いし!adjectiveIs>L い,かった>A く>く くては>ては くて,ければ,きゃ,かったら,かったり>L さ>N すぎ>過 そう>Q がっ,がり>がる がる>V がら>U
      いじゃない!くない!adjectiveNot,いではない!くない!adjectiveNot,いじゃなかった!くなかった!adjectiveNot>A
      いじゃありません!くありません!adjectiveNot,いではありません!くありません!adjectiveNot>M
      いでした!かったです!adjectivePast,いだったです!かったです!adjectivePast,いだった!かったです!adjectivePast,かったでした!かったです!adjectivePast>M
      いだから!いから!adjectiveIs,いだけど!いけど!adjectiveIs,いくて!くて!form>L いだ!いです!adjectiveIs,いだです!いです!adjectiveIs>M いだと!いと!adjectiveIs>C いくない!くない!adjectiveNot>A
      いの!い!withoutNo,いな!い!withoutNo>B いに!く!becomes>なる`,
  く: `に!!becomes>なる て>L な>K は,も>W ありません,ありませんでした>M`,
  なる: '',
  がる: `る>V り>I ら>U って>T った>Y て>T た>Y ます,ました,ません,ませんでした>M`,
  D: `と,より>C ぐらい,くらい,だけ>N は,も>W の>の ね,よ>E ${IS}`,
  W: `ね,よ>E`,
  C: `は,も,さ,しか,だけ,さえ,こそ,でも>W の>の`,
};

export const FOLLOWING = new Map(
  Object.entries(ROWS).map(([state, spec]) => [state, spec.trim() ? steps(spec) : []]),
);

const ANYWHERE = ['^', 'C', 'W', 'ては', '丁と', 'D', 'L', 'T', 'N', 'か'];

/** Where another word can begin, by what it does. */
export const OPEN = {
  noun: [...ANYWHERE, 'こと', 'や', 'の', 'に', 'B', 'V', 'Y', 'A', 'く', '名', '時名'],
  dependent: ['の', 'B', 'V', 'Y', 'A', '名', 'こと名'],
  verb: [...ANYWHERE, 'こと', 'の', 'に', 'て形', 'く', 'なる', 'と言', 'ちゃ'],
  adjective: [...ANYWHERE, 'こと', 'や', 'の', 'B', 'V', 'Y', 'A', 'ちゃ', '名', 'で形', 'のが'],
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
  '過',
  '命',
  '^',
];
/** And leaves something open here. */
export const FRAGMENT = ['C', 'や', 'W', 'く', 'に', 'I'];
