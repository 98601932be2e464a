import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { answerAs } from '@/backend/ai/companion';
import type { Lesson } from '@/backend/ai/teacher/reply';
import { loadTeacherTexts } from '@/backend/ai/teacher/texts';

const LEVELS: Record<string, string> = {
  hiragana: 'hiragana-only',
  kana: 'hiragana-katakana',
  kanji: 'basic-kanji',
};

const role = { name: 'Hana', personality: '', occupation: '', tags: [], openingLine: '' };

/** Written by people who teach Japanese and don't know the teacher's rules. The rules grow by those in "dev" only. */
const SENTENCES = readFileSync(join(__dirname, 'japanese/sentences.tsv'), 'utf8')
  .trim()
  .split('\n')
  .map((row) => row.split('\t') as [set: string, level: string, kind: 'right' | 'wrong', sentence: string]);

/** How the teacher takes each sentence of a set, counted. */
async function judge(set: string) {
  const { feedback } = await loadTeacherTexts('en');
  const counts = { right: 0, wrong: 0, rightMended: 0, wrongPraised: 0, unsure: 0 };
  for (const [of, level, kind, sentence] of SENTENCES) {
    if (of !== set) continue;
    const messages = [
      { role: 'user' as const, content: 'こんにちは' },
      { role: 'assistant' as const, content: 'こんにちは。' },
      { role: 'user' as const, content: sentence },
    ];
    const scene = { kind: 'lesson', level: LEVELS[level]!, language: 'en', role, messages } as const;
    const { corrections, userFeedback = '' } = JSON.parse(await answerAs(scene)) as Lesson;
    const isPraised = feedback.right.some((praise) => userFeedback.includes(praise));
    const isMended = corrections!.length > 0;
    counts[kind]++;
    if (kind === 'right' && isMended) counts.rightMended++;
    if (kind === 'wrong' && isPraised) counts.wrongPraised++;
    if (!isMended && !isPraised && userFeedback) counts.unsure++;
  }
  return counts;
}

test.each([
  ['dev', [1121, 1050], { rightMended: 0, wrongPraised: 26, unsure: 140 }],
  ['final', [180, 120], { rightMended: 0, wrongPraised: 9, unsure: 20 }],
])('takes learners’ sentences for what they are: %s', async (set, sizes, most) => {
  const { right, wrong, ...counts } = await judge(set);
  expect([right, wrong]).toEqual(sizes);
  const allowed = Object.entries(counts).map(([name, count]) => [
    name,
    Math.min(count, most[name as keyof typeof most]),
  ]);
  expect(counts).toEqual(Object.fromEntries(allowed));
});
