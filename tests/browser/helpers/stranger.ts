import type { BrowserContext, Page } from '@playwright/test';

import { changeRows } from '../../../scripts/crowd.mjs';
import { expect } from './test';

/** Makes Bob, another user, the maker of everybody on the page's Home, and opens it anew. */
export async function meetCharactersOfBob(page: Page, context: BrowserContext, baseURL: string) {
  // Until then they may not be written yet.
  await expect(page.getByRole('button', { name: 'Start chat', exact: true })).toBeVisible();
  await page.goto('about:blank');
  await changeRows(
    context,
    baseURL,
    async ({ put, readCollection }: any) => {
      for (const { key, value } of await readCollection('publicSessionCharacters')) {
        const bobs = { userId: 'bob', creatorNickname: 'Bob', isOfficial: false };
        put('documents', key, { ...JSON.parse(value), ...bobs });
      }
    },
    null,
  );
  await page.goto('/');
}
