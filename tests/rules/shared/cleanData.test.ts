import { stripUndefinedDeep } from '@/rules/shared/cleanData';

test('what has no value is dropped at every depth, and nothing else is', () => {
  const time = new Date(0);
  const data = { a: { b: undefined, c: null }, empty: {}, list: [1, undefined, { d: undefined }], time };
  expect(stripUndefinedDeep(data)).toStrictEqual({ a: { c: null }, empty: {}, list: [1, {}], time });
});
