// How old somebody is, in figures or in words.

const [ADULT, OLDEST] = [18, 110];
/** Within ten years. */
const PARTS = { early: 2, middle: 5, late: 8 };

/** "In her 80s." */
const OF_THEM = /(?:in|her|his|their|my|early|mid|late|about)[ -]$/;

const patterns = new Map();

/** "One/first|two" are two numbers, of which the first has two names. */
const namesOf = (words = '') => words.split('|').map((one) => one.split('/'));
const valueOf = (names, word) => names.findIndex((own) => own.includes(word)) + 1;
const any = (...lists) =>
  lists
    .flat(2)
    .filter(Boolean)
    .sort((one, other) => other.length - one.length)
    .join('|') || '(?!)';

function prepare({ ages, grammar }, simple) {
  const words = Object.fromEntries(Object.entries(ages).map(([name, own]) => [name, simple(own)]));
  const [ones, tens, decades] = [words.units, words.tens, words.decades].map(namesOf);
  const parts = Object.keys(PARTS).map((name) => [name, (words[name] ?? '').split('|')]);
  const joint = `(?:[- ]?(?:${any((words.and ?? '').split('|'))})?[- ]?)`;
  const [one, ten] = [`(?<one>${any(ones)})`, `(?<ten>${any(tens)})`];
  const written = grammar.unitsFirst ? `(?:${one}${joint})?${ten}` : `${ten}(?:${joint}${one})?`;
  const [edge, end] = grammar.spaced
    ? ['(?<![\\p{L}\\p{N}])', '(?![\\p{L}\\p{N}])']
    : ['(?<!\\p{N})', '(?!\\p{N})'];
  const part = any(parts.map(([, own]) => own));
  const pattern = new RegExp(
    `(?<since>(?<!\\p{L})(?:${any((words.since ?? '').split('|'))}) )?(?:(?<before>${part})[ -]*(?:de |der |los |las |the |an )?)?` +
      `${edge}(?:${grammar.joined ?? ''})(?:(?<figures>\\d{2,3})|(?<decade>${any(decades)})|${written})` +
      `(?:[ -]?(?<span>${words.span ?? '(?!)'})${end}|[ -]?(?<years>${words.years})${end}|${grammar.spaced ? end : ''})(?: ?(?<after>${part}))?`,
    'gu',
  );
  // "Um die siebzig", "de unos cuarenta": whatever follows, it tells of years.
  const aged = words.aged && new RegExp(`(?:^|[^\\p{L}])(?:${words.aged}) ?$`, 'u');
  return { pattern, ones, tens, decades, parts, aged };
}

/**
 * All ages of a text. A number alone is one when nothing follows that could be counted, which `isCounted` tells of the
 * place behind it.
 */
export function findAges(plain, table, simple, isCounted) {
  if (!patterns.has(table)) patterns.set(table, prepare(table, simple));
  const { pattern, ones, tens, decades, parts, aged } = patterns.get(table);
  return Array.from(plain.matchAll(pattern)).flatMap(({ 0: all, index, groups }) => {
    const { since, before, figures, decade, ten, one, span, years, after } = groups;
    const number = figures
      ? Number(figures)
      : decade
        ? valueOf(decades, decade) * 10
        : valueOf(tens, ten) * 10 + (one ? valueOf(ones, one) : 0);
    const part = parts.find(([, words]) => words.includes(before ?? after))?.[0];
    const end = index + all.length;
    // "80s aerobics", 八百屋: a fashion, and a greengrocer.
    const isOther =
      (years === 's' &&
        !before &&
        / \p{L}/u.test(plain.slice(end, end + 2)) &&
        !OF_THEM.test(plain.slice(0, index))) ||
      (!table.grammar.spaced &&
        !figures &&
        !years &&
        !span &&
        !part &&
        /[^\P{L}了多出左上几前后代]/u.test(plain[end] ?? ''));
    // 台北101 is a tower.
    const isAge =
      !since &&
      !isOther &&
      !(number > 99 && !years && !span) &&
      (years ||
        span ||
        decade ||
        part ||
        [index, index + 2].some((at) => aged?.test(plain.slice(0, at))) ||
        !isCounted(end));
    if (!isAge || number < ADULT || number > OLDEST) return [];
    return [{ at: index, end, years: number + (part ? PARTS[part] : span || decade ? 5 : 0) }];
  });
}
