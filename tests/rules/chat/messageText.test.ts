import type { MessageSegment } from '@/rules/chat/messages';
import { formatCompletedMessageTime, getOwnSegments, getShownSegments } from '@/rules/chat/messageText';

const write = (segments: readonly MessageSegment[]) =>
  segments.map((part) => (part.type === 'text' ? part.content : `<${part.content}>`));
const show = (content: string, segments?: MessageSegment[]) => write(getShownSegments(content, segments));

test.each([
  ['*waves* Hello *smiles*', ['<waves>', ' Hello ', '<smiles>']],
  ['*sighs**waits*', ['<sighs>', '<waits>']],
  ['2 * 3 is 6', []],
  ['**', []],
  ['A **very** good day', ['A very good day']],
  ['*one\ntwo*', []],
])('what stands between asterisks is set apart: %j', (content, expected) => {
  expect(show(content)).toEqual(expected);
});

test.each([
  ['I *wave from the pier* and go', ['I ', '<wave from the pier>', ' and go']],
  ['*笑って*こんにちは', ['<笑って>', 'こんにちは']],
  ['2*3*4 and 2 * 3 * 4', ['2*3*4 and 2 * 3 * 4']],
  ['a **very** good day', ['a **very** good day']],
])('what the user wrote stays, with its descriptions set apart: %j', (content, expected) => {
  expect(write(getOwnSegments(content))).toEqual(expected);
});

test('the parts that were stored count more than the marks', () => {
  expect(show('*waves* Hello', [{ type: 'text', content: 'Hello' }])).toEqual(['Hello']);
  expect(show('*waves* Hello', [])).toEqual(['<waves>', ' Hello']);
});

test('a completed message shows its time of day, in the digits of the app', () => {
  const timestamp = new Date(2027, 0, 1, 0, 5).getTime();
  const format = (locale: string, changes = {}) =>
    formatCompletedMessageTime({ status: 'completed', timestamp, ...changes }, locale);
  expect(['en', 'de', 'ar', 'ja'].map((locale) => format(locale))).toEqual(Array(4).fill('00:05'));
  expect(format('en', { status: 'pending' })).toBeNull();
  for (const wrong of [0, -1, NaN, Infinity, 9e15]) expect(format('en', { timestamp: wrong })).toBeNull();
});
