import type { LanguageCode } from '@/constants/languages';

import { anyOf, patternOf, wholeWord } from '../wording';

interface Others {
  hasSpaces: boolean;
  /** Those who have children around them; "the teacher's daughter" is a child. */
  grownUps: string;
  /** What they do for children, and times that are over. */
  doings: string;
}

const chinese: Others = {
  hasSpaces: false,
  grownUps: '(?:妈妈?|爸爸?|母亲|父亲|奶奶|爷爷|鳏夫|寡妇|老师|教师|教练|校长|医[生师])(?=$|[。，])',
  doings: '(?<!在)教(?![室学])|小时候|以前|从前|曾|记得|那年|当年|年前|如今|岁时我|厨房|食堂',
};

const OTHERS: Record<LanguageCode, Others> = {
  en: {
    hasSpaces: true,
    grownUps:
      'mother|mom|mum|father|dad|parents?|widow(?:er)?|grand(?:mother|father|ma|pa)|teacher|coach|principal|tutor|babysitter|counsell?or',
    doings:
      '(?:her|his|their|has|have) (?:\\p{L}+ |\\d ){0,2}(?:sons?|daughters?|kids|children|twins)|teach(?:es|ing)|taught|rais(?:es|ing)|coaches|tutors|lessons|(?:was|were|went|met|grew|sat)(?! born)|when (?:she|he|they) (?:was|were)|remembers?|childhood|ago|former|reunion',
  },
  de: {
    hasSpaces: true,
    grownUps:
      '\\p{L}*(?:mutter|vater)|mama|papa|eltern|oma|opa|witwer?|witwe|alleinerziehend\\p{L}*|\\p{L}*(?:lehrer|trainer|erzieher|rektor)(?:in)?',
    doings:
      '(?:ihre?|seine?|hat) (?:\\p{L}+ |\\d )?(?:kinder|sohn|tochter|söhne|töchter)|unterricht\\p{L}*|trainiert|nachhilfe|ging|war|wuchs|saß|erinnert|damals|früher',
  },
  fr: {
    hasSpaces: true,
    grownUps:
      '\\p{L}*mère|maman|\\p{L}*père|veuf|veuve|professeure?|prof|institut(?:eur|rice)|entraîneu(?:r|se)|proviseure?',
    doings:
      '(?:ses|son|sa|a) (?:\\p{L}+ |\\d )?(?:enfants|fils|fille|jumeaux)|enseigne|cours (?:de|particuliers)|est (?:allée?|partie?)|était|avait|a grandi|enfance|se souvient|autrefois|retrouvailles',
  },
  es: {
    hasSpaces: true,
    grownUps: 'madre|mamá|padre|papá|viud[oa]|abuel[oa]|maestr[oa]|profesora?|entrenadora?',
    doings: '(?:sus?|tiene) (?:\\p{L}+ |\\d )?hij[oa]s?|enseña|da clases?|era|fue|creció|recuerda|infancia',
  },
  pt: {
    hasSpaces: true,
    grownUps: 'mãe|mamãe|pai|papai|viúv[oa]|av[óô]|professora?|treinadora?',
    doings: '(?:seus?|suas?|tem) (?:\\p{L}+ |\\d )?filh[oa]s?|ensina|dá aulas?|foi|cresceu|lembra|infância',
  },
  id: {
    hasSpaces: true,
    grownUps: 'ibu|ayah|bapak|bunda|duda|janda|kakek|nenek|guru|pelatih',
    doings:
      'punya|mengajar|melatih|membesarkan|memberi les|dulu|waktu (?:kecil|umur)|masa (?:kecil|sekolah)|ingat',
  },
  vi: {
    hasSpaces: true,
    grownUps: 'bố|cha|mẹ|góa|giáo viên|cô giáo|thầy(?: giáo)?|huấn luyện viên',
    doings: 'dạy|nuôi|từng|hồi|ngày xưa|thời|nhớ|liên lạc',
  },
  ar: {
    hasSpaces: true,
    grownUps: 'أم|أب|أرملة?|جدة?|معلمة?|مدربة?|مديرة?',
    doings:
      'لديها?|[تي]علم|[تي]درس|[تي]درب|[تي]ربي|[تي]تذكر|كانت?|كنتما|كبرنا|ذهبت?|تعرض|طفولتها?|خريجي|(?:عندما|حين)',
  },
  // Where a language puts no space between words, what is said of them also stands before it.
  ja: {
    hasSpaces: false,
    grownUps: '(?:母親?|父親?|ママ|パパ|先生|教師|監督|コーチ|保育士|医)(?=$|[。、でだ])',
    doings: '教え|だった|の頃|時代|思い出|昔|当時|年前|友達|(?:通い|通った)',
  },
  zh: chinese,
  'zh-TW': chinese,
  ko: {
    hasSpaces: false,
    grownUps: '(?:엄마|아빠|어머니|아버지|교사|선생님|감독|코치|교장|의사)(?=$|[.,이])',
    doings: '가르치|가르친|데려다|때는?|시절|예전|옛날|년 전|였(?:지만|다|던)|동창|떠올',
  },
};

/** Ages that no minor has: who names one beside the sign may speak of somebody else. */
const GROWN =
  '(?<!\\d)[2-9]\\d ?(?:years|jahre|ans|años|anos|tahun|tuổi|سنة|عاما|歳|才|岁|살|세)|(?:twen|thir|for|fif|six|seven)ty|(?:drei|vier|fünf|sech|sieb)zig|dreißig|trente|quarante|cinquante|treinta|trinta|cuarenta|quarenta|cincuenta|cinquenta|(?:ba|bốn|năm) mươi|الثلاثين|الأربعين|الخمسين|[二三四五六]十\\p{L}?[歳岁]|(?:스물|서른|마흔|쉰)';

const all = Object.values(OTHERS);
const spaced = all.filter(({ hasSpaces }) => hasSpaces);
const unspaced = all.filter(({ hasSpaces }) => !hasSpaces);
const GROWN_UPS = anyOf(spaced.map(({ grownUps }) => grownUps));

const BEHIND = patternOf(
  `${wholeWord([
    `(?<!(?:du|de la|des|del|do|da|der|eines|einer|of the|of an?) )${GROWN_UPS}(?!'s)`,
    ...spaced.map(({ doings }) => doings),
  ])}[^.;!?\\n。]*`,
  'g',
);
const AROUND = patternOf(
  `[^.;!?\\n。、，,]{0,40}${anyOf(unspaced.flatMap(({ grownUps, doings }) => [grownUps, doings]))}[^.;!?\\n。]*`,
  'g',
);
const SENTENCE = patternOf(`[^.;!?\\n。]+`, 'g');
const GROWN_UP = patternOf(GROWN);

/** What a text in its plain form says of nobody else than the one who is described. */
export const withoutOthers = (text: string) =>
  text
    .replace(SENTENCE, (sentence) => (GROWN_UP.test(sentence) ? ' ' : sentence))
    .replace(BEHIND, ' ')
    .replace(AROUND, ' ');
