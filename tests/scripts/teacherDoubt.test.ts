import { execFileSync } from 'node:child_process';

import learned from '@/backend/ai/teacher/learned.json';

const PRINT = `
  import { fingerprint } from './scripts/teacher/examples.mjs';
  console.log(fingerprint());
`;

test('what the teacher doubts belongs to its examples: if not, run scripts/teacher/train.mjs', () => {
  const print = execFileSync(process.execPath, ['--input-type=module', '-e', PRINT], { encoding: 'utf8' });
  expect(learned.examples).toBe(print.trim());
});
