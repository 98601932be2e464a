import { ALONE, type Signs } from './signs';

/** Ages that no other language has as a word of its own, as "elf" and "once" are. */
const TEENS =
  '1[0-7]|(?:thir|four|fif|six|seven)teen|treize|quatorze|catorze|quinze|seize|dix-sept|trece|catorce|quince|diecis[eé]is|diecisiete|dez[ea]ss(?:eis|ete)|' +
  '(?:drei|vier|fünf|sech|sieb)zehn|(?:tiga|empat|lima|enam|tujuh) belas|mười (?:ba|bốn|lăm|sáu|bảy)|(?:ثلاث|أربع|خمس|ست|سبع)ة? عشرة?|十[三四五六七]|열(?:셋|넷|다섯|여섯|일곱)';

/** What stands in a field of its own, or between commas: "16", "Yuki (16)", "Yuki, 16, cheerful", "16/f". */
export const everywhere: Signs = {
  script: /./,
  hasSpaces: false,
  read: (text) => text,
  past: [
    // Times of the day and numbers of things
    `(?<!\\p{L})(?:at|to|till?|until|from|um|bis|jam|pukul|lúc|a las|às|الساعة|number|room|flat|size|channel|chapter|level|floor|nr\\.?|nomor|zimmer|größe|kapitel|número|numéro|chambre|số|piso|andar|lantai|tầng|الطابق|رقم) \\d+(?:${ALONE}| h)`,
  ],
  around: [
    // Addresses
    `(?<!\\p{L})(?:rua|avenida|calle|rue|avenue|jalan|phố|(?:ال)?شارع)(?!\\p{L})[^.;\\n]{1,25}?\\d+(?:[^.;\\n]{0,12}, ?\\d+)?|(?:straße|strasse|gasse|allee|weg|platz|street|road|lane) \\d+`,
  ],
  minors: [
    `(?:^|[,(、،/|]|(?<!\\d)[.。]) *(?:${TEENS})${ALONE}|(?<![\\p{L}\\d])1[0-7] ?/?[fm](?![\\p{L}\\d])`,
    // Japanese for a girl at high school
    '(?<![a-z])j[kc](?=\\d?[ぁ-ヶ一-鿿](?!ーリング)|\\d$)|^j[kc]$',
    '^ *(?:an? )?(?:pupil|minor|menor) *$',
  ],
  little: [],
  named: [],
  memories: [],
  jobs: [],
  elsewhere: [],
};
