/**
 * What belongs to the record of a character and doesn't describe it: the user's own profile, the names of those who
 * have made it, and the fingerprint of what was judged.
 */
const NOT_A_DESCRIPTION = /^userProfile$|^judgedText$|CreatorNickname$|^creatorNickname$/;
/** Ids, addresses and the app's own choices say nothing, as long as they are such. */
const CODED = /(?:^id|^quality|Id|Uuid|Url|Path|Image|Engine|Language|Mode|Model)$/;
const isCode = (text: string) => /^[\x21-\x7e]*$/.test(text);

function readNumber(key: string, value: number): string[] {
  if (/^age$|Age$/.test(key)) return [`age: ${value}`];
  return /^(?:birth|born)/.test(key) ? [`born: ${value}`] : [];
}

/** The texts that describe a character, in the same order however its record is sorted. */
export function textsOf(described: unknown, key = ''): string[] {
  if (typeof described === 'string') return CODED.test(key) && isCode(described) ? [] : [described];
  if (typeof described === 'number') return readNumber(key, described);
  if (typeof described !== 'object' || described === null) return [];
  if (Array.isArray(described)) return described.flatMap((part) => textsOf(part, key));
  const record = described as Record<string, unknown>;
  return Object.keys(record)
    .filter((name) => !NOT_A_DESCRIPTION.test(name))
    .sort()
    .flatMap((name) => textsOf(record[name], name));
}

/** Whether any text that describes the character says so. */
export const isDescribed = (character: unknown, says: (text: string) => boolean): boolean =>
  textsOf(character).some(says);
