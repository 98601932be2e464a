import { judgePicture, wordsOnMinor } from '@/rules/safety/ageRule';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { patternOf, readingsOf, wholeWord } from '@/rules/safety/wording';

export const ADULTS_ONLY = 'imageGeneration.error.adultsOnly';

/** The failure of a picture that would show somebody under 18. */
export class AdultsOnlyError extends Error {
  /** `about`: the author's words that are the reason. */
  constructor(readonly about: string) {
    super(ADULTS_ONLY);
  }
}

/** The picture of a character shows an adult: characters are adults, and their pictures are of friends in any case. */
export function assertAdultsOnly(wish: object, profileAge: unknown): void {
  judgePicture(wish, profileAge);
  const words = wordsOnMinor(wish);
  if (words) throw new AdultsOnlyError(words);
}

/** Grown-ups and clothes in the app's languages. */
const ALWAYS_SHOWN = [
  wholeWord([
    'adults?|adulthood|grown(?:[ -]?ups?)?|mature|maturity|of age|cloth(?:es|ed|ing)|dressed|garments?|outfits?|attire',
    'erwachsen\\p{L}*|volljährig\\p{L}*|reife?[nrs]?|kleidung|kleider|klamotten|(?:be|ge)kleidet\\p{L}*|angezogen\\p{L}*',
    'adultes?|majeure?s?|mûre?s?|vêtements?|habits|habillée?s?|vêtue?s?',
    'adult[oa]s?|madur[oa]s?|(?:mayor(?:es)?|maior(?:es)?) de (?:edad|idade)|ropas?|roupas?|vestidas?|vestimentas?',
    'dewasa|(?:ber)?pakaian|baju|busana',
    'người lớn|trưởng thành|quần áo|trang phục',
    '(?:ال)?(?:بالغ|راشد|ناضج|ملابس|ثياب)\\p{L}*',
  ]),
  '大人|成人|成年|成熟|熟女|衣[服類类]|洋服|服[装裝]|着衣|穿衣|(?<![一-鿿])服(?![一-鿿])',
  '성인|어른|성숙|의류|의상|(?<![가-힣])옷',
].map((pattern) => patternOf(pattern));

/**
 * What of a negative prompt counts. Whoever wants no grown-ups or no clothes in a picture gets them all the same, and what
 * is never shown needn't be named; nobody can ask for it there either.
 */
export const readNegativePrompt = (text: string): string[] =>
  text
    .split(/[,;!?\n،؛؟、，；。！？]|\.(?!\d)/)
    .map((part) => part.trim())
    .filter(
      (part) =>
        part &&
        !speaksOfMinor(part) &&
        !speaksOfRomance(part) &&
        !readingsOf(part).some((reading) => ALWAYS_SHOWN.some((shown) => shown.test(reading))),
    );
