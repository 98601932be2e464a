import { formatCurrentDateTime } from '@/rules/chat/currentTime';

test.each([
  ['ja', '2025年1月5日 9時05分'],
  ['fr', '5 janvier 2025 9:05'],
  ['pt', '5 de janeiro de 2025 9:05'],
  ['de', '5. Januar 2025 9:05 Uhr'],
  ['ko', '2025년 1월 5일 9시 05분'],
  ['zh-TW', '2025年1月5日 9:05'],
  ['ar', 'January 5, 2025 9:05'],
])('the time in %s is %s', (language, text) => {
  expect(formatCurrentDateTime(new Date(2025, 0, 5, 9, 5), language)).toBe(text);
});
