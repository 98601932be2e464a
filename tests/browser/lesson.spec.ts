import { agreeTo } from './helpers/speech';
import { expect, test } from './helpers/test';

const REPLY = {
  message: 'いい てんき です ね。',
  hintText: 'The weather is nice, isn’t it?',
  tokens: [{ surface: 'てんき', reading: 'てんき', meaning: 'weather' }],
  vocabularyHints: ['てんき', 'あめ', 'ゆき', 'くも', 'かぜ'].map((word) => ({
    word,
    reading: word,
    meaning: `${word} in English`,
    example: `${word} です。`,
  })),
  grammarTip: '「ね」 asks for agreement. '.repeat(12),
  culturalNote: 'Many talks begin with the weather. '.repeat(12),
  nextPrompt: 'はい、 あたたかい です。',
};

test('after a reply it stays in view above its hints, from which words are kept', async ({
  page,
  context,
}) => {
  await agreeTo(context, { chat: {} });
  await context.route('**/ai', (route) =>
    route.fulfill({ json: { isThere: true, text: JSON.stringify(REPLY), listeners: { chat: {} } } }),
  );
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/chat/session_official_en-guide-2');
  const field = page.getByRole('textbox', { name: 'Type a message...' });
  const hints = page.getByRole('button', { name: 'Learning Hints' });

  for (const turn of [1, 2]) {
    await field.fill('こんにちは。');
    await page.getByRole('button', { name: 'Send message' }).click();
    // The greeting has some, too.
    await expect(hints).toHaveCount(turn + 1);
    await expect(page.getByText(REPLY.message).last()).toBeInViewport({ ratio: 1 });
    await expect(hints.last()).toBeInViewport({ ratio: 1 });
    // It is much longer than the screen, and the one before it has closed.
    await expect(page.getByText(REPLY.culturalNote.trim())).toHaveCount(1);
    await expect(page.getByText(REPLY.culturalNote.trim())).not.toBeInViewport();
  }

  await page.getByRole('button', { name: /^Use in input/ }).click();
  await expect(field).toHaveValue(REPLY.nextPrompt);
  await page.getByRole('button', { name: /^あめ/ }).click();
  await page.getByRole('button', { name: 'Save to vocabulary' }).click();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('link', { name: 'Open vocabulary' }).click();
  await expect(page.getByRole('button', { name: 'Start review · 1 due for review' })).toBeVisible();
  await page.reload();
  await expect(page.getByText('あめ in English')).toBeVisible();
});
