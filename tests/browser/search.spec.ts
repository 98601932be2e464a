import { expect, test } from './helpers/test';

const DEVICES = [
  {
    locale: 'en-US',
    word: 'dot aber',
    name: 'Dot Abernathy',
    filters: 'Open search filters',
    choices: ['Female', 'Gap Moe'],
    other: 'Male',
    close: 'Close',
  },
  {
    locale: 'ja-JP',
    word: '柊木',
    name: '柊木 透子',
    filters: '検索の絞り込みを開く',
    choices: ['女性', 'ギャップ萌え'],
    other: '男性',
    close: '閉じる',
  },
  {
    locale: 'ar',
    word: 'حمدان',
    name: 'العم حمدان',
    filters: 'فتح فلاتر البحث',
    choices: ['ذكر', 'فجوة لطيفة'],
    other: 'أنثى',
    close: 'إغلاق',
  },
];

for (const { locale, word, name, filters, choices, other, close } of DEVICES) {
  test.describe(locale, () => {
    test.use({ locale });

    test('somebody is found by name, gender and tag, and the way back leads to the results', async ({
      page,
    }) => {
      // The first start of all leads home, whatever the address.
      await page.goto('/');
      await page.getByRole('tab').first().waitFor();
      await page.goto('/search');
      const hit = page.getByRole('button', { name, exact: true });
      const field = page.getByRole('textbox');
      await field.fill(word);
      await expect(hit).toBeVisible();

      await page.getByRole('button', { name: filters }).click();
      const choose = (choice: string) =>
        page
          .getByRole('radio', { name: choice, exact: true })
          .or(page.getByRole('checkbox', { name: choice, exact: true }))
          .click();
      await choose(choices[0]!);
      // The sheet rises, and shows the tags.
      await page.mouse.wheel(0, 200);
      await choose(choices[1]!);
      await page.getByRole('button', { name: close }).last().click();
      await expect(hit).toBeVisible();
      await page.getByRole('button', { name: filters }).click();
      await choose(other);
      await expect(hit).toHaveCount(0);
      await choose(choices[0]!);
      await page.getByRole('button', { name: close }).last().click();

      await hit.click();
      await expect(page).toHaveURL(/\/character\//);
      await page.goBack();
      await expect(field).toHaveValue(word);
      await expect(hit).toBeVisible();
    });
  });
}
