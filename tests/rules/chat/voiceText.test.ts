import { cleanVoiceText } from '@/rules/chat/voiceText';

test.each([
  ['This is **bold** and __plain__.', 'This is bold and plain.'],
  ['Hello [waves] there', 'Hello there'],
  ['see (https://kovani.app/a?b=c) now', 'see () now'],
  ['snake_case', 'snakecase'],
  ['C# is fine\n## Title', 'C# is fine\nTitle'],
  ['~~gone~~', 'gone~~'],
  ['a ```js\ncode``` b `c` d', 'a b d'],
  ['one\n\n\n\ntwo  ', 'one\n\ntwo'],
  ['x'.repeat(1500), 'x'.repeat(1000)],
])('%j is read as %j', (text, spoken) => {
  expect(cleanVoiceText(text)).toBe(spoken);
});
