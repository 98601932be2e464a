import {
  CLASSIC_MEN,
  CLASSIC_WOMEN,
  EASTERN_MEN,
  EASTERN_WOMEN,
  FANTASY_MEN,
  FANTASY_WOMEN,
  MODERN_MEN,
  MODERN_WOMEN,
} from '../characterInstructions/names';

/**
 * How people are spoken of in a language. The texts are parts of patterns, with "|" between words; letters that follow
 * or precede a word make another one of it, but where a language writes without spaces.
 */
export interface WishWords {
  /** Names are told by their capitals, stand among words that are written apart, or among signs that aren't. */
  writing: 'capitals' | 'words' | 'signs';
  /** Where `name` stands that is given outright: "her name is", "a baker called". */
  named: RegExp;
  /** Who is a woman or a man by the word for them. */
  woman: string;
  man: string;
  /** Who may be either. A name can follow them, and is none of them. */
  people: string;
  /** What words for people by their work end with. */
  trades?: string;
  /** They stand for whoever has been spoken of. */
  pronouns?: { female: string; male: string };
  /** Who seems to be a woman or a man by the grammar alone, at the beginning of a wish. */
  seems?: { female: string; male: string };
  /** They belong to the name that they stand with: "Captain Mara", 「田中部長」. */
  titles?: string;
  /** Of whole families, where they stand before the name. */
  families?: string;
  /** What follows tells of somebody or something else. */
  breaks: string;
  /** Whoever is called so is past sixty. */
  senior: string;
  /** The years themselves, in words. */
  sixty: string;
  /** Begins the wish itself: "I'm looking for". */
  asks?: string;
  /** The user tells of themselves. */
  own: string;
  /** A few hundred people share one of these; where names are written like any other word, they are known by them. */
  names: { female: string; male: string };
  /** What a name ends with, where that tells something. */
  endings?: { female: string; male: string };
  /** Before the word for who somebody is. */
  articles?: string;
  /** Between a name that begins a text and what is said of it. */
  links?: string;
  /** Written like names, and never one. */
  never?: string;
}

/** Wished for in every language that is written as they are: people from elsewhere, and from other worlds. */
export const SHARED_NAMES = {
  female: [
    ...[MODERN_WOMEN, CLASSIC_WOMEN, FANTASY_WOMEN, EASTERN_WOMEN].flat(),
    'Yuki Yui Sakura Hana Hanako Aiko Akiko Keiko Yoko Yumi Emi Rin Mei Aoi Mika Nanami Rina Saki Sayuri'.split(
      ' ',
    ),
  ].flat(),
  male: [
    ...[MODERN_MEN, CLASSIC_MEN, FANTASY_MEN, EASTERN_MEN].flat(),
    'Hiroshi Kenji Kenta Ken Takeshi Takashi Ryo Ryu Daiki Daichi Yuto Satoshi Kazuki Naoki Shota Taro'.split(
      ' ',
    ),
  ].flat(),
};

const WORD = "\\p{L}[\\p{L}\\p{M}'’-]*";

/**
 * Finds a name behind `says` ("her name is"), or behind `called` ("a baker called") where no `other` word ("with a cat
 * called") stands before it. Where it has more than one word, each begins as names do.
 */
export const namedAfter = ({ says, called, other }: Record<'says' | 'called' | 'other', string>) =>
  new RegExp(
    `(?:(?<![\\p{L}\\p{M}])(?:${says})|^(?:(?!(?:${other})(?!\\p{L}))[\\p{L}\\p{M}'’-]+,? ){0,8}(?:${called}))[ :]+["“«„]?(?<name>${WORD}(?: ${WORD}){0,2})`,
    'iu',
  );
