import { fieldOf } from '../engine/documents/values';
import type { Fields } from '../engine/types';

type Test = (record: Fields) => boolean;

const refuse = (): never => {
  throw new Error('filters: the expression can not be read');
};

const unquote = (text: string) => text.replace(/^(["'])(.*)\1$/, '$2');
const fold = (value: unknown) => String(value).toLowerCase();

function readCondition(text: string | undefined): Test {
  const [, name, value] = /^([^:]+):(.+)$/s.exec(text ?? '') ?? refuse();
  const [field, wanted] = [unquote(name!).split('.'), fold(unquote(value!))];
  return (record) => [fieldOf(record, field)].flat().some((one) => one != null && fold(one) === wanted);
}

/**
 * The filter expressions of the search service: conditions like `settings.tags:for-men`, joined by AND, with OR in
 * brackets and NOT in front. Of a list, one value is enough.
 */
export function readFilters(expression: string): Test {
  const parts = expression.match(/[()]|(?:"[^"]*"|'[^']*'|[^\s()])+/g) ?? [];
  if (!parts.length) return () => true;
  let place = 0;
  const comes = (part: string) => parts[place] === part && ++place > 0;

  function readOne(): Test {
    if (comes('NOT')) {
      const test = readOne();
      return (record) => !test(record);
    }
    if (!comes('(')) return readCondition(parts[place++]);
    const test = readAll();
    return comes(')') ? test : refuse();
  }
  function readAny(): Test {
    const tests = [readOne()];
    while (comes('OR')) tests.push(readOne());
    return (record) => tests.some((test) => test(record));
  }
  function readAll(): Test {
    const tests = [readAny()];
    while (comes('AND')) tests.push(readAny());
    return (record) => tests.every((test) => test(record));
  }

  const test = readAll();
  return place === parts.length ? test : refuse();
}
