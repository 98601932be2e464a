import { createHash } from 'node:crypto';

import { fingerprintOf } from '@/rules/shared/fingerprint';

test('texts of every length have the digest that others compute too', () => {
  const digest = (text: string) =>
    createHash('sha256').update(Buffer.from(text, 'utf16le').swap16()).digest('hex');
  const texts = Array.from({ length: 130 }, (_, length) => '春のMika 🌸 '.repeat(20).slice(0, length));
  expect(texts.map(fingerprintOf)).toEqual(texts.map(digest));
});
