import { getDictionary, toHiragana, type Entry } from './dictionary';
import { fromRomaji } from './romaji';
import { normalize, wordsIn } from './hear';
import type { TeacherTexts } from './texts';

/* What the learner wants, which isn't always to answer. */

const KANA = /[\u3040-\u30ff]/;
const HAN = /[\u3400-\u9fff]/;
/** More than a name. */
const OTHER = /\p{Ll}{2,}\s+\p{Ll}|\p{Script=Hangul}|\p{Script=Arabic}/u;
const BYE =
  /さようなら|さよなら|バイバイ|ばいばい|じゃあ?[、\s]*(?:ね|また)|では[、\s]*また|また(?:ね|明日|あした|今度|こんど)|おやすみ/;
/** Each sentence says no more than that. */
const LOST =
  /^(?:(?:すみません|ごめんなさい|先生|せんせい|あのう?|えっと|はい|いいえ)[、,]*)*(?:(?:よく|まだ|ちょっと|全然|ぜんぜん|意味が|いみが)*(?:わか|分か)(?:りません(?:でした)?|らない(?:です)?|んない)|もう(?:いちど|一度|いっかい|一回)(?:、?(?:お願い|おねがい|言って|いって|話して|はなして|きかせて|聞かせて).*)?|(?:もっと|もうすこし|もう少し|もうちょっと)*ゆっくり、?(?:お願い|おねがい|(?:はな|話|い|言)[しっ]て、?(?:ください|下さい|くれ|いただ|もらえ|ほしい)).*|(?:え|なに|何|はい)?[?？]+)[ねよ]?$/;
const isLost = (said: string) =>
  said
    .replace(/[\s\u3000]+/g, '')
    .split(/[。.!！]+/)
    .filter(Boolean)
    .every((sentence) => LOST.test(sentence));
const HOW_TO_SAY =
  /^(?<it>[^。、\s]+?)[\s\u3000]*(?:(?:は|って)[、\s\u3000]*(?:日本語|にほんご)[\s\u3000]*で(?:は|も)?|って|(?<![ごひこおあ])とは)[、\s\u3000]*(?:なん|何|どう)/;
const QUOTED = /["“”„«»「『‘](.+?)["“”«»」』’]/;

export interface Wish {
  kind: 'answer' | 'bye' | 'again' | 'word' | 'notJapanese';
  /** As it is written in kana, or as it was typed. */
  said: string;
  /** It was typed in Latin letters. */
  isRomaji: boolean;
  /** The word asked for. */
  asked?: string;
}

/** Chinese and Japanese share signs; only one of the two is made of words that are known here. */
const isJapanese = (text: string) =>
  KANA.test(text) ||
  (HAN.test(text) &&
    wordsIn(text).reduce((length, entry) => length + entry.text.length, 0) * 2 > text.length);

export function findWish(message: string, { hears }: TeacherTexts): Wish {
  const typed = normalize(message);
  const kana = KANA.test(typed) || HAN.test(typed) ? undefined : fromRomaji(typed);
  const said = kana ?? typed;
  const wish = (kind: Wish['kind'], asked?: string): Wish => ({ kind, said, isRomaji: !!kana, asked });

  const isMixed = OTHER.test(typed) && KANA.test(typed);
  const { it, it2, it3 } =
    (HOW_TO_SAY.exec(said) ?? (kana ? null : hears.howToSay.exec(typed)))?.groups ?? {};
  const asked = it ?? it2 ?? it3;
  if (asked) return wish('word', (QUOTED.exec(typed)?.[1] ?? asked).trim());
  // Asks in their own language what a Japanese word means.
  const isAsked = /[?？؟]/.test(typed) || hears.lost.test(typed);
  if ((isMixed && isAsked) || (KANA.test(typed) && hears.lost.test(typed))) {
    const japanese = /[\u3040-\u30ff\u3400-\u9fff]+/.exec(QUOTED.exec(typed)?.[1] ?? typed)![0];
    return wish('word', wordsIn(japanese)[0]?.text ?? japanese);
  }
  const isForeign = !kana && !isJapanese(typed);
  if (BYE.test(said) || (isForeign && hears.bye.test(typed))) return wish('bye');
  if (isLost(said) || (isForeign && hears.lost.test(typed))) return wish('again');
  return wish(isForeign ? 'notJapanese' : 'answer');
}

/** The meanings of a word, without what only explains them. */
export const meaningsOf = (text: string) =>
  text
    .replace(/[(（].*?[)）]/g, '')
    .split(/[,;，；、،؛]/)
    .map((meaning) => meaning.trim())
    .filter(Boolean);

/** Finds the Japanese word for one in the learner's language, or what is asked about itself. */
export function translate(asked: string, { words, hears: { small } }: TeacherTexts): Entry | undefined {
  const { heard, written } = getDictionary();
  const japanese = heard.get(toHiragana(asked))?.find(({ isTaught }) => isTaught);
  if (japanese) return japanese;
  const plain = (text: string) => text.toLowerCase().normalize('NFC').trim().replace(small, '');
  const wanted = plain(asked);
  const isMeant = (meaning: string | undefined) =>
    !!meaning && [plain(meaning), `${plain(meaning)}s`].includes(wanted);
  const found = Object.entries(words).map(([word, text]) => ({ word, meanings: meaningsOf(text) }));
  const match =
    found.find(({ meanings }) => isMeant(meanings[0])) ??
    found.find(({ meanings }) => meanings.some(isMeant));
  return match && written.get(match.word);
}
